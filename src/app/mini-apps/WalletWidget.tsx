import { useEffect, useState } from 'react';
import { initLaunchDarkly } from '@/core/flags/client/launchDarklyHelper';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useUIContext } from '@/core/ui-state/uiContext';
import { useAuthContext } from '@/identity/authContext';
import { UserVerificationModal } from '@/identity/components/UserVerificationModal';
import { FSApp } from '@/vq-fs-app';
import { useModuleData } from './useModuleData';

const allowedQueries = [
  'country',
  'email',
  'greeting',
  'isoCountryCode',
  'jwtToken',
  'name',
  'phoneNumber',
  'postalCode',
  'vqLegacyCognitoId',
  'zipcode',
] as const;

/**
 * False while the guest is unknown, and for one render after they have changed. That unmounts the mini-app, so that
 * it starts anew for the new guest.
 */
function useIsGuestSettled() {
  const { isAuthenticated, user, loading } = useAuthContext();
  const guest = (isAuthenticated && user?.cognitoId) || '';
  const [settledGuest, setSettledGuest] = useState(loading ? undefined : guest);
  useEffect(() => {
    if (!loading) setSettledGuest(guest);
  }, [guest, loading]);
  return settledGuest === guest;
}

/** The money mini-app's screen in the host. */
export function WalletWidget() {
  const { setHideBottomBar, setFocusedModuleName } = useUIContext();
  const { setOriginLocation } = useAuthContext();
  const { navigate } = useNavigation();
  const isGuestSettled = useIsGuestSettled();
  const [isAskingToVerify, setIsAskingToVerify] = useState(false);

  const moduleData = useModuleData({
    allowedQueries,
    onEntry: () => setFocusedModuleName('fs'),
    // The host's session needs no restoring, since the mini-app has a user pool client of its own.
    async onExit() {
      setFocusedModuleName('');
      await initLaunchDarkly();
      setHideBottomBar(false);
    },
    onTapParentAppSignIn() {
      navigate(ROUTES.SIGNIN);
      setOriginLocation(ROUTES.FS);
    },
    onTapParentAppEmailVerification: () => setIsAskingToVerify(true),
  });

  const { onExit } = moduleData;
  useEffect(() => () => void onExit(), [onExit]);

  return (
    <>
      {/* The key restarts the mini-app when the language changes, because it reads the language only once. */}
      {isGuestSettled && <FSApp key={moduleData.language} moduleData={moduleData} />}
      {isAskingToVerify && <UserVerificationModal showDialog onDismiss={() => setIsAskingToVerify(false)} />}
    </>
  );
}
