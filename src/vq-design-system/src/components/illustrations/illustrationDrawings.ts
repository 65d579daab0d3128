/*
 * Holds the illustrations as data: a default size and a list of shapes, painted in order so that
 * later ones cover earlier ones. Small helpers write the path data of recurring figures, and each
 * list starts with the same ground.
 */
import { area, circle, cream, ink, red, stroke } from '../icons/picture';
import { backdrop, GOLD, lit, PAPER, placed, type SceneShape, shadow } from './sceneShapes';

/**
 * A rectangle with rounded corners, drawn clockwise from the end of its top left corner. The
 * radius may be at most half the shorter side, or the straight runs turn negative. With 53, 56,
 * 10, 8, 2 it starts at 55 56 and has straight runs of 6 and 4.
 */
const box = (x: number, y: number, width: number, height: number, r: number) =>
  `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}z`;

/**
 * The point given is the tip at the bottom; the two arcs meet 13.6 above it.
 */
const heart = (x: number, y: number) => `M${x} ${y}l-7-7a4.8 4.8 0 0 1 7-6.6 4.8 4.8 0 0 1 7 6.6z`;

/**
 * The backdrop is made for a grid of 400, and 0.3 brings it to 120: its circle of radius 190 about
 * 200 becomes one of 57 about 60. The shadow is already in the small grid's units.
 */
const ground = [...placed(backdrop, 'scale(0.3)'), shadow(61, 100, 30)];

/**
 * The body comes first and the screen on top, 2.5 in from each edge: a phone of 38 by 78 has a
 * screen of 33 by 73.
 */
const phone = (x: number, y: number, width: number, height: number) => [
  lit('currentColor', box(x, y, width, height, 7)),
  lit(PAPER, box(x + 2.5, y + 2.5, width - 5, height - 5, 5)),
];

/**
 * Turns about the middle of the grid, not of the shape, so parts given the same angle stay
 * aligned. It replaces a transform that the shape already has.
 */
const turned = (shape: SceneShape, degrees: number): SceneShape => ({
  ...shape,
  transform: `rotate(${degrees} 60 60)`,
});

/** A face or a contact: head and shoulders in a ring. */
const person = (x: number, y: number, fill: string): SceneShape[] => [
  lit(fill, circle(x, y, 14)),
  area(PAPER, circle(x, y - 3.5, 4.5)),
  area(PAPER, `M${x - 8} ${y + 9}c0-5 3-7.5 8-7.5s8 2.5 8 7.5a13 13 0 0 1-16 0z`),
];

interface Illustration {
  /** The side of the square that it fills unless its place says otherwise. */
  size: number;
  shapes: readonly SceneShape[];
}

/** On a grid of 120 by 120. */
export const illustrationDrawings = {
  DiscoverContactsLarge: {
    size: 200,
    shapes: [
      ...ground,
      stroke(red, 'M35 42l12 8M85 42l-12 8M34 84l13-8M86 84l-13-8'),
      ...phone(41, 22, 38, 78),
      ink('M56 92h8'),
      area(red, circle(60, 48, 8)),
      area(red, 'M46 74c0-9 5.5-14 14-14s14 5 14 14z'),
      ...person(22, 36, red),
      ...person(98, 36, red),
      ...person(22, 90, red),
      ...person(98, 90, red),
    ],
  },
  FaceIdlarge: {
    size: 200,
    shapes: [
      ...ground,
      lit(PAPER, box(32, 32, 56, 56, 22)),
      ink('M49 52v6M71 52v6M61 53v11h-4M50 72c6 5 14 5 20 0', 3),
      stroke(
        red,
        'M20 38V28a8 8 0 0 1 8-8h10M82 20h10a8 8 0 0 1 8 8v10M100 82v10a8 8 0 0 1-8 8H82M38 100H28a8 8 0 0 1-8-8V82',
        4,
      ),
    ],
  },
  GiftCardSmall: {
    size: 96,
    shapes: [
      ...ground,
      turned(lit(GOLD, box(22, 38, 76, 48, 6)), 8),
      turned(lit(red, box(22, 36, 76, 48, 6)), -8),
      turned(stroke(PAPER, 'M42 37v46M23 58h74', 4), -8),
      turned(lit(PAPER, 'M42 58c-4-9-9-13-14-12-6 2-4 12 14 12zM42 58c4-9 9-13 14-12 6 2 4 12-14 12z'), -8),
    ],
  },
  GiftingMedium: {
    size: 120,
    shapes: [
      ...ground,
      lit(PAPER, box(32, 62, 56, 38, 3)),
      area(red, 'M54 62h12v38H54z'),
      lit(PAPER, box(27, 50, 66, 14, 3)),
      area(red, 'M54 51h12v12H54z'),
      lit(red, 'M60 50c-5-12-11-17-18-16-8 2-6 16 18 16zM60 50c5-12 11-17 18-16 8 2 6 16-18 16z'),
      area(red, heart(60, 29)),
      area(red, heart(26, 41)),
      area(red, heart(94, 41)),
    ],
  },
  JoinKelmPayLarge: {
    size: 200,
    shapes: [
      ...ground,
      ...phone(36, 14, 46, 86),
      ink('M54 93h10'),
      stroke(red, 'M47 30h24', 3),
      stroke(cream, 'M47 38h16', 3),
      lit(red, box(46, 48, 62, 38, 5)),
      area(PAPER, box(53, 56, 10, 8, 2)),
      stroke(PAPER, 'M54 77h16M78 77h6'),
      lit(GOLD, circle(28, 82, 14)),
      ink('M28 75v14M21 82h14', 3),
    ],
  },
} satisfies Record<string, Illustration>;
