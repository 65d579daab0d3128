import { createHash } from 'node:crypto';
import type { ApolloClient } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, waitFor } from '@testing-library/react-native';
import {
  type ComponentType,
  createElement,
  Fragment,
  type PropsWithChildren,
  type ReactNode,
  useEffect,
} from 'react';
import { NEVER } from 'rxjs';
import { createClient } from '@/api/createClient';
import { NetworkProvider } from '@/api/network/NetworkProvider';
import { PlacementProvider } from '@/cart/checkout/PlacementProvider';
import type { CartEntry } from '@/cart/model/cartEntry';
import { OrderProvider } from '@/cart/OrderProvider';
import { useOrderContext } from '@/cart/orderContext';
import {
  type AnalyticsContextValue,
  MParticleContext,
  useMParticleContext,
} from '@/core/analytics/analyticsContext';
import { settings } from '@/core/config/settings';
import type { ServiceMode } from '@/core/constants/ordering';
import { ExperimentsProvider } from '@/core/experiments/ExperimentsProvider';
import { LaunchDarklyFlag, LDContext, useLDContext } from '@/core/flags/flagContext';
import type { FlagRecord } from '@/core/flags/flagValues';
import { useLocale } from '@/core/locale/intlContext';
import { LocationProvider } from '@/core/navigation/location/LocationProvider';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { Cognito, doubtSession, getCurrentSession } from '@/core/session/session';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import noop from '@/core/utils/noop';
import { AuthProvider } from '@/identity/AuthProvider';
import { useAuthContext } from '@/identity/authContext';
import { OTPAuthDeliveryMethod } from '@/identity/model/otpDelivery';
import { OffersProvider } from '@/loyalty/offers/OffersProvider';
import { useOffersContext } from '@/loyalty/offers/offersContext';
import { LoyaltyProvider } from '@/loyalty/providers/LoyaltyProvider';
import { useDayPartContext } from '@/menu/dayPartContext';
import { useMenuOptionsContext } from '@/menu/menuOptionsContext';
import { transformMenuObjectToCartItem } from '@/menu/model/product/cartLines';
import {
  convertModActionsToSelections,
  getSelectionsFromMenuData,
} from '@/menu/model/product/startingSelections';
import { DayPartProvider } from '@/menu/providers/DayPartProvider';
import { FeaturesProvider } from '@/menu/providers/FeaturesProvider';
import { MenuProvider } from '@/menu/providers/MenuProvider';
import { PaymentProvider } from '@/payments/PaymentProvider';
import { usePaymentContext } from '@/payments/paymentContext';
import { requestJson } from '@/platform/services/http';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { ServiceModeProvider } from '@/restaurants/providers/ServiceModeProvider';
import { StoreProvider } from '@/restaurants/providers/StoreProvider';
import { useStoreContext } from '@/restaurants/storeContext';
import { GlobalStateProvider } from '@/state/GlobalStateProvider';
import { useAppStore } from '@/state/store';
import { UIProvider } from '@/ui/ui-helpers/UIProvider';
import { PortalRenderer, theme, UclProvider } from '@/universal-components';
import type { Servers } from './miniatureServers';
import { renderWithProviders } from './renderWithProviders';

const mockSecrets = new Map<string, string>();
jest.mock('@/platform/storage/protectedStore', () => ({
  protectedStore: {
    get: async (name: string) => mockSecrets.get(name) ?? null,
    set: async (name: string, text: string) => void mockSecrets.set(name, text),
    remove: async (name: string) => void mockSecrets.delete(name),
  },
}));
jest.mock('expo-network', () => ({
  ...jest.requireActual('expo-network'),
  getNetworkStateAsync: async () => ({ isConnected: true, isInternetReachable: true }),
  addNetworkStateListener: () => ({ remove() {} }),
}));

interface OrderingApp {
  servers: Servers;
  /** By route name, beside an empty home screen, on which the app opens. */
  screens?: Record<string, ComponentType>;
  /** The paths that lead to some of the screens. */
  links?: Record<string, string>;
  /** Who signs in, unless somebody still is; null for nobody. */
  email?: string | null;
  /** Null for none. The usual one is open around the clock, in every service mode. */
  storeNumber?: string | null;
  serviceMode?: ServiceMode;
  /** Laid over those of the flag service. */
  flags?: FlagRecord;
  analytics?: Partial<AnalyticsContextValue>;
  /** Further providers, inside the order's. */
  providers?: ComponentType<PropsWithChildren>[];
  /** Stands around the ordering providers, as the app's outer ones do. */
  Around?: ComponentType<PropsWithChildren>;
}

