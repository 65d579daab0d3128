/*
 * Renders a subject inside the mini-app's providers and navigator, with the test's data already in
 * the contexts. `renderInFs` builds the route table and the opening stack; `Seeded` then fills the
 * contexts and holds the navigator back until that is done. The returned handle drives the
 * navigation and exposes the events, tags and logger mocks. Copy, query cache and flag lookup live
 * outside the React tree, so each call sets them anew.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import {
  type PropsWithChildren,
  type ReactElement,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { renderWithProviders } from '#tests/renderWithProviders';
import type { ModuleData } from '@/core/mini-apps/moduleData';
import { kit } from '@/vq-design-system/src/kit';
import { VqdProvider } from '@/vq-design-system/src/VqdProvider';
import type { Account } from '../api/table/banking/accounts';
import type { Customer } from '../api/table/customer/customer';
import { AccountContext } from '../contexts/accountContext';
import { type CardsByAccount, CardsContext } from '../contexts/cardsContext';
import { CustomerContext } from '../contexts/customerContext';
import { ModuleDataContext, noHost } from '../contexts/moduleDataContext';
import { queryClient } from '../contexts/queryClient';
import { type User, UserContext } from '../contexts/userContext';
import { initializeCopy } from '../copy/copy';
import { LaunchDarkly } from '../flags/launchDarkly';
import { sharedRouteNames } from '../navigation/routeNames';
import { type FsRoute, type FsScreenTable, HOST_HOME, SPLASH } from '../navigation/routes';
import { FsStack } from '../root/FsStack';
import { Providers } from '../root/Providers';
import { screens as realScreens } from '../root/screens';
import type { FsCognitoUser } from '../session/identityPool';
import { Sheet } from '../sheets/Sheet';

interface Options {
  /** The screen to open over the splash screen: the table's first, or "home" for an element. */
  route?: FsRoute;
  params?: object;
  language?: 'en' | 'fr';
  /** By the service's keys. The others keep their defaults. */
  flags?: Record<string, boolean>;
  /** Laid over a guest who is signed in to the host and to the mini-app. */
  user?: User;
  accounts?: Account[];
  cards?: CardsByAccount;
  customer?: Customer;
  moduleData?: Partial<ModuleData>;
}

/**
 * One source for the host user, the token's payload and the attribute list, so that they agree on
 * the email.
 */
const claims = { email: 'robin@example.com', phone_number: '+14165550123' };

export const testHostUser = { mvlId: 'robin', email: claims.email, userName: claims.email };

export const testPoolUser: FsCognitoUser = {
  username: testHostUser.mvlId,
  signInUserSession: {
    accessToken: { jwtToken: 'pool-token' },
    idToken: { payload: { ...claims, phone_number_verified: true } },
  },
  // Calls back synchronously, with no error and a list of `Name` and `Value` pairs, one for each
  // claim.
  getUserAttributes: (callback) =>
    callback(
      undefined,
      Object.entries(claims).map(([Name, Value]) => ({ Name, Value })),
    ),
};

/**
 * `SafeAreaProvider` draws its children only once it knows the insets. Given as initial metrics,
 * they spare the test a native measurement.
 */
const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export const Phone = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={phone}>
    <VqdProvider>{children}</VqdProvider>
  </SafeAreaProvider>
);

const EmptyScreen = () => null;

/** Fills the contexts before any screen is drawn. */
function Seeded({ user, accounts, cards, customer, children }: PropsWithChildren<Options>) {
  const { setUser } = use(UserContext);
  const { setAccounts } = use(AccountContext);
  const { setCards } = use(CardsContext);
  const { setCustomer } = use(CustomerContext);
  const [isSeeded, setIsSeeded] = useState(false);
  const seed = useEffectEvent(() => {
    // `user` is spread last, so `{ fsCognitoUser: undefined }` gives a guest who is signed in to
    // the host alone.
    setUser({ vqCognitoUser: testHostUser, fsCognitoUser: testPoolUser, ...user });
    setAccounts(accounts);
    setCards(cards);
    setCustomer(customer);
    // React batches this with the setters above, so the screens' first render already finds the
    // data.
    setIsSeeded(true);
  });
  useEffect(() => seed(), []);
  return isSeeded && children;
}

