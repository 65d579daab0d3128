import { useEffect, useState } from 'react';
import { useAppState } from '../../../biometrics/useAppState';
import { useAuthInternal } from '../../../biometrics/useAuthInternal';
import { useFsNavigation } from '../../../navigation/useFsNavigation';
import { useSheet } from '../../../sheets/sheetContext';

/** Whether the real card shows. It does so from a step-up sign-in until the screen or the app is left. */
export function useRevealedCard() {
  const navigation = useFsNavigation();
  const { closeSheet } = useSheet();
  const isActive = useAppState().appState === 'active';
  // The biometric prompt takes the app out of "active", and may answer before the app is back.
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