/** In the app's order. */
const orderingProviders = [
  GlobalStateProvider,
  ExperimentsProvider,
  LocationProvider,
  UIProvider,
  ServiceModeProvider,
  StoreProvider,
  FeaturesProvider,
  DayPartProvider,
  OffersProvider,
  LoyaltyProvider,
  MenuProvider,
  PaymentProvider,
  OrderProvider,
  PlacementProvider,
];

const ROBIN = 'robin@example.com';
const Stack = createNativeStackNavigator();
const EmptyScreen = () => null;

const useContexts = () => ({
  auth: useAuthContext(),
  locale: useLocale(),
  order: useOrderContext(),
  stores: useStoreContext(),
  menu: useMenuOptionsContext(),
  dayParts: useDayPartContext().dayParts,
  offers: useOffersContext(),
  payments: usePaymentContext({ loadMethods: false }),
  globalStore: useAppStore(),
});
type Contexts = ReturnType<typeof useContexts>;

function ContextReader({ onRead }: { onRead: (contexts: Contexts) => void }) {
  const contexts = useContexts();
  useEffect(() => onRead(contexts));
  return null;
}

function Outside({
  flags,
  analytics,
  client,
  children,
}: PropsWithChildren<Pick<OrderingApp, 'analytics'> & { flags: FlagRecord; client: ApolloClient }>) {
  return (
    <LDContext value={{ ...useLDContext(), flags }}>
      <MParticleContext value={{ ...useMParticleContext(), ...analytics }}>
        <ApolloProvider client={client}>
          <NetworkProvider>
            <AuthProvider>
              <UclProvider theme={theme}>{children}</UclProvider>
            </AuthProvider>
          </NetworkProvider>
        </ApolloProvider>
      </MParticleContext>
    </LDContext>
  );
}

/** The store's record in the content system. */
export async function findStore({ addresses }: Servers, number: string) {
  const query = encodeURIComponent(`*[_type == "restaurant" && number == "${number}"][0]`);
  const { result } = await requestJson<{ result: Restaurant }>(
    `${addresses.content}/v1/data/query/kelm_ca?query=${query}`,
  );
  return { ...result, restaurantImage: null, restaurantPosData: { _id: `${result._id}-prices` } };
}

/**
 * Sets the date only; it runs on, and timers are real. The date is yesterday's, because a future one would make sign-
 * in tokens look expired.
 */
function setPhoneHour(hour: number) {
  jest.useRealTimers();
  const now = new Date(Date.now() - 24 * 3_600_000).setHours(hour, 0, 0, 0);
  const timers = ['Timeout', 'Interval', 'Immediate'] as const;
  jest.useFakeTimers({
    now,
    advanceTimers: true,
    doNotFake: [
      ...timers.flatMap((timer) => [`set${timer}`, `clear${timer}`] as const),
      ...([
        'nextTick',
        'queueMicrotask',
        'performance',
        'requestAnimationFrame',
        'cancelAnimationFrame',
      ] as const),
    ],
  });
}

/**
 * Resets the phone and the servers, and sets the time to one o'clock unless `hour` is given. Without this call, the
 * next `renderWithOrdering` acts as a restart of the app.
 */
export async function resetOrdering(servers: Servers, { hour = 13 } = {}) {
  setPhoneHour(hour);
  if (settings.services.userPool) await Cognito.signOut();
  await servers.control('reset', {});
  await servers.control('clock', { hour });
  WebLocalStorage.clearAll();
}

/** A line with the menu's default choices, priced as the product page would. */
async function buildLine({ menu }: Contexts, menuObjectId: string, quantity: number): Promise<CartEntry> {
  const { data } = await menu.asyncGetMenuObject(menuObjectId);
  const { pickerSelection, modifierSelections, ...choices } = getSelectionsFromMenuData({ data });
  const { mainEntry } = transformMenuObjectToCartItem(
    pickerSelection ?? data,
    menu.priceForItemOptionModifier,
    menu.pricingFunction,
    menu.priceForComboSlotSelection,
    {
      ...choices,
      quantity,
      modifierSelections: convertModActionsToSelections(modifierSelections),
      pathname: `/menu/${menuObjectId}`,
    },
  );
  if (!mainEntry) throw new Error(`The store doesn't sell ${menuObjectId} now`);
  return mainEntry;
}

