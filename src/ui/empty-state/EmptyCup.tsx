/*
 * Builds a picture of a fallen cup from shared scene shapes. The list is put together once, when
 * the module loads, and all uses of `EmptyCup` share it; only the label differs.
 */
import { area } from '@/vq-design-system/src/components/icons/picture';
import { Scene } from '@/vq-design-system/src/components/illustrations/Scene';
import {
  backdrop,
  lit,
  openCup,
  oval,
  PAPER,
  placed,
  shadow,
} from '@/vq-design-system/src/components/illustrations/sceneShapes';

const COFFEE = '#5B2F1A';

const fallenCup = [...openCup, lit(PAPER, oval(200, 122, 82, 22)), area('#D9BF9C', oval(200, 122, 72, 15))];

/**
 * The transform applies from right to left: point (200, 244) moves to the origin, the cup is
 * scaled and turned there, and that point lands at (180, 256).
 */
const shapes = [
  ...backdrop,
  shadow(186, 312, 118),
  area(COFFEE, oval(292, 320, 34, 8) + oval(252, 340, 12, 4)),
  ...placed(fallenCup, 'translate(180 256) rotate(85) scale(0.84) translate(-200 -244)'),
];

/** A cup on its side, with the last drops beside it. */
export const EmptyCup = ({ alt }: { alt?: string }) => (
  <Scene width={200} height={200} viewBox="0 0 400 400" shapes={shapes} accessibilityLabel={alt} />
);
