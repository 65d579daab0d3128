/*
 * Tests the personal details, the change of address, the offers consent and the documents against
 * a faked API. `fakeApi` gives each test an `answer` function that sets the reply for an endpoint
 * and returns a mock, on which a single refusal can be queued or the last request read. Screens
 * are rendered with `renderInFs`, while `addressMapAPI` and `documentsOf` are called directly.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type Account, accountTable } from '../api/table/banking/accounts';
import { agreementTable } from '../api/table/customer/agreement';
import { consentTable } from '../api/table/customer/consent';
import { customerTable } from '../api/table/customer/customer';
import { kycTable } from '../api/table/customer/kyc';
import { profileTable } from '../api/table/customer/profile';
import { KycApplicationContext } from '../application/store/kycApplicationContext';
import { fakeApi, refusal } from '../testing/fakeApi';
import { renderInFs } from '../testing/renderInFs';
import { addressMapAPI } from './model/addressMapAPI';
import { documentsOf } from './model/documents';
import { DocumentsScreen } from './screens/DocumentsScreen';
import { ProfileHomeScreen } from './screens/ProfileHomeScreen';
import { ProfileResidentialAddressScreen } from './screens/ProfileResidentialAddressScreen';

const customer = { firstName: 'Robin', lastName: 'Ames', email: '', isQuebecUser: false };
/**
 * Has no country, as in the body sent to the back end; tests that need the full address add one.
 */
const address = {
  buildingNumber: '25',
  street: 'Portland Street',
  city: 'Toronto',
  province: 'ON',
  postalCode: 'M5V 2M9',
};

let answer: ReturnType<typeof fakeApi>;
// A new fake for each test, so replies set in one don't carry over. The customer is answered here
// for all of them.
beforeEach(() => {
  answer = fakeApi();
  answer(customerTable.getCustomer, () => customer);
});
afterEach(() => jest.restoreAllMocks());

describe('personal details', () => {
  it('shows the phone number and the address, and hides the address once it can’t be read', async () => {
    answer(profileTable.getProfile, () => ({}));
    const application = answer(kycTable.getKYCApplication, () => ({ ...address, country: 'CA' }));
    const app = await renderInFs({ profileHome: ProfileHomeScreen });
    expect(await screen.findByText(/25 Portland Street/)).toBeVisible();
    expect(screen.getByText('(416) 555-0123')).toBeVisible();

    // Refuses one read only: the one made when the guest comes back to the screen. The first read
    // has already succeeded, so this shows that an address on display is taken away again.
    application.mockRejectedValueOnce(refusal(404) as never);
    await app.navigate('ProfileUpdatePhone');
    await app.goBack();
    expect(screen.queryByTestId('profile-residential-address')).toBeNull();
  });

  it('gives a new address to the application that still holds the old one', async () => {
    const currentAddress = { ...address, country: 'CA' };
    // Differs from the old address in the building number alone, so the final check can't pass
    // with the old one.
    const moved = { ...currentAddress, buildingNumber: '7' };
    answer(kycTable.findAddresses, () => ({
      items: [{ id: '7', text: '7 Portland Street', description: '' }],
    }));
    answer(kycTable.retrieveAddress, () => moved);
    answer(customerTable.patchCustomer, () => customer);
    // Stands in for the store's dispatch, so the test sees what would be written without running
    // the reducer.
    const dispatch = jest.fn();
    await renderInFs(
      <KycApplicationContext value={{ store: { residentialAddress: { currentAddress } }, dispatch }}>
        <ProfileResidentialAddressScreen />
      </KycApplicationContext>,
      { route: 'ProfileResidentialAddress' },
    );
    await userEvent.press(screen.getByTestId('address-dropdown-input'));
    await fireEvent.changeText(screen.getByLabelText('Enter your address'), '7 port');
    await fireEvent.press(await screen.findByRole('radio'));
    await userEvent.press(screen.getByRole('button', { name: 'Select' }));
    await userEvent.press(screen.getByRole('button', { name: /^Save/ }));
    // The store gets the whole address, country included, although the request leaves the country
    // out.
    expect(dispatch.mock.lastCall[0].payload).toEqual({ currentAddress: moved });
  });

  it('leaves the consent switch on what the back end holds', async () => {
    // Plays the back end's record. Only an accepted post changes it, and the profile is read from
    // it.
    let isGiven = false;
    answer(profileTable.getProfile, () => ({ personalizedOffersConsented: isGiven }));
    const post = answer(consentTable.postConsent, ({ consents }) => {
      isGiven = consents[0].action === 'GRANT';
    });
    await renderInFs({ profileHome: ProfileHomeScreen });

    // The refusal replaces the fake's own answer for one call, so `isGiven` stays false and the
    // switch has to stay off.
    post.mockRejectedValueOnce(refusal(500) as never);
    await userEvent.press(screen.getByRole('switch'));
    expect(await screen.findByText(/couldn’t save your choice/)).toBeVisible();
    expect(screen.getByRole('switch')).not.toBeChecked();

    // The switch is still off, so this second press asks for GRANT again instead of withdrawing.
    await userEvent.press(screen.getByRole('switch'));
    expect(await screen.findByText('Personalized offers are on.')).toBeVisible();
    expect(screen.getByRole('switch')).toBeChecked();
    expect(post.mock.lastCall?.[0]).toEqual({
      consents: [{ name: 'CONSENT_FOR_PERSONALIZED_OFFERS', type: 'EXPLICIT', action: 'GRANT' }],
    });
  });
});

