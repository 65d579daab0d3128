/** Draws the cards and the offers' pictures that the financial services carry with them. */
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { CARD_OUTLINE, moneyScenes, paymentCard } from '../../backend/content/pictures/moneyPictures.ts';
import { BRAND, DEFS, flat, inside, oval } from '../../backend/content/pictures/svg.ts';

/**
 * The slash at the end matters: `new URL` would otherwise replace the last folder of this address
 * when `draw` resolves a picture's path against it.
 */
const FOLDER = new URL('../../src/vq-fs-app/', import.meta.url);
/**
 * This is a file URL and not a path, so it goes through `fileURLToPath` before sharp gets it.
 */
const FONT = import.meta.resolve('@expo-google-fonts/figtree/700Bold/Figtree_700Bold.ttf');
/**
 * At a width of 948 pixels, a card is scaled by 1.5 and becomes 600 pixels high.
 */
const CARD = '0 0 632 400';
/**
 * The view begins at y = 100, so whatever a scene draws above that is cut off. Scaled by 0.79, the
 * picture is 527 pixels high.
 */
const WIDE = '0 100 1200 667';
const WHITE = '#ffffff';

/**
 * `y` is the baseline of the letters. The text goes into the markup as it is, so an `&` or a `<`
 * in it would have to be escaped by the caller.
 */
const words = (text: string, x: number, y: number, size: number, fill: string = WHITE) =>
  `<text x="${x}" y="${y}" font-family="Figtree" font-weight="700" font-size="${size}" fill="${fill}">${text}</text>`;

/**
 * Dots are 24 apart, with 26 more after every fourth, as in a card number. From x = 52, the fourth
 * is at 124 and the fifth at 174; the last of 16 is at 490.
 */
const dots = (x: number, y: number, count: number) =>
  Array.from({ length: count }, (_, index) =>
    flat(oval(x + index * 24 + Math.floor(index / 4) * 26, y, 7), WHITE),
  ).join('');

const front = (ground: string, name: string, ink = WHITE) =>
  paymentCard(ground, ink) + words(name, 108, 82, 38, ink);

const COLORS = {
  everyday: { ground: BRAND.red, stripe: BRAND.brown },
  credit: { ground: BRAND.brown, stripe: '#140b09' },
};

/**
 * The three labels are the only words, and dots stand where digits would be, so a language needs
 * nothing but its labels.
 */
const maskedBack = (product: keyof typeof COLORS, number: string, expiry: string, code: string) =>
  inside(
    CARD_OUTLINE,
    flat(CARD_OUTLINE, COLORS[product].ground) + flat('M0 44h632v76h-632z', COLORS[product].stripe),
  ) +
  words(number, 44, 186, 22) +
  dots(52, 220, 16) +
  words(expiry, 44, 300, 22) +
  dots(52, 334, 4) +
  words(code, 288, 300, 22) +
  dots(296, 334, 3);

/**
 * SVG text doesn't wrap, so the caller splits the sentence. Three lines have their baselines at
 * 280, 364 and 448.
 */
const offer = (scene: keyof typeof moneyScenes, ...lines: string[]) =>
  moneyScenes[scene].drawing +
  lines.map((text, index) => words(text, 60, 280 + index * 84, 72, BRAND.brown)).join('');

/**
 * The keys become the names of the PNG files, so whoever loads a picture depends on them.
 */
const cards = {
  'everyday-front': front(COLORS.everyday.ground, 'Kelm Pay'),
  'credit-front': front(COLORS.credit.ground, 'Kelms'),
  inactive: front('#d9cfc4', '', '#87746f'),
  'everyday-back-en': maskedBack('everyday', 'Card number', 'Expiry', 'Security code'),
  'everyday-back-fr': maskedBack('everyday', 'Numéro de carte', 'Expiration', 'Code de sécurité'),
  'credit-back-en': maskedBack('credit', 'Card number', 'Expiry', 'Security code'),
  'credit-back-fr': maskedBack('credit', 'Numéro de carte', 'Expiration', 'Code de sécurité'),
};

const offers = {
  'flicklane-pre-en': offer('money-streaming', 'Flicklane', 'comes with', 'your card'),
  'flicklane-pre-fr': offer('money-streaming', 'Flicklane', 'vient avec', 'votre carte'),
  'flicklane-post-en': offer('money-streaming', 'Three months', 'of Flicklane,', 'on us'),
  'flicklane-post-fr': offer('money-streaming', 'Trois mois', 'de Flicklane', 'en cadeau'),
  'welcome-en': offer('money-welcome', '2,000 points', 'to welcome', 'you'),
  'welcome-fr': offer('money-welcome', '2 000 points', 'pour vous', 'accueillir'),
  'transora-en': offer('money-transit', 'Ride Transora,', 'earn more', 'points'),
  'transora-fr': offer('money-transit', 'Plus de points', 'à bord de', 'Transora'),
};

/**
 * Existing pictures are overwritten. The `images` folder must be there already, because sharp
 * doesn't create it.
 */
async function draw(folder: string, viewBox: string, pictures: Record<string, string>) {
  for (const [name, drawing] of Object.entries(pictures)) {
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}">${DEFS}${drawing}</svg>`;
    // Twice the usual density of 72 draws a card 1264 pixels wide, so that resizing shrinks it; at
    // 72 it would be 632 wide and blurred by enlarging. The palette limits a picture to 256
    // colours for a smaller file.
    await sharp(Buffer.from(svg), { density: 144 })
      .resize({ width: 948 })
      .png({ palette: true })
      .toFile(fileURLToPath(new URL(`${folder}/images/${name}.png`, FOLDER)));
  }
}

// Setting a word in the font makes it known to the renderer of the drawings, too.
await sharp({ text: { text: 'K', font: 'Figtree', fontfile: fileURLToPath(FONT) } }).toBuffer();
await draw('cards', CARD, cards);
await draw('offers', WIDE, offers);
