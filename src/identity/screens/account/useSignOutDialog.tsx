/*
 * Asks for confirmation before a sign-out. The caller places `signOutDialog` in its own tree and
 * calls `askToSignOut` to open it; without the placed element there is nothing to open.
 */
import { useIntl } from 'react-intl';
import { CustomEventNames, useMParticleContext } from '@/core/analytics/analyticsContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useDialogModal } from '@/ui/dialogs/useDialogModal';

/** The question before a sign-out: the dialog to place, and what opens it. */
export function useSignOutDialog() {
  const { formatMessage } = useIntl();
  const { logNavigationClick } = useMParticleContext();
  const { navigate } = useNavigation();
  const [Confirmation, open] = useDialogModal({
    showCancel: true,
    modalAppearanceEventMessage: 'Confirmation: Sign Out',
    // Runs on yes only. It logs the click and goes to the sign-out route, and does no signing out
    // itself, so that work belongs to the route.
    onConfirm: () => {
      logNavigationClick(CustomEventNames.BUTTON_CLICK_SIGN_OUT);
      navigate(routes.signOut);
    },
  });
  return {
    askToSignOut: () => open(),
    signOutDialog: (
      <Confirmation
        heading={formatMessage({ id: 'signOut' })}
        body={formatMessage({ id: 'signOutConfirmSubheader' })}
        confirmLabel={formatMessage({ id: 'yes' })}
        cancelLabel={formatMessage({ id: 'no' })}
      />
    ),
  };
}
