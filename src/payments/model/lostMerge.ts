import type { ApolloClient } from '@apollo/client';
import { GetPrepaidsBalanceDocument } from '@/api/main/generated/paymentAccounts';
import type { IsoCountryCode } from '@/api/main/generated/schema';
import { inTime } from '@/api/unanswered';
import { isRefusal } from '@/core/errors/graphQLErrors';
import { sanitizeNumber } from '@/core/forms/fieldChecks';
import { readKelmCard } from './accountsQuery';
import { getBalanceFromPaymentMethods, type PaymentMethod } from './paymentMethod';
import type { CardBalance } from './sentReload';

interface Merge {
  /** As it was before; nothing for a guest who had none. */
  kelmCard: PaymentMethod | undefined;
  sourceCardNumber: string;
}

/**
 * For the `catch` of a merge, whose answer may have been lost. If the money has moved, returns the KelmCard; otherwise
 * the error is thrown again.
 */
export const recoverMerge =
  (client: ApolloClient, feCountryCode: string, { kelmCard: before, sourceCardNumber }: Merge) =>
  async (error: unknown): Promise<CardBalance> => {
    async function hasMoved(now: CardBalance) {
      if (now.currentBalance <= getBalanceFromPaymentMethods(before)) return false;
      // The guest had no KelmCard, so the other card has become theirs.
      if (!before) return true;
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

    const kelmCard = await inTime(readKelmCard(client, feCountryCode)).catch(() => Promise.reject(error));
    // An earlier try has made the other card the guest's own, so the servers refuse another one.
    if (kelmCard.cardNumber === sanitizeNumber(sourceCardNumber)) return kelmCard;
    if (!isRefusal(error) && (await hasMoved(kelmCard).catch(() => false))) return kelmCard;
    throw error;
  };
