/*
 * Checks what each wizard step yields: the text of the chosen picker options, and the ids of the
 * combo slots shown.
 */
import { combo, latte, slot } from '#tests/menuFixtures';
import { getChosenPickerAspectOptions, getDescriptionText, getSlotsOfStep } from './wizardUtils';

const aspect = (_id: string, ...choices: string[]) => ({
  _id,
  _type: 'pickerAspect' as const,
  pickerAspectOptions: choices.map((identifier) => ({ identifier, description: { locale: identifier } })),
});

test.each([
  ['series', 'large'],
  ['parallel', 'large iced'],
])('on the first step of a %s wizard, the choices read "%s"', (uiPattern, text) => {
  // In series, step 0 reads only the first aspect, so "iced" is left out. Otherwise all three
  // count, and milk, with nothing chosen, adds no word.
  const chosen = getChosenPickerAspectOptions({
    pickerAspects: [aspect('size', 'small', 'large'), aspect('milk', 'oat'), aspect('heat', 'hot', 'iced')],
    pickerSelections: { size: 'large', heat: 'iced' },
    step: 0,
    uiPattern: uiPattern as never,
  });
  expect(getDescriptionText(chosen)).toBe(text);
});

test.each([
  ['all at once', {}, [['side', 'drink']]],
  ['in series', { uiPattern: 'series' }, [['side'], ['drink'], []]],
  [
    'in series, after a main item with options',
    { uiPattern: 'series', mainItem: latte },
    [[], ['side'], ['drink']],
  ],
])('a combo’s slots come %s', (_, more, steps) => {
  const meal = combo('meal', { options: [slot('side', []), slot('drink', [])], ...more } as never);
  // Each expected array's index is the step. With two slots and no main item, step 2 is past the
  // last slot and shows none.
  expect(steps.map((_slots, step) => getSlotsOfStep(meal, step).map(({ _id }) => _id))).toEqual(steps);
});
