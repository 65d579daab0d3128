/*
 * Renders the two savings screens against a fake API and checks what a guest sees and where the
 * buttons lead. The cases cover the French format of amounts, the language of the agreement and
 * its PDFs, declining, accepting, and a document that fails to open.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { agreementTable } from '../api/table/customer/agreement';
import { fakeApplicant } from '../testing/applicant';
import { everydayAccount } from '../testing/everydayRecords';
import { fakeApi, refusal } from '../testing/fakeApi';
import { renderInFs } from '../testing/renderInFs';
import { DepositApprovedScreen } from './DepositApprovedScreen';
import { HisaHome } from './HisaHome';

// Gives `Linking.openURL` its real implementation back after the spy.
afterEach(() => jest.restoreAllMocks());

it('writes the savings figures in the guest’s language', async () => {
  await renderInFs({ hisaHome: HisaHome }, { language: 'fr' });

  // `\s` also matches the non-breaking space that French formatting can put before the dollar
  // sign.
  expect(screen.getByText(/502,48\s\$/)).toBeOnTheScreen();
  await userEvent.press(screen.getByText('Détails'));
  expect(screen.getByText('0000 1234 5678 9012')).toBeOnTheScreen();
});

it('gives a Quebec customer the agreement in French, and its PDF in the language chosen', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  // Builds each address from the language and the type asked for, so the calls to `openURL` show
  // both.
  fakeApi()(agreementTable.getAgreement, (_, path) => ({
    list: ['EN', 'FR'].map((language) => ({ language, agreementUrl: `${language} ${path.split('=')[1]}` })),
  }));
  // The app stays in English here. The Quebec flag alone turns the text French, while the document
  // tabs still start at English, hence `EN` for the first PDF.
  const customer = { firstName: 'Camille', lastName: 'Roy', email: '', isQuebecUser: true };
  const { currentRoute } = await renderInFs(
    { DepositApproved: DepositApprovedScreen },
    { customer, accounts: [] },
  );

  await userEvent.press(screen.getByText('Convention de compte de dépôt (PDF)'));
  await userEvent.press(screen.getByText('Français'));
  await userEvent.press(screen.getByText('Déclaration du compte de dépôt (PDF)'));
  expect(openURL.mock.calls).toEqual([['EN DEPOSIT_ACCOUNT_AGREEMENT'], ['FR DEPOSIT_ACCOUNT_DISCLOSURE']]);

  // The customer can't accept before the end is reached. Content 400 high then counts as fully
  // seen without any scrolling.
  expect(screen.queryByText('Accepter')).toBeNull();
  await fireEvent(screen.getByTestId('deposit-agreement'), 'contentSizeChange', 390, 400);
  expect(screen.getByText('Accepter')).toBeOnTheScreen();

  // Declining first opens a sheet, and only its exit button leads home.
  await userEvent.press(screen.getByText('Refuser'));
  await userEvent.press(screen.getByTestId('sheet-exit'));
  expect(currentRoute()?.name).toBe('home');
});

it('goes on with the application after the approval, and offers no refusal of an account that is open', async () => {
  // With `onfido` already done, accepting resumes the application at `accountPurpose`.
  fakeApplicant({ progress: ['onfido'] });
  const { currentRoute } = await renderInFs(
    { DepositApproved: DepositApprovedScreen },
    { accounts: [everydayAccount()] },
  );
  await fireEvent(screen.getByTestId('deposit-agreement'), 'contentSizeChange', 390, 400);
  expect(screen.queryByText('Decline')).toBeNull();
  await userEvent.press(screen.getByText('Accept'));
  expect(currentRoute()?.name).toBe('accountPurpose');
});

it('says so when an agreement can’t be opened', async () => {
  fakeApi()(agreementTable.getAgreement, () => Promise.reject(refusal(500)));
  await renderInFs({ DepositApproved: DepositApprovedScreen });
  await userEvent.press(screen.getByText('Deposit account agreement (PDF)'));
  // The message appears after the rejected request has settled, so the test waits for it.
  expect(await screen.findByText(/We couldn’t open this document/)).toBeOnTheScreen();
});
