/*
 * Runs the two passcode screens together in a test navigator, with the calls that send and check a
 * code replaced by mocks that succeed unless a test makes them fail once. The tests follow the
 * path from the choice of a contact to the caller's next screen, the failures that must keep the
 * guest on the screen, and the close button shown during a card's reissue.
 */
import { fireEvent, screen, userEvent, within } from '@testing-library/react-native';
import { getTestID } from '../components/getTestID';
import { otpVerificationInit, otpVerificationSubmit } from '../session/identityPool';
import { cardholder } from '../testing/creditFixtures';
import { renderInFs, testPoolUser } from '../testing/renderInFs';
import { OtpVerificationInitScreen } from './screens/OtpVerificationInitScreen';
import { OtpVerificationSubmitScreen } from './screens/OtpVerificationSubmitScreen';

// The rest of the module stays real; just the two calls that would reach the identity pool are
// replaced.
jest.mock('../session/identityPool', () => ({
  ...jest.requireActual('../session/identityPool'),
  otpVerificationInit: jest.fn(async () => {}),
  otpVerificationSubmit: jest.fn(async () => {}),
}));

const screens = {
  OtpVerificationInit: OtpVerificationInitScreen,
  OtpVerificationSubmit: OtpVerificationSubmitScreen,
};
const params = {
  title: 'Reset PIN',
  submitNextScreenName: 'ResetPIN',
  submitNextRouteParams: { cardProduct: 'PREPAID' },
  submitCloseScreenName: 'cashAccountManagementScreen',
  stepTotalCount: 3,
  stepCurrentIndex: 1,
};
const button = (name: string) => screen.getByRole('button', { name });

test('sends a code the chosen way, and goes on only when it is accepted', async () => {
  const { currentRoute } = await renderInFs(screens, { params });
  // The options come in reverse order of the user's attributes, which puts the phone first here.
  const [phone, email] = screen.getAllByRole('radio');
  expect(email).toHaveTextContent('Email r••••@example.com');
  expect(button('Send code')).toBeDisabled();
  await userEvent.press(phone);
  await userEvent.press(button('Send code'));
  expect(otpVerificationInit).toHaveBeenLastCalledWith(testPoolUser, 'phone_number');
  // Shows that the second screen is open: from step 1 of 3 it counts min(1 + 1, 3 - 1) = 2.
  expect(screen.getByText('Step 2 of 3')).toBeOnTheScreen();

  await userEvent.press(screen.getByTestId('ResendCode Input'));
  expect(await screen.findByText('We sent a new code to (•••) •••-0123.')).toBeOnTheScreen();

  // The pattern finds boxes that are empty or hold one space. The whole code goes into the first
  // of them in a single change, as with a paste, and the input must spread the digits.
  await fireEvent.changeText(
    within(screen.getByTestId('verification')).getAllByDisplayValue(/^ ?$/)[0],
    '123456',
  );
  // A wrong code and a lost connection need different messages, as only the first is about the
  // digits.
  for (const [code, message] of [
    ['CodeMismatchException', /not the code we sent/],
    ['NetworkError', /couldn’t connect/],
  ]) {
    // Rejects a single call, so the submit after the loop meets the succeeding mock and goes
    // through with the same digits.
    jest.mocked(otpVerificationSubmit).mockRejectedValueOnce({ code });
    await userEvent.press(button('Submit'));
    expect(screen.getByTestId('invalidMessage')).toHaveTextContent(message);
  }
  await userEvent.press(button('Submit'));
  expect(otpVerificationSubmit).toHaveBeenLastCalledWith(testPoolUser, 'phone_number', '123456');
  expect(currentRoute()).toMatchObject({ name: 'ResetPIN', params: params.submitNextRouteParams });
});

test('stays, and says so, when the addresses cannot be read or the code cannot be sent', async () => {
  // Only the first read fails. "Try again" then reaches the test user's own implementation and
  // gets the options.
  const getUserAttributes = jest
    .fn(testPoolUser.getUserAttributes)
    .mockImplementationOnce((answer) => answer(new Error('Offline')));
  const { currentRoute } = await renderInFs(screens, {
    params,
    user: { fsCognitoUser: { ...testPoolUser, getUserAttributes } },
  });
  await userEvent.press(button('Try again'));
  await userEvent.press(screen.getByTestId('email'));
  jest.mocked(otpVerificationInit).mockRejectedValueOnce(new Error('Offline'));
  await userEvent.press(button('Send code'));
  expect(await screen.findByText(/couldn’t send the code/)).toBeOnTheScreen();
  expect(currentRoute()?.name).toBe('OtpVerificationInit');
});

// `primaryRightSlot` puts the reissue's close button on the screen; the exit in its sheet has to
// be pressed before the route changes.
test('while a card is being replaced, closing asks, and leads to its settings', async () => {
  const { currentRoute } = await renderInFs(screens, {
    ...cardholder,
    params: { ...params, primaryRightSlot: true },
  });
  await userEvent.press(screen.getByTestId(getTestID('Close')));
  await userEvent.press(screen.getByTestId(getTestID('sheet-exit')));
  expect(currentRoute()?.name).toBe('creditAccountSettings');
});
