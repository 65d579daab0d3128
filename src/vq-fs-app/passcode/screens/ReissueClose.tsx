/*
 * Gives the credit card reissue's close icon the guest's activated credit card, so that the
 * passcode screens can show it without looking up the card themselves.
 */
import { useActivatedCard } from '../../accounts/cardSelectors';
import { AccountType } from '../../api/table/banking/accounts';
import { CreditReissueCloseIcon } from '../../card-forms/components/CreditReissueCloseIcon';
import { getTestID } from '../../components/getTestID';

export const ReissueClose = () => (
  <CreditReissueCloseIcon card={useActivatedCard(AccountType.credit)} testID={getTestID('Close')} />
);
