import type {
  Combo,
  ComboSlot,
  ComboSlotOption,
  Item,
  ItemOption,
  ItemOptionModifier,
  Picker,
  Section,
} from '@/menu/model/menuObject';
import { PluTypes, type VendorConfig } from '@/menu/model/pricing/vendorConfig';

// Small menu objects for the tests of rules. Each one's id is also its name and its product code.

export const VENDOR = 'ncr';

export const rungUpAs = (config: VendorConfig) => ({ vendorConfigs: { [VENDOR]: config } });

const named = (id: string) => ({
  name: { locale: id },
  ...rungUpAs({ pluType: PluTypes.CONSTANT, constantPlu: id }),
});

export const kcal = (calories: number) => ({ nutrition: { calories } });

export const modifier = (_key: string, more: Partial<ItemOptionModifier> = {}): ItemOptionModifier => ({
  _key,
  _type: 'itemOptionModifier',
  ...named(_key),
  ...more,
});

export const itemOption = (
  _key: string,
  options: ItemOptionModifier[],
  more: Partial<ItemOption> = {},
): ItemOption => ({
  _key,
  _type: 'itemOption',
  name: { locale: _key },
  minAmount: 0,
  maxAmount: 1,
  options,
  ...more,
});

export const item = (_id: string, more: Partial<Item> = {}): Item => ({
  _id,
  _type: 'item',
  ...named(_id),
  ...more,
});

export const servedAt = (...daypart: string[]) => ({ operationalItem: { daypart } });

export const slotOption = (option: Item, more: Partial<ComboSlotOption> = {}): ComboSlotOption => ({
  _key: option._id,
  option,
  minAmount: 0,
  maxAmount: 1,
  ...more,
});

export const slot = (_id: string, options: ComboSlotOption[], more: Partial<ComboSlot> = {}): ComboSlot => ({
  _id,
  _type: 'comboSlot',
  ...rungUpAs({ pluType: PluTypes.IGNORE }),
  minAmount: 1,
  maxAmount: 1,
  options,
  ...more,
});

export const combo = (_id: string, more: Partial<Combo> = {}): Combo => ({
  _id,
  _type: 'combo',
  ...named(_id),
  options: [],
  ...more,
});

/** The keys are choices such as "small hot": one word for each of the aspects. */
export const picker = (
  aspects: string[],
  choices: Record<string, Item | Combo>,
  more: Partial<Picker> = {},
): Picker => ({
  _id: 'picker',
  _type: 'picker',
  pickerAspects: aspects.map((_id) => ({ _id, _type: 'pickerAspect' })),
  options: Object.entries(choices).map(([words, option]) => ({
    _type: 'pickerOption',
    option,
    pickerItemMappings: words.split(' ').map((word, index) => ({
      pickerAspect: { _id: aspects[index] ?? '' },
      pickerAspectValueIdentifier: word,
    })),
  })),
  ...more,
});

export const section = (_id: string, more: Partial<Section> = {}): Section => ({
  _id,
  _type: 'section',
  ...more,
});

export const latte = item('latte', {
  ...kcal(100),
  options: [
    itemOption('milk', [modifier('whole', { default: true, ...kcal(50) }), modifier('oat', kcal(40))]),
    itemOption('shots', [modifier('one'), modifier('two', { default: true }), modifier('three', kcal(5))], {
      componentStyle: 'stepper',
    }),
  ],
});

export const lunch = combo('lunch', {
  mainItem: item('club', {
    ...kcal(400),
    options: [itemOption('sauce', [modifier('mayo', { default: true, ...kcal(90) })])],
  }),
  options: [
    slot('drink', [
      slotOption(item('tea'), { defaultAmount: 1, maxAmount: 2 }),
      slotOption(latte, { isPremium: true, maxAmount: 2 }),
    ]),
  ],
});

export const prices = {
  ...{ latte: 400, 'latte-oat': 60, 'latte-whole': 10, 'latte-one': 20, 'latte-three': 90 },
  ...{ lunch: 900, club: 700, tea: 200, 'lunch-latte': 150 },
};
