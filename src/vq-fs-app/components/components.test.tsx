/*
 * Tests several shared components through what the holder sees and where the app goes next:
 * closing a screen, an application's header, locked tiles, avatar kinds and legal text. Most tests
 * render inside the mini-app's harness and read the current route from it; the avatar test calls
 * its function directly.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { AccountType } from '../api/table/banking/accounts';
import { renderInFs } from '../testing/renderInFs';
import { getAvatarProps } from './avatars/avatarProps';
import { LegalText } from './content/LegalText';
import { ActionTile } from './onboarding/ActionTile';
import { Header } from './onboarding/Header';
import { useUpdateAction } from './onboarding/useUpdateAction';
import { BaseScreen } from './screen/BaseScreen';

const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

// One test below turns on fake timers, which would otherwise stay on for the tests after it.
afterEach(() => jest.useRealTimers());

test('a screen asks before it closes, and has no footer unless it says so', async () => {
  const { currentRoute } = await renderInFs(
    <BaseScreen
      footerButtonText="Next"
      onCloseNavigate="documents"
      onCloseNavigateParams={{ from: 'here' }}
    />,
    { route: 'debug' },
  );
  // The footer's text is given, yet it alone doesn't bring up a footer.
  expect(screen.queryByText('Next')).toBeNull();
  await press('Close');
  // Staying must leave the route unchanged and let the question be asked again.
  await press('No, stay');
  expect(currentRoute()?.name).toBe('debug');
  await press('Close');
  await press('Yes, leave');
  expect(currentRoute()).toMatchObject({ name: 'documents', params: { from: 'here' } });
  expect(screen.queryByText('Yes, leave')).toBeNull();
});

// A row holds the props, the route expected and the number of `onClosePress` calls. Closing leads
// to a refreshed home by default or to `to`, and with `navigationParams` it navigates without
// calling `onClosePress`.
test.each([
  [{}, { name: 'home', params: { isRefresh: true } }, 1],
  [{ to: 'documents' as const }, { name: 'documents', params: undefined }, 1],
  [
    { navigationParams: { route: 'documents' as const, params: { a: 1 } } },
    { name: 'documents', params: { a: 1 } },
    0,
  ],
])('an application’s header with %j leaves for its route', async (props, route, calls) => {
  const onClosePress = jest.fn();
  const { currentRoute } = await renderInFs(
    <Header {...props} hideExitConformationModal onClosePress={onClosePress} />,
    { route: 'debug' },
  );
  await press('Close');
  expect(currentRoute()).toMatchObject(route);
  expect(onClosePress).toHaveBeenCalledTimes(calls);
});

// Both rows pass the secondary label, but only the credit product shows it; the deposit account
// keeps its own name.
test.each([
  [AccountType.credit, true, 'Secured card'],
  [AccountType.deposit, false, 'Kelms Everyday Account'],
])('it names the %s product, and offers help by the flag', async (accountType, hasChatbot, product) => {
  await renderInFs(
    <Header accountType={accountType} secondaryHeaderLabel="Secured card" showChatbotButton />,
    { flags: { 'kelmbot-application': hasChatbot } },
  );
  expect(screen.getByText(product)).toBeOnTheScreen();
  expect(screen.queryAllByRole('button', { name: 'Help' })).toHaveLength(hasChatbot ? 1 : 0);
});

/**
 * Both tiles share one lock, and each `onPress` resolves to the follow-up function itself, leaving
 * the tile to run it.
 */
function Tiles({ followUp }: { followUp: () => unknown }) {
  const { actionLockRef } = useUpdateAction();
  return ['Save', 'Spend'].map((label) => (
    <ActionTile key={label} ref={actionLockRef} label={label} onPress={async () => followUp} />
  ));
}

test('only one tile’s follow-up runs until the screen is focused again; one that failed may be tried again', async () => {
  // Only the first call fails; later ones return undefined and count as successes.
  const followUp = jest.fn().mockRejectedValueOnce(new Error('Offline'));
  const { navigate, goBack } = await renderInFs(<Tiles followUp={followUp} />);
  jest.useFakeTimers();
  const choose = async (...labels: string[]) => {
    for (const label of labels) await userEvent.press(screen.getByText(label));
    // Moves the fake clock on by 500 ms and lets promises settle, so a follow-up that waits on a
    // timer gets to run.
    await act(() => jest.advanceTimersByTimeAsync(500));
  };
  await choose('Save');
  await choose('Save', 'Spend');
  // The failed first try makes one call and the second `Save` another; `Spend` is held back by the
  // lock.
  expect(followUp).toHaveBeenCalledTimes(2);
  // Leaving the screen and coming back gives it the focus anew, which frees the lock for the third
  // call.
  await navigate('debug');
  await goBack();
  await choose('Spend');
  expect(followUp).toHaveBeenCalledTimes(3);
});

// The number in the first row also checks that the alias comes back as a string.
test.each([
  [4165550123, 'tel', '4165550123'],
  ['jo@example.com', 'email', 'jo@example.com'],
  ['@jo', 'userName', 'jo'],
  ['416 55', 'loading', '416 55'],
  ['Jo 2', 'name', 'Jo 2'],
])('the avatar of %s is of the kind %s', (value, type, alias) => {
  expect(getAvatarProps(value)).toMatchObject({ type, alias });
});

test('a legal text keeps its headings, numbers and signs, and opens its links in the app', async () => {
  // The list starts at 3, so its second item must be numbered 4, and the ampersand and quotes must
  // not turn into HTML entities.
  const text =
    '# Terms\n\nFees & "charges" are **yours**.\n\n3. See [the policy](https://example.com/p).\n4. Sign.';
  const { currentRoute } = await renderInFs(<LegalText>{text}</LegalText>);
  expect(screen.getByRole('header', { name: 'Terms' })).toBeOnTheScreen();
  expect(screen.getByText('Fees & "charges" are yours.')).toBeOnTheScreen();
  expect(screen.getByText('4.')).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('link'));
  expect(currentRoute()).toMatchObject({ name: 'inAppBrowser', params: { url: 'https://example.com/p' } });
});
