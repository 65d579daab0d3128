import type { Account, AccountType } from '../api/table/banking/accounts';

export const isOpen = ({ status }: Pick<Account, 'status'>) => status === 'OPEN';

/**
 * The account of this type that the guest uses: the open one, or else one that may open. A closed one comes last,
 * wherever the bank lists it.
 */
export function findAccountInUse<Listed extends Pick<Account, 'type' | 'status'>>(
  accounts: Listed[],
  type: AccountType,
) {
  const ofType = accounts.filter((account) => account.type === type);
  return ofType.find(isOpen) ?? ofType.find(({ status }) => status !== 'CLOSED') ?? ofType[0];
}
