import { box, flat, line, oval } from '../../backend/content/pictures/svg.ts';
import { calculatePositions } from '../../src/vq-word-challenge-app/src/model/wheel.ts';
import { EN_TRANSLATIONS } from '../../src/vq-word-challenge-app/src/texts/en.ts';
import { FR_TRANSLATIONS } from '../../src/vq-word-challenge-app/src/texts/fr.ts';
import { flame, glyphs, leaf, wheel } from './icons.ts';
import {
  BROWN,
  emptyTile,
  GOLD,
  moved,
  onPlate,
  type Picture,
  picture,
  RED,
  tile,
  VANILLA,
  WHITE,
  words,
} from './pen.ts';

/** One word across, one down from its first letter and one from its last; and the wheel that spells them. */
const examples = {
  en: { texts: EN_TRANSLATIONS, across: 'TEAM', downs: ['TEA', 'MAT'], letters: 'TMEA' },
  fr: { texts: FR_TRANSLATIONS, across: 'MIEL', downs: ['MIE', 'LIE'], letters: 'MLIE' },
};

type Example = (typeof examples)['en'];

const WIDTH = 360;
const HEIGHT = 400;

/** `shown` has the indexes of the revealed cells: first those of the word across, then those of the words down. */
function grid({ across, downs }: Example, shown: readonly number[]) {
  const cells = [
    ...[...across].map((letter, x) => ({ letter, x, y: 0 })),
    ...downs.flatMap((word, side) =>
      [...word.slice(1)].map((letter, y) => ({ letter, x: side * 3, y: y + 1 })),
    ),
  ];
  return cells
    .map(({ letter, x, y }, index) =>
      shown.includes(index) ? tile(letter, x * 54, y * 54, 50) : emptyTile(x * 54, y * 54, 50),
    )
    .join('');
}

/** With the finger so many letters into the word; below 0 there is none. */
function swipe({ across, letters }: Example, progress: number) {
  const places = calculatePositions(letters.length, 400);
  const path = [...across].map((letter) => places[letters.indexOf(letter)]);
  const taken = path.slice(0, Math.floor(progress) + 1);
  const [from, to = from] = path.slice(Math.floor(progress));
  const finger = from &&
    to &&
    progress >= 0 && {
      x: from.x + (to.x - from.x) * (progress % 1),
      y: from.y + (to.y - from.y) * (progress % 1),
    };
  return (
    wheel +
    (finger ? line(`M${[...taken, finger].map(({ x, y }) => `${x} ${y}`).join('L')}`, GOLD, 14) : '') +
    places
      .map(
        (place, index) =>
          (taken.includes(place) ? flat(oval(place.x, place.y, 44), RED) : '') +
          words(letters[index], place.x, place.y, 56, WHITE),
      )
      .join('') +
    (finger ? flat(oval(finger.x, finger.y, 30), WHITE, 0.55) : '')
  );
}

function streak(days: number) {
  const ring = flat(oval(180, 150, 84), WHITE) + line(oval(180, 150, 84), '#e6ddd4', 14);
  const filled = `<circle cx="180" cy="150" r="84" fill="none" stroke="${GOLD}" stroke-width="14" stroke-linecap="round" stroke-dasharray="${days * 176} 528" transform="rotate(-90 180 150)"/>`;
  return (
    ring +
    (days > 0 ? filled : '') +
    (days >= 3 ? moved(flame('#e8590c'), 110, 40, 2.5) : '') +
    words(String(Math.floor(days)), 180, days >= 3 ? 165 : 150, 84, days >= 3 ? WHITE : BROWN)
  );
}

function scenes(example: Example): (string | string[])[] {
  const steps = (count: number, last: number) =>
    Array.from({ length: count + 6 }, (_, step) => Math.min(step / count, 1) * last);
  const hint = (glyph: string, shown: number[]) =>
    moved(grid(example, shown), 74, 24) + moved(onPlate(glyph, WHITE), 130, 176);
  return [
    moved(grid(example, [0, 4, 5]), 42, 46, 1.3),
    steps(12, 3).map((progress) => moved(swipe(example, progress), 50, 20, 0.65)),
    moved(grid(example, [0, 1, 2, 3]), 74, 24) + moved(swipe(example, 3), 130, 176, 0.25),
    moved(swipe(example, -1), 110, 40, 0.55) + moved(onPlate(glyphs.shuffle, WHITE), 14, 14),
    hint(glyphs.magnifier, [0]),
    hint(glyphs.brush, [0, 2, 7]),
    hint(glyphs.target, [0, 1, 2, 3]),
    steps(12, 3).map(streak),
    moved(leaf, 120, 30, 1.2) +
      [glyphs.magnifier, glyphs.brush, glyphs.target]
        .map((glyph, index) => moved(onPlate(glyph, WHITE), 25 + index * 105, 170))
        .join(''),
  ];
}

/** Breaks the text into two lines of similar length. */
function caption(text: string) {
  const spaces = [...text.matchAll(/ /g)].map(({ index }) => index);
  const [cut] = spaces.sort(
    (first, second) => Math.abs(first - text.length / 2) - Math.abs(second - text.length / 2),
  );
  return (
    words(text.slice(0, cut), WIDTH / 2, 335, 20, BROWN, 700) +
    words(text.slice(cut), WIDTH / 2, 363, 20, BROWN, 700)
  );
}

export const help: Record<string, Picture> = Object.fromEntries(
  Object.entries(examples).flatMap(([language, example]) =>
    scenes(example).map((scene, index) => {
      const key = `help${index + 1}` as keyof Example['texts'];
      const ground = flat(`M0 0h${WIDTH}v${HEIGHT}H0z`, VANILLA) + flat(box(0, 0, WIDTH, 300, 20), '#efddb9');
      const frames = [scene].flat().map((frame) => ground + frame + caption(example.texts[key]));
      const name = `Help${index + 1}_${language.toUpperCase()}${key === 'help3' && language === 'en' ? '2' : ''}`;
      return [`help/${language}/${name}`, picture(frames, frames.length > 1 ? 540 : 720, WIDTH, HEIGHT)];
    }),
  ),
);
