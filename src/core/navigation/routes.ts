// A screen's name in the navigator is its path, so that one value opens the screen, is compared with the
// current route and grows into longer paths. New paths go into `routes`; `ROUTES` groups those of the navigator's
// screens, and holds some of its own.

const storeLocator = '/store-locator';
/**
 * The common start of the payment pages, joined below with the relative paths: with `add-card` it
 * gives `/account/payments/add-card`. The overview page itself is `ROUTES.ACCOUNT.PAYMENT.ROOT`
 * and has no entry in `routes`. It has to be declared before both tables, which read it while they
 * are being built.
 */
const payments = '/account/payments';

/** The paths of the child pages that a screen draws inside itself, relative to that screen. */
export const relativeRoutes = {
  addCard: 'add-card',
  addGiftCard: 'add-gift-card',
  address: 'address',
  loadPrepaidCard: 'load-prepaid-card',
  locationService: 'location-service',
  noDeliveryStores: 'no-delivery-stores',
  pickupMode: 'pickup-mode',
  store: 'store',
  storeConfirmation: 'store-confirmation',
  successGiftCard: 'success-gift-card',
  successTransferGiftCard: 'success-transfer-gift-card',
  transferBalance: 'transfer-balance',
  transferGiftCard: 'transfer-gift-card',
} as const;

/**
 * Paths with a child page are built from `relativeRoutes`, so the full path and the one the parent
 * screen matches change together: `/store-locator` and `store` give `/store-locator/store`. Values
 * aren't unique, since `base` and `baseHome` are both `/home`, so a path can't be traced back to
 * one key. The keys matter as well: `frenchPaths` uses them to pair a French path with its route,
 * and its `satisfies` check rejects a key that is missing here. `as const` keeps each path as a
 * literal type instead of a plain string.
 */
export const routes = {
  // Navigators, which a guest never sees by these names.
  drawer: '/drawer',
  tabs: '/tabs',
  baseMain: '/',
  menuMain: '/menu/main',
  menuEmpty: '/menu/empty',
  offersList: '/offers/main',

  base: '/home',
  baseHome: '/home',

  menu: '/menu',
  browseMenu: '/explore-menu',
  menuRecent: '/recentitems',
  favorites: '/favorites',
  nutritionExplorer: '/nutrition-explorer',

  storeLocator,
  store: `${storeLocator}/${relativeRoutes.store}`,
  pickupMode: `${storeLocator}/${relativeRoutes.pickupMode}`,
  address: `${storeLocator}/${relativeRoutes.address}`,
  serviceModeCatering: `${storeLocator}/catering`,
  deliveryStoreOpen: `${storeLocator}/delivery-store-open`,
  deliveryStoresClosed: `${storeLocator}/delivery-stores-closed`,
  noDeliveryStores: `${storeLocator}/${relativeRoutes.noDeliveryStores}`,

  cart: '/cart',
  cartMain: '/cart/main',
  cartPayment: '/cart/payment',
  cartAddCard: `/cart/payment/${relativeRoutes.addCard}`,
  cartAddExtras: '/cart/add-extras',
  cartStoreConfirmation: `/cart/payment/${relativeRoutes.storeConfirmation}`,
  orders: '/orders',
  ordersDetails: '/orders/details',
  orderConfirmation: '/order-confirmation',
  reportOrderIssue: '/report-order-issue',
  redeem: '/redeem',

  offers: '/offers',
  loyaltyOfferList: '/offers/list',
  rewardsOnboarding: '/rewards-onboarding',
  kelmsRewards: '/kelms-rewards',
  kelmsRewardsNew: '/kelms-rewards/new',
  kelmsRewardSelection: '/kelms-rewards/selection',
  kelmCard: '/account/kelm-card',
  scan: '/scan',

  account: '/account',
  accountDelete: '/account/delete',
  accountRequestInfo: '/account/request-info',
  accountLoadPrepaidCard: `${payments}/${relativeRoutes.loadPrepaidCard}`,
  accountTransferBalance: `${payments}/${relativeRoutes.transferBalance}`,
  addCard: `${payments}/${relativeRoutes.addCard}`,
  addGiftCard: `${payments}/${relativeRoutes.addGiftCard}`,
  successGiftCard: `${payments}/${relativeRoutes.successGiftCard}`,
  successTransferGiftCard: `${payments}/${relativeRoutes.successTransferGiftCard}`,
  transferGiftCard: `${payments}/${relativeRoutes.transferGiftCard}`,
  info: '/account/info',
  diagnostics: '/diagnostics',
  signOut: '/signout',

  signIn: '/signin',
  signUp: '/signup',
  confirmOtp: '/confirm-otp',
  confirmJwt: '/confirm-jwt',

  staticPage: '/static-page',
  modalStaticPage: '/modal-static-page',
  notFound404: '/404',
  support: '/support',
  supportCategories: '/support/categories',
  supportForm: '/support/form',
  supportOrders: '/support/orders',
  sendGift: '/gift',
  acceptGift: '/accept-gift',
  hockeyChallenge: '/hockey-challenge',
  kelmsForGood: '/kelms-for-good',
} as const;

