import { useEffect, useEffectEvent } from 'react';
import { useCustomerContext, useFetchCustomer } from '../accounts/useFetchCustomer';
import { getLanguage, Language } from '../copy/copy';
import { privacyPolicyUrl } from '../links/webSites';

/** The partner bank's privacy policy: in French for a customer in Quebec too. */
export function usePrivacyPolicyLink() {
  const { customer } = useCustomerContext();
  const { fetchCustomer } = useFetchCustomer();
  const loadCustomer = useEffectEvent(() => fetchCustomer());
  useEffect(() => void loadCustomer(), []);
  return privacyPolicyUrl(Boolean(customer?.isQuebecUser) || getLanguage() === Language.Fr);
}
