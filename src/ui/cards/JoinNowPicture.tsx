/*
 * Describes a scene as a list of shapes: a backdrop, a shadow, a cup and two coins of different
 * size, all handed to the shared scene component.
 */
import { area, circle } from '@/vq-design-system/src/components/icons/picture';
import { Scene } from '@/vq-design-system/src/components/illustrations/Scene';
import {
  GOLD,
  lit,
  PAPER,
  paperCup,
  placed,
  shadow,
} from '@/vq-design-system/src/components/illustrations/sceneShapes';

/**
 * Drawn around the origin, so that scaling keeps its centre where the translation puts it. At
 * scale 2.5 the radius of 15 becomes 37.5, and the coin at x 276 reaches 313.5, just inside the
 * view box's right edge at 315.
 */
const point = [
  lit(GOLD, circle(0, 0, 15)),
  area(PAPER, 'm0-8 2.4 5 5.4.7-4 3.8 1 5.5L0 4.3-4.8 7l1-5.5-4-3.8 5.4-.7z'),
];

const shapes = [
  area('#F8D9A8', 'M85 150a115 115 0 0 1 230 0v205q0 30-30 30h-170q-30 0-30-30z'),
  shadow(204, 364, 84),
  ...paperCup,
  ...placed(point, 'translate(276 52) scale(2.5)'),
  ...placed(point, 'translate(112 46) scale(1.4)'),
];

/** A cup that brings points. */
export const JoinNowPicture = () => <Scene viewBox="85 10 230 375" shapes={shapes} />;
