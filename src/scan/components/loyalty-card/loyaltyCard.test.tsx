/*
 * Runs the loyalty card section against miniature servers, with only the wallet module mocked. The
 * tests cover the handover of the Apple pass and the deactivation of a card, including answers
 * that are empty or get lost. Failures are staged either by replacing fetch in the app or through
 * the servers' own controls, and each test starts from a reset ordering state.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { type Servers, startMiniatureServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { ROUTES } from '@/core/navigation/routes';
import { addPassFromUrl } from '@/platform/wallets/walletPasses';
import { LoyaltyCardSection } from './LoyaltyCardSection';

// Without a device that can add passes, ApplePass would render nothing and its button could not be
// found.
jest.mock('@/platform/wallets/walletPasses', () => ({
  isPhysicalDevice: true,
  canAddPasses: () => true,
  addPassFromUrl: jest.fn(),
}));

let servers: Servers;
beforeAll(async () => {
  servers = await startMiniatureServers();
});
beforeEach(() => resetOrdering(servers));
// Puts the real fetch back even when a test fails before its own restore.
afterEach(() => jest.restoreAllMocks());

const logEvent = jest.fn();
const open = () =>
  renderWithOrdering({ servers, screens: { [ROUTES.HOME]: LoyaltyCardSection }, analytics: { logEvent } });
const press = async (name: string) => userEvent.press(await screen.findByRole('button', { name }));

it('hands the pass to the wallet, and says so when the wallet refuses it', async () => {
  await open();
  // The answers are used up in order: the first press succeeds, the second is refused.
  jest.mocked(addPassFromUrl).mockResolvedValueOnce().mockRejectedValueOnce(new Error('Refused'));
  await userEvent.press(await screen.findByTestId('apple-pass-image'));
  // The pass travels as base64 text, so it is decoded before looking for the barcode.
  expect(atob(jest.mocked(addPassFromUrl).mock.calls[0][0])).toContain('"barcode":"0463');
  // After the success the button returns under the same test id, which makes a second press
  // possible.
  await userEvent.press(await screen.findByTestId('apple-pass-image'));
  expect(await screen.findByTestId('apple-pass-error')).toBeTruthy();
});

it('takes an empty answer to a deactivation for a failure, and shows the new number after a success', async () => {
  await open();
  // A function, so that each call reads the number rendered at that moment. Hidden elements are
  // included, since the number may be hidden from accessibility.
  const number = () =>
    screen.getByTestId('loyalty-card-number', { includeHiddenElements: true }).props.children;
  await press('Lost or stolen card');
  const before = number();
  const responses = () =>
    logEvent.mock.calls
      .filter(([name]) => name === 'Loyalty Card Deactivated')
      .map((call) => call[2].Response);

  // Kept before the spy is set; calling fetch inside the mock would otherwise call the mock
  // itself.
  const realFetch = fetch;
  // Only the deactivation gets the empty answer, with a null result but no error. Other requests
  // still reach the servers.
  const fetching = jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, request) =>
    String(request?.body).includes('DeleteLoyaltyCard')
      ? new Response('{"data":{"deleteLoyaltyCard":null}}', {
          headers: { 'content-type': 'application/json' },
        })
      : realFetch(address, request),
  );
  await press('Deactivate card');
  expect(await screen.findByText(/couldn’t deactivate/)).toBeTruthy();

  // The second attempt has to reach the servers and really deactivate the card.
  fetching.mockRestore();
  // The old card goes at once, and the new one is asked for until it comes.
  await servers.control('failure', { operation: 'GetLoyaltyCards', status: 500 });
  await press('Deactivate card');
  expect(await screen.findByTestId('card-deactivation-success-message')).toBeTruthy();
  expect(responses()).toEqual(['Failure', 'Successful']);
  expect(screen.queryByText(before, { includeHiddenElements: true })).toBeNull();
  // The number is read again until it differs. A missing element makes number() throw, which
  // waitFor also takes as a reason to retry.
  await waitFor(() => expect(number()).not.toBe(before));
});

it('knows a deactivated card although the answer got lost', async () => {
  await open();
  const number = () =>
    screen.getByTestId('loyalty-card-number', { includeHiddenElements: true }).props.children;
  await press('Lost or stolen card');
  const before = number();
  const realFetch = fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, request) => {
    // The request is answered first and the error thrown afterwards, so the servers have handled
    // the deactivation while the app sees a network failure.
    const answer = await realFetch(address, request);
    if (String(request?.body).includes('DeleteLoyaltyCard')) throw new TypeError('Network request failed');
    return answer;
  });
  await press('Deactivate card');
  expect(await screen.findByTestId('card-deactivation-success-message')).toBeTruthy();
  expect(number()).not.toBe(before);
});
