/*
 * Draws the same cup with one of two signals above it, according to the connection. Both lists of
 * shapes are built once, when the module loads, and rendering only chooses between them.
 */
import { daylight } from '@/brand/palette';
import { red, stroke } from '@/vq-design-system/src/components/icons/picture';
import { Scene } from '@/vq-design-system/src/components/illustrations/Scene';
import {
  backdrop,
  paperCup,
  placed,
  shadow,
} from '@/vq-design-system/src/components/illustrations/sceneShapes';

const cup = [...backdrop, shadow(204, 340, 62), ...placed(paperCup, 'translate(76 113) scale(0.62)')];

/**
 * One path holds a tiny stroke at the bottom and three arcs above it, with radii of 31, 59 and 88.
 */
const signal = (color: string) =>
  stroke(color, 'M200 130v.1M178 110a31 31 0 0 1 44 0M158 90a59 59 0 0 1 84 0M138 70a88 88 0 0 1 124 0', 12);

const online = [...cup, signal(daylight.success)];
const offline = [...cup, signal('#D3B283'), stroke(red, 'M158 40l84 88', 12)];

/** A cup that sends a signal in place of steam. */
export const ConnectionPicture = ({ connected }: { connected: boolean }) => (
  <Scene width={220} height={220} viewBox="0 0 400 400" shapes={connected ? online : offline} />
);
