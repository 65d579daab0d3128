/*
 * Lists the hot drinks with a price for each of three sizes.
 */
import type { SizedRow } from './rows.ts';

/**
 * The ids carry no size; offers and combos add it, as in `latte-medium`. Prices run small, medium,
 * large, so a medium latte is 459 cents. The facts go by position too, from calories to weight,
 * and the compiler can't notice two swapped numbers.
 */
export const hotDrinks: readonly SizedRow[] = [
  {
    id: 'house-coffee',
    en: ['House Coffee', 'Our medium roast, brewed fresh every twenty minutes.'],
    fr: ['Café maison', 'Notre torréfaction moyenne, infusée toutes les vingt minutes.'],
    prices: [189, 219, 249],
    facts: [5, 0, 0, 0, 10, 0, 0, 0, 1, 410],
    contains: [],
    options: ['whitener', 'sweetener', 'flavour'],
  },
  {
    id: 'latte',
    en: ['Latte', 'Two shots of espresso under silky steamed milk.'],
    fr: ['Latté', 'Deux doses d’espresso sous un lait chaud et soyeux.'],
    prices: [399, 459, 519],
    facts: [190, 7, 4.5, 30, 150, 19, 0, 17, 12, 410],
    contains: ['milk'],
    options: ['milk', 'shots', 'flavour'],
  },
  {
    id: 'cappuccino',
    en: ['Cappuccino', 'Espresso and a deep, airy cap of milk foam.'],
    fr: ['Cappuccino', 'Un espresso coiffé d’une mousse de lait légère.'],
    prices: [399, 459, 519],
    facts: [130, 5, 3, 20, 100, 13, 0, 11, 8, 350],
    contains: ['milk'],
    options: ['milk', 'shots', 'flavour'],
  },
];
