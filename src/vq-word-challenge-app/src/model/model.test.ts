/*
 * Checks the rules of the game together: level data, grid, hints, wheel, streaks, gains, player
 * progress, sizes and texts. The grid and hint cases share one level of three by three, built from
 * raw placement texts, while the other cases bring their own input. None depends on what another
 * has done before it.
 */
import { rollingDigits } from '../components/molecules/PowerUps/PowerUpCount';
import { createScales } from '../layout/sizes';
import { convertToLocale, formatTimeLeft } from '../texts/i18n';
import { listGains } from './gains';
import { getAvailableWordsToCellMap, isAllWordsFound } from './grid';
import { getLetterHints } from './hints';
import {
  formatLevelData,
  getDailyLevelConfig,
  getDailyLevelCount,
  getEventLevelCount,
} from './levelCatalogue';
import { getCountingFill, getFireBadge } from './streaks';
import { parseUserInformationFromAPI } from './userInformation';
import { calculatePositions, extendPath, letterAt, lettersOnWay, shuffleLetters } from './wheel';

/**
 * TAX runs across row 0 and AXT down column 1, so five cells hold letters and 0-1 belongs to both
 * words.
 */
const levelConfig = formatLevelData({
  id: 1,
  length: 3,
  width: 3,
  letters: 'TAX',
  word_placements: ['0,0,H,TAX', '1,0,V,AXT'],
});

it('counts each set by itself, and has no level past its end', () => {
  expect((['en_CA', 'en_US', 'fr_CA'] as const).map((locale) => getDailyLevelCount({ locale }))).toEqual([
    1100, 20, 1100,
  ]);
  expect(getEventLevelCount({ locale: 'en_CA', eventKey: 'xmas_2023' })).toBe(12);
  expect(getEventLevelCount({ locale: 'en_US', eventKey: 'xmas_2023' })).toBe(0);
  expect(getDailyLevelConfig({ levelId: 1101, locale: 'en_CA' })).toBeNull();
});

it('reveals the cell of two words with either, and values letters by locale', () => {
  const grid = getAvailableWordsToCellMap({ levelConfig, selectedWords: ['AXT'], locale: 'fr_CA' });
  expect([...grid.availableWordsToCellMap]).toEqual([['TAX', ['0-0', '0-2']]]);
  expect(grid.wordPlacementsMatrix[0]?.[2]).toEqual({
    row: 0,
    col: 2,
    letter: 'X',
    selected: false,
    points: 6,
  });
  expect(grid.wordPlacementsMatrix[1]?.[0]).toEqual({ row: 1, col: 0, letter: '' });
});

// The first three hints open the T of TAX, the shared A and the X below it, since the word that
// hides more goes first.
it('completes a level by letter hints alone, and then has none to give', () => {
  const three = getLetterHints({ levelConfig, selectedWords: [], numberOfLetterHints: 3 });
  expect(three.selectedLetterHints).toHaveLength(3);
  expect(isAllWordsFound({ levelConfig, ...three })).toBe(false);
  const all = getLetterHints({ levelConfig, ...three, numberOfLetterHints: 3 });
  expect(all.selectedWords.toSorted()).toEqual(['AXT', 'TAX']);
  expect(isAllWordsFound({ levelConfig, ...all, selectedWords: [] })).toBe(true);
  expect(getLetterHints({ levelConfig, ...all, numberOfLetterHints: 1 })).toEqual(all);
});

// Index 1 comes just before the last letter, so 2 is let go. Index 0 lies further back and changes
// nothing, as does -1.
it.each([
  [[0, 1], 2, [0, 1, 2]],
  [[0, 1, 2], 1, [0, 1]],
  [[0, 1, 2], 0, [0, 1, 2]],
  [[0], -1, [0]],
])('takes the path %j by the letter %d to %j', (path, index, expected) => {
  expect(extendPath(path, index)).toEqual(expected);
});

// The middle between letters 0 and 2 lies about 38 from letter 1, outside the reach of 31.5 that a
// box of 300 gives to letters after the first.
it('lets a finger pass a neighbour on a wheel of seven', () => {
  const places = calculatePositions(7, 300);
  const between = { x: (places[0].x + places[2].x) / 2, y: (places[0].y + places[2].y) / 2 };
  expect([letterAt(between, places, 300, false), letterAt(places[2], places, 300, false)]).toEqual([-1, 2]);
  expect(new Set(lettersOnWay(places[0], places[2], places, 300, false))).toEqual(new Set([0, -1, 2]));
  expect(shuffleLetters({ wordSoupLetters: 'TAX' }, () => 0)).toBe('AXT');
});

