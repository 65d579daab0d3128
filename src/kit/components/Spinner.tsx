/*
 * Draws the platform's spinner in the look's colour, and turns the look's width into one of two
 * sizes.
 */
import { ActivityIndicator, type ActivityIndicatorProps, StyleSheet } from 'react-native';
import type { WithKit } from '../bindKit';
import { type Styled, useResolvedProps } from '../kitCore';

const LARGE_FROM = 28;

/** Phones draw a spinner small or large; `size` chooses the nearer one. */
export function Spinner({ kit, size = 'sm', ...props }: WithKit<Styled<ActivityIndicatorProps>>) {
  const { style, rest } = useResolvedProps(kit, 'Spinner', { ...props, size });
  const { color, width, height: _, ...around } = StyleSheet.flatten(style) ?? {};
  // A width of 28 gives the large one, 27 the small one. A missing width becomes NaN, which
  // compares as false, so it is small.
  const isLarge = size === 'large' || Number(width) >= LARGE_FROM;
  return (
    <ActivityIndicator
      accessibilityRole="progressbar"
      {...rest}
      color={color}
      size={isLarge ? 'large' : 'small'}
      style={around}
    />
  );
}
