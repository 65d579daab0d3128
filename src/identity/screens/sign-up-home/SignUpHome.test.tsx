/*
 * Opens the sign-up screen through real navigation with various route parameters, and checks the
 * chosen tab, the campaign's card field and the redirect of signed-in guests. The campaign query
 * is mocked, while signing in runs against the miniature servers.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithIdentity } from '#tests/renderWithIdentity';
import { IntlContext, useLocale } from '@/core/locale/intlContext';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES, routes } from '@/core/navigation/routes';
import type { AuthContextValue } from '../../authContext';
import { SignUpHome } from './SignUpHome';
import { useFeatureAccountForm } from './useFeatureAccountForm';

jest.mock('./useFeatureAccountForm');
const useAccountForm = jest.mocked(useFeatureAccountForm);

const servers = setUpServers();
let auth: AuthContextValue;

const readableLanguages = { en: 'English', fr: 'Français', de: 'Deutsch', it: 'Italiano' };
const readableRegions = { CA: 'Canada', US: 'United States' } as never;
/**
 * Supplies language and region names on top of the current locale values.
 */
const Screen = () => (
  <IntlContext value={{ ...useLocale(), readableLanguages, readableRegions, supportedLocales: [] }}>
    <SignUpHome />
  </IntlContext>
);
const Blank = () => null;

/**
 * With merge, parameters from an earlier open on the same route stay unless overwritten.
 */
const open = (params: object) => act(() => navigationRef.navigate(ROUTES.SIGNUP, params, { merge: true }));
const isOnSignIn = () => screen.getByTestId('tab-signIn').props.accessibilityState?.selected;

const runCampaign = (shouldDisplayExtraFields: boolean) =>
  useAccountForm.mockReturnValue({
    featureAccountForm: { activeCampaigns: [{ campaignId: 'link-card', shouldDisplayExtraFields }] } as never,
    featureAccountFormLoading: false,
  });

beforeEach(async () => {
  // Set before rendering, since the mocked hook is read as soon as the screen draws.
  runCampaign(true);
  await renderWithIdentity({
    servers,
    screens: { [ROUTES.HOME]: Blank, [ROUTES.SIGNUP]: Screen, [routes.info]: Blank },
    onAuth: (value) => {
      auth = value;
    },
  });
});

it('opens the tab that the route asks for, each time anew', async () => {
  await open({ activeRouteIsSignIn: true });
  expect(isOnSignIn()).toBe(true);
  await userEvent.press(screen.getByTestId('tab-signUp'));
  expect(isOnSignIn()).toBe(false);
  // The values equal those of the first open, but navigating makes a new params object, and that
  // alone brings the sign-in tab back.
  await open({ activeRouteIsSignIn: true });
  expect(isOnSignIn()).toBe(true);
});

it('shows the number of the card that a campaign links', async () => {
  await open({ campaignId: 'link-card', identifier: 6006491234, activeRouteIsSignIn: true });
  expect(screen.getByTestId('card-number-input')).toHaveDisplayValue('6006491234');

  runCampaign(false);
  // The identifier 6006491234 is still in the merged parameters, so the field disappears because
  // of shouldDisplayExtraFields, not for want of a number.
  await open({ campaignId: 'link-card', activeRouteIsSignIn: true });
  expect(screen.queryByTestId('card-number-input')).toBeNull();
});

it('takes signed-in guests of a marketing link on to their account', async () => {
  await act(() => auth.signIn({ email: 'robin@example.com', navigateOnSuccess: false }));
  const [{ code: otpCode = '' } = {}] = await servers.readOutbox();
  await act(() => auth.validateOtpCode({ otpCode }));
  // The link is opened only once the user is loaded.
  await waitFor(() => expect(auth.user).not.toBeNull());

  await open({ bId: 'guest 7' });
  // The account screen takes the place of the sign-up screen, so going back leads home, and bId
  // travels along.
  await waitFor(() =>
    expect(navigationRef.getRootState()?.routes).toMatchObject([
      { name: ROUTES.HOME },
      { name: routes.info, params: { bId: 'guest 7' } },
    ]),
  );
});
