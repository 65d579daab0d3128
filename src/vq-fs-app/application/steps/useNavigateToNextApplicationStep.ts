/*
 * Reads the applicant's records and a flag together, lets `chooseNextScreen` pick a target from
 * them and navigates there. A rejected read or a missing target ends in one handler, which logs
 * the error and shows a message while the applicant stays on the screen.
 */
import { useStableCallback } from '@/core/utils/useStableCallback';
import type { AccountType } from '../../api/table/banking/accounts';
import { getCopy } from '../../copy/copy';
import { LaunchDarkly } from '../../flags/launchDarkly';
import { LaunchDarklyBool } from '../../flags/launchDarklyBool';
import { type FsNavigation, navigateTo } from '../../navigation/useFsNavigation';
import { updateApplicationStatus } from '../store/applicationStore';
import { useKycApplication } from '../store/kycApplicationContext';
import { type ApplicantState, chooseNextScreen, isUnsecuredSoftApproved } from './serverDrivenStep';
import { useFailureToast } from './useFailureToast';
import { useKycApi } from './useKycApi';

/**
 * Chooses the next step by what the server knows of the applicant. Unlike `useNavigateToNextKycStep` it needs no list
 * of completed steps.
 */
export function useNavigateToNextApplicationStep(navigation: FsNavigation) {
  const api = useKycApi();
  const { store, dispatch } = useKycApplication();
  // Read after the requests, when the store contains what the caller has just saved.
  const latestStore = useStableCallback(() => store);
  const onFailure = useFailureToast(getCopy().applicationSteps.progressFailed);

  async function readApplicant(accountType: AccountType): Promise<ApplicantState> {
    // Only the application read rejects among the `api` calls, and that stops the whole step. The
    // others give `undefined` after a failure, so the state can have gaps that `chooseNextScreen`
    // has to judge.
    const [application, customer, record, consents, accounts, isDisclosureBeforeFunding] = await Promise.all([
      api.getApplicationStatus(accountType),
      api.getCustomerStatus(),
      api.getKycStatus(),
      api.getConsentStatus(),
      api.getAccountStatus(),
      LaunchDarkly.fetchBoolFlag(LaunchDarklyBool.CreditDisclosureAgreementBeforeFunding),
    ]);
    // `isCustomer` holds if the customer read succeeded, or else if the application record already
    // has a birthday.
    return {
      accountType,
      application: application.data || undefined,
      isCustomer: Boolean(customer ?? record?.data.birthday),
      record: record?.data,
      consents: consents?.data,
      accounts: accounts?.data,
      store: latestStore(),
      isDisclosureBeforeFunding,
    };
  }

  async function moveOn(accountType: AccountType) {
    const state = await readApplicant(accountType);
    const target = chooseNextScreen(state);
    // Thrown so that the `catch` below handles it like a failed read.
    if (!target) throw new Error('No screen fits what could be read of the application');
    // Noted before navigating, so the next screen finds it in the store. It is noted even if the
    // applicant has left this screen.
    if (isUnsecuredSoftApproved(state))
      dispatch(updateApplicationStatus({ isPostWaterfallCheckCompleted: true }));
    if (navigation.isFocused()) navigateTo(navigation, target);
  }

  // Keeps one identity between renders. Its promise never rejects with a failed read, because
  // `onFailure` takes the error.
  const navigateToNextStep = useStableCallback((accountType: AccountType) =>
    moveOn(accountType).catch(onFailure),
  );
  return { navigateToNextStep };
}
