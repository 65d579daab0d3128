/*
 * Merges the four French copy parts into one object.
 */
import { accountFr } from './account.fr';
import { fundingFr } from './funding.fr';
import { paymentFr } from './payment.fr';
import { transactionsFr } from './transactions.fr';

/**
 * Spread in the same order as the English parts, so a repeated key would resolve alike.
 */
export const fr = { ...accountFr, ...transactionsFr, ...fundingFr, ...paymentFr };
