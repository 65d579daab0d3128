/*
 * Shows the word game while its flag is on, and otherwise sends the guest to the start page. The
 * host's bars are shared UI state, so they are put back both when the game asks to exit and when
 * the screen unmounts.
 */
import { useEffect, useEffectEvent } from 'react';
import { LaunchDarklyFlag, useFlag, useLDContext } from '@/core/flags/flagContext';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useRedirect } from '@/core/navigation/useRedirect';
import { useUIContext } from '@/core/ui-state/uiContext';
import { CustomSafeAreaView } from '@/ui/screens/CustomSafeAreaView';
import { VQGameApp } from '@/vq-word-challenge-app/src';
import { useModuleData } from './useModuleData';

const allowedQueries = ['gameJwt'] as const;

/** The word game's screen in the host. */
export function KelmsWordChallenge() {
  const isEnabled = useFlag(LaunchDarklyFlag.KELMS_WORD_CHALLENGE_ENABLED);
  // Tells a flag that is off from flags that haven't come yet.
  const hasFlags = useLDContext().ldUser !== null;
  const { setHideBottomBar, setDisableBottomSafeAreaEdge } = useUIContext();
  const { navigate, goBack } = useNavigation();

  const restoreBars = () => {
    setHideBottomBar(false);
    setDisableBottomSafeAreaEdge(false);
  };
  const moduleData = useModuleData({
    allowedQueries,
    onExit() {
      restoreBars();
      goBack();
    },
  });

  useEffect(() => {
    if (isEnabled) setDisableBottomSafeAreaEdge(true);
  }, [isEnabled, setDisableBottomSafeAreaEdge]);
  // A link may open the game before the flags have come.
  useRedirect(!isEnabled && hasFlags, () => navigate(ROUTES.HOME));

  // The effect event keeps the cleanup below free of dependencies, so it runs on unmounting and
  // not between renders. After `onExit` it only sets the same values again.
  const leave = useEffectEvent(restoreBars);
  useEffect(() => () => leave(), []);

  return <CustomSafeAreaView>{isEnabled && <VQGameApp moduleData={moduleData} />}</CustomSafeAreaView>;
}
