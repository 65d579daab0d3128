import type { ApolloClient } from '@apollo/client';
import { GetPrepaidsBalanceDocument } from '@/api/main/generated/paymentAccounts';
import type { IsoCountryCode } from '@/api/main/generated/schema';
import { readAfterLostAnswer } from '@/api/unanswered';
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
 * For a merge's `catch`. When only the answer got lost, the money has moved, and this gives the KelmCard that holds it.
 * Any other failure goes on.
 */
export const recoverMerge =
  (client: ApolloClient, feCountryCode: string, { kelmCard: before, sourceCardNumber }: Merge) =>
  async (error: unknown): Promise<CardBalance> => {
    async function hasMoved(now: CardBalance) {
      if (now.currentBalance <= getBalanceFromPaymentMethods(before)) return false;
      // The other card has become the guest's own.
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

    const kelmCard = await readAfterLostAnswer(error, () => readKelmCard(client, feCountryCode));
    if (await hasMoved(kelmCard).catch(() => false)) return kelmCard;
    throw error;
  };
