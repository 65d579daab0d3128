import { doughnut, sprinkles, wavy } from '../../backend/content/pictures/bakery.ts';
import { box, dice, emblem, flat, line, oval, place, solid } from '../../backend/content/pictures/svg.ts';
import {
  BROWN,
  GOLD,
  greyed,
  moved,
  onPlate,
  type Picture,
  picture,
  RED,
  tile,
  WHITE,
  words,
} from './pen.ts';

const FLAME = 'M28 2c3 14 22 22 25 42a25 27 0 0 1-50 4c-1-9 3-16 8-22c1 5 3 8 6 9C15 22 20 10 28 2z';
const CONFETTI = [RED, GOLD, '#e77a9b', '#2b7f87', BROWN];

export const flame = (colour: string) =>
  solid(FLAME, colour) + flat('M28 40c9 8 14 14 14 21a14 12 0 0 1-28 0c0-7 5-13 14-21z', GOLD, 0.3);

export const glyphs = {
  magnifier:
    line('M62 62L88 88', BROWN, 16) +
    flat(oval(42, 42, 30), '#cfe9ec') +
    line(oval(42, 42, 30), RED, 11) +
    line('M27 40a16 16 0 0 1 13-13', WHITE, 6),
  brush:
    line('M86 12L52 50', BROWN, 15) +
    line('M52 50l-7 8', GOLD, 17) +
    solid('M33 56c8-3 17 6 15 14c-3 16-24 24-42 20c13-8 10-28 27-34z', RED),
  target:
    [44, 33, 22, 10].map((radius, ring) => flat(oval(50, 50, radius), ring % 2 ? WHITE : RED)).join('') +
    line('M50 50L86 14M74 12v14h14', BROWN, 6),
  shuffle: line(
    'M8 28h16c24 0 22 44 46 44h20M8 72h16c24 0 22-44 46-44h20M77 14l14 14l-14 14M77 58l14 14l-14 14',
    RED,
    10,
  ),
  person: solid(oval(50, 30, 21), BROWN) + solid('M12 92c0-44 76-44 76 0z', RED),
  play: flat('M32 18q0-10 9-5l46 31q8 6 0 12l-46 31q-9 5-9-5z', RED),
  trophy:
    line('M24 22H9c0 20 9 27 20 28M76 22h15c0 20-9 27-20 28', GOLD, 7) +
    solid('M23 10h54v26a27 30 0 0 1-21 30v12h16v12H28V78h16V66a27 30 0 0 1-21-30z', GOLD),
};

export const leaf = solid(oval(50, 50, 48), RED) + emblem(50, 50, 60, WHITE);

/** The wheel, in a square of 400. Its letters stand on the chocolate. */
export const wheel =
  solid(oval(200, 200, 198), '#e2a45c') +
  solid(wavy(200, 200, 184, 184, 14, 0.018), '#5a2f22') +
  line('M62 132a154 154 0 0 1 80-76', WHITE, 7, 0.16) +
  flat(oval(200, 200, 74), '#e2a45c') +
  flat(oval(200, 203, 62), '#b9793a') +
  flat(oval(200, 200, 58), RED);

function logo(top: string, word: string, bottom: string) {
  const left = 115 - word.length * 24;
  const tiles = [...word].map(
    (letter, index) =>
      `<g transform="rotate(${index % 2 ? 4 : -4} ${left + index * 48 + 24} 104)">${tile(letter, left + index * 48 + 2, 82, 44, WHITE)}</g>`,
  );
  return (
    solid(oval(115, 103, 100), '#e2a45c') +
    solid(wavy(115, 103, 91, 91, 12, 0.02), '#5a2f22') +
    emblem(115, 33, 22, GOLD) +
    words(top, 115, 61, 25, WHITE) +
    tiles.join('') +
    words(bottom, 115, 150, 25, WHITE)
  );
}

function donuts() {
  const glazes = ['#5a2f22', '#f19ab4', '#fff6e6', '#5a2f22', '#f6b73c'];
  const spots = [
    [-70, 190, 1.5],
    [1480, 170, 1.5],
    [270, 40, 1.75],
    [1060, 60, 1.7],
    [640, 210, 1.95],
  ] as const;
  return spots
    .map(([x, y, scale], index) =>
      place(
        doughnut({ icing: glazes[index], topping: sprinkles([WHITE, ...CONFETTI], index + 1) }),
        x,
        y + 120,
        scale,
      ),
    )
    .join('');
}

