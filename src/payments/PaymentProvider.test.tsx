/*
 * Tests PaymentProvider in a running app against miniature servers: the checkout choice, stored
 * details, reloads, merges, lost answers and an issuer's extra step. Reader copies the contexts
 * into module variables after each render, so a test can call their methods and read their state
 * from outside. A test opens the app, signs a guest in where it needs one, and wraps its calls in
 * act so that the variables are up to date when it checks them. Each test has its own servers, so
 * moved balances and deleted cards don't reach the next.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { findEnabled } from '#tests/findEnabled';
import { type Servers, startMiniatureServers } from '#tests/miniatureServers';
import { renderWithIdentity } from '#tests/renderWithIdentity';
import { settings } from '@/core/config/settings';
import { ROUTES } from '@/core/navigation/routes';
import { addSignOutTask } from '@/core/storage/signOutTasks';
import { StorageKeys } from '@/core/storage/storageKeys';
import WebLocalStorage from '@/core/storage/webLocalStorage';
import type { AuthContextValue } from '@/identity/authContext';
import { deviceStore } from '@/platform/storage/deviceStore';
import { UIProvider } from '@/ui/ui-helpers/UIProvider';
import { TransferBalanceDialog } from './components/gift-cards/TransferBalanceModal';
import { usePrepaidsMerge } from './hooks/prepaids';
import { usePrepaidsPaymentMethods } from './hooks/usePrepaidsPaymentMethods';
import { testCardPaymentState } from './model/cards/cardForm';
import { findMethod, getMethodId } from './model/paymentMethod';
import { getStoredPrepaidCard } from './model/storedPrepaidCard';
import { ThreeDSChallengeError } from './model/threeDS';
import { PaymentProvider } from './PaymentProvider';
import { type PaymentContextValue, usePaymentContext } from './paymentContext';

let servers: Servers;
let auth: AuthContextValue;
/**
 * Replaced after each render of Reader, so state has to be read from it anew after an act; an
 * object kept from before still shows the old state.
 */
let payments: PaymentContextValue;

let merge: ReturnType<typeof usePrepaidsMerge>;

/**
 * Has to be inside PaymentProvider, since it reads the payment context. It draws nothing.
 */
function Reader() {
  const value = usePaymentContext();
  const mergeValue = usePrepaidsMerge({ destinationFdAccountId: 'robin-kelm-card' });
  usePrepaidsPaymentMethods();
  // Has no dependency list, so that it runs after each render and the variables don't fall behind.
  useEffect(() => {
    merge = mergeValue;
    payments = value;
  });
  return null;
}

/**
 * The provider gets the real dialog, so the transfer tests can go through its fields and buttons.
 */
const Home = () => (
  <UIProvider>
    <PaymentProvider TransferBalanceDialog={TransferBalanceDialog}>
      <Reader />
    </PaymentProvider>
  </UIProvider>
);

/**
 * Can be called again within a test. The second app then meets the same servers and whatever the
 * first one left on the device.
 */
const openApp = () =>
  renderWithIdentity({
    servers,
    screens: { [ROUTES.HOME]: Home },
    onAuth: (value) => {
      auth = value;
    },
  });

/**
 * Goes through the real sign-in: it asks for a code, takes it from the servers' outbox and enters
 * it.
 */
async function signIn(email = 'robin@example.com') {
  await act(() => auth.signIn({ email, navigateOnSuccess: false }));
  // Relies on the first message being the code just asked for, also when a second guest signs in
  // within the same test.
  const [{ code = '' }] = await servers.readOutbox();
  await act(() => auth.validateOtpCode({ otpCode: code }));
  // Waits for the payment processor to be known, so that a test doesn't go on before the payment
  // side has caught up with the sign-in.
  await waitFor(() => expect(payments.paymentProcessor).toBe('FIRSTDATA'));
}

// The servers' addresses are known only once they have started, so the card vault's address is set
// after that.
beforeEach(async () => {
  servers = await startMiniatureServers();
  settings.config.urls = { firstData: `${servers.addresses.services}/card-vault` };
});

