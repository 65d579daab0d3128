/*
 * Runs the page of one level, from spelling words to the completed view. The store drives it: once
 * the level counts as solved, an effect dispatches the save, and the status read back from the
 * store decides whether the puzzle, a saving message, a retry message or the completed view is
 * shown. A retry dispatches the same save again. Puzzle stays mounted until the status is
 * 'completed', with only its lower half changing.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsInSight } from '@/core/navigation/useIsInSight';
import { useHasWaited } from '@/core/utils/useHasWaited';
import { useTimeout } from '@/core/utils/useTimeout';
import { useInsets } from '@/kit/device/useInsets';
import { useLayer } from '@/kit/device/useLayer';
import { useEventLogger } from '../../analytics/useEventLogger';
import { EventPathEnum } from '../../analytics/vocabulary';
import { useApi } from '../../api/useApi';
import { useSoundContext } from '../../assets/SoundProvider';
import { BackButton, SoundToggleButton } from '../../components/atoms/buttons/barButtons';
import { WideButton } from '../../components/atoms/buttons/WideButton';
import { LoadingText } from '../../components/atoms/LoadingText';
import { type BarProps, PageBar } from '../../components/atoms/PageBar';
import { font, ResponsiveText } from '../../components/atoms/ResponsiveText';
import { AlertModal } from '../../components/molecules/AlertModal';
import { HelpButton } from '../../components/molecules/HelpModal/HelpButton';
import {
  MultiLetterHintButton,
  SingleLetterHintButton,
  WordHintButton,
} from '../../components/molecules/PowerUps/hintButtons';
import { useUserContext } from '../../contexts/UserContextProvider';
import { BaseColour } from '../../layout/colours';
import { PageStyles } from '../../layout/pageStyles';
import { LAYOUT_SIZES, scaled } from '../../layout/sizes';
import { PageEnum } from '../../model/enums';
import { completeLevel, selectCompletion, selectIsSolved } from '../../store/completeLevel';
import { gameActions } from '../../store/gameSlice';
import { setCurrentPage } from '../../store/globalSlice';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { backToLobby } from '../../store/playActions';
import { type ErrorType, ErrorTypeEnum } from '../../texts/alerts';
import { customT } from '../../texts/i18n';
import { CrosswordSpaceContainer } from './CrossWord';
import { DonutWordWheelContainer } from './DonutWordWheelContainer';
import { LevelBanner } from './LevelBanner';
import { LevelCompleted } from './LevelCompleted';
import { ShuffleButton } from './ShuffleButton';

const GamePageBarContainer = ({ onExitGamePress, style }: BarProps) => (
  <PageBar
    style={style}
    left={<BackButton onPress={onExitGamePress} />}
    center={<ResponsiveText style={styles.title}>{customT('kelmsWordChallenge')}</ResponsiveText>}
    right={
      <>
        <HelpButton />
        <SoundToggleButton />
      </>
    }
  />
);

/**
 * Shown instead of the wheel if saving the level has failed. The grid stays, because it is needed for another try.
 */
function NotSaved({ errorType, onRetry }: { errorType: ErrorType; onRetry: () => void }) {
  const dispatch = useAppDispatch();
  // Closing the alert leaves the message and the retry button in place. If a retry passes through
  // the 'saving' status, this component is unmounted, so the next failure opens the alert again.
  const [isAlertShown, setIsAlertShown] = useState(true);
  function closeAlert() {
    setIsAlertShown(false);
    // Only an expired event leads away from the page. After any other error the player stays and
    // can try again.
    if (errorType !== ErrorTypeEnum.EventExpired) return;
    // The lobby hands the event's remaining time to its start button, so the time is set to zero
    // before the page changes.
    dispatch(gameActions.setTimeLeftSeconds({ timeLeftSeconds: 0 }));
    dispatch(backToLobby());
  }
  return (
    <View style={styles.notSaved}>
      <ResponsiveText style={styles.notSavedText}>{customT('notSaved')}</ResponsiveText>
      <WideButton isLight text={customT('tryAgain')} onPress={onRetry} />
      <AlertModal errorType={errorType} isVisible={isAlertShown} onClose={closeAlert} />
    </View>
  );
}

/**
 * How long a save may run before the wheel gives way to a message.
 */
const PATIENCE_MS = 2000;

