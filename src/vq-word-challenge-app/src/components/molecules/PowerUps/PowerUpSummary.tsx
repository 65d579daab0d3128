/*
 * Plays the scene after hints were gained, as a chain in which each step starts the next. The
 * banner slides in, and after a pause the phase powerUpAnimation makes the indicators on the card
 * report their positions. Those become targets for the banner's indicators, which fly there; each
 * landing stores a count, and that makes the matching indicator on the card roll up. When as many
 * reveals as earned hints have come back, the summary closes itself through onClose.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay } from 'react-native-reanimated';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useTimeout } from '@/core/utils/useTimeout';
import { useSoundContext } from '../../../assets/SoundProvider';
import { AnimationDelays, AnimationDurations, moveTo } from '../../../layout/animation';
import { BaseColour } from '../../../layout/colours';
import { LAYOUT_SIZES, scaled, WINDOW } from '../../../layout/sizes';
import type { PowerUpType } from '../../../model/enums';
import { type HintType, isHint, type PowerUpGain } from '../../../model/gains';
import type { Point } from '../../../model/wheel';
import type { TextKey } from '../../../texts/en';
import { customT } from '../../../texts/i18n';
import { font, ResponsiveText } from '../../atoms/ResponsiveText';
import { MovablePowerUpIndicator, type PositionReport } from './PowerUpIndicator';
import { PowerUpIndicatorModal } from './PowerUpIndicatorModal';

/**
 * The Record type makes the compiler ask for a name for each hint type.
 */
const hintNames: Record<HintType, TextKey> = {
  powerupSingleLetter: 'singleLetterHint',
  powerupMultiLetter: 'multiLetterHint',
  powerupFullWord: 'fullWordHint',
};
/**
 * How long the finished counts stay in view before the summary closes.
 */
const LINGER_MS = 700;
const bannerRise = scaled(60);

function PowerUpEarnedBanner({
  earned,
  onShown,
  children,
}: PropsWithChildren<{ earned: readonly PowerUpGain<HintType>[]; onShown: () => void }>) {
  const shown = useSharedValue(0);
  const report = useStableCallback(onShown);
  useEffect(() => {
    shown.set(
      withDelay(
        AnimationDelays.powerUpEarnedBannerSlideUp,
        moveTo(1, { duration: AnimationDurations.powerUpEarnedBannerSlideUp }, report),
      ),
    );
  }, [shown, report]);
  // One value drives both fade and rise: at 0.25 the banner is a quarter opaque and still three
  // quarters of bannerRise below its place.
  const rising = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ translateY: (1 - shown.get()) * bannerRise }],
  }));
  const hint = earned.map(({ type }) => customT(hintNames[type])).join(', ');
  return (
    <Animated.View style={[styles.banner, rising]}>
      <ResponsiveText accessibilityLiveRegion="polite" style={styles.text}>
        {customT('youHaveEarnedAHint', { hint })}
      </ResponsiveText>
      <View style={styles.indicators}>{children}</View>
    </Animated.View>
  );
}

/** The hints that a level has brought: a banner names them, they fly to the player's own, and those count up. */
export function PowerUpSummary({
  powerUpsGained,
  onClose,
}: {
  powerUpsGained: readonly PowerUpGain[];
  onClose: () => void;
}) {
  const { playRewardSound } = useSoundContext();
  const [phase, setPhase] = useState<'bannerAnimation' | 'summaryAnimation' | 'powerUpAnimation'>(
    'bannerAnimation',
  );
  const [targets, setTargets] = useState<Partial<Record<PowerUpType, Point>>>({});
  const [counts, setCounts] = useState<Partial<Record<PowerUpType, number>>>({});
  const [revealed, setRevealed] = useState(0);
  // All hints appear on the card, but only those with a positive diff are named in the banner, fly
  // and are waited for.
  const hints = powerUpsGained.filter(isHint);
  const earned = hints.filter(({ diff }) => diff > 0);

  // The delay is false outside summaryAnimation, so the pause belongs to that phase alone.
  useTimeout(
    () => setPhase('powerUpAnimation'),
    phase === 'summaryAnimation' && AnimationDelays.powerUpSummaryBanner,
  );
  // With nothing earned, 0 >= 0 holds at once and the delay is 0, so onClose is called without a
  // scene; the sheet is not visible then either.
  useTimeout(onClose, revealed >= earned.length && (earned.length > 0 ? LINGER_MS : 0));
  // Several indicators may report before the next render, so each report adds to the latest state
  // rather than to the one this render saw.
  const keepTarget = useStableCallback(({ type, position }: PositionReport) =>
    setTargets((known) => ({ ...known, [type]: position })),
  );
  // Storing the count does two things: the card's indicator starts rolling to the new total, and
  // the one that flew turns transparent, so that no two lie on top of each other. For a quantity
  // of 5 and a diff of 2, the banner shows 2 and the card rolls from 3 to 5.
  const land = ({ type, quantity }: PowerUpGain) => {
    playRewardSound();
    setCounts((known) => ({ ...known, [type]: quantity }));
  };

  return (
    <PowerUpIndicatorModal
      isVisible={earned.length > 0}
      powerUpsGained={hints}
      powerUpCounts={counts}
      shouldReportPosition={phase === 'powerUpAnimation'}
      onScreenPosUpdate={keepTarget}
      onPowerUpCountRevealed={() => setRevealed((count) => count + 1)}
      onClose={onClose}
    >
      <PowerUpEarnedBanner earned={earned} onShown={() => setPhase('summaryAnimation')}>
        {earned.map((powerUp) => (
          <MovablePowerUpIndicator
            key={powerUp.type}
            powerUp={powerUp}
            showDiff
            animateTo={targets[powerUp.type]}
            style={powerUp.type in counts && styles.landed}
            onAnimateToComplete={() => land(powerUp)}
          />
        ))}
      </PowerUpEarnedBanner>
    </PowerUpIndicatorModal>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 0.13 * WINDOW.height,
    zIndex: 999,
    width: '100%',
    minHeight: LAYOUT_SIZES.PowerUpEarnedBannerMinHeight,
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaled(12),
    padding: scaled(16),
    backgroundColor: BaseColour.ALWAYS_RED,
  },
  text: { ...font('SofiaProBold', 'h2', BaseColour.FRESH_WHITE), textAlign: 'center' },
  indicators: { flexDirection: 'row', gap: scaled(16) },
  landed: { opacity: 0 },
});
