import { screen, userEvent } from '@testing-library/react-native';
import { passTime } from '#tests/passTime';
import { requestCameraPermission } from '@/platform/identity-check/camera';
import { CameraLeft } from '@/platform/identity-check/cameraLeft';
import { startIdentityCapture } from '@/platform/identity-check/identityCheck';
import { kycTable } from '../../api/table/customer/kyc';
import { fakeApplicant } from '../../testing/applicant';
import { renderInFs } from '../../testing/renderInFs';
import { CameraVerificationFailedScreen } from './CameraVerificationFailedScreen';
import { OnfidoLoadingScreen } from './OnfidoLoadingScreen';
import { PhotoVerificationMethodsScreen } from './PhotoVerificationMethodsScreen';

jest.mock('@/platform/identity-check/camera');
jest.mock('@/platform/identity-check/identityCheck');

const open = (flags?: Record<string, boolean>) =>
  renderInFs(
    {
      photoVerificationMethods: PhotoVerificationMethodsScreen,
      onfidoLoadingScreen: OnfidoLoadingScreen,
      cameraVerificationFailed: CameraVerificationFailedScreen,
    },
    { flags, params: { accountType: 'credit', subAccountType: 'SECURED' } },
  );

async function choose(label: string) {
  await userEvent.press(screen.getByText(label));
  await passTime(1000);
  await passTime(0);
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('leaving the capture, or failing to send it, returns to the choice, and the next try has a token of its own', async () => {
  const { held, answer } = fakeApplicant();
  answer(kycTable.getKYCToken, () => ({ token: 'second' })).mockReturnValueOnce({ token: 'first' });
  jest.mocked(requestCameraPermission).mockResolvedValue(true);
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

  expect(screen.queryByText(/couldn’t connect/)).toBeNull();

  await choose('Driver’s licence');
  expect(currentRoute()?.name).toBe('photoVerificationMethods');
  expect(screen.getByText(/couldn’t connect/)).toBeOnTheScreen();

  await choose('Passport');
  expect(
    capture.mock.calls.map(([, { sdkToken, flowSteps }]) => [sdkToken, flowSteps.captureDocument.docType]),
  ).toEqual([
    ['first', 'RESIDENCE_PERMIT'],
    ['second', 'DRIVING_LICENCE'],
    ['second', 'PASSPORT'],
  ]);
  expect([currentRoute()?.name, held.progress]).toEqual([
    'accountPendingVerificationPostWaterfall',
    undefined,
  ]);
});

test('a refused camera leaves nothing to go back to', async () => {
  jest.mocked(requestCameraPermission).mockResolvedValue(false);
  const { stack, events } = await open();
  await choose('Passport');
  expect([stack(), events]).toEqual([['fsSplashScreen', 'cameraVerificationFailed'], []]);
});