it('sends a unit number only when there is one', () => {
  // `toStrictEqual` would also fail on a `unitNumber` key holding undefined, so this proves that
  // the key is absent. It shows the country being dropped as well.
  expect(addressMapAPI({ ...address, unitNumber: '', country: 'CA' })).toStrictEqual({
    currentAddress: address,
  });
  expect(addressMapAPI({ ...address, unitNumber: '4' }).currentAddress.unitNumber).toBe('4');
});

describe('documents', () => {
  it('adds what a secured card and Quebec call for', () => {
    // The account doesn't say that it is secured, so the separate `subAccountType` decides. With
    // no everyday account beside it, the deposit disclosure is added to the credit group.
    const [{ types }] = documentsOf({
      accounts: [{ type: 'credit', status: 'OPEN' }],
      isQuebecUser: true,
      subAccountType: 'SECURED',
    });
    // The first two types are those that any credit account brings.
    expect(types.slice(2)).toEqual(['CREDIT_CARDHOLDER_DISCLOSURE_MOBILE', 'DEPOSIT_ACCOUNT_DISCLOSURE']);
  });

  it('loads the accounts itself, and opens a document in the guest’s language', async () => {
    // The first read is refused, which leads to the retry button; the second gets the account.
    answer(accountTable.getAccountsNoFilter, () => [{ type: 'credit' } as Account]).mockRejectedValueOnce(
      refusal(500) as never,
    );
    // English comes first and the codes are in capitals, so taking the first entry or comparing
    // case exactly would fail the test. The path is put in the address to show which type was
    // asked for.
    answer(agreementTable.getAgreement, (_, path) => ({
      list: ['EN', 'FR'].map((language) => ({ language, agreementUrl: `${language}${path}` })),
    }));
    const app = await renderInFs({ documents: DocumentsScreen }, { language: 'fr' });
    await userEvent.press(await screen.findByRole('button', { name: 'Réessayer' }));
    await userEvent.press(await screen.findByText('Convention du titulaire'));
    await waitFor(() =>
      expect(app.currentRoute()).toMatchObject({
        name: 'pdfDisplayScreen',
        params: { url: 'FR/agreements?types=CREDIT_CARDHOLDER_AGREEMENT' },
      }),
    );
  });
});
