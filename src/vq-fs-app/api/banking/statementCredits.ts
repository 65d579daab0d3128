/*
 * Looks up and redeems an account's statement credits; both calls send a body.
 */
import { call } from '../call';
import { type Redemption, statementCreditsTable as table } from '../table/banking/statementCredits';

export const GetStatementCredits = (accountId: string, body: { currencyCode: string }) =>
  call(table.GetStatementCredits, { params: { accountId }, body: { ...body } });

/**
 * A retry must keep its `requestId`, or the server takes it for a new redemption.
 */
export const RedeemStatementCredits = (accountId: string, body: Redemption, requestId: string) =>
  call(table.RedeemStatementCredits, { params: { accountId }, body: { ...body }, requestId });
