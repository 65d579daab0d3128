/*
 * Lays out the landing header in two forms, a centred column for small screens and two halves side
 * by side for wide ones. Content and buttons arrive ready-made, so the choice of form is the main
 * decision here. Both forms share the countdown, which decides for itself whether it appears.
 */
import type { ReactNode } from 'react';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useNow } from '@/core/time/clock';
import noop from '@/core/utils/noop';
import { Countdown } from '@/loyalty/components/Countdown';
import { getFirstStringInLocaleBlockContent } from '@/loyalty/model/blockContent';
import type { ContentImage } from '@/ui/picture/imageAsset';
import Picture from '@/ui/picture/Picture';
import { Box, HStack, VStack } from '@/universal-components';
import { GameplayBackground } from '../../gameplay-kit/GameplayBackground';
import { isShortWindow, SmallerHeader } from '../../gameplay-kit/parts';
import { SanityBlockContent } from '../../gameplay-kit/SanityBlockContent';

/**
 * Draws nothing unless the flag is turned on and its end date is still ahead.
 */
function LLTWCountdown() {
  const countdown = useFlag(LaunchDarklyFlag.ENABLE_LLTW_COUNTDOWN);
  const time = useNow();
  // Both hooks stand above this return so that their order holds when the flag changes between
  // renders.
  if (!countdown?.isTurnedOn) return null;
  const endTime = new Date(countdown.endDate).getTime();
  // Compared in milliseconds, strictly: with an end time of 5000, a clock at 4999 shows the
  // countdown and one at 5000 does not. A date that cannot be parsed gives NaN, for which the
  // comparison is false, so nothing is shown. `onFinish` has nothing to do, since this check hides
  // the countdown on a later render.
  return endTime > time.getTime() ? <Countdown endTime={endTime} isLltwCountdown onFinish={noop} /> : null;
}

interface PlayNowHeaderViewProps {
  headerContent: unknown;
  /**
   * Used by the wide layout alone; the small one has no body text.
   */
  bodyContent: unknown;
  headerButtons: ReactNode;
  isMobile: boolean;
  mainImage?: ContentImage | null;
  mainImageAlt?: string | null;
  mainImageDesktop?: ContentImage | null;
  timelineIsLoading: boolean;
}

/**
 * The small layout reduces the header to the first string of its blocks, wrapped as `{ localeRaw
 * }` because the helper expects a locale field, while the wide layout renders the blocks with
 * their formatting. Confetti belongs to the small layout.
 */
export function PlayNowHeaderView({
  headerContent,
  headerButtons,
  isMobile,
  ...props
}: PlayNowHeaderViewProps) {
  // One description serves both images, as no separate one is passed for the desktop picture.
  const alt = props.mainImageAlt ?? '';
  return (
    <GameplayBackground showConfetti={isMobile} isLoading={props.timelineIsLoading}>
      {isMobile ? (
        <Box testID="landing-header-mobile" alignItems="center" pb="3">
          <VStack width="full" pt={isShortWindow ? '3' : '6'} px="4" space="3" alignItems="center">
            <SmallerHeader px="6">
              {getFirstStringInLocaleBlockContent({ localeRaw: headerContent })}
            </SmallerHeader>
            <Box width="280px">
              <LLTWCountdown />
            </Box>
          </VStack>
          <Picture image={props.mainImage} alt={alt} width="full" height={isShortWindow ? 150 : 260} />
          {headerButtons}
        </Box>
      ) : (
        <HStack width="full" maxWidth="1600px" alignSelf="center" p="8" space="8" alignItems="center">
          <VStack flex={1} space="4">
            <SanityBlockContent inverted content={headerContent} />
            <SanityBlockContent inverted content={props.bodyContent} />
            <LLTWCountdown />
            {headerButtons}
          </VStack>
          <Box flex={1}>
            <Picture image={props.mainImageDesktop} alt={alt} />
          </Box>
        </HStack>
      )}
    </GameplayBackground>
  );
}
