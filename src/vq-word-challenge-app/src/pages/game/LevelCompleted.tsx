/*
 * Leads from a completed level to the next one in steps: a short opening, the gains and points one
 * after the other, and at last the buttons. A single counter decides what is on the stage. The
 * opening ends by a timeout and the later steps by the summary's onClose, both through goOn. The
 * hook at the top works out which level was completed and what, if anything, blocks the next, and
 * the last step turns that into a notice and the state of its button.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTimeout } from '@/core/utils/useTimeout';
import { useSoundContext } from '../../assets/SoundProvider';
import { WideButton } from '../../components/atoms/buttons/WideButton';
import { Confetti } from '../../components/atoms/Confetti';
import { DONUTS_HEIGHT, DonutsBackground } from '../../components/atoms/DonutsBackground';
import { font, ResponsiveText } from '../../components/atoms/ResponsiveText';
import { PowerUpSummary } from '../../components/molecules/PowerUps/PowerUpSummary';
import { PointRewardsSummary } from '../../components/molecules/Streaks/PointRewardsSummary';
import { useDailyLevelContext } from '../../contexts/DailyLevelsContextProvider';
import { useEventLevelsContext } from '../../contexts/EventLevelsContextProvider';
import { BaseColour } from '../../layout/colours';
import { AdjustedFontSize, scaled, vScaled } from '../../layout/sizes';
import { GameModeEnum, PowerUpRewardSourceEnum } from '../../model/enums';
import { type PowerUpGain, pointsFrom } from '../../model/gains';
import { formatLevelId } from '../../model/levelCatalogue';
import { note } from '../../report';
import { useAppDispatch, useAppSelector, useGameModeState } from '../../store/hooks';
import { backToLobby, nextLevel } from '../../store/playActions';
import { customT } from '../../texts/i18n';

/**
 * The numbers must follow one another in the order of display, because goOn adds 1. No step is
 * skipped here, so a summary has to call onClose even if it has nothing to show.
 */
const LevelCompletedStep = { Initial: 0, Powerup: 1, StreakPoints: 2, RewardPoints: 3, Complete: 4 };
const OPENING_MS = 900;

/** The level that was completed, and what stands in the way of the next. The store has gone on to that one. */
function useCompletedLevel() {
  const locale = useAppSelector(({ game }) => game.gameLocale);
  const isEvent = useAppSelector(({ game }) => game.gameMode === GameModeEnum.EventPuzzle);
  // The id is 0 without a level. If level 5 was completed here while currentLevel is already 9,
  // lastLevel becomes max(5, 8) = 8, and the button offers level 9.
  const levelId = useGameModeState('levelConfig')?.id ?? 0;
  // The player may have completed more levels on another phone.
  const lastLevel = Math.max(levelId, useGameModeState('currentLevel') - 1);
  const latestLevelUnlocked = useGameModeState('latestLevelUnlocked');
  const daily = useDailyLevelContext();
  const event = useEventLevelsContext();
  // Undefined for the daily puzzle, and also for an event whose metadata is gone, which
  // findObstacle takes as its end.
  const eventKey = isEvent ? event.eventMetadata?.eventKey : undefined;

  // The order matters: an ended event hides the other reasons, and a lack of further levels hides
  // the daily limit. With lastLevel 5 and latestLevelUnlocked 5 the limit is reached, with 6
  // unlocked the way is free. The results double as keys of the texts shown to the player.
  function findObstacle() {
    if (isEvent && !eventKey) return 'eventEnded';
    if (!(isEvent ? event : daily).isCurrentLevelAvailable) return 'allLevelsDone';
    return lastLevel >= latestLevelUnlocked ? 'dailyLimitReached' : undefined;
  }
  // The event counts as completed by the level just played, not by lastLevel, which may be ahead
  // of it.
  return {
    level: { levelId, locale, eventKey },
    lastLevel,
    latestLevelUnlocked,
    obstacle: findObstacle(),
    isEventCompletion: isEvent && levelId === event.levelCount,
  } as const;
}

