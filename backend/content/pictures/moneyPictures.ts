/*
 * Draws a payment card without words and the scenes for three financial offers. Each scene is an
 * empty table with its objects laid over it, and is returned with its wall colour. The objects are
 * drawn at their own origin and then moved into place.
 */
import { paperCup } from './cups.ts';
import { scene } from './scenes.ts';
import { BRAND, box, emblem, flat, inside, line, oval } from './svg.ts';

/**
 * Serves both as the card's ground and as its clip, which cuts off the oversized emblem.
 */
export const CARD_OUTLINE = box(0, 0, 632, 400, 30);

/** The front of a payment card, 632 by 400, without words. */
export const paymentCard = (ground: string, ink = '#ffffff') =>
  inside(
    CARD_OUTLINE,
    flat(CARD_OUTLINE, ground) +
      `<g opacity=".13">${emblem(500, 240, 480, ink)}</g>` +
      emblem(66, 68, 56, ink) +
      flat(box(44, 160, 84, 64, 12), '#ddcba4') +
      line('M44 182h28M44 202h28M100 182h28M100 202h28M72 160v64M100 160v64', '#b39c6b', 2) +
      line('M152 180q8 12 0 24M164 172q13 20 0 40M176 164q18 28 0 56', ink, 4, 0.8),
  );

/**
 * SVG applies these from right to left: scale, turn, then move. So (x, y) is where the drawing's
 * own origin lands, and the turn is about that origin.
 */
const standing = (drawing: string, x: number, y: number, turn: number, scale: number) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${drawing}</g>`;

const television =
  line('M110 330l-30 60M410 330l30 60', BRAND.brown, 14) +
  flat(box(0, 0, 520, 340, 30), BRAND.brown) +
  flat(box(20, 20, 480, 300, 16), '#2b7f87') +
  flat(oval(260, 170, 84), BRAND.cream) +
  flat('M234 124l78 46l-78 46z', BRAND.red);

/**
 * The wheels reach up to y 260 and the body, painted later, down to 290, so it covers their tops.
 */
const tram =
  line('M200 0l40 -60h80l40 60', BRAND.brown, 10) +
  [120, 440].map((x) => flat(oval(x, 300, 40), BRAND.brown) + flat(oval(x, 300, 15), '#ddcba4')).join('') +
  flat(box(0, 0, 560, 290, 54), BRAND.cream) +
  inside(box(0, 0, 560, 290, 54), flat('M0 190h560v100h-560z', '#2b7f87')) +
  [36, 166, 296, 426].map((x) => flat(box(x, 50, 98, 110, 18), '#9fd0d6')).join('') +
  flat(oval(516, 228, 14), '#f7c948');

const onTable = (wall: string, table: string, glow: string, things: string) => ({
  wall,
  drawing: scene({ wall, table, glow, food: [] }) + things,
});

/** The pictures of the financial services' offers, 1200 by 800. The left third stays calm for words. */
export const moneyScenes = {
  'money-streaming': onTable('#e3d7ee', '#b9a3d0', '#f8f2ff', standing(television, 590, 270, 0, 1)),
  'money-welcome': onTable(
    '#f8d9a8',
    '#d99a5b',
    '#fff4d6',
    standing(paymentCard(BRAND.brown), 560, 350, -9, 0.74) + standing(paperCup(), 800, 260, 0, 1.3),
  ),
  'money-transit': onTable('#bfe3df', '#7fc0bd', '#effbf6', standing(tram, 570, 310, 0, 1)),
};
