/*
 * Holds the layout numbers, which `withReverse` makes readable by name and by number.
 */
import { withReverse } from '@/core/utils/general';

/** Stacking order. */
export const ZIndex = withReverse({ BELOW: 100, NORMAL: 200, TOP: 300, OVERLAY: 400, MAX: 999900 });

/** Pixels. */
export const LayoutWidth = withReverse({ SMALL: 600, REGULAR: 962 });
export const NAV_HEIGHT = withReverse({ MOBILE: 56 });
