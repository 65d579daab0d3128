/*
 * Runs the scan tabs and the Redeem screen against miniature servers and checks both what the
 * guest sees and which operations were sent. The servers start once and are reset before each
 * test, so the counts from app.sent and the data of the guests start afresh. Several tests hold
 * back an answer or a pause on purpose, to look at the screen in a state that would otherwise pass
 * too quickly.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { findEnabled } from '#tests/findEnabled';
import { type Servers, startMiniatureServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { addEventListener } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import { ROUTES, routes } from '@/core/navigation/routes';
import * as general from '@/core/utils/general';
import noop from '@/core/utils/noop';
import { LoyaltyKelmCard } from './kelm-card/LoyaltyKelmCard';
import { Redeem } from './redeem/Redeem';
import { ScanRewards } from './ScanRewards';

let servers: Servers;
beforeAll(async () => {
  servers = await startMiniatureServers();
});
beforeEach(() => resetOrdering(servers));

/**
 * Passes a dismiss handler that does nothing, as these tests don't leave the tab.
 */
const RewardsTab = () => <ScanRewards onDismiss={noop} />;
const Tabs = () => (
  <>
    <RewardsTab />
    <LoyaltyKelmCard />
  </>
);

it('hides the code until a change of scan and pay has been read back, and announces it only once', async () => {
  const onLoaded = jest.fn();
  // Listens before the app is rendered, so that the announcement of the first code is counted too.
  const stopListening = addEventListener(AppEventName.QR_CODE_LOADED, onLoaded);
  const app = await renderWithOrdering({ servers, screens: { [ROUTES.SCAN]: RewardsTab } });
  await app.open(ROUTES.SCAN);
  const toggle = await screen.findByTestId('scan-and-pay-toggle');
  // Held before the press, so the reading that follows the change hangs until letGo is called and
  // the screen stays in its updating state.
  const letGo = await servers.hold({ operation: 'GetLoyaltyCardDetails' });
  // Opening the page has already read the card, so the test compares with this count instead of
  // expecting a fixed number.
  const readings = app.sent('GetLoyaltyCardDetails').length;
  await userEvent.press(toggle);

  // The card is read after the mutation has been answered. Waiting for that request makes the
  // missing code below meaningful; checked right after the press, it might be missing for another
  // reason.
  await waitFor(() => expect(app.sent('GetLoyaltyCardDetails').length).toBeGreaterThan(readings));
  expect(screen.queryByTestId('loyalty-qr-code')).toBeNull();
  await letGo();
  expect(await screen.findByText('Scan to earn and pay')).toBeTruthy();
  // Switching on sends a default method along, although the guest chose none in this test.
  expect(app.sent('SetLoyaltyScanAndPay')).toMatchObject([
    { scanAndPay: true, defaultPaymentMethodId: 'robin-visa' },
  ]);
  expect(screen.queryByText('QR Code String:')).toBeNull();
  // The code was drawn before the change and again after it, yet the event must not be repeated.
  expect(onLoaded).toHaveBeenCalledTimes(1);
  stopListening();
});

it('takes a card that is chosen for one reload for that reload only', async () => {
  const app = await renderWithOrdering({ servers, screens: { [ROUTES.SCAN]: LoyaltyKelmCard } });
  await app.open(ROUTES.SCAN);
  await userEvent.press(await screen.findByTestId('payment-options-display-toggle'));
  await userEvent.press(screen.getByText('MASTERCARD'));
  await userEvent.press(await findEnabled(() => screen.findByTestId('scan-reload-kelm-card')));
  // The chosen card has to appear in the reload itself, in place of the guest's usual one.
  await waitFor(() =>
    expect(app.sent('PrepaidsReload')).toMatchObject([{ input: { fdAccountId: 'robin-mastercard' } }]),
  );
  // This would save it as the guest's default.
  expect(app.sent('UpdateMe')).toEqual([]);
});

// Both tabs are rendered together, so one guest shows the two empty states side by side.
it('gives a guest without methods and KelmCard their code, and the way to both', async () => {
  const app = await renderWithOrdering({
    servers,
    email: 'camille@example.com',
    screens: { [ROUTES.SCAN]: Tabs },
  });
  await app.open(ROUTES.SCAN);
  expect(await screen.findByTestId('button-add-new-payment-method')).toBeTruthy();
  expect(await screen.findByTestId('loyalty-qr-code')).toBeTruthy();
  expect(screen.getByText('Get a KelmCard')).toBeTruthy();
  // One pattern covers three ids, so the check fails if the switch, the barcode or the reload
  // button is present.
  expect(screen.queryByTestId(/^(scan-and-pay-toggle|kelm-card-barcode|scan-reload-kelm-card)$/)).toBeNull();
});

it('reloads once when the servers answer between the two halves of a double tap', async () => {
  const app = await renderWithOrdering({ servers, screens: { [ROUTES.SCAN]: LoyaltyKelmCard } });
  await app.open(ROUTES.SCAN);
  const findReload = () => findEnabled(() => screen.findByTestId('scan-reload-kelm-card'));
  // A promise runs its executor at once, so endRest is the real resolver before anything below
  // uses it.
  let endRest = () => {};
  const rest = new Promise<void>((resolve) => {
    endRest = resolve;
  });
  // Pauses now last until endRest is called, which lets the test place the second tap inside the
  // rest that follows a reload.
  const pause = jest.spyOn(general, 'pause').mockReturnValue(rest);
  await userEvent.press(await findReload());
  // The new balance proves that the servers have answered, so the next press comes after the
  // answer but before the end of the rest.
  await screen.findByText('$35.00');
  await userEvent.press(screen.getByTestId('scan-reload-kelm-card'));
  // Restored before the rest ends, so any later pause is a real one.
  pause.mockRestore();
  await act(endRest);
  // An enabled button shows that the rest is over. Counting sooner could miss a second reload that
  // was still to be sent.
  await findReload();
  expect(app.sent('PrepaidsReload')).toHaveLength(1);
});

it('offers the rewards for the counter after all when the guest’s loyalty record failed at first', async () => {
  // Set before the app starts, so that the first reading of the loyalty record is the one that
  // fails.
  await servers.control('failure', { operation: 'LoyaltyUser', code: 'INTERNAL_SERVER_ERROR' });
  const app = await renderWithOrdering({ servers, screens: { [routes.redeem]: Redeem } });
  await app.open(routes.redeem);
  await userEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  expect(await screen.findByRole('button', { name: 'Add Doughnuts and cookies' })).toBeEnabled();
});

it('puts a personalised reward on the counter’s list, and asks for a restaurant only with its code', async () => {
  // Starts without a restaurant: adding to the list must work like that, and the question comes
  // after "Get my code".
  const app = await renderWithOrdering({ servers, storeNumber: null, screens: { [routes.redeem]: Redeem } });
  await app.open(routes.redeem);
  await userEvent.press(await screen.findByRole('button', { name: 'Add Your birthday doughnut' }));
  expect(await screen.findByTestId('counter-list')).toHaveTextContent(/Your birthday doughnut/);
  await userEvent.press(screen.getByRole('button', { name: 'Get my code' }));
  expect(await screen.findByRole('button', { name: 'Choose a restaurant' })).toBeTruthy();
});