/**
 * Starts the app's real ordering providers against the miniature servers, and waits until the guest is signed in and
 * the store's prices are there. Import it before the app's modules: it puts the phone's secrets into memory.
 */
export async function renderWithOrdering(options: OrderingApp) {
  const { servers, screens, links = {}, analytics, providers = [], Around = Fragment } = options;
  const { email = ROBIN, storeNumber = '101001', serviceMode = 'TAKEOUT' } = options;
  const { main, gateway, content, services } = servers.addresses;
  settings.services = { userPool: `${services}/user-pool`, content, images: `${content}/images` };
  const flags = {
    ...(await requestJson<{ flags: FlagRecord }>(`${services}/flags`)).flags,
    [LaunchDarklyFlag.ENABLE_ONE_TIME_PASSWORD]: OTPAuthDeliveryMethod.All,
    ...options.flags,
  };
  if (storeNumber) {
    const store = { ...(await findStore(servers, storeNumber)), available: true };
    WebLocalStorage.setItem(StorageKeys.STORE, { store });
    WebLocalStorage.setItem(StorageKeys.LAST_TIME_STORE_UPDATED, Date.now());
    WebLocalStorage.setItem(StorageKeys.SERVICE_MODE, serviceMode);
  }

  const requests: { operationName?: string; variables?: Record<string, unknown> }[] = [];
  const client = createClient({
    addresses: { main: `${main}/graphql`, gateway: `${gateway}/graphql` },
    headers: {},
    localeChanges: NEVER,
    getSession: getCurrentSession,
    doubtSession,
    getFlags: () => flags,
    logger: { warn: noop, error: noop },
    digest: async (text) => createHash('sha256').update(text).digest('hex'),
    fetch(address, request) {
      if (typeof request?.body === 'string') requests.push(...[JSON.parse(request.body)].flat());
      return fetch(address, request);
    },
  });

  const app = {} as Contexts;
  const inside = (
    <>
      <ContextReader onRead={(contexts) => void Object.assign(app, contexts)} />
      <Stack.Navigator>
        {Object.entries({ [ROUTES.HOME]: EmptyScreen, [ROUTES.SIGNUP]: EmptyScreen, ...screens }).map(
          ([name, component]) => (
            <Stack.Screen component={component} key={name} name={name} />
          ),
        )}
      </Stack.Navigator>
      <PortalRenderer />
    </>
  );
  const { unmount } = await renderWithProviders(
    <NavigationContainer
      linking={{ enabled: false, prefixes: [], config: { screens: links } }}
      navigationInChildEnabled
      ref={navigationRef}
    >
      <Outside analytics={analytics} client={client} flags={flags}>
        {[Around, ...orderingProviders, ...providers].reduceRight<ReactNode>(
          (inner, Provider) => createElement(Provider, null, inner),
          inside,
        )}
      </Outside>
    </NavigationContainer>,
  );

  await waitFor(() => expect(app.auth.loading).toBe(false));
  async function signIn(address = ROBIN) {
    await act(() => app.auth.signIn({ email: address }));
    const otpCode = (await act(() => servers.readOutbox()))[0]?.code ?? '';
    await act(() => app.auth.validateOtpCode({ otpCode }));
    await waitFor(() => expect(app.auth.user).not.toBeNull());
  }
  if (email && !app.auth.isAuthenticated) await signIn(email);
  if (email) await waitFor(() => expect(app.auth.user).not.toBeNull());
  if (storeNumber) await waitFor(() => expect(app.stores.prices).not.toBeNull());
  await waitFor(() => expect(app.dayParts).not.toHaveLength(0));

  /** `app` has the current value of each context. */
  return Object.assign(app, {
    client,
    unmount,
    signIn,
    /** The variables of each such request so far, oldest first. */
    sent: <Variables,>(name: string) =>
      requests
        .filter(({ operationName }) => operationName === name)
        .map(({ variables }) => variables as Variables),
    open: (route: string, params?: object) => act(async () => navigationRef.navigate(route, params)),
    goBack: () => act(async () => navigationRef.goBack()),
    /** By a menu object id such as "item-maple-dip". */
    async addToCart(menuObjectId: string, quantity = 1) {
      const line = await act(() => buildLine(app, menuObjectId, quantity));
      await act(async () => app.order.addItemToCart(line));
      return line;
    },
  });
}
