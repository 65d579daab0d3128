import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** The values that are passed at these points of the time, from 0 to 1. Before the first and after the last they stay. */
export interface Track {
  at: readonly number[];
  values: readonly number[];
}

/** `translateY` is in per cent of the view's height. */
export type Tracks = Partial<Record<'opacity' | 'translateY' | 'scale' | 'scaleX' | 'scaleY', Track>>;

export interface KeyframedProps extends PropsWithChildren {
  /** Must keep its identity. */
  tracks: Tracks;
  duration: number;
  /** A new number plays it again. */
  loop: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

function valueAt(time: number, track: Track | undefined, otherwise: number) {
  'worklet';
  if (!track) return otherwise;
  const { at, values } = track;
  const next = at.findIndex((point) => point > time);
  if (next <= 0) return values[next === 0 ? 0 : values.length - 1];
  const share = (time - at[next - 1]) / (at[next] - at[next - 1]);
  return values[next - 1] + share * (values[next] - values[next - 1]);
}

export function frameAt(time: number, tracks: Tracks) {
  'worklet';
  const scale = valueAt(time, tracks.scale, 1);
  return {
    opacity: valueAt(time, tracks.opacity, 1),
    translateY: `${valueAt(time, tracks.translateY, 0)}%` as const,
    scaleX: scale * valueAt(time, tracks.scaleX, 1),
    scaleY: scale * valueAt(time, tracks.scaleY, 1),
  };
}
