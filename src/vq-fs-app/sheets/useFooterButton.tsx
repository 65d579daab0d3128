/*
 * Makes a button the sheet's footer, so content can control a button it doesn't draw.
 */
import { useStableCallback } from '@/core/utils/useStableCallback';
import { CTAButton } from '../components/controls/CTAButton';
import { useSheetFooter } from './sheetContext';

interface FooterButton {
  label: string;
  onPress: () => void;
  isDisabled?: boolean;
  isLoading?: boolean;
}

/** For a sheet's content: gives the sheet one large button. */
export function useFooterButton({ label, onPress, isDisabled, isLoading }: FooterButton) {
  // The sheet draws the button, so it gets this wrapper and not an `onPress` that may change.
  const press = useStableCallback(onPress);
  useSheetFooter(
    <CTAButton label={label} isDisabled={isDisabled} isLoading={isLoading} onPress={() => press()} />,
  );
}
