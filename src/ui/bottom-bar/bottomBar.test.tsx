/*
 * Checks the tab bar in two ways. The table gives made-up navigator states straight to the
 * functions of `tabState`. The other tests render the bar, press a tab and compare what was
 * called, in order; `note` records those calls in the shared `calls` list, which `press` empties
 * at its start.
 */
import { StackActions } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { renderWithProviders } from '#tests/renderWithProviders';
import { AppContext } from '@/core/container/appContext';
import { addEventListener } from '@/core/events/eventBus';
import { ROUTES } from '@/core/navigation/routes';
import { declareScreens } from '@/core/navigation/screenTable';
import { defaultBottomTabs } from '@/home/defaultBottomTabs';
import { AuthContext } from '@/identity/authContext';
import { BottomBar } from './BottomBar';
import { getActiveTab, isHiddenByScreen } from './tabState';

/**
 * Positions in `defaultBottomTabs`, and so dependent on its order.
 */
const [HOME, SCAN, DISCOVER] = [0, 1, 2];
/** The state of the tabs; the focused one has these screens, or has not been opened yet. */
const tabs = (index: number, ...screens: string[]) => ({
  index,
  routes: defaultBottomTabs.map(({ route }, tab) => ({
    key: `${route}-key`,
    name: route,
    state:
      tab === index && screens.length > 0
        ? {
            type: 'stack',
            key: 'stack',
            index: screens.length - 1,
            routes: screens.map((name) => ({ name })),
          }
        : undefined,
  })),
});

// Runs before the cases below, the last of which needs a screen that hides the bar.
declareScreens([{ route: ROUTES.FS, hidesBottomBar: true, needsSignIn: false }]);

it.each([
  ['a tab that has not been opened', tabs(SCAN), SCAN, false],
  ['the home screen', tabs(HOME, ROUTES.HOME), HOME, false],
  ['the scan screen', tabs(SCAN, ROUTES.SCAN), SCAN, false],
  ['a screen over the first one', tabs(DISCOVER, ROUTES.DISCOVER, ROUTES.OFFERS), -1, false],
  ['a screen that needs the room', tabs(HOME, ROUTES.HOME, ROUTES.FS), -1, true],
])('on %s it marks the right tab', (_, state, active, isHidden) => {
  expect([getActiveTab(state), isHiddenByScreen(state)]).toEqual([active, isHidden]);
});

const calls: unknown[][] = [];
/**
 * Makes a function that records its name and arguments, so that calls to different objects end up
 * in one sequence.
 */
const note =
  (name: string) =>
  (...values: unknown[]) => {
    calls.push([name, ...values]);
  };

/**
 * Renders the bar in the given state, presses one tab and gives the calls that followed, without
 * the log entries. These stay in `calls`, as `filter` makes a new list.
 */
async function press(testID: string, state: object, isAuthenticated = false, defaultPrevented = false) {
  calls.length = 0;
  const navigation = {
    emit: () => ({ defaultPrevented }),
    dispatch: note('dispatch'),
    navigate: note('navigate'),
  };
  await renderWithProviders(
    <AppContext value={{ logger: { event: note('log') } } as never}>
      <AuthContext value={{ isAuthenticated, setOriginLocation: note('origin') } as never}>
        <BottomBar
          {...({ state, navigation } as unknown as ComponentProps<typeof BottomBar>)}
          tabs={defaultBottomTabs}
        />
      </AuthContext>
    </AppContext>,
  );
  await fireEvent.press(screen.getByTestId(testID));
  return calls.filter(([name]) => name !== 'log');
}

it('opens another tab, once the guest has signed up where that is needed', async () => {
  // The arguments that follow the route when a tab is opened: no params, and the merge option.
  const merge = [undefined, { merge: true }];
  expect(await press('discover-tab', tabs(HOME))).toEqual([['navigate', ROUTES.DISCOVER_TAB, ...merge]]);
  expect(await press('scan-tab', tabs(HOME), true)).toEqual([['navigate', ROUTES.SCAN_TAB, ...merge]]);
  // The tab must be noted as origin before the sign-up page opens.
  expect(await press('scan-tab', tabs(HOME))).toEqual([
    ['origin', ROUTES.SCAN_TAB],
    ['navigate', ROUTES.SIGNUP],
  ]);
  // Here a listener has prevented the press, so the bar opens nothing.
  expect(await press('discover-tab', tabs(HOME), false, true)).toEqual([]);
});

it('goes back to the first screen of the focused tab, and reports every press', async () => {
  const heard = jest.fn();
  const stop = addEventListener('bottom_tab_pressed', heard);
  expect(await press('home-tab', tabs(HOME, ROUTES.HOME, ROUTES.OFFERS))).toEqual([
    ['dispatch', { ...StackActions.popToTop(), target: 'stack' }],
  ]);
  // Takes the listener off, so that it hears no later presses.
  stop();
  expect(heard).toHaveBeenCalledWith({ route: ROUTES.HOME_TAB });
  // The log entry comes before the dispatch. Its path is read from `navigationRef` and not from
  // the state passed in, whose top screen is the offers.
  expect(calls[0]).toEqual([
    'log',
    'element_clicked',
    { path: ROUTES.HOME, element_name: 'home', element: 'bottom_tab' },
    ['analytics'],
  ]);
});
