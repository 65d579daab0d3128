import { useEffect, useState } from 'react';
import { useAppState } from '../../../biometrics/useAppState';
import { useAuthInternal } from '../../../biometrics/useAuthInternal';
import { useFsNavigation } from '../../../navigation/useFsNavigation';
import { useSheet } from '../../../sheets/sheetContext';

/** True while the card's numbers are shown: after a further sign-in, until the guest leaves the screen or the app. */
export function useRevealedCard() {
  const navigation = useFsNavigation();
  const { closeSheet } = useSheet();
  const isActive = useAppState().appState === 'active';
  // The biometric prompt makes the app inactive, and its answer may arrive before the app is active again. Hence the
  // state in between.
  const [state, setState] = useState<'masked' | 'justAuthenticated' | 'revealed'>('masked');
  if (state === 'justAuthenticated' && isActive) setState('revealed');
  if (state === 'revealed' && !isActive) setState('masked');

  useEffect(() => navigation.addListener('blur', () => setState('masked')), [navigation]);

  const { openAuthSheet } = useAuthInternal(
    () => {
      setState('justAuthenticated');
      closeSheet();
    },
    { routeBack: 'creditAccount', routeTo: 'creditAccount' },
  );

  return { isRevealed: state !== 'masked', reveal: openAuthSheet };
}