/**
 * Each call makes a new component type. Called during a render, it would remount the subject every
 * time and lose its state.
 */
const asScreen = (element: ReactElement) => {
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each test
  const Subject = () => element;
  return Subject;
};

const surround = (screens: ReactNode) => (
  <>
    {screens}
    <Sheet />
    <kit.ToastOutlet />
  </>
);

/** Renders an element, or some screens, inside the mini-app's providers and navigator. Every other route is empty. */
export async function renderInFs(subject: ReactElement | FsScreenTable, options: Options = {}) {
  const { language = 'en', flags = {}, params } = options;
  // A React element has `props`, a table of screens doesn't. An element is filed under the given
  // route, or 'home'.
  const given = 'props' in subject ? { [options.route ?? 'home']: asScreen(subject) } : subject;
  // For a table without a `route`, the first key counts: `{ Chatbot }` opens 'Chatbot'.
  const route = options.route ?? Object.keys(given)[0];
  const names = [...sharedRouteNames, ...Object.keys(realScreens), HOST_HOME];
  // `given` comes last, so that the subject replaces the empty screen of the same name.
  const screens = { ...Object.fromEntries(names.map((name) => [name, EmptyScreen])), ...given };

  initializeCopy(language);
  // The client is shared by the tests of a file; an answer left from an earlier one could take the
  // place of a request.
  queryClient.clear();
  // A flag the test doesn't name gets the caller's default. An explicit `false` is kept, since
  // `??` passes over null and undefined only.
  jest
    .spyOn(LaunchDarkly, 'fetchBoolFlag')
    .mockImplementation(async ({ flagKey, defaultValue }) => flags[flagKey] ?? defaultValue);

  // Both arrays are returned as they are and keep growing, so a test that took hold of them sees
  // later entries too.
  const events: { name: string; attributes: Record<string, unknown>; channels: string[] }[] = [];
  const tags: string[] = [];
  const logger = {
    event: (name: string, attributes: Record<string, unknown>, channels: string[]) =>
      void events.push({ name, attributes, channels }),
    log: jest.fn(),
    warn: jest.fn(),
    error: jest.fn(),
  };
  const eventAnalysis = {
    EventTypes: { Navigation: 1 },
    appLogEvent: { log: (tag: string) => void tags.push(tag) },
  };
  const navigation = createNavigationContainerRef<ParamListBase>();
  // 'home' gives the splash screen with home over it, at index 1. The splash route itself stands
  // alone at index 0, so that it isn't stacked twice.
  const routes = [...(route === SPLASH ? [] : [{ name: SPLASH }]), { name: route, params }];

  const rendered = await renderWithProviders(
    <Phone>
      <ModuleDataContext value={{ ...noHost, isAuthenticated: true, language, ...options.moduleData }}>
        <NavigationContainer ref={navigation} initialState={{ index: routes.length - 1, routes }}>
          <Providers vqUser={testHostUser} logger={logger} eventAnalysis={eventAnalysis}>
            <Seeded {...options}>
              <FsStack screens={screens} surround={surround} />
            </Seeded>
          </Providers>
        </NavigationContainer>
      </ModuleDataContext>
    </Phone>,
  );

  return {
    unmount: rendered.unmount,
    /** The structured events so far. */
    events,
    /** The older, tag-only events so far. */
    tags,
    logger,
    /** `name` and `params` of the screen on top. */
    currentRoute: () => navigation.getCurrentRoute(),
    // Lists the names from the bottom of the stack to the top.
    stack: () => navigation.getRootState()?.routes.map(({ name }) => name),
    // Await this and `goBack`: the asynchronous `act` lets the updates that follow from the
    // navigation settle before the test looks at the screen.
    navigate: (name: string, routeParams?: object) => act(async () => navigation.navigate(name, routeParams)),
    goBack: () => act(async () => navigation.goBack()),
  };
}