export function LevelCompleted({
  powerUpsGained,
  isNewStreak,
}: {
  powerUpsGained: readonly PowerUpGain[];
  isNewStreak: boolean;
}) {
  const dispatch = useAppDispatch();
  const { playLevelCompletedSound } = useSoundContext();
  const { level, lastLevel, latestLevelUnlocked, obstacle, isEventCompletion } = useCompletedLevel();
  const [step, setStep] = useState(LevelCompletedStep.Initial);
  // Adds to the step of this render, so two calls before the next render move on by one step, not
  // two.
  const goOn = () => setStep(step + 1);
  useTimeout(playLevelCompletedSound, 0);
  // The delay is false once the opening is over, so that the timeout does not drive the later
  // steps.
  useTimeout(goOn, step === LevelCompletedStep.Initial && OPENING_MS);

  // Goes on from lastLevel instead of the level shown in the title, in line with the number on the
  // button.
  function handleNextGame() {
    note(`Next Game: ${level.levelId}, ${latestLevelUnlocked}, ${obstacle}`);
    dispatch(nextLevel({ ...level, levelId: lastLevel }));
  }
  // Shared by both point summaries. The completed level is passed as currentLevel too, because the
  // store's own value has already moved on.
  const summary = {
    level: { number: level.levelId, id: formatLevelId({ ...level, currentLevel: level.levelId }) },
    onClose: goOn,
  };

  // When all levels are done the next button is left out, as there is no level to name on it. For
  // the other obstacles it stays in view but disabled, below the notice that gives the reason.
  return (
    <View style={styles.page}>
      <Confetti />
      <DonutsBackground style={styles.donuts} />
      <ResponsiveText accessibilityRole="header" maxFontSizeMultiplier={1} style={styles.title}>
        {customT('levelCompleted', { level: level.levelId })}
      </ResponsiveText>
      <View style={styles.stage}>
        {step === LevelCompletedStep.Powerup && (
          <PowerUpSummary powerUpsGained={powerUpsGained} onClose={goOn} />
        )}
        {step === LevelCompletedStep.StreakPoints && (
          <PointRewardsSummary
            {...summary}
            kelmRewards={pointsFrom(powerUpsGained, PowerUpRewardSourceEnum.Streak)}
            isNewStreak={isNewStreak}
          />
        )}
        {step === LevelCompletedStep.RewardPoints && (
          <PointRewardsSummary
            {...summary}
            kelmRewards={pointsFrom(powerUpsGained, PowerUpRewardSourceEnum.Level)}
            isEventCompletion={isEventCompletion}
          />
        )}
        {step === LevelCompletedStep.Complete && (
          <View style={styles.actions}>
            {obstacle && (
              <View style={styles.notice}>
                <ResponsiveText style={styles.noticeText}>{customT(obstacle)}</ResponsiveText>
              </View>
            )}
            {obstacle !== 'allLevelsDone' && (
              <WideButton
                disabled={Boolean(obstacle)}
                text={customT('playNextGame', { nextLevel: lastLevel + 1 })}
                onPress={handleNextGame}
              />
            )}
            <WideButton isLight text={customT('returnToLobby')} onPress={() => dispatch(backToLobby())} />
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The stage ends above the donuts: its margin is their height plus the 20 by which they are
 * raised.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: vScaled(90) },
  donuts: { bottom: vScaled(20) },
  title: {
    ...font('SofiaProBlack', 'xxxl', BaseColour.ALWAYS_RED),
    lineHeight: AdjustedFontSize.xxxl * 1.1,
    textAlign: 'center',
    paddingHorizontal: scaled(30),
  },
  stage: { flex: 1, justifyContent: 'center', marginBottom: DONUTS_HEIGHT + vScaled(20) },
  actions: { gap: vScaled(14), paddingHorizontal: scaled(40) },
  notice: { minHeight: 3 * AdjustedFontSize.h1, justifyContent: 'center' },
  noticeText: { ...font('SofiaProBold', 'h3'), textAlign: 'center' },
});
