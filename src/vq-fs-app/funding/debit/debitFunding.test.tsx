/*
 * Runs the debit card flow through the real sheet, from opening it to the message after a deposit.
 * Two sides are faked: `fakeApi` answers for the API, and a spy on `fetch` stands for the card
 * service. The tests centre on the request id, which must stay the same while a payment's outcome
 * is unknown and change after a refusal. They observe it through the client secret that reaches
 * the card service. `beforeEach` sets up answers that succeed, and a test replaces those it wants
 * to fail.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { initCardPayments } from '@/platform/services/cardPayments';
import { Button } from '@/vq-design-system/src';
import { FSAPIClient } from '../../api/FSAPIClient';
import { accountTable, cad } from '../../api/table/banking/accounts';
import { fundingTable, type SavedDebitCard } from '../../api/table/banking/funding';
import { getCopy } from '../../copy/copy';
import { everydayAccount, holding } from '../../testing/everydayRecords';
import { fakeApi, refusal } from '../../testing/fakeApi';
import { renderInFs } from '../../testing/renderInFs';
import { KelmpayAccount } from '../components/KelmpayAccount';
import { useFundingScreen } from '../useFundingScreen';
import { AmountSelectScreen } from './AmountSelectScreen';

/**
 * Comes first in the list, so a deposit paid with 'good' shows that preselection passes over it.
 * February 2020 ended on 1 March 2020, long before any current date.
 */
const expired: SavedDebitCard = {
  id: 'old',
  brand: 'mastercard',
  last4: '8210',
  expiryMonth: 2,
  expiryYear: 20,
};
const good: SavedDebitCard = { id: 'good', brand: 'visa', last4: '5556', expiryMonth: 9, expiryYear: 99 };

const onSuccess = jest.fn();

function Opener() {
  const { open } = useFundingScreen();
  const methods = () =>
    open(
      { screen: 'AddFund', payload: { fundingMethod: ['debit', 'interac'], showAddCard: false } },
      onSuccess,
    );
  return (
    <>
      <Button onPress={methods}>Open</Button>
      <KelmpayAccount variant="compact" />
    </>
  );
}

const press = async (name: string | RegExp) => userEvent.press(await screen.findByRole('button', { name }));
const reply = (status: number, body: object) =>
  ({ ok: status < 300, status, text: async () => JSON.stringify(body) }) as Response;

let answer: ReturnType<typeof fakeApi>;
let cardService: jest.SpyInstance;
let intents: jest.Mock;
/**
 * Reads the body from the second argument of each `fetch` call, in the order of sending.
 */
const sentToCardService = () => cardService.mock.calls.map(([, { body }]) => JSON.parse(body));
/**
 * The id travels in the options, the third argument of `post`, and is undefined for a request sent
 * without one.
 */
const sentRequestIds = () =>
  jest.mocked(FSAPIClient.post).mock.calls.map(([, , options]) => options?.requestId);

beforeEach(() => {
  onSuccess.mockClear();
  initCardPayments({ address: 'https://cards.example', publishableKey: 'pk' });
  cardService = jest.spyOn(globalThis, 'fetch').mockResolvedValue(reply(200, { status: 'succeeded' }));
  answer = fakeApi();
  answer(fundingTable.getDebitCards, () => [expired, good]);
  answer(accountTable.getDepositAccount, () => everydayAccount(101_999));
  // Imitates a server that ties a payment intent to its request id. The number is the count of
  // different ids so far: a repeated first id gives 'secret 1' again, and a second id gives
  // 'secret 2'.
  intents = answer(fundingTable.postPaymentIntentRequest, () => ({
    clientSecret: `secret ${new Set(sentRequestIds()).size}`,
  }));
});
afterEach(() => jest.restoreAllMocks());

async function openAmountScreen() {
  await renderInFs(<Opener />, holding());
  await press('Open');
  await press(/Debit Card/);
}

async function confirm1999() {
  await openAmountScreen();
  await userEvent.press(await screen.findByText('Custom'));
  await userEvent.type(screen.getByTestId('amountInput'), '19.99');
  await press('Add $19.99');
  await press('Confirm deposit');
}

