/*
 * Checks how a guest's choices in a picker lead to one of its options, which promotions those
 * choices can still reach, and how many steps the older wizard has. Most cases share one picker of
 * size and heat that has no small iced option, so there is a combination that leads nowhere.
 */
import { combo, item, latte, lunch, picker } from '#tests/menuFixtures';
import {
  computeSelectedOption,
  defaultPickerAspect,
  findPromotion,
  pickerAspectOptHasResolution,
} from './pickers';
import { calculateTotalSteps, createPickerPromotionMap } from './product/wizardSteps';

const promotion = { bonusPoints: 50 };
const coffee = picker(['size', 'heat'], {
  'small hot': item('a'),
  'large hot': item('b'),
  'large iced': item('c', { promotion }),
});

it('resolves choices to an option, and knows which are still open', () => {
  expect(computeSelectedOption(defaultPickerAspect(coffee), coffee)).toMatchObject({ _id: 'a' });
  expect(computeSelectedOption({ size: 'large', heat: 'iced' }, coffee)).toMatchObject({ _id: 'c' });
  expect(computeSelectedOption({ size: 'small', heat: 'iced' }, coffee)).toBe(false);
  // An item needs no choices: it is returned itself, whatever the selections say.
  expect(computeSelectedOption({ size: 'small' }, latte)).toBe(latte);
  expect(pickerAspectOptHasResolution({ heat: 'iced', size: 'small' }, coffee.options)).toBe(false);
  // With the size still open, the large iced option fits. Adding 'small', as above, rules out
  // every option.
  expect(pickerAspectOptHasResolution({ heat: 'iced' }, coffee.options)).toBe(true);
});

it('finds promotions among the options that are in reach', () => {
  expect(findPromotion(coffee)).toBe(promotion);
  // The picker's own promotion doesn't count, just those of its options.
  expect(findPromotion(picker(['size'], { small: item('a') }, { promotion }))).toBeUndefined();
  // Large leaves the iced option with its promotion in reach; small leaves the hot one, which has
  // none.
  expect(createPickerPromotionMap(1, { size: 'large' }, coffee.options)).toEqual({ 'heat-iced': promotion });
  expect(createPickerPromotionMap(1, { size: 'small' }, coffee.options)).toEqual({});
});

// The two aspects of the coffee picker make 2 steps as a series, and 1 if the last serves as a
// modifier. In the last row the outer picker is parallel, and the 1 step comes from the lunch
// behind its small option.
it.each([
  [latte, 0],
  [{ ...lunch, uiPattern: 'series' }, 1],
  [combo('c', { options: lunch.options, uiPattern: 'series' }), 0],
  [{ ...coffee, uiPattern: 'series' }, 2],
  [{ ...coffee, uiPattern: 'seriesWithLastAsModifier' }, 1],
  [picker(['size'], { small: { ...lunch, uiPattern: 'series' } }, { uiPattern: 'parallel' }), 1],
])('counts the steps of the older wizard (%#)', (product, steps) => {
  expect(calculateTotalSteps(product, { size: 'small', heat: 'hot' })).toBe(steps);
});
