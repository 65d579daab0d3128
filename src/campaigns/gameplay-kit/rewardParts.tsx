import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import SanityBlockRenderer from '@/content/SanityBlockRenderer';
import { useFlagAnimation } from '@/ui/motion/useFlagAnimation';
import Picture, { type PictureProps } from '@/ui/picture/Picture';
import { blockStyles } from './blockStyles';
import { Content, isShortWindow, SmallerHeader } from './parts';

export const StyledSubtitle = Content.withConfig({ fontWeight: 'bold' });
export const PrizeIntroText = Content.withConfig({});
export const PrizeText = Content.withConfig({ fontSize: 24, fontWeight: 'bold', lineHeight: '32px' });
export const HeaderToUpperCase = SmallerHeader.withConfig({ textTransform: 'uppercase' });

export const RewardYouWonBlockStyled = SanityBlockRenderer.withConfig({
  blockContentOverrides: blockStyles({
    normal: PrizeIntroText,
    h2: PrizeText,
    h3: PrizeText.withConfig({ px: '8' }),
  }),
});

/** Keeps its place, unseen, while `fadeIn` is false. */
export function RewardStyledPicture({ fadeIn = true, ...props }: PictureProps & { fadeIn?: boolean }) {
  const opacity = useFlagAnimation(fadeIn);
  const side = isShortWindow ? 170 : 250;
  return (
    <Animated.View style={{ opacity }}>
      <Picture width={side} height={side} objectFitContain {...props} />
    </Animated.View>
  );
}

const FADE_IN_DELAY_MS = 500;

/** Turns true a moment after the screen has appeared. */
export function useDelayedFadeIn() {
  const [fadeIn, setFadeIn] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setFadeIn(true), FADE_IN_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  return fadeIn;
}
