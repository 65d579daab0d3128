/*
 * Gathers the drawings under their names, wraps them into complete SVG documents and gives them
 * asset ids. A drawing passes from its module into one table, where paper, scale, format and
 * background may be added, and then through a single function that fills in the rest. This happens
 * once, when the module loads, and the results go into two maps, one by name and one by asset id.
 * Content asks by name for an id, while a request for a file goes the other way, from file name to
 * picture.
 */
import { campaignBanners, campaignSquares, cupFrames, sponsorMarks } from './campaignPictures.ts';
import { mug, paperCup } from './cups.ts';
import { ingredientPictures } from './ingredients.ts';
import { menuPictures } from './menuPictures.ts';
import { moneyScenes } from './moneyPictures.ts';
import { confetti, offerScenes } from './offerPictures.ts';
import { scene } from './scenes.ts';
import { DEFS, emblem, flat, line, oval } from './svg.ts';
import * as things from './things.ts';

export interface Picture {
  /** The id of the asset's document: kind, name, size and format. */
  assetId: string;
  /**
   * The name from the table of drawings, hyphens and all.
   */
  title: string;
  /**
   * In pixels: the width of the paper times the scale.
   */
  width: number;
  height: number;
  format: 'png' | 'jpg' | 'svg';
  /** A colour to stand in while the picture loads. */
  background: string;
  /**
   * A complete SVG document whatever `format` says; for png and jpg it is the source of the image
   * and not its bytes.
   */
  svg: string;
}

/**
 * What a drawing leaves out is filled in by `toPicture`: paper of 400 by 400, a scale of 3, png
 * and a cream background.
 */
interface Drawing {
  drawing: string;
  /** The size of the paper that it is drawn on. */
  paper?: [width: number, height: number];
  /**
   * Pixels for one unit of the paper. It changes the size of the image and the asset id, but not
   * the drawing.
   */
  scale?: number;
  format?: Picture['format'];
  background?: string;
}

/**
 * The scenes below call this while the module loads, so a wrong id stops the program at the start
 * instead of leaving a gap in a picture.
 */
const dish = (id: string) => {
  const drawing = menuPictures[id];
  if (!drawing) throw new Error(`Nobody has drawn "${id}"`);
  return drawing;
};

/**
 * For drawings already made at full size, hence the scale of 1.
 */
const wide = (drawing: string, background: string): Drawing => ({
  drawing,
  background,
  paper: [1200, 800],
  scale: 1,
  format: 'jpg',
});

/**
 * The wall's colour is given twice, to the scene and as the background, so that the space shown
 * while loading has the tone of the picture. Change both together.
 */
const scenes: Record<string, Drawing> = {
  'scene-morning': wide(
    scene({
      wall: '#f8d9a8',
      table: '#d99a5b',
      food: [
        [paperCup(), 960, 690, 1.62],
        [dish('hash-brown'), 420, 700, 0.95],
        [dish('maple-bacon-muffin'), 650, 730, 1.5],
      ],
    }),
    '#f8d9a8',
  ),
  'scene-soup': wide(
    scene({
      wall: '#f0b99a',
      table: '#a8683a',
      glow: '#ffe1c4',
      food: [
        [dish('grilled-cheese'), 950, 690, 1.36],
        [dish('tomato-soup'), 640, 740, 1.62],
      ],
    }),
    '#f0b99a',
  ),
  'scene-doughnuts': wide(
    scene({
      wall: '#f9d3d6',
      table: '#f2a9b3',
      glow: '#fff0ee',
      food: [
        [dish('honey-glazed'), 500, 690, 1.22],
        [dish('chocolate-dip'), 980, 690, 1.22],
        [dish('birthday-sprinkle'), 740, 770, 1.5],
      ],
    }),
    '#f9d3d6',
  ),
  'scene-cold': wide(
    scene({
      wall: '#bfe3df',
      table: '#7fc0bd',
      glow: '#effbf6',
      food: [
        [dish('cold-brew'), 520, 680, 1.5],
        [dish('mango-smoothie'), 1010, 680, 1.5],
        [dish('strawberry-lemonade'), 765, 735, 1.72],
      ],
    }),
    '#bfe3df',
  ),
  'scene-office': wide(
    scene({
      wall: '#d8dcc0',
      table: '#b08a5f',
      glow: '#f8f6dd',
      food: [
        [dish('coffee-carafe'), 960, 690, 1.5],
        [dish('doughnut-dozen'), 600, 745, 1.5],
      ],
    }),
    '#d8dcc0',
  ),
  'scene-counter': wide(
    scene({
      wall: '#8f1b2e',
      table: '#5c2c22',
      glow: '#c8102e',
      food: [
        [dish('butter-croissant'), 960, 725, 1.2],
        [mug({ drink: '#c98a54', art: 'heart' }), 600, 735, 1.5],
      ],
    }),
    '#8f1b2e',
  ),
};

/**
 * `height` is measured from the top, so a larger number sets the sun lower. The sunrise icon puts
 * it at 28 and covers all below 32 with white, which leaves the upper part of the disc.
 */
const sun = (height: number) =>
  line(
    [0, 45, 90, 135, 180, 225, 270, 315]
      .map((angle) => {
        const [x, y] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
        // The rays run from 14 to 18 from the centre, clear of the disc with its radius of 9.
        return `M${24 + x * 14} ${height + y * 14}L${24 + x * 18} ${height + y * 18}`;
      })
      .join(''),
    '#f0a12c',
    3,
  ) + flat(oval(24, height, 9), '#f7c948');

