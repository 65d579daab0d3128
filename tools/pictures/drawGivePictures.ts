/** Draws the pictures of the giving screens, which the app carries with it, in the style of the menu's pictures. */
import sharp from 'sharp';
import { paperCup } from '../../backend/content/pictures/cups.ts';
import { menuPictures } from '../../backend/content/pictures/menuPictures.ts';
import { scene } from '../../backend/content/pictures/scenes.ts';
import { DEFS, flat, oval, place } from '../../backend/content/pictures/svg.ts';
import { giftCard } from '../../backend/content/pictures/things.ts';

const FOLDER = new URL('../../src/payments/screens/give/images/', import.meta.url);

/**
 * An unknown id gives an empty drawing, so the text undefined never gets into the SVG.
 */
const dish = (id: string) => menuPictures[id] ?? '';

/**
 * The scale is applied first, then the turn, then the shift, so x and y are not scaled.
 */
const card = (x: number, y: number, turn: number, scale = 0.8) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${giftCard()}</g>`;

/**
 * Treats stand 210 apart and evenly about 130: two get 25 and 235, a single one would get 130.
 */
const design = (ground: string, glow: string, ...treats: string[]) =>
  `<rect width="600" height="380" fill="${ground}"/>${flat(oval(300, 190, 220), glow)}` +
  treats
    .map((treat, index) => place(treat, 130 + (index - (treats.length - 1) / 2) * 210, 20, 0.85))
    .join('');

/**
 * At a width of 900 this comes out about 500 pixels high.
 */
const WIDE = '0 100 1200 667';
/**
 * Trims 10 units from the top and the bottom of the 380 that design fills. At a width of 750 the
 * height is 450.
 */
const CARD = '0 10 600 360';

/**
 * Each key becomes the name of the PNG, so renaming one writes a new file and leaves the old one
 * in place.
 */
const pictures: Record<string, [viewBox: string, width: number, drawing: string]> = {
  kelmsitforward: [
    WIDE,
    900,
    scene({
      wall: '#f9d3d6',
      table: '#f2a9b3',
      glow: '#fff0ee',
      glowAt: 600,
      food: [
        [paperCup(), 450, 690, 1.6],
        [dish('honey-glazed'), 770, 720, 1.2],
      ],
    }),
  ],
  kelmcard: [
    WIDE,
    900,
    scene({ wall: '#f8d9a8', table: '#d99a5b', glowAt: 600, food: [] }) + card(290, 300, -7, 1),
  ],
  kelmcardcorp: [
    WIDE,
    900,
    scene({ wall: '#bfe3df', table: '#7fc0bd', glow: '#effbf6', glowAt: 600, food: [] }) +
      card(130, 370, -16) +
      card(620, 235, 16) +
      card(360, 350, 0),
  ],
  'kelms-gift-cars-core-digital': [CARD, 750, giftCard()],
  'kelms-gift-cards-my-treat': [
    CARD,
    750,
    design('#f2a9b3', '#f9d3d6', dish('chocolate-dip'), dish('birthday-sprinkle')),
  ],
  'kelms-gift-card-this-ones-on-me': [CARD, 750, design('#d99a5b', '#f8d9a8', paperCup(), paperCup())],
  'join-now': ['92 30 216 342', 144, paperCup()],
};

for (const [name, [viewBox, width, drawing]] of Object.entries(pictures)) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}">${DEFS}${drawing}</svg>`;
  // With just the width given, sharp keeps the proportions of the viewBox: 216 by 342 at a width
  // of 144 becomes 228 high.
  await sharp(Buffer.from(svg), { density: 144 })
    .resize({ width })
    .png({ palette: true })
    .toFile(new URL(`${name}.png`, FOLDER).pathname);
}
