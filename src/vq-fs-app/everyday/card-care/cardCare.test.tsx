/*
 * Drives the card pages through rendered screens, from freezing and replacing a card to the check
 * before a PIN reset and the end of an application. Each test starts from a state given to
 * `renderInFs` and, where the server matters, registers endpoint answers through `answer` before
 * it renders. Some answers are changed or settled later, to play a server that has moved on or
 * replies late. What counts is what the guest sees, which route is on top and which request bodies
 * were sent.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type Card, cardTable } from '../../api/table/banking/cards';
import { kycTable } from '../../api/table/customer/kyc';
import { requestTable } from '../../api/table/endpoint';
import { ResetPINScreen } from '../../card-forms/screens/pinScreens';
import { everydayCard, holding } from '../../testing/everydayRecords';
import { fakeApi, refusal } from '../../testing/fakeApi';
import { renderInFs } from '../../testing/renderInFs';
import { CashAccountManagementScreen } from '../settings/CashAccountManagementScreen';
import { EverydayCardOnTheWayScreen } from './EverydayCardOnTheWayScreen';
import { ReportCardLostStep1 } from './ReportCardLostStep1';
import { ReportCardLostStep3 } from './ReportCardLostStep3';
import { ResetPINCardStatusCheckScreen } from './ResetPINCardStatusCheckScreen';

/**
 * Assigned anew before each test, so use it inside a test or a hook: the body of a `describe` runs
 * earlier, when it is still undefined.
 */
let answer: ReturnType<typeof fakeApi>;
beforeEach(() => {
  answer = fakeApi();
});
afterEach(() => jest.restoreAllMocks());

/**
 * The key is the route name, so it has to match the name that the tests pass to `navigate`.
 */
const settings = { cashAccountManagementScreen: CashAccountManagementScreen };

it('offers the optional actions whose flags are on', async () => {
  const flags = { 'everyday-settings-statements': true };
  const { currentRoute } = await renderInFs(settings, { ...holding(everydayCard()), flags });

  expect(screen.queryByText('Close Account')).toBeNull();
  await userEvent.press(await screen.findByText('Statements'));
  expect(currentRoute()).toMatchObject({ name: 'cashAccount', params: { tabIndex: 1 } });
});

// No card at all and a card with the status DEACTIVATED have to look the same to the guest: there
// is nothing to replace, freeze or give a PIN.
it.each([
  ['before the first card is ordered', holding()],
  ['between a lost card and the next one', holding(everydayCard({ status: 'DEACTIVATED' }))],
])('offers neither a replacement nor a new PIN %s', async (_, state) => {
  await renderInFs(settings, state);
  // Proves that the page has rendered. Without it, the two checks for absence below would also
  // pass on a blank screen.
  expect(screen.getByText('Chat')).toBeOnTheScreen();
  expect(screen.queryByText(/Report Card|PIN/)).toBeNull();
  expect(screen.queryByRole('switch')).toBeNull();
});

