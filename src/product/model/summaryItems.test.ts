/*
 * Checks the two ways in which a summary row differs from a plain item's: a slot without a
 * selected item, and a virtual item pictured by its chosen modifier. The expected image texts
 * include the quotes around the asset id, so only the whole id matches.
 */
import { combo, item, itemOption, modifier, slot, slotOption } from '#tests/menuFixtures';
import { withGroupSelections } from './modifiers/modifierGroups';
import {
  transformItemAndVirtualItemToProductListItemProps,
  transformUserSelectionsToSummaryItems,
} from './summaryItems';

const kcal = (calories: number) => ({ nutritionWithModifiers: { calories } });
const pictured = (_id: string) => ({ image: { asset: { _id } } });

it('shows a slot that can’t be changed as itself, with the calories of all that it holds', () => {
  // The slot holds 4 units of 60 calories, hence the 240 expected below.
  const bits = slotOption(item('bit', { ...kcal(60), ...pictured('bit') }), { defaultAmount: 4 });
  const side = slot('side', [bits], { name: { locale: 'Four bits' } });
  const [row] = transformUserSelectionsToSummaryItems({
    buildProductPropsSelections: () => [],
    priceForComboSlotSelection: () => 0,
    selectedProduct: combo('box', { options: [side], ...pictured('box') }),
    userSelections: { comboSlot: new Map([['side', { comboSlot: side, selectedItem: null }]]) },
  });

  // A fixed row leaves isClickable undefined, so the check is for a falsy value and not for false.
  expect(row?.productListItemProps.isClickable).toBeFalsy();
  expect(row?.productListItemProps.productProps).toMatchObject({
    name: 'Four bits',
    calories: '240',
    image: expect.stringContaining('"bit"'),
  });
});

// The id is that of the first selection line, made of the option's key and the modifier's:
// "dips-honey" names honey, while "other" matches nothing and falls back on the first modifier,
// ranch.
it.each([
  ['a real item', false, 'dips-honey', 'wrap', '300'],
  ['a virtual one', true, 'dips-honey', 'honey', undefined],
  ['a virtual one whose first line names no choice', true, 'other', 'ranch', undefined],
])('pictures %s', (_, isVirtualItem, id, picture, calories) => {
  const [ranch, honey] = ['ranch', 'honey'].map((key) => ({ ...modifier(key, pictured(key)), quantity: 1 }));
  const wrap = { ...item('wrap', { ...kcal(300), ...pictured('wrap') }), isVirtualItem };
  const { productProps } = transformItemAndVirtualItemToProductListItemProps(wrap, {
    selections: [{ id } as never],
    modifierSelections: withGroupSelections({}, wrap, itemOption('dips', []), { ranch, honey }),
  });

  expect(productProps).toMatchObject({ image: expect.stringContaining(`"${picture}"`), calories });
});
