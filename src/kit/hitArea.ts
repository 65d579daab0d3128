import { type Insets, StyleSheet } from 'react-native';
import type { Resolved } from './resolveProps';

const SMALLEST_TARGET = 44;

const missing = (length: unknown) =>
  typeof length === 'number' && length < SMALLEST_TARGET ? (SMALLEST_TARGET - length) / 2 : 0;

/** How far beyond its edges a control must answer, so that a finger finds it. */
export function hitSlopFor(style: Resolved['style']): Insets | undefined {
  const { width, minWidth, height, minHeight } = StyleSheet.flatten(style) ?? {};
  const horizontal = missing(width ?? minWidth);
  const vertical = missing(height ?? minHeight);
  if (!horizontal && !vertical) return undefined;
  return { left: horizontal, right: horizontal, top: vertical, bottom: vertical };
}
