import { logFsFailure } from '../analytics/logFsFailure';
import { accepted } from '../api/answers';
import { getAccountsNoFilter, getCreditAccount, getDepositAccount } from '../api/banking/accounts';
import { ReadOrder } from '../api/readOrder';
import { AccountType } from '../api/table/banking/accounts';
import { useAccounts } from './accountSelectors';

const order = new ReadOrder();

/** Loads accounts into the context. A late answer never replaces a newer one. */
export function useReadAccounts() {
  const { setAccounts, updateAccount } = useAccounts();

  async function readAccounts() {
    const findOutdated = order.beginList();
    const accounts = await accepted(getAccountsNoFilter());
    // An account may have been refreshed in the meantime.
    const outdated = findOutdated(accounts.map(({ id }) => id));
    if (outdated) {
      setAccounts((held) =>
        accounts.map(
          (account) =>
            (outdated.includes(account.id) && held?.find(({ id }) => id === account.id)) || account,
        ),
      );
    }
    return accounts;
  }

  /** Reloads one account, for use after money has moved. A failure keeps the known record, and gives false. */
  async function refreshAccount(type: AccountType, id: string) {
    const isNews = order.begin();
    const answer = type === AccountType.credit ? getCreditAccount(id) : getDepositAccount(id);
    return accepted(answer).then(
      (account) => {
        if (isNews(id)) updateAccount(id, account);
        return true;
      },
      (error: unknown) => {
        logFsFailure('An account could not be read again', 'warn')(error);
        return false;
      },
    );
  }

  return { readAccounts, refreshAccount };
}
