/*
 * Joins the three English groups of texts into one object, whose type the French texts must match.
 */
import { formsEn } from './formsEn';
import { outcomesEn } from './outcomesEn';
import { productsEn } from './productsEn';

/**
 * A top-level key must be unique across the groups, since the later spread would silently replace
 * the earlier one.
 */
export const en = { ...productsEn, ...formsEn, ...outcomesEn };