// Signing out comes first, while the servers can still answer it.
afterEach(async () => {
  await act(() => auth.signOut());
  await servers.stop();
});

// Looks twice: right after the sign-out, and again when another guest, who has no cards, has
// signed in. The checks before the sign-out make sure that there was something to leave behind.
it('leaves nothing of one guest to the next', async () => {
  await openApp();
  await signIn();
  await act(() => {
    payments.setCheckoutPaymentMethodId('robin-mastercard');
    payments.storePaymentDetails({ accountIdentifier: 'robin-mastercard' });
  });
  expect(payments.checkoutPaymentMethod?.credit?.alias).toBe('4444');
  expect(getStoredPrepaidCard()).not.toBeNull();

  await act(() => auth.signOut());
  expect(payments.paymentMethods).toEqual([]);
  await signIn('camille@example.com');
  expect([payments.paymentMethods, payments.checkoutPaymentMethodId, payments.paymentDetails]).toEqual([
    [],
    '',
    {},
  ]);
  expect(getStoredPrepaidCard()).toBeNull();
});

// Makes an account read and a sign-out overlap. The answer is held back until both are under way,
// and it must not put the prepaid card back into storage.
it('stores nothing of an answer that comes while its guest is signing out', async () => {
  await openApp();
  await signIn();
  const answer = await servers.hold({ operation: 'UserAccounts' });
  let started: Promise<void>[] = [];
  // A function, because the array is filled only later. It gives the sign-out the very read that
  // is still waiting for its answer.
  addSignOutTask(() => started[0]);
  // Both calls start without being awaited, since the read can't end before the answer is released
  // below.
  await act(async () => {
    started = [payments.getPaymentMethods(), auth.signOut()];
  });
  await act(() => Promise.all([answer(), ...started]));
  expect(getStoredPrepaidCard()).toBeNull();
});

// Nobody signs in here, so the details have to come back from the device. Clearing them has to
// outlast a restart as well.
it('keeps a deferred payment over a restart, out of the plain store', async () => {
  let app = await openApp();
  const restart = async () => {
    await app.unmount();
    app = await openApp();
  };
  await act(() => payments.storePaymentDetails({ fdNonce: 'nonce' }));
  await restart();
  expect(payments.paymentDetails).toEqual({ fdNonce: 'nonce' });
  // The details came back after the restart although the plain store has no such key, so they are
  // kept elsewhere.
  expect(await deviceStore.getAllKeys()).not.toContain(StorageKeys.PAYMENT);

  await act(() => payments.clearPaymentDetails());
  await restart();
  expect(payments.paymentDetails).toEqual({});
});

it('keeps the checkout choice through a reload, and drops it with its card', async () => {
  await openApp();
  await signIn();
  // These functions are taken out once and called after several changes of state. The last check
  // of the test makes sure that a render doesn't replace reloadPrepaidCard.
  const { reloadPrepaidCard, deletePaymentMethod, setCheckoutPaymentMethodId } = payments;
  await act(() => setCheckoutPaymentMethodId('robin-mastercard'));
  const reload = { fundValue: 500, fdAccountId: 'robin-visa', prepaidFdAccountId: 'robin-kelm-card' };
  // Amounts are in cents. The prepaid card starts with 2500, and 2500 + 500 = 3000.
  expect(await act(() => reloadPrepaidCard(reload))).toBe(3000);
  expect(payments.getPrepaidPaymentMethod()?.prepaid?.currentBalance).toBe(3000);
  expect(payments.checkoutPaymentMethodId).toBe('robin-mastercard');

  // With the chosen card gone, the choice falls back to a card that is still in the list.
  await act(() => deletePaymentMethod({ accountIdentifier: 'robin-mastercard' }));
  expect(payments.paymentMethods.map(getMethodId)).toEqual(['robin-kelm-card', 'robin-visa']);
  expect(payments.checkoutPaymentMethodId).toBe('robin-visa');
  expect(payments.reloadPrepaidCard).toBe(reloadPrepaidCard);
});

