import { accepted, isClientError } from '../../api/answers';
import { getAccountsNoFilter, getCreditAccount, getDepositAccount } from '../../api/banking/accounts';
import { getCardCreationToken, getCards, getCardToken } from '../../api/banking/cards';
import { CreditAccountStatus, DepositAccountStatus } from '../../api/table/banking/accountStatus';
import { type Account, AccountType } from '../../api/table/banking/accounts';
import { CardStatus } from '../../api/table/banking/cards';
import { describeForGuest, getCopy } from '../../copy/copy';

/**
 * Finds the account that still needs its first card. An everyday account is open by then, a credit account only opens
 * with the card.
 */
async function findAccountWithoutCard(accountType: AccountType) {
  const isDeposit = accountType === AccountType.deposit;
  const wanted = isDeposit ? DepositAccountStatus.Open : CreditAccountStatus.Pending;
  const accounts = (await accepted(getAccountsNoFilter())).filter(({ type }) => type === accountType);
  if (accounts.length === 0) throw 'No account found';
  const listed = accounts.find(({ status }) => status === wanted) ?? accounts[0];
  const account = await accepted(isDeposit ? getDepositAccount(listed.id) : getCreditAccount(listed.id));
  if (account?.status !== wanted) throw `No ${wanted} ${accountType} account found`;
  return listed.id;
}

/** The token for creating an account's first card. Rejects with a plain text if no account needs one. */
export async function getAccountToken(formKind: string, accountType: AccountType, accountId?: string) {
  const id = accountId ?? (await findAccountWithoutCard(accountType));
  return accepted(getCardCreationToken(accountType, id, formKind));
}

/** Nothing when no card waits to be activated. */
export async function getActivationToken({ type, id }: Account) {
  const cards = await accepted(getCards(type, id));
  const card = cards.find(({ status }) => status === CardStatus.PENDING_ACTIVATION);
  return card && accepted(getCardToken(card.id, 'activation'));
}

export function getFailureText(error: unknown) {
  if (isClientError(error)) return getCopy().Global.Error.badConnection;
  return describeForGuest(error instanceof Error ? error.message : String(error));
}
