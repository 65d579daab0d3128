/*
 * Plays the end of a completed level: a streak banner first, if the streak is new, and then the
 * points sheet. One timer starts the streak sound and another calls `showPointsModal`, which opens
 * the sheet or, with nothing earned, goes straight to `onClose`. When the sheet was opened,
 * `onClose` waits until the player closes it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTimeout } from '@/core/utils/useTimeout';
import { useEventLogger } from '../../../analytics/useEventLogger';
import { EventNamesEnum, EventPathEnum, EventTypeEnum } from '../../../analytics/vocabulary';
import { useSoundContext } from '../../../assets/SoundProvider';
import type { PowerUpGain } from '../../../model/gains';
import { useAppSelector } from '../../../store/hooks';
import { customT } from '../../../texts/i18n';
import { KelmsRewardsModal } from './KelmsRewardsModal';
import { StreaksBanner } from './StreaksBanner';

interface PointRewardsSummaryProps {
  /** The completed level. The store already has the next one. */
  level: { number: number; id: string };
  kelmRewards?: PowerUpGain;
  isNewStreak?: boolean;
  isEventCompletion?: boolean;
  onClose: () => void;
}

const STREAK_PAUSE_MS = 3000;

/**
 * Shared by the opening and the closing event, so that both carry the same path and names. Only
 * the opening adds `modal_value`.
 */
const sheet = {
  path: EventPathEnum.KELMSWORDCHALLENGE_LEVEL_COMPLETED,
  modal: EventNamesEnum.MILESTONE_REACHED,
  modal_type: EventTypeEnum.BOTTOM_SHEET,
};

/** Lets a streak that has grown count up, then shows the points, if there are any. */
export function PointRewardsSummary({
  level,
  kelmRewards,
  isNewStreak,
  isEventCompletion,
  onClose,
}: PointRewardsSummaryProps) {
  const { logModalOpened, logModalClosed } = useEventLogger();
  const { playRewardSound, playDailyStreakProgressSound } = useSoundContext();
  const total = useAppSelector(({ user }) => user.points);
  // Nothing here sets it back to false: taking the sheet away is left to the parent, through
  // `onClose`.
  const [isVisible, setIsVisible] = useState(false);
  // Missing rewards count as 0, the same as a level that brought no points.
  const earned = kelmRewards?.diff ?? 0;

  function showPointsModal() {
    // Leaves before the sound and the log, so an opening is never logged for a sheet that was not
    // shown.
    if (earned <= 0) return onClose();
    setIsVisible(true);
    playRewardSound();
    logModalOpened({
      ...sheet,
      modal_value: {
        player_level: String(level.number),
        level: level.id,
        earned_loyalty_points: String(earned),
        total_loyalty_points: String(total),
      },
    });
  }
  function handleCloseModal() {
    logModalClosed(sheet);
    onClose();
  }
  // `isNewStreak` may be undefined; `Boolean` makes the delay either `false` or 600. The sound
  // thus comes well inside the 3000 ms that the banner has before the sheet.
  useTimeout(playDailyStreakProgressSound, Boolean(isNewStreak) && 600);
  useTimeout(showPointsModal, isNewStreak ? STREAK_PAUSE_MS : 0);

  return (
    <View style={styles.column}>
      {isNewStreak && <StreaksBanner isAnimated buttonWrapper={styles.banner} />}
      <KelmsRewardsModal
        title={isEventCompletion ? customT('eventCompleted') : undefined}
        points={earned}
        isVisible={isVisible}
        onClose={handleCloseModal}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', alignItems: 'center' },
  banner: { width: '80%' },
});
