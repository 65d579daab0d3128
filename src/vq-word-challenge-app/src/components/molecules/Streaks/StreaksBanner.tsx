/*
 * Shows the daily streak as a round counter beside a band of text. `useStreak` reads the numbers
 * from the store and tells whether the current one differs from the one animated last; the banner
 * then picks the animated or the still circle. This code only reads `lastAnimatedStreak` and does
 * not update it.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { BaseColour } from '../../../layout/colours';
import { scaled } from '../../../layout/sizes';
import { LocaleEnum } from '../../../model/enums';
import { isLost } from '../../../model/streaks';
import { useAppSelector } from '../../../store/hooks';
import { customT } from '../../../texts/i18n';
import { IconButtonWithRoundIconAndText } from '../../atoms/buttons/IconButtonWithRoundIconAndText';
import { font } from '../../atoms/ResponsiveText';
import { AnimatedCircleProgressBar, CircleProgressBar } from './CircleProgressBar';

export function useStreak() {
  const { currentDailyStreak: current, previousDailyStreak: previous } = useAppSelector(
    ({ user }) => user.streaks,
  );
  // With 4 animated last and 5 now, `shouldAnimate` is true; with 5 and 5 it is false. Any
  // difference counts, so a fall from 5 to 1 animates as well.
  const lastAnimatedStreak = useAppSelector(({ global }) => global.lastAnimatedStreak);
  return {
    current,
    previous,
    lostStreak: isLost(current, previous),
    shouldAnimate: lastAnimatedStreak !== current,
  };
}

interface StreaksBannerProps extends Pick<ViewProps, 'style'> {
  /**
   * Goes to the outer view, after its own style and so able to override it; `style` goes to the
   * button inside.
   */
  buttonWrapper?: ViewProps['style'];
  /** Counts even if this streak has been counted before. */
  isAnimated?: boolean;
  /**
   * Without it the button is disabled and has the role of an image.
   */
  onPress?: () => void;
}

export function StreaksBanner({ buttonWrapper, style, isAnimated = false, onPress }: StreaksBannerProps) {
  const { current, previous, lostStreak, shouldAnimate } = useStreak();
  // French gets 5 units of right padding where the others get 55, which leaves its text more room.
  const isFrench = useAppSelector(({ global }) => global.locale === LocaleEnum.frCA);
  // The accessibility label adds the number to this text, or 0 when `current` is missing.
  const text = customT('dailyStreak');
  return (
    <View style={[styles.banner, buttonWrapper]}>
      <IconButtonWithRoundIconAndText
        accessibilityLabel={`${text}: ${current ?? 0}`}
        accessibilityRole={onPress ? 'button' : 'image'}
        disabled={!onPress}
        icon={
          isAnimated || shouldAnimate ? (
            <AnimatedCircleProgressBar streaks={current} lostStreak={lostStreak} previousStreaks={previous} />
          ) : (
            <CircleProgressBar streaks={current} />
          )
        }
        style={style}
        text={text}
        textContainerStyle={[styles.band, { paddingRight: scaled(isFrench ? 5 : 55) }]}
        textStyle={styles.text}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { width: '100%', minHeight: scaled(70), justifyContent: 'center' },
  band: { backgroundColor: BaseColour.FRESH_WHITE },
  text: { ...font('SofiaProBlack', 'h2'), letterSpacing: 0.2 },
});
