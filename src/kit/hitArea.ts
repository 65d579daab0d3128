import { StyleSheet } from 'react-native';
import type { Resolved } from './resolveProps';

const SMALLEST_TARGET = 44;

const missing = (length: unknown) =>
  typeof length === 'number' && length < SMALLEST_TARGET ? (SMALLEST_TARGET - length) / 2 : 0;

/** How far beyond its edges a control must answer, so that a finger finds it. */
export function hitSlopFor(style: Resolved['style']) {
  const { width, height } = StyleSheet.flatten(style) ?? {};
  const horizontal = missing(width);
  const vertical = missing(height);
  if (!horizontal && !vertical) return undefined;
  return { left: horizontal, right: horizontal, top: vertical, bottom: vertical };
}
