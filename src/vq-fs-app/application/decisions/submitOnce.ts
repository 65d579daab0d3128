import { accepted, statusOf } from '../../api/answers';
import {
  createCreditAccountApplication,
  createDepositAccountApplication,
  submitApplication,
} from '../../api/customer/applications';
import { AccountType, SubAccountType } from '../../api/table/banking/accounts';
import type { Product } from '../model/stepLists';

/** Sends the application in; a second time does no harm. One whose creation had failed is created first. */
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
