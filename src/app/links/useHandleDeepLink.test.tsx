/*
 * Mounts the hook in a small navigator, sends it links over the event bus and checks the screen,
 * the sheet and the calls to services. The listener for links is replaced, so that only the events
 * a test emits reach the hook. They have to come after rendering, because the hook subscribes in
 * an effect.
 */
import { act, waitFor } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { getCurrentScreen, renderInNavigator } from '#tests/renderInNavigator';
import { NetworkContext } from '@/api/network/networkContext';
import { PlacementContext } from '@/cart/checkout/placementContext';
import { settings } from '@/core/config/settings';
import { emitEvent } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import { featureFlags } from '@/core/flags/featureFlags';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { UIProvider } from '@/core/ui-state/UIProvider';
import { type UIContextValue, useUIContext } from '@/core/ui-state/uiContext';
import { startValidationSession } from '@/platform/services/experiencePlatform';
import { useHandleDeepLink } from './useHandleDeepLink';

const mockForget = jest.fn();
// Both methods are needed, as the hook calls `release` on mounting. The factory runs during the
// imports, before `mockForget` has its value, so the arrow function reads it only when called.
// Each `getInstance` returns a new object, and the shared mock counts across them.
jest.mock('./deeplinksListener', () => ({
  DeeplinksListener: {
    getInstance: () => ({ release: () => undefined, forgetShortLinks: () => mockForget() }),
  },
}));
// The scheme comes from the build, which tests don't have.
jest.mock('@/platform/services/experiencePlatform');

let ui: UIContextValue;

function Listener() {
  useHandleDeepLink();
  // Each render writes the value anew, so a test that reads `ui` after `act` sees the current
  // sheet.
  ui = useUIContext();
  return null;
}

// The second column lists the expected calls. The token is gone from the path, while the session's
// id, which the service needs, remains.
it.each([
  [true, [['https://experience.example', '/menu?adb_validation_sessionid=7']]],
  [false, []],
])(
  'follows a marketer’s link, and starts its session without secrets if the flag is %s',
  async (isOn, sessions) => {
    settings.services = { experiencePlatform: 'https://experience.example' };
    // This answers for every flag, but `/menu` isn't gated, so only the start of the session
    // depends on it.
    jest.spyOn(featureFlags, 'getFlag').mockResolvedValue(isOn);
    // Otherwise the calls of the row before could count here too.
    jest.mocked(startValidationSession).mockClear();
    await renderInNavigator(<Listener />, [ROUTES.MENU.MAIN], { [ROUTES.MENU.MAIN]: 'menu' });

    await act(async () =>
      emitEvent(AppEventName.DEEPLINK, { route: '/menu?token=abc&adb_validation_sessionid=7' }),
    );

    await waitFor(() => expect(getCurrentScreen()).toBe(ROUTES.MENU.MAIN));
    // Neither parameter reaches the screen, since `withAllowedQuery` runs before the navigation.
    expect(navigationRef.getCurrentRoute()?.params).toEqual({});
    expect(jest.mocked(startValidationSession).mock.calls).toEqual(sessions);
  },
);

it.each([
  ['closes the app’s sheet', true],
  ['leaves the sheet that says that the connection is lost', false],
])('%s when it opens a page', async (_title, connected) => {
  await renderInNavigator(
    <NetworkContext value={{ connection: { connected } } as never}>
      <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
        <UIProvider>
          <Listener />
        </UIProvider>
      </SafeAreaInsetsContext>
    </NetworkContext>,
    [ROUTES.OFFERS],
    { [ROUTES.OFFERS]: 'offers' },
  );
  // The sheet has to be open before the link comes, or the connected case would prove nothing.
  await act(() => ui.setSheetOpen(true));
  await act(async () => emitEvent(AppEventName.DEEPLINK, { route: '/offers' }));
  await waitFor(() => expect(getCurrentScreen()).toBe(ROUTES.OFFERS));
  // Connected, the sheet ends up closed; without a connection it is still open.
  expect(ui.sheetOpen).toBe(!connected);
});

it('goes nowhere with a link to the start page, whatever campaign it names', async () => {
  await renderInNavigator(<Listener />, [ROUTES.OFFERS], { [ROUTES.OFFERS]: '' });
  // Without its query the path is that of the start page, so the handler returns after noting the
  // campaign.
  await act(async () => emitEvent(AppEventName.DEEPLINK, { route: '/?utm_source=mail' }));
  expect(getCurrentScreen()).toBe(ROUTES.HOME);
});

it.each([
  ['idle', 0],
  ['checking', 1],
])('forgets short links only once the guest pays (“%s”: %i)', async (phase, times) => {
  mockForget.mockClear();
  // The hook asks only whether an order is being placed, so a fixed phase and a subscription that
  // never fires will do.
  const placement = { getPhase: () => phase, subscribe: () => () => undefined };
  await renderInNavigator(
    <PlacementContext value={placement as never}>
      <Listener />
    </PlacementContext>,
    [],
  );
  expect(mockForget).toHaveBeenCalledTimes(times);
});
