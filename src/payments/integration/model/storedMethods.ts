import type { ApolloClient } from '@apollo/client';
import { StoredPaymentMethodsDocument } from '@/api/gateway/generated/payments';
import type { PaymentMethod } from './methods';

const query = { query: StoredPaymentMethodsDocument };

/** As the gateway has them now. */
export async function readStoredMethods(client: ApolloClient): Promise<readonly PaymentMethod[]> {
  const { data } = await client.query({ ...query, fetchPolicy: 'network-only' });
  return data?.storedPaymentMethods ?? [];
}

/** As the lists show them; nothing where none has been shown yet. */
export const getKnownMethods = (client: ApolloClient): readonly PaymentMethod[] | undefined =>
  client.readQuery(query)?.storedPaymentMethods;
