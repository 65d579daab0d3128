/*
 * Merges the four English copy parts into one object.
 */
import { accountEn } from './account.en';
import { fundingEn } from './funding.en';
import { paymentEn } from './payment.en';
import { transactionsEn } from './transactions.en';

/**
 * The merge is shallow: a top-level key found in two parts keeps the later one.
 */
export const en = { ...accountEn, ...transactionsEn, ...fundingEn, ...paymentEn };
