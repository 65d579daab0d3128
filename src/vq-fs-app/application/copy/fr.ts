/*
 * Joins the three French groups of texts into one object of the same shape as the English one.
 */
import type { en } from './en';
import { formsFr } from './formsFr';
import { outcomesFr } from './outcomesFr';
import { productsFr } from './productsFr';

/**
 * The annotation makes a missing French key a type error. The import above is for the type only,
 * so it loads no English text.
 */
export const fr: typeof en = { ...productsFr, ...formsFr, ...outcomesFr };
