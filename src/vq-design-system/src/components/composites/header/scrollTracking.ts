/** How a header follows the content that scrolls beneath it. */
export interface ScrollTracking {
  /** The offsets at which the header is fully expanded, and fully collapsed. */
  readonly OFFSET_INPUT_BOUNDS: readonly [number, number];
  /** A screen that can scroll less than this counts as short. */
  readonly DEFAULT_HEADER_HEIGHT: number;
}

export const LANDING_TRACKING: ScrollTracking = {
  OFFSET_INPUT_BOUNDS: [96, 144],
  DEFAULT_HEADER_HEIGHT: 48,
};
export const BAR_TRACKING: ScrollTracking = { OFFSET_INPUT_BOUNDS: [12, 60], DEFAULT_HEADER_HEIGHT: 12 };

interface ScrollPosition {
  /** How far the content is scrolled, and how far it was at the last event. */
  readonly y: number;
  readonly prevY?: number;
  /** How far the content can scroll at all. */
  readonly distance: number;
}

/**
 * The scroll offset that the header follows. If the content can hardly scroll, the header is either fully open or
 * fully collapsed, depending on the direction.
 */
export function trackOffset(
  { y, prevY = 0, distance }: ScrollPosition,
  { OFFSET_INPUT_BOUNDS: [expanded, collapsed], DEFAULT_HEADER_HEIGHT }: ScrollTracking,
) {
  'worklet';
  if (distance >= DEFAULT_HEADER_HEIGHT) return y;
  return y > prevY ? collapsed : expanded;
}

/** What a property is at a tracked offset, between its values on the expanded and on the collapsed header. */
export function valueAt(
  offset: number,
  { OFFSET_INPUT_BOUNDS: [start, end] }: ScrollTracking,
  [expanded, collapsed]: readonly [number, number],
) {
  'worklet';
  const progress = Math.min(Math.max((offset - start) / (end - start), 0), 1);
  return expanded + (collapsed - expanded) * progress;
}
