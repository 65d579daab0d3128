/*
 * Checks the agreement screens against a fake API: a disclosure missing in the user's language,
 * the skipped secured credit check, and the policy language for a Quebec user. The tests assert on
 * what is on screen, on the calls made and on the route opened.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { agreementTable } from '../../api/table/customer/agreement';
import { applicationTable } from '../../api/table/customer/applications';
import type { User } from '../../contexts/userContext';
import { fakeApplicant } from '../../testing/applicant';
import { refusal } from '../../testing/fakeApi';
import { renderInFs } from '../../testing/renderInFs';
import { CreditCheckScreen } from './CreditCheckScreen';
import { DepositPrivacyAgreement, SecuredCreditCheckAgreement } from './privacyTexts';
import { SignupCreditDisclosure } from './SignupCreditDisclosure';

test('a disclosure that is missing in the language is reported, and cannot be accepted', async () => {
  // The only document is English while the app runs in French, so the request succeeds but
  // getPdfUri finds no address.
  fakeApplicant().answer(agreementTable.getAgreement, () => ({
    list: [{ language: 'EN', agreementUrl: 'https://x/en.pdf' }],
  }));
  await renderInFs({ SignupCreditDisclosure }, { language: 'fr' });
  // The inner quotes belong to the toast: outside PRODUCTION it shows the error's own message as a
  // JSON string.
  expect(await screen.findByText('"There is no disclosure in this language"')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Réessayer' })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Accepter et continuer' })).toBeDisabled();
});

test('the skipped credit check sends the secured application in, creating it if need be', async () => {
  const { held, answer } = fakeApplicant();
  // Only the first submission is refused, with a 404; the repeat after the application is created
  // succeeds.
  const submit = answer(applicationTable.submitApplication, () => undefined).mockRejectedValueOnce(
    refusal(404),
  );
  const create = answer(applicationTable.createCreditAccountApplication, () => undefined);
  await renderInFs(
    { SignupCreditCheck: CreditCheckScreen },
    {
      params: { subAccountType: 'SECURED' },
      flags: { 'vqdfs-7519-skip-credit-check-screen-for-secured': true },
    },
  );
  expect(create.mock.lastCall?.[0]).toEqual({ subAccountType: 'SECURED' });
  // Two submissions are the refused one and its repeat, and the step is recorded once, all without
  // a button press.
  expect([submit.mock.calls.length, held.progress]).toEqual([2, ['credit.creditCheck']]);
});

test.each([
  [SecuredCreditCheckAgreement, true],
  [DepositPrivacyAgreement, false],
])('%p gives a Quebec user who reads English the French policy: %p', async (Agreement, isFrench) => {
  // With an English reader, only the Quebec mark can turn the policy French.
  const user = { fsProfileUser: { isQuebecUserSelected: true } } as User;
  const { currentRoute } = await renderInFs(<Agreement />, { user });
  // Each agreement contains its policy link twice, so the first match is taken.
  await userEvent.press(screen.getAllByRole('link')[0]);
  const { url } = currentRoute()!.params as { url: string };
  expect([url.endsWith('/legal/privacy-policy'), url.includes('/fr-CA/')]).toEqual([true, isFrench]);
});
