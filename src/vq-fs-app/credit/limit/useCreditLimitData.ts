import { useState } from 'react';
import { useCreditAccount } from '../../accounts/accountSelectors';
import { AccountType } from '../../api/table/banking/accounts';
import type { ExternalAccount } from '../../api/table/banking/bankLink';
import { useLinkedAccounts } from '../../bank-link/useLinkedAccounts';
import { convertCentsToDollars } from '../../format/money';

/** What a security deposit is made of: the present limit in dollars, and the bank account that pays. */
export function useCreditLimitData() {
  const account = useCreditAccount();
  const linked = useLinkedAccounts(AccountType.credit);
  const [choice, setChoice] = useState<{ account: ExternalAccount; among: number }>();
  const count = linked.linkedAccounts?.length ?? 0;
  return {
    ...linked,
    accountId: account?.id,
    currentCreditLimit: convertCentsToDollars(account?.creditLimitCents ?? 0),
    // If the guest has just linked another account, that one is preselected. It is the first in the list.
    selectedExternalAccount: choice?.among === count ? choice.account : linked.linkedAccounts?.[0],
    selectExternalAccount: (chosen: ExternalAccount) => setChoice({ account: chosen, among: count }),
  };
}
