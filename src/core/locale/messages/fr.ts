/*
 * Merges the French texts, one JSON file per area, into a flat table that is checked against the
 * English ids. The loader uses it as the general French table and lays the regional wording over
 * it.
 */
import type { MessageId } from '../messageId';
import account from './fr/account.json';
import api from './fr/api.json';
import campaigns from './fr/campaigns.json';
import cart from './fr/cart.json';
import checkout from './fr/checkout.json';
import common from './fr/common.json';
import designSystem from './fr/designSystem.json';
import errors from './fr/errors.json';
import favorites from './fr/favorites.json';
import forms from './fr/forms.json';
import home from './fr/home.json';
import identity from './fr/identity.json';
import loyalty from './fr/loyalty.json';
import menu from './fr/menu.json';
import navigation from './fr/navigation.json';
import newMenu from './fr/newMenu.json';
import nutrition from './fr/nutrition.json';
import orders from './fr/orders.json';
import payments from './fr/payments.json';
import product from './fr/product.json';
import restaurants from './fr/restaurants.json';
import scan from './fr/scan.json';
import sharedUi from './fr/sharedUi.json';
import shell from './fr/shell.json';
import storeLocator from './fr/storeLocator.json';
import support from './fr/support.json';

/**
 * The type stops the build when an English id has no French text. A surplus French id goes
 * unreported, since TypeScript does not check spreads for excess keys. The spreads follow the
 * English order, so an id found in two areas is settled in favour of the same area in both
 * languages.
 */
const french: Record<MessageId, string> = {
  ...account,
  ...support,
  ...api,
  ...campaigns,
  ...cart,
  ...checkout,
  ...common,
  ...designSystem,
  ...errors,
  ...favorites,
  ...nutrition,
  ...newMenu,
  ...forms,
  ...home,
  ...identity,
  ...loyalty,
  ...menu,
  ...navigation,
  ...orders,
  ...payments,
  ...product,
  ...restaurants,
  ...scan,
  ...sharedUi,
  ...shell,
  ...storeLocator,
};

export default french;