/** Drawn small, with no more than plain shapes: the app's own renderer draws these. */
const icons: Record<string, string> = {
  sunrise: `${sun(28)}${flat('M0 32h48v16h-48z', '#ffffff')}${line('M5 33h38M13 40h22', '#3f2021', 3)}`,
  midday: sun(24),
  points: `${flat(oval(24, 24, 19), '#c8102e')}${emblem(24, 24, 24, '#ffffff')}`,
  driver: `${flat(oval(24, 24, 22), '#3f2021')}${flat('M11 17h13v12h-13z', '#c8102e')}${line('M26 19h6l4 8v4h-24', '#ffffff', 3)}${flat(oval(17, 33, 4), '#f7c948')}${flat(oval(33, 33, 4), '#f7c948')}`,
};

/**
 * Gives a whole table the same paper and scale, and keeps its names.
 */
const onPaper = (
  table: Record<string, string>,
  paper: Drawing['paper'],
  scale = 2,
): Record<string, Drawing> =>
  Object.fromEntries(Object.entries(table).map(([id, drawing]) => [id, { drawing, paper, scale }]));

/**
 * Where two groups share a name, the later one wins without a warning. The prefix keeps an
 * ingredient apart from a dish of the same id. Cup frames come out at 600 by 900, squares at 800
 * by 800 and banners at 1200 by 800.
 */
const drawings: Record<string, Drawing> = {
  ...Object.fromEntries(Object.entries(menuPictures).map(([id, drawing]) => [id, { drawing }])),
  ...Object.fromEntries(
    Object.entries(ingredientPictures).map(([id, drawing]) => [`ingredient-${id}`, { drawing, scale: 1 }]),
  ),
  ...scenes,
  ...Object.fromEntries(
    Object.entries({ ...offerScenes, ...moneyScenes }).map(([id, { drawing, wall }]) => [
      id,
      wide(drawing, wall),
    ]),
  ),
  confetti: { drawing: confetti(), paper: [390, 180], scale: 1, format: 'svg' },
  ...Object.fromEntries(
    Object.entries(icons).map(([id, drawing]): [string, Drawing] => [
      id,
      { drawing, paper: [48, 48], scale: 1, format: 'svg' },
    ]),
  ),
  ...onPaper(cupFrames, [400, 600], 1.5),
  ...onPaper(campaignSquares, [400, 400]),
  ...onPaper(campaignBanners, [600, 400]),
  'campaign-sponsors': { drawing: sponsorMarks(), paper: [600, 120], scale: 2 },
  'empty-plate': { drawing: things.emptyPlate() },
  'packing-bag': { drawing: things.paperBag() },
  beeper: { drawing: things.beeper() },
  courier: { drawing: things.courier() },
  'gift-card': { drawing: things.giftCard(), paper: [600, 380], scale: 2, background: '#c8102e' },
  'gift-card-label': { drawing: things.giftCardLabel(), paper: [480, 120], scale: 2 },
  'wallet-pass': { drawing: things.walletPass(), paper: [480, 320], scale: 2 },
  map: { drawing: things.map(), paper: [600, 400], scale: 2, background: '#f3e9d8' },
  restaurant: {
    drawing: things.restaurant(),
    paper: [600, 400],
    scale: 2,
    format: 'jpg',
    background: '#cfe6ea',
  },
};

/** Asset ids are split at hyphens, so a name in them has none. */
const camelCase = (name: string) => name.replace(/-(.)/g, (_, letter: string) => letter.toUpperCase());

function toPicture([name, drawn]: [string, Drawing]): [string, Picture] {
  // A menu picture brings nothing but its drawing and so becomes a png of 1200 by 1200.
  const { drawing, paper = [400, 400], scale = 3, format = 'png', background = '#f9f5ee' } = drawn;
  const [width, height] = [paper[0] * scale, paper[1] * scale];
  // The view box keeps the units of the paper, while width and height carry the scale. Pictures in
  // svg format go without DEFS, so their drawings must not refer to anything defined there.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${paper.join(' ')}">${format === 'svg' ? '' : DEFS}${drawing}</svg>`;
  // 'gift-card-label' on paper of 480 by 120 at a scale of 2 becomes
  // image-giftCardLabel-960x240-png. A new size or format therefore means a new id, and ids stored
  // earlier no longer match.
  const assetId = `image-${camelCase(name)}-${width}x${height}-${format}`;
  return [name, { assetId, title: name, width, height, format, background, svg }];
}

const pictures = new Map(Object.entries(drawings).map(toPicture));
/**
 * Names that differ just in hyphens and capitals, at the same size and format, would get one id,
 * and the later picture would replace the earlier one here.
 */
const picturesByAsset = new Map([...pictures.values()].map((picture) => [picture.assetId, picture]));

/**
 * Makes a new array for the caller, though the pictures in it are shared, in the order of the
 * table.
 */
export const allPictures = (): readonly Picture[] => [...pictures.values()];

/** The file "latte-1200x1200.png" is the asset "image-latte-1200x1200-png". */
export const findPicture = (file: string): Picture | undefined =>
  picturesByAsset.get(`image-${file.replace('.', '-')}`);

/** Where the image service has an asset. Every project and dataset holds them all. */
export const pathOfAsset = (assetId: string) =>
  `/images/kelmlocal/kelm/${assetId.replace(/^image-(.*)-(\w+)$/, '$1.$2')}`;

/**
 * Takes the name with its hyphens, as in the table. An unknown name is an error here, whereas
 * `findPicture` answers an unknown file with undefined.
 */
export function assetIdOf(name: string): string {
  const picture = pictures.get(name);
  if (!picture) throw new Error(`There is no picture "${name}"`);
  return picture.assetId;
}
