import { findAccountInUse } from '../../accounts/accountInUse';
import { type Account, AccountType, SubAccountType } from '../../api/table/banking/accounts';
import { AgreementType } from '../../api/table/customer/agreement';

interface Holder {
  accounts: Pick<Account, 'type' | 'status' | 'subAccountType'>[];
  isQuebecUser?: boolean;
  /** Of a card whose account doesn't say. */
  subAccountType?: SubAccountType;
}

/** What the holder has agreed to, account by account. A closed account keeps its documents. */
export function documentsOf({ accounts, isQuebecUser, subAccountType }: Holder) {
  const hasEveryday = accounts.some(({ type }) => type === AccountType.deposit);
  const credit = findAccountInUse(accounts, AccountType.credit);
  const isSecured = (credit?.subAccountType ?? subAccountType) === SubAccountType.Secured;
  const groups: { product: 'Deposit' | 'Credit'; types: AgreementType[] }[] = [];
  if (hasEveryday) {
    groups.push({
      product: 'Deposit',
      types: [
        AgreementType.DepositAccountAgrement,
        AgreementType.DepositAccountDisclosure,
        AgreementType.PrepaidCardholderAgreemeent,
        AgreementType.PrepaidCardholderDisclosure,
      ],
    });
  }
  if (credit) {
    groups.push({
      product: 'Credit',
      types: [
        AgreementType.CreditCardholderAgreement,
        AgreementType.CreditCardholderDisclosure,
        // Quebec holders also get the rates in short; a secured card's deposit is held in an account.
        ...(isQuebecUser ? [AgreementType.CreditCardholderDisclosureMobile] : []),
        ...(isSecured && !hasEveryday ? [AgreementType.DepositAccountDisclosure] : []),
      ],
    });
  }
  return groups;
}