it('keeps a choice that the guest makes while the accounts are being read again', async () => {
  await openApp();
  await signIn();
  // The choice is made after the read has started and before it ends. The result of the read must
  // not put the default card in its place.
  await act(async () => {
    const reading = payments.getPaymentMethods();
    payments.setCheckoutPaymentMethodId('robin-mastercard');
    await reading;
  });
  expect(payments.checkoutPaymentMethodId).toBe('robin-mastercard');
});

// A card that isn't in the list may be a new one, so the choice stands. The prepaid card is in the
// list but can't pay for its own reload, so another card replaces it.
it.each([
  ['keeps a choice for reloads that isn’t in the list', 'a-new-card', 'a-new-card'],
  ['takes the first card in place of one that may not pay for reloads', 'robin-kelm-card', 'robin-visa'],
])('%s', async (_, choice, kept) => {
  await openApp();
  await signIn();
  await act(() => payments.setPrepaidReloadPaymentMethodId(choice));
  expect(payments.prepaidReloadPaymentMethodId).toBe(kept);
});

it('doesn’t repeat an unanswered reload that the balance on the screen lacks, also much later', async () => {
  await openApp();
  await signIn();
  // Leaves the trace of a reload of 500 that was sent ten minutes ago and never answered.
  WebLocalStorage.setItem(StorageKeys.SENT_RELOAD, { sentAt: Date.now() - 10 * 60_000, amount: 500 });
  const reload = { fundValue: 500, fdAccountId: 'robin-visa', prepaidFdAccountId: 'robin-kelm-card' };
  // The screen shows 2000 while the servers have 2500. The difference is the 500 that were sent,
  // so the reload counts as done and nothing is charged.
  expect(await act(() => payments.reloadPrepaidCard({ ...reload, prepaidBalance: 2000 }))).toBe(2500);
  // Now the screen agrees with the servers, so this is a new reload: 2500 + 500 = 3000. Had the
  // call before it charged the card, the result would be 3500.
  expect(await act(() => payments.reloadPrepaidCard({ ...reload, prepaidBalance: 2500 }))).toBe(3000);
});

/** Opens the dialog for another card's balance, up to its last button. */
async function reviewTransfer() {
  await openApp();
  await signIn();
  await act(() => payments.openTransferBalanceDialog());
  await userEvent.paste(await screen.findByTestId('transfer-card-number'), '6006 0000 0000 0021');
  await userEvent.press(screen.getByTestId('transfer-review'));
  // The button may be pressed only when the other card's balance has been looked up, so this waits
  // until it is enabled.
  return findEnabled(() => screen.findByTestId('transfer-confirm'));
}

// The other card holds 1000, so 2500 + 1000 = 3500. The guest didn't choose a card for checkout;
// the dialog does that.
it('merges a card in its dialog, and pays with the KelmCard from then on', async () => {
  await userEvent.press(await reviewTransfer());
  await userEvent.press(await screen.findByTestId('close-now'));
  expect(screen.queryByTestId('close-now')).toBeNull();
  expect(payments.checkoutPaymentMethod?.prepaid?.currentBalance).toBe(3500);
});

it('merges the card whose balance was looked up, though another number was typed meanwhile', async () => {
  await openApp();
  await signIn();
  await act(() => payments.openTransferBalanceDialog());
  const field = await screen.findByTestId('transfer-card-number');
  await userEvent.paste(field, '6006 0000 0000 0021');
  // Holds back the balance, so that the number in the field can change between the question and
  // its answer.
  const answer = await servers.hold({ operation: 'GetPrepaidsBalance' });
  await userEvent.press(screen.getByTestId('transfer-review'));
  await fireEvent.changeText(field, '6006 0000 0000 0039');
  await answer();
  await userEvent.press(await findEnabled(() => screen.findByTestId('transfer-confirm')));
  await screen.findByTestId('close-now');
  // The first number's 1000 has been added to the 2500, whatever the field said at the end.
  expect(payments.checkoutPaymentMethod?.prepaid?.currentBalance).toBe(3500);
});

