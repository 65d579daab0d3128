/*
 * Composes the offer scenes from finished menu pictures, a paper bag and a cup, and scatters
 * confetti for a title. Each scene comes with its wall colour, so a caller can use that without
 * reading the drawing.
 */
import { paperCup } from './cups.ts';
import { menuPictures } from './menuPictures.ts';
import { scene } from './scenes.ts';
import { at, BRAND, box, flat, oval, pick, scatter } from './svg.ts';
import { paperBag } from './things.ts';

/**
 * Taken from the scene function, so the tuples here follow its signature.
 */
type Food = Parameters<typeof scene>[0]['food'];

/**
 * The cast checks nothing at run time, so the id must be a key of the menu pictures.
 */
const dish = (id: string) => menuPictures[id] as string;

/**
 * The glow sits at x 600, where the scenes with a single dish also put their food.
 */
const onTable = (wall: string, table: string, glow: string, food: Food) => ({
  drawing: scene({ wall, table, glow, glowAt: 600, food }),
  wall,
});

/** Scenes with their food in the middle, so that a card may cut off their sides. */
export const offerScenes: Record<string, { drawing: string; wall: string }> = {
  'offer-latte': onTable('#f8d9a8', '#d99a5b', '#fff4d6', [[dish('latte'), 600, 730, 2.05]]),
  'offer-doughnut': onTable('#f9d3d6', '#f2a9b3', '#fff0ee', [
    [dish('chocolate-dip'), 400, 670, 1.4],
    [dish('birthday-sprinkle'), 720, 750, 1.75],
  ]),
  'offer-lunch': onTable('#d8dcc0', '#b08a5f', '#f8f6dd', [
    [dish('tomato-soup'), 830, 660, 1.35],
    [dish('turkey-club'), 480, 750, 1.7],
  ]),
  'offer-muffin': onTable('#f0b99a', '#a8683a', '#ffe1c4', [[dish('maple-bacon-muffin'), 600, 730, 2.05]]),
  'offer-delivery': onTable('#bfe3df', '#7fc0bd', '#effbf6', [
    [paperBag(), 500, 710, 1.9],
    [paperCup(), 830, 745, 1.3],
  ]),
  'offer-cookie': onTable('#f6d9b8', '#c98a54', '#fff4d6', [[dish('chocolate-chunk-cookie'), 600, 730, 1.9]]),
};

/**
 * Picked by a spot's place, which also sets the shape: multiples of 3 become dots, the rest bars.
 */
const CONFETTI = [BRAND.red, '#f7c948', '#f9d3d6', '#bfe3df'];

/** 390 by 180, in plain shapes, with room in the middle for a title. */
export const confetti = () =>
  scatter(7, 34, { x: 195, y: 90, rx: 200, ry: 88, hole: 0.72 })
    .map((spot) =>
      at(spot, flat(spot.place % 3 ? box(-7, -2.5, 14, 5, 2.5) : oval(0, 0, 4), pick(CONFETTI, spot.place))),
    )
    .join('');
