/*
 * Runs the application's funding screens against a fake API and a test navigator: the first
 * deposit with its retries, the pending screen in two states, and the screen for a declined credit
 * check. The tests check what the guest sees, what was sent to the server and which route comes
 * next.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { settings } from '@/core/config/settings';
import { bankLinkTable, securedFundingTable } from '../../api/table/banking/bankLink';
import { consentTable } from '../../api/table/customer/consent';
import { requestTable } from '../../api/table/endpoint';
import { getCopy } from '../../copy/copy';
import { fakeApi, refusal } from '../../testing/fakeApi';
import { renderInFs } from '../../testing/renderInFs';
import { CreditCheckFailedScreen } from './CreditCheckFailedScreen';
import { CreditFundsPendingScreen } from './CreditFundsPendingScreen';
import { CreditLimitFundingScreen } from './CreditLimitFundingScreen';

it('takes an applicant’s first deposit as it was at the third try, with the consent to debit it', async () => {
  const answer = fakeApi();
  answer(bankLinkTable.getFundToken, () => ({ token: 't', status: 'LINKED' as const }));
  answer(bankLinkTable.getExternalAccounts, () => [
    { externalAccountId: 'e1', institutionName: 'Bank', nickname: 'Chequing' },
  ]);
  // The mocks are kept so that the request bodies can be read at the end.
  const consent = answer(consentTable.postConsent, () => {});
  // The two rejections are used up in order, then the plain answer takes over: the first try is
  // refused, the second has no known outcome, the third succeeds.
  const deposit = answer(securedFundingTable.postSecurityDeposit, () => {})
    .mockRejectedValueOnce(refusal(401))
    .mockRejectedValueOnce(refusal(504));
  // This request fails too, so that the second try ends with the outcome still unknown.
  answer(requestTable.resolveRequest, () => Promise.reject(refusal(503)));
  const app = await renderInFs({ creditLimitFunding: CreditLimitFundingScreen });

  // The field starts at 500 and drops a typed point. The zeros that follow must count as cents, or
  // the limit would grow to 5000 and beyond.
  await userEvent.type(screen.getByLabelText('Credit limit'), '.00');
  expect(screen.getByLabelText('Credit limit')).toHaveDisplayValue('500');
  // 720 lies above the present limit of 0 and an account is selected, so the button can be
  // disabled here just because the amount fails validation. One step up then gives 750.
  await fireEvent.changeText(screen.getByLabelText('Credit limit'), '720');
  expect(screen.getByRole('button', { name: 'Review deposit' })).toBeDisabled();
  await userEvent.press(screen.getByLabelText('Raise the limit'));
  await userEvent.press(screen.getByText('Review deposit'));
  await userEvent.press(screen.getByText('Transfer $750'));
  const { failed, unknown } = getCopy().creditLimitIncreaseReviewSheet;
  expect(await screen.findByText(failed)).toBeOnTheScreen();
  await userEvent.press(screen.getByText('Transfer $750'));
  // The message of the first try must not stay beside that of the second.
  expect(screen.queryByText(failed)).toBeNull();
  // On the page and in the sheet over it.
  expect(await screen.findAllByText(unknown)).toHaveLength(2);

  // Back closes the sheet but not the doubt, which the form keeps: limit and account are locked,
  // while the same deposit can still be reviewed and sent.
  await userEvent.press(screen.getByLabelText('Back'));
  expect(screen.getByLabelText('Raise the limit')).toBeDisabled();
  expect(screen.getByRole('button', { name: /Chequing/ })).toBeDisabled();
  await userEvent.press(screen.getByText('Review deposit'));
  await userEvent.press(screen.getByText('Transfer $750'));

  expect(consent.mock.calls[0][0].consents[0].name).toBe('PRE_AUTHORIZED_DEBIT_AGREEMENT');
  // 750 dollars are sent as 75,000 cents. `toEqual` ignores properties that are undefined, so an
  // applicant's missing accountId need not be listed.
  expect(deposit.mock.calls[0][0]).toEqual({ externalAccountId: 'e1', creditLimitCents: 75_000 });
  // The pending screen has replaced the form, so going back can't reach a deposit already sent.
  expect(app.stack()).toEqual(['fsSplashScreen', 'creditFundsPending']);
});

// Each row holds the status, the number of failed markers, the button's text and the route it
// leads to.
it.each([
  ['IN_PROGRESS', 0, 'Return to home', 'home'],
  ['FAILED', 1, 'Try again', 'creditLimitFunding'],
])(
  'shows where a deposit that is %s stands',
  async (creditApplicationFundingStatus, crosses, button, route) => {
    const app = await renderInFs(
      { creditFundsPending: CreditFundsPendingScreen },
      { params: { creditApplicationFundingStatus } },
    );
    // `queryAll` returns an empty list where `getAll` would throw, which the row with no crosses
    // needs.
    expect(screen.queryAllByTestId('step-failed')).toHaveLength(crosses);
    await userEvent.press(screen.getByText(button));
    expect(app.currentRoute()?.name).toBe(route);
  },
);

it('counts a declined applicant as gone only once they confirm', async () => {
  const app = await renderInFs({ CreditCheckFailed: CreditCheckFailedScreen });
  // The check at the top of the second round proves that closing the sheet in the first round
  // logged nothing.
  for (const choice of ['sheet-close', 'sheet-exit']) {
    expect(app.events).toEqual([]);
    await userEvent.press(screen.getByTestId('close-button'));
    await userEvent.press(screen.getByTestId(choice));
  }
  expect(app.tags).toEqual(['credit_credit_check_declined_credit_builder_dropoff']);
  expect(app.currentRoute()).toMatchObject({ name: 'home', params: { isRefresh: true } });
});

it('explains a refusal, with links to the French pages of the bureau and of support', async () => {
  // The settings object is shared by the module, so the addresses are put in before the screen
  // renders.
  settings.services = {
    creditBureauSite: 'https://bureau.example',
    financialSupportSite: 'https://help.example',
  };
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await renderInFs(<CreditCheckFailedScreen />, { language: 'fr' });
  const { creditCheckFailedScreen: page, creditDeniedInfo: sheet } = getCopy();

  // Three texts are pressed but just two addresses are expected. `findByText` waits for texts that
  // show up after an earlier press.
  for (const text of [page.learnMore, sheet.notApprovedInfoLink, sheet.notApprovedInfoLinkFooter]) {
    await fireEvent.press(await screen.findByText(text));
  }
  expect(openURL.mock.calls).toEqual([['https://bureau.example/fr'], ['https://help.example/hc/fr-ca']]);
});
