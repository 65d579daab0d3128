/*
 * Gathers the drawings common to the brands in one object and hands it to `registerDrawings` as
 * the module loads. Payment marks come in whole, outline icons are taken from the design system,
 * some under another name such as `Back` for `ChevronLeft`, and the solid ones are written out
 * here. The marks are spread first, so an entry below with the same name would replace one of them
 * without an error.
 */
import { evenOdd, filled } from '@/vq-design-system/src/components/icons/drawing';
import { lineDrawings as drawn } from '@/vq-design-system/src/components/icons/icons';
import { circle } from '@/vq-design-system/src/components/icons/picture';
import { registerDrawings } from './createDrawing';
import { paymentMarks } from './paymentMarks';

/**
 * Under the even-odd rule a point is painted when an odd number of outlines surround it, whichever
 * way they run. In `Instagram` the outer square counts 1 and is painted, the inner square 2 and is
 * empty, the circle of 4.9 makes 3 and is painted, and the circle of 3.1 makes 4 and is empty. The
 * outlines must share one path string, as separate shapes would not cut each other.
 */
const solidWithHoles = (d: string) => filled(evenOdd(d));

/** Drawings that every brand of the library has. */
export const sharedIcons = registerDrawings({
  ...paymentMarks,
  Back: drawn.ChevronLeft,
  Catering: drawn.Catering,
  CheckFill: solidWithHoles(
    `${circle(12, 12, 9.5)}M10.72 13.73l4.63-5.07a.87.87 0 1 1 1.3 1.18l-5.25 5.75a.88.88 0 0 1 -1.27.03l-2.75-2.75a.87.87 0 1 1 1.24-1.24z`,
  ),
  Curbside: drawn.Curbside,
  DriveThru: drawn.DriveThru,
  Facebook: solidWithHoles(
    `${circle(12, 12, 10)}M13.5 20.2v-7.1h2.4l.4-2.9h-2.8v-1.7c0-.9.4-1.4 1.5-1.4h1.4v-2.6a17 17 0 0 0 -2-.1c-2.2 0-3.6 1.3-3.6 3.7v2.1h-2.5v2.9h2.5v7.1z`,
  ),
  Filters: drawn.Filters,
  Instagram: solidWithHoles(
    `M7.5 2h9a5.5 5.5 0 0 1 5.5 5.5v9a5.5 5.5 0 0 1 -5.5 5.5h-9a5.5 5.5 0 0 1 -5.5-5.5v-9a5.5 5.5 0 0 1 5.5-5.5zM7.5 3.8a3.7 3.7 0 0 0 -3.7 3.7v9a3.7 3.7 0 0 0 3.7 3.7h9a3.7 3.7 0 0 0 3.7-3.7v-9a3.7 3.7 0 0 0 -3.7-3.7z${circle(12, 12, 4.9)}${circle(12, 12, 3.1)}${circle(17.3, 6.7, 1.15)}`,
  ),
  Mobile: drawn.Mobile,
  Next: drawn.ChevronRight,
  Search: drawn.Search,
  SodiumFlag: {
    viewBox: '0 0 200 200',
    shapes: [
      evenOdd(
        'M88 20a14 14 0 0 1 24 0l81 141a14 14 0 0 1 -12 21h-162a14 14 0 0 1 -12-21zM100 34l-78 134h156z',
      ),
      evenOdd(
        'M81 86a19 19 0 0 1 38 0zM89 82a2.5 2.5 0 1 0 5 0a2.5 2.5 0 0 0 -5 0zM97.5 76a2.5 2.5 0 1 0 5 0a2.5 2.5 0 0 0 -5 0zM106 82a2.5 2.5 0 1 0 5 0a2.5 2.5 0 0 0 -5 0z',
      ),
      { d: 'M80 93h40l12 54a7 7 0 0 1 -7 8h-50a7 7 0 0 1 -7-8z' },
    ],
  },
  Tiktok: solidWithHoles(
    'M16.4 2.5a4.6 4.6 0 0 0 4.1 4.2v3.1a7.8 7.8 0 0 1 -4-1.3v6.7a6.4 6.4 0 1 1 -5.5-6.3v3.3a3.1 3.1 0 1 0 2.2 3v-12.7z',
  ),
  Twitter: solidWithHoles(
    'M21.6 6.1a8 8 0 0 1 -2.3.7a4 4 0 0 0 1.7-2.2a7.8 7.8 0 0 1 -2.5 1a3.9 3.9 0 0 0 -6.7 3.6a11.2 11.2 0 0 1 -8.1-4.1a3.9 3.9 0 0 0 1.2 5.2a4 4 0 0 1 -1.8-.5a3.9 3.9 0 0 0 3.2 3.9a4 4 0 0 1 -1.8.1a3.9 3.9 0 0 0 3.7 2.7a7.9 7.9 0 0 1 -5.8 1.6a11.1 11.1 0 0 0 17.1-9.9a7.8 7.8 0 0 0 2.1-2.1z',
  ),
  Youtube: solidWithHoles(
    'M6 4.75h12a4 4 0 0 1 4 4v6.5a4 4 0 0 1 -4 4h-12a4 4 0 0 1 -4-4v-6.5a4 4 0 0 1 4-4zM10 8.7v6.6l5.5-3.3z',
  ),
});
