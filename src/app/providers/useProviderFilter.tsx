/*
 * Puts the app's providers in order and folds them into two components, an outer and an inner
 * stack. The outer one covers flags, language, network and sign-in, and the inner one covers the
 * theme, the shop and the screens' helpers. Providers that need more than children get a small
 * wrapper here, so that the lists can treat them alike. The lists live outside the hook and keep
 * the same functions from render to render.
 */
import { type PropsWithChildren, use } from 'react';
import { GraphQLProvider } from '@/api/GraphQLProvider';
import { NetworkProvider } from '@/api/network/NetworkProvider';
import { PlacementProvider } from '@/cart/checkout/PlacementProvider';
import { FavoritesProvider } from '@/cart/FavoritesProvider';
import { OrderProvider } from '@/cart/OrderProvider';
import { ReversedUIProvider } from '@/cart/ReversedUIProvider';
import { PageManagerProvider } from '@/content/PageManagerProvider';
import { MParticleProvider } from '@/core/analytics/MParticleProvider';
import { ExperimentsProvider } from '@/core/experiments/ExperimentsProvider';
import { LDProvider } from '@/core/flags/LDProvider';
import { IntlProvider } from '@/core/locale/IntlProvider';
import { BrazeProvider } from '@/core/marketing/BrazeProvider';
import { LocationProvider } from '@/core/navigation/location/LocationProvider';
import { AuthProvider } from '@/identity/AuthProvider';
import { OffersProvider } from '@/loyalty/offers/OffersProvider';
import { CustomizableContentProvider } from '@/loyalty/providers/CustomizableContentProvider';
import { LoyaltyProvider } from '@/loyalty/providers/LoyaltyProvider';
import { VqRewardsManagementProvider } from '@/loyalty/rewards/VqRewardsManagementProvider';
import { DayPartProvider } from '@/menu/providers/DayPartProvider';
import { FeaturesProvider } from '@/menu/providers/FeaturesProvider';
import { MenuProvider } from '@/menu/providers/MenuProvider';
import { DeliveryConfirmationProvider } from '@/orders/DeliveryConfirmationProvider';
import { PaymentProvider } from '@/payments/PaymentProvider';
import { TransferBalanceDialog } from '@/payments/screenTable';
import { MobileFooterProvider } from '@/product/providers/MobileFooterProvider';
import { GeolocationProvider } from '@/restaurants/providers/GeolocationProvider';
import { ServiceModeProvider } from '@/restaurants/providers/ServiceModeProvider';
import { StoreProvider } from '@/restaurants/providers/StoreProvider';
import { GlobalStateProvider } from '@/state/GlobalStateProvider';
import { ErrorsProvider } from '@/ui/errors/ErrorsProvider';
import { MobileHeaderNavProvider } from '@/ui/header/MobileHeaderNavProvider';
import { LoadingProvider } from '@/ui/loading/LoadingProvider';
import { ScrollProvider } from '@/ui/scroll/ScrollProvider';
import { UIProvider } from '@/ui/ui-helpers/UIProvider';
import type { BrandTheme } from '@/universal-components/theme/vqTheme';
import { UclProvider } from '@/universal-components/UclProvider';
import { EndSplashContext } from '../splash/splashContext';
import { reloadApp } from '../start-up/reloadApp';
import { AssetsProvider } from './AssetsProvider';
import { BranchProvider } from './BranchProvider';
import { HelmetProvider } from './HelmetProvider';
import { PushPermissionProvider } from './PushPermissionProvider';
import { shellAssets } from './shellAssets';
import { useReduceProviders } from './useReduceProviders';

/**
 * Connects the error page to the shell: a reload request restarts the app, and a failure calls
 * what EndSplashContext holds, so that the splash doesn't have to hide the error. The context is
 * read on render, so its provider must stand above the outer stack.
 */
const ErrorPageProvider = ({ children }: PropsWithChildren) => (
  <ErrorsProvider onRequestReload={reloadApp} onFailure={use(EndSplashContext)}>
    {children}
  </ErrorsProvider>
);

/**
 * Supplies the bundled pictures, since a list entry gets nothing but children.
 */
const ShellAssetsProvider = ({ children }: PropsWithChildren) => (
  <AssetsProvider sanityAssets={shellAssets}>{children}</AssetsProvider>
);

/**
 * The dialog is passed in as a prop, so PaymentProvider gets it from here.
 */
const PaymentsProvider = ({ children }: PropsWithChildren) => (
  <PaymentProvider TransferBalanceDialog={TransferBalanceDialog}>{children}</PaymentProvider>
);

// In both lists each provider may read those before it, and never those after it.

const outerProviders = [
  LDProvider,
  IntlProvider,
  MParticleProvider,
  GraphQLProvider,
  ErrorPageProvider,
  BrazeProvider,
  NetworkProvider,
  AuthProvider,
];

/**
 * Moving an entry up takes from it the contexts of those it passes, and its hooks would then find
 * default values. OrderProvider, for example, stands after the service mode, store, menu and
 * payment providers, and PlacementProvider comes after OrderProvider. A new provider belongs below
 * the last one it reads and above the first one that reads it.
 */
const innerProviders = [
  ShellAssetsProvider,
  GlobalStateProvider,
  ExperimentsProvider,
  LocationProvider,
  BranchProvider,
  LoadingProvider,
  CustomizableContentProvider,
  UIProvider,
  ServiceModeProvider,
  StoreProvider,
  FeaturesProvider,
  DayPartProvider,
  OffersProvider,
  LoyaltyProvider,
  MenuProvider,
  MobileHeaderNavProvider,
  MobileFooterProvider,
  PaymentsProvider,
  PageManagerProvider,
  PushPermissionProvider,
  OrderProvider,
  PlacementProvider,
  FavoritesProvider,
  GeolocationProvider,
  VqRewardsManagementProvider,
  HelmetProvider,
  DeliveryConfirmationProvider,
  ReversedUIProvider,
  ScrollProvider,
];

/** The two stacks of providers as one component each, which stay the same while the app lives. */
export function useProviderFilter(theme: BrandTheme) {
  // biome-ignore lint/correctness/noComponentHookFactories: only the first one is ever mounted
  const ThemeProvider = ({ children }: PropsWithChildren) => (
    <UclProvider theme={theme}>{children}</UclProvider>
  );
  // The theme leads the inner stack, so all the inner providers and whatever they draw can use it,
  // while the outer ones can't. ThemeProvider is a new function on each render, because it closes
  // over the theme. React treats a new function as another component and would mount everything
  // below it afresh, losing its state, so the stack has to hold on to the first one.
  return {
    ReducePrewrapProviders: useReduceProviders(outerProviders),
    ReduceOtherProviders: useReduceProviders([ThemeProvider, ...innerProviders]),
  };
}
