/*
 * Shows the cup whose lid the player drags up or lifts with a button, and reports in two steps:
 * `onLift` once the lid can't fall back, `onDone` once it is off and the prize is known.
 * `useCupFrames` gives the pictures and their size, and `useLid` turns touches into the frame to
 * show. The prize isn't fetched here: the parent answers `onLift` through `isPrizeKnown` or
 * `hasFailed`, and the answer may come before or after the lid has finished moving.
 */
import { memo, useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Box, Center } from '@/universal-components';
import { GameplayWhiteButton } from '../../gameplay-kit/buttons';
import { GOLD } from '../../gameplay-kit/colors';
import { FrameAnimation, type FrameAnimationProps } from '../../gameplay-kit/FrameAnimation';
import { Content, Header, isShortWindow, SmallerHeader } from '../../gameplay-kit/parts';
import { formatHeader } from '../../model/content';
import { StyledLoadingAnimation } from '../topBar';
import { useCupFrames } from './cupFrames';
import { useLid } from './useLid';

/**
 * Chosen once, when the module loads, so a window that is resized later keeps its heading.
 */
const Heading = (isShortWindow ? SmallerHeader : Header).withConfig({ letterSpacing: -1 });

/** Height kept free for the button under the cup. */
const FOOT_HEIGHT = 80;
/** How far the lid rises in the frames until it comes off, as a share of their height. */
const LID_TRAVEL = 0.24;

/** Keeps a browser from scrolling or selecting text during the drag. */
const undraggable: object = { touchAction: 'none', userSelect: 'none' };

interface StyledFrameAnimationProps extends FrameAnimationProps {
  fadeOut: boolean;
  onTransitionEnd: () => void;
}

/**
 * There is no transition to wait for: the frames vanish in the very render in which `fadeOut`
 * turns true, and the effect reports the end right after it. The effect has no dependency list, so
 * a further render in that state calls `onTransitionEnd` again, and the handler has to bear
 * repeats.
 */
export function StyledFrameAnimation({ fadeOut, onTransitionEnd, ...props }: StyledFrameAnimationProps) {
  useEffect(() => {
    if (fadeOut) onTransitionEnd();
  });
  return fadeOut ? null : <FrameAnimation {...props} />;
}

/**
 * One chevron drawn three times, each 16 units lower and fainter than the one above (1, 0.6, 0.3),
 * so that the group seems to move upwards.
 */
const UpArrows = () => (
  <Svg
    width={44}
    height={56}
    viewBox="0 0 44 56"
    fill="none"
    stroke={GOLD}
    strokeWidth={6}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    <Path d="M6 20l16 -15 16 15" />
    <Path d="M6 36l16 -15 16 15" opacity={0.6} />
    <Path d="M6 52l16 -15 16 15" opacity={0.3} />
  </Svg>
);

interface RollScreenProps {
  isPrizeKnown: boolean;
  hasFailed: boolean;
  /** The lid is too far up to fall back: time to ask for the prize. */
  onLift: () => void;
  onRetry: () => void;
  /** The lid is off and the prize is known. */
  onDone: () => void;
}

export const RollScreen = memo(({ isPrizeKnown, hasFailed, onLift, onRetry, onDone }: RollScreenProps) => {
  const { formatMessage } = useIntl();
  const { frames, width, height } = useCupFrames();
  // The drag distance grows with the cup. In a window of 400 by 800 the cup is 304 wide and 456
  // high, so the finger has to travel about 109 points.
  const { frame, isLifted, isOpen, lift, dragHandlers } = useLid(frames, height * LID_TRAVEL, onLift);
  const [hasPicture, setHasPicture] = useState(false);
  // The outer arrow is the initializer that React calls for the first state; the inner one is
  // kept, so the callback stays the same function across renders.
  const [onImageLoaded] = useState(() => () => setHasPicture(true));
  const pictureProps = { alt: '', width, height, onImageLoaded };

  const hint = isLifted ? 'ltldRevealing' : 'ltldDragHint';
  // The box inside the cup's view takes no pointer events, so that touches land on the view that
  // holds the drag handlers. A failure outranks both hints and swaps the lift button for the retry
  // button, as the lid is already up by then.
  return (
    <Box flex={1} alignItems="center" testID="roll-screen">
      <Heading>{formatHeader(formatMessage({ id: 'ltldLiftTheLid' }))}</Heading>
      <Content mt="2" px="6" zIndex={1} aria-live="polite">
        {formatMessage({ id: hasFailed ? 'ltldRevealFailed' : hint })}
      </Content>
      <View
        testID="lltw-cup"
        style={[{ position: 'absolute', bottom: FOOT_HEIGHT, width, height }, undraggable]}
        {...dragHandlers}
      >
        <Box height="full" style={{ pointerEvents: 'none' }} aria-hidden>
          <StyledFrameAnimation
            height="full"
            frames={frames}
            currentFrame={frame}
            pictureProps={pictureProps}
            fadeOut={isOpen && isPrizeKnown}
            onTransitionEnd={onDone}
          />
          <Center position="absolute" top="24%" width="full">
            {frame === 0 && (hasPicture ? <UpArrows /> : <StyledLoadingAnimation />)}
          </Center>
        </Box>
      </View>
      <Center position="absolute" bottom={0} height={`${FOOT_HEIGHT}px`}>
        {hasFailed ? (
          <GameplayWhiteButton width="240px" onPress={onRetry}>
            {formatMessage({ id: 'retry' })}
          </GameplayWhiteButton>
        ) : (
          <GameplayWhiteButton width="240px" testID="lltw-lift-button" isLoading={isLifted} onPress={lift}>
            {formatMessage({ id: 'ltldLiftForMe' })}
          </GameplayWhiteButton>
        )}
      </Center>
    </Box>
  );
});
