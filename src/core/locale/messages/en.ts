/*
 * Merges the English texts, kept in one JSON file per area, into a single flat table. Its keys
 * make up `MessageId`, so adding a text creates a valid id, and removing one stops typed code that
 * still names it from compiling.
 */
import account from './en/account.json';
import api from './en/api.json';
import campaigns from './en/campaigns.json';
import cart from './en/cart.json';
import checkout from './en/checkout.json';
import common from './en/common.json';
import designSystem from './en/designSystem.json';
import errors from './en/errors.json';
import favorites from './en/favorites.json';
import forms from './en/forms.json';
import home from './en/home.json';
import identity from './en/identity.json';
import loyalty from './en/loyalty.json';
import menu from './en/menu.json';
import navigation from './en/navigation.json';
import newMenu from './en/newMenu.json';
import nutrition from './en/nutrition.json';
import orders from './en/orders.json';
import payments from './en/payments.json';
import product from './en/product.json';
import restaurants from './en/restaurants.json';
import scan from './en/scan.json';
import sharedUi from './en/sharedUi.json';
import shell from './en/shell.json';
import storeLocator from './en/storeLocator.json';
import support from './en/support.json';

/**
 * Later spreads win: an id in both `newMenu` and `menu` gets the text from `menu`. Reordering can
 * therefore change texts without a type error. A new area needs an import and a spread here.
 */
export default {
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
