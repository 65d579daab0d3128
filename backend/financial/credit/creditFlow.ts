/*
 * Joins the credit account's endpoints, its redemption switch, its seed data and its public
 * documents into one flow.
 */
import type { Flow } from '../frame/flow.ts';
import { billingEndpoints, statementFiles } from './billing.ts';
import { seedCredit } from './creditSeed.ts';
import { securedFundingEndpoints } from './securedFunding.ts';
import { redemptionSwitch, statementCreditEndpoints, statementCreditTerms } from './statementCredits.ts';
import { transactionEndpoints } from './transactions.ts';

export const creditFlow: Flow = {
  endpoints: [
    ...transactionEndpoints,
    ...billingEndpoints,
    ...statementCreditEndpoints,
    ...securedFundingEndpoints,
  ],
  switches: [redemptionSwitch],
  seed: seedCredit,
  // The statement files are built for a given world, while the terms are the same for all.
  pages: (world) => [statementFiles(world), statementCreditTerms],
};
