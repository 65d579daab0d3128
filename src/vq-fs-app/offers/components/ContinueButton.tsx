/*
 * A footer button for the offer sheets: pressing it closes the sheet that is open.
 */
import { CTAButton } from '../../components/controls/CTAButton';
import { getCopy } from '../../copy/copy';
import { useSheet } from '../../sheets/sheetContext';

export function ContinueButton() {
  const { closeSheet } = useSheet();
  return <CTAButton label={getCopy().Global.Button.Continue} onPress={() => closeSheet()} />;
}
