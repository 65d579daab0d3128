/*
 * Checks which screen a link to the credit card's sign-up leads to. The API calls and step helpers
 * are mocked, and the mocked step target returns the step's own name as its route, so an expected
 * route of 'first' means that this step was chosen. Each test sets up its answers with `given` and
 * then overrides single ones.
 */
import { defaultLogger } from '@/core/logging/defaultLogger';
import { createCreditAccountApplication, getCreditApplication } from '../api/customer/applications';
import { SubAccountType } from '../api/table/banking/accounts';
import {
  ApplicationDecision,
  ApplicationStatus,
  SecuredFundingAttemptStatus as Funding,
  KYCStepsCreditSecured,
} from '../application/model/applicationEnums';
import { patchCompletedStep } from '../application/model/completedSteps';
import { getKYCStatus } from '../application/model/kycApi';
import { getKYCSteps } from '../application/model/stepLists';
import { LaunchDarkly } from '../flags/launchDarkly';
import { getCreditCardSignupNavigationTargetAsync as findTarget } from './creditSignUpTarget';

jest.mock('../api/customer/applications');
jest.mock('../application/model/kycApi');
jest.mock('../application/model/completedSteps');
jest.mock('../application/model/stepLists');
jest.mock('../application/model/stepTargets', () => ({
  getKycLastStepNavigationParamsAsync: async (route: string) => ({ route }),
}));

const { creditLimitFunding } = KYCStepsCreditSecured;

/**
 * Has to come first in a test, because it sets these answers anew and would undo an override.
 * Clearing the mocks drops the calls recorded by earlier cases, which the toHaveBeenCalledWith
 * checks would otherwise count.
 */
function given(application: object | undefined, progress?: string[]) {
  jest.clearAllMocks();
  jest.mocked(getCreditApplication).mockResolvedValue({ status: 200, data: application } as never);
  jest.mocked(getKYCStatus).mockResolvedValue({ status: 200, data: { progress } } as never);
  jest.mocked(getKYCSteps).mockResolvedValue(['first', creditLimitFunding, 'last'] as never);
  jest.mocked(createCreditAccountApplication).mockResolvedValue(undefined);
}

const funded = (status: string) => ({ latestSecuredFundingAttempt: { status } });

// The outcome and funding rows have no steps done, which shows that those screens come before the
// search for a step. An undefined progress counts as nothing done, and with all three steps done
// no step is left, so the default target 'home' is used.
it.each([
  [{ status: ApplicationStatus.InReview }, [], 'CreditApplicationInReview'],
  [{ decision: ApplicationDecision.Declined }, [], 'CreditDenied'],
  [{ decision: ApplicationDecision.DeclinedRouteToSecured }, [], 'CreditCheckFailed'],
  [undefined, [], 'creditSelectionScreen'],
  [funded(Funding.Failed), [], 'creditFundsPending'],
  [funded(Funding.InProgress), [], 'creditFundsPending'],
  [{}, undefined, 'first'],
  [{}, ['first', creditLimitFunding, 'last'], 'home'],
])('the application %j with the steps %j done leads to %s', async (application, progress, route) => {
  given(application, progress);
  expect((await findTarget()).route).toBe(route);
});

it('ticks off a deposit that has arrived, and goes on after it', async () => {
  // The loaded progress lacks the funding step. If the code didn't add it, the route would be that
  // step and not 'last'.
  given(funded(Funding.Completed), ['first']);
  expect((await findTarget()).route).toBe('last');
  expect(patchCompletedStep).toHaveBeenCalledWith(creditLimitFunding);
});

it('begins an unsecured application where there is no choice of card', async () => {
  given(undefined);
  // Holds for one call, so the flag is off in this test only.
  jest.spyOn(LaunchDarkly, 'fetchBoolFlag').mockResolvedValueOnce(false);
  expect((await findTarget()).route).toBe('first');
  expect(createCreditAccountApplication).toHaveBeenCalledWith(SubAccountType.Unsecured);
});

it('leads home when the application can’t be read', async () => {
  given(undefined);
  jest.spyOn(defaultLogger, 'error').mockImplementation();
  // Replaces the answer that `given` has just set.
  jest.mocked(getCreditApplication).mockRejectedValue(new Error('Offline'));
  expect((await findTarget()).route).toBe('home');
});
