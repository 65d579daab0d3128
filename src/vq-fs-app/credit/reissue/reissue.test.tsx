/*
 * Checks the replacement of a credit card through what the guest sees and the route reached. The
 * tests render single pages or the sheet body, give them a fake API or a chosen set of cards, and
 * mostly turn on something that is missing: the address, the list of cards or a card in use. The
 * cards in the fixtures are keyed by account id, so a test replaces the whole entry to change
 * them.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { cardTable } from '../../api/table/banking/cards';
import { kycTable } from '../../api/table/customer/kyc';
import { getCopy } from '../../copy/copy';
import { cardholder, creditAccount, creditCard, mailedCard } from '../../testing/creditFixtures';
import { fakeApi, refusal } from '../../testing/fakeApi';
import { renderInFs } from '../../testing/renderInFs';
import { CreditAccountSettingsScreen } from '../settings/CreditAccountSettingsScreen';
import { CreditReissueCardStep1 } from './CreditReissueCardStep1';
import { CreditReissueCardStep3 } from './CreditReissueCardStep3';
import { ReissueSheetBody } from './useReissueSheet';

it('offers to read the address again, without which a stolen card can’t be replaced', async () => {
  const answer = fakeApi();
  const address = { buildingNumber: '25', street: 'Portland Street', city: 'Toronto', province: 'ON' };
  // Rejects each read until a single answer is queued further down, so the page must first come up
  // without an address.
  const read = answer(kycTable.getKYCApplication, () => Promise.reject(refusal(500)));
  const reissue = answer(cardTable.reissueCard, () => mailedCard);
  const app = await renderInFs(
    { creditReissueCardStep3: CreditReissueCardStep3 },
    { ...cardholder, params: { replaceReason: 'FRAUD' } },
  );
  // A function, so that the button is looked up anew after each change of the page.
  const confirm = () => screen.getByRole('button', { name: 'Deactivate and replace card' });
  expect(confirm()).toBeDisabled();

  // Queued once, for the read that the retry starts. The cast is needed because the object holds
  // only the address fields.
  read.mockResolvedValueOnce(address as never);
  await userEvent.press(screen.getByText('Try again'));
  expect(screen.getByText(/25 Portland Street/)).toBeOnTheScreen();
  await userEvent.press(confirm());
  // The address that was read must go into the request unchanged, together with the reason from
  // the route.
  expect(reissue.mock.lastCall?.[0]).toMatchObject({ replaceReason: 'FRAUD', shippingAddress: address });
  // The success page has taken the place of step three in the stack, so going back can't reach a
  // replacement that is already done.
  expect(app.stack()).toEqual(['fsSplashScreen', 'creditReissueCardSuccess']);
});

it('keeps the guest on the page while the card is being replaced', async () => {
  const answer = fakeApi();
  answer(kycTable.getKYCApplication, () => ({ street: 'Portland Street', city: 'Toronto' }));
  // Never settles, which holds the page in the middle of the request.
  answer(cardTable.reissueCard, () => new Promise(() => {}));
  await renderInFs(
    { creditReissueCardStep3: CreditReissueCardStep3 },
    { ...cardholder, params: { replaceReason: 'FRAUD' } },
  );
  // Uses a query that returns null, since the link has to be found first and be gone later.
  const chat = () => screen.queryByText(getCopy().reissueCardScreen.replaceYourOldCardScreen.supportLinkText);
  expect(chat()).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Deactivate and replace card' }));
  expect(chat()).toBeNull();
});

it('offers to load the cards again, without which none can be replaced', async () => {
  const cards = fakeApi()(cardTable.getCards, () => [mailedCard]);
  // Undefined stands for cards that were not loaded, which is not the same as an empty list.
  await renderInFs({ creditReissueCardStep1: CreditReissueCardStep1 }, { ...cardholder, cards: undefined });
  await userEvent.press(screen.getByText('Try again'));
  expect(
    await screen.findByText(getCopy().reissueCardScreen.cardNotActivatedScreen.headerTitle),
  ).toBeOnTheScreen();
  // The one call comes from the retry; the page itself asked for nothing before it.
  expect(cards).toHaveBeenCalledTimes(1);
});

it('lets a guest whose only card is in the mail activate it', async () => {
  // With only a mailed card there is no activated one, so the page must offer activation without
  // asking for a reason.
  const app = await renderInFs(
    { creditReissueCardStep1: CreditReissueCardStep1 },
    { ...cardholder, cards: { [creditAccount.id]: [mailedCard] } },
  );
  await userEvent.press(
    screen.getByText(getCopy().reissueCardScreen.cardNotActivatedScreen.activateCardCTAButton),
  );
  expect(app.currentRoute()).toMatchObject({ name: 'ActivateCard', params: { cardProduct: 'CREDIT' } });
});

// The number says how often each of the two headlines should appear.
it.each([
  ['ACTIVATED', 1],
  ['DEACTIVATED', 0],
] as const)(
  'the settings offer a replacement and a new PIN only with a card in use (%s)',
  async (status, count) => {
    const { creditCardSettings: copy } = getCopy();
    await renderInFs(
      { creditAccountSettings: CreditAccountSettingsScreen },
      { ...cardholder, cards: { [creditAccount.id]: [{ ...creditCard, status }] } },
    );
    // This headline is there in both cases. The rows load asynchronously, so without the wait the
    // count of 0 would hold simply because nothing had been drawn yet.
    await screen.findByText(copy.statementHeadline);
    for (const text of [copy.reportCardasLostHeadline, copy.updateResetHeadline])
      expect(screen.queryAllByText(text)).toHaveLength(count);
  },
);

it('leads a guest who isn’t sure of a charge to the chat', async () => {
  // Renders the body without opening a sheet, so the default variant applies.
  const app = await renderInFs(<ReissueSheetBody />);
  await userEvent.press(
    screen.getByText(getCopy().reissueCardScreen.fraudulentChargesScreen.supportLinkText),
  );
  expect(app.currentRoute()?.name).toBe('Chatbot');
});
