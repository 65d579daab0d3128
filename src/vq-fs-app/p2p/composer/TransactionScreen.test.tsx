/*
 * Drives the transaction screen as a guest would, by pressing labelled controls, and checks what
 * is shown and what is posted. Each test first calls `open`, which sets up the common answers of
 * the fake API and renders the screen at one of three routes; further answers are added by the
 * test before the step that needs them. The timers are fake, so delays pass only when a test lets
 * them.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { passTime } from '#tests/passTime';
import { deviceStore } from '@/platform/storage/deviceStore';
import { accountTable, cad } from '../../api/table/banking/accounts';
import { type FoundProfile, p2pTable } from '../../api/table/banking/p2p';
import { requestTable } from '../../api/table/endpoint';
import { getCopy } from '../../copy/copy';
import { fakeApi, refusal } from '../../testing/fakeApi';
import { everydayAccount, profileOf, signedIn, transferOf } from '../../testing/p2pFixtures';
import { moveOn, press, waitForOutcome } from '../../testing/p2pSteps';
import { renderInFs } from '../../testing/renderInFs';
import { TransactionScreen } from './TransactionScreen';

// The address book exists but access is refused, so the people offered come from the faked answers
// and not from a device's contacts.
jest.mock('@/platform/address-book/addressBook', () => ({
  isAddressBookAvailable: async () => true,
  requestAddressBookAccess: async () => false,
}));

beforeEach(async () => {
  jest.useFakeTimers();
  // Keeps what one test stored on the device from reaching the next.
  await deviceStore.clear();
});
afterEach(() => jest.useRealTimers());

/**
 * `options` is spread last, so a test can override the signed-in defaults, such as the language.
 */
async function open(route: 'send' | 'request' | 'splitTheBill', options = {}) {
  const answer = fakeApi();
  answer(accountTable.getDepositAccount, () => everydayAccount);
  // The recent people arrive in two steps, first the IDs and then their profiles. That is why Ann
  // and Bob can be picked without a search.
  answer(p2pTable.getRecentTransactors, () => ({ kelmpayIds: ['id-ann', 'id-bob'] }));
  answer(p2pTable.getUsersProfileById, () => [profileOf('ann'), profileOf('bob')]);
  const app = await renderInFs(
    { [route]: TransactionScreen },
    { ...signedIn, flags: { 'split-bill': true }, ...options },
  );
  return { answer, ...app };
}

/**
 * Keys whose accessible name differs from the character. "Virgule" is the French decimal key, and
 * "-" is this suite's shorthand for Delete.
 */
const KEY_NAMES: Record<string, string> = { '.': 'Decimal point', ',': 'Virgule', '-': 'Delete' };

/**
 * One press after the other, since each key works on what the previous ones left.
 */
async function type(keys: string) {
  for (const key of keys) await press(KEY_NAMES[key] ?? key);
}

async function enterAmount(keys: string) {
  await press(/Select an amount/);
  await type(keys);
  await moveOn('Continue');
}

const search = (text: string) => fireEvent.changeText(screen.getByLabelText('Search people'), text);
const confirmButton = () => screen.getByRole('button', { name: 'Confirm' });

/** Without "Back" and "Confirm". */
const countControls = () =>
  (['button', 'tab'] as const).flatMap((role) => screen.queryAllByRole(role, { disabled: false })).length - 2;

