/*
 * Turns a drag or a single press into the frame of the cup to show. The machine keeps the drag's
 * origin and the threshold, while `heldFrame` is the frame under the finger. Once the lid counts
 * as lifted, by either way, `heldFrame` stays put and a second animation plays on from there.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { clamp } from '@/core/utils/general';
import noop from '@/core/utils/noop';
import { useHasWaited } from '@/core/utils/useHasWaited';
import { vibrateLightly } from '@/platform/device/vibration';
import { useFrameAnimationController } from '../../gameplay-kit/useFrameAnimationController';
import { cupMachine, getVibrationTickFromFrame } from '../../machines/cupMachine';
import { useMachine } from '../../machines/useMachine';

const FALL_STEP_MS = 16;
/** How long the open cup stays on the screen. */
const OPEN_CUP_MS = 500;

/**
 * Which frame of the cup shows. The lid follows the finger and falls back when let go; once it is past the threshold,
 * which takes `travel` points, the rest plays by itself.
 */
export function useLid(frames: readonly unknown[], travel: number, onLift: () => void) {
  const isStill = useReducedMotion();
  const { current, context, send } = useMachine(cupMachine);
  const { dragOrigin, frameThreshold, lastFrameIndex, hasPassedFrameThreshold } = context;
  const [heldFrame, setHeldFrame] = useState(0);
  const [wasPressed, setWasPressed] = useState(false);
  const isLifted = hasPassedFrameThreshold || wasPressed;
  // Only the frames from the held one on are played, so the two indexes add up: with 10 held,
  // index 5 of the rest is frame 15 of the list. With reduced motion the rest is just the last
  // frame, which shows at once.
  const rest = useFrameAnimationController({ frames: frames.slice(isStill ? -1 : heldFrame), frameRate: 24 });
  const frame = isLifted && isStill ? lastFrameIndex : heldFrame + rest.currentFrame;
  const isOpen = useHasWaited(OPEN_CUP_MS, rest.isStopped);

  useEffect(() => send({ type: 'FRAMES_LOADED', frames }), [frames, send]);

  // An effect event sees the latest `rest` and `onLift` without being a dependency, so a new
  // callback from the parent doesn't start the animation or report the lift again.
  const playTheRest = useEffectEvent(() => {
    rest.play();
    onLift();
  });
  useEffect(() => {
    if (isLifted) playTheRest();
  }, [isLifted]);

  const isFalling = !isLifted && !current.matches('cup_rolling');
  // Each step sets the state that starts the next one: 5, 3, 1, 0. The cleanup stops the fall when
  // the finger takes hold again.
  useEffect(() => {
    if (!isFalling || heldFrame === 0) return;
    const timer = setTimeout(() => setHeldFrame(Math.max(0, heldFrame - 2)), FALL_STEP_MS);
    return () => clearTimeout(timer);
  }, [isFalling, heldFrame]);

  const tick = getVibrationTickFromFrame(frame, lastFrameIndex);
  useEffect(() => {
    // Not every phone can vibrate.
    if (tick > 0) vibrateLightly().catch(noop);
  }, [tick]);

  // Dragging up lowers `pageY`, so the share grows from 0 to 1, and a drag below the origin stays
  // at 0. The added 1 lets a full drag get beyond the threshold: with a threshold of 12, half the
  // travel gives frame 6 and the whole gives 13.
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    if (isLifted || !dragOrigin) return;
    const share = clamp((dragOrigin.y - nativeEvent.pageY) / travel, 0, 1);
    const next = Math.floor(share * (Math.floor(frameThreshold) + 1));
    setHeldFrame(next);
    send({ type: 'FRAME_CHANGED', frame: next });
  };
  const letGo = () => send({ type: 'DRAG_ENDED' });

  return {
    frame,
    isLifted,
    isOpen,
    /** Lifts the lid without a drag. */
    lift: () => setWasPressed(true),
    dragHandlers: {
      onStartShouldSetResponder: () => !isLifted,
      // Keeps another view, such as a scrolling parent, from taking over the drag halfway.
      onResponderTerminationRequest: () => false,
      onResponderGrant: ({ nativeEvent }: GestureResponderEvent) =>
        send({ type: 'DRAG_STARTED', dragOrigin: { y: nativeEvent.pageY } }),
      onResponderMove: follow,
      onResponderRelease: letGo,
      onResponderTerminate: letGo,
    },
  };
}
