/*
 * Lists what can go on an order without being food: cutlery and napkins for nothing, and donations
 * at fixed amounts.
 */
import type { ItemRow } from './rows.ts';

/**
 * One array shared by all the rows below, so changing it through one row would change the others.
 */
const NOTHING: ItemRow['facts'] = [0, 0, 0, 0, 0, 0, 0, 0, 0, 0];

/** Things for the bag that cost nothing. */
export const foodware: readonly ItemRow[] = [
  {
    id: 'cutlery',
    en: ['Cutlery', 'A wooden fork, knife and spoon.'],
    fr: ['Ustensiles', 'Fourchette, couteau et cuillère en bois.'],
    price: 0,
    facts: NOTHING,
    contains: [],
  },
  {
    id: 'napkins',
    en: ['Napkins', 'Made of recycled paper.'],
    fr: ['Serviettes', 'En papier recyclé.'],
    price: 0,
    facts: NOTHING,
    contains: [],
  },
];

/**
 * The price is the gift in cents and must agree with the id and the texts: `donation-2` has 200.
 */
export const donations: readonly ItemRow[] = [
  {
    id: 'donation-1',
    en: ['$1', 'One dollar for school breakfasts.'],
    fr: ['1 $', 'Un dollar pour les déjeuners à l’école.'],
    price: 100,
    facts: NOTHING,
    contains: [],
  },
  {
    id: 'donation-2',
    en: ['$2', 'Two dollars for school breakfasts.'],
    fr: ['2 $', 'Deux dollars pour les déjeuners à l’école.'],
    price: 200,
    facts: NOTHING,
    contains: [],
  },
  {
    id: 'donation-5',
    en: ['$5', 'Five dollars for school breakfasts.'],
    fr: ['5 $', 'Cinq dollars pour les déjeuners à l’école.'],
    price: 500,
    facts: NOTHING,
    contains: [],
  },
];
