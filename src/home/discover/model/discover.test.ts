/*
 * Tests the display rules of tiles and cards against one fixed moment, and the ordering of page
 * sections against a list with gaps. The two rule tables differ on purpose in places, since tiles
 * and cards treat missing rules differently.
 */
import {
  type CardRules,
  cardShouldBeDisplayed,
  type TileRuleSet,
  tileShouldBeDisplayed,
} from './displayRules';
import { orderPopulatedFeatureHomePageComponents } from './sections';

/**
 * Months count from 0, so this is 5 January 2026, a Monday, at 12:00:00 local time.
 */
const mondayNoon = new Date(2026, 0, 5, 12);
const between = (startTime: string, endTime?: string) => ({ startTime, endTime });

// The end bound is inclusive, as the third row shows. Tile bounds need seconds: '09:00' can't be
// read and hides the tile, while a range without an end is ignored.
it.each<[TileRuleSet, boolean]>([
  [{ dayOfWeek: { monday: false } }, false],
  [{ dayOfWeek: { tuesday: false } }, true],
  [{ betweenTimes: between('09:00:00', '12:00:00') }, true],
  [{ betweenTimes: between('09:00', '17:00') }, false],
  [{ betweenTimes: between('13:00:00') }, true],
])('shows a tile with %j on Monday at noon: %s', (rules, isShown) => {
  expect(tileShouldBeDisplayed(rules, mondayNoon)).toBe(isShown);
});

it.each<[CardRules, boolean]>([
  [{ daysOfWeek: [], timeRanges: [] }, true],
  [{ daysOfWeek: ['monday'] }, true],
  [{ daysOfWeek: ['monday'], timeRanges: [] }, false],
  [{ daysOfWeek: ['monday'], timeRanges: [between('06:00'), between('11:00', '12:00')] }, true],
  [{ timeRanges: [between('11:00', '13:00')] }, false],
])('shows a card with %j on Monday at noon: %s', (rules, isShown) => {
  expect(cardShouldBeDisplayed(rules, mondayNoon)).toBe(isShown);
});

it('gives each entry its own record, and leaves out what is missing', () => {
  const entries = [
    { _id: 'b', __typename: 'Hero' },
    null,
    {},
    { _id: 'gone', __typename: 'MarketingTileGroup' },
    { _id: 'offers', __typename: 'OffersSection' },
    { _id: 'a', __typename: 'Hero' },
  ] as const;
  // The records arrive as a, b but the entries ask for b first. The offers section appears without
  // any fetched record, and 'gone' drops out for lack of one.
  const sections = orderPopulatedFeatureHomePageComponents([{ _id: 'a' }, undefined, { _id: 'b' }], entries);
  expect(sections.map(({ _id }) => _id)).toEqual(['b', 'offers', 'a']);
});
