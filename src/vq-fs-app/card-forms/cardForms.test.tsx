/*
 * Tests the partner bank's forms for activating a card, creating one and resetting a PIN, from the
 * screen down to the web view. `answer` sets what the faked API returns, `renderInFs` mounts the
 * screens, and `post` plays the messages of the hosted page. The tests then read the texts on
 * screen and the navigation stack.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { settings } from '@/core/config/settings';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { accountTable } from '../api/table/banking/accounts';
import { cardFormTable, cardTable } from '../api/table/banking/cards';
import { patchCompletedStep } from '../application/model/completedSteps';
import { PaymentControls } from '../cards/components/PaymentControls';
import { getCopy } from '../copy/copy';
import { cardholder, creditAccount, creditCard, mailedCard } from '../testing/creditFixtures';
import { fakeApi, refusal } from '../testing/fakeApi';
import { renderInFs } from '../testing/renderInFs';
import { getPageScript } from './model/forms';
import { ActivateCardScreen } from './screens/ActivateCardScreen';
import { CardPINSuccessScreen } from './screens/CardPINSuccessScreen';
import { CreateCardScreen } from './screens/CreateCardScreen';
import { ResetPINScreen } from './screens/pinScreens';

jest.mock('../application/model/completedSteps');

const HOST = 'https://test.forms.example';
const form = () => screen.getByLabelText('Secure form of our partner bank');
/**
 * Calls the web view's handler as the page would. A string goes in as it is, to play text that is
 * no JSON; anything else is serialised first. `url` is the page that the message claims to come
 * from.
 */
const post = (message: unknown, url = HOST) =>
  act(async () =>
    form().props.onMessage({
      nativeEvent: { url, data: typeof message === 'string' ? message : JSON.stringify(message) },
    }),
  );

/**
 * The screen on which a finished form lands. It needs the cards, so it shows what becomes of them
 * after a success.
 */
const CardSettings = () => <PaymentControls accountType="credit" />;

let answer: ReturnType<typeof fakeApi>;
beforeEach(() => {
  // Two different hosts are set, so the address checked below proves that the test host was
  // chosen.
  settings.config.financial = { cardFormHost: 'https://forms.example', cardFormTestHost: HOST };
  answer = fakeApi();
  // The space in the token shows that it is encoded: it must appear as `a+b` in the address.
  answer(cardTable.getCardToken, () => ({ token: 'a b' }));
});

describe('activation', () => {
  const report = { type: 'CARD_ACTIVATION', loading: false, success: true };

  async function open(options: { language?: 'fr'; accounts?: undefined } = {}) {
    const app = await renderInFs(
      {
        ResetPINCardStatusCheck: () => null,
        ActivateCard: ActivateCardScreen,
        creditAccountSettings: CardSettings,
      },
      { ...cardholder, ...options },
    );
    // Navigates from a first screen instead of starting on the form, so that there is something
    // beneath it that success has to remove from the stack.
    await app.navigate('ActivateCard', {
      cardProduct: 'CREDIT',
      successRouteName: 'creditAccountSettings',
      currentScreen: 'ResetPINCardStatusCheck',
    });
    return app;
  }

  // One card is in use and one is still to be activated, so the form has a card to open for.
  beforeEach(() => answer(cardTable.getCards, () => [creditCard, mailedCard]));

  it('opens the test host’s page in the guest’s language and our colours', async () => {
    await open({ language: 'fr' });
    expect(screen.getByLabelText(/^Formulaire sécurisé/).props.source.uri).toBe(
      `${HOST}/v1/forms/card/fr-CA/activation?token=a+b&textColor=%233F2021&buttonBackgroundColor=%23C8102E&buttonBackgroundColorHover=%23C8102E&buttonTextColor=%23FFFFFF`,
    );
  });

  it('ends only on the form’s own report of success, and leaves no way back', async () => {
    const warn = jest.spyOn(defaultLogger, 'warn');
    const app = await open();
    // None of the first four posts may end the form: one is still loading, one has a success that
    // is not a boolean, one comes from another origin and one is no JSON. The report from the
    // other origin must not be remembered either, or the genuine one at the end would be dropped
    // as a repeat.
    await post({ ...report, loading: true });
    await post({ ...report, success: 'yes' });
    await post(report, 'https://other.example');
    await post('PIN 4826');
    await post({ ...report, success: false });
    await post({ ...report, success: false });
    // The same failure was posted twice, yet there is one message, because the form forwards each
    // distinct message once.
    expect(await screen.findAllByText(/couldn’t activate your card/)).toHaveLength(1);
    // 'PIN 4826' has 8 characters. The log may tell the length but not the digits.
    expect(JSON.stringify(warn.mock.calls)).toMatch(/Unexpected message received: 8 characters/);
    expect(JSON.stringify(warn.mock.calls)).not.toContain('4826');

    await post(report);
    // Neither the form nor the screen before it is left, so going back cannot reopen a used form.
    expect(app.stack()).toEqual(['fsSplashScreen', 'creditAccountSettings']);
  });

  it('leaves no dead card to freeze when the cards can’t be loaded afterwards', async () => {
    await open();
    // Replaced only after the form is open, so the activation itself works and just the later load
    // of the cards fails.
    answer(cardTable.getCards, () => Promise.reject(refusal(503)));
    await post(report);
    expect(screen.getByText('Try again')).toBeOnTheScreen();
    expect(screen.queryByRole('switch')).toBeNull();
  });

  it.each([
    ['You have no card to activate.', async () => [creditCard]],
    [/connection/i, () => Promise.reject(refusal(500))],
  ])('says "%s" in place of the form', async (text, cards) => {
    // Overrides the answer from `beforeEach`, and must do so before `open`, which loads the cards.
    answer(cardTable.getCards, cards);
    await open();
    expect(screen.getByText(text)).toBeOnTheScreen();
  });

  it('asks again for accounts that failed to load, before it says that there is none', async () => {
    // The first request is refused and the next one gets the accounts. `accounts: undefined` takes
    // away those that the cardholder options would bring along, so the screen has to request them.
    answer(accountTable.getAccountsNoFilter, () => cardholder.accounts).mockRejectedValueOnce(refusal(500));
    await open({ accounts: undefined });
    await userEvent.press(screen.getByText('Try again'));
    expect(form()).toBeOnTheScreen();
  });
});