it('shows that the balance has moved when a guest tries again after a lost connection', async () => {
  const confirm = await reviewTransfer();
  const send = globalThis.fetch;
  // Each request reaches the servers and is carried out, but its answer is replaced by a network
  // error. The merge therefore happens without the app hearing of it.
  globalThis.fetch = (...request) => send(...request).then(() => Promise.reject(new TypeError('Lost')));
  await userEvent.press(confirm);
  // The dialog returns to its review button when it gives up on an answer. The long timeout leaves
  // room for that.
  const review = await screen.findByTestId('transfer-review', {}, { timeout: 20_000 });
  // The connection has to be back before the second press, or the guest couldn't learn that the
  // balance has moved.
  globalThis.fetch = send;
  await userEvent.press(review);
  await screen.findByTestId('close-now');
  expect(screen.getByText(/\$35\.00/)).toBeOnTheScreen();
});

// This merge goes through the hook instead of the dialog. The hook knows the new balance at once,
// the provider's list follows a little later, and the checkout choice stays where it was.
it('shows a merge made beside it, and keeps the checkout choice', async () => {
  await openApp();
  await signIn();
  await act(() => merge.mergePrepaids({ sourceCardNumber: '6006 0000 0000 0021' }));
  expect(merge.destinationAccountBalance).toBe(3500);
  await waitFor(() => expect(payments.getPrepaidPaymentMethod()?.prepaid?.currentBalance).toBe(3500));
  expect(payments.checkoutPaymentMethodId).toBe('robin-visa');
});

/** The next such request is carried out, and its answer never arrives. */
function loseAnswer(operation: string) {
  const send = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    const answer = await send(...request);
    // The request is known by the operation name in its body. Other requests pass through unharmed
    // and leave the trap in place.
    if (!String(request[1]?.body).includes(`"operationName":"${operation}"`)) return answer;
    // Put back before the error is thrown, so that one answer is lost and the reads that follow
    // get through.
    globalThis.fetch = send;
    throw new TypeError('Lost');
  };
}

// Goes through adding, deleting and merging in turn. In each case the servers do the work, the
// answer is lost, and the provider has to find out from a new read what happened.
it('learns from the accounts what an unanswered request has done', async () => {
  await openApp();
  await signIn();
  const typed = { cardNumber: '5105105105105100', cardType: 'MASTERCARD', expiry: '12/45' } as const;
  const card = payments.transformPaymentValues({ paymentValues: { ...testCardPaymentState(), ...typed } });
  loseAnswer('AddCreditAccount');
  // The id can't come from the lost answer, so it has to be found among the accounts.
  const id = await act(() => payments.addPaymentMethod(card));
  expect(findMethod(payments.paymentMethods, id)?.credit?.alias).toBe('5100');

  loseAnswer('DeleteAccount');
  await act(() => payments.deletePaymentMethod({ accountIdentifier: id }));
  // The card is gone, which is what the guest wanted, so no error is shown.
  expect(screen.queryByTestId('error-dialog-confirm-btn')).toBeNull();
  expect(findMethod(payments.paymentMethods, id)).toBeUndefined();

  // As a list shows it that was read before the card was removed on another phone.
  await act(() => payments.deletePaymentMethod({ accountIdentifier: id }));
  // Deleting a card that no longer exists ends quietly too, as the accounts can be read and don't
  // contain it.
  expect(screen.queryByTestId('error-dialog-confirm-btn')).toBeNull();

  loseAnswer('PrepaidsMerge');
  // A failing read of the accounts comes on top of the lost answer, and the merge still has to
  // arrive at 3500.
  await servers.control('failure', { operation: 'UserAccounts', status: 503 });
  const merge = { destinationFdAccountId: 'robin-kelm-card', sourceCardNumber: '6006 0000 0000 0021' };
  expect(await act(() => payments.mergePrepaidCardBalances(merge))).toMatchObject({ currentBalance: 3500 });
  // The first merge has emptied the card, so a second one must fail and not pass for the earlier
  // success.
  await act(() => expect(payments.mergePrepaidCardBalances(merge)).rejects.toThrow('The card is empty'));
});

