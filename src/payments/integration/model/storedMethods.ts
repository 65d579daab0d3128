import type { ApolloCache, ApolloClient } from '@apollo/client';
import { StoredPaymentMethodsDocument } from '@/api/gateway/generated/payments';
import { readNow } from '@/api/refreshAfterMutation';
import type { CreditCardMethod, PaymentMethod } from './methods';

const query = { query: StoredPaymentMethodsDocument };

/** As the gateway has them now. */
export async function readStoredMethods(client: ApolloClient): Promise<readonly PaymentMethod[]> {
  const data = await readNow(client, query);
  return data?.storedPaymentMethods ?? [];
}

/** As the lists show them; nothing where none has been shown yet. */
export const getKnownMethods = (client: ApolloClient): readonly PaymentMethod[] | undefined =>
  client.readQuery(query)?.storedPaymentMethods;

/** Puts a card that was stored just now into the lists, so that it's there although reading them again may fail. */
export const addKnownMethod = (cache: ApolloCache, card: CreditCardMethod) =>
  cache.updateQuery(
    query,
    (known) => known && { storedPaymentMethods: [...known.storedPaymentMethods, card] },
  );
