import { paperCup } from '../../backend/content/pictures/cups.ts';
import { box, flat, line, oval, solid } from '../../backend/content/pictures/svg.ts';
import { BROWN, GOLD, greyed, moved, onPlate, type Picture, picture, RED, WHITE } from './pen.ts';

const pumpkin =
  line('M50 28q0-14 9-18', '#4f7a36', 8) +
  solid(oval(30, 60, 26, 32), '#e8710c') +
  solid(oval(70, 60, 26, 32), '#e8710c') +
  solid(oval(50, 60, 22, 34), '#f78f1e');

/** Each event's emblem in a square of 100, and the sky and the ground behind its grid. */
const looks = {
  Halloween2023: [
    pumpkin +
      flat('M26 54l10-14l8 14zM74 54L64 40l-8 14zM26 66l12 4l6-5l6 6l6-6l6 5l12-4c-4 22-44 22-48 0z', BROWN),
    '#4a2460',
    '#79378f',
  ],
  Hockey2023: [
    line('M84 6L52 76H14', '#c98a45', 12) +
      line('M34 76H14', BROWN, 13) +
      solid(box(60, 74, 34, 16, 7), '#23252b'),
    '#274992',
    '#7fa8dd',
  ],
  HeartyBowls2023: [
    line('M34 30c-8-8 6-12 0-22M52 30c-8-8 6-12 0-22M70 30c-8-8 6-12 0-22', '#d9c7b6', 5) +
      flat(oval(50, 46, 42, 9), GOLD) +
      solid('M4 46h92c0 24-14 36-28 40v6H32v-6C18 82 4 70 4 46z', RED),
    '#2f8f77',
    '#48b699',
  ],
  NationalCoffeeDay2023: [moved(paperCup(), -12, -12, 0.31), '#3f2021', '#7a4a35'],
  PumpkinSpice2023: [pumpkin, '#b8431a', '#e88a3a'],
  XMas2023: [
    solid(box(43, 80, 14, 16, 2), BROWN) +
      solid('M50 10l24 30H62l22 24H70l22 20H8l22-20H16l22-24H26z', '#2f7d4f') +
      flat(oval(50, 10, 7), GOLD) +
      flat(oval(40, 54, 4) + oval(60, 70, 4) + oval(56, 38, 3), RED),
    '#173f3a',
    '#e9f1f2',
  ],
} as const;

const STARS = [
  [30, 70],
  [110, 56],
  [330, 64],
  [400, 110],
  [22, 210],
  [408, 250],
  [60, 140],
  [372, 170],
] as const;

function background(mark: string, sky: string, ground: string) {
  return (
    flat('M0 0h430v470H0z', sky) +
    STARS.map(([x, y], index) => flat(oval(x, y, 2 + (index % 3)), WHITE, 0.45)).join('') +
    flat('M0 400q110-46 215-8t215-14v92H0z', ground, 0.55) +
    flat('M0 440q130-36 230-6t200-8v44H0z', ground) +
    `<g opacity=".9">${moved(mark, 4, 388, 0.72)}${moved(mark, 368, 404, 0.55)}</g>`
  );
}

export const events: Record<string, Picture> = Object.fromEntries(
  Object.entries(looks).flatMap(([name, [mark, sky, ground]]) => [
    [`events/${name}Bg`, picture(background(mark, sky, ground), 860, 430, 470)],
    [`events/${name}Icon`, picture(onPlate(mark, WHITE), 140)],
    [`events/${name}DisabledIcon`, picture(greyed(onPlate(mark, WHITE)), 140)],
  ]),
);
