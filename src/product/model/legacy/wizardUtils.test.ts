import { getChosenPickerAspectOptions, getDescriptionText } from './wizardUtils';

const aspect = (_id: string, ...choices: string[]) => ({
  _id,
  _type: 'pickerAspect' as const,
  pickerAspectOptions: choices.map((identifier) => ({ identifier, description: { locale: identifier } })),
});

test.each([
  ['series', 'large'],
  ['parallel', 'large iced'],
])('on the first step of a %s wizard, the choices read "%s"', (uiPattern, text) => {
  const chosen = getChosenPickerAspectOptions({
    pickerAspects: [aspect('size', 'small', 'large'), aspect('milk', 'oat'), aspect('heat', 'hot', 'iced')],
    pickerSelections: { size: 'large', heat: 'iced' },
    step: 0,
    uiPattern: uiPattern as never,
  });
  expect(getDescriptionText(chosen)).toBe(text);
});
