/*
 * Asks the guest something in a bottom sheet with a title, a text, an optional confirm button and
 * a dismiss button. It holds no state of its own: the parent decides through `isOpen` whether it
 * shows, and has to react to the callbacks.
 */
import { useIntl } from 'react-intl';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import {
  ActionsheetContent,
  ActionsheetWrapper,
  ContentHeader,
  ContentText,
  ContentWrapper,
} from '@/ui/sheet/Actionsheet';

interface DialogActionSheetProps {
  /**
   * Open when left out, which suits a parent that mounts the sheet just while it is needed.
   */
  isOpen?: boolean;
  title: string;
  body: string;
  /**
   * Shared by the dismiss button and the sheet's own closing. Confirming doesn't call it, so
   * `onConfirm` has to close the sheet itself if it should go away.
   */
  onDismiss: () => void;
  /**
   * Falls back to the message `cancel`.
   */
  dismissButtonLabel?: string;
  /** The button shows only with both. */
  onConfirm?: () => void;
  confirmButtonLabel?: string;
}

export function DialogActionSheet(props: DialogActionSheetProps) {
  const { isOpen = true, title, body, onDismiss, dismissButtonLabel, onConfirm, confirmButtonLabel } = props;
  const { formatMessage } = useIntl();
  return (
    <ActionsheetWrapper isOpen={isOpen} onClose={onDismiss} onOpenEventMessage={title}>
      <ActionsheetContent>
        <ContentWrapper>
          <ContentHeader variant="headerTwo">{title}</ContentHeader>
          <ContentText>{body}</ContentText>
          {onConfirm && confirmButtonLabel && (
            <ActionButton fullWidth mb="2" onPress={onConfirm}>
              {confirmButtonLabel}
            </ActionButton>
          )}
          <ActionButton fullWidth variant={ActionButtonVariants.TEXT_ONLY} onPress={onDismiss}>
            {dismissButtonLabel ?? formatMessage({ id: 'cancel' })}
          </ActionButton>
        </ContentWrapper>
      </ActionsheetContent>
    </ActionsheetWrapper>
  );
}
