/*
 * Checks the sizes of the level sets by locale and event, so these numbers must follow when levels
 * are added or removed. Level 1101 is one more than en_CA has.
 */
import { getDailyLevelConfig, getDailyLevelCount, getEventLevelCount } from './levelCatalogue';

it('counts each set by itself, and has no level past its end', () => {
  expect((['en_CA', 'en_US', 'fr_CA'] as const).map((locale) => getDailyLevelCount({ locale }))).toEqual([
    1100, 20, 1100,
  ]);
  expect(getEventLevelCount({ locale: 'en_CA', eventKey: 'xmas_2023' })).toBe(12);
  expect(getEventLevelCount({ locale: 'en_US', eventKey: 'xmas_2023' })).toBe(0);
  expect(getDailyLevelConfig({ levelId: 1101, locale: 'en_CA' })).toBeNull();
});
