/*
 * Supplies the confirmation screen with its data and its confirm action. The server's record is
 * loaded and merged with the answers in the store for display, and the same two sources decide
 * whether to ask for an employer. Confirming loads the record afresh, creates or updates the
 * customer, and then records the finished steps. That order matters: a failed save throws before
 * any step is recorded, and the failure ends in a toast.
 */
import { useBusyAction } from '@/core/utils/useBusyAction';
import { accepted } from '../../api/answers';
import { patchCustomer, postCustomer } from '../../api/customer/customer';
import { AccountType } from '../../api/table/banking/accounts';
import type { KycApplication } from '../../api/table/customer/kyc';
import { getCopy, getLanguage } from '../../copy/copy';
import { isEmployed, KYCSteps, KYCStepsCredit, KYCStepsDeposit } from '../model/applicationEnums';
import { isInQuebec, previousAddressOf } from '../model/kycAddress';
import { getKYCApplication } from '../model/kycApi';
import type { Product } from '../model/stepLists';
import { useFailureToast } from '../steps/useFailureToast';
import { useRecord } from '../steps/useRecord';
import { useStepFlow } from '../steps/useStepFlow';
import type { KycApplicationStore } from '../store/applicationStore';
import { useKycApplication } from '../store/kycApplicationContext';
import {
  composePostCustomerPayload,
  customerExistsIn,
  hasAddressChanged,
  syncStoreAndApplicationData,
} from './confirmationRules';

/**
 * Decides by the record whether to create or update. It resolves without a request when an
 * existing customer's address is unchanged, and it throws when a new customer lacks a name or an
 * address in the store.
 */
async function saveCustomer(
  record: KycApplication,
  { tellUsAboutYourSelf, residentialAddress }: KycApplicationStore,
) {
  // This check comes before the one for missing answers, because an existing customer may well
  // return with an empty store and must still be able to confirm.
  if (customerExistsIn(record)) {
    const currentAddress = residentialAddress?.currentAddress;
    // With no address in memory there is nothing to compare, so the one on the server stands.
    if (currentAddress && hasAddressChanged(record, currentAddress))
      await accepted(patchCustomer({ currentAddress }));
    return;
  }
  if (!tellUsAboutYourSelf || !residentialAddress)
    throw new Error('A new customer needs a name and an address');
  // Asks the shared rule instead of reading the stored previous address directly, since the store
  // can keep one that no longer applies, such as after a move-in time of over a year.
  const previous = previousAddressOf(residentialAddress);
  const { currentAddress } = residentialAddress;
  const body = composePostCustomerPayload(
    tellUsAboutYourSelf,
    Boolean(previous),
    currentAddress,
    previous,
    getLanguage(),
  );
  await accepted(postCustomer(body));
}

/**
 * Takes the id out of the record, so that it doesn't reach the screen with the merged application.
 */
const withoutId = ({ kelmpayId: _, ...record }: KycApplication) => record;

/**
 * The product decides which confirmation step is recorded and is passed on when the steps are
 * finished.
 */
export function useConfirmYourInformationScreen(product: Product) {
  const { store } = useKycApplication();
  const { finishSteps } = useStepFlow();
  const onFailure = useFailureToast(getCopy().confirmYourInformationScreen.toastMessage);
  const { data, isLoading, hasFailed, reload } = useRecord(getKYCApplication);
  // Stays undefined until data has arrived, and the values returned below rely on that.
  const record = data && withoutId(data);

  // Rejects on the first failure and leaves the handling to its caller. A retry runs the whole
  // sequence again: if the post went through but recording the steps failed, the fresh record
  // shows the customer and no second one is created.
  async function confirm() {
    // Loaded again, because an earlier press may have created the customer before it failed.
    await saveCustomer(await accepted(getKYCApplication()), store);
    // An account type other than credit gets the deposit step.
    const ownStep =
      product.accountType === AccountType.credit ? KYCStepsCredit.confirmation : KYCStepsDeposit.confirmation;
    // Recorded only after the customer is saved, as the about and address steps would otherwise
    // count as done without their data on the server.
    await finishSteps([KYCSteps.about, KYCSteps.address, ownStep], product);
  }
  // The failure is caught inside the busy action, so the action itself settles normally after a
  // failed attempt and the button can be pressed again.
  const [onCtaPress, isFormSubmitting] = useBusyAction(() => confirm().catch(onFailure));

  // Before the record arrives, application is undefined and customerExists is false, so false
  // alone doesn't prove a new customer. The employer is asked for only when the record shows
  // employment without an employer name and the address in memory is in Quebec; an empty name
  // counts as missing.
  return {
    application: record && syncStoreAndApplicationData(record, store),
    customerExists: record !== undefined && customerExistsIn(record),
    needsEmployerName:
      isEmployed(record?.employmentStatus) &&
      isInQuebec(store.residentialAddress?.currentAddress) &&
      !record?.employerName,
    isLoading,
    hasFailed,
    reload,
    isFormSubmitting,
    onCtaPress,
  };
}
