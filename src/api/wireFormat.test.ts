/*
 * Pins the text of a chosen set of GraphQL documents, grouped by topic in one table. A single
 * parameterised test walks the table, prints the documents of a group, strips what the grammar
 * ignores and compares the joined text with a stored snapshot.
 */
import { type DocumentNode, print, stripIgnoredCharacters } from 'graphql';
import * as GatewayPayments from './gateway/generated/payments';
import * as Promotions from './gateway/generated/promotions';
import * as StoreMenu from './gateway/generated/storeMenu';
import * as LoyaltyCard from './main/generated/loyaltyCard';
import * as Orders from './main/generated/orders';
import * as PaymentAccounts from './main/generated/paymentAccounts';
import * as Restaurants from './main/generated/restaurants';
import * as Support from './main/generated/support';
import * as User from './main/generated/user';

/** The servers know these messages letter by letter; the other documents may change freely. */
const fixed: Record<string, DocumentNode[]> = {
  guests: [User.UpdateMeDocument, User.DeleteMeDocument, Support.CheckRefundEligibilityDocument],
  orders: [
    Restaurants.GetRestaurantDocument,
    Restaurants.DeliveryQuoteDocument,
    Orders.ListRecommendationItemsDocument,
    Orders.PriceOrderDocument,
  ],
  'loyalty card': [
    LoyaltyCard.GetLoyaltyCardDetailsDocument,
    LoyaltyCard.GetLoyaltyCardTransactionsDocument,
    LoyaltyCard.GetLoyaltyCardDetailsFromBarcodeDocument,
  ],
  'payment accounts': [
    PaymentAccounts.GetEncryptionDetailsDocument,
    PaymentAccounts.AddCreditAccountDocument,
    PaymentAccounts.DeleteAccountDocument,
    PaymentAccounts.UserAccountsDocument,
  ],
  'store menu': [StoreMenu.StoreMenuDocument, StoreMenu.StoreMenuWithConnectorHoursDocument],
  promotions: [
    Promotions.OrderSelectionByTypeDocument,
    Promotions.CreateOrderSelectionByTypeDocument,
    Promotions.PromotionValidatePromoCodeDocument,
    Promotions.PromotionRedeemPromoCodeDocument,
  ],
  'payment methods': [
    GatewayPayments.PaymentConfigDocument,
    GatewayPayments.StoredPaymentMethodsDocument,
    GatewayPayments.PaymentPreferencesDocument,
    GatewayPayments.AddPaymentMethodDocument,
    GatewayPayments.ResumeAddPaymentMethodDocument,
  ],
};

// Snapshots are stored under the test's name, which holds the topic, so a renamed key looks for a
// new snapshot and no longer meets the old one. The order within a group counts too, since its
// texts are joined. After stripping, a new layout of spaces and line breaks passes, while a
// renamed field or another order of fields fails.
it.each(Object.entries(fixed))('keeps the messages about %s', (_topic, documents) => {
  expect(documents.map((document) => stripIgnoredCharacters(print(document))).join('\n')).toMatchSnapshot();
});
