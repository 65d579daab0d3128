/*
 * Provides the texts and the picture with which a screen shows a reward. The picture's opacity
 * follows a flag, and the delayed hook supplies such a flag, so a screen can let the picture
 * appear after its words.
 */
import { Animated } from 'react-native';
import SanityBlockRenderer from '@/content/SanityBlockRenderer';
import { useHasWaited } from '@/core/utils/useHasWaited';
import { useFlagAnimation } from '@/kit/device/useFlagAnimation';
import Picture, { type PictureProps } from '@/ui/picture/Picture';
import { blockStyles } from './blockStyles';
import { Content, isShortWindow, SmallerHeader } from './parts';

export const StyledSubtitle = Content.withConfig({ fontWeight: 'bold' });
export const PrizeIntroText = Content.withConfig({});
export const PrizeText = Content.withConfig({ fontSize: 24, fontWeight: 'bold', lineHeight: '32px' });
export const HeaderToUpperCase = SmallerHeader.withConfig({ textTransform: 'uppercase' });

/**
 * A level 3 heading looks like a level 2 heading with extra padding at its sides.
 */
export const RewardYouWonBlockStyled = SanityBlockRenderer.withConfig({
  blockContentOverrides: blockStyles({
    normal: PrizeIntroText,
    h2: PrizeText,
    h3: PrizeText.withConfig({ px: '8' }),
  }),
});

/**
 * Windows less than 700 high get the smaller side, which leaves more room for the texts.
 */
export const REWARD_PICTURE_SIDE = isShortWindow ? 170 : 250;

/** Keeps its place, unseen, while `fadeIn` is false. */
export function RewardStyledPicture({ fadeIn = true, ...props }: PictureProps & { fadeIn?: boolean }) {
  // Only the opacity changes. The picture stays mounted, so nothing around it moves when it
  // appears.
  const opacity = useFlagAnimation(fadeIn);
  return (
    <Animated.View style={{ opacity }}>
      <Picture width={REWARD_PICTURE_SIDE} height={REWARD_PICTURE_SIDE} objectFitContain {...props} />
    </Animated.View>
  );
}

const FADE_IN_DELAY_MS = 500;

/** Turns true a moment after the screen has appeared. */
export const useDelayedFadeIn = () => useHasWaited(FADE_IN_DELAY_MS);
