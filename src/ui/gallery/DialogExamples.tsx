/*
 * Shows the dialogs behind buttons and, below them, the error page. Each hook gives a component to
 * place in the tree and a function to open it, so every dialog is both drawn and wired to its own
 * button in Dialogs.
 */
import { Box, Icon } from '@/universal-components';
import { Example } from '@/universal-components/gallery/Example';
import ActionButton from '../buttons/ActionButton';
import { useDialogModal } from '../dialogs/useDialogModal';
import { ErrorBoundary } from '../errors/ErrorBoundary';
import { useErrorModal } from '../errors/useErrorModal';
import { Frame } from './Frame';

const Dialogs = () => {
  const [Alert, openAlert] = useDialogModal();
  const [Question, ask] = useDialogModal({ showCancel: true });
  const [Notice, tell] = useDialogModal();
  const [ErrorDialog, openErrorDialog, dismissErrorDialog] = useErrorModal();
  // With two buttons the error dialog leaves closing to the caller, which is why both handlers are
  // its own dismiss function.
  const failure = {
    title: 'Your card was declined',
    message: 'Try another card, or call your bank.',
    confirmationText: 'Try another card',
    dismissText: 'Not now',
    onConfirm: dismissErrorDialog,
    onDismiss: dismissErrorDialog,
  };
  // Texts can come with the call, as in tell, or as props, as on Question. The openers are wrapped
  // in arrows, so the press event isn't passed to them as content.
  return (
    <Example title="Dialogs">
      <ActionButton onPress={() => openAlert()}>One action</ActionButton>
      <ActionButton onPress={() => ask()}>Confirm or cancel</ActionButton>
      <ActionButton
        onPress={() =>
          tell({ title: 'Your store is closing', message: 'Order by 10 p.m. to pick up today.' })
        }
      >
        With an image and a way out
      </ActionButton>
      <ActionButton onPress={() => openErrorDialog(failure)}>An error with two ways on</ActionButton>
      <ErrorDialog />
      <Alert />
      <Question
        heading="Sign out?"
        body="Your cart stays on this phone."
        buttonLabel="Sign out"
        cancelLabel="Stay signed in"
      />
      <Notice
        image={<Icon variant="info" size="12" alignSelf="center" mt="6" />}
        buttonLabel="Order now"
        showCloseButton
      />
    </Example>
  );
};

/**
 * The fixed height gives the error page a bounded area in the scrolled gallery.
 */
export const DialogExamples = () => (
  <Frame>
    <Dialogs />
    <Box height={560}>
      <ErrorBoundary onRequestReload={() => undefined} />
    </Box>
  </Frame>
);
