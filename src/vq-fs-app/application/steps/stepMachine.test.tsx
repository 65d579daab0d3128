/*
 * Drives the step machine and the cached status reads through a rendered app with a fake back end.
 * A probe component hands the hooks' results to the tests, which call them inside `act` where they
 * navigate, and then look at the route, the stack or what was sent. `fakeApplicant` decides what
 * the back end holds, so the tests that use both call it before `mount`. Other tests call the
 * model functions directly, for the step list, the recording of steps and the age of a check.
 */
import { act, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import * as failures from '../../analytics/logFsFailure';
import { FSAPIClient } from '../../api/FSAPIClient';
import type { SubAccountType } from '../../api/table/banking/accounts';
import { applicationTable } from '../../api/table/customer/applications';
import { kycTable } from '../../api/table/customer/kyc';
import { fakeApplicant, montreal, toronto } from '../../testing/applicant';
import { refusal } from '../../testing/fakeApi';
import { renderInFs } from '../../testing/renderInFs';
import {
  KYCSteps,
  KYCStepsCredit,
  KYCStepsCreditSecured,
  KYCStepsDeposit,
  type KycStep,
} from '../model/applicationEnums';
import { patchCompletedStep } from '../model/completedSteps';
import { getKYCSteps } from '../model/stepLists';
import { getKycLastStepNavigationParamsAsync } from '../model/stepTargets';
import { useKycApi } from './useKycApi';
import { useNavigateToNextKycStep } from './useNavigateToNextKycStep';

const personal = [KYCSteps.about, KYCSteps.address, KYCSteps.employmentStatus];

/**
 * Empty until `mount` has rendered `Probe`. `mount` spreads it, so a test that destructures
 * `machine` keeps that one even if a later render creates another.
 */
const hooks = {} as {
  machine: ReturnType<typeof useNavigateToNextKycStep>;
  api: ReturnType<typeof useKycApi>;
};
function Probe() {
  const machine = useNavigateToNextKycStep();
  const api = useKycApi();
  // With no dependency list this runs after every render, so `hooks` follows the latest results.
  // `void` drops the object that `Object.assign` returns, since an effect may return only a
  // cleanup function or nothing.
  useEffect(() => void Object.assign(hooks, { machine, api }));
  return null;
}

async function mount(flags?: Record<string, boolean>) {
  return { ...(await renderInFs(<Probe />, { route: 'employmentStatus', flags })), ...hooks };
}

const {
  disclosureAgreement: disclosure,
  approved,
  hardCreditCheckPending,
  hardCreditCheckPendingSecured,
} = KYCStepsCredit;
const { setCreditLimitDisclosure: limit, creditLimitFunding: funding } = KYCStepsCreditSecured;

test.each<[SubAccountType | undefined, Record<string, boolean>, KycStep[]]>([
  [undefined, {}, [disclosure, hardCreditCheckPending]],
  ['UNSECURED', { 'dynamic-air-enabled': false }, [disclosure]],
  ['SECURED', {}, [limit, funding, disclosure]],
  [
    'SECURED',
    { 'cda-screen-before-funding': true },
    [limit, disclosure, hardCreditCheckPendingSecured, funding],
  ],
])(
  'between the identity check and the approval of a %s card with %j',
  async (subAccountType, flags, expected) => {
    // Mounted for the flags alone: the list is then read from the model, not through the hooks.
    await mount(flags);
    const steps = await getKYCSteps('credit', subAccountType);
    // Both ends are left out. With the identity check at index 5 and `approved` at 8, the slice
    // takes 6 and 7.
    expect(
      steps.slice(steps.indexOf(KYCSteps.pendingVerificationPostWaterfall) + 1, steps.indexOf(approved)),
    ).toEqual(expected);
  },
);

test('an address that was just saved counts as done, and is not sent', async () => {
  const { savedSteps } = fakeApplicant({ progress: [KYCSteps.about] });
  const { machine, stack } = await mount();
  const residentialAddress = { currentAddress: toronto };
  // The back end lists only `about`. The address passed here adds the second step, so the first
  // open one is `employmentStatus`.
  await act(() => machine.fetchProgressAndNavigateNextKycStep('credit', 'UNSECURED', { residentialAddress }));
  // Pushed, although the same route is there.
  expect(stack()?.slice(1)).toEqual(['employmentStatus', 'employmentStatus']);
  // This call only reads the list. The address counts for the choice of the next step without
  // being recorded.
  expect(savedSteps).not.toHaveBeenCalled();
});

test.each<[string, SubAccountType, typeof toronto, KycStep[], string]>([
  ['in Quebec', 'UNSECURED', montreal, [], 'SignupCreditQuebec'],
  ['who has answered', 'UNSECURED', montreal, [KYCStepsCredit.quebecFinancial], 'confirmYourInformation'],
  ['of the secured card', 'SECURED', montreal, [], 'confirmYourInformation'],
  ['elsewhere', 'UNSECURED', toronto, [], 'confirmYourInformation'],
])(
  'after a restart, the address on file leads an applicant %s',
  async (_, subAccountType, record, done, route) => {
    // The store is empty after mounting and no answers are passed along, so the province can come
    // only from this record.
    fakeApplicant({ record, progress: [...personal, ...done] });
    const { machine, currentRoute } = await mount();
    await act(() =>
      machine.patchCompletedKycStepAndNavigateNext(KYCStepsCredit.financial, 'credit', subAccountType),
    );
    expect(currentRoute()?.name).toBe(route);
  },
);

test('with no step left the applicant goes home', async () => {
  // `setPIN` is already among these, so recording it again sends nothing and no step is left open.
  const { savedSteps } = fakeApplicant({
    progress: [...Object.values(KYCSteps), ...Object.values(KYCStepsDeposit)],
  });
  const { machine, currentRoute } = await mount();
  await act(() => machine.patchCompletedKycStepAndNavigateNext(KYCStepsDeposit.setPIN, 'deposit'));
  expect(currentRoute()).toMatchObject({ name: 'home', params: { isRefresh: true } });
  expect(savedSteps).not.toHaveBeenCalled();
});

test('an unread list keeps the applicant in place, an unsaved one does not', async () => {
  const { answer, savedSteps } = fakeApplicant();
  // The answer has no `progress`, which the machine treats as an empty list.
  const status = answer(kycTable.getKYCStatus, () => ({ status: 'NOT_ATTEMPTED', updatedAt: '' }) as const);
  const { machine, currentRoute } = await mount();
  const finish = () =>
    act(() => machine.patchCompletedKycStepAndNavigateNext(KYCStepsDeposit.accountPurpose, 'deposit'));

  // Recording reads the list before it saves. When the read is refused, nothing is sent and the
  // route stays.
  status.mockRejectedValueOnce(refusal(500));
  await finish();
  expect(await screen.findByText(/where your application stands/)).toBeOnTheScreen();
  expect(currentRoute()?.name).toBe('employmentStatus');
  expect(savedSteps).not.toHaveBeenCalled();

  // Now the read succeeds and only the save is refused. The machine still moves on, to the first
  // step of the list, because nothing is recorded as done.
  savedSteps.mockRejectedValueOnce(refusal(500));
  await finish();
  expect(currentRoute()?.name).toBe('tellUsAboutYourself');
});

test('two recordings at once keep both steps', async () => {
  const { held } = fakeApplicant();
  // Both start before either has finished. If each wrote back the list it had read at the start,
  // the later write would lose the other's step.
  await Promise.all([patchCompletedStep(KYCSteps.about), patchCompletedStep(KYCSteps.onfido)]);
  expect(held.progress).toEqual([KYCSteps.about, KYCSteps.onfido]);
});

test.each([
  [9, 'pending'],
  [11, 'expired'],
])('a check of %i minutes is %s', async (minutes, type) => {
  // Minutes are turned into milliseconds: 9 gives a time 540,000 ms ago, which is still pending,
  // and 11 gives 660,000 ms, which has expired.
  fakeApplicant({ updatedAt: new Date(Date.now() - minutes * 60_000).toISOString() });
  const { params } = await getKycLastStepNavigationParamsAsync(KYCSteps.pendingVerification, 'deposit');
  expect(params).toMatchObject({ type });
});

test('the cache keeps the two applications apart', async () => {
  const { answer } = fakeApplicant({ application: { status: 'IN_REVIEW' } });
  // With no deposit application, a cache key that lacked the account type would show at once: the
  // second call would get the credit record.
  answer(applicationTable.getDepositApplication, () => undefined);
  const { api } = await mount();
  const [credit, deposit] = await Promise.all([
    api.getApplicationStatus('credit'),
    api.getApplicationStatus('deposit'),
  ]);
  expect([credit.data?.status, deposit.data]).toEqual(['IN_REVIEW', undefined]);
});

test.each([
  [404, 0],
  [500, 3],
])(
  'after the answer %i the applicant’s records are missing, and %i failures are logged',
  async (status, logged) => {
    // Mounted before the spies are set, so that the refusals meet only the three reads below.
    const { api } = await mount();
    // `logFsFailure` takes a message and returns the handler for the error. The mock returns `log`
    // as that handler, so one call is one logged failure.
    const log = jest.fn();
    const spies = [
      jest.spyOn(failures, 'logFsFailure').mockReturnValue(log),
      jest.spyOn(FSAPIClient, 'get').mockRejectedValue(refusal(status)),
    ];

    // None of the three rejects, so `Promise.all` resolves even when each request is refused. A
    // 500 is logged once for each read, which makes 3, and a 404 not at all.
    const records = await Promise.all([api.getKycStatus(), api.getConsentStatus(), api.getAccountStatus()]);

    expect(records).toEqual([undefined, undefined, undefined]);
    expect(log).toHaveBeenCalledTimes(logged);
    for (const spy of spies) spy.mockRestore();
  },
);
