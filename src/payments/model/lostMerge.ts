import type { ApolloClient } from '@apollo/client';
import { GetPrepaidsBalanceDocument } from '@/api/main/generated/paymentAccounts';
import type { IsoCountryCode } from '@/api/main/generated/schema';
import { readPatiently } from '@/api/unanswered';
import { isRefusal } from '@/core/errors/graphQLErrors';
import { sanitizeNumber } from '@/core/forms/fieldChecks';
import { getKnownAccounts, readKelmCard } from './accountsQuery';
import { getBalanceFromPaymentMethods } from './paymentMethod';
import type { CardBalance } from './sentReload';

/**
 * Call it before a merge is sent, and use the result in the merge's `catch`, since only the answer may have been lost.
 * If the money has moved, that returns the KelmCard; if not, it throws the error again. If nobody can tell, it throws
 * one that is no refusal.
 */
export function recoverMerge(client: ApolloClient, feCountryCode: string, sourceCardNumber: string) {
  const accountsBefore = getKnownAccounts(client, feCountryCode);

  async function hasMoved(now: CardBalance) {
    // While the accounts haven't been read, no balance is known that could have risen.
    if (!accountsBefore) return false;
    const cardBefore = accountsBefore.find(({ prepaid }) => prepaid);
    if (now.currentBalance <= getBalanceFromPaymentMethods(cardBefore)) return false;
    // The guest had no KelmCard, so the other card has become theirs.
    if (!cardBefore) return true;
    const { data } = await client.mutate({
      mutation: GetPrepaidsBalanceDocument,
      variables: {
        cardNumber: sanitizeNumber(sourceCardNumber),
        feCountryCode: feCountryCode as IsoCountryCode,
      },
      fetchPolicy: 'no-cache',
    });
    return data?.prepaidsBalance.currentBalance === 0;
  }

  return async (error: unknown): Promise<CardBalance> => {
    // Without the accounts, a refusal tells nothing either: an earlier try may have arrived late.
    const kelmCard = await readPatiently(() => readKelmCard(client, feCountryCode)).catch(() =>
      Promise.reject(new Error('It is not known whether the balance has moved', { cause: error })),
    );
    // An earlier try has made the other card the guest's own, so the servers refuse another one.
    if (kelmCard.cardNumber === sanitizeNumber(sourceCardNumber)) return kelmCard;
    if (!isRefusal(error) && (await hasMoved(kelmCard).catch(() => false))) return kelmCard;
    throw error;
  };
}