describe('freezing', () => {
  // Looks the switch up at each press, so it also works after the page was left and opened again.
  // `getByRole` throws unless exactly one switch is there.
  const flip = () => userEvent.press(screen.getByRole('switch'));

  it('shows at once, and is taken back with a warning when the server refuses', async () => {
    // Settled by hand further down, which leaves time to look at the switch while the request is
    // still open.
    const outcome = Promise.withResolvers<Card>();
    const freeze = answer(cardTable.freezeCard, () => outcome.promise);
    await renderInFs(settings, holding(everydayCard()));

    await flip();
    expect(screen.getByRole('switch')).toBeChecked();
    // A freeze also sends all three payment permissions as false. The first argument of the mock
    // is the request body.
    expect(freeze.mock.calls[0][0]).toEqual({
      isFrozen: true,
      allowOnlinePayments: false,
      allowInStorePayments: false,
      allowATMWithdrawals: false,
    });

    // Rejecting inside `act` lets React finish the updates that follow before the screen is
    // queried.
    await act(async () => outcome.reject(refusal(422)));
    expect(await screen.findByText(/We couldn’t freeze your card/)).toBeOnTheScreen();
    expect(screen.getByRole('switch')).not.toBeChecked();

    // Answers just the next call. The second try succeeds, and the warning of the first one has to
    // go.
    freeze.mockResolvedValueOnce(everydayCard({ isFrozen: true }));
    await flip();
    await waitFor(() => expect(screen.queryByText(/We couldn’t freeze your card/)).toBeNull());
    expect(screen.getByRole('switch')).toBeChecked();
  });

  it('stands when its answer got lost', async () => {
    // A 504 leaves open whether the server has acted, unlike the 422 above. The answer to
    // `resolveRequest` settles it: the freeze was carried out, so the switch stays on.
    answer(cardTable.freezeCard, () => Promise.reject(refusal(504)));
    answer(requestTable.resolveRequest, () => ({ carriedOut: true }));
    await renderInFs(settings, holding(everydayCard()));

    await flip();
    // Lets the rejection and what follows it run through. Without this, the check would see the
    // switch as the press had set it and would pass too early.
    await act(async () => {});
    expect(screen.getByRole('switch')).toBeChecked();
  });

  it('isn’t called a failure when nobody knows', async () => {
    // Here no answer is registered for `resolveRequest`, so the outcome stays unknown, and the
    // message must say that instead of claiming a failure.
    answer(cardTable.freezeCard, () => Promise.reject(refusal(504)));
    await renderInFs(settings, holding(everydayCard()));
    await flip();
    expect(await screen.findByText(/We couldn’t tell whether your card is frozen/)).toBeOnTheScreen();
  });

  it('isn’t called a failure when an earlier try, whose answer was lost, has frozen the card', async () => {
    answer(cardTable.freezeCard, () => Promise.reject(refusal(422)));
    const cards = answer(cardTable.getCards, () => [everydayCard()]);
    await renderInFs(settings, holding(everydayCard()));
    // Changed after the render: the page begins with an unfrozen card, and the reading that
    // follows the refusal finds a frozen one. The card's real state outweighs the 422.
    cards.mockReturnValue([everydayCard({ isFrozen: true })]);
    await flip();
    await waitFor(() => expect(screen.getByRole('switch')).toBeChecked());
    expect(screen.getByText('Your card is frozen.')).toBeOnTheScreen();
    expect(screen.queryByText(/We couldn’t freeze your card/)).toBeNull();
  });

  it('says nothing of a failed try once the guest has pressed again', async () => {
    const cards = Promise.withResolvers<Card[]>();
    // The first press is refused, and later ones get the frozen card.
    answer(cardTable.freezeCard, () => everydayCard({ isFrozen: true })).mockRejectedValueOnce(refusal(422));
    // Holds back the reading that follows the refusal, so that the second press can come before it
    // ends.
    answer(cardTable.getCards, () => cards.promise);
    await renderInFs(settings, holding(everydayCard()));
    await flip();
    await waitFor(() => expect(screen.getByRole('switch')).not.toBeChecked());
    await flip();
    // The late reading still says "not frozen". It belongs to the first try, so it may neither
    // undo the second press nor bring up the warning.
    await act(async () => cards.resolve([everydayCard()]));
    expect(screen.getByRole('switch')).toBeChecked();
    expect(screen.queryByText(/We couldn’t freeze your card/)).toBeNull();
  });

  it('is still to be had when the cards could not be loaded at first', async () => {
    // One failure, then success. Together with the count of 2 at the end, this shows that nothing
    // but the press on "Try again" caused the second reading.
    const cards = answer(cardTable.getCards, () => [everydayCard()]).mockRejectedValueOnce(refusal(500));
    await renderInFs(settings, { ...holding(), cards: undefined });

    await userEvent.press(await screen.findByText('Try again'));
    expect(await screen.findByRole('switch')).toBeOnTheScreen();
    expect(cards).toHaveBeenCalledTimes(2);
  });

  it('on another phone shows on return, and no reading takes back a press that is on its way', async () => {
    const outcome = Promise.withResolvers<Card>();
    answer(cardTable.freezeCard, () => outcome.promise);
    const cards = answer(cardTable.getCards, () => [everydayCard()]);
    const { navigate, goBack } = await renderInFs(settings, holding(everydayCard()));
    // Opens another page on top and returns, which makes the settings page read the cards again.
    const comeBack = async () => {
      await navigate('send');
      await goBack();
    };
    cards.mockReturnValue([everydayCard({ isFrozen: true })]);
    await comeBack();
    expect(screen.getByRole('switch')).toBeChecked();

    // This press unfreezes the card, and its answer is held back. The reading on return still says
    // "frozen" but is older than the guest's wish, so the switch has to stay off.
    await flip();
    await comeBack();
    expect(screen.getByRole('switch')).not.toBeChecked();
    await act(async () => outcome.resolve(everydayCard()));
    expect(screen.getByRole('switch')).not.toBeChecked();
  });

  it('ends as the last press wants it when the first answer is late', async () => {
    const first = Promise.withResolvers<Card>();
    // Only the first call waits for `first`. Any later one is answered at once with an unfrozen
    // card.
    const freeze = answer(cardTable.freezeCard, () => everydayCard()).mockReturnValueOnce(first.promise);
    await renderInFs(settings, holding(everydayCard()));

    await flip();
    await flip();
    // The answer to the freeze arrives after the guest has already pressed again. It must not turn
    // the switch back on, and the last request sent has to be the unfreeze.
    await act(async () => first.resolve(everydayCard({ isFrozen: true })));
    await waitFor(() => expect(freeze.mock.lastCall?.[0]).toMatchObject({ isFrozen: false }));
    expect(screen.getByRole('switch')).not.toBeChecked();
  });

  it('keeps their order when the guest leaves the page in between', async () => {
    const first = Promise.withResolvers<Card>();
    const freeze = answer(cardTable.freezeCard, () => everydayCard()).mockReturnValueOnce(first.promise);
    const { goBack, navigate } = await renderInFs(settings, {
      ...holding(everydayCard()),
      route: 'cashAccountManagementScreen',
    });
    await flip();
    // Going back removes the page from the stack, and with it the state of its components. The
    // order of the presses must therefore be kept somewhere that outlives the page.
    await goBack();
    await navigate('cashAccountManagementScreen');
    await flip();
    await act(async () => first.resolve(everydayCard({ isFrozen: true })));
    await waitFor(() => expect(freeze.mock.lastCall?.[0]).toMatchObject({ isFrozen: false }));
    expect(screen.getByRole('switch')).not.toBeChecked();
  });

  it('does not end up frozen when a freeze and the unfreeze after it both fail', async () => {
    const outcome = Promise.withResolvers<Card>();
    // Both presses get the same promise, so a single rejection fails them both. Taking back just
    // the unfreeze would restore "frozen", a state the server never confirmed: off, on, off, and
    // after both failures off.
    answer(cardTable.freezeCard, () => outcome.promise);
    await renderInFs(settings, holding(everydayCard()));

    await flip();
    await flip();
    await act(async () => outcome.reject(refusal(500)));

    expect(screen.getByRole('switch')).not.toBeChecked();
  });
});