// The typed 19.99 must reach the API as 1999 cents. The balance on the compact account comes from
// the faked account answer, where 101,999 cents read as $1,019.99.
it('funds the account to the cent, from the card that has not expired', async () => {
  await confirm1999();

  expect(await screen.findByText('$19.99 was added to your account.')).toBeOnTheScreen();
  expect(intents.mock.calls).toEqual([[{ cardId: 'good', amount: cad(1999) }, '/accounts/everyday/debit']]);
  expect(screen.getByText('$1,019.99')).toBeOnTheScreen();
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

// After a lost answer the id is kept, so the second press leads to 'secret 1' again. A refusal
// proves that no money has moved, so the id is dropped and the next press gets 'secret 2'.
it.each([
  [
    'the same payment again when no answer came',
    () => Promise.reject(new Error('offline')),
    /couldn’t confirm/,
    'secret 1',
  ],
  [
    'a new payment after a refusal',
    async () => reply(402, { code: 'card_declined' }),
    /declined/,
    'secret 2',
  ],
])('tries %s', async (_, fail, warning, clientSecret) => {
  // Fails on every call, not just once, because `useDebitDeposit` confirms a second time by itself
  // before it gives up.
  cardService.mockImplementation(fail);
  await confirm1999();
  await screen.findByText(warning);
  expect(onSuccess).not.toHaveBeenCalled();

  cardService.mockResolvedValue(reply(200, { status: 'succeeded' }));
  await press('Confirm deposit');

  // The pattern has no end, since a repeated payment adds the sentence about counting once.
  await screen.findByText(/^\$19.99 was added to your account/);
  expect(sentToCardService().at(-1)).toEqual({ clientSecret });
});

// Here the API refuses before the card service is asked. A 402 is below 500, so it counts as a
// refusal and the second press must use a fresh id.
it('says that the bank has refused a deposit, and makes a new one the next time', async () => {
  intents.mockRejectedValueOnce(refusal(402));
  await confirm1999();
  await screen.findByText(/declined this deposit/);
  await press('Confirm deposit');
  await screen.findByText('$19.99 was added to your account.');
  expect(new Set(sentRequestIds()).size).toBe(2);
});

it('charges once when the guest starts over after a lost answer, and says so', async () => {
  cardService.mockRejectedValue(new Error('offline'));
  await confirm1999();
  await screen.findByText(/couldn’t confirm/);
  // Throws away the id that the hook holds in memory. The second run can find it only by the key
  // made from the account and the deposit, which is why the same amount is entered again.
  await screen.unmount();

  cardService.mockResolvedValue(reply(200, { status: 'succeeded' }));
  await confirm1999();

  await screen.findByText(/count as one deposit/);
  expect(sentToCardService().at(-1)).toEqual({ clientSecret: 'secret 1' });
});

it('takes no more than $1,000', async () => {
  await openAmountScreen();
  await userEvent.press(await screen.findByText('Custom'));
  await userEvent.type(screen.getByTestId('amountInput'), '1000.01');
  expect(screen.getByRole('button', { name: 'Add $1,000.01' })).toBeDisabled();
});

/**
 * Types digits alone and leaves the spaces and the slash to the masks. The number passes the check
 * digit; otherwise nothing would be sent.
 */
async function saveCard() {
  await userEvent.type(screen.getByLabelText('Card number'), '4012888888881881');
  await userEvent.type(screen.getByLabelText('Expiry (MM/YY)'), '0999');
  await userEvent.type(screen.getByLabelText('Security code'), '123');
  await press('Save card');
}

it('stays closed when a card is saved after the guest has left', async () => {
  // Held open, so that the card service answers after the sheet has been closed.
  const saved = Promise.withResolvers<Response>();
  answer(fundingTable.postSetupIntentRequest, () => ({ clientSecret: 'setup' }));
  cardService.mockReturnValue(saved.promise);
  await openAmountScreen();
  await press(/5556/);
  await press('Add Payment Method');
  await saveCard();
  // The cross leads from the form to the list of cards and from there to the amount; the third
  // press closes the sheet.
  for (let sheets = 0; sheets < 3; sheets++) await press('Close');

  await act(async () => saved.resolve(reply(200, { cardId: 'new' })));

  expect(screen.queryByText('Add Funds')).toBeNull();
});

it('saves a new card with the card service alone, and comes back with it selected', async () => {
  const setup = answer(fundingTable.postSetupIntentRequest, () => ({ clientSecret: 'setup' }));
  cardService
    .mockResolvedValueOnce(reply(402, { code: 'not_debit' }))
    .mockResolvedValue(reply(200, { cardId: 'new' }));
  await openAmountScreen();
  await press(/5556/);
  expect(screen.getByRole('radio', { name: /Expired/ })).toBeDisabled();
  await press('Add Payment Method');
  // Changed before the card is saved, because the amount screen must find the new id among the
  // cards it reads.
  answer(fundingTable.getDebitCards, () => [good, { ...good, id: 'new', last4: '8888' }]);

  await saveCard();
  // The first attempt is refused. The fields keep their text, so another press on the button is
  // enough to try again.
  await screen.findByText(/isn’t a debit card/);
  await press('Save card');

  await waitFor(() => expect(screen.getByText('**** 8888')).toBeOnTheScreen());
  // A handler gets the request body first, so undefined means that no card data went to the API.
  expect(setup.mock.lastCall?.[0]).toBeUndefined();
  expect(sentToCardService().at(-1)).toEqual({
    clientSecret: 'setup',
    card: { number: '4012888888881881', expiryMonth: 9, expiryYear: 99, cvc: '123' },
  });
});

it('says so on the tabs whose method has no form', async () => {
  const props = { paymentMethodIndex: 'cash', fundingMethods: ['debit', 'cash', 'interac'] } as Parameters<
    typeof AmountSelectScreen
  >[0];
  await renderInFs(<AmountSelectScreen {...props} />, holding());
  const { cashStub, interacStub } = getCopy().addFunds;
  // The screen starts on the cash tab, so Interac is pressed first. That way both presses really
  // change the tab.
  for (const [name, text] of [
    [/Interac/, interacStub],
    [/Cash/, cashStub],
  ] as const) {
    await userEvent.press(screen.getByRole('tab', { name }));
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
});

it('takes its button away with the debit tab', async () => {
  await openAmountScreen();
  const { selectAmount } = getCopy().addFunds;
  // Waits until the button is there; otherwise its absence later would prove nothing.
  await screen.findByText(selectAmount);
  await userEvent.press(screen.getByRole('tab', { name: /Interac/ }));
  expect(screen.queryByText(selectAmount)).toBeNull();
});