describe('sending and asking', () => {
  test('in French, a failed send keeps what was entered, and goes through at the next try', async () => {
    const { answer, currentRoute } = await open('send', { language: 'fr' });
    // Only the first post is refused; the second falls through to the answer that succeeds.
    const posted = answer(p2pTable.postTransaction, () => {}).mockRejectedValueOnce(refusal(422));
    await press(/Entrez un montant/);
    await type('12,5');
    await moveOn('Continuer');
    // An amount alone isn't enough: the button waits for a recipient.
    expect(screen.getByRole('button', { name: 'Terminé' })).toBeDisabled();
    await press(/@bob/, 'radio');
    await press('Terminé');

    await moveOn('Confirmer');
    expect(screen.getByText('**** 4817')).toBeOnTheScreen();
    await press('Envoyer 12,50 $');
    await waitForOutcome();
    expect(screen.getByText('Nous n’avons pas pu traiter cette transaction KelmPay.')).toBeOnTheScreen();

    // Neither the amount nor the recipient is entered again, which shows that both outlived the
    // failure.
    await moveOn('Confirmer');
    await press('Envoyer 12,50 $');
    await waitForOutcome();
    // "12,5" has become 1250 cents: the comma is read as a decimal sign and the missing digit as a
    // zero.
    expect(posted.mock.lastCall?.[0]).toEqual({ amount: cad(1250), memo: '', recipients: ['id-bob'] });
    expect(currentRoute()?.name).toBe('home');
  });

  test('a send whose answer is lost is not called a failure, and can be changed only once it is one', async () => {
    const { answer } = await open('send');
    // A timeout of the gateway leaves open whether the money was sent, so the app has to ask what
    // became of the request.
    answer(p2pTable.postTransaction, () => Promise.reject(refusal(504)));
    const resolved = answer(requestTable.resolveRequest, () => ({ carriedOut: false }));
    // The first question about the outcome fails as well, which leaves the send in doubt. The
    // second is answered with `carriedOut: false`, which makes it a plain failure.
    resolved.mockRejectedValueOnce(refusal(503));
    await enterAmount('5');
    await press(/@ann/, 'radio');
    await press('Done');
    await moveOn('Confirm');
    await press('Send $5.00');
    await waitForOutcome();
    expect(screen.getByText(/We couldn’t tell whether this went through/)).toBeOnTheScreen();
    // In doubt, the amount, recipient, message and type are locked. A changed transfer could
    // otherwise go out beside one that had already arrived.
    expect(countControls()).toBe(0);

    await moveOn('Confirm');
    await press('Send $5.00');
    await waitForOutcome();
    expect(screen.queryByText(/We couldn’t tell whether this went through/)).toBeNull();
    // Three tabs for the type, the three tiles, and the button that removes the recipient.
    expect(countControls()).toBe(7);
  });

  test('a press on Confirm while the money is under way does not hide the outcome', async () => {
    const { answer, currentRoute } = await open('send');
    // Replaced by the promise's `resolve` once the request is made, so that the test decides when
    // the answer comes.
    let arrive = () => {};
    answer(
      p2pTable.postTransaction,
      () =>
        new Promise<void>((resolve) => {
          arrive = resolve;
        }),
    );
    await enterAmount('5');
    await press(/@ann/, 'radio');
    await press('Done');
    await moveOn('Confirm');
    await press('Send $5.00');
    // Pressed while the first send is still waiting for its answer.
    await moveOn('Confirm');
    await act(async () => arrive());
    await waitForOutcome();
    expect(currentRoute()?.name).toBe('home');
  });

  test('nothing is not an amount', async () => {
    await open('request');
    // Comes to zero cents, so the sheet for the amount stays open with its message.
    await enterAmount('.00');
    expect(screen.getByText(/You don't have enough funds/)).toBeOnTheScreen();
    expect(screen.getByText('Enter Amount')).toBeOnTheScreen();
  });

  test('a late reply for an earlier text offers nobody, and a suggested member is asked as a member', async () => {
    const { answer } = await open('request');
    // Collects one `resolve` for each search, in the order in which the searches were sent.
    const replies: ((found: FoundProfile[]) => void)[] = [];
    answer(p2pTable.postProfiles, () => new Promise((resolve) => replies.push(resolve)));
    const posted = answer(p2pTable.postRequest, () => {});
    await enterAmount('8');
    for (const text of ['sa', 'sam', 'samira']) {
      await search(text);
      // The search waits for a pause of 500 ms. "sa" is replaced after 499 ms and never sent,
      // while "sam" and "samira" each get their full pause, hence two replies.
      await passTime(text === 'sa' ? 499 : 500);
    }
    expect(replies).toHaveLength(2);
    // The later search is answered first. When the reply for "sam" then arrives, it must not add
    // to or replace the result for "samira".
    await act(async () => replies[1]([{ ...profileOf('samira'), referenceId: '0' }]));
    await act(async () => replies[0]([{ ...profileOf('sam'), referenceId: '0' }]));
    expect(screen.getAllByRole('radio')).toHaveLength(1);

    await press(/@samira/, 'radio');
    await press('Done');
    await moveOn('Confirm');
    expect(screen.getByText('Requests expire after 30 days')).toBeOnTheScreen();
    await press('Request $8.00');
    // The search gave a reference of "0", but the request must go to the member's own ID.
    expect(posted.mock.lastCall?.[0]).toMatchObject({ recipient: 'id-samira' });
  });

  test('only a Canadian number can be invited', async () => {
    await open('send');
    await press(/Select a recipient/);
    // Has ten digits like the number below, but 212 is not a Canadian area code.
    await search('2125550100');
    expect(screen.getByText('Not a Canadian Number')).toBeOnTheScreen();
    expect(screen.queryByRole('radio')).toBeNull();
    await search('7055550190');
    expect(screen.getByRole('radio', { name: '(705) 555-0190' })).toBeOnTheScreen();
  });
});

describe('splitting a bill', () => {
  // Finds the field by part of its label, as a pattern.
  const shareOf = (name: string) => screen.getByLabelText(new RegExp(`Share of ${name}`));

  // Leads to the page of shares with a total of $10.00 and three participants: the user, Ann and
  // Bob. No share is set yet.
  async function reachShares() {
    const app = await open('splitTheBill');
    await press(/Allocations/);
    await type('10');
    await moveOn('Next');
    for (const name of [/@me/, /@ann/, /@bob/]) await press(name, 'checkbox');
    await moveOn('Next');
    return app;
  }

  async function allocateEvenly() {
    await press('Distribute Evenly');
    await press('Confirm');
  }

  test('requests that may have been sent can only be sent again as they are', async () => {
    const { answer } = await reachShares();
    answer(p2pTable.postRequest, () => Promise.reject(refusal(504)));
    // With both the post and the question about it failing, the outcome stays unknown, and the
    // split is locked just like a single send.
    answer(requestTable.resolveRequest, () => Promise.reject(refusal(503)));
    await allocateEvenly();
    await moveOn('Confirm');
    await press('Send Requests');
    await waitForOutcome();
    expect(countControls()).toBe(0);
  });

  test('shares stop at the total, and only others who have one are asked', async () => {
    const { answer } = await reachShares();
    const posted = answer(p2pTable.postRequest, () => {});
    await fireEvent.changeText(shareOf('Robin'), '6');
    await fireEvent.changeText(shareOf('bob'), '7');
    // Of the total of 10, the first share takes 6, so the 7 typed for Bob is cut to the 4 that are
    // left.
    expect(shareOf('bob')).toHaveDisplayValue('4');
    await press('Confirm');

    await moveOn('Confirm');
    expect(screen.getByText('-$6.00')).toBeOnTheScreen();
    await press('Send Requests');
    // Ann has no share and the user's own 6 is owed to nobody, so a single request for 400 cents
    // goes out.
    expect(posted.mock.lastCall?.[0]).toEqual([{ amount: cad(400), memo: '', recipient: 'id-bob' }]);
  });

  // One case types a further digit, the other presses Delete twice. Either way the shares no
  // longer add up to the total.
  test.each(['5', '--'])('after a change of the total (%s) nothing can be confirmed', async (keys) => {
    await reachShares();
    await allocateEvenly();
    expect(confirmButton()).toBeEnabled();
    await press(/Total Bill/);
    await type(keys);
    await press('Close');
    expect(confirmButton()).toBeDisabled();
  });

  test('the shares last until other people are confirmed', async () => {
    await reachShares();
    await allocateEvenly();
    await press(/Split Participants \(3\)/);
    // Unticks Bob, but closing the sheet drops the change: the next step still finds three
    // participants.
    await press(/@bob/, 'checkbox');
    await press('Close');

    await press(/Split Participants \(3\)/);
    await moveOn('Next');
    // $10.00 among three is 3.33 each with one cent over. That cent goes to this share, and 3.34 +
    // 3.33 + 3.33 makes 10.00 again.
    expect(shareOf('Robin')).toHaveDisplayValue('3.34');

    await moveOn('Back');
    await press(/@bob/, 'checkbox');
    // This time the choice is confirmed with "Next", so the old shares are dropped and the whole
    // bill remains to be allocated.
    await press('Next');
    expect(confirmButton()).toBeDisabled();
    await passTime(400);
    expect(screen.getByText('$10.00 Remaining')).toBeOnTheScreen();
  });

  test('a purchase, also from a later page, gives the total and a message, which can be rewritten', async () => {
    const { answer } = await open('splitTheBill');
    // Spending has a negative amount; the bill's total is to be the positive $24.07.
    const purchase = transferOf({ type: 'spend', description: 'Coffee Shop', amount: cad(-2407) });
    const requests = ['newer', 'older'].map((transactionId) => transferOf({ transactionId }));
    // The first page has two transfers that aren't purchases. The page after "newer" repeats
    // "older" and adds the purchase.
    answer(p2pTable.getActivities, (_, path) =>
      path.includes('Key=newer') ? [requests[1], purchase] : requests,
    );
    await press(/Total Bill/);
    await press('Everyday Account', 'tab');
    await passTime(1);
    // A first page without purchases doesn't prove that there are none, so the list must not say
    // so while earlier pages can be loaded.
    expect(screen.queryByText(/no recent purchases/)).toBeNull();
    await press('Show earlier purchases');
    // The repeated transfer isn't offered; the purchase is the one choice.
    expect(screen.getAllByRole('radio')).toHaveLength(1);
    await press(/Coffee Shop/, 'radio');
    await press('Close');
    expect(screen.getByRole('button', { name: /Total Bill.*\$24\.07/ })).toBeOnTheScreen();

    await press(/Coffee Shop on March 3rd, 2026/);
    await fireEvent.changeText(screen.getByLabelText('Message'), 'My treat');
    await press('Done');
    // Switching the type and back must not bring back the message that the purchase had filled in.
    await press('Send', 'tab');
    await press('Split the Bill', 'tab');
    expect(screen.getByText('My treat')).toBeOnTheScreen();
  });
});

test('a send to somebody without an account says what becomes of the money', async () => {
  await open('send');
  await enterAmount('5');
  await search('new@example.com');
  // Gives the search time to run, so that the address is known to belong to no member before it is
  // picked.
  await passTime(1000);
  await press(/new@example.com/, 'radio');
  await press('Done');
  await moveOn('Confirm');

  expect(screen.getByText(getCopy().p2pConfirmation.sendDisclaimer)).toBeOnTheScreen();
});
