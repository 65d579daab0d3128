/*
 * Shows a spinner while the identity capture runs, and starts that capture once the flag's value
 * is known.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { Header } from '../../components/onboarding/Header';
import { Screen } from '../../components/screen/Screen';
import { useOnboardingRefactorFlag } from '../../flags/flagHooks';
import { useFsParams } from '../../navigation/useFsNavigation';
import { LargeSpinner } from '../components/LargeSpinner';
import { useKYC } from './useKYC';

export function OnfidoLoadingScreen() {
  const { document, accountType, subAccountType } = useFsParams('onfidoLoadingScreen');
  const { startKYC } = useKYC(accountType, subAccountType);
  const isFlagKnown = useOnboardingRefactorFlag() !== undefined;
  const hasStarted = useRef(false);

  // As an effect event it calls the latest startKYC without being a dependency, so a new function
  // on each render doesn't run the effect again.
  const start = useEffectEvent(() => startKYC(document));
  useEffect(() => {
    // The ref allows one start for each mounted screen, so another attempt needs a new screen.
    if (!isFlagKnown || hasStarted.current) return;
    hasStarted.current = true;
    void start();
  }, [isFlagKnown]);

  return (
    <Screen header={<Header accountType={accountType} />} scrolls={false}>
      <LargeSpinner />
    </Screen>
  );
}
