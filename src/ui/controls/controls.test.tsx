/*
 * Finds small controls by their accessible roles, names and test ids, and checks what they do:
 * buttons that navigate, a locale switcher made of radios, and a chip with an icon. The navigation
 * cases share one table, and the other two controls have a test each. `getByRole` throws unless
 * exactly one element matches, so a control that loses its role or label fails before the
 * assertion after it.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { getCurrentScreen, renderInNavigator } from '#tests/renderInNavigator';
import { renderWithProviders } from '#tests/renderWithProviders';
import { AppContext } from '@/core/container/appContext';
import { ROUTES } from '@/core/navigation/routes';
import { JoinNowCard } from '../cards/JoinNowCard';
import { LocationButton } from '../header/LocationButton';
import { Chip } from './Chip';
import { LocaleSwitcher } from './LocaleSwitcher';
import { RoundUpCard } from './RoundUpCard';

// `JoinNowCard` has two rows because two of its buttons lead to the same route. The pattern `/./`
// accepts any name that isn't empty.
it.each([
  [ROUTES.SIGNUP, JoinNowCard, /Join/],
  [ROUTES.SIGNUP, JoinNowCard, /Sign in/],
  [ROUTES.KELMS_FOR_GOOD, RoundUpCard, /./],
  [ROUTES.STORE_LOCATOR.ROOT, LocationButton, /restaurant/i],
])('a button leads to %s', async (route, Control, name) => {
  await renderInNavigator(
    <AppContext value={{ userEvent: { log: jest.fn() } } as never}>
      <Control />
    </AppContext>,
    [route],
  );
  await fireEvent.press(screen.getByRole('button', { name }));
  expect(getCurrentScreen()).toBe(route);
});

it('the locale switcher marks the present locale, and switches to another', async () => {
  const setCurrentLocale = jest.fn();
  const supportedLocales = [
    { code: 'en-CA', language: 'en', region: 'CA' },
    { code: 'fr-CA', language: 'fr', region: 'CA' },
  ] as never;
  await renderWithProviders(<LocaleSwitcher />, { supportedLocales, setCurrentLocale });
  expect(screen.getByRole('radio', { name: 'en-CA' })).toBeChecked();
  await fireEvent.press(screen.getByRole('radio', { name: 'fr-CA' }));
  // Language and region arrive as two arguments. Comparing the whole list of calls also shows that
  // one press made one call.
  expect(setCurrentLocale.mock.calls).toEqual([['fr', 'CA']]);
});

it('a chip’s icon is hidden from screen readers, and its text is not', async () => {
  await renderWithProviders(
    <Chip testID="chip" icon={{ variant: 'locked' }}>
      Members
    </Chip>,
  );
  expect(screen.getByText('Members')).toBeVisible();
  // Queries skip hidden elements by default. The next line finds the icon with them included,
  // since a chip that drew no icon would pass this line too.
  expect(screen.queryByTestId('chip-icon')).toBeNull();
  expect(screen.getByTestId('chip-icon', { includeHiddenElements: true })).toBeOnTheScreen();
});
