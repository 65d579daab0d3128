import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ROUTES, relativeRoutes, routes } from '@/core/navigation/routes';
import { LazyScreens } from './lazyScreens';

type Screen = (props: { route: RouteProp<ParamListBase> }) => ReactNode;
type Screens = Readonly<Record<string, Screen>>;

/** The screens that lie over the tabs, by route. */
const screens: Screens = {
  [ROUTES.SIGNUP]: LazyScreens.SignUpHome,
  [ROUTES.CONFIRM_JWT]: LazyScreens.ConfirmJwt,
  [routes.signOut]: LazyScreens.SignOut,
};

const under = (screen: string, ...children: (keyof typeof relativeRoutes)[]) =>
  children.map((child) => `${screen}/${relativeRoutes[child]}`);

/** Every other route that the app goes to. Each opens the fallback until it has a screen above. */
const routesWithoutScreen: readonly string[] = [
  ROUTES.MENU.ROOT,
  ROUTES.MENU.MAIN,
  ROUTES.MENU.MENU_CONTENT,
  ROUTES.MENU.FAVORITES.EDIT,
  ROUTES.BROWSE_MENU,
  ROUTES.PRODUCT_DETAIL,
  routes.menuRecent,
  routes.favorites,
  routes.nutritionExplorer,

  ROUTES.CART.ROOT,
  ROUTES.ORDER_CONFIRMATION,
  routes.orders,
  routes.ordersDetails,
  routes.reportOrderIssue,
  routes.redeem,

  ROUTES.STORE_LOCATOR.ROOT,
  ROUTES.STORE_LOCATOR.DELIVERY,
  ROUTES.STORE_LOCATOR.SERVICE_MODE,
  ROUTES.STORE_LOCATOR.STORE_INFO,
  ...under(ROUTES.STORE_LOCATOR.ROOT, 'address', 'locationService', 'noDeliveryStores', 'pickupMode'),
  routes.serviceModeCatering,
  routes.deliveryStoreOpen,
  routes.deliveryStoresClosed,

  ROUTES.ACCOUNT.ROOT,
  ROUTES.ACCOUNT.INFO,
  ROUTES.ACCOUNT.PAYMENT.ROOT,
  ...under(
    ROUTES.ACCOUNT.PAYMENT.ROOT,
    'addCard',
    'addGiftCard',
    'loadPrepaidCard',
    'successGiftCard',
    'successTransferGiftCard',
    'transferBalance',
    'transferGiftCard',
  ),
  ROUTES.ACCOUNT.KELM_CARD,
  ROUTES.ACCOUNT.WEATHER,
  ROUTES.ACCOUNT.SUPPORT.ROOT,
  ROUTES.ACCOUNT.SUPPORT.CHATBOT,
  routes.accountDelete,
  routes.accountRequestInfo,
  ROUTES.COMM_PREFS,

  ROUTES.SUPPORT.ROOT,
  ROUTES.SUPPORT.CATEGORY,
  ROUTES.SUPPORT.FORM,
  ROUTES.SUPPORT.ORDERS,

  ROUTES.OFFERS,
  ROUTES.OFFER_ACTIVATION,
  routes.loyaltyOfferList,
  routes.rewardsOnboarding,
  ROUTES.KELMS_REWARDS.ROOT,
  ROUTES.KELMS_REWARDS.TAB,
  ROUTES.KELMS_REWARDS.SELECTION,
  routes.kelmsRewardsNew,

  ROUTES.GIVE,
  ROUTES.ACCEPT_GIFT,
  ROUTES.KELMSGIFTCARD,
  ROUTES.KELMCARDFAQ,
  ROUTES.KELMCARDTAC,
  ROUTES.KELMCARDTAC_US,
  ROUTES.KELMSITFORWARD,
  ROUTES.KELMSITFORWARDFAQ,
  ROUTES.KELMSITFORWARDTAC,

  ROUTES.LLTW,
  ROUTES.LLTW_FR,
  ROUTES.LLTW_SHARED_ROLLS,
  ROUTES.HOCKEY_CHALLENGE,
  ROUTES.KELMS_ZKP_HOCKEY_CHALLENGE,
  ROUTES.KELMS_WORD_CHALLENGE,
  ROUTES.KELM_SHOP,
  ROUTES.KELMS_FOR_GOOD,
  ROUTES.COMMUNITY,
  ROUTES.STATIC,
  routes.modalStaticPage,
  routes.notFound404,
  ROUTES.FS,
];

export const rootScreens: Screens = {
  ...Object.fromEntries(routesWithoutScreen.map((name) => [name, LazyScreens.Fallback])),
  ...screens,
};
