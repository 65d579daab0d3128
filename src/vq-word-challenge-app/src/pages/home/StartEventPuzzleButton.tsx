/*
 * Draws the button that starts the current event level, with the time left below it. Two times are
 * used: the `timeLeft` prop helps decide whether the block appears at all, while a countdown to
 * the stored `eventEndsAt` decides whether it can still be pressed. An event that runs out while
 * the block is on screen thus stays visible, disabled and marked as ended, for as long as
 * `timeLeft` counts as not expired.
 */
import { useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useInterval } from '@/core/utils/useInterval';
import { useEventLogger } from '../../analytics/useEventLogger';
import { EventNamesEnum, EventPathEnum, EventTypeEnum } from '../../analytics/vocabulary';
import { IconButtonWithTextAndArrow } from '../../components/atoms/buttons/IconButtonWithTextAndArrow';
import { GameImage } from '../../components/atoms/GameImage';
import { font, ResponsiveText } from '../../components/atoms/ResponsiveText';
import { useEventLevelsContext } from '../../contexts/EventLevelsContextProvider';
import { BaseColour } from '../../layout/colours';
import { AdjustedIconSize, scaled } from '../../layout/sizes';
import { GameModeEnum } from '../../model/enums';
import { isNotExpired } from '../../model/events';
import { useGameStateByGameMode } from '../../store/hooks';
import { customT, formatTimeLeft } from '../../texts/i18n';

interface Props extends Pick<ViewProps, 'style'> {
  buttonWrapper?: ViewProps['style'];
  /** In seconds, as the service last said. */
  timeLeft: number;
  onPress?: () => void;
}

/** Events are for those who have got past the first daily levels. */
const LAST_LEVEL_WITHOUT_EVENTS = 3;

/**
 * Rounded to whole seconds: a moment 90,400 ms ahead gives 90. Past moments give negative numbers.
 */
const secondsUntil = (moment: number) => Math.round((moment - Date.now()) / 1000);

/** It goes by the clock, since timers stand still in the background. */
function useCountdown(endsAt: number) {
  // The initializer computes the first value, so the first render needn't wait a second for a
  // tick.
  const [left, setLeft] = useState(() => secondsUntil(endsAt));
  // Each tick measures anew instead of subtracting one, so missed ticks cause no drift. A changed
  // `endsAt` shows up with the next tick.
  useInterval(() => setLeft(secondsUntil(endsAt)), 1000);
  return left;
}

export function StartEventPuzzleButton({ buttonWrapper, style, timeLeft, onPress }: Props) {
  const {
    eventMetadata,
    currentLevel = 0,
    eventLevelId,
    isCurrentLevelAvailable,
    startCurrentLevel,
  } = useEventLevelsContext();
  const latestLevelUnlocked = useGameStateByGameMode(GameModeEnum.EventPuzzle, 'latestLevelUnlocked');
  const { currentDailyLevel, logElementClicked } = useEventLogger();
  // Called before the early return below, as hooks must run in the same order on each render.
  const countdown = useCountdown(useGameStateByGameMode(GameModeEnum.EventPuzzle, 'eventEndsAt'));
  // The daily level counts here, not the event level: at daily level 3 nothing is drawn, at 4 the
  // block can appear.
  if (!eventMetadata || !isNotExpired(timeLeft) || currentDailyLevel <= LAST_LEVEL_WITHOUT_EVENTS)
    return null;

  const isRunning = isNotExpired(countdown);
  // The level must be available, unlocked and in time. With `latestLevelUnlocked` at 4, level 4
  // can be played and level 5 can't.
  const isDisabled = !isCurrentLevelAvailable || currentLevel > latestLevelUnlocked || !isRunning;
  // The level is started before `onPress` runs, so the caller's handler can count on that call
  // having been made.
  const play = () => {
    startCurrentLevel();
    onPress?.();
    logElementClicked({
      path: EventPathEnum.KELMSWORDCHALLENGE,
      element_name: EventNamesEnum.PLAY_CAMPAIGN,
      element: EventTypeEnum.BUTTON,
      element_action: { player_level: String(currentDailyLevel), stage_id: eventLevelId },
    });
  };

  // The icon and background follow `isDisabled`, but the time line follows `isRunning` alone: a
  // locked level of a running event still shows its countdown.
  return (
    <View style={[styles.block, buttonWrapper]}>
      <IconButtonWithTextAndArrow
        disabled={isDisabled}
        iconProps={{
          name: isDisabled ? eventMetadata.iconDisabled : eventMetadata.icon,
          size: AdjustedIconSize.xLarge,
        }}
        style={style}
        text={customT('campaignPuzzle', { eventName: eventMetadata.name })}
        textBackgroundStyle={!isDisabled && { backgroundColor: eventMetadata.bgColor }}
        textStyle={styles.label}
        onPress={play}
      />
      <View style={styles.time}>
        <GameImage name="LobbyTimerIcon" size={AdjustedIconSize.medium} />
        <ResponsiveText style={[styles.timeText, !isRunning && styles.ended]}>
          {isRunning
            ? customT('eventLimitReached', { endsIn: formatTimeLeft(countdown) })
            : customT('eventEnded')}
        </ResponsiveText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: '100%', minHeight: scaled(80), alignItems: 'center', gap: scaled(6) },
  label: font('SofiaProBlack', 'h2', BaseColour.FRESH_WHITE),
  time: { flexDirection: 'row', alignItems: 'center', gap: scaled(6) },
  timeText: { ...font('SofiaProBold', 'h4'), fontVariant: ['tabular-nums'] },
  ended: { textTransform: 'capitalize' },
});
