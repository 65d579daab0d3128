/*
 * Joins the biometric check and the password sheet into one sequence. A true from `performBioAuth`
 * calls `onAuthSuccess` without any sheet; a false opens the sheet, whose form calls the same
 * function later.
 */
import { logFsFailure } from '../analytics/logFsFailure';
import { getTestID } from '../components/getTestID';
import { getCopy } from '../copy/copy';
import { useSheet } from '../sheets/sheetContext';
import type { ForgotPasswordRoute } from '../sign-in/screenTable';
import { AuthInternalScreen } from './AuthInternalScreen';
import { useBiometry } from './useBiometry';

/** Confirms the guest once more before something sensitive: by biometrics, else by password. The caller closes the sheet. */
export function useAuthInternal(onAuthSuccess: () => unknown, forgotPasswordRoute?: ForgotPasswordRoute) {
  const { performBioAuth } = useBiometry();
  const { openSheet } = useSheet();

  const askForPassword = () =>
    openSheet({
      sheetContent: {
        bodyContent: (
          <AuthInternalScreen onAuthSuccess={onAuthSuccess} forgotPasswordRoute={forgotPasswordRoute} />
        ),
      },
      sheetProps: {
        headerProps: {
          closeOnX: true,
          title: getCopy().signInModal.signInHeader,
          testID: getTestID('signin-header'),
        },
      },
    });

  const openAuthSheet = async () => {
    // `performBioAuth` does not reject, so the catch serves `onAuthSuccess` and the opening of the
    // sheet. The promise also settles once the sheet is open, not when the guest has been
    // confirmed: a caller must rely on `onAuthSuccess` and not on awaiting this.
    await performBioAuth()
      .then((isConfirmed) => (isConfirmed ? onAuthSuccess() : askForPassword()))
      .catch(logFsFailure('The guest could not be confirmed'));
  };

  return { openAuthSheet };
}
