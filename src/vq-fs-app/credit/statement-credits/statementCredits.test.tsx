/*
 * Drives the redemption sheet as a guest would, from the entry card through its steps, and checks
 * texts, button states, logged events and the route reached. The open helper sets the common
 * ground: a fake API whose redemption fails, a balance of 1240 points, and a press on Redeem.
 * Tests that don't need the sheet render their component directly.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { cad } from '../../api/table/banking/accounts';
import {
  type StatementCreditEligibility,
  statementCreditsTable as table,
} from '../../api/table/banking/statementCredits';
import { requestTable } from '../../api/table/endpoint';
import { noHost } from '../../contexts/moduleDataContext';
import { getCopy } from '../../copy/copy';
import { cardholder } from '../../testing/creditFixtures';
import { fakeApi, refusal } from '../../testing/fakeApi';
import { renderInFs } from '../../testing/renderInFs';
import { StatementCreditFAQScreen } from './StatementCreditFAQScreen';
import { StatementCreditsLink } from './StatementCreditsLink';

const press = (text: string) => userEvent.press(screen.getByRole('button', { name: text }));

/**
 * The changes are spread after the coupons, so a test can replace or add any field of the
 * eligibility answer.
 */
async function open(changes: Partial<StatementCreditEligibility> = {}) {
  // One coupon on each side of the 1240 points: 500 is below it and enabled, 2500 is above it and
  // locked.
  const couponMap = [500, 2500].map((cents) => ({
    value: cad(cents),
    rewardPointsToBeDeducted: cents,
    enabled: cents < 1240,
  }));
  const answer = fakeApi();
  answer(table.GetStatementCredits, () => ({ couponMap, ...changes }));
  // The redemption gets a 504 and the lookup of the request a 503, so neither answer settles
  // whether the credit was made. This is what leads to the unknown outcome.
  answer(table.RedeemStatementCredits, () => Promise.reject(refusal(504)));
  answer(requestTable.resolveRequest, () => Promise.reject(refusal(503)));
  const moduleData = { ...noHost, loyaltyPoints: { currentPointsCount: 1240 } };
  const app = await renderInFs(<StatementCreditsLink moduleData={moduleData} />, cardholder);
  await press('Redeem');
  return app;
}

it('offers only enabled coupons, forgets the choice on the way back, and logs each step', async () => {
  const app = await open();
  await press('Redeem as statement credit');
  // A press on the locked coupon must leave the choice empty, so the button keeps its first label.
  await userEvent.press(screen.getByText('$25'));
  expect(screen.getByRole('button', { name: 'Choose an amount' })).toBeDisabled();
  await userEvent.press(screen.getByText('$5'));
  await press('Review statement credit');
  // The points left: 1240 minus the 500 of the chosen coupon.
  expect(screen.getByText('740')).toBeOnTheScreen();
  await press('Back');

  expect(screen.getByRole('button', { name: 'Choose an amount' })).toBeDisabled();
  // Events without an element name are listed by their event name, as for the view and the coupon
  // press. The locked coupon leaves no entry. Back shows the amounts again, which repeats their
  // button event and their page view.
  expect(app.events.map(({ name, attributes }) => attributes.element_name ?? name)).toEqual([
    'redeem',
    'redeem_as_statement_credit',
    'page_view',
    'element_clicked',
    'review_statement_credit',
    'redeem_as_statement_credit',
    'page_view',
  ]);
});

it('lets a redemption that may have been made be repeated, not changed', async () => {
  await open();
  await press('Redeem as statement credit');
  await userEvent.press(screen.getByText('$5'));
  await press('Review statement credit');
  await press('Redeem for $5.00');
  expect((await screen.findByText(/We couldn’t confirm your credit/)).parent).toHaveProp('role', 'alert');
  // The same amount can be sent again, but the back arrow must be gone, since the review replaces
  // its header after an unknown outcome.
  expect(screen.getByRole('button', { name: 'Redeem for $5.00' })).toBeEnabled();
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
});

it('doesn’t call unknown points none', async () => {
  await renderInFs(<StatementCreditsLink moduleData={noHost} />, cardholder);
  expect(screen.getByText('– points')).toBeOnTheScreen();
});

it('says why nothing can be redeemed', async () => {
  // The reason alone must block the button, even though the answer still holds an enabled coupon.
  await open({ disabledReason: 'BLACKOUT_PERIOD', availableAt: '2024-03-17' });
  expect(screen.getByText(/You can redeem again on Mar 17, 2024/)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Redeem as statement credit' })).toBeDisabled();
});

it('answers each question, and leads on to the terms', async () => {
  const app = await renderInFs(<StatementCreditFAQScreen />, cardholder);
  const { faq, statementCreditOfferTerms } = getCopy().statementCredits;
  for (const { answer } of faq.questions) expect(screen.getByText(answer)).toBeOnTheScreen();
  await userEvent.press(screen.getByText(statementCreditOfferTerms));
  expect(app.currentRoute()?.name).toBe('pdfDisplayScreen');
});
