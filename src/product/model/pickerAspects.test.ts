/*
 * Checks that picker values are narrowed from the first aspect to the last, using a picker in
 * which not every combination exists.
 */
import { item, picker } from '#tests/menuFixtures';
import { changeAspect, getShownValues } from './pickerAspects';

const values = { size: ['small', 'large'], heat: ['hot', 'iced'], roast: ['light', 'dark'] };
/**
 * Each pair of size and heat occurs once, so those two settle the roast.
 */
const choices = ['small hot light', 'small iced dark', 'large hot dark', 'large iced light'];
const coffee = picker(Object.keys(values), Object.fromEntries(choices.map((words) => [words, item(words)])), {
  pickerAspects: Object.entries(values).map(([_id, identifiers]) => ({
    _id,
    _type: 'pickerAspect',
    pickerAspectOptions: identifiers.map((identifier) => ({ identifier })),
  })),
});
const smallHotLight = { size: 'small', heat: 'hot', roast: 'light' };

test('offers only the values that the aspects above leave open', () => {
  const shown = [0, 1, 2].map((place) =>
    getShownValues(coffee, smallHotLight, place).map(({ identifier }) => identifier),
  );
  // Small comes both hot and iced, but small and hot leaves only light.
  expect(shown).toEqual([values.size, values.heat, ['light']]);
});

test.each([
  [0, 'large', 'large hot dark'],
  [1, 'iced', 'small iced dark'],
])('a change of aspect %i to %s ends on an option that exists', (place, identifier, expected) => {
  // With large, hot is still possible and stays, but light isn't, so the roast becomes dark.
  // Changing the heat leaves the size before it alone.
  expect(Object.values(changeAspect(coffee, smallHotLight, place, identifier)).join(' ')).toBe(expected);
});

it('keeps apart two aspects that share a word', () => {
  const coffees = ['none some', 'some some', 'some none'];
  const pickerAspectOptions = [{ identifier: 'none' }, { identifier: 'some' }];
  const milky = picker(['milk', 'sugar'], Object.fromEntries(coffees.map((words) => [words, item(words)])), {
    pickerAspects: ['milk', 'sugar'].map((_id) => ({ _id, _type: 'pickerAspect', pickerAspectOptions })),
  });
  // Matching by words alone would also offer sugar "none", because "none some" contains that word,
  // though as milk.
  expect(getShownValues(milky, { milk: 'none', sugar: 'some' }, 1)).toEqual([{ identifier: 'some' }]);
});