// Both reported points lie 60 from letter 1, beyond the reach of 31.5. The way of 120 is cut into
// 8 steps of 15, and the fourth lands on the letter.
it('misses no letter under a finger that is reported only before and after it', () => {
  const places = calculatePositions(4, 300);
  const [from, to] = [-1, 1].map((side) => ({ x: places[1].x, y: places[1].y + side * 60 }));
  expect(lettersOnWay(from, to, places, 300, false)).toContain(1);
});

it('takes limit and time from the active event, wherever it is listed', () => {
  expect(
    parseUserInformationFromAPI({
      levelGroupsProgress: { daily: 0, xmas_2023: 1, halloween_2023: 3, unknown: 9 },
      levelGroupsMetadata: [
        { levelGroupId: 'xmas_2023', latestLevelUnlocked: 4, timeLeftSeconds: 60 },
        { levelGroupId: 'halloween_2023', latestLevelUnlocked: 9 },
      ],
    }),
  ).toEqual({
    currentDailyLevel: 1,
    latestDailyLevelUnlocked: 0,
    activeEventKey: 'xmas_2023',
    currentEventLevel: 2,
    latestEventLevelUnlocked: 4,
    timeLeftSeconds: 60,
  });
  // Without progress each track stands at 0, not 1.
  expect(parseUserInformationFromAPI({})).toMatchObject({
    currentDailyLevel: 0,
    currentEventLevel: 0,
    activeEventKey: null,
  });
});

// The streak's single-letter hint shows a diff of 0, while the 25 points from the level show in
// full.
it('lists five gains, and leaves out a hint that a streak has brought', () => {
  const gains = listGains(
    {
      rewards: [
        { type: 'kelmsRewardsPoints', rewardSource: 'level', quantity: 25 },
        { type: 'powerupSingleLetter', rewardSource: 'streak', quantity: 1 },
      ],
      userState: { inventory: { powerupSingleLetter: 3, powerupMultiLetter: 1, powerupFullWord: 2 } },
      userProfile: {},
    },
    0,
  );
  expect(gains.map(({ quantity, diff }) => [quantity, diff])).toEqual([
    [3, 0],
    [1, 0],
    [2, 0],
    [0, 25],
    [0, 0],
  ]);
});

it('draws a streak by its tier and its count', () => {
  expect([2, 9, 10, 150].map(getFireBadge)).toEqual([
    undefined,
    'LobbyFireIcon3',
    'LobbyFireIcon10',
    'LobbyFireIcon60',
  ]);
  // In turn: a streak of 2 takes 33 for each day, 3 of 6 is half, 33 times 5 is capped at 100, and
  // a missing streak gives 0.
  expect([
    getCountingFill(3, 3, 2),
    getCountingFill(3, 0, 6),
    getCountingFill(5, 1, 5),
    getCountingFill(5, 5, null),
  ]).toEqual([99, 50, 100, 0]);
  // The tens go from blank to 1, while the units pass 0 on their way from 9 to 1.
  expect(rollingDigits(9, 11)).toEqual([
    [' ', '1'],
    ['9', '0', '1'],
  ]);
});

// A window of 430 by 932 leaves 100 as it is. At 480 wide the result is about 103, less than the
// 112 of plain proportion.
it.each([
  [360, 800, 83.342, 84.013],
  [430, 932, 100, 100],
  [480, 1040, 103.149, 104.011],
])('scales 100 on a window of %d by %d', (width, height, across, down) => {
  const { horizontal, vertical } = createScales(width, height);
  expect(horizontal(100)).toBeCloseTo(across, 2);
  expect(vertical(100)).toBeCloseTo(down, 2);
});

// Case and separator do not matter for the French forms listed, but 'fr-ca-x' falls back to en_CA,
// as the empty text does.
it.each([
  ['en_US', ['EN-US', 'en_US']],
  ['fr_CA', ['FR', 'fr-CA', 'fr_be', 'fra']],
  ['en_CA', ['en', 'en-GB', '', 'fr-ca-x']],
])('plays %s for %j', (locale, languages) => {
  expect(new Set(languages.map(convertToLocale))).toEqual(new Set([locale]));
});

// 432,000 seconds are exactly 5 days. 90,061 are a day, an hour, a minute and a second, shown as
// 25 hours.
it('counts down in days, then to the second', () => {
  expect([432_000, 90_061].map(formatTimeLeft)).toEqual(['5 days', '25:01:01']);
});
