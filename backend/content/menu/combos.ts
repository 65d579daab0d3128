/*
 * Describes the meals sold at one price and the finder that leads to a doughnut. A combo has a
 * main item and slots, and each slot lists item ids with what the dearer ones add to the combo's
 * price. The drink slot is the same for three combos, so `drinkFor` builds it from the combo's id.
 * Items are named by id alone, so renaming one in the menu means changing it here too.
 */
import type { ComboRow, FinderRow, SlotRow } from './rows.ts';

/**
 * The first is the usual choice, so the order matters. Drinks that come in sizes are listed by
 * their medium id. `drinkFor` sets the extra charges by these same ids; a drink added here without
 * one costs nothing on top.
 */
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

/**
 * A Sunrise Combo at 799 with a yogurt parfait (200) and a latte (200) comes to 1199 cents. Slot
 * ids begin with the combo's id, which keeps the drink slots of different combos apart. The fixed
 * slots of the Brunch Box hold one item each, since the guest can't choose, and its doughnut slot
 * asks for two.
 */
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
  // Only the harder world's menu leads to this one and to the finder.
  {
    id: 'brunch-box',
    en: ['Brunch Box', 'A muffin, a hash brown and two doughnuts, with all that you need to share them.'],
    fr: ['Boîte à brunch', 'Un muffin, une galette et deux beignes, avec de quoi les partager.'],
    price: 1099,
    mainItem: 'maple-bacon-muffin',
    picture: 'sunrise-combo',
    slots: [
      { id: 'brunch-box-side', en: 'Side', fr: 'Accompagnement', items: ['hash-brown'], fixedAs: 'locked' },
      { id: 'brunch-box-fork', en: 'Cutlery', fr: 'Ustensiles', items: ['cutlery'], fixedAs: 'collapsed' },
      { id: 'brunch-box-napkin', en: 'Napkins', fr: 'Serviettes', items: ['napkins'], fixedAs: 'hidden' },
      {
        id: 'brunch-box-doughnuts',
        en: 'Doughnuts',
        fr: 'Beignes',
        items: ['honey-glazed', 'maple-dip', 'chocolate-dip'],
        count: 2,
      },
    ],
  },
];

/**
 * The answers for an item stand in the order of `aspects`, and are matched by position: `['some',
 * 'none']` means with maple and without chocolate, which leads to `maple-dip`. Reordering the
 * aspects means reordering each of these lists.
 */
export const doughnutFinder: FinderRow = {
  id: 'doughnut-finder',
  en: ['Doughnut Finder', 'Two questions, one doughnut.'],
  fr: ['Trouve-beigne', 'Deux questions, un beigne.'],
  picture: 'maple-dip',
  aspects: [
    { id: 'finder-maple', en: 'Maple', fr: 'Érable' },
    { id: 'finder-chocolate', en: 'Chocolate', fr: 'Chocolat' },
  ],
  answers: [
    { id: 'none', en: 'None', fr: 'Sans' },
    { id: 'some', en: 'Some', fr: 'Avec' },
  ],
  items: {
    'honey-glazed': ['none', 'none'],
    'maple-dip': ['some', 'none'],
    'chocolate-dip': ['none', 'some'],
  },
};
