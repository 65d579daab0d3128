/*
 * Turns the tracks into browser keyframes and plays them on the view's element, starting before
 * the browser paints. The last frame holds until the effect is cleaned up.
 */
import { useLayoutEffect, useRef } from 'react';
import { type HostInstance, View } from 'react-native';
import { frameAt, type KeyframedProps, type Tracks } from './keyframes';

function toKeyframes(tracks: Tracks) {
  // Merges the points of all tracks, since each keyframe carries every property. Points 0, 0.4 and
  // 0.2, 1 give the offsets 0, 0.2, 0.4 and 1, without duplicates.
  const points = new Set([0, 1, ...Object.values(tracks).flatMap(({ at }) => at)]);
  return [...points]
    .sort((a, b) => a - b)
    .map((offset) => {
      const { opacity, translateY, scaleX, scaleY } = frameAt(offset, tracks);
      return { offset, opacity, transform: `translateY(${translateY}) scale(${scaleX}, ${scaleY})` };
    });
}

/** The browser plays it beside the page's thread, as phones do. */
export function Keyframed({ tracks, duration, loop, style, testID, children }: KeyframedProps) {
  const view = useRef<HostInstance>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each loop starts afresh
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    const animation = element?.animate(toKeyframes(tracks), { duration, fill: 'forwards' });
    // Cancelling also drops the held last frame, so no old animation lingers under the next one.
    return () => animation?.cancel();
  }, [tracks, duration, loop]);
  return (
    <View ref={view} style={style} testID={testID}>
      {children}
    </View>
  );
}
