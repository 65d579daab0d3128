/*
 * Shows a reset button that opens a confirmation dialog, to which the actual reset is handed as a
 * callback.
 */
import { useIntl } from 'react-intl';
import ActionButton, { ActionButtonSizes, ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { useResetConfirmDialog } from './useResetConfirmDialog';

export function ProductCustomizationReset({
  onReset,
  showButton,
}: {
  onReset: () => void;
  /**
   * Hides the button alone. The dialog element is drawn regardless, so it isn't taken away when
   * the button goes.
   */
  showButton: boolean;
}) {
  const { formatMessage } = useIntl();
  // The arrow function calls the reset without arguments.
  const { openConfirmationDialog, ResetConfirmDialog } = useResetConfirmDialog(
    'Confirmation: reset customizations to default',
    () => onReset(),
  );
  return (
    <>
      {showButton && (
        <ActionButton
          variant={ActionButtonVariants.OUTLINE}
          size={ActionButtonSizes.SMALL}
          py="0"
          onPress={() => openConfirmationDialog()}
        >
          {formatMessage({ id: 'reset' })}
        </ActionButton>
      )}
      {ResetConfirmDialog}
    </>
  );
}
export default ProductCustomizationReset;
