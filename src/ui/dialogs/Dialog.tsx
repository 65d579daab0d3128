import { type ComponentProps, type ReactNode, type RefObject, useRef } from 'react';
import { useIntl } from 'react-intl';
import type { HostInstance } from 'react-native';
import { AlertDialog } from '@/universal-components/alert-dialog/AlertDialog';
import { Box, Header, Text } from '@/universal-components/components';
import { makeUclComponent } from '@/universal-components/config/makeComponent';
import ActionButton, { ActionButtonVariants } from '../buttons/ActionButton';
import { AlertDialogEventLogger } from './AlertDialogEventLogger';

interface DialogProps extends Omit<ComponentProps<typeof AlertDialog>, 'children'> {
  showDialog?: boolean;
  heading?: ReactNode;
  /** Stands in for the whole block of the heading. */
  headingComponent?: ReactNode;
  body?: ReactNode;
  /** Stands in for the whole block of the body, as children do before it. */
  bodyComponent?: ReactNode;
  children?: ReactNode;
  /** Comes first in the dialog. */
  image?: ReactNode;
  actions?: ReactNode;
  /** Adds an action under the others that closes the dialog. */
  showCloseButton?: boolean;
  /** Called by back, a press outside and the close action. */
  onDismiss?: () => void;
  initialFocusRef?: RefObject<HostInstance | null>;
  /** A short English description of the dialog, for the analytics event. */
  modalAppearanceEventMessage?: string;
  errorEventMessage?: string;
}

const textOf = (content: ReactNode) => (typeof content === 'string' ? content : '');

export const CloseButton = makeUclComponent(ActionButton).withConfig({
  fullWidth: true,
  variant: ActionButtonVariants.TEXT_ONLY,
});

const DialogHeading = ({ children }: { children: ReactNode }) => (
  <AlertDialog.Header accessibilityRole="none" textAlign="center">
    <Header variant="headerTwo" textAlign="center">
      {children}
    </Header>
  </AlertDialog.Header>
);

const DialogBody = ({ children }: { children: ReactNode }) => (
  <AlertDialog.Body>
    <Text textAlign="center" lineHeight="md">
      {children}
    </Text>
  </AlertDialog.Body>
);

function PlainDialog({
  showDialog,
  heading,
  headingComponent,
  body,
  bodyComponent,
  children,
  image,
  actions,
  showCloseButton = false,
  onDismiss,
  initialFocusRef,
  testID,
  ...props
}: DialogProps) {
  const { formatMessage } = useIntl();
  const noFocus = useRef<HostInstance>(null);
  return (
    <AlertDialogEventLogger
      modalAppearanceHeader={textOf(heading)}
      modalAppearanceMessage={textOf(body)}
      isOpen={showDialog}
      onClose={onDismiss}
      initialFocusRef={initialFocusRef ?? noFocus}
      {...props}
    >
      <AlertDialog.Content rounded="2xl" testID={testID}>
        {image}
        {headingComponent ?? (heading ? <DialogHeading>{heading}</DialogHeading> : null)}
        {children ?? bodyComponent ?? (body ? <DialogBody>{body}</DialogBody> : null)}
        {(actions || showCloseButton) && (
          <AlertDialog.Footer>
            {actions}
            {showCloseButton && (
              <Box width="full" mt="$2">
                <CloseButton onPress={onDismiss}>{formatMessage({ id: 'close' })}</CloseButton>
              </Box>
            )}
          </AlertDialog.Footer>
        )}
      </AlertDialog.Content>
    </AlertDialogEventLogger>
  );
}

/** The centred dialog of the older screens. */
const Dialog = makeUclComponent(PlainDialog);
export default Dialog;