/**
 * Where an entry repeats one of `routes`, it takes the value from there, so either table opens the
 * same screen and compares equal. Inside a group, `ROOT` is the section's own path; the group
 * itself is an object and can't be navigated to. A tab and the first screen in it need different
 * names, as with `/scan` and `/scan/main`. `SUPPORT.CATEGORY` is a pattern:
 * `/support/categories/12` opens that screen with `categoryId` set to the text `12`, so comparing
 * a current path with this value finds no match.
 */
export const ROUTES = {
  HOME: routes.base,
  HOME_TAB: routes.baseMain,
  SCAN_TAB: routes.scan,
  SCAN: '/scan/main',
  DISCOVER_TAB: '/discover',
  DISCOVER: '/discover/main',

  SIGNUP: routes.signUp,
  /** Has no screen: it opens `SIGNUP` in sign-in mode. */
  SIGNIN: routes.signIn,
  /** Has no screen: view tracking calls the sign-up screen so while it asks for the code. */
  CONFIRM_OTP: routes.confirmOtp,
  CONFIRM_JWT: routes.confirmJwt,
  ONBOARDING_SIGNED_OUT: '/onboarding',

  MENU: {
    ROOT: routes.menu,
    MAIN: routes.menuMain,
    MENU_CONTENT: '/menu/content',
    FAVORITES: { EDIT: '/menu/favorites/edit' },
  },
  BROWSE_MENU: routes.browseMenu,
  PRODUCT_DETAIL: '/product-detail',

  CART: {
    ROOT: routes.cart,
    MAIN: routes.cartMain,
    ADD_EXTRAS: routes.cartAddExtras,
    PAYMENT: {
      ROOT: routes.cartPayment,
      TRANSFER: `/cart/payment/${relativeRoutes.transferBalance}`,
      ADD_CARD: routes.cartAddCard,
      LOAD_PREPAID_CARD: `/cart/payment/${relativeRoutes.loadPrepaidCard}`,
      STORE_CONFIRMATION: routes.cartStoreConfirmation,
    },
  },
  ORDER_CONFIRMATION: routes.orderConfirmation,
  OFFERS: routes.offers,
  OFFER_ACTIVATION: '/offer-activation',

  STORE_LOCATOR: {
    ROOT: routes.storeLocator,
    DELIVERY: `${storeLocator}/delivery`,
    SERVICE_MODE: `${storeLocator}/service-mode`,
    STORE_INFO: routes.store,
  },

  ACCOUNT: {
    ROOT: routes.account,
    INFO: routes.info,
    PAYMENT: { ROOT: payments, TRANSFER: routes.accountTransferBalance },
    KELM_CARD: routes.kelmCard,
    WEATHER: '/account/weather',
    SUPPORT: { ROOT: '/account/support', CHATBOT: '/account/support/chatbot' },
  },
  COMM_PREFS: '/communication-preferences',

  SUPPORT: {
    ROOT: routes.support,
    CATEGORIES: routes.supportCategories,
    CATEGORY: `${routes.supportCategories}/:categoryId`,
    FORM: routes.supportForm,
    ORDERS: routes.supportOrders,
  },

  KELMS_REWARDS: {
    ROOT: routes.kelmsRewards,
    TAB: '/kelms-rewards/main',
    SELECTION: routes.kelmsRewardSelection,
  },
  GIVE: routes.sendGift,
  ACCEPT_GIFT: routes.acceptGift,
  KELMSGIFTCARD: '/kelms-gift-card',
  KELMCARDFAQ: '/kelm-card-faq',
  KELMCARDTAC: '/kelm-card-terms',
  KELMCARDTAC_US: '/kelm-card-terms-us',
  KELMSITFORWARD: '/kelms-it-forward',
  KELMSITFORWARDFAQ: '/kelms-it-forward-faq',
  KELMSITFORWARDTAC: '/kelms-it-forward-terms',

  KELMS_FOR_GOOD: routes.kelmsForGood,
  HOCKEY_CHALLENGE: routes.hockeyChallenge,
  KELMS_ZKP_HOCKEY_CHALLENGE: '/hockey-challenge/welcome',
  LLTW: '/lift-lid-to-win',
  LLTW_FR: '/soulevez-pour-gagner',
  LLTW_SHARED_ROLLS: '/lift-lid-to-win/send',
  KELMS_WORD_CHALLENGE: '/kelmswordchallenge',
  KELM_SHOP: '/kelm-shop',
  COMMUNITY: '/community',
  FS: '/kelmsfinancial',

  STATIC: routes.staticPage,
  /** The ids of the texts that hold these pages' paths in each language. */
  TERMS_OF_SERVICE: 'routes.termsOfService',
  PRIVACY_POLICY: 'routes.privacyPolicy',
} as const;

