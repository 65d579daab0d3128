/*
 * Completes the address step: it stores the addresses, clears the search, logs the event and then
 * picks the next screen. An address that disagrees with the applicant's Quebec answer goes to the
 * mismatch screen, an edit goes back towards the confirmation, and otherwise the step flow
 * resumes.
 */
import { useBusyAction } from '@/core/utils/useBusyAction';
import { EventAnalyticsTagNames } from '../../analytics/eventAnalyticsTagNames';
import { logFsFailure } from '../../analytics/logFsFailure';
import { useLogger } from '../../analytics/useLogger';
import { AccountType, SubAccountType } from '../../api/table/banking/accounts';
import { useUser } from '../../contexts/userContext';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { isInQuebec, type KycAddress, type ResidentialAddress } from '../model/kycAddress';
import type { Product } from '../model/stepLists';
import { useStepFlow } from '../steps/useStepFlow';
import { updateResidentialAddress } from '../store/applicationStore';
import { useKycApplication } from '../store/kycApplicationContext';
import { useAddressSearch } from './addressSearchContext';

const securedEvent = {
  legacyEventTagName: EventAnalyticsTagNames.SecuredCreditResidentialAddressCompleted,
  element_name: 'securedcredit_residentialaddress_completed',
};
const usualEvent = {
  legacyEventTagName: EventAnalyticsTagNames.CreditResidentialAddressCompleted,
  element_name: 'credit_residentialaddress',
};

/**
 * Stores the addresses in memory; the confirmation screen sends them with the customer record. If that screen has
 * opened this step to change an address (`edited`), the applicant returns there.
 */
export function useSubmitAddress(product: Product, edited?: Partial<KycAddress>) {
  const navigation = useFsNavigation();
  const { dispatch } = useKycApplication();
  const { reset } = useAddressSearch();
  const { loggerEvent } = useLogger();
  const { fsProfileUser } = useUser();
  const { resume, returnToConfirmation } = useStepFlow();

  function finishEditing({ currentAddress }: ResidentialAddress) {
    const { accountType, subAccountType } = product;
    const isUnsecured = accountType === AccountType.credit && subAccountType !== SubAccountType.Secured;
    // Only a move into Quebec counts. From Toronto to Montreal is one, while from one Montreal
    // address to another is not, so that applicant returns straight to the confirmation.
    const hasMovedToQuebec = isInQuebec(currentAddress) && !isInQuebec(edited);
    // Secured credit and other account types skip this detour. `edit` is passed on so that the
    // Quebec step also knows it was opened for a change.
    if (isUnsecured && hasMovedToQuebec)
      navigation.push('SignupCreditQuebec', { subAccountType, edit: true });
    else returnToConfirmation(product);
  }

  async function submit(residentialAddress: ResidentialAddress) {
    // Comes before any navigation, so the new address is stored on every path, including the one
    // to the mismatch screen.
    dispatch(updateResidentialAddress(residentialAddress));
    reset();
    const event = product.subAccountType === SubAccountType.Secured ? securedEvent : usualEvent;
    loggerEvent('element_clicked', { ...event, element: 'button', element_action: 'submit' });

    // The comparison is strict, so an answer that was never given counts as a disagreement even
    // for an address outside Quebec.
    const agrees = isInQuebec(residentialAddress.currentAddress) === fsProfileUser?.isQuebecUserSelected;
    // Tested before `edited`, so a changed address must pass the same check as a first one.
    if (!agrees) navigation.navigate('AddressMismatch');
    else if (edited) finishEditing(residentialAddress);
    else await resume(product, { residentialAddress });
  }
  // The failure is caught and logged here, so the caller's promise doesn't reject and the
  // applicant stays on the current screen if no navigation has happened yet.
  return useBusyAction((address: ResidentialAddress) =>
    submit(address).catch(logFsFailure('The address step failed')),
  );
}