function confetto(number: number) {
  const roll = dice(number);
  const shapes = [
    box(20, 36, 60, 28, 14),
    box(24, 24, 52, 52, 6),
    oval(50, 50, 28),
    'M50 16l34 62H16z',
    box(14, 40, 72, 20, 10),
  ];
  return `<g transform="rotate(${roll(0, 180).toFixed(0)} 50 50)">${solid(shapes[Math.floor((number - 1) / 5)], CONFETTI[number % 5])}</g>`;
}

const speaker = flat('M8 36h18l26-22v72L26 64H8z', WHITE);
const fires = {
  3: '#e8590c',
  10: RED,
  20: '#c2255c',
  30: '#862e9c',
  40: '#364fc7',
  50: '#0b7285',
  60: BROWN,
};
const small = (drawing: string) => picture(drawing, 96);
const large = (drawing: string) => picture(drawing, 240);

export const icons: Record<string, Picture> = {
  ArrowRightIcon: small(line('M14 50h72M56 20l30 30l-30 30', WHITE, 12)),
  BackIcon: small(line('M86 50H14M44 20L14 50l30 30', WHITE, 12)),
  BadgePill: picture(flat('M0 0h100v100H0z', GOLD), 8),
  QuantityBadge: picture(flat('M0 0h100v100H0z', GOLD), 8),
  CloseIcon: small(flat(oval(50, 50, 50), WHITE) + line('M32 32l36 36M68 32L32 68', BROWN, 12)),
  HelpIcon: small(line(oval(50, 50, 44), WHITE, 9) + words('?', 50, 50, 62, WHITE)),
  SoundOnIcon: small(speaker + line('M66 34a24 24 0 0 1 0 32M79 20a44 44 0 0 1 0 60', WHITE, 9)),
  SoundOffIcon: small(speaker + line('M68 37l26 26M94 37L68 63', WHITE, 9)),
  DonutNoShadow: picture(wheel, 800, 400),
  DonutShadow: picture(line(oval(200, 200, 129), '#000000', 140, 0.2), 400, 400),
  Donuts: picture(donuts(), 1100, 2022, 1039),
  GameLogoEn: picture(logo('Kelms', 'WORD', 'Challenge'), 760, 230, 206),
  GameLogoFr: picture(logo('Défi de', 'MOTS', 'Kelm'), 760, 230, 206),
  MagnifyingGlassIcon: large(onPlate(glyphs.magnifier)),
  PaintbrushIcon: large(onPlate(glyphs.brush)),
  TargetIcon: large(onPlate(glyphs.target)),
  SwapButton: large(onPlate(glyphs.shuffle)),
  MapleLeafIcon: large(leaf),
  PlayIcon: large(onPlate(glyphs.play, WHITE)),
  PlayDisabledIcon: large(greyed(onPlate(glyphs.play, WHITE))),
  ProfileIcon: large(glyphs.person),
  ProfileGamesPlayedIcon: large(onPlate(tile('A', 6, 6, 88), WHITE)),
  ProfileHintsUsedIcon: large(onPlate(glyphs.magnifier, WHITE)),
  ProfileLongestStreakIcon: large(onPlate(glyphs.trophy, WHITE)),
  ProfileCurrentStreakIcon: large(onPlate(moved(flame(fires[3]), 14, 0, 1.3), WHITE)),
  StreakCurve: picture(flat('M0 0h10v42H0c9-12 9-30 0-42z', WHITE), 30, 10, 42),
  'lobby/LobbyTimerIcon': small(
    line(oval(50, 56, 36), BROWN, 10) + line('M50 38v18l13 9M38 8h24', BROWN, 10),
  ),
  ...Object.fromEntries(
    Object.entries(fires).map(([days, colour]) => [
      `lobby/LobbyFireIcon${days}`,
      picture(flame(colour), 168, 56, 76),
    ]),
  ),
  ...Object.fromEntries(
    Array.from({ length: 25 }, (_, index) => [
      `confetti/Confetti${index + 1}`,
      picture(confetto(index + 1), 60),
    ]),
  ),
};