/**
 * Whole web addresses, unlike the paths above. No screen goes by these names, so they have to be
 * handed to the system, as `openExternalLink` does, and not to `navigate`. The languages are in
 * capitals and there are two of them, while `localizedPages` uses `en`, `fr` and `de`; a language
 * code from there has to be converted first, and German needs a choice between the two.
 */
export const EXTERNAL_ROUTES = {
  JOIN_THE_TEAM: {
    EN: 'https://careers.kelmdallowby.example/en',
    FR: 'https://careers.kelmdallowby.example/fr',
  },
} as const;

/** The French form of each path that has one. */
const frenchPaths = {
  account: '/compte',
  accountDelete: '/compte/supprimer',
  accountRequestInfo: '/compte/demander-information',
  menu: '/nouveaux-gouts',
  rewardsOnboarding: '/recompenses-lintegration',
  scan: '/numeriser',
  kelmsForGood: '/kelmbontous',
  signIn: '/connectez-vous',
  signUp: '/inscrivez-vous',
  storeLocator: '/localisateur-de-magasin',
  hockeyChallenge: '/defi-hockey',
  sendGift: '/cadeau',
  acceptGift: '/accepter-un-cadeau',
} as const satisfies Partial<Record<keyof typeof routes, string>>;

/** Localised path to route. */
export const LOCALIZED_ROUTES_MAP: ReadonlyMap<string, string> = new Map<string, string>([
  ...Object.entries(frenchPaths).map(
    ([page, path]) => [path, routes[page as keyof typeof frenchPaths]] as const,
  ),
  ['/numeriser/kelmfolio', routes.kelmsForGood],
]);

/**
 * Gives the three languages one path, as a base to spread and then override. What is written after
 * the spread wins, so an override placed before it would be lost. A language added here reaches
 * the entries built on it, but `exploreMenu` lists its languages by hand and has to be extended
 * separately.
 */
const sameEverywhere = (path: string) => ({ en: path, fr: path, de: path });
/**
 * Looks the page up under the same key in `routes` and `frenchPaths`, so the type admits only
 * pages that have a French path. `translated('signIn')` gives `/signin` for English and German and
 * `/connectez-vous` for French. German follows the English path unless the caller overrides it, as
 * `scan` does with `/scan/kelm-rewards`. The French paths also feed `LOCALIZED_ROUTES_MAP`, so a
 * change to one alters both the address given out and the one recognised on the way in.
 */
const translated = (page: keyof typeof frenchPaths) => ({
  ...sameEverywhere(routes[page]),
  fr: frenchPaths[page],
});

/** The pages whose web address differs by language. */
export const localizedPages = {
  acceptGift: translated('acceptGift'),
  account: translated('account'),
  sendGift: translated('sendGift'),
  exploreMenu: { en: routes.browseMenu, fr: frenchPaths.menu, de: '/unser-menu' },
  signUp: translated('signUp'),
  signIn: translated('signIn'),
  storeLocator: translated('storeLocator'),
  kelmsForGood: translated('kelmsForGood'),
  kelmsRewardsFaq: {
    ...sameEverywhere('/kelms-rewards-faq'),
    fr: '/foire-aux-questions-de-kelmfolio',
  },
  hockeyChallenge: translated('hockeyChallenge'),
  scan: { ...translated('scan'), de: '/scan/kelm-rewards' },
  lltw: sameEverywhere(ROUTES.LLTW),
} as const;
