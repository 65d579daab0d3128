import type { ComboRow } from './rows.ts';

export const combos: readonly ComboRow[] = [
  {
    id: 'breakfast-combo',
    en: ['Sunrise Combo', 'A Maple Bacon Egg Muffin with a hash brown and a coffee.'],
    fr: ['Combo du matin', 'Un muffin œuf et bacon à l’érable, une galette de pommes de terre et un café.'],
    price: 799,
    mainItem: 'maple-bacon-muffin',
    dayParts: ['Breakfast'],
    slots: [
      { id: 'breakfast-combo-side', en: 'Side', fr: 'Accompagnement', items: ['hash-brown', 'maple-dip'] },
      {
        id: 'breakfast-combo-drink',
        en: 'Drink',
        fr: 'Boisson',
        items: ['house-coffee-medium', 'latte-medium', 'cappuccino-medium'],
        extra: { 'latte-medium': 200, 'cappuccino-medium': 200 },
      },
    ],
  },
];
