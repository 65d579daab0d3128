import { useNavigation as useScreen } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { LaunchDarklyFlag, useFlag, useLDContext } from '@/core/flags/flagContext';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useUIContext } from '@/core/ui-state/uiContext';
import { AuthRequired } from '@/identity/guards/AuthRequired';
import { CustomSafeAreaView } from '@/ui/screens/CustomSafeAreaView';
import { VQGameApp } from '@/vq-word-challenge-app/src';
import { useModuleData } from './useModuleData';

const allowedQueries = ['gameJwt'] as const;

/** The word game's screen in the host. */
export function KelmsWordChallenge() {
  const isEnabled = useFlag(LaunchDarklyFlag.KELMS_WORD_CHALLENGE_ENABLED);
  const hasFlags = useLDContext().ldUser !== null;
  const { setHideBottomBar, setDisableBottomSafeAreaEdge } = useUIContext();
  const { navigate, goBack } = useNavigation();
  const screen = useScreen();

  const restoreBars = () => {
    setHideBottomBar(false);
    setDisableBottomSafeAreaEdge(false);
  };
  const moduleData = useModuleData({
    allowedQueries,
    onExit() {
      restoreBars();
      // If another screen covers this one, `goBack` would close that screen.
      if (screen.isFocused()) goBack();
    },
  });

  const goHome = useEffectEvent(() => navigate(ROUTES.HOME));
  useEffect(() => {
    if (isEnabled) return setDisableBottomSafeAreaEdge(true);
    // A link may open the game before the flags have come.
    if (hasFlags) goHome();
  }, [isEnabled, hasFlags, setDisableBottomSafeAreaEdge]);

  const leave = useEffectEvent(restoreBars);
  useEffect(() => () => leave(), []);

  return (
    <CustomSafeAreaView>
      {isEnabled && (
        <AuthRequired>
          <VQGameApp moduleData={moduleData} />
        </AuthRequired>
      )}
    </CustomSafeAreaView>
  );
}
