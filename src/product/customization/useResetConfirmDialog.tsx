/*
 * Prepares a dialog with a confirm and a cancel button, and returns it together with the function
 * that opens it. The caller must render `ResetConfirmDialog` for the dialog to appear.
 */
import { useIntl } from 'react-intl';
import { useDialogModal } from '@/ui/dialogs/useDialogModal';

/** Asks before the guest's customizations are undone. The handlers get what the dialog was opened with. */
export function useResetConfirmDialog<Pending = never>(
  modalAppearanceEventMessage: string,
  onConfirm: (pending: Pending | null) => void,
  onCancel?: (pending: Pending | null) => void,
) {
  const { formatMessage } = useIntl();
  const [Dialog, openConfirmationDialog, pending] = useDialogModal<Pending>({
    showCancel: true,
    // Handlers get null, not undefined, when the dialog was opened without a value. Values such as
    // 0 or false are kept.
    onConfirm: (value) => onConfirm(value ?? null),
    onCancel: (value) => onCancel?.(value ?? null),
    modalAppearanceEventMessage,
  });
  // This is an element, not a component, so callers place it as it is, in braces.
  const ResetConfirmDialog = (
    <Dialog
      heading={formatMessage({ id: 'resetCustomizationsHeader' })}
      body={formatMessage({ id: 'resetCustomizationsDescription' })}
      confirmLabel={formatMessage({ id: 'continue' })}
      cancelLabel={formatMessage({ id: 'cancel' })}
    />
  );
  return { openConfirmationDialog, ResetConfirmDialog, pending };
}
