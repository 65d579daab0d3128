/*
 * Checks which menu entries are listed under given day parts, tabs and channels, how a section
 * page is split by layout, and which copy of a repeated section the index keeps.
 */
import { item, section } from '#tests/menuFixtures';
import { getTabbedMenuData, indexSections, reduceMenuSectionOptions } from './sections';

/**
 * Each entry is there for one filter. No row may list "hidden", while "coffee" is no section, so
 * it shows only where no tab is chosen.
 */
const mainMenuItems = [
  section('morning', { daypart: ['Breakfast'], showInStaticMenu: true }),
  section('noon', { daypart: ['Main Menu'] }),
  section('stack', { daypart: ['Dawn Stack'], showInStaticMenu: true }),
  section('hidden', { hiddenFromMainMenu: true }),
  section('bulky', { channelExclusions: { delivery: true } }),
  item('coffee'),
];
const during = (...keys: string[]) => ({ activeDayParts: keys.map((key) => ({ key })) });

// With no active day part every section passes, so in the delivery row "bulky" is missing because
// of its channel alone. In the last row the static menu keeps "stack" out despite showDawnStack.
it.each<[Partial<Parameters<typeof getTabbedMenuData>[0]>, string]>([
  [during('Breakfast'), 'morning bulky coffee'],
  [{ ...during('Breakfast'), dayPartMenu: 'Breakfast' }, 'morning'],
  [{ ...during('Breakfast'), dayPartMenu: 'Main Menu' }, 'bulky'],
  [{ ...during('Main Menu'), dayPartMenu: 'Breakfast' }, 'noon bulky'],
  [{ ...during(), serviceMode: 'DELIVERY' }, 'morning noon stack coffee'],
  [during('Dawn Stack'), 'bulky coffee'],
  [{ ...during('Dawn Stack'), showDawnStack: true }, 'stack bulky coffee'],
  [{ ...during('Breakfast', 'Dawn Stack'), showDawnStack: true, showStaticMenu: true }, 'morning'],
])('lists for %j: %s', (showing, ids) => {
  expect(getTabbedMenuData({ mainMenuItems, ...showing }).map(({ _id }) => _id)).toEqual(ids.split(' '));
});

it('splits a section’s page by layout, where the first channel flag decides alone', () => {
  const inline = section('inline', { uiPattern: 'inlineTile' });
  // Its kiosk flag is read first and hides it only on a kiosk, so the pickup flag is never
  // reached. "b" has the pickup flag alone and is dropped for TAKEOUT.
  const notOnKiosks = item('a', { channelExclusions: { kiosk: true, pickup: true } });
  const menuSectionOptions = [inline, notOnKiosks, item('b', { channelExclusions: { pickup: true } })];
  expect(reduceMenuSectionOptions({ menuSectionOptions, serviceMode: 'TAKEOUT' })).toEqual({
    inlineTileSections: [inline],
    standardSections: [notOnKiosks],
    totalSectionsLength: 2,
  });
  // None of the three entries is marked for the static menu.
  expect(reduceMenuSectionOptions({ menuSectionOptions, isStaticMenu: true }).totalSectionsLength).toBe(0);
});

it('keeps the whole form of a section that is named again further down', () => {
  // The nested "tea" comes later and has no options, so it must not replace this one; toBe checks
  // that it is the same object.
  const whole = section('tea', { options: [item('a')] });
  expect(indexSections([whole, section('drinks', { options: [section('tea')] })]).get('tea')).toBe(whole);
});
