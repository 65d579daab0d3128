import { CTAButton } from '@/vq-fs-app/components/controls/CTAButton';
import { getCopy } from '@/vq-fs-app/copy/copy';
import { useSheet } from '@/vq-fs-app/sheets/sheetContext';

export function ContinueButton() {
  const { closeSheet } = useSheet();
  return <CTAButton label={getCopy().Global.Button.Continue} onPress={() => closeSheet()} />;
}
