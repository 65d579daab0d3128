import { area, circle, red, stroke } from '@/vq-design-system/src/components/icons/picture';
import { createIllustration } from '@/vq-design-system/src/components/illustrations/createIllustration';
import {
  backdrop,
  GOLD,
  lit,
  PAPER,
  placed,
  shadow,
} from '@/vq-design-system/src/components/illustrations/sceneShapes';

/** A ringing phone that shows a shield. */
export const VerificationPicture = createIllustration('Verification', 200, [
  ...placed(backdrop, 'scale(0.3)'),
  shadow(61, 100, 28),
  lit('currentColor', 'M47 22h26a7 7 0 0 1 7 7v64a7 7 0 0 1-7 7H47a7 7 0 0 1-7-7V29a7 7 0 0 1 7-7z'),
  lit(PAPER, 'M47.5 24.5h25a5 5 0 0 1 5 5v63a5 5 0 0 1-5 5h-25a5 5 0 0 1-5-5v-63a5 5 0 0 1 5-5z'),
  lit(red, 'M60 39l13 5v11c0 9-5.5 14.5-13 17.5-7.5-3-13-8.5-13-17.5V44z'),
  stroke(PAPER, 'M54 55l4.5 4.5 8-9', 2.5),
  area(GOLD, circle(60, 85, 5)),
  stroke(red, 'M87 46a18 18 0 0 1 0 20M94 41a28 28 0 0 1 0 30M33 46a18 18 0 0 0 0 20M26 41a28 28 0 0 0 0 30'),
]);