it('replaces a stolen card at the third try, and goes on to the one-time code', async () => {
  const address = {
    unitNumber: '4',
    buildingNumber: '25',
    street: 'Portland Street',
    city: 'Toronto',
    province: 'ON',
    postalCode: 'M5V 2M9',
    country: 'CA',
  };
  answer(kycTable.getKYCApplication, () => address);
  answer(cardTable.getCards, () => [everydayCard({ id: 'new' })]);
  // The first try is refused, the second has an unknown outcome, and the third succeeds. Each
  // failure has its own message, and the button has to stay usable after both.
  const reissue = answer(cardTable.reissueCard, () => everydayCard())
    .mockRejectedValueOnce(refusal(422))
    .mockRejectedValueOnce(refusal(504));
  const { stack, currentRoute } = await renderInFs(
    { reportCardLostStep1: ReportCardLostStep1, reportCardLostStep3: ReportCardLostStep3 },
    holding(everydayCard()),
  );
  const deactivate = () => userEvent.press(screen.getByRole('button', { name: /^Deactivate/ }));

  await userEvent.press(screen.getByText('It was stolen'));
  await userEvent.press(screen.getByText('Next'));
  await screen.findByText('4-25 Portland Street, Toronto ON M5V 2M9');
  await deactivate();
  await screen.findByText(/We couldn’t replace your card/);
  await deactivate();
  await screen.findByText(/We couldn’t confirm your new card/);
  await deactivate();

  // Step 3 is missing from the expected stack: the code page takes its place, so going back can't
  // reach the form for a card that is already replaced.
  await waitFor(() => expect(stack()?.slice(1)).toEqual(['reportCardLostStep1', 'OtpVerificationInit']));
  // "It was stolen" is sent as FRAUD, and the address goes out as the KYC answer gave it, not as
  // the line of text on the page.
  expect(reissue.mock.lastCall?.[0]).toMatchObject({
    replaceReason: 'FRAUD',
    rush: false,
    shippingAddress: address,
  });
  expect(currentRoute()?.params).toMatchObject({
    submitNextScreenName: 'ResetPIN',
    submitNextRouteParams: { cardProduct: 'PREPAID', reissueFlow: true, replaceReason: 'FRAUD' },
    submitCloseScreenName: 'cashAccountManagementScreen',
  });
});

