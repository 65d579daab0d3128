import type { ComboRow, SlotRow } from './rows.ts';

const DRINKS = [
  'house-coffee-medium',
  'earl-grey-medium',
  'iced-coffee-medium',
  'latte-medium',
  'orange-juice',
];

/** A drink with a meal: coffee and tea are in the price, the others cost a little more. */
const drinkFor = (combo: string): SlotRow => ({
  id: `${combo}-drink`,
  en: 'Drink',
  fr: 'Boisson',
  items: DRINKS,
  extra: { 'iced-coffee-medium': 80, 'latte-medium': 200, 'orange-juice': 60 },
});

export const combos: readonly ComboRow[] = [
  {
    id: 'sunrise-combo',
    en: ['Sunrise Combo', 'A Maple Bacon Egg Muffin with a hash brown and a drink.'],
    fr: ['Combo du matin', 'Un muffin œuf et bacon à l’érable, un accompagnement et une boisson.'],
    price: 799,
    mainItem: 'maple-bacon-muffin',
    dayParts: ['Breakfast'],
    slots: [
      {
        id: 'sunrise-combo-side',
        en: 'Side',
        fr: 'Accompagnement',
        items: ['hash-brown', 'honey-glazed', 'yogurt-parfait'],
        extra: { 'yogurt-parfait': 200 },
      },
      drinkFor('sunrise-combo'),
    ],
  },
  {
    id: 'club-combo',
    en: ['Turkey Club Combo', 'Our Turkey Club with a side and a drink.'],
    fr: ['Combo club à la dinde', 'Notre club à la dinde, un accompagnement et une boisson.'],
    price: 1249,
    mainItem: 'turkey-club',
    dayParts: ['Main Menu'],
    slots: [
      {
        id: 'club-combo-side',
        en: 'Side',
        fr: 'Accompagnement',
        items: ['potato-wedges', 'kettle-chips', 'garden-salad', 'tomato-soup'],
        extra: { 'garden-salad': 100, 'tomato-soup': 200 },
      },
      drinkFor('club-combo'),
    ],
  },
  {
    id: 'soup-and-melt',
    en: ['Soup & Melt Combo', 'A Three-Cheese Melt, made to be dipped in a bowl of soup.'],
    fr: ['Combo soupe et fondant', 'Un fondant aux trois fromages à tremper dans un bol de soupe.'],
    price: 1199,
    mainItem: 'grilled-cheese',
    dayParts: ['Main Menu'],
    slots: [
      {
        id: 'soup-and-melt-soup',
        en: 'Soup',
        fr: 'Soupe',
        items: ['tomato-soup', 'chicken-noodle', 'squash-soup', 'beef-chili'],
        extra: { 'beef-chili': 150 },
      },
      drinkFor('soup-and-melt'),
    ],
  },
  {
    id: 'coffee-break',
    en: ['Coffee Break', 'A medium House Coffee and a doughnut of your choice.'],
    fr: ['Pause-café', 'Un café maison moyen et le beigne de votre choix.'],
    price: 329,
    mainItem: 'house-coffee-medium',
    slots: [
      {
        id: 'coffee-break-doughnut',
        en: 'Doughnut',
        fr: 'Beigne',
        items: ['honey-glazed', 'maple-dip', 'chocolate-dip', 'birthday-sprinkle', 'apple-fritter'],
        extra: { 'apple-fritter': 40 },
      },
    ],
  },
];
