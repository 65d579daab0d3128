/*
 * Declares the parameters of the card form routes and maps the same route names to their screens.
 * Each screen module is imported inside a function, so it isn't loaded together with this table.
 */
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';
import type { SubAccountType } from '../api/table/banking/accounts';
import type { Card, CardProduct, ReplaceReason } from '../api/table/banking/cards';
import type { FsRoute, FsScreenTable } from '../navigation/routes';

interface PinParams {
  cardProduct: CardProduct;
  closeScreenName: FsRoute;
  /**
   * Changes the title to the one for setting a PIN. ResetPIN then also leads to
   * `reportCardLostSuccess`.
   */
  reissueFlow?: boolean;
  /**
   * Read by ResetPIN alone, and passed on only in the reissue flow.
   */
  replaceReason?: ReplaceReason;
}

/**
 * Merges these routes into the existing interface instead of replacing it.
 */
declare module '@/vq-fs-app/navigation/routes' {
  interface FsParamsByRoute {
    CreateCard: {
      cardProduct: CardProduct;
      successRouteName: FsRoute;
      successRouteParams?: object;
      closeRouteName: FsRoute;
      closeRouteParams?: object;
      subAccountType?: SubAccountType;
    };
    ActivateCard: {
      cardProduct: CardProduct;
      successRouteName: FsRoute;
      successRouteParams?: object;
      /** Leaves the history too, once the card is activated. */
      currentScreen?: FsRoute;
      /**
       * When it is absent, closing leads to `successRouteName`.
       */
      closeRouteName?: FsRoute;
    };
    ChangePIN: PinParams & { successRouteName?: FsRoute; successRouteParams?: object };
    ResetPIN: PinParams;
    CardPINSuccess: { card: Card };
  }
}

/**
 * The second argument is the name of the module's export, which lets `pinScreens` serve two
 * routes.
 */
export const cardFormScreens: FsScreenTable = {
  CreateCard: lazyScreen(() => import('./screens/CreateCardScreen'), 'CreateCardScreen'),
  ActivateCard: lazyScreen(() => import('./screens/ActivateCardScreen'), 'ActivateCardScreen'),
  ChangePIN: lazyScreen(() => import('./screens/pinScreens'), 'ChangePINScreen'),
  ResetPIN: lazyScreen(() => import('./screens/pinScreens'), 'ResetPINScreen'),
  CardPINSuccess: lazyScreen(() => import('./screens/CardPINSuccessScreen'), 'CardPINSuccessScreen'),
};
