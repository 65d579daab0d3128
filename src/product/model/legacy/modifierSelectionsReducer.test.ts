/*
 * Tests the modifier reducer on its own with lists of actions, and then through the wizard's
 * functions on a combo. The table runs its actions in order from an empty list and compares a
 * short text of the outcome, so that order, quantities and positions are checked together.
 */
import { combo, item, itemOption, modifier, slot, slotOption } from '#tests/menuFixtures';
import type { ModifierSelection } from '@/menu/model/selections';
import { type ModifierAction, modifierSelectionsReducer } from './modifierSelectionsReducer';
import { applyModifierAction, chooseSlotOption, getStartingSelections } from './wizardSelections';

/**
 * Three units fill this option, so a fourth has to push out one of another modifier.
 */
const toppings = itemOption(
  'toppings',
  ['a', 'b', 'c'].map((key) => modifier(key)),
  { maxAmount: 3, allowMultipleSelections: true },
);
/**
 * The order matters: the reducer takes the first modifier as off and the second as on.
 */
const toasted = itemOption('toasted', [modifier('off', { default: true }), modifier('on')], {
  componentStyle: 'boolean',
});

const about = (key: string, option = toppings) => ({ itemId: 'club', option, modifier: modifier(key) });
const add = (key: string, fifoCounter: number, option = toppings): ModifierAction => ({
  type: 'ADD_SELECTION',
  fifoCounter,
  ...about(key, option),
});
/**
 * The quantity is the new total and not the number of units to add.
 */
const more = (key: string, fifoCounter: number, quantity: number): ModifierAction => ({
  type: 'ADD_QUANTITY',
  fifoCounter,
  quantity,
  ...about(key),
});
const toggle: ModifierAction = { type: 'TOGGLE_BOOLEAN_SELECTION', itemId: 'club', option: toasted };
/**
 * Keeps the key of toppings, so selections made through either one belong to the same option.
 */
const single = { ...toppings, allowMultipleSelections: false };

/**
 * Writes quantity, key and positions: 2c{2,3} is two units of c that came in at 2 and 3.
 */
const describeList = (selections: ModifierSelection[]) =>
  selections
    .map(({ modifier, fifoPositions }) => `${modifier.quantity}${modifier._key}{${fifoPositions}}`)
    .join(' ');

// In the case of the oldest unit, a holds positions 0 and 2 and b holds 1 when c arrives. The
// option is full with 3 units, so a loses position 0 and moves behind b before c is appended.
test.each<[string, ModifierAction[], string]>([
  ['a single choice replaces the one before', [add('a', 0, single), add('b', 1, single)], '1b{1}'],
  [
    'the oldest unit gives way',
    [add('a', 0), add('b', 1), more('a', 2, 2), add('c', 3)],
    '1b{1} 1a{2} 1c{3}',
  ],
  [
    'a last unit takes its modifier along',
    [add('a', 0), add('b', 1), add('c', 2), more('c', 3, 2)],
    '1b{1} 2c{2,3}',
  ],
  ['a modifier never gives way to itself', [add('a', 0), more('a', 1, 3), more('a', 2, 4)], '4a{0,1,2}'],
  [
    'a choice without positions is the youngest',
    [{ type: 'MOVE_STEPPER_SELECTION', ...about('a') }, add('b', 5), more('b', 6, 2), add('c', 7)],
    '1a{} 1b{6} 1c{7}',
  ],
  [
    'a default holds a position for each unit',
    [{ type: 'DEFAULT_SELECTION', fifoCounter: 5, ...about('a') }],
    '1a{5,6,7}',
  ],
  ['a quantity of 0 stays', [add('a', 0), { type: 'REMOVE_QUANTITY', quantity: 0, ...about('a') }], '0a{0}'],
  [
    'a removal takes one modifier',
    [add('a', 0), add('b', 1), { type: 'REMOVE_SELECTION', ...about('a') }],
    '1b{1}',
  ],
  ['a switch goes on and off in its place', [toggle, add('a', 0), toggle], '1off{} 1a{0}'],
  ['clearing no slot clears nothing', [add('a', 0), { type: 'CLEAR_COMBO_SLOT_SELECTIONS' }], '1a{0}'],
  [
    'another item keeps the guest’s choices that it offers too',
    [
      ...[toggle, toggle, add('a', 0), add('b', 1)],
      {
        type: 'CLEAR_INAPPLICABLE_SELECTIONS',
        item: item('wrap', { options: [toasted, itemOption('fillings', [modifier('b')])] }),
      },
    ],
    '1b{1}',
  ],
])('%s', (_, actions, expected) => {
  expect(describeList(actions.reduce(modifierSelectionsReducer, []))).toBe(expected);
});

describe('in a combo', () => {
  // Both items offer the same switch, so its key alone can't tell their selections apart.
  const [bagel, roll] = ['bagel', 'roll'].map((id) => slotOption(item(id, { options: [toasted] })));
  // The bagel's defaultAmount of 1 puts it in the slot from the start.
  const side = slot('side', [{ ...bagel, defaultAmount: 1 }, roll]);
  const start = getStartingSelections(
    combo('meal', { mainItem: item('club', { options: [toasted] }), options: [side] }),
  );
  // Shows which item owns each selection, which the text of the table above leaves out.
  const byItem = ({ modifierSelections }: typeof start) =>
    modifierSelections.map(({ itemId, modifier }) => `${itemId} ${modifier._key}`);

  test('a switch of one item leaves the same switch of another alone', () => {
    // The main item's switch has the same option key but another item and no slot, and has to stay
    // off.
    const changed = applyModifierAction(start, { ...toggle, itemId: 'bagel', comboSlotId: 'side' });
    expect(byItem(changed)).toEqual(['club off', 'bagel on']);
  });

  test('a new item pushes the old one out of a full slot, with its modifiers', () => {
    const changed = chooseSlotOption(start, side, roll, 1);
    expect(changed.comboSlotSelections.side.selections).toEqual([{ option: roll, quantity: 1 }]);
    // The roll brings its own default, while the bagel's selection goes and the main item's is
    // untouched.
    expect(byItem(changed)).toEqual(['club off', 'roll off']);
  });
});
