import { accepted, statusOf } from '../../api/answers';
import {
  createCreditAccountApplication,
  createDepositAccountApplication,
  submitApplication,
} from '../../api/customer/applications';
import { AccountType, SubAccountType } from '../../api/table/banking/accounts';
import type { Product } from '../model/stepLists';

/**
 * Submits the application. It may be called twice. If the application doesn't exist yet, because creating it had
 * failed, it is created first.
 */
export async function submitOnce({ accountType, subAccountType = SubAccountType.Unsecured }: Product) {
  try {
    await accepted(submitApplication(accountType));
  } catch (error) {
    if (statusOf(error) !== 404) throw error;
    const isCredit = accountType === AccountType.credit;
    await accepted(
      isCredit ? createCreditAccountApplication(subAccountType) : createDepositAccountApplication(),
    );
    await accepted(submitApplication(accountType));
  }
}
