/*
 * Ties the payment routes to their screens and declares the params that some of those routes
 * carry. The screens are loaded through dynamic imports, so their modules stay out of the initial
 * load until one is asked for. Most entries spread one of three presets for sign-in, linking and
 * layout, while the give pages spell their options out. A module that serves two entries has a
 * named import function above the table.
 */
import { ROUTES, routes } from '@/core/navigation/routes';
import type { ScreenTable } from '@/core/navigation/screenTable';
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';

/**
 * Merges with the interface of that module, so these keys add to the ones declared there. It
 * exists for the type checker alone and does nothing at run time.
 */
declare module '@/core/navigation/destination' {
  interface ParamsByRoute {
    /**
     * The id of the stored method whose row asked for the card to be entered again; absent when a
     * card is simply added.
     */
    [routes.addCard]: { accountToDelete?: string };
    /** After a reload; `loadAmount` is then the new balance, in cents. */
    [routes.accountLoadPrepaidCard]: { forceSuccess?: boolean; loadAmount?: number };
    /** Ready to show. */
    [routes.successGiftCard]: { currentBalance: string };
    /** Both balances are cents: the KelmCard's, and the gift card's. */
    [routes.transferGiftCard]: { currentBalance?: number };
    /**
     * The page behind this route takes a missing `transferCardBalance` as 0.
     */
    [routes.successTransferGiftCard]: { currentBalance?: number; transferCardBalance?: number };
  }
}

const addCard = () => import('./screens/account/addCardScreens');
const loadCard = () => import('./screens/kelm-card/LoadPrepaidCardModal');
const addGiftCard = () => import('./screens/gift-cards/AddGiftCardModal');
export const LoadPrepaidCardModalContainer = lazyScreen(loadCard, 'LoadPrepaidCardModalContainer');
export const Transfer = lazyScreen(() => import('./screens/gift-cards/Transfer'), 'Transfer');

/**
 * Exported on its own: no entry of the table below shows it.
 */
export const TransferBalanceDialog = lazyScreen(
  () => import('./components/gift-cards/TransferBalanceModal'),
  'TransferBalanceDialog',
);

const account = { needsSignIn: true, alsoInScanTab: true } as const;
/**
 * The two success routes spread `account` instead, so they go without `link`; what they display
 * arrives in the navigation state of the step before.
 */
const linked = { ...account, link: true } as const;
/**
 * Although `needsSignIn` is false here, `AddPaymentMethod` and `Transfer` still put their content
 * behind `AuthRequired`, through `PaymentScreen`.
 */
const cart = { needsSignIn: false, hidesBottomBar: true } as const;

export const paymentScreens: ScreenTable = [
  {
    ...linked,
    route: ROUTES.ACCOUNT.PAYMENT.ROOT,
    screen: lazyScreen(() => import('./screens/account/Payments'), 'Payments'),
  },
  { ...linked, route: routes.addCard, screen: lazyScreen(addCard, 'AddCard') },
  { ...linked, route: routes.accountLoadPrepaidCard, screen: lazyScreen(loadCard, 'LoadPrepaidCard') },
  {
    ...linked,
    route: ROUTES.ACCOUNT.KELM_CARD,
    screen: lazyScreen(() => import('./screens/kelm-card/KelmCard'), 'KelmCard'),
  },
  { ...linked, route: ROUTES.ACCOUNT.PAYMENT.TRANSFER, screen: Transfer },
  { ...linked, route: routes.addGiftCard, screen: lazyScreen(addGiftCard, 'AddGiftCard') },
  { ...account, route: routes.successGiftCard, screen: lazyScreen(addGiftCard, 'SuccessGiftCardModal') },
  {
    ...linked,
    route: routes.transferGiftCard,
    screen: lazyScreen(() => import('./screens/gift-cards/TransferGiftCardModal'), 'TransferGiftCard'),
  },
  {
    ...account,
    route: routes.successTransferGiftCard,
    screen: lazyScreen(
      () => import('./screens/gift-cards/SuccessTransferGiftCardModal'),
      'SuccessTransferGiftCard',
    ),
  },

  {
    route: ROUTES.GIVE,
    link: true,
    screen: lazyScreen(() => import('./screens/give/Give'), 'Give'),
    needsSignIn: false,
  },
  {
    route: ROUTES.KELMSITFORWARD,
    link: true,
    screen: lazyScreen(() => import('./screens/give/KelmsItForward'), 'KelmsItForward'),
    needsSignIn: false,
  },
  {
    route: ROUTES.KELMSGIFTCARD,
    link: true,
    screen: lazyScreen(() => import('./screens/give/KelmsGiftCard'), 'KelmsGiftCard'),
    needsSignIn: false,
  },

  { ...cart, route: ROUTES.CART.PAYMENT.ADD_CARD, screen: lazyScreen(addCard, 'AddPaymentMethod') },
  {
    ...cart,
    route: ROUTES.CART.PAYMENT.LOAD_PREPAID_CARD,
    screen: LoadPrepaidCardModalContainer,
  },
  { ...cart, route: ROUTES.CART.PAYMENT.TRANSFER, screen: Transfer },
];