it('passes on only what the form’s own origin posts in the page', () => {
  const postMessage = jest.fn();
  const page = { ReactNativeWebView: { postMessage }, addEventListener: jest.fn() };
  // Runs the injected script outside a web view, with `page` in the place of its `window`.
  new Function('window', getPageScript(HOST))(page);
  // Each message carries its own origin as data, so the single forwarded text shows which of the
  // two got through.
  for (const origin of ['https://frame.example', HOST])
    page.addEventListener.mock.calls[0][1]({ origin, data: { origin } });
  expect(postMessage.mock.calls).toEqual([[JSON.stringify({ origin: HOST })]]);
});

describe('a first card', () => {
  // Puts a closed account ahead of the one under test, so code that simply takes the first account
  // fails here.
  function open(status: 'OPEN' | 'PENDING') {
    const accounts = [
      { ...creditAccount, id: 'earlier', status: 'CLOSED' as const },
      { ...creditAccount, status },
    ];
    answer(accountTable.getAccountsNoFilter, () => accounts);
    // The single account is looked up by the end of the path: 'earlier' gives the closed one,
    // anything else the one with the given status.
    answer(accountTable.getCreditAccount, (_, path) => accounts[path.endsWith('earlier') ? 0 : 1]);
    answer(cardFormTable.getCardCreationToken, () => ({ token: 't' }));
    const params = { cardProduct: 'CREDIT', successRouteName: 'CreditCardOnTheWay', closeRouteName: 'home' };
    return renderInFs(
      { CreateCard: CreateCardScreen, CreditCardOnTheWay: CardSettings },
      { params, accounts, cards: { [creditAccount.id]: [] } },
    );
  }

  it('records the application’s last step, and isn’t taken for none', async () => {
    const app = await open('PENDING');
    await post({ type: 'CARD_CREATION', loading: false, success: true });
    expect(patchCompletedStep).toHaveBeenCalledWith('credit.setPIN');
    expect(app.stack()).toEqual(['fsSplashScreen', 'CreditCardOnTheWay']);
    // The guest had an empty list of cards before the form. The settings must offer a retry after
    // it, and not go on treating that list as the truth.
    expect(screen.getByText('Try again')).toBeOnTheScreen();
  });

  it('is not made for an account that is open already', async () => {
    await open('OPEN');
    expect(screen.getByText('No PENDING credit account found')).toBeOnTheScreen();
  });
});

it('confirms a reset PIN for its card', async () => {
  const params = { cardProduct: 'CREDIT', closeScreenName: 'creditAccountSettings' };
  await renderInFs(
    { ResetPIN: ResetPINScreen, CardPINSuccess: CardPINSuccessScreen },
    { ...cardholder, params },
  );
  await post({ type: 'PIN_RESET', loading: false, success: true });
  expect(screen.getByText('**** 2424')).toBeOnTheScreen();
  // This title belongs to the everyday card's text, so its absence shows that the credit card's
  // own text was chosen.
  expect(screen.queryByText('Almost there!')).toBeNull();
});

it('confirms the everyday card’s new PIN in words of its own, with a way to help', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  // Only the product differs from the credit card, so it alone must select the everyday text. The
  // last digits stay 2424.
  const card = { ...creditCard, cardProduct: 'PREPAID' };
  await renderInFs({ CardPINSuccess: CardPINSuccessScreen }, { params: { card } });
  expect(screen.getByText('**** 2424')).toBeOnTheScreen();
  await userEvent.press(screen.getByText(getCopy().everydayPinChangeSuccess.learnMore));
  expect(openURL).toHaveBeenCalledTimes(1);
});

it('shows no PIN form without an active card', async () => {
  // The cardholder options are left out, so there is no credit card whose PIN could be reset.
  await renderInFs(
    { ResetPIN: ResetPINScreen },
    { params: { cardProduct: 'CREDIT', closeScreenName: 'home' } },
  );
  expect(screen.getByText(getCopy().cardForms.noCard)).toBeOnTheScreen();
});
