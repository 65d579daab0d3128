/*
 * Tests the profile form through what a guest sees and presses, with the saving functions and the
 * content query replaced by mocks. `fillIn` renders the page for a signed-in guest and types by
 * label, `save` presses the button, and the tests then look at the toasts and at what the mocks
 * were given. The mocks are shared by the tests, so `beforeEach` resets them.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { kit } from '@/vq-design-system/src/kit';
import { AuthContext, type AuthContextValue, useAuthContext } from '../../../authContext';
import { configUserDetails } from '../../../model/userDetails';
import { Profile } from './Profile';

/**
 * Jest lifts `jest.mock` above the other statements and lets its factory use only outer names that
 * begin with `mock`. The inner arrow reads `mockFeature` at render time, when it has been set.
 */
const mockFeature = jest.fn();
jest.mock('../useFeatureAccount', () => ({ useFeatureAccount: () => mockFeature() }));
jest.mock('@/ui/header/CartButton', () => ({ CartButton: () => null }));

const updates = { updateUserInfo: jest.fn(), updateUserCommPrefs: jest.fn() };
/**
 * The e-mail box starts ticked, so the first press on it is a no.
 */
const details = configUserDetails({ name: 'Robin', isoCountryCode: 'CAN', promotionalEmails: true });

function SignedIn() {
  // Keeps the rest of the context from `renderWithProviders`. The user is fixed here, so a save
  // doesn't change the record that the form compares with.
  const auth: AuthContextValue = {
    ...useAuthContext(),
    ...updates,
    user: { cognitoId: '1', details, uniquePurchasedItems: [] },
  };
  return (
    <AuthContext value={auth}>
      <NavigationContainer>
        <Profile />
        <kit.ToastOutlet />
      </NavigationContainer>
    </AuthContext>
  );
}

async function fillIn(typed: Record<string, string>) {
  await renderWithProviders(<SignedIn />);
  for (const [label, text] of Object.entries(typed))
    await fireEvent.changeText(screen.getByLabelText(label), text);
}

const save = () => userEvent.press(screen.getByRole('button', { name: 'Update' }));

beforeEach(() => {
  for (const update of Object.values(updates)) update.mockReset();
  mockFeature.mockReturnValue({
    featureAccountData: { emailAndPushOptInSettings: [{ _type: 'optInSettingBoolean', key: 'news' }] },
  });
});

it('saves the details as the servers keep them, and the preferences only if their box was changed', async () => {
  // The mask drops the x from `7x`, and the saved date pads the parts to 1990-03-07. The phone
  // number gets its country prefix, and the postal code loses the space at its end.
  const typed = {
    Day: '7x',
    Month: '3',
    Year: '1990',
    'Phone number': '(416) 555-0123',
    'Postal code': 'M5V 2T6 ',
  };
  await fillIn(typed);
  await save();
  expect(await screen.findByText('Your profile is up to date')).toBeOnTheScreen();
  expect(updates.updateUserInfo.mock.calls[0][0]).toMatchObject({
    dob: '1990-03-07',
    phoneNumber: '+14165550123',
    zipcode: 'M5V 2T6',
  });
  expect(updates.updateUserCommPrefs).not.toHaveBeenCalled();

  // The press turns the ticked box off, so the one setting `news` is answered with the string
  // `'false'`.
  await userEvent.press(screen.getByRole('checkbox'));
  await save();
  await waitFor(() => expect(updates.updateUserCommPrefs).toHaveBeenCalled());
  expect(updates.updateUserCommPrefs.mock.calls[0][0]).toEqual([{ id: 'news', value: 'false' }]);
});

// The details are saved first, so their refusal has to stop the save before the preferences.
it('leaves the preferences alone when the details were refused', async () => {
  updates.updateUserInfo.mockRejectedValue(new Error('refused'));
  await fillIn({});
  await userEvent.press(screen.getByRole('checkbox'));
  await save();
  expect(await screen.findByText('We couldn’t update your profile')).toBeOnTheScreen();
  expect(updates.updateUserCommPrefs).not.toHaveBeenCalled();
});

// With no content data there are no setting keys to answer, so the save must fail before it sends
// even the details.
it('doesn’t save a no to e-mails while the preferences behind it are unknown', async () => {
  mockFeature.mockReturnValue({ featureAccountData: null, retryFeatureAccount: jest.fn() });
  await fillIn({});
  await userEvent.press(screen.getByRole('checkbox'));
  await save();
  expect(await screen.findAllByText('We couldn’t update your profile')).not.toHaveLength(0);
  expect(updates.updateUserInfo).not.toHaveBeenCalled();
});

// In the first case the month is wrong too, but the missing day and year are named first. The last
// takes its year from today's, so the guest stays five years old whenever the test runs.
it.each([
  [{ Month: '13' }, /day and year/],
  [{ Day: '1', Month: '13', Year: '1990' }, /Please check the month/],
  [{ Day: '1', Month: '1', Year: String(new Date().getFullYear() - 5) }, /can’t create an account/],
])('says what is wrong with the date %j', async (typed, text) => {
  await fillIn(typed);
  expect(await screen.findByText(text)).toBeOnTheScreen();
});