// The counterpart of the test before: here an error has to be shown, first because the card is
// still in the list, then because the list can't be read.
it('says that a card couldn’t be removed if it is still there, or nobody can tell', async () => {
  await openApp();
  await signIn();
  await servers.control('failure', { operation: 'DeleteAccount', code: 'PAYMENTS_ERROR' });
  await act(() => payments.deletePaymentMethod({ accountIdentifier: 'robin-visa' }));
  // Confirming closes the first dialog, so that the check at the end can only find a second one.
  await userEvent.press(await screen.findByTestId('error-dialog-confirm-btn'));
  expect(findMethod(payments.paymentMethods, 'robin-visa')).toBeDefined();

  // Fails often enough to outlast repeated reads, so it stays unknown whether the card exists.
  await servers.control('failure', { operation: 'UserAccounts', status: 503, times: 9 });
  await act(() => payments.deletePaymentMethod({ accountIdentifier: 'removed-elsewhere' }));
  expect(screen.getByTestId('error-dialog-confirm-btn')).toBeOnTheScreen();
});

/**
 * Stores a card for the guest who is signed in and gives its id. The typed values replace those of
 * the test card's form.
 */
const storeCard = () => {
  const typed = { cardNumber: '5105105105105100', cardType: 'MASTERCARD', expiry: '12/45' } as const;
  const card = payments.transformPaymentValues({ paymentValues: { ...testCardPaymentState(), ...typed } });
  return act(() => payments.addPaymentMethod(card));
};

it('makes the first card that a guest stores their default', async () => {
  await openApp();
  await signIn('camille@example.com');
  const id = await storeCard();
  // The default is kept in the guest's details, which can change later than the list of cards,
  // hence the wait.
  await waitFor(() => expect(auth.user?.details.defaultAccountIdentifier).toBe(id));
  expect(payments.checkoutPaymentMethodId).toBe(id);
});

it('leaves what the guest has chosen for this order, when a card becomes their default', async () => {
  await openApp();
  await signIn();
  // With this card gone the guest has no default left, so the card stored below takes its place.
  await act(() => payments.deletePaymentMethod({ accountIdentifier: 'robin-visa' }));
  await act(() => payments.setCheckoutPaymentMethodId('robin-kelm-card'));
  const id = await storeCard();
  await waitFor(() => expect(auth.user?.details.defaultAccountIdentifier).toBe(id));
  // The new default must not replace a card that the guest has picked by hand.
  expect(payments.checkoutPaymentMethodId).toBe('robin-kelm-card');
});

it('makes a KelmCard the default of a guest who has only that', async () => {
  await openApp();
  await signIn('camille@example.com');
  // This guest has no prepaid card yet, so there is no account to name as the destination. The
  // merge creates one with the 1000 of the other card.
  const merge = { destinationFdAccountId: '', sourceCardNumber: '6006 0000 0000 0021' };
  await act(() => payments.mergePrepaidCardBalances(merge));
  // The new card becomes the checkout choice by way of a fresh read of the accounts, without the
  // guest choosing it.
  await act(() => payments.getPaymentMethods());
  expect(payments.checkoutPaymentMethod?.prepaid?.currentBalance).toBe(1000);
});

it('holds the step that an issuer asks for, and its answer beyond it', async () => {
  await openApp();
  await signIn();
  // This card number makes the servers ask for the issuer's challenge, so adding the card is
  // refused with an error of its own kind.
  const paymentValues = { ...testCardPaymentState(), cardNumber: '4000000000000051', expiry: '12/45' };
  const card = payments.transformPaymentValues({ paymentValues });
  await act(() => expect(payments.addPaymentMethod(card)).rejects.toThrow(ThreeDSChallengeError));
  // The two flows exclude each other: a challenge is under way, and the method flow isn't.
  expect([payments.threeDS.isChallengeRequest(), payments.threeDS.isThreeDSMethodFlow()]).toEqual([
    true,
    false,
  ]);

  // The answer is stored first and the flow cleaned after it. Cleaning resets the active flow and
  // the issuer's address, but has to leave the answer for whoever sends the card again.
  await act(() => {
    payments.threeDS.setThreeDSChallengeTokenResponse('answer');
    payments.cleanThreeDSFlow();
  });
  expect(payments.threeDS).toMatchObject({
    activeFlow: null,
    acsUrl: null,
    threeDSChallengeTokenResponse: 'answer',
  });
});
