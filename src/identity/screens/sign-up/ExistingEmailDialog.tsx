/*
 * Tells a guest that the address already has an account and offers to sign in instead. Confirming
 * opens the sign-up route with params that choose its sign-in tab and carry the address, while
 * cancelling just closes the dialog.
 */
import { useIntl } from 'react-intl';
import { useNavigation as usePathNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import ConfirmDialog from '@/ui/dialogs/ConfirmDialog';

interface ExistingEmailDialogProps {
  showDialog: boolean;
  dismiss: () => void;
  /** Goes along to the sign-in form. */
  email?: string;
}

export function ExistingEmailDialog({ showDialog, dismiss, email }: ExistingEmailDialogProps) {
  const { formatMessage } = useIntl();
  const { navigate } = usePathNavigation();
  const signIn = () => {
    // The flag belongs to the parent, which may still be mounted after the navigation and would
    // then keep the dialog up.
    dismiss();
    const state = { attemptedSignUpWithExistingEmail: true, activeRouteIsSignIn: true, email };
    navigate(routes.signUp, { state });
  };
  return (
    <ConfirmDialog
      showDialog={showDialog}
      heading={formatMessage({ id: 'welcomeBack' })}
      body={formatMessage({ id: 'logInWithExistingEmail' })}
      confirmLabel={formatMessage({ id: 'logIn' })}
      onConfirm={signIn}
      onCancel={dismiss}
      onDismiss={dismiss}
      modalAppearanceEventMessage="Email exists sign in prompt modal"
    />
  );
}
