/** Draws the pictures of the financial sign-up's carousel, in the style of the menu's pictures. */
import sharp from 'sharp';
import { paperCup } from '../../backend/content/pictures/cups.ts';
import { menuPictures } from '../../backend/content/pictures/menuPictures.ts';
import { scene } from '../../backend/content/pictures/scenes.ts';
import {
  BRAND,
  box,
  DEFS,
  emblem,
  flat,
  line,
  oval,
  shadow,
  solid,
} from '../../backend/content/pictures/svg.ts';

const FOLDER = new URL('../../src/vq-fs-app/sign-up/carousel/images/', import.meta.url);

const GOLD = '#f7c948';

/**
 * SVG applies the rotation first and then the shift, so a drawing turns about its own origin. That
 * is why card and phone are drawn around 0, 0.
 */
const at = (x: number, y: number, turn: number, drawing: string) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${drawing}</g>`;

/**
 * The four groups start at -168, -80, 8 and 96. The last one ends at 96 + 72 = 168, which leaves
 * equal margins left and right.
 */
const card = (colour: string) =>
  solid(box(-210, -132, 420, 264, 24), colour) +
  solid(box(-168, -36, 66, 50, 9), GOLD) +
  line('M-168 -11h66M-135 -36v50', '#a97a12', 3, 0.6) +
  emblem(135, -58, 84, BRAND.cream) +
  [0, 1, 2, 3].map((group) => flat(box(-168 + group * 88, 66, 72, 14, 7), BRAND.cream, 0.8)).join('');

/**
 * The ring, its line width and the emblem are derived from r, so coins of 30 and 66 keep the same
 * proportions.
 */
const coin = (x: number, y: number, r: number) =>
  solid(oval(x, y, r), GOLD) + line(oval(x, y, r * 0.78), '#c8931a', r / 14) + emblem(x, y, r, '#a97a12');

const phone = (colour: string) =>
  solid(box(-110, -215, 220, 430, 34), BRAND.brown) +
  flat(box(-98, -203, 196, 406, 24), BRAND.cream) +
  solid(oval(0, -85, 58), colour) +
  flat(oval(0, -100, 19), BRAND.cream) +
  flat('M-33 -48c0-20 13-28 33-28s33 8 33 28q-33 24-66 0z', BRAND.cream) +
  flat(box(-58, 10, 116, 22, 11), BRAND.brown, 0.8) +
  flat(box(-38, 48, 76, 14, 7), BRAND.brown, 0.25) +
  flat(box(-74, 126, 148, 44, 22), BRAND.red);

/**
 * Later parts are painted over earlier ones, so the scene comes first and the shadows lie beneath
 * the cards and phones.
 */
const pictures = {
  cards:
    scene({ wall: '#f8d9a8', table: '#d99a5b', glowAt: 600, food: [] }) +
    shadow(600, 690, 230) +
    at(650, 300, 12, card(BRAND.brown)) +
    at(560, 450, -9, card(BRAND.red)),
  welcomeOffer:
    scene({
      wall: '#f9d3d6',
      table: '#f2a9b3',
      glow: '#fff0ee',
      glowAt: 600,
      food: [
        [paperCup(), 490, 690, 1.5],
        [menuPictures['honey-glazed'] ?? '', 740, 730, 1],
      ],
    }) +
    coin(770, 310, 66) +
    coin(850, 180, 40) +
    coin(680, 150, 30),
  sendMoney:
    scene({ wall: '#bfe3df', table: '#7fc0bd', glow: '#effbf6', glowAt: 600, food: [] }) +
    shadow(450, 690, 130) +
    shadow(750, 690, 130) +
    at(440, 465, -7, phone(BRAND.red)) +
    at(760, 465, 7, phone('#2b7f87')) +
    line('M440 215q160 -170 320 0', BRAND.brown, 6, 0.35) +
    coin(600, 130, 58),
};

for (const [name, drawing] of Object.entries(pictures)) {
  // The square runs from x 200 to 1000, which puts its middle at 600, where the glow is.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="200 0 800 800">${DEFS}${drawing}</svg>`;
  // A density of 144 is twice sharp's default of 72, so the drawing is rendered larger and then
  // reduced to 800 pixels, which smooths its edges.
  await sharp(Buffer.from(svg), { density: 144 })
    .resize({ width: 800 })
    .png({ palette: true })
    .toFile(new URL(`${name}.png`, FOLDER).pathname);
}