function Puzzle({
  isSolved,
  isSaving,
  failure,
  onRetry,
}: {
  isSolved: boolean;
  isSaving: boolean;
  failure?: ErrorType;
  onRetry: () => void;
}) {
  const { bottom } = useInsets();
  // The wheel is replaced by a message only if saving takes long or has failed before.
  const mustExplain = useHasWaited(failure ? 0 : PATIENCE_MS, isSaving || failure !== undefined);
  // Saving and failing happen while Puzzle stays mounted, so they do not mount it anew and with it
  // this timeout for the welcome sound.
  useTimeout(useSoundContext().playLevelWelcomeSound, 0);
  // A failure comes first. A save that is over after 500 ms never shows its message, because
  // mustExplain is still false, while one that runs past 2000 ms does. Until then the wheel stays
  // in view, with shuffling disabled because the level is solved. The bottom inset is padding of
  // the coloured ground, so the colour reaches the edge of the screen while the wheel keeps clear
  // of it.
  return (
    <>
      <View style={styles.gridBlock}>
        <CrosswordSpaceContainer style={styles.grid} />
        <LevelBanner />
      </View>
      <View style={[styles.wheelGround, { paddingBottom: bottom }]}>
        {failure ? (
          <NotSaved errorType={failure} onRetry={onRetry} />
        ) : isSaving && mustExplain ? (
          <LoadingText accessibilityLiveRegion="polite" style={styles.wheelBlock}>
            <ResponsiveText style={styles.title}>{customT('saving')}</ResponsiveText>
          </LoadingText>
        ) : (
          <View style={styles.wheelBlock}>
            <DonutWordWheelContainer />
            <ShuffleButton disabled={isSolved} />
            <SingleLetterHintButton />
            <MultiLetterHintButton />
            <WordHintButton />
          </View>
        )}
      </View>
    </>
  );
}

export function GamePage() {
  const dispatch = useAppDispatch();
  const { isAuthenticated } = useUserContext();
  const { updateLevelProgress } = useApi();
  const { logPageViewed } = useEventLogger();
  const isSolved = useAppSelector(selectIsSolved);
  // The completion is not looked up before the level is solved, so until then the status is
  // undefined and the puzzle is shown.
  const completion = useAppSelector((state) => (isSolved ? selectCompletion(state) : undefined));

  // Shared by the effect below and the retry button. For a player who is not signed in,
  // completeLevel gets undefined instead of the function that sends the progress.
  const handleLevelCompleted = () =>
    dispatch(completeLevel(isAuthenticated ? updateLevelProgress : undefined));
  // An effect event sees the latest isAuthenticated and updateLevelProgress without being a
  // dependency. The effect thus runs when isSolved changes, and a new function from useApi does
  // not save the level a second time.
  const save = useEffectEvent(handleLevelCompleted);
  useEffect(() => {
    if (isSolved) save();
  }, [isSolved]);

  // Reduced to a boolean, so the page view is logged when the level becomes completed and not
  // again at later renders.
  const isCompleted = completion?.status === 'completed';
  const logCompleted = useEffectEvent(() =>
    logPageViewed({ path: EventPathEnum.KELMSWORDCHALLENGE_LEVEL_COMPLETED }),
  );
  useEffect(() => {
    if (isCompleted) logCompleted();
  }, [isCompleted]);

  // The phone's back button leads to the lobby, as the bar's does.
  useLayer(useRef(null), useIsInSight(), () => dispatch(setCurrentPage(PageEnum.Home)));

  // TypeScript narrows completion through the constant isCompleted, which is why the gains can be
  // read without another check. Retrying is offered by Puzzle only while the status is 'failed',
  // since failure is undefined otherwise.
  return (
    <View style={PageStyles.container}>
      <GamePageBarContainer />
      <View style={PageStyles.contentContainer}>
        {isCompleted ? (
          <LevelCompleted powerUpsGained={completion.powerUpsGained} isNewStreak={completion.isNewStreak} />
        ) : (
          <Puzzle
            isSolved={isSolved}
            isSaving={completion?.status === 'saving'}
            failure={completion?.status === 'failed' ? completion.errorType : undefined}
            onRetry={handleLevelCompleted}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The padding above the grid makes room for LevelBanner, which lies over the top of the same block
 * and is 40 scaled units high.
 */
const styles = StyleSheet.create({
  title: { ...font('SofiaProBold', 'h4', BaseColour.FRESH_WHITE), textAlign: 'center' },
  gridBlock: { height: LAYOUT_SIZES.CrossWordHeight },
  grid: { paddingTop: scaled(60) },
  wheelGround: { flex: 2.5, backgroundColor: BaseColour.ALWAYS_RED },
  wheelBlock: { flex: 1 },
  notSaved: { flex: 1, justifyContent: 'center', gap: scaled(20), paddingHorizontal: scaled(40) },
  notSavedText: { ...font('SofiaProBold', 'h2', BaseColour.FRESH_WHITE), textAlign: 'center' },
});