it('forgets a replaced card, so that the new one gets its PIN though it could not be loaded at once', async () => {
  answer(kycTable.getKYCApplication, () => ({ street: 'Portland Street' }));
  // Three ids are in play: the old card's, "mailed" from the replacement and "new" from the
  // reading. The token must be requested for "new".
  answer(cardTable.reissueCard, () => everydayCard({ id: 'mailed' }));
  // The reading right after the replacement fails, so the PIN page opens without cards and has to
  // offer a retry. Falling back to the old card here would set the PIN of a card that is gone.
  answer(cardTable.getCards, () => [everydayCard({ id: 'new' })]).mockRejectedValueOnce(refusal(503));
  const getToken = answer(cardTable.getCardToken, () => ({ token: 't' }));
  const { currentRoute, navigate } = await renderInFs(
    { reportCardLostStep3: ReportCardLostStep3, ResetPIN: ResetPINScreen },
    { ...holding(everydayCard()), params: { replaceReason: 'LOST' } },
  );
  await userEvent.press(screen.getByRole('button', { name: /^Deactivate/ }));
  await waitFor(() => expect(currentRoute()?.name).toBe('OtpVerificationInit'));

  await navigate('ResetPIN', { cardProduct: 'PREPAID', closeScreenName: 'home' });
  await userEvent.press(screen.getByText('Try again'));
  // The second argument of each call is the path. Comparing the whole list also rules out an extra
  // request for another card.
  expect(getToken.mock.calls.map(([, path]) => path)).toEqual(['/card/new/token/pin']);
});

it('loads the cards again before one is replaced, and leads to the chat for another address', async () => {
  answer(kycTable.getKYCApplication, () => ({ street: 'Portland Street' }));
  answer(cardTable.getCards, () => [everydayCard()]);
  // Every reading would succeed in this test, so "Try again" comes from the given state and not
  // from a failed request.
  const { currentRoute } = await renderInFs(
    { reportCardLostStep1: ReportCardLostStep1, reportCardLostStep3: ReportCardLostStep3 },
    { ...holding(), cards: {} },
  );
  await userEvent.press(screen.getByText('It was stolen'));
  await userEvent.press(screen.getByText('Next'));
  await userEvent.press(await screen.findByText('Try again'));
  expect(await screen.findByText(/Everyday Account \*\*\*\* \d/)).toBeOnTheScreen();
  await userEvent.press(screen.getByText('Chat with support'));
  expect(currentRoute()?.name).toBe('Chatbot');
});

describe('the check before a PIN reset', () => {
  const mailed = everydayCard({ id: 'mailed', status: 'PENDING_ACTIVATION' });
  const screens = { ...settings, ResetPINCardStatusCheck: ResetPINCardStatusCheckScreen };
  // Goes through the settings page, so the stack has two routes below whatever the check leads to.
  // That is why the tests cut it with `slice(2)`.
  async function check(...cards: Card[]) {
    const rendered = await renderInFs(screens, holding(...cards));
    await userEvent.press(screen.getByText('Update/Reset PIN'));
    return rendered;
  }

  it('gives way to the one-time code for a plastic card', async () => {
    const { stack } = await check(everydayCard());
    // The check page itself is not in the list: it is replaced, and going back from the code leads
    // to the settings.
    expect(stack()?.slice(2)).toEqual(['OtpVerificationInit']);
  });

  it('loads the cards again when they could not be loaded at first', async () => {
    answer(cardTable.getCards, () => [everydayCard()]).mockRejectedValueOnce(refusal(500));
    const { stack } = await renderInFs(screens, { ...holding(), cards: undefined });
    await userEvent.press(screen.getByText('Update/Reset PIN'));
    // The settings page further down in the stack can offer a retry too. The last match belongs to
    // the page on top.
    await userEvent.press(screen.getAllByText('Try again').at(-1)!);
    await waitFor(() => expect(stack()?.slice(2)).toEqual(['OtpVerificationInit']));
  });

  // A card in the mail comes first, even when a plastic one is there. With a digital card alone
  // there is nothing to activate yet, so the press leaves the guest on the check page.
  it.each([
    ['a plastic card and another in the mail', [everydayCard(), mailed], 'ActivateCard'],
    ['a digital card and one in the mail', [everydayCard({ isDigital: true }), mailed], 'ActivateCard'],
    ['only a card in the mail', [mailed], 'ActivateCard'],
    ['a digital card alone', [everydayCard({ isDigital: true })], 'ResetPINCardStatusCheck'],
  ])('asks for the activation with %s', async (_, cards, route) => {
    const { currentRoute } = await check(...cards);
    await userEvent.press(screen.getByRole('button', { name: 'Activate card' }));
    expect(currentRoute()?.name).toBe(route);
  });
});

it('ends an application by going home, and reports it', async () => {
  const { currentRoute, tags } = await renderInFs({ EverydayCardOnTheWay: EverydayCardOnTheWayScreen });
  await userEvent.press(screen.getByText('Continue to homepage'));
  expect(currentRoute()).toMatchObject({ name: 'home', params: { isRefresh: true } });
  // Compares the whole list, so a second report of the same press would fail the test.
  expect(tags).toEqual(['everyday_digital_wallet_maybe_later']);
});
