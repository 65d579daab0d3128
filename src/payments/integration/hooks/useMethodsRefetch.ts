import { StoredPaymentMethodsDocument } from '@/api/gateway/generated/payments';
import { useLocale } from '@/core/locale/intlContext';
import { accountsQuery } from '../../model/accountsQuery';

/** The options of a mutation that changes the stored methods. Both layers list them, so both lists are read anew. */
export const useMethodsRefetch = () => ({
  // The mutation's input would otherwise lie in the cache.
  fetchPolicy: 'no-cache' as const,
  refetchQueries: [{ query: StoredPaymentMethodsDocument }, accountsQuery(useLocale().feCountryCode)],
});
