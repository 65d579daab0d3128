/*
 * Checks the rules for default, selected and displayed modifiers and for their names, along with
 * the text and quick configurations built on them. The cases use the latte and lunch fixtures,
 * plus small options made on the spot where a rule needs an unusual list.
 */
import { itemOption, latte, lunch, modifier, slot, slotOption } from '#tests/menuFixtures';
import type { ItemOption } from '../menuObject';
import {
  curriedModifierMultiplierNameFromIndex,
  getDefaultModifiersForMenuItem,
  getSelectorSelectionIndex,
  groupItemOptionsUsingDisplayGroups,
  isModifierSelected,
  shouldDisplayItemOption,
  shouldDisplayItemOptionGroup,
} from './modifiers';
import { getModifierSelectionsText, rulesForItem } from './quickConfigs';
import { convertModActionToSelection } from './startingSelections';

const [milk, shots] = latte.options as [ItemOption, ItemOption];
/**
 * Picks a modifier by its place, so the tests rely on the order in the fixtures: whole milk is at
 * 0 and 'three' shots at 2.
 */
const choose = (option: ItemOption, index: number) =>
  convertModActionToSelection({ itemId: 'latte', option, modifier: option.options?.[index] ?? modifier('') });

it('starts a combo with the defaults of its main item and of each slot’s usual item', () => {
  // As the slot's one option, the latte is its usual item whatever its default amount.
  const defaults = getDefaultModifiersForMenuItem({
    ...lunch,
    options: [slot('drink', [slotOption(latte)])],
  });
  // The main item's default has no slot id, which tells it apart from those chosen in a slot.
  expect(defaults.map(({ modifier, comboSlotId }) => [modifier._key, comboSlotId])).toEqual([
    ['mayo', undefined],
    ['whole', 'drink'],
    ['two', 'drink'],
  ]);
});

it('shows only options that leave a choice, under their group’s title', () => {
  const usual = modifier('a', { default: true });
  // An empty list and a lone default leave nothing to decide. A lone modifier that isn't the
  // default can be taken or not, and two entries count as a choice even if both are defaults.
  const lists = [[], [usual], [modifier('b')], [usual, usual]];
  expect(lists.map((list) => shouldDisplayItemOption(itemOption('o', list)))).toEqual([
    false,
    false,
    true,
    true,
  ]);
  // Its group is named like the milk option, so the two are joined although shots stands between
  // them.
  const syrup = itemOption('syrup', [], { displayGroup: { name: { locale: 'milk' } } });
  expect(groupItemOptionsUsingDisplayGroups([milk, shots, syrup])).toEqual([
    { title: 'milk', options: [milk, syrup] },
    { title: 'shots', options: [shots] },
  ]);
});

it('knows what is selected, and for which item', () => {
  // With an option as target the question is whether its switch is on, which is the second of its
  // two modifiers.
  expect([0, 1].map((place) => isModifierSelected(milk, [choose(milk, place)]))).toEqual([false, true]);
  expect(isModifierSelected(modifier('oat'), [choose(milk, 1)], { _id: 'mocha' })).toBe(false);
  expect(getSelectorSelectionIndex(latte, [choose(milk, 1)], latte)).toBe(1);
  // The shots option isn't a selector, so the result is -1 despite the selection.
  expect(getSelectorSelectionIndex({ options: [shots] }, [choose(shots, 1)])).toBe(-1);
});

it('names a stepper’s position by its prefix, else by its number', () => {
  const steps = [
    modifier('a', { modifierMultiplier: { prefix: { locale: 'No' } } }),
    modifier('b', { multiplier: 0 }),
  ];
  const nameAt = curriedModifierMultiplierNameFromIndex(
    itemOption('o', steps, { displayModifierMultiplierName: true }),
  );
  // The second step has no prefix and shows its multiplier, where 0 must not be lost. Position 2
  // is past the end and gives an empty text.
  expect([0, 1, 2].map(nameAt)).toEqual(['No', '0', '']);
});

it('lists changes, and defaults too where they keep a quick configuration from applying', () => {
  const rule = (option: string, value: string) => ({ itemOptions: [{ value: option }], modifier: { value } });
  // Listed against the order of the latte's options, which shows that the text follows the
  // options.
  const selections = [choose(shots, 2), choose(milk, 0)];
  const textWith = (...rules: ReturnType<typeof rule>[]) =>
    getModifierSelectionsText(latte.options, selections, [{ rules }]);
  expect(textWith(rule('milk', 'whole'))).toBe('three');
  // The rule wants oat, so the default whole milk is what stands in its way and must be named.
  expect(textWith(rule('milk', 'oat'))).toBe('whole, three');
  expect(rulesForItem([rule('milk', 'oat'), rule('milk', 'soy')], latte)).toMatchObject([
    { modifier: { _key: 'oat' } },
  ]);
});

it('shows a group as soon as one of its options leaves a choice', () => {
  const fixed = itemOption('lid', [modifier('flat', { default: true })]);
  // No list and a list with only a fixed option stay hidden; adding milk is enough to show the
  // group.
  expect([null, [fixed], [fixed, milk]].map(shouldDisplayItemOptionGroup)).toEqual([false, false, true]);
});
