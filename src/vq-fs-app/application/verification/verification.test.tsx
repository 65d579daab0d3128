/*
 * Runs the document choice, the loading screen and what follows them in one navigator against a
 * fake back end, with the camera modules mocked. Each test picks a document by its label, lets
 * fake time pass and then looks at where the applicant has landed. The tokens, logged events,
 * saved steps and navigation stack show how they got there.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { passTime } from '#tests/passTime';
import { requestCameraPermission } from '@/platform/identity-check/camera';
import { CameraLeft } from '@/platform/identity-check/cameraLeft';
import { startIdentityCapture } from '@/platform/identity-check/identityCheck';
import { kycTable } from '../../api/table/customer/kyc';
import { fakeApplicant } from '../../testing/applicant';
import { refusal } from '../../testing/fakeApi';
import { renderInFs } from '../../testing/renderInFs';
import { AccountPendingVerificationScreen } from '../decisions/waiting/AccountPendingVerificationScreen';
import { KYCSteps, KYCStepsDeposit } from '../model/applicationEnums';
import { CameraVerificationFailedScreen } from './CameraVerificationFailedScreen';
import { OnfidoLoadingScreen } from './OnfidoLoadingScreen';
import { PhotoVerificationMethodsScreen } from './PhotoVerificationMethodsScreen';

// CameraLeft comes from a module that isn't mocked, so the `instanceof` check in useKYC meets the
// real class.
jest.mock('@/platform/identity-check/camera');
jest.mock('@/platform/identity-check/identityCheck');

const securedCard = { accountType: 'credit', subAccountType: 'SECURED' };
const open = (flags?: Record<string, boolean>, params: object = securedCard) =>
  renderInFs(
    {
      photoVerificationMethods: PhotoVerificationMethodsScreen,
      onfidoLoadingScreen: OnfidoLoadingScreen,
      accountPendingVerification: AccountPendingVerificationScreen,
      cameraVerificationFailed: CameraVerificationFailedScreen,
    },
    { flags, params },
  );

/**
 * If a label is on the screen more than once, the last one is pressed. The second, empty pass of
 * time lets work queued during the first one finish.
 */
async function choose(label: string) {
  await userEvent.press(screen.getAllByText(label).at(-1)!);
  await passTime(1000);
  await passTime(0);
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('leaving the capture, or failing to send it, returns to the choice, and the next try has a token of its own', async () => {
  const { held, answer } = fakeApplicant();
  // The first request gets 'first' and all later ones get 'second'.
  answer(kycTable.getKYCToken, () => ({ token: 'second' })).mockReturnValueOnce({ token: 'first' });
  jest.mocked(requestCameraPermission).mockResolvedValue(true);
  // The first capture is left and the second fails to upload. The third has no queued rejection,
  // so it goes through.
  const capture = jest
    .mocked(startIdentityCapture)
    .mockRejectedValueOnce(new CameraLeft())
    .mockRejectedValueOnce(new Error('The upload failed'));
  const { currentRoute, events } = await open({ 'onboarding-refactor': true });

  await choose('Permanent resident card');
  expect(currentRoute()?.name).toBe('photoVerificationMethods');
  expect(events.map(({ attributes }) => `${attributes.element_name} ${attributes.element_action}`)).toEqual([
    'securedcredit_idverification selected',
    'securedcredit_id_verification pr_card',
  ]);

  // No message yet: leaving the camera isn't reported as a failure, unlike the failed upload that
  // follows.
  expect(screen.queryByText(/couldn’t connect/)).toBeNull();

  await choose('Driver’s licence');
  expect(currentRoute()?.name).toBe('photoVerificationMethods');
  expect(screen.getByText(/couldn’t connect/)).toBeOnTheScreen();

  await choose('Passport');
  // The second try doesn't reuse 'first', because each choice pushes a new loading screen whose
  // hook starts without a token.
  expect(
    capture.mock.calls.map(([, { sdkToken, flowSteps }]) => [sdkToken, flowSteps.captureDocument.docType]),
  ).toEqual([
    ['first', 'RESIDENCE_PERMIT'],
    ['second', 'DRIVING_LICENCE'],
    ['second', 'PASSPORT'],
  ]);
  // This flow moves on without recording the step, so the saved progress is still undefined.
  expect([currentRoute()?.name, held.progress]).toEqual([
    'accountPendingVerificationPostWaterfall',
    undefined,
  ]);
});

test('the camera opens again when the step wasn’t recorded', async () => {
  // The steps up to the legal agreement are already done, which leaves the capture as the next one
  // to record.
  const { answer, savedSteps } = fakeApplicant({
    progress: [
      ...[KYCStepsDeposit.accountPurpose, KYCSteps.about, KYCSteps.address, KYCSteps.employmentStatus],
      ...[KYCStepsDeposit.confirmation, KYCSteps.onfidoLegalAgreement],
    ],
    status: 'CLEARED',
  });
  answer(kycTable.getKYCToken, () => ({ token: 'token' }));
  // Only the first save fails. The capture itself succeeds both times, so the return to the choice
  // comes from the save.
  savedSteps.mockRejectedValueOnce(refusal(500));
  jest.mocked(requestCameraPermission).mockResolvedValue(true);
  // The reset drops the calls counted in the test before, which would otherwise add to the two
  // expected below.
  const capture = jest
    .mocked(startIdentityCapture)
    .mockReset()
    .mockResolvedValue(undefined as never);
  const { currentRoute } = await open({}, { accountType: 'deposit' });

  await choose('Passport');
  await passTime(1000);
  expect(currentRoute()?.name).toBe('photoVerificationMethods');
  await choose('Passport');
  // A minute of fake time lets the flow get past its waiting, after which the 'CLEARED' status
  // leads to the submit step.
  await passTime(60_000);
  expect(capture).toHaveBeenCalledTimes(2);
  expect(currentRoute()?.name).toBe('accountApplicationSubmit');
});

test('a refused camera leaves nothing to go back to', async () => {
  jest.mocked(requestCameraPermission).mockResolvedValue(false);
  const { stack, events } = await open();
  await choose('Passport');
  // The document choice has gone from the stack, and no event was logged because the permission is
  // asked for first.
  expect([stack(), events]).toEqual([['fsSplashScreen', 'cameraVerificationFailed'], []]);
});
