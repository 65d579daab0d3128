/*
 * Types a GraphQL schema for its resolvers; it holds types alone, so nothing here checks a value
 * while the server runs. The first part describes the data: inputs as they arrive, objects as they
 * are answered, and an Args type for each field with arguments. The second part builds the
 * resolver signatures from them: ResolversTypes says what a resolver may return,
 * ResolversParentTypes what it receives as its parent. User is the exception to the plain mapping,
 * as it travels between resolvers as a Guest. Resolvers, at the end, gathers the signatures under
 * the schema's type names.
 */
import type { GraphQLResolveInfo, GraphQLScalarType, GraphQLScalarTypeConfig } from 'graphql';
import type { Guest } from '../../world/guests.ts';
import type { ServerContext } from '../../servers/serverContext.ts';
/**
 * Undefined counts as null here: a resolver may leave a nullable field out of its object, and
 * GraphQL answers null for it. Code that reads a Maybe has to expect both, for instance with ?? or
 * == null.
 */
export type Maybe<T> = T | null | undefined;
/**
 * Undefined means that the client left the field out, null that it sent null. Code that updates a
 * record has to keep the two apart, or it clears fields that the client never mentioned, or
 * ignores a wish to clear one.
 */
export type InputMaybe<T> = T | null | undefined;
/**
 * Takes the keys K out of T and adds them again without their question mark and without null or
 * undefined. With K as 'limit', { limit?: number | null; after?: string } becomes { after?:
 * string; limit: number }. The resolver signatures below use it to mark the arguments that are
 * sure to be there.
 */
export type RequireFields<T, K extends keyof T> = Omit<T, K> & { [P in K]-?: NonNullable<T[P]> };
/** All built-in and custom scalars, mapped to their actual values */
export type Scalars = {
  /**
   * GraphQL also takes an ID that is written as a whole number, but hands it on as text, so 42
   * reaches the resolver as '42'. Compare ids as strings.
   */
  ID: { input: string; output: string; }
  String: { input: string; output: string; }
  Boolean: { input: boolean; output: boolean; }
  /**
   * GraphQL's Int is a signed whole number of 32 bits, which the type number doesn't show. An
   * amount in cents therefore ends at 2147483647, and a fraction such as 12.5 makes the field fail
   * instead of being rounded.
   */
  Int: { input: number; output: number; }
  /**
   * Whole numbers pass as well. NaN and Infinity don't: GraphQL refuses them when it writes the
   * answer, so a division by zero turns into an error of the field.
   */
  Float: { input: number; output: number; }
  /**
   * Text on both sides, not a Date: a resolver has to turn a Date into a string before it returns
   * it. The compiler can't tell a proper time from any other text.
   */
  DateTime: { input: string; output: string; }
  /**
   * The type unknown makes a resolver narrow the value before it reads anything from it, since a
   * client may send an object, a list or a plain value.
   */
  JSON: { input: unknown; output: unknown; }
};

/**
 * cardType and fullName are the only fields that GraphQL insists on. The ways to hand over the
 * card are all optional, so an input with none of them, or with several, passes validation, and
 * the resolver has to settle which one counts.
 */
export type AddCreditAccountInput = {
  /** The account that the new card replaces. */
  accountToDelete?: InputMaybe<Scalars['String']['input']>;
  adyenCard?: InputMaybe<AdyenCardInput>;
  billingAddress?: InputMaybe<BillingAddressInput>;
  cardType: Scalars['String']['input'];
  ccBin?: InputMaybe<Scalars['String']['input']>;
  /**
   * Text, so that leading zeros survive: as a number, 0042 would turn into 42. The same goes for a
   * month such as 03.
   */
  ccLast4?: InputMaybe<Scalars['String']['input']>;
  expiryMonth?: InputMaybe<Scalars['String']['input']>;
  expiryYear?: InputMaybe<Scalars['String']['input']>;
  fdAccessToken?: InputMaybe<Scalars['String']['input']>;
  /** The card itself comes as the vault's nonce with its token, or as Orbital or Adyen encrypted it. */
  fdNonce?: InputMaybe<Scalars['String']['input']>;
  fullName: Scalars['String']['input'];
  orbitalCard?: InputMaybe<OrbitalCardInput>;
  threeDSChallengeTokenResponse?: InputMaybe<Scalars['String']['input']>;
};

/**
 * The money can come from a stored account or from a phone wallet's details, and the schema
 * demands neither. It does demand fundValue, but sets no bounds: zero and negative whole numbers
 * pass GraphQL's own check.
 */
export type AddGiftAccountInput = {
  applePayDetails?: InputMaybe<Scalars['JSON']['input']>;
  fdAccountId?: InputMaybe<Scalars['String']['input']>;
  /** In cents. */
  fundValue: Scalars['Int']['input'];
  googlePayDetails?: InputMaybe<Scalars['JSON']['input']>;
};

/**
 * Only the number has to be there. The expiry and the security code may be missing one by one, so
 * code that passes them on has to cope with gaps.
 */
export type AdyenCardInput = {
  encryptedCardNumber: Scalars['String']['input'];
  encryptedExpiryMonth?: InputMaybe<Scalars['String']['input']>;
  encryptedExpiryYear?: InputMaybe<Scalars['String']['input']>;
  encryptedSecurityCode?: InputMaybe<Scalars['String']['input']>;
};

/**
 * No field is required, so even {} is valid. A reader has to find out from the filled fields
 * whether a stored account, a wallet's token or a new payload is meant.
 */
export type AdyenInput = {
  accountIdentifier?: InputMaybe<Scalars['String']['input']>;
  /**
   * JSON of any shape, whereas AdyenCardInput spells its encrypted parts out as separate strings.
   * Narrow it before use.
   */
  encryptedPayload?: InputMaybe<Scalars['JSON']['input']>;
  paymentToken?: InputMaybe<Scalars['String']['input']>;
  paymentType?: InputMaybe<AdyenPaymentType>;
  /**
   * Missing, null and false are three values to the compiler; a plain truth test treats all of
   * them as no.
   */
  savePaymentMethod?: InputMaybe<Scalars['Boolean']['input']>;
};

/**
 * GraphQL refuses any other name before a resolver runs, so a resolver that handles both members
 * has handled all there are, apart from a missing value.
 */
export type AdyenPaymentType =
  | 'APPLE_PAY'
  | 'GOOGLE_PAY';

/**
 * GraphQL has no type for bytes, so the pass travels as text inside the JSON answer. Base64 makes
 * it a third longer: 3000 bytes become 4000 characters.
 */
export type ApplePass = {
  /**
   * Optional in the object types because GraphQL knows the type from the schema, so a resolver
   * needn't set it. Its type is the literal name, which keeps an object that does carry it from
   * passing for another type.
   */
  __typename?: 'ApplePass';
  /** Base64. */
  encodedPass: Scalars['String']['output'];
};

/**
 * All fields are optional, so an entry that names no offer at all still passes validation.
 * PriceOrderInput carries a list of these.
 */
export type AppliedOfferInput = {
  cartId?: InputMaybe<Scalars['String']['input']>;
  id?: InputMaybe<Scalars['ID']['input']>;
  sanityId?: InputMaybe<Scalars['String']['input']>;
  swap?: InputMaybe<OfferSwapInput>;
  type?: InputMaybe<OfferType>;
};

/**
 * Stricter than AppliedOfferInput: cartId, rewardId and timesApplied have to be there, or GraphQL
 * refuses the whole request.
 */
export type AppliedRewardInput = {
  cartId: Scalars['String']['input'];
  rewardId: Scalars['ID']['input'];
  sanityId?: InputMaybe<Scalars['String']['input']>;
  /**
   * Int also lets 0 and negative counts through, so a lower bound is the resolver's business.
   */
  timesApplied: Scalars['Int']['input'];
};

/**
 * Any part may be null. There is no country, though BillingAddressInput takes one, so a client
 * can't read that part back from here.
 */
export type BillingAddress = {
  __typename?: 'BillingAddress';
  locality?: Maybe<Scalars['String']['output']>;
  postalCode?: Maybe<Scalars['String']['output']>;
  region?: Maybe<Scalars['String']['output']>;
  streetAddress?: Maybe<Scalars['String']['output']>;
  unitNumber?: Maybe<Scalars['String']['output']>;
};

/**
 * Adding a card, committing an order and OrderPaymentInput share this type. A field made required
 * here would therefore refuse inputs in all three places.
 */
export type BillingAddressInput = {
  country?: InputMaybe<Scalars['String']['input']>;
  locality?: InputMaybe<Scalars['String']['input']>;
  postalCode?: InputMaybe<Scalars['String']['input']>;
  region?: InputMaybe<Scalars['String']['input']>;
  streetAddress?: InputMaybe<Scalars['String']['input']>;
  unitNumber?: InputMaybe<Scalars['String']['input']>;
};

/**
 * The wrapper leaves room for two kinds of absence: a null BrazeUser, or a BrazeUser whose phone
 * is null.
 */
export type BrazeUser = {
  __typename?: 'BrazeUser';
  phone?: Maybe<Scalars['String']['output']>;
};

/**
 * Describes a card but holds nothing to pay with; OrderPaymentInput carries it beside the inputs
 * by processor. CommitOrderInput has the same four values as flat fields, so a commit can bring
 * them in either place.
 */
export type CardMetadataInput = {
  ccBin?: InputMaybe<Scalars['String']['input']>;
  ccExpiryMonth?: InputMaybe<Scalars['String']['input']>;
  ccExpiryYear?: InputMaybe<Scalars['String']['input']>;
  ccLast4?: InputMaybe<Scalars['String']['input']>;
};

/** All amounts are in cents. */
export type Cart = {
  __typename?: 'Cart';
  /**
   * Neither the list nor a member may be null: an empty cart is []. A null member is an error that
   * voids the nearest nullable field above it, which for Query.order is the whole order.
   */
  cartEntries: Array<CartEntries>;
  discounts: Array<Discount>;
  donations: Array<NamedAmount>;
  fees: Array<NamedAmount>;
  payment?: Maybe<CartPayment>;
  posVendor?: Maybe<Scalars['String']['output']>;
  /** The lines as they can be ordered again. */
  reorderCartEntries: Array<CartEntries>;
  serviceMode: ServiceMode;
  /**
   * An address only, not a Store. A client that needs hours or coordinates has to ask for the
   * restaurant with storeId.
   */
  storeAddress: StoreAddress;
  storeId: Scalars['String']['output'];
  /**
   * Whole cents keep sums exact: in floating point 0.1 + 0.2 isn't 0.3, while 10 + 20 is 30.
   */
  subTotalCents: Scalars['Int']['output'];
  taxCents: Scalars['Int']['output'];
  ticketNumber?: Maybe<Scalars['String']['output']>;
  /**
   * The types state no relation to the other amounts, so code that changes the tax, a fee or a
   * discount has to bring this into line itself.
   */
  totalCents: Scalars['Int']['output'];
  /** What the store can't sell now. */
  unavailableCartEntries: Array<CartEntries>;
};

/** One line of a cart, or a part of one: its children are what was chosen inside it. */
export type CartEntries = {
  __typename?: 'CartEntries';
  /**
   * The type contains itself without limit, but a query can't: the client has to write children {
   * children { … } } down to the depth that it wants. A part with nothing inside has [], not null.
   */
  children: Array<CartEntries>;
  /** JSON text, as the next but one. */
  image?: Maybe<Scalars['String']['output']>;
  isDonation?: Maybe<Scalars['Boolean']['output']>;
  isExtra?: Maybe<Scalars['Boolean']['output']>;
  /**
   * OfferCartEntry points to a line by this id, so the ids have to stay the same between the cart
   * and the feedback on its offers.
   */
  lineId: Scalars['ID']['output'];
  name: Scalars['String']['output'];
  /**
   * A client can't select single keys of a JSON field, it gets all or nothing. The shape is
   * unchecked on the way out as well.
   */
  offerVendorConfigs?: Maybe<Scalars['JSON']['output']>;
  pickerSelections?: Maybe<Scalars['String']['output']>;
  /**
   * May be null, so code that adds up lines has to decide what a missing price counts as; null
   * isn't the same as a price of 0.
   */
  price?: Maybe<Scalars['Int']['output']>;
  productHierarchy?: Maybe<Scalars['JSON']['output']>;
  quantity: Scalars['Int']['output'];
  /** A loyalty reward can pay for it. */
  redeemable?: Maybe<Scalars['Boolean']['output']>;
  sanityId: Scalars['ID']['output'];
  /**
   * Combos, items and options share this one shape, so the type is what tells a reader how to take
   * the entry and its children.
   */
  type: CartEntryType;
  url?: Maybe<Scalars['String']['output']>;
  vendorConfigs?: Maybe<Scalars['JSON']['output']>;
};

/**
 * Mirrors CartEntries for the way in, because GraphQL doesn't let an object type be an argument.
 * The name may be missing here but not in an answer, so a resolver that turns one into the other
 * has to supply it. There is no redeemable, which belongs to the answer alone.
 */
export type CartEntryInput = {
  /**
   * May be missing or null, whereas CartEntries demands a list; turning an input line into an
   * answer needs children ?? [].
   */
  children?: InputMaybe<Array<CartEntryInput>>;
  image?: InputMaybe<Scalars['String']['input']>;
  isDonation?: InputMaybe<Scalars['Boolean']['input']>;
  isExtra?: InputMaybe<Scalars['Boolean']['input']>;
  lineId: Scalars['ID']['input'];
  name?: InputMaybe<Scalars['String']['input']>;
  offerVendorConfigs?: InputMaybe<Scalars['JSON']['input']>;
  pickerSelections?: InputMaybe<Scalars['String']['input']>;
  price?: InputMaybe<Scalars['Int']['input']>;
  productHierarchy?: InputMaybe<Scalars['JSON']['input']>;
  /**
   * The type lets 0 and negative numbers through.
   */
  quantity: Scalars['Int']['input'];
  sanityId: Scalars['ID']['input'];
  type: CartEntryType;
  url?: InputMaybe<Scalars['String']['input']>;
  vendorConfigs?: InputMaybe<Scalars['JSON']['input']>;
};

/**
 * Serves inputs and answers alike, so a new member widens both what clients may send and what they
 * may receive. A switch over the type has to be extended for it.
 */
export type CartEntryType =
  | 'Combo'
  | 'ComboSlot'
  | 'Donation'
  | 'Item'
  | 'ItemOption'
  | 'ItemOptionModifier'
  | 'OfferCombo'
  | 'OfferDiscount'
  | 'OfferItem';

/**
 * Two states only; offerState in CouponUserOffersFeedbackEntry is nullable, which makes a third
 * case for its readers.
 */
export type CartOfferState =
  | 'ACTIVE'
  | 'INACTIVE';

/**
 * cardType is free text, so a new kind of card needs no change here, but a client can't count on a
 * fixed set and needs a fallback for names it doesn't know.
 */
export type CartPayment = {
  __typename?: 'CartPayment';
  cardType?: Maybe<Scalars['String']['output']>;
};

export type CartPaymentCardType =
  | 'APPLE_PAY'
  | 'CASH'
  | 'CREDIT'
  | 'GOOGLE_PAY';

/**
 * Nothing is required, not even the drop-off, which PriceDeliveryInput does demand when the order
 * is priced. Code that commits an order has to cope with its absence.
 */
export type CommitDeliveryInput = {
  dropoff?: InputMaybe<DeliveryWaypointInput>;
  instructions?: InputMaybe<Scalars['String']['input']>;
  pushNotification?: InputMaybe<Scalars['Boolean']['input']>;
  /** Keep the drop-off among the guest's addresses. */
  shouldSave?: InputMaybe<Scalars['Boolean']['input']>;
  /**
   * PriceDeliveryInput has a tip too, so pricing and committing can name different ones, and the
   * code that commits has to choose. Zero is a tip that was stated, null one that wasn't.
   */
  tipCents?: InputMaybe<Scalars['Int']['input']>;
};

/**
 * Only orxOrderId is required: the input names an order that exists already and says how it is
 * paid. The payment can come as flat fields here or nested in payment, and the types don't stop a
 * client from sending both.
 */
export type CommitOrderInput = {
  applePayDetails?: InputMaybe<Scalars['JSON']['input']>;
  billingAddress?: InputMaybe<BillingAddressInput>;
  ccBin?: InputMaybe<Scalars['String']['input']>;
  ccExpiryMonth?: InputMaybe<Scalars['String']['input']>;
  ccExpiryYear?: InputMaybe<Scalars['String']['input']>;
  ccLast4?: InputMaybe<Scalars['String']['input']>;
  chaseProfileId?: InputMaybe<Scalars['String']['input']>;
  creditType?: InputMaybe<Scalars['String']['input']>;
  fdAccessToken?: InputMaybe<Scalars['String']['input']>;
  /** A stored account, or the id of a phone wallet. */
  fdAccountId?: InputMaybe<Scalars['String']['input']>;
  /** These stand for a card that was typed once. */
  fdNonce?: InputMaybe<Scalars['String']['input']>;
  /**
   * Order has a field of the same name, where 0 means at once. Here 0 and a missing value differ,
   * and || would merge them where ?? doesn't.
   */
  fireOrderIn?: InputMaybe<Scalars['Int']['input']>;
  fullName?: InputMaybe<Scalars['String']['input']>;
  googlePayDetails?: InputMaybe<Scalars['JSON']['input']>;
  order?: InputMaybe<CommittedCartInput>;
  orxOrderId: Scalars['ID']['input'];
  payment?: InputMaybe<OrderPaymentInput>;
  /** Don't refuse it for following an earlier order too soon. */
  skipCoolingPeriod?: InputMaybe<Scalars['Boolean']['input']>;
  storeEmail?: InputMaybe<Scalars['String']['input']>;
  threeDSDetails?: InputMaybe<ThreeDsDetailsInput>;
};

/**
 * The one part of the cart that a client can send at the commit. There is no place for lines,
 * offers or prices, so the input of this call can't change those.
 */
export type CommittedCartInput = {
  serviceMode?: InputMaybe<ServiceMode>;
};

/**
 * The value is text, so compare it with a string: in a plain condition even 'false' counts as
 * true.
 */
export type CommunicationPreference = {
  __typename?: 'CommunicationPreference';
  id: Scalars['String']['output'];
  value: Scalars['String']['output'];
};

/**
 * UpdateUserDetailsInput holds a list of these. The schema allows the same id twice in it, so the
 * code that stores them has to settle which one wins.
 */
export type CommunicationPreferenceInput = {
  id: Scalars['String']['input'];
  value: Scalars['String']['input'];
};

/**
 * Latitude and longitude are separate and optional, so one can come without the other. A position
 * needs both, and 0 is a valid value of either, so test for null and not for falsehood.
 */
export type CoordinatesInput = {
  /** In metres. */
  searchRadius?: InputMaybe<Scalars['Float']['input']>;
  userLat?: InputMaybe<Scalars['Float']['input']>;
  userLng?: InputMaybe<Scalars['Float']['input']>;
};

export type CountryCode =
  | 'CA'
  | 'GB'
  | 'US';

export type Coupon = {
  __typename?: 'Coupon';
  couponId: Scalars['ID']['output'];
  createdAt: Scalars['DateTime']['output'];
  /**
   * Plain text, while redeemedOn beside it is a DateTime. The two needn't share a format, so parse
   * them before comparing.
   */
  expiresOn?: Maybe<Scalars['String']['output']>;
  redeemedOn?: Maybe<Scalars['DateTime']['output']>;
  updatedAt: Scalars['DateTime']['output'];
  userId: Scalars['ID']['output'];
};

/**
 * One page of coupons. A client passes resumeAfter back to listCoupons, with the other arguments
 * unchanged, until it comes back null.
 */
export type CouponList = {
  __typename?: 'CouponList';
  count: Scalars['Int']['output'];
  coupons: Array<Coupon>;
  /** The cursor of the next page; none on the last one. */
  resumeAfter?: Maybe<Scalars['String']['output']>;
};

/**
 * Both verdicts are always given, while the lists that explain them may be null. Decide by the
 * booleans and not by an empty or missing list.
 */
export type CouponRedemptionEligibility = {
  __typename?: 'CouponRedemptionEligibility';
  /**
   * The list and each of its members may be null, so a reader has to skip gaps. In
   * validationErrors only the list itself can be null.
   */
  evaluationFeedback?: Maybe<Array<Maybe<EvaluationFeedback>>>;
  isRedeemable: Scalars['Boolean']['output'];
  isValid: Scalars['Boolean']['output'];
  validationErrors?: Maybe<Array<CouponValidationError>>;
};

/**
 * tokenId is a second key beside couponId: activateLoyaltyOffer takes the token, redeemCoupon the
 * coupon. Both are strings, so passing one for the other compiles.
 */
export type CouponToken = {
  __typename?: 'CouponToken';
  couponId: Scalars['ID']['output'];
  createdAt: Scalars['DateTime']['output'];
  expiresOn?: Maybe<Scalars['String']['output']>;
  tokenId: Scalars['String']['output'];
};

/**
 * Has no cursor, unlike CouponList, so a client has no way to ask for more than this answer holds.
 */
export type CouponTokenList = {
  __typename?: 'CouponTokenList';
  count: Scalars['Int']['output'];
  tokens: Array<CouponToken>;
};

export type CouponUserOffersFeedback = {
  __typename?: 'CouponUserOffersFeedback';
  /**
   * Members may be null as well as the list. If a required field of one offer fails, GraphQL can
   * therefore set that entry to null and keep the others.
   */
  offersFeedback?: Maybe<Array<Maybe<CouponUserOffersFeedbackEntry>>>;
};

/**
 * Joins the verdict on one offer with the place where it applies. cartEntry needs an order or a
 * cart to point into, and evaluateAllUserOffers takes neither, so its entries have no line of the
 * request to name.
 */
export type CouponUserOffersFeedbackEntry = {
  __typename?: 'CouponUserOffersFeedbackEntry';
  /** The line of the order that the offer applies to. */
  cartEntry?: Maybe<OfferCartEntry>;
  couponId: Scalars['ID']['output'];
  /** The offer's document in every language, as JSON text. */
  offerDetails?: Maybe<Scalars['String']['output']>;
  /**
   * Separate from redemptionEligibility: the types let an ACTIVE offer be one that can't be
   * redeemed, so look at both.
   */
  offerState?: Maybe<CartOfferState>;
  offerVariables?: Maybe<Array<OfferVariable>>;
  rank?: Maybe<Scalars['Int']['output']>;
  redemptionEligibility: CouponRedemptionEligibility;
  /**
   * Null for the offers of a visitor, which come without tokens. activateLoyaltyOffer requires
   * one, so check before offering that step.
   */
  tokenId?: Maybe<Scalars['String']['output']>;
};

/**
 * The code is always set and suits comparisons. The message may be null, so a client needs a
 * wording of its own to fall back on.
 */
export type CouponValidationError = {
  __typename?: 'CouponValidationError';
  code: Scalars['String']['output'];
  message?: Maybe<Scalars['String']['output']>;
  ruleSetType?: Maybe<Scalars['String']['output']>;
};

/**
 * Either part may be null even when there is a courier, so showing one mustn't depend on the
 * other.
 */
export type Courier = {
  __typename?: 'Courier';
  name?: Maybe<Scalars['String']['output']>;
  phoneNumber?: Maybe<Scalars['String']['output']>;
};

/**
 * A code needs an e-mail address or a phone number to go to, but this input type doesn't express
 * that one of the two is required. An input with neither passes GraphQL's check, and the resolver
 * has to deal with it.
 */
export type CreateOtpInput = {
  email?: InputMaybe<Scalars['String']['input']>;
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
  platform?: InputMaybe<Platform>;
  stage?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Sits in PaymentAccount.credit. The ids that other calls take, accountIdentifier and fdAccountId,
 * are on that outer object and not here, so pass the whole account around if it is to be used
 * later.
 */
export type CreditAccount = {
  __typename?: 'CreditAccount';
  /** The card's last four digits. */
  alias: Scalars['String']['output'];
  billingAddress?: Maybe<BillingAddress>;
  cardType: Scalars['String']['output'];
  expiryMonth: Scalars['String']['output'];
  expiryYear: Scalars['String']['output'];
  panToken?: Maybe<Scalars['String']['output']>;
};

/**
 * Names the account by either id, both optional. An input with neither is valid to GraphQL, so the
 * resolver has to handle that case before it looks for an account.
 */
export type DeleteAccountInput = {
  accountIdentifier?: InputMaybe<Scalars['String']['input']>;
  fdAccountId?: InputMaybe<Scalars['String']['input']>;
};

/** All amounts are in cents. */
export type Delivery = {
  __typename?: 'Delivery';
  /**
   * One of the parts of the charge. As feeCents already covers everything charged for the
   * delivery, adding the parts to it would count them twice.
   */
  baseDeliveryFeeCents: Scalars['Int']['output'];
  /** From when one is assigned. */
  courier?: Maybe<Courier>;
  deliverySurchargeFeeCents: Scalars['Int']['output'];
  /**
   * A position, while courier holds the name and the phone number. Each can be null without the
   * other.
   */
  driver?: Maybe<Waypoint>;
  dropoff: Dropoff;
  /** Everything charged for the delivery, before its discount. */
  feeCents: Scalars['Int']['output'];
  feeDiscountCents: Scalars['Int']['output'];
  geographicalFeeCents: Scalars['Int']['output'];
  instructions?: Maybe<Scalars['String']['output']>;
  pickup: Waypoint;
  quotedFeeCents: Scalars['Int']['output'];
  serviceFeeCents: Scalars['Int']['output'];
  smallCartFeeCents: Scalars['Int']['output'];
  /**
   * Shares its type with DeliveryQuote, so the compiler also admits a QUOTE_ value on a delivery
   * that was ordered. A switch needs a branch for those.
   */
  status: DeliveryStatus;
  tipCents: Scalars['Int']['output'];
  tracking?: Maybe<DeliveryTracking>;
};

/**
 * Has the same parts as DeliveryWaypointInput, so a client can send a stored address back as a
 * drop-off, but only without __typename, which GraphQL refuses as an unknown field of an input.
 * Coordinates may be null; 0 is a real one.
 */
export type DeliveryAddress = {
  __typename?: 'DeliveryAddress';
  addressLine1?: Maybe<Scalars['String']['output']>;
  addressLine2?: Maybe<Scalars['String']['output']>;
  city?: Maybe<Scalars['String']['output']>;
  country?: Maybe<Scalars['String']['output']>;
  latitude?: Maybe<Scalars['Float']['output']>;
  longitude?: Maybe<Scalars['Float']['output']>;
  phoneNumber?: Maybe<Scalars['String']['output']>;
  route?: Maybe<Scalars['String']['output']>;
  state?: Maybe<Scalars['String']['output']>;
  streetNumber?: Maybe<Scalars['String']['output']>;
  zip?: Maybe<Scalars['String']['output']>;
};

/**
 * A failed quote can be data instead of an error: the status then says QUOTE_ERROR or
 * QUOTE_UNAVAILABLE. Read it before the surcharge, which may be null.
 */
export type DeliveryQuote = {
  __typename?: 'DeliveryQuote';
  deliverySurchargeFeeCents?: Maybe<Scalars['Int']['output']>;
  status: DeliveryStatus;
};

/**
 * storeStatus lets a client tell a closed store from one that doesn't deliver when there is
 * nothing to show. The types don't tie the two fields, so OPEN with a null restaurant compiles.
 */
export type DeliveryRestaurant = {
  __typename?: 'DeliveryRestaurant';
  restaurant?: Maybe<Store>;
  storeStatus: DeliveryStoreStatus;
};

/**
 * Covers the quote, the order and the driver, told apart by the prefix. The members are in
 * alphabetical order, with ORDER_DROPPED_OFF ahead of ORDER_PICKED_UP, so their position says
 * nothing about progress and can't be used to compare two states.
 */
export type DeliveryStatus =
  | 'DRIVER_ASSIGNED'
  | 'DRIVER_AT_CUSTOMER'
  | 'DRIVER_AT_STORE'
  | 'DRIVER_STARTING'
  | 'DRIVER_UNASSIGNED'
  | 'ORDER_ABANDONED'
  | 'ORDER_CANCELLED'
  | 'ORDER_CREATED'
  | 'ORDER_DROPPED_OFF'
  | 'ORDER_ERROR'
  | 'ORDER_PICKED_UP'
  | 'ORDER_TIMEOUT'
  | 'QUOTE_ERROR'
  | 'QUOTE_REQUESTED'
  | 'QUOTE_SUCCESSFUL'
  | 'QUOTE_UNAVAILABLE';

export type DeliveryStoreStatus =
  | 'CLOSED'
  | 'NO_DELIVERY'
  | 'OPEN';

/** What the courier company knows the delivery by. */
export type DeliveryTracking = {
  __typename?: 'DeliveryTracking';
  orderUuid: Scalars['String']['output'];
  shareUuid: Scalars['String']['output'];
};

/**
 * Serves pick-ups as well as drop-offs, in pricing, committing, quoting and the search for a
 * store. All fields are optional, so an address without coordinates and coordinates without an
 * address are both valid; each use has to check for the parts it needs.
 */
export type DeliveryWaypointInput = {
  addressLine1?: InputMaybe<Scalars['String']['input']>;
  addressLine2?: InputMaybe<Scalars['String']['input']>;
  city?: InputMaybe<Scalars['String']['input']>;
  country?: InputMaybe<Scalars['String']['input']>;
  latitude?: InputMaybe<Scalars['Float']['input']>;
  longitude?: InputMaybe<Scalars['Float']['input']>;
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
  route?: InputMaybe<Scalars['String']['input']>;
  state?: InputMaybe<Scalars['String']['input']>;
  streetNumber?: InputMaybe<Scalars['String']['input']>;
  zip?: InputMaybe<Scalars['String']['input']>;
};

export type Discount = {
  __typename?: 'Discount';
  name: DiscountType;
  /**
   * In cents like the other amounts of Cart, though its name doesn't say so.
   */
  value: Scalars['Int']['output'];
};

/**
 * A sum over a list that holds ALL_DISCOUNTS beside the narrower kinds would count money twice.
 * Look an entry up by its kind instead.
 */
export type DiscountType =
  | 'ALL_DISCOUNTS'
  | 'COMBO_AND_OFFER_DISCOUNTS'
  | 'REWARDS_DISCOUNTS';

/**
 * Adds two times to an address and lacks the country, route and streetNumber of DeliveryAddress,
 * so neither type turns into the other without a loss.
 */
export type Dropoff = {
  __typename?: 'Dropoff';
  addressLine1?: Maybe<Scalars['String']['output']>;
  addressLine2?: Maybe<Scalars['String']['output']>;
  /** When the courier is expected. */
  arrivalTime?: Maybe<Scalars['DateTime']['output']>;
  /** By when the delivery is due. */
  beforeTime?: Maybe<Scalars['DateTime']['output']>;
  city?: Maybe<Scalars['String']['output']>;
  latitude?: Maybe<Scalars['Float']['output']>;
  longitude?: Maybe<Scalars['Float']['output']>;
  phoneNumber?: Maybe<Scalars['String']['output']>;
  state?: Maybe<Scalars['String']['output']>;
  zip?: Maybe<Scalars['String']['output']>;
};

/** How the app encrypts a card for the card vault. */
export type EncryptionDetails = {
  __typename?: 'EncryptionDetails';
  algorithm: Scalars['String']['output'];
  fdAccessToken: Scalars['String']['output'];
  fdApiKey: Scalars['String']['output'];
  fdCustomerId?: Maybe<Scalars['String']['output']>;
  fdPublicKey: Scalars['String']['output'];
  /**
   * A length of time, not a moment. With 3600, a client that received the key at 10:00 has to ask
   * for a new one by 11:00, so it should note when the answer came.
   */
  fdPublicKeyExpiresInSeconds: Scalars['Int']['output'];
};

/** The verdict on one rule. */
export type EvaluationFeedback = {
  __typename?: 'EvaluationFeedback';
  code: Scalars['String']['output'];
  /**
   * Always set, unlike the message, so read the outcome here and use the text only to explain it.
   */
  condition: Scalars['Boolean']['output'];
  message?: Maybe<Scalars['String']['output']>;
  /**
   * This and redeemableInSeconds are lengths of time, so a client that counts them down has to
   * remember when the answer came. Null says nothing about the time and isn't 0.
   */
  redeemableForSeconds?: Maybe<Scalars['Int']['output']>;
  redeemableInSeconds?: Maybe<Scalars['Int']['output']>;
  ruleSetType: Scalars['String']['output'];
  sanityId?: Maybe<Scalars['String']['output']>;
};

/** Cart lines that a guest keeps under a name. */
export type Favorite = {
  __typename?: 'Favorite';
  /** Each save gives them new line ids. */
  entries: Array<CartEntries>;
  favoriteId: Scalars['ID']['output'];
  name: Scalars['String']['output'];
  /** What a favourite of one line holds, as the app words it. */
  ref?: Maybe<Scalars['String']['output']>;
};

/**
 * createFavorite and updateFavorite share it, so an update sends the favourite as a whole: entries
 * and name are required even if only one of them changes.
 */
export type FavoriteInput = {
  /**
   * An empty list passes the type; only null is refused.
   */
  entries: Array<CartEntryInput>;
  name: Scalars['String']['input'];
  ref?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Holds the two keys that a store goes by and nothing else. Its name or hours need a further
 * query, such as restaurant with this storeId.
 */
export type FavoriteStore = {
  __typename?: 'FavoriteStore';
  storeId: Scalars['String']['output'];
  storeNumber: Scalars['String']['output'];
};

/**
 * Both keys come from the client, and the types can't ensure that they belong to the same store.
 */
export type FavoriteStoreInput = {
  storeId: Scalars['String']['input'];
  storeNumber: Scalars['String']['input'];
};

/**
 * NEARBY needs a place to search around, but RestaurantsInput leaves the coordinates optional
 * whatever the filter is. NEARBY without coordinates therefore passes validation.
 */
export type FilterRestaurantType =
  | 'FAVORITE'
  | 'NEARBY'
  | 'RECENT';

/**
 * Pays with a stored account or with a nonce and its token. No field is required, so the reader
 * has to tell the cases apart by what is filled, and to expect a nonce without its token.
 */
export type FirstDataInput = {
  accountIdentifier?: InputMaybe<Scalars['String']['input']>;
  fdAccessToken?: InputMaybe<Scalars['String']['input']>;
  fdNonce?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Order may hold null in place of this object, and each field may be null too. Reading the pin
 * takes order.fulfillmentDetails?.pickupPin and still a check of the result.
 */
export type FulfillmentDetails = {
  __typename?: 'FulfillmentDetails';
  pickupPin?: Maybe<Scalars['String']['output']>;
  pickupQrCode?: Maybe<Scalars['String']['output']>;
};

/**
 * A token is text already, so it needs no Base64 as the pass in ApplePass does.
 */
export type GooglePass = {
  __typename?: 'GooglePass';
  jwt: Scalars['String']['output'];
};

/**
 * Codes of three letters; CountryCode has those of two letters for the same countries. The
 * compiler refuses one for the other, but fields of free text, such as countryCode in
 * PrepaidsReloadInput, take both without complaint.
 */
export type IsoCountryCode =
  | 'CAN'
  | 'GBR'
  | 'USA';

/**
 * Languages without a region. A device setting such as en-GB has to be cut to en first, or GraphQL
 * refuses the query.
 */
export type Locale =
  | 'de'
  | 'en'
  | 'fr'
  | 'it';

/**
 * The short form, used in lists and as the answer to a changed setting. cardId is what the queries
 * and mutations on one card take; LoyaltyCardDetails doesn't repeat it.
 */
export type LoyaltyCard = {
  __typename?: 'LoyaltyCard';
  barcode: Scalars['String']['output'];
  cardId: Scalars['ID']['output'];
  donationUpcharge: Scalars['Boolean']['output'];
  points: Scalars['Int']['output'];
  scanAndPay: Scalars['Boolean']['output'];
};

/**
 * Carries no cardId, so a client has to remember which card it asked about. A cache that tells
 * records by type and id can't do so for these.
 */
export type LoyaltyCardDetails = {
  __typename?: 'LoyaltyCardDetails';
  availableRedemptions: Scalars['Int']['output'];
  barcode: Scalars['String']['output'];
  canEarnVisit: Scalars['Boolean']['output'];
  canRedeemReward: Scalars['Boolean']['output'];
  cardType: Scalars['String']['output'];
  /**
   * A time and not a flag, so it goes out of date by itself: the reader has to compare it with the
   * clock.
   */
  discountActiveUntil?: Maybe<Scalars['DateTime']['output']>;
  donationUpcharge: Scalars['Boolean']['output'];
  /**
   * Counts transactions within a period, while periodStartTimestamp and periodEndTimestamp may
   * each be null. Show the count without dates in that case.
   */
  numberOfTransactionsInTimePeriod: Scalars['Int']['output'];
  numberOfTransactionsMadeTowardsNextReward: Scalars['Int']['output'];
  numberOfTransactionsNeeded: Scalars['Int']['output'];
  periodEndTimestamp?: Maybe<Scalars['DateTime']['output']>;
  periodStartTimestamp?: Maybe<Scalars['DateTime']['output']>;
  /**
   * The same guest's points can end on different dates, hence a list. It may be empty but not
   * null, and the types don't tie the sum of its points to the points field below.
   */
  pointExpiry: Array<PointExpiry>;
  points: Scalars['Int']['output'];
  scanAndPay: Scalars['Boolean']['output'];
};

/**
 * Money and points stand side by side as whole numbers, so mind the unit: a basketTotal of 1250 is
 * 12.50 in money, while pointsEarned of 1250 is a count of points.
 */
export type LoyaltyCardTransaction = {
  __typename?: 'LoyaltyCardTransaction';
  /** In cents, as the discount. */
  basketTotal: Scalars['Int']['output'];
  bonusPoints: Scalars['Int']['output'];
  discountAmount: Scalars['Int']['output'];
  isCustomerServiceVisit: Scalars['Boolean']['output'];
  isVisit: Scalars['Boolean']['output'];
  pointsEarned: Scalars['Int']['output'];
  pointsUsed: Scalars['Int']['output'];
  rewardRedeemed: Scalars['Boolean']['output'];
  tag?: Maybe<Scalars['String']['output']>;
  timestamp: Scalars['DateTime']['output'];
  transactionId: Scalars['ID']['output'];
};

/**
 * Carries neither a count nor a cursor, although its query takes page and pageSize. The length of
 * the list is all that a client has to go by in finding the last page.
 */
export type LoyaltyCardTransactions = {
  __typename?: 'LoyaltyCardTransactions';
  transactions: Array<LoyaltyCardTransaction>;
};

export type LoyaltyLiftTheLidAcceptedRolls = {
  __typename?: 'LoyaltyLiftTheLidAcceptedRolls';
  count?: Maybe<Scalars['Int']['output']>;
};

/**
 * Two separate flags, so all four combinations compile. Check used as well as activated before
 * treating an offer as one that can still be taken.
 */
export type LoyaltyLiftTheLidOfferStatus = {
  __typename?: 'LoyaltyLiftTheLidOfferStatus';
  activated: Scalars['Boolean']['output'];
  offerId: Scalars['String']['output'];
  used: Scalars['Boolean']['output'];
};

export type LoyaltyLiftTheLidPrize = {
  __typename?: 'LoyaltyLiftTheLidPrize';
  code?: Maybe<Scalars['String']['output']>;
  /** The prize's key. */
  id: Scalars['String']['output'];
  type?: Maybe<Scalars['String']['output']>;
};

export type LoyaltyLiftTheLidPrizesStats = {
  __typename?: 'LoyaltyLiftTheLidPrizesStats';
  awarded?: Maybe<Scalars['Int']['output']>;
};

/**
 * The token is what another guest passes to acceptLoyaltyLiftTheLidTimelineEventSharedRolls as
 * sharedRollsToken. It may be null, so check it before building a link from it.
 */
export type LoyaltyLiftTheLidSharedRolls = {
  __typename?: 'LoyaltyLiftTheLidSharedRolls';
  token?: Maybe<Scalars['String']['output']>;
};

/**
 * One shape for every kind of event, told apart by type. As type is plain text, the compiler can't
 * narrow the other fields by it, and each nullable one needs its own check.
 */
export type LoyaltyLiftTheLidTimelineEvent = {
  __typename?: 'LoyaltyLiftTheLidTimelineEvent';
  /**
   * A String, unlike the DateTime createdAt of Order and Coupon, so don't count on the same
   * format.
   */
  createdAt: Scalars['String']['output'];
  eventId: Scalars['String']['output'];
  offerStatus?: Maybe<LoyaltyLiftTheLidOfferStatus>;
  prizeId?: Maybe<Scalars['String']['output']>;
  redemptionCode?: Maybe<Scalars['String']['output']>;
  /**
   * Revealing a roll and claiming a prize name the event by this id. eventId is what the timeline
   * queries filter by. All are strings, so a mix-up compiles.
   */
  referenceId: Scalars['String']['output'];
  timelineId: Scalars['String']['output'];
  /** roll, shared, ballot, claim (won, not yet claimed), claimed, or prize (among the guest's offers). */
  type: Scalars['String']['output'];
};

/**
 * One page of the timeline. resumeAfter goes back into the query for the next page, with eventId
 * and sortAscending as before, since a cursor means little in another order.
 */
export type LoyaltyLiftTheLidTimelineEventList = {
  __typename?: 'LoyaltyLiftTheLidTimelineEventList';
  count: Scalars['Int']['output'];
  events: Array<LoyaltyLiftTheLidTimelineEvent>;
  resumeAfter?: Maybe<Scalars['String']['output']>;
};

export type LoyaltyLiftTheLidTimelineEventSharedRollTokenEntry = {
  __typename?: 'LoyaltyLiftTheLidTimelineEventSharedRollTokenEntry';
  count: Scalars['Int']['output'];
  token: Scalars['String']['output'];
};

export type LoyaltyLiftTheLidTimelineEventSharedRollTokenList = {
  __typename?: 'LoyaltyLiftTheLidTimelineEventSharedRollTokenList';
  count: Scalars['Int']['output'];
  tokens: Array<LoyaltyLiftTheLidTimelineEventSharedRollTokenEntry>;
};

/**
 * GraphQL has no map type, so the counts come as a list of pairs. To find one event, search the
 * list for its eventId, and expect that it may not be there.
 */
export type LoyaltyLiftTheLidTimelineEventSummary = {
  __typename?: 'LoyaltyLiftTheLidTimelineEventSummary';
  events: Array<LoyaltyLiftTheLidTimelineEventSummaryEntry>;
};

export type LoyaltyLiftTheLidTimelineEventSummaryEntry = {
  __typename?: 'LoyaltyLiftTheLidTimelineEventSummaryEntry';
  /** The rolls still to be played. */
  count: Scalars['Int']['output'];
  eventId: Scalars['String']['output'];
};

/**
 * What one order did to the points. The names differ from those in LoyaltyCardTransaction, where
 * bonusPointsEarned is bonusPoints, so neither can stand in for the other.
 */
export type LoyaltyTransaction = {
  __typename?: 'LoyaltyTransaction';
  bonusPointsEarned: Scalars['Int']['output'];
  pointsEarned: Scalars['Int']['output'];
  rewardsUsed: Scalars['Int']['output'];
};

/**
 * GraphQL runs the mutations of one request one after another, in the order written. If a non-null
 * one such as commitOrder throws, the whole data becomes null and hides the results of those that
 * already took effect; a nullable one such as activateLoyaltyOffer loses only itself. Requests
 * that change several things are therefore easier to follow when sent one by one.
 */
export type Mutation = {
  __typename?: 'Mutation';
  /** Asked again by the same guest, it answers as before and gives nothing more. */
  acceptLoyaltyLiftTheLidTimelineEventSharedRolls?: Maybe<LoyaltyLiftTheLidAcceptedRolls>;
  /** False for an offer that has ended or is used up. */
  activateLoyaltyOffer?: Maybe<Scalars['Boolean']['output']>;
  addCreditAccount: PaymentAccount;
  addGiftAccount: PaymentAccount;
  claimLoyaltyLiftTheLidPrize?: Maybe<Scalars['Boolean']['output']>;
  /**
   * Takes the orxOrderId of an existing order and answers an Order, as priceOrder does. The status
   * in the answer tells which stage the order has reached.
   */
  commitOrder: Order;
  createFavorite: Favorite;
  /** Sends a one-time code to the e-mail address or phone number of an account. */
  createOtp: OtpSession;
  createSupportCase: SupportCase;
  /**
   * A refusal can show as false or as an error, and a caller has to handle both.
   */
  deleteAccount: Scalars['Boolean']['output'];
  /** Answers the id, also when the favourite is gone already. */
  deleteFavorite: Scalars['ID']['output'];
  deleteLoyaltyCard: Scalars['Boolean']['output'];
  deleteMe: Scalars['Boolean']['output'];
  /**
   * Stands under Mutation, so a client that caches the answers of queries doesn't serve an
   * outdated key from its cache.
   */
  encryptionDetails: EncryptionDetails;
  /** Sets how long after its placing the store starts an order. */
  fireOrder: Order;
  mergeLoyaltyCards: LoyaltyCard;
  /**
   * Asks by card number, while prepaidsMerge and prepaidsReload name the guest's own card by an
   * account id.
   */
  prepaidsBalance: PrepaidBalance;
  prepaidsMerge: PrepaidBalance;
  prepaidsReload: PrepaidBalance;
  /**
   * Comes before commitOrder: the orxOrderId in its answer is what commitOrder and fireOrder take.
   */
  priceOrder: Order;
  /** Uses an offer up at the counter. */
  redeemCoupon: Coupon;
  resendCurrentLoginOtp: Scalars['Boolean']['output'];
  /** E-mails a link; opening it verifies the address. */
  resendVerificationEmail: Scalars['Boolean']['output'];
  /** Asked again, it answers with the same prize. */
  revealLoyaltyLiftTheLidTimelineEventRoll?: Maybe<LoyaltyLiftTheLidPrize>;
  /** Pays for a treat with points, and mails it. */
  sendGift: SentGift;
  /**
   * First of two steps. verifyPhoneNumber is the second and takes a sessionId as well, together
   * with the code that the guest received.
   */
  sendPhoneVerification: Scalars['Boolean']['output'];
  setLoyaltyDonationUpcharge: LoyaltyCard;
  /**
   * Answers a plain Boolean, while the donation and scan-and-pay settings beside it answer the
   * card. A client that shows the card has to ask for it again.
   */
  setLoyaltyRewardsTier: Scalars['Boolean']['output'];
  setLoyaltyScanAndPay: LoyaltyCard;
  setSelectedScanAndPayPaymentMethod: Scalars['Boolean']['output'];
  setShowVqLoyaltyOnboarding: Scalars['Boolean']['output'];
  shareLoyaltyLiftTheLidTimelineEventRolls?: Maybe<LoyaltyLiftTheLidSharedRolls>;
  /** E-mails a sign-in link. */
  signInJwt: Scalars['Boolean']['output'];
  /**
   * The new account may not be ready when this answers; signUpComplete tells when it can be signed
   * in to.
   */
  signUp: SignUpResult;
  updateFavorite: Favorite;
  /**
   * Its resolver returns a Guest, from which the resolvers of User then take the fields that the
   * client asked for.
   */
  updateMe: User;
  /** Exchanges a one-time code for what opens a session in the user pool. */
  validateOtp: SignInChallenge;
  /** Exchanges the token of a sign-in link for what opens a session in the user pool. */
  validateSignInLink: SignInChallenge;
  verifyPhoneNumber: Scalars['Boolean']['output'];
};


/**
 * The arguments of one field, as its resolver receives them in the second parameter; the other
 * Args types work alike.
 */
export type MutationAcceptLoyaltyLiftTheLidTimelineEventSharedRollsArgs = {
  sharedRollsToken: Scalars['String']['input'];
};


/**
 * The token from CouponToken, not the couponId of the offer.
 */
export type MutationActivateLoyaltyOfferArgs = {
  tokenId: Scalars['String']['input'];
};


/**
 * A single input object lets an optional field join later without a change to the queries that
 * clients already send.
 */
export type MutationAddCreditAccountArgs = {
  input: AddCreditAccountInput;
};


export type MutationAddGiftAccountArgs = {
  input: AddGiftAccountInput;
};


export type MutationClaimLoyaltyLiftTheLidPrizeArgs = {
  email: Scalars['String']['input'];
  /**
   * Optional even when isKelmDallowbyGiftCard is true. The types don't tie the two, so the
   * resolver has to check them as a pair.
   */
  giftCardValueCents?: InputMaybe<Scalars['Int']['input']>;
  isKelmDallowbyGiftCard: Scalars['Boolean']['input'];
  isMajorPrize: Scalars['Boolean']['input'];
  language: Scalars['String']['input'];
  name: Scalars['String']['input'];
  referenceId: Scalars['String']['input'];
};


/**
 * delivery sits beside input and not inside it, so a resolver has to read both to know all that
 * was asked.
 */
export type MutationCommitOrderArgs = {
  delivery?: InputMaybe<CommitDeliveryInput>;
  input: CommitOrderInput;
};


export type MutationCreateFavoriteArgs = {
  input: FavoriteInput;
};


export type MutationCreateOtpArgs = {
  input: CreateOtpInput;
};


export type MutationCreateSupportCaseArgs = {
  caseInfo: SupportCaseInput;
};


export type MutationDeleteAccountArgs = {
  input: DeleteAccountInput;
};


export type MutationDeleteFavoriteArgs = {
  favoriteId: Scalars['ID']['input'];
};


/**
 * A String here, while LoyaltyCard.cardId is an ID. TypeScript sees text in both, but a query has
 * to declare its variable as String!, as GraphQL refuses an ID! in this place.
 */
export type MutationDeleteLoyaltyCardArgs = {
  cardId: Scalars['String']['input'];
};


export type MutationFireOrderArgs = {
  orxOrderId: Scalars['ID']['input'];
  /**
   * Counted from the placing of the order and not from this call. For an order placed at 12:00,
   * 900 means 12:15, whether it is sent at 12:01 or at 12:10.
   */
  timeInSeconds: Scalars['Int']['input'];
};


/**
 * Two cards with arguments of the same type, so swapped values compile. Check at the call which
 * card is meant by which name.
 */
export type MutationMergeLoyaltyCardsArgs = {
  cardId: Scalars['String']['input'];
  existingCardId: Scalars['String']['input'];
};


export type MutationPrepaidsBalanceArgs = {
  cardNumber: Scalars['String']['input'];
  feCountryCode: IsoCountryCode;
};


export type MutationPrepaidsMergeArgs = {
  input: PrepaidsMergeInput;
};


export type MutationPrepaidsReloadArgs = {
  input: PrepaidsReloadInput;
};


/**
 * As in commitOrder, delivery stands beside input, but its type is stricter: once it is given,
 * dropoff has to be in it.
 */
export type MutationPriceOrderArgs = {
  delivery?: InputMaybe<PriceDeliveryInput>;
  input: PriceOrderInput;
};


export type MutationRedeemCouponArgs = {
  couponId: Scalars['ID']['input'];
};


export type MutationResendCurrentLoginOtpArgs = {
  input: ResendOtpInput;
};


export type MutationResendVerificationEmailArgs = {
  input: VerificationEmailInput;
};


export type MutationRevealLoyaltyLiftTheLidTimelineEventRollArgs = {
  developmentPrize?: InputMaybe<Scalars['String']['input']>;
  referenceId: Scalars['String']['input'];
};


export type MutationSendGiftArgs = {
  input: SendGiftInput;
};


export type MutationSendPhoneVerificationArgs = {
  input: SendPhoneVerificationInput;
};


/**
 * Sends the wanted value and not a toggle, so a repeated call asks for the same state instead of
 * switching back.
 */
export type MutationSetLoyaltyDonationUpchargeArgs = {
  cardId: Scalars['String']['input'];
  donationUpcharge: Scalars['Boolean']['input'];
};


/**
 * The tier is plain text, so a misspelt one passes GraphQL and is left for the resolver to catch.
 */
export type MutationSetLoyaltyRewardsTierArgs = {
  cardId: Scalars['String']['input'];
  rewardsTier: Scalars['String']['input'];
};


export type MutationSetLoyaltyScanAndPayArgs = {
  cardId: Scalars['String']['input'];
  /**
   * Optional also when scanAndPay is true, so the resolver has to decide what paying by scan
   * without a chosen method means.
   */
  defaultPaymentMethodId?: InputMaybe<Scalars['String']['input']>;
  scanAndPay: Scalars['Boolean']['input'];
};


export type MutationSetSelectedScanAndPayPaymentMethodArgs = {
  scanAndPayPaymentMethodId: Scalars['String']['input'];
};


export type MutationSetShowVqLoyaltyOnboardingArgs = {
  showVqLoyaltyOnboarding: Scalars['Boolean']['input'];
};


/**
 * Int lets 0 and negative numbers through, and the schema knows nothing of how many rolls the
 * guest has. Both limits are for the resolver.
 */
export type MutationShareLoyaltyLiftTheLidTimelineEventRollsArgs = {
  quantity: Scalars['Int']['input'];
};


export type MutationSignInJwtArgs = {
  input: SignInLinkInput;
};


export type MutationSignUpArgs = {
  input: SignUpInput;
};


export type MutationUpdateFavoriteArgs = {
  favoriteId: Scalars['ID']['input'];
  input: FavoriteInput;
};


/**
 * The argument is called details, where updateFavorite says input. Argument names are part of the
 * schema, so a renaming breaks the queries of existing clients.
 */
export type MutationUpdateMeArgs = {
  details: UpdateUserDetailsInput;
};


export type MutationValidateOtpArgs = {
  input: ValidateOtpInput;
};


export type MutationValidateSignInLinkArgs = {
  input: ValidateSignInLinkInput;
};


export type MutationVerifyPhoneNumberArgs = {
  input: VerifyPhoneNumberInput;
};

/**
 * Shared by the donations and the fees of a Cart. What an amount is for is told by its name alone,
 * which has no fixed set of values.
 */
export type NamedAmount = {
  __typename?: 'NamedAmount';
  name: Scalars['String']['output'];
  totalCents: Scalars['Int']['output'];
};

/**
 * Points to a line instead of copying it. The client looks for the line with this id, and has to
 * search inside children too, since those carry line ids of their own.
 */
export type OfferCartEntry = {
  __typename?: 'OfferCartEntry';
  lineId: Scalars['ID']['output'];
};

/**
 * No field is required, so a swap that names only one of its two sides passes validation.
 */
export type OfferSwapInput = {
  cartId?: InputMaybe<Scalars['String']['input']>;
  from?: InputMaybe<Scalars['String']['input']>;
  swapType?: InputMaybe<Scalars['String']['input']>;
  to?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Clients send it in AppliedOfferInput; the feedback on offers doesn't repeat it.
 */
export type OfferType =
  | 'GLOBAL'
  | 'PERSONALIZED';

export type OfferVariable = {
  __typename?: 'OfferVariable';
  key: Scalars['String']['output'];
  /** string, number, int, datetime or currency (in cents) */
  type: Scalars['String']['output'];
  /**
   * Text whatever the type is, so the reader converts it: with currency, '250' means 2.50 in
   * money, with int it is the number 250. It may be null, which needs a case of its own.
   */
  value?: Maybe<Scalars['String']['output']>;
};

/** Times of day; equal ones mean open all day, none mean closed. Thursday is thr. */
export type OperatingHours = {
  __typename?: 'OperatingHours';
  /**
   * The two times of a day are nullable one by one, so a day with only one of them compiles. Read
   * them as a pair.
   */
  friClose?: Maybe<Scalars['String']['output']>;
  friOpen?: Maybe<Scalars['String']['output']>;
  monClose?: Maybe<Scalars['String']['output']>;
  monOpen?: Maybe<Scalars['String']['output']>;
  satClose?: Maybe<Scalars['String']['output']>;
  satOpen?: Maybe<Scalars['String']['output']>;
  sunClose?: Maybe<Scalars['String']['output']>;
  sunOpen?: Maybe<Scalars['String']['output']>;
  /**
   * A key derived from the first three letters of the English day name would give thuClose, which
   * doesn't exist.
   */
  thrClose?: Maybe<Scalars['String']['output']>;
  thrOpen?: Maybe<Scalars['String']['output']>;
  tueClose?: Maybe<Scalars['String']['output']>;
  tueOpen?: Maybe<Scalars['String']['output']>;
  wedClose?: Maybe<Scalars['String']['output']>;
  wedOpen?: Maybe<Scalars['String']['output']>;
};

/**
 * A filter for the search in RestaurantsInput. Store doesn't answer it in this form but with
 * booleans.
 */
export type OperationalStatus =
  | 'CLOSED'
  | 'OPEN';

/**
 * Every field is required, so GraphQL refuses the whole input when one is missing, and a resolver
 * doesn't meet half of one. AdyenCardInput demands the number alone.
 */
export type OrbitalCardInput = {
  cryptCard: Scalars['String']['input'];
  cryptCvv: Scalars['String']['input'];
  integrityCheck: Scalars['String']['input'];
  keyId: Scalars['String']['input'];
  mode: Scalars['String']['input'];
  phase: Scalars['Int']['input'];
  subscriberId: Scalars['String']['input'];
};

export type OrbitalInput = {
  accountIdentifier?: InputMaybe<Scalars['String']['input']>;
  /**
   * Unchecked JSON, whereas orbitalCard in AddCreditAccountInput spells its parts out. Code that
   * reads keys from it has to verify the shape first.
   */
  encryptedPayload?: InputMaybe<Scalars['JSON']['input']>;
  savePaymentMethod?: InputMaybe<Scalars['Boolean']['input']>;
};

export type Order = {
  __typename?: 'Order';
  /**
   * A second id beside orxOrderId. The arguments called orxOrderId take that one and not this;
   * both are strings, so the compiler doesn't notice a swap.
   */
  _id: Scalars['ID']['output'];
  /**
   * Can't be null: an error in a required part of the cart voids the order around it as well.
   */
  cart: Cart;
  createdAt: Scalars['DateTime']['output'];
  /** Only for orders that are delivered. */
  delivery?: Maybe<Delivery>;
  /** Seconds from its placing until the store starts it; 0 means at once. */
  fireOrderIn?: Maybe<Scalars['Int']['output']>;
  fulfillmentDetails?: Maybe<FulfillmentDetails>;
  loyaltyTransaction?: Maybe<LoyaltyTransaction>;
  /**
   * Text for people to read. It may be null, so it is no key to find an order by.
   */
  orderNumberFormatted?: Maybe<Scalars['String']['output']>;
  orxOrderId: Scalars['ID']['output'];
  status: OrxOrderStatus;
  updatedAt: Scalars['DateTime']['output'];
};

/** One of the inputs by processor, or cash. */
export type OrderPaymentInput = {
  /**
   * The schema can't enforce the choice of a single one: {} passes, and so does an input with two
   * processors filled. The code that reads it needs an order of precedence and an answer for none.
   */
  adyenInput?: InputMaybe<AdyenInput>;
  applePayDetails?: InputMaybe<Scalars['JSON']['input']>;
  billingAddress?: InputMaybe<BillingAddressInput>;
  /**
   * A flag among objects. False says no more than leaving it out, so test for true and not for
   * presence.
   */
  cashPayment?: InputMaybe<Scalars['Boolean']['input']>;
  ccMetadata?: InputMaybe<CardMetadataInput>;
  firstDataInput?: InputMaybe<FirstDataInput>;
  fullName?: InputMaybe<Scalars['String']['input']>;
  googlePayDetails?: InputMaybe<Scalars['JSON']['input']>;
  orbitalInput?: InputMaybe<OrbitalInput>;
  vrPaymentInput?: InputMaybe<VrPaymentInput>;
};

/**
 * PRICE, INSERT, PAYMENT, UPDATE and REFUND each come with _REQUESTED, _SUCCESSFUL and _ERROR, so
 * the ending tells how a step went. PAYMENT_REQUIRED, VALIDATION_ERROR and the catering states
 * don't follow that pattern fully. The members are in alphabetical order, which isn't the order of
 * an order's life.
 */
export type OrxOrderStatus =
  | 'CATERING_DECLINED'
  | 'CATERING_ERROR'
  | 'CATERING_PLACED'
  | 'CATERING_SUCCESSFUL'
  | 'INSERT_ERROR'
  | 'INSERT_REQUESTED'
  | 'INSERT_SUCCESSFUL'
  | 'PAYMENT_ERROR'
  | 'PAYMENT_REQUESTED'
  | 'PAYMENT_REQUIRED'
  | 'PAYMENT_SUCCESSFUL'
  | 'PRICE_ERROR'
  | 'PRICE_REQUESTED'
  | 'PRICE_SUCCESSFUL'
  | 'REFUND_ERROR'
  | 'REFUND_REQUESTED'
  | 'REFUND_SUCCESSFUL'
  | 'UPDATE_ERROR'
  | 'UPDATE_REQUESTED'
  | 'UPDATE_SUCCESSFUL'
  | 'VALIDATION_ERROR';

/**
 * Ties two calls together: createOtp answers the sessionId, and validateOtp wants it back beside
 * the code that the guest typed. A client has to keep it in between.
 */
export type OtpSession = {
  __typename?: 'OtpSession';
  sessionId: Scalars['String']['output'];
};

/**
 * Covers credit cards, prepaid cards and PayPal in one type. The compiler lets none or several of
 * them be filled, so test for the one you need instead of concluding it from the absence of the
 * rest.
 */
export type PaymentAccount = {
  __typename?: 'PaymentAccount';
  /**
   * The one id that is always there; fdAccountId and chaseProfileId may be null. Inputs such as
   * DeleteAccountInput offer a field for this id as well as for fdAccountId.
   */
  accountIdentifier: Scalars['ID']['output'];
  chaseProfileId?: Maybe<Scalars['String']['output']>;
  credit?: Maybe<CreditAccount>;
  fdAccountId?: Maybe<Scalars['ID']['output']>;
  paypal?: Maybe<Scalars['Boolean']['output']>;
  prepaid?: Maybe<PrepaidAccount>;
};

/**
 * UserAccounts answers it, which lets a client choose the matching input for a payment, for
 * instance adyenInput for ADYEN and vrPaymentInput for VRPAYMENT.
 */
export type PaymentProcessor =
  | 'ADYEN'
  | 'CHASE'
  | 'FIRSTDATA'
  | 'ORBITAL'
  | 'VRPAYMENT'
  | 'WORLDPAY';

/**
 * Names its parts differently from StoreAddress: address1 for addressLine1, stateProvince for
 * state, postalCode for zip. One has to be mapped to the other key by key.
 */
export type PhysicalAddress = {
  __typename?: 'PhysicalAddress';
  address1: Scalars['String']['output'];
  address2?: Maybe<Scalars['String']['output']>;
  city: Scalars['String']['output'];
  country: Scalars['String']['output'];
  postalCode: Scalars['String']['output'];
  stateProvince: Scalars['String']['output'];
};

/**
 * GraphQL compares enum names exactly, so app is accepted and APP refused.
 */
export type Platform =
  | 'app'
  | 'kiosk'
  | 'web';

/**
 * A share of a card's points together with the date on which just that share is lost.
 */
export type PointExpiry = {
  __typename?: 'PointExpiry';
  expirationDate: Scalars['DateTime']['output'];
  points: Scalars['Int']['output'];
};

/** The chain's reloadable card. Balances are in cents. */
export type PrepaidAccount = {
  __typename?: 'PrepaidAccount';
  alias: Scalars['String']['output'];
  cardNumber: Scalars['String']['output'];
  /**
   * The figure to calculate with. feFormattedCurrentBalance is the same balance as text for the
   * screen, which can't be added up.
   */
  currentBalance: Scalars['Int']['output'];
  expiryMonth?: Maybe<Scalars['String']['output']>;
  expiryYear?: Maybe<Scalars['String']['output']>;
  feFormattedCurrentBalance: Scalars['String']['output'];
  /** The number as a till scans it, which changes with every reading. */
  shuffledCardNumber: Scalars['String']['output'];
};

/**
 * The common answer of asking for a balance, merging and reloading, so that a client can update
 * its display without loading all the accounts again.
 */
export type PrepaidBalance = {
  __typename?: 'PrepaidBalance';
  currentBalance: Scalars['Int']['output'];
  fdAccountId?: Maybe<Scalars['ID']['output']>;
};

export type PrepaidsMergeInput = {
  /** Empty for a guest without a KelmCard: the source becomes theirs. */
  destinationFdAccountId: Scalars['String']['input'];
  /**
   * The source is named by its number and the destination by an account id, so the source card
   * needn't be among the guest's accounts.
   */
  sourceCardNumber: Scalars['String']['input'];
  sourcePin?: InputMaybe<Scalars['String']['input']>;
};

export type PrepaidsReloadInput = {
  applePayDetails?: InputMaybe<Scalars['JSON']['input']>;
  countryCode?: InputMaybe<Scalars['String']['input']>;
  /** The account that pays. */
  fdAccountId?: InputMaybe<Scalars['String']['input']>;
  /** In cents. */
  fundValue: Scalars['Int']['input'];
  googlePayDetails?: InputMaybe<Scalars['JSON']['input']>;
  /**
   * The card that receives the money, while fdAccountId is the account that pays. Both are
   * strings, so swapped values compile.
   */
  prepaidFdAccountId: Scalars['String']['input'];
};

/**
 * Unlike CommitDeliveryInput, it can't come without a dropoff object. That object may still be
 * empty, as its own fields are all optional.
 */
export type PriceDeliveryInput = {
  dropoff: DeliveryWaypointInput;
  instructions?: InputMaybe<Scalars['String']['input']>;
  quoteId?: InputMaybe<Scalars['String']['input']>;
  tipCents?: InputMaybe<Scalars['Int']['input']>;
};

/**
 * cartEntries, serviceMode and storeId are required. The type also serves evaluateUserOffers and
 * isCouponRedeemable as their cart, so a further required field would narrow those two queries as
 * well.
 */
export type PriceOrderInput = {
  appliedOffers?: InputMaybe<Array<AppliedOfferInput>>;
  brand?: InputMaybe<Scalars['String']['input']>;
  /**
   * May be [], which the resolver has to expect.
   */
  cartEntries: Array<CartEntryInput>;
  cartVersion?: InputMaybe<Scalars['Int']['input']>;
  customerLocale?: InputMaybe<Scalars['String']['input']>;
  customerName?: InputMaybe<Scalars['String']['input']>;
  loyaltyBarcode?: InputMaybe<Scalars['String']['input']>;
  paymentMethod?: InputMaybe<Scalars['String']['input']>;
  platform?: InputMaybe<Platform>;
  posVendor?: InputMaybe<Scalars['String']['input']>;
  /**
   * Stands beside rewardsApplied: this is a plain yes or no, the other says which rewards and how
   * often. A client may send both.
   */
  redeemReward?: InputMaybe<Scalars['Boolean']['input']>;
  requestedAmountCents?: InputMaybe<Scalars['Int']['input']>;
  rewardsApplied?: InputMaybe<Array<AppliedRewardInput>>;
  serviceMode: ServiceMode;
  storeAddress?: InputMaybe<StoreAddressInput>;
  storeId: Scalars['String']['input'];
  storePosId?: InputMaybe<Scalars['String']['input']>;
  vatNumber?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Nests like a cart line but holds only ids and quantities. The schema sets no limit to the depth,
 * so code that walks it has to work for any.
 */
export type ProductDetailInput = {
  id: Scalars['ID']['input'];
  quantity: Scalars['Int']['input'];
  sublevelItems?: InputMaybe<Array<ProductDetailInput>>;
};

export type PurchasedItemsInput = {
  /** The same item with other modifiers counts as another one. */
  shouldUniqueByModifiers?: InputMaybe<Scalars['Boolean']['input']>;
};

/**
 * The fields may run side by side, so a resolver can't rely on another one having run before it.
 * Where a field is a Maybe, an error costs that field alone. If a required one such as me fails,
 * the whole data becomes null, including what the other fields found.
 */
export type Query = {
  __typename?: 'Query';
  /** A catering order as its store sees it. */
  cateringOrder?: Maybe<Order>;
  checkRefundEligibility: RefundEligibility;
  deliveryQuote: DeliveryQuote;
  deliveryRestaurant: DeliveryRestaurant;
  /** Every offer that the guest holds. A visitor gets those that everybody may have, without tokens. */
  evaluateAllUserOffers?: Maybe<CouponUserOffersFeedback>;
  /** These offers against a priced order, or else a cart. */
  evaluateUserOffers?: Maybe<CouponUserOffersFeedback>;
  getLoyaltyCardApplePass: ApplePass;
  getLoyaltyCardDetails: LoyaltyCardDetails;
  /** For tills and kiosks, which know a card only by its barcode. */
  getLoyaltyCardDetailsKiosk: LoyaltyCardDetails;
  getLoyaltyCardGooglePass: GooglePass;
  getLoyaltyCardTransactions: LoyaltyCardTransactions;
  /**
   * Takes no argument, so the resolver has to learn from the request who asks. The list can't be
   * null: [] stands for a guest without a card.
   */
  getLoyaltyCards: Array<LoyaltyCard>;
  getLoyaltyLiftTheLidPrizesStats?: Maybe<LoyaltyLiftTheLidPrizesStats>;
  /** The guest's links that nobody has accepted yet. */
  getLoyaltyLiftTheLidTimelineEventSharedRollTokens?: Maybe<LoyaltyLiftTheLidTimelineEventSharedRollTokenList>;
  getLoyaltyLiftTheLidTimelineEventSummary?: Maybe<LoyaltyLiftTheLidTimelineEventSummary>;
  /** Newest first, unless ascending. */
  getLoyaltyLiftTheLidTimelineEvents?: Maybe<LoyaltyLiftTheLidTimelineEventList>;
  /**
   * The verdict on a single coupon. evaluateUserOffers takes several and returns the same kind of
   * verdict inside each entry.
   */
  isCouponRedeemable: CouponRedemptionEligibility;
  /** The merchandise shop's page. */
  kelmShopUrl: Scalars['String']['output'];
  listCoupons: CouponList;
  listRecommendationItems: Recommendations;
  listUserCouponTokens: CouponTokenList;
  /** The signed-in guest. */
  me: User;
  /**
   * Null is a valid answer and not an error, so a client has to check for it.
   */
  order?: Maybe<Order>;
  restaurant?: Maybe<Store>;
  restaurants: RestaurantConnection;
  /** Whether a new account is ready to be signed in to. */
  signUpComplete: Scalars['Boolean']['output'];
  userAccounts: UserAccounts;
  /** Of the signed-in guest, the newest first. */
  userFavorites: Array<Favorite>;
  /** Newest first. */
  userOrders: UserOrders;
  /** The phone number that the marketing service holds. Guests learn only their own. */
  userPhoneFromBraze?: Maybe<BrazeUser>;
};


/**
 * Takes a token where order takes an orxOrderId, so the resolver has to find the order through
 * what the token says.
 */
export type QueryCateringOrderArgs = {
  storeOrderJwt: Scalars['String']['input'];
};


export type QueryCheckRefundEligibilityArgs = {
  orxOrderId: Scalars['ID']['input'];
};


/**
 * Both ends have to be given, yet {} satisfies each of them, as DeliveryWaypointInput requires
 * nothing.
 */
export type QueryDeliveryQuoteArgs = {
  dropoff: DeliveryWaypointInput;
  pickup: DeliveryWaypointInput;
};


export type QueryDeliveryRestaurantArgs = {
  dropoff: DeliveryWaypointInput;
  platform?: InputMaybe<Platform>;
  /**
   * Required here, though the searchRadius of CoordinatesInput is optional.
   */
  searchRadius: Scalars['Float']['input'];
};


/**
 * The moment of redemption is an argument, so offers can be judged for a time other than now. No
 * cart and no order can be passed, so a verdict that depends on lines needs evaluateUserOffers.
 */
export type QueryEvaluateAllUserOffersArgs = {
  locale?: InputMaybe<Locale>;
  platform?: InputMaybe<Platform>;
  redeemedOn: Scalars['String']['input'];
  serviceMode?: InputMaybe<ServiceMode>;
  storeId?: InputMaybe<Scalars['String']['input']>;
};


/**
 * orxOrderId and cart are two ways to say what the offers are judged against. The types allow both
 * or neither, and couponIds may be [].
 */
export type QueryEvaluateUserOffersArgs = {
  cart?: InputMaybe<PriceOrderInput>;
  couponIds: Array<Scalars['ID']['input']>;
  orxOrderId?: InputMaybe<Scalars['ID']['input']>;
  redeemedOn: Scalars['String']['input'];
};


export type QueryGetLoyaltyCardApplePassArgs = {
  cardId: Scalars['String']['input'];
};


export type QueryGetLoyaltyCardDetailsArgs = {
  cardId: Scalars['String']['input'];
};


/**
 * All arguments are required strings, so two values in the wrong places still compile and pass
 * GraphQL.
 */
export type QueryGetLoyaltyCardDetailsKioskArgs = {
  barcode: Scalars['String']['input'];
  operator: Scalars['String']['input'];
  restaurantId: Scalars['String']['input'];
  terminal: Scalars['String']['input'];
  transactionId: Scalars['String']['input'];
};


export type QueryGetLoyaltyCardGooglePassArgs = {
  cardId: Scalars['String']['input'];
};


export type QueryGetLoyaltyCardTransactionsArgs = {
  cardId: Scalars['String']['input'];
  endDate?: InputMaybe<Scalars['String']['input']>;
  /**
   * Page and size are text here, not Int. The resolver has to convert '10' and decide about text
   * that is no number, which GraphQL lets through.
   */
  page?: InputMaybe<Scalars['String']['input']>;
  pageSize?: InputMaybe<Scalars['String']['input']>;
  startDate?: InputMaybe<Scalars['String']['input']>;
};


/**
 * With no required argument, the object can arrive as {}. The signature in QueryResolvers uses
 * Partial for that reason.
 */
export type QueryGetLoyaltyLiftTheLidTimelineEventSummaryArgs = {
  eventId?: InputMaybe<Scalars['String']['input']>;
};


export type QueryGetLoyaltyLiftTheLidTimelineEventsArgs = {
  eventId?: InputMaybe<Scalars['String']['input']>;
  resumeAfter?: InputMaybe<Scalars['String']['input']>;
  /**
   * Missing, null and false all mean newest first, so a plain truth test is enough.
   */
  sortAscending?: InputMaybe<Scalars['Boolean']['input']>;
};


/**
 * Judges the coupon against an order, a cart or neither, as evaluateUserOffers does.
 */
export type QueryIsCouponRedeemableArgs = {
  cart?: InputMaybe<PriceOrderInput>;
  couponId: Scalars['ID']['input'];
  orxOrderId?: InputMaybe<Scalars['ID']['input']>;
  redeemedOn: Scalars['String']['input'];
  ruleSet?: InputMaybe<Scalars['String']['input']>;
};


/**
 * expiresAfter and expiresBefore can be used together or alone, which leaves the other side open.
 * Both are plain text.
 */
export type QueryListCouponsArgs = {
  expiresAfter?: InputMaybe<Scalars['String']['input']>;
  expiresBefore?: InputMaybe<Scalars['String']['input']>;
  includeRedeemed?: InputMaybe<Scalars['Boolean']['input']>;
  /**
   * Optional, so the resolver needs a page size of its own, and a lower bound, since 0 and
   * negative numbers pass.
   */
  limit?: InputMaybe<Scalars['Int']['input']>;
  resumeAfter?: InputMaybe<Scalars['String']['input']>;
  sortAscending?: InputMaybe<Scalars['Boolean']['input']>;
};


export type QueryListRecommendationItemsArgs = {
  /**
   * The list is required but its members may be null. Skip the gaps before reading an id.
   */
  productDetails: Array<InputMaybe<ProductDetailInput>>;
  serviceMode: ServiceMode;
  storeId: Scalars['String']['input'];
  type: RecommendationType;
};


export type QueryOrderArgs = {
  orxOrderId: Scalars['ID']['input'];
};


/**
 * Either key finds a store, and the schema demands neither. With both given, the resolver has to
 * choose which one leads.
 */
export type QueryRestaurantArgs = {
  storeId?: InputMaybe<Scalars['String']['input']>;
  storeNumber?: InputMaybe<Scalars['String']['input']>;
};


export type QueryRestaurantsArgs = {
  input: RestaurantsInput;
};


/**
 * Asks by e-mail address, because an account that isn't ready can't be signed in to yet.
 */
export type QuerySignUpCompleteArgs = {
  email: Scalars['String']['input'];
};


export type QueryUserAccountsArgs = {
  feCountryCode: IsoCountryCode;
};


/**
 * A filter can be missing, null or []. The resolver has to settle whether an empty list means no
 * filter or no match; treating it like a missing one is a choice and doesn't follow from the type.
 */
export type QueryUserOrdersArgs = {
  limit?: InputMaybe<Scalars['Int']['input']>;
  orderStatuses?: InputMaybe<Array<OrxOrderStatus>>;
  resumeAfter?: InputMaybe<Scalars['String']['input']>;
  serviceModes?: InputMaybe<Array<ServiceMode>>;
  shouldFilterByRegion?: InputMaybe<Scalars['Boolean']['input']>;
};


export type QueryUserPhoneFromBrazeArgs = {
  brazeId: Scalars['ID']['input'];
};

export type RecommendationType =
  | 'CART'
  | 'MENU';

export type Recommendations = {
  __typename?: 'Recommendations';
  recommendationToken: Scalars['String']['output'];
  recommender: Scalars['String']['output'];
  results: Array<RecommendedItem>;
};

/**
 * Only an id: the name and picture of the product have to be looked up elsewhere. As it is an
 * object and not a bare string, a field can be added without breaking clients.
 */
export type RecommendedItem = {
  __typename?: 'RecommendedItem';
  id: Scalars['ID']['output'];
};

/**
 * The reason is nullable and not tied to eligible, so a refusal without one compiles. A client
 * needs a general wording for that case.
 */
export type RefundEligibility = {
  __typename?: 'RefundEligibility';
  eligible: Scalars['Boolean']['output'];
  ineligibilityReason?: Maybe<RefundIneligibilityReason>;
};

/**
 * ORDER_NOT_FOUND is one of the reasons, so an unknown order can be reported as data and not as an
 * error.
 */
export type RefundIneligibilityReason =
  | 'ALREADY_REFUNDED'
  | 'ORDER_BEING_DELIVERED'
  | 'ORDER_NOT_FOUND'
  | 'ORDER_TOO_OLD';

/**
 * Has no sessionId, although validateOtp needs one. The resolver has to find the current login by
 * the e-mail address or the phone number, and neither is required by the type.
 */
export type ResendOtpInput = {
  email?: InputMaybe<Scalars['String']['input']>;
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
  platform?: InputMaybe<Platform>;
};

/**
 * There is no cursor to ask for a next page. A totalCount above nodes.length tells a client that
 * it didn't get everything.
 */
export type RestaurantConnection = {
  __typename?: 'RestaurantConnection';
  nodes: Array<Store>;
  totalCount: Scalars['Int']['output'];
};

/**
 * Ids, coordinates, filter and status can be combined freely, and {} is valid too. The code that
 * searches has to define which of them go together.
 */
export type RestaurantsInput = {
  coordinates?: InputMaybe<CoordinatesInput>;
  filter?: InputMaybe<FilterRestaurantType>;
  first?: InputMaybe<Scalars['Int']['input']>;
  ids?: InputMaybe<Array<Scalars['ID']['input']>>;
  /** Without it, a search that finds nothing in its radius answers the nearest stores. */
  radiusStrictMode?: InputMaybe<Scalars['Boolean']['input']>;
  serviceModes?: InputMaybe<Array<ServiceMode>>;
  status?: InputMaybe<OperationalStatus>;
};

/**
 * Every field is required, requestId included, so a client can't leave out the key by which a
 * second try is recognised.
 */
export type SendGiftInput = {
  /** The loyalty card whose points pay. */
  cardId: Scalars['String']['input'];
  email: Scalars['String']['input'];
  giftId: Scalars['String']['input'];
  /** The same for each try of one gift, which is sent and paid for once. */
  requestId: Scalars['ID']['input'];
};

/**
 * Names a session but no phone number, so the number to write to has to be known on the server
 * already.
 */
export type SendPhoneVerificationInput = {
  platform?: InputMaybe<Platform>;
  sessionId: Scalars['String']['input'];
  stage?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Tells the points that are left, so that a client needn't load the card again after the gift.
 */
export type SentGift = {
  __typename?: 'SentGift';
  remainingPoints: Scalars['Int']['output'];
};

/**
 * Catering has members of its own, so a test for DELIVERY alone misses CATERING_DELIVERY. Code
 * that asks whether something is brought to the guest has to check both.
 */
export type ServiceMode =
  | 'CATERING_DELIVERY'
  | 'CATERING_PICKUP'
  | 'CURBSIDE'
  | 'DELIVERY'
  | 'DRIVE_THRU'
  | 'EAT_IN'
  | 'TAKEOUT';

/** What the user pool's custom challenge asks for. */
export type SignInChallenge = {
  __typename?: 'SignInChallenge';
  /**
   * validateOtp and validateSignInLink both answer this shape, so what follows in the user pool is
   * the same for a typed code and for an opened link.
   */
  code: Scalars['String']['output'];
  email: Scalars['String']['output'];
  sessionId: Scalars['String']['output'];
};

/**
 * A link goes out by e-mail only, so email is required here, unlike in CreateOtpInput, which
 * offers a phone number as well.
 */
export type SignInLinkInput = {
  email: Scalars['String']['input'];
  platform?: InputMaybe<Platform>;
  stage?: InputMaybe<Scalars['String']['input']>;
};

export type SignUpInput = {
  /**
   * The same kind of code as isoCountryCode in UserDetails, under another name, so copying fields
   * by name would lose it.
   */
  country: IsoCountryCode;
  dob?: InputMaybe<Scalars['String']['input']>;
  email: Scalars['String']['input'];
  favoriteStores?: InputMaybe<Array<FavoriteStoreInput>>;
  name: Scalars['String']['input'];
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
  platform?: InputMaybe<Platform>;
  stage?: InputMaybe<Scalars['String']['input']>;
  /**
   * Its counterpart in UserDetails is promotionalEmails, which can't be null. A missing answer has
   * to be given a default on the way.
   */
  wantsPromotionalEmails?: InputMaybe<Scalars['Boolean']['input']>;
  zipcode?: InputMaybe<Scalars['String']['input']>;
};

export type SignUpResult = {
  __typename?: 'SignUpResult';
  /** Signs the new account in, once. */
  jwt: Scalars['String']['output'];
};

/** Named apart from the content system's `Restaurant`, which has the same ids: the app's cache tells records by type and id. */
export type Store = {
  __typename?: 'Store';
  _id: Scalars['ID']['output'];
  /** The store is online and takes mobile orders now. */
  available: Scalars['Boolean']['output'];
  /**
   * Each way of service has its own hours, and each set may be null. That is not the same as a set
   * whose times are all null, which means closed every day.
   */
  curbsideHours?: Maybe<OperatingHours>;
  deliveryHours?: Maybe<OperatingHours>;
  diningRoomHours?: Maybe<OperatingHours>;
  driveThruHours?: Maybe<OperatingHours>;
  hasCatering: Scalars['Boolean']['output'];
  hasCurbside: Scalars['Boolean']['output'];
  hasDelivery: Scalars['Boolean']['output'];
  hasDineIn: Scalars['Boolean']['output'];
  hasDriveThru: Scalars['Boolean']['output'];
  hasMobileOrdering: Scalars['Boolean']['output'];
  hasTakeOut: Scalars['Boolean']['output'];
  isAvailable: Scalars['Boolean']['output'];
  /** Of the signed-in guest. */
  isFavorite: Scalars['Boolean']['output'];
  /**
   * Always present, unlike the coordinates of a guest's address, so a distance needs a check only
   * on the guest's side.
   */
  latitude: Scalars['Float']['output'];
  longitude: Scalars['Float']['output'];
  mobileOrderingStatus?: Maybe<Scalars['String']['output']>;
  name: Scalars['String']['output'];
  /**
   * Text in spite of its name: leading zeros are kept, and sorting goes by character, which puts
   * '10' before '9'.
   */
  number: Scalars['String']['output'];
  phoneNumber?: Maybe<Scalars['String']['output']>;
  physicalAddress: PhysicalAddress;
};

export type StoreAddress = {
  __typename?: 'StoreAddress';
  addressLine1: Scalars['String']['output'];
  addressLine2?: Maybe<Scalars['String']['output']>;
  city: Scalars['String']['output'];
  country: Scalars['String']['output'];
  phoneNumber?: Maybe<Scalars['String']['output']>;
  state: Scalars['String']['output'];
  zip: Scalars['String']['output'];
};

/**
 * All parts are optional, while the StoreAddress of an answer demands street, city, country, state
 * and zip. A resolver that turns one into the other has to fill the gaps.
 */
export type StoreAddressInput = {
  addressLine1?: InputMaybe<Scalars['String']['input']>;
  addressLine2?: InputMaybe<Scalars['String']['input']>;
  city?: InputMaybe<Scalars['String']['input']>;
  country?: InputMaybe<Scalars['String']['input']>;
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
  state?: InputMaybe<Scalars['String']['input']>;
  zip?: InputMaybe<Scalars['String']['input']>;
};

export type SupportCase = {
  __typename?: 'SupportCase';
  caseId: Scalars['ID']['output'];
};

/**
 * Only comments is required, so a case can come without a name, an e-mail address or an order.
 */
export type SupportCaseInput = {
  categoryId?: InputMaybe<Scalars['String']['input']>;
  comments: Scalars['String']['input'];
  email?: InputMaybe<Scalars['String']['input']>;
  issueId?: InputMaybe<Scalars['String']['input']>;
  language?: InputMaybe<Scalars['String']['input']>;
  name?: InputMaybe<Scalars['String']['input']>;
  orderId?: InputMaybe<Scalars['String']['input']>;
  /** In the restaurant's time zone. */
  orderTime?: InputMaybe<Scalars['String']['input']>;
  platform?: InputMaybe<Platform>;
  restaurantId?: InputMaybe<Scalars['String']['input']>;
  /** pickUp, delivery or notApplicable. */
  serviceMode?: InputMaybe<Scalars['String']['input']>;
  /**
   * One piece of text, not the StoreAddressInput that PriceOrderInput uses.
   */
  storeAddress?: InputMaybe<Scalars['String']['input']>;
  subcategoryId?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Both levels are optional, so a reader needs threeDSDetails?.threeDSOptions?.transactionId and
 * still has to expect nothing.
 */
export type ThreeDsDetailsInput = {
  saleId?: InputMaybe<Scalars['String']['input']>;
  threeDSOptions?: InputMaybe<ThreeDsOptionsInput>;
};

export type ThreeDsOptionsInput = {
  challengeResponse?: InputMaybe<Scalars['String']['input']>;
  transactionId?: InputMaybe<Scalars['String']['input']>;
};

/**
 * A partial update: a client sends only what changes. The resolver has to tell a key that is
 * missing from one that is null, and null can't simply be stored for promotionalEmails or
 * isoCountryCode, which UserDetails declares as never null. There is no field for the e-mail
 * address or the delivery addresses, so this call can't change them.
 */
export type UpdateUserDetailsInput = {
  autoReloadEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  autoReloadThreshold?: InputMaybe<Scalars['Int']['input']>;
  communicationPreferences?: InputMaybe<Array<CommunicationPreferenceInput>>;
  defaultAccountIdentifier?: InputMaybe<Scalars['String']['input']>;
  defaultFdAccountId?: InputMaybe<Scalars['String']['input']>;
  defaultPaymentAccountId?: InputMaybe<Scalars['String']['input']>;
  defaultReloadAmt?: InputMaybe<Scalars['Int']['input']>;
  defaultScanAndPayAccountIdentifier?: InputMaybe<Scalars['String']['input']>;
  dob?: InputMaybe<Scalars['String']['input']>;
  favoriteStores?: InputMaybe<Array<FavoriteStoreInput>>;
  isoCountryCode?: InputMaybe<IsoCountryCode>;
  loyaltyTier?: InputMaybe<Scalars['String']['input']>;
  ltldFailedSkillsTestTimestamp?: InputMaybe<Scalars['String']['input']>;
  ltldPassedSkillsTestTimestamp?: InputMaybe<Scalars['String']['input']>;
  name?: InputMaybe<Scalars['String']['input']>;
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
  promotionalEmails?: InputMaybe<Scalars['Boolean']['input']>;
  showVqLoyaltyOnboarding?: InputMaybe<Scalars['Boolean']['input']>;
  zipcode?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Describes what a client may ask for, not what resolvers hand on. They pass a Guest, as
 * ResolversTypes says, and UserResolvers has to produce the fields that a Guest lacks.
 */
export type User = {
  __typename?: 'User';
  cognitoId: Scalars['ID']['output'];
  details: UserDetails;
  /** Different things that the guest ordered lately, newest first. */
  uniquePurchasedItems: Array<CartEntries>;
  vqLegacyCognitoId?: Maybe<Scalars['String']['output']>;
};


/**
 * Belongs to a field of User and not of Query or Mutation, hence the name of that type at its
 * start.
 */
export type UserUniquePurchasedItemsArgs = {
  customInput?: InputMaybe<PurchasedItemsInput>;
  numUniquePurchasedItems?: InputMaybe<Scalars['Int']['input']>;
};

/**
 * The processor applies to the answer as a whole, as it stands here and not on each account.
 */
export type UserAccounts = {
  __typename?: 'UserAccounts';
  accounts: Array<PaymentAccount>;
  count: Scalars['Int']['output'];
  paymentProcessor: PaymentProcessor;
};

export type UserDetails = {
  __typename?: 'UserDetails';
  autoReloadEnabled?: Maybe<Scalars['Boolean']['output']>;
  autoReloadThreshold?: Maybe<Scalars['Int']['output']>;
  communicationPreferences?: Maybe<Array<CommunicationPreference>>;
  /**
   * One of several ids of default accounts. The types don't tie any of them to an account that
   * exists, so a lookup in UserAccounts has to expect no match.
   */
  defaultAccountIdentifier?: Maybe<Scalars['String']['output']>;
  defaultFdAccountId?: Maybe<Scalars['String']['output']>;
  defaultPaymentAccountId?: Maybe<Scalars['String']['output']>;
  defaultReloadAmt?: Maybe<Scalars['Int']['output']>;
  defaultScanAndPayAccountIdentifier?: Maybe<Scalars['String']['output']>;
  /**
   * Has no counterpart in UpdateUserDetailsInput. A drop-off joins the list when an order is
   * committed with shouldSave.
   */
  deliveryAddresses?: Maybe<Array<DeliveryAddress>>;
  dob?: Maybe<Scalars['String']['output']>;
  email: Scalars['String']['output'];
  emailVerified: Scalars['Boolean']['output'];
  favoriteStores?: Maybe<Array<FavoriteStore>>;
  isoCountryCode: IsoCountryCode;
  loyaltyTier?: Maybe<Scalars['String']['output']>;
  ltldFailedSkillsTestTimestamp?: Maybe<Scalars['String']['output']>;
  /** Milliseconds since 1970, as text; so is the next one. */
  ltldPassedSkillsTestTimestamp?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  phoneNumber?: Maybe<Scalars['String']['output']>;
  phoneVerified: Scalars['Boolean']['output'];
  /**
   * Never null, unlike the onboarding flag below it, so a guest who hasn't said anything needs a
   * definite value.
   */
  promotionalEmails: Scalars['Boolean']['output'];
  showVqLoyaltyOnboarding?: Maybe<Scalars['Boolean']['output']>;
  zipcode?: Maybe<Scalars['String']['output']>;
};

export type UserGeo = {
  __typename?: 'UserGeo';
  city?: Maybe<Scalars['String']['output']>;
  country?: Maybe<Scalars['String']['output']>;
  state?: Maybe<Scalars['String']['output']>;
};

/**
 * One page of orders. For the next one a client repeats userOrders with resumeAfter and the same
 * filters.
 */
export type UserOrders = {
  __typename?: 'UserOrders';
  count: Scalars['Int']['output'];
  orders: Array<Order>;
  /** The cursor of the next page; none on the last one. */
  resumeAfter?: Maybe<Scalars['String']['output']>;
};

export type ValidateOtpInput = {
  email?: InputMaybe<Scalars['String']['input']>;
  /**
   * Text, so that a code such as 004217 keeps its zeros; don't convert it to a number before
   * comparing.
   */
  otpCode: Scalars['String']['input'];
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
  sessionId: Scalars['String']['input'];
};

export type ValidateSignInLinkInput = {
  email: Scalars['String']['input'];
  jwt: Scalars['String']['input'];
};

/**
 * Holds no address, so the resolver has to take it from the guest who asks.
 */
export type VerificationEmailInput = {
  platform?: InputMaybe<Platform>;
  stage?: InputMaybe<Scalars['String']['input']>;
};

export type VerifyPhoneNumberInput = {
  code: Scalars['String']['input'];
  platform?: InputMaybe<Platform>;
  sessionId: Scalars['String']['input'];
  stage?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Mind the names: storePaymentMethod is the wish to keep this method, while storedPaymentMethodId
 * names one that was kept before.
 */
export type VrPaymentInput = {
  merchantAccount?: InputMaybe<Scalars['String']['input']>;
  pspReference?: InputMaybe<Scalars['String']['input']>;
  storePaymentMethod?: InputMaybe<Scalars['Boolean']['input']>;
  storedPaymentMethodId?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Both coordinates are required, so a position is complete or null as a whole, as the driver of a
 * Delivery can be.
 */
export type Waypoint = {
  __typename?: 'Waypoint';
  latitude: Scalars['Float']['output'];
  longitude: Scalars['Float']['output'];
};



/**
 * Lets a value inside a result be a promise of its own. GraphQL awaits each of them, so a list may
 * mix finished entries with pending ones.
 */
export type ResolverTypeWrapper<T> = Promise<T> | T;


/**
 * The form of a resolver as an object, which leaves room for further settings beside the function.
 */
export type ResolverWithResolve<TResult, TParent, TContext, TArgs> = {
  resolve: ResolverFn<TResult, TParent, TContext, TArgs>;
};
/**
 * Either form is allowed, so code that calls a resolver directly, as a test may do, has to check
 * first whether it holds a function. In the defaults every key has the type never: a field without
 * arguments has nothing of use in args.
 */
export type Resolver<TResult, TParent = Record<PropertyKey, never>, TContext = Record<PropertyKey, never>, TArgs = Record<PropertyKey, never>> = ResolverFn<TResult, TParent, TContext, TArgs> | ResolverWithResolve<TResult, TParent, TContext, TArgs>;

/**
 * The parent is what the resolver one level up returned, args are the arguments of this field, the
 * context is shared by all resolvers of a request, and info describes the query. A result may be
 * given at once or as a promise.
 */
export type ResolverFn<TResult, TParent, TContext, TArgs> = (
  parent: TParent,
  args: TArgs,
  context: TContext,
  info: GraphQLResolveInfo
) => Promise<TResult> | TResult;

/**
 * Opens a stream instead of giving one value: each item that it yields leads to one more answer
 * for the client.
 */
export type SubscriptionSubscribeFn<TResult, TParent, TContext, TArgs> = (
  parent: TParent,
  args: TArgs,
  context: TContext,
  info: GraphQLResolveInfo
) => AsyncIterable<TResult> | Promise<AsyncIterable<TResult>>;

/**
 * Runs for each item of the stream and receives it as its parent, so it works out one answer and
 * not the stream.
 */
export type SubscriptionResolveFn<TResult, TParent, TContext, TArgs> = (
  parent: TParent,
  args: TArgs,
  context: TContext,
  info: GraphQLResolveInfo
) => TResult | Promise<TResult>;

/**
 * The items are keyed by the name of the field: with TKey 'orderChanged', each is { orderChanged:
 * value }. GraphQL finds the value under that name by itself, which is why resolve may be left
 * out.
 */
export interface SubscriptionSubscriberObject<TResult, TKey extends string, TParent, TContext, TArgs> {
  subscribe: SubscriptionSubscribeFn<{ [key in TKey]: TResult }, TParent, TContext, TArgs>;
  resolve?: SubscriptionResolveFn<TResult, { [key in TKey]: TResult }, TContext, TArgs>;
}

/**
 * Here an item may have any shape, so resolve is required to get the value out of it. As any
 * stands on both sides, the compiler doesn't check that resolve understands what subscribe yields.
 */
export interface SubscriptionResolverObject<TResult, TParent, TContext, TArgs> {
  subscribe: SubscriptionSubscribeFn<any, TParent, TContext, TArgs>;
  resolve: SubscriptionResolveFn<TResult, any, TContext, TArgs>;
}

/**
 * An object without resolve fits only the first form, and its items then have to carry the field's
 * name as their key.
 */
export type SubscriptionObject<TResult, TKey extends string, TParent, TContext, TArgs> =
  | SubscriptionSubscriberObject<TResult, TKey, TParent, TContext, TArgs>
  | SubscriptionResolverObject<TResult, TParent, TContext, TArgs>;

/**
 * Also takes a function that builds the object, with arguments that the compiler doesn't check.
 */
export type SubscriptionResolver<TResult, TKey extends string, TParent = Record<PropertyKey, never>, TContext = Record<PropertyKey, never>, TArgs = Record<PropertyKey, never>> =
  | ((...args: any[]) => SubscriptionObject<TResult, TKey, TParent, TContext, TArgs>)
  | SubscriptionObject<TResult, TKey, TParent, TContext, TArgs>;

/**
 * For unions and interfaces, where GraphQL has to learn the concrete type of a value. Null means
 * that the value wasn't recognised, and GraphQL then reports an error for the field.
 */
export type TypeResolveFn<TTypes, TParent = Record<PropertyKey, never>, TContext = Record<PropertyKey, never>> = (
  parent: TParent,
  context: TContext,
  info: GraphQLResolveInfo
) => Maybe<TTypes> | Promise<Maybe<TTypes>>;

/**
 * The other way to find a concrete type: each candidate is asked whether the value belongs to it,
 * until one says yes.
 */
export type IsTypeOfResolverFn<T = Record<PropertyKey, never>, TContext = Record<PropertyKey, never>> = (obj: T, context: TContext, info: GraphQLResolveInfo) => boolean | Promise<boolean>;

/**
 * Takes no arguments, so a directive can run the field's resolver but not change what it receives.
 */
export type NextResolverFn<T> = () => Promise<T>;

/**
 * A directive stands around a field: it calls next for the field's own result and may alter that,
 * or doesn't call it, in which case the field's resolver never runs.
 */
export type DirectiveResolverFn<TResult = Record<PropertyKey, never>, TParent = Record<PropertyKey, never>, TContext = Record<PropertyKey, never>, TArgs = Record<PropertyKey, never>> = (
  next: NextResolverFn<TResult>,
  parent: TParent,
  args: TArgs,
  context: TContext,
  info: GraphQLResolveInfo
) => TResult | Promise<TResult>;





/** Mapping between all available schema types and the resolvers types */
export type ResolversTypes = {
  /**
   * Input types stand without the wrapper, because GraphQL has read them completely before a
   * resolver starts. There is nothing in them to await.
   */
  AddCreditAccountInput: AddCreditAccountInput;
  AddGiftAccountInput: AddGiftAccountInput;
  AdyenCardInput: AdyenCardInput;
  AdyenInput: AdyenInput;
  /**
   * Enums aren't wrapped either. A field of such a type can still be resolved later, since
   * ResolverFn allows a promise of the whole result.
   */
  AdyenPaymentType: AdyenPaymentType;
  ApplePass: ResolverTypeWrapper<ApplePass>;
  AppliedOfferInput: AppliedOfferInput;
  AppliedRewardInput: AppliedRewardInput;
  BillingAddress: ResolverTypeWrapper<BillingAddress>;
  BillingAddressInput: BillingAddressInput;
  Boolean: ResolverTypeWrapper<Scalars['Boolean']['output']>;
  BrazeUser: ResolverTypeWrapper<BrazeUser>;
  CardMetadataInput: CardMetadataInput;
  /**
   * Maps to the full Cart above, as the other plain objects map to theirs. A resolver that returns
   * one therefore has to supply every required field at once, even if CartResolvers could work it
   * out.
   */
  Cart: ResolverTypeWrapper<Cart>;
  CartEntries: ResolverTypeWrapper<CartEntries>;
  CartEntryInput: CartEntryInput;
  CartEntryType: CartEntryType;
  CartOfferState: CartOfferState;
  CartPayment: ResolverTypeWrapper<CartPayment>;
  CartPaymentCardType: CartPaymentCardType;
  CommitDeliveryInput: CommitDeliveryInput;
  CommitOrderInput: CommitOrderInput;
  CommittedCartInput: CommittedCartInput;
  CommunicationPreference: ResolverTypeWrapper<CommunicationPreference>;
  CommunicationPreferenceInput: CommunicationPreferenceInput;
  CoordinatesInput: CoordinatesInput;
  CountryCode: CountryCode;
  Coupon: ResolverTypeWrapper<Coupon>;
  CouponList: ResolverTypeWrapper<CouponList>;
  CouponRedemptionEligibility: ResolverTypeWrapper<CouponRedemptionEligibility>;
  CouponToken: ResolverTypeWrapper<CouponToken>;
  CouponTokenList: ResolverTypeWrapper<CouponTokenList>;
  CouponUserOffersFeedback: ResolverTypeWrapper<CouponUserOffersFeedback>;
  CouponUserOffersFeedbackEntry: ResolverTypeWrapper<CouponUserOffersFeedbackEntry>;
  CouponValidationError: ResolverTypeWrapper<CouponValidationError>;
  Courier: ResolverTypeWrapper<Courier>;
  CreateOtpInput: CreateOtpInput;
  CreditAccount: ResolverTypeWrapper<CreditAccount>;
  /**
   * The value is a string here too, so a resolver that returns a Date doesn't compile.
   */
  DateTime: ResolverTypeWrapper<Scalars['DateTime']['output']>;
  DeleteAccountInput: DeleteAccountInput;
  Delivery: ResolverTypeWrapper<Delivery>;
  DeliveryAddress: ResolverTypeWrapper<DeliveryAddress>;
  DeliveryQuote: ResolverTypeWrapper<DeliveryQuote>;
  DeliveryRestaurant: ResolverTypeWrapper<DeliveryRestaurant>;
  DeliveryStatus: DeliveryStatus;
  DeliveryStoreStatus: DeliveryStoreStatus;
  DeliveryTracking: ResolverTypeWrapper<DeliveryTracking>;
  DeliveryWaypointInput: DeliveryWaypointInput;
  Discount: ResolverTypeWrapper<Discount>;
  DiscountType: DiscountType;
  Dropoff: ResolverTypeWrapper<Dropoff>;
  EncryptionDetails: ResolverTypeWrapper<EncryptionDetails>;
  EvaluationFeedback: ResolverTypeWrapper<EvaluationFeedback>;
  Favorite: ResolverTypeWrapper<Favorite>;
  FavoriteInput: FavoriteInput;
  FavoriteStore: ResolverTypeWrapper<FavoriteStore>;
  FavoriteStoreInput: FavoriteStoreInput;
  FilterRestaurantType: FilterRestaurantType;
  FirstDataInput: FirstDataInput;
  Float: ResolverTypeWrapper<Scalars['Float']['output']>;
  FulfillmentDetails: ResolverTypeWrapper<FulfillmentDetails>;
  GooglePass: ResolverTypeWrapper<GooglePass>;
  ID: ResolverTypeWrapper<Scalars['ID']['output']>;
  Int: ResolverTypeWrapper<Scalars['Int']['output']>;
  IsoCountryCode: IsoCountryCode;
  JSON: ResolverTypeWrapper<Scalars['JSON']['output']>;
  Locale: Locale;
  LoyaltyCard: ResolverTypeWrapper<LoyaltyCard>;
  LoyaltyCardDetails: ResolverTypeWrapper<LoyaltyCardDetails>;
  LoyaltyCardTransaction: ResolverTypeWrapper<LoyaltyCardTransaction>;
  LoyaltyCardTransactions: ResolverTypeWrapper<LoyaltyCardTransactions>;
  LoyaltyLiftTheLidAcceptedRolls: ResolverTypeWrapper<LoyaltyLiftTheLidAcceptedRolls>;
  LoyaltyLiftTheLidOfferStatus: ResolverTypeWrapper<LoyaltyLiftTheLidOfferStatus>;
  LoyaltyLiftTheLidPrize: ResolverTypeWrapper<LoyaltyLiftTheLidPrize>;
  LoyaltyLiftTheLidPrizesStats: ResolverTypeWrapper<LoyaltyLiftTheLidPrizesStats>;
  LoyaltyLiftTheLidSharedRolls: ResolverTypeWrapper<LoyaltyLiftTheLidSharedRolls>;
  LoyaltyLiftTheLidTimelineEvent: ResolverTypeWrapper<LoyaltyLiftTheLidTimelineEvent>;
  LoyaltyLiftTheLidTimelineEventList: ResolverTypeWrapper<LoyaltyLiftTheLidTimelineEventList>;
  LoyaltyLiftTheLidTimelineEventSharedRollTokenEntry: ResolverTypeWrapper<LoyaltyLiftTheLidTimelineEventSharedRollTokenEntry>;
  LoyaltyLiftTheLidTimelineEventSharedRollTokenList: ResolverTypeWrapper<LoyaltyLiftTheLidTimelineEventSharedRollTokenList>;
  LoyaltyLiftTheLidTimelineEventSummary: ResolverTypeWrapper<LoyaltyLiftTheLidTimelineEventSummary>;
  LoyaltyLiftTheLidTimelineEventSummaryEntry: ResolverTypeWrapper<LoyaltyLiftTheLidTimelineEventSummaryEntry>;
  LoyaltyTransaction: ResolverTypeWrapper<LoyaltyTransaction>;
  /**
   * A root holds no data of its own: every key has the type never, so its resolvers can't expect
   * anything from their parent.
   */
  Mutation: ResolverTypeWrapper<Record<PropertyKey, never>>;
  NamedAmount: ResolverTypeWrapper<NamedAmount>;
  OfferCartEntry: ResolverTypeWrapper<OfferCartEntry>;
  OfferSwapInput: OfferSwapInput;
  OfferType: OfferType;
  OfferVariable: ResolverTypeWrapper<OfferVariable>;
  OperatingHours: ResolverTypeWrapper<OperatingHours>;
  OperationalStatus: OperationalStatus;
  OrbitalCardInput: OrbitalCardInput;
  OrbitalInput: OrbitalInput;
  Order: ResolverTypeWrapper<Order>;
  OrderPaymentInput: OrderPaymentInput;
  OrxOrderStatus: OrxOrderStatus;
  OtpSession: ResolverTypeWrapper<OtpSession>;
  PaymentAccount: ResolverTypeWrapper<PaymentAccount>;
  PaymentProcessor: PaymentProcessor;
  PhysicalAddress: ResolverTypeWrapper<PhysicalAddress>;
  Platform: Platform;
  PointExpiry: ResolverTypeWrapper<PointExpiry>;
  PrepaidAccount: ResolverTypeWrapper<PrepaidAccount>;
  PrepaidBalance: ResolverTypeWrapper<PrepaidBalance>;
  PrepaidsMergeInput: PrepaidsMergeInput;
  PrepaidsReloadInput: PrepaidsReloadInput;
  PriceDeliveryInput: PriceDeliveryInput;
  PriceOrderInput: PriceOrderInput;
  ProductDetailInput: ProductDetailInput;
  PurchasedItemsInput: PurchasedItemsInput;
  Query: ResolverTypeWrapper<Record<PropertyKey, never>>;
  RecommendationType: RecommendationType;
  Recommendations: ResolverTypeWrapper<Recommendations>;
  RecommendedItem: ResolverTypeWrapper<RecommendedItem>;
  RefundEligibility: ResolverTypeWrapper<RefundEligibility>;
  RefundIneligibilityReason: RefundIneligibilityReason;
  ResendOtpInput: ResendOtpInput;
  RestaurantConnection: ResolverTypeWrapper<RestaurantConnection>;
  RestaurantsInput: RestaurantsInput;
  SendGiftInput: SendGiftInput;
  SendPhoneVerificationInput: SendPhoneVerificationInput;
  SentGift: ResolverTypeWrapper<SentGift>;
  ServiceMode: ServiceMode;
  SignInChallenge: ResolverTypeWrapper<SignInChallenge>;
  SignInLinkInput: SignInLinkInput;
  SignUpInput: SignUpInput;
  SignUpResult: ResolverTypeWrapper<SignUpResult>;
  Store: ResolverTypeWrapper<Store>;
  StoreAddress: ResolverTypeWrapper<StoreAddress>;
  StoreAddressInput: StoreAddressInput;
  String: ResolverTypeWrapper<Scalars['String']['output']>;
  SupportCase: ResolverTypeWrapper<SupportCase>;
  SupportCaseInput: SupportCaseInput;
  ThreeDsDetailsInput: ThreeDsDetailsInput;
  ThreeDsOptionsInput: ThreeDsOptionsInput;
  UpdateUserDetailsInput: UpdateUserDetailsInput;
  /**
   * The only object, apart from the two roots, that resolvers hand on in another form than the
   * schema shows. me and updateMe return a Guest, and UserResolvers makes the fields from it. The
   * entry for User in ResolversParentTypes has to say the same, or the type that is returned and
   * the one that is received would drift apart.
   */
  User: ResolverTypeWrapper<Guest>;
  UserAccounts: ResolverTypeWrapper<UserAccounts>;
  UserDetails: ResolverTypeWrapper<UserDetails>;
  UserGeo: ResolverTypeWrapper<UserGeo>;
  UserOrders: ResolverTypeWrapper<UserOrders>;
  ValidateOtpInput: ValidateOtpInput;
  ValidateSignInLinkInput: ValidateSignInLinkInput;
  VerificationEmailInput: VerificationEmailInput;
  VerifyPhoneNumberInput: VerifyPhoneNumberInput;
  VrPaymentInput: VrPaymentInput;
  Waypoint: ResolverTypeWrapper<Waypoint>;
};

/** Mapping between all available schema types and the resolvers parents */
export type ResolversParentTypes = {
  /**
   * What a resolver receives as its parent. The wrapper is gone, because GraphQL awaits a value
   * before it turns to the fields below it. Enums are missing from this list: they have no fields
   * and so can't be a parent.
   */
  AddCreditAccountInput: AddCreditAccountInput;
  AddGiftAccountInput: AddGiftAccountInput;
  AdyenCardInput: AdyenCardInput;
  AdyenInput: AdyenInput;
  ApplePass: ApplePass;
  AppliedOfferInput: AppliedOfferInput;
  AppliedRewardInput: AppliedRewardInput;
  BillingAddress: BillingAddress;
  BillingAddressInput: BillingAddressInput;
  Boolean: Scalars['Boolean']['output'];
  BrazeUser: BrazeUser;
  CardMetadataInput: CardMetadataInput;
  Cart: Cart;
  CartEntries: CartEntries;
  CartEntryInput: CartEntryInput;
  CartPayment: CartPayment;
  CommitDeliveryInput: CommitDeliveryInput;
  CommitOrderInput: CommitOrderInput;
  CommittedCartInput: CommittedCartInput;
  CommunicationPreference: CommunicationPreference;
  CommunicationPreferenceInput: CommunicationPreferenceInput;
  CoordinatesInput: CoordinatesInput;
  Coupon: Coupon;
  CouponList: CouponList;
  CouponRedemptionEligibility: CouponRedemptionEligibility;
  CouponToken: CouponToken;
  CouponTokenList: CouponTokenList;
  CouponUserOffersFeedback: CouponUserOffersFeedback;
  CouponUserOffersFeedbackEntry: CouponUserOffersFeedbackEntry;
  CouponValidationError: CouponValidationError;
  Courier: Courier;
  CreateOtpInput: CreateOtpInput;
  CreditAccount: CreditAccount;
  DateTime: Scalars['DateTime']['output'];
  DeleteAccountInput: DeleteAccountInput;
  Delivery: Delivery;
  DeliveryAddress: DeliveryAddress;
  DeliveryQuote: DeliveryQuote;
  DeliveryRestaurant: DeliveryRestaurant;
  DeliveryTracking: DeliveryTracking;
  DeliveryWaypointInput: DeliveryWaypointInput;
  Discount: Discount;
  Dropoff: Dropoff;
  EncryptionDetails: EncryptionDetails;
  EvaluationFeedback: EvaluationFeedback;
  Favorite: Favorite;
  FavoriteInput: FavoriteInput;
  FavoriteStore: FavoriteStore;
  FavoriteStoreInput: FavoriteStoreInput;
  FirstDataInput: FirstDataInput;
  Float: Scalars['Float']['output'];
  FulfillmentDetails: FulfillmentDetails;
  GooglePass: GooglePass;
  ID: Scalars['ID']['output'];
  Int: Scalars['Int']['output'];
  JSON: Scalars['JSON']['output'];
  LoyaltyCard: LoyaltyCard;
  LoyaltyCardDetails: LoyaltyCardDetails;
  LoyaltyCardTransaction: LoyaltyCardTransaction;
  LoyaltyCardTransactions: LoyaltyCardTransactions;
  LoyaltyLiftTheLidAcceptedRolls: LoyaltyLiftTheLidAcceptedRolls;
  LoyaltyLiftTheLidOfferStatus: LoyaltyLiftTheLidOfferStatus;
  LoyaltyLiftTheLidPrize: LoyaltyLiftTheLidPrize;
  LoyaltyLiftTheLidPrizesStats: LoyaltyLiftTheLidPrizesStats;
  LoyaltyLiftTheLidSharedRolls: LoyaltyLiftTheLidSharedRolls;
  LoyaltyLiftTheLidTimelineEvent: LoyaltyLiftTheLidTimelineEvent;
  LoyaltyLiftTheLidTimelineEventList: LoyaltyLiftTheLidTimelineEventList;
  LoyaltyLiftTheLidTimelineEventSharedRollTokenEntry: LoyaltyLiftTheLidTimelineEventSharedRollTokenEntry;
  LoyaltyLiftTheLidTimelineEventSharedRollTokenList: LoyaltyLiftTheLidTimelineEventSharedRollTokenList;
  LoyaltyLiftTheLidTimelineEventSummary: LoyaltyLiftTheLidTimelineEventSummary;
  LoyaltyLiftTheLidTimelineEventSummaryEntry: LoyaltyLiftTheLidTimelineEventSummaryEntry;
  LoyaltyTransaction: LoyaltyTransaction;
  /**
   * As in ResolversTypes, every key has the type never, so a mutation works from its arguments and
   * the context alone.
   */
  Mutation: Record<PropertyKey, never>;
  NamedAmount: NamedAmount;
  OfferCartEntry: OfferCartEntry;
  OfferSwapInput: OfferSwapInput;
  OfferVariable: OfferVariable;
  OperatingHours: OperatingHours;
  OrbitalCardInput: OrbitalCardInput;
  OrbitalInput: OrbitalInput;
  Order: Order;
  OrderPaymentInput: OrderPaymentInput;
  OtpSession: OtpSession;
  PaymentAccount: PaymentAccount;
  PhysicalAddress: PhysicalAddress;
  PointExpiry: PointExpiry;
  PrepaidAccount: PrepaidAccount;
  PrepaidBalance: PrepaidBalance;
  PrepaidsMergeInput: PrepaidsMergeInput;
  PrepaidsReloadInput: PrepaidsReloadInput;
  PriceDeliveryInput: PriceDeliveryInput;
  PriceOrderInput: PriceOrderInput;
  ProductDetailInput: ProductDetailInput;
  PurchasedItemsInput: PurchasedItemsInput;
  Query: Record<PropertyKey, never>;
  Recommendations: Recommendations;
  RecommendedItem: RecommendedItem;
  RefundEligibility: RefundEligibility;
  ResendOtpInput: ResendOtpInput;
  RestaurantConnection: RestaurantConnection;
  RestaurantsInput: RestaurantsInput;
  SendGiftInput: SendGiftInput;
  SendPhoneVerificationInput: SendPhoneVerificationInput;
  SentGift: SentGift;
  SignInChallenge: SignInChallenge;
  SignInLinkInput: SignInLinkInput;
  SignUpInput: SignUpInput;
  SignUpResult: SignUpResult;
  Store: Store;
  StoreAddress: StoreAddress;
  StoreAddressInput: StoreAddressInput;
  String: Scalars['String']['output'];
  SupportCase: SupportCase;
  SupportCaseInput: SupportCaseInput;
  ThreeDsDetailsInput: ThreeDsDetailsInput;
  ThreeDsOptionsInput: ThreeDsOptionsInput;
  UpdateUserDetailsInput: UpdateUserDetailsInput;
  /**
   * The other half of the mapping of User to Guest, which gives UserResolvers its parent type.
   */
  User: Guest;
  UserAccounts: UserAccounts;
  UserDetails: UserDetails;
  UserGeo: UserGeo;
  UserOrders: UserOrders;
  ValidateOtpInput: ValidateOtpInput;
  ValidateSignInLinkInput: ValidateSignInLinkInput;
  VerificationEmailInput: VerificationEmailInput;
  VerifyPhoneNumberInput: VerifyPhoneNumberInput;
  VrPaymentInput: VrPaymentInput;
  Waypoint: Waypoint;
};

/**
 * Shows the pattern of the types that follow. Each field is optional, and one without a resolver
 * is read from the parent's property of the same name. The context and the parent can be replaced
 * by other types, but the parent has to keep at least what ResolversParentTypes states.
 */
export type ApplePassResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['ApplePass'] = ResolversParentTypes['ApplePass']> = {
  encodedPass?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

/**
 * For a nullable field Maybe stands around the result, so its resolver may return null, undefined
 * or a promise of either.
 */
export type BillingAddressResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['BillingAddress'] = ResolversParentTypes['BillingAddress']> = {
  locality?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  postalCode?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  region?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  streetAddress?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  unitNumber?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type BrazeUserResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['BrazeUser'] = ResolversParentTypes['BrazeUser']> = {
  phone?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type CartResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['Cart'] = ResolversParentTypes['Cart']> = {
  /**
   * The wrapper is inside the array, so the resolver can return a list whose lines are still
   * pending, each on its own.
   */
  cartEntries?: Resolver<Array<ResolversTypes['CartEntries']>, ParentType, ContextType>;
  discounts?: Resolver<Array<ResolversTypes['Discount']>, ParentType, ContextType>;
  donations?: Resolver<Array<ResolversTypes['NamedAmount']>, ParentType, ContextType>;
  fees?: Resolver<Array<ResolversTypes['NamedAmount']>, ParentType, ContextType>;
  payment?: Resolver<Maybe<ResolversTypes['CartPayment']>, ParentType, ContextType>;
  posVendor?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  reorderCartEntries?: Resolver<Array<ResolversTypes['CartEntries']>, ParentType, ContextType>;
  serviceMode?: Resolver<ResolversTypes['ServiceMode'], ParentType, ContextType>;
  storeAddress?: Resolver<ResolversTypes['StoreAddress'], ParentType, ContextType>;
  storeId?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  subTotalCents?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  taxCents?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  ticketNumber?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  totalCents?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  unavailableCartEntries?: Resolver<Array<ResolversTypes['CartEntries']>, ParentType, ContextType>;
};

/**
 * Children are resolved through this same type, so a resolver set here runs at each depth that the
 * query asks for. For a line with two children, asked for two levels deep, it runs three times:
 * once for the line and once for each child. Work that is costly for one line adds up quickly.
 */
export type CartEntriesResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['CartEntries'] = ResolversParentTypes['CartEntries']> = {
  children?: Resolver<Array<ResolversTypes['CartEntries']>, ParentType, ContextType>;
  image?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  isDonation?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  isExtra?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  lineId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  name?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  /**
   * As JSON is unknown, any value compiles as a result here, even a forgotten object. The shape
   * has to be checked in the code itself.
   */
  offerVendorConfigs?: Resolver<Maybe<ResolversTypes['JSON']>, ParentType, ContextType>;
  pickerSelections?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  price?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  productHierarchy?: Resolver<Maybe<ResolversTypes['JSON']>, ParentType, ContextType>;
  quantity?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  redeemable?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  sanityId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  type?: Resolver<ResolversTypes['CartEntryType'], ParentType, ContextType>;
  url?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  vendorConfigs?: Resolver<Maybe<ResolversTypes['JSON']>, ParentType, ContextType>;
};

export type CartPaymentResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['CartPayment'] = ResolversParentTypes['CartPayment']> = {
  cardType?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type CommunicationPreferenceResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['CommunicationPreference'] = ResolversParentTypes['CommunicationPreference']> = {
  id?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  value?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type CouponResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['Coupon'] = ResolversParentTypes['Coupon']> = {
  couponId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['DateTime'], ParentType, ContextType>;
  /**
   * A String beside the DateTime of redeemedOn. To the compiler both are strings, so a time put
   * into the wrong one isn't caught.
   */
  expiresOn?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  redeemedOn?: Resolver<Maybe<ResolversTypes['DateTime']>, ParentType, ContextType>;
  updatedAt?: Resolver<ResolversTypes['DateTime'], ParentType, ContextType>;
  userId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
};

export type CouponListResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['CouponList'] = ResolversParentTypes['CouponList']> = {
  count?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  coupons?: Resolver<Array<ResolversTypes['Coupon']>, ParentType, ContextType>;
  resumeAfter?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type CouponRedemptionEligibilityResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['CouponRedemptionEligibility'] = ResolversParentTypes['CouponRedemptionEligibility']> = {
  /**
   * Reads from the inside out: one verdict may be pending or null, the list holds such verdicts,
   * and the list itself may be null.
   */
  evaluationFeedback?: Resolver<Maybe<Array<Maybe<ResolversTypes['EvaluationFeedback']>>>, ParentType, ContextType>;
  isRedeemable?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isValid?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  validationErrors?: Resolver<Maybe<Array<ResolversTypes['CouponValidationError']>>, ParentType, ContextType>;
};

export type CouponTokenResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['CouponToken'] = ResolversParentTypes['CouponToken']> = {
  couponId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['DateTime'], ParentType, ContextType>;
  expiresOn?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  tokenId?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type CouponTokenListResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['CouponTokenList'] = ResolversParentTypes['CouponTokenList']> = {
  count?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  tokens?: Resolver<Array<ResolversTypes['CouponToken']>, ParentType, ContextType>;
};

export type CouponUserOffersFeedbackResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['CouponUserOffersFeedback'] = ResolversParentTypes['CouponUserOffersFeedback']> = {
  offersFeedback?: Resolver<Maybe<Array<Maybe<ResolversTypes['CouponUserOffersFeedbackEntry']>>>, ParentType, ContextType>;
};

export type CouponUserOffersFeedbackEntryResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['CouponUserOffersFeedbackEntry'] = ResolversParentTypes['CouponUserOffersFeedbackEntry']> = {
  cartEntry?: Resolver<Maybe<ResolversTypes['OfferCartEntry']>, ParentType, ContextType>;
  couponId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  offerDetails?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  offerState?: Resolver<Maybe<ResolversTypes['CartOfferState']>, ParentType, ContextType>;
  offerVariables?: Resolver<Maybe<Array<ResolversTypes['OfferVariable']>>, ParentType, ContextType>;
  rank?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  /**
   * Leads on to CouponRedemptionEligibilityResolvers. The field can't be null, so a failure here
   * voids the whole entry for the offer.
   */
  redemptionEligibility?: Resolver<ResolversTypes['CouponRedemptionEligibility'], ParentType, ContextType>;
  tokenId?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type CouponValidationErrorResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['CouponValidationError'] = ResolversParentTypes['CouponValidationError']> = {
  code?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  ruleSetType?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type CourierResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['Courier'] = ResolversParentTypes['Courier']> = {
  name?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  phoneNumber?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type CreditAccountResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['CreditAccount'] = ResolversParentTypes['CreditAccount']> = {
  alias?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  billingAddress?: Resolver<Maybe<ResolversTypes['BillingAddress']>, ParentType, ContextType>;
  cardType?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  expiryMonth?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  expiryYear?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  panToken?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

/**
 * Ties the configuration of the scalar to the value that resolvers see, a string. What goes to the
 * client is any and stays unchecked. The name is a literal, so the configuration of another scalar
 * can't be passed in by mistake.
 */
export interface DateTimeScalarConfig extends GraphQLScalarTypeConfig<ResolversTypes['DateTime'], any> {
  name: 'DateTime';
}

/**
 * Each resolver gets the same parent and doesn't see what the others return. A fee that is worked
 * out in one of them is therefore unknown to feeCents, which has to do its sum from the parent
 * itself.
 */
export type DeliveryResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['Delivery'] = ResolversParentTypes['Delivery']> = {
  baseDeliveryFeeCents?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  courier?: Resolver<Maybe<ResolversTypes['Courier']>, ParentType, ContextType>;
  deliverySurchargeFeeCents?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  driver?: Resolver<Maybe<ResolversTypes['Waypoint']>, ParentType, ContextType>;
  /**
   * Leads on to DropoffResolvers, whereas pickup and driver go to WaypointResolvers.
   */
  dropoff?: Resolver<ResolversTypes['Dropoff'], ParentType, ContextType>;
  feeCents?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  feeDiscountCents?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  geographicalFeeCents?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  instructions?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  pickup?: Resolver<ResolversTypes['Waypoint'], ParentType, ContextType>;
  quotedFeeCents?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  serviceFeeCents?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  smallCartFeeCents?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  status?: Resolver<ResolversTypes['DeliveryStatus'], ParentType, ContextType>;
  tipCents?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  tracking?: Resolver<Maybe<ResolversTypes['DeliveryTracking']>, ParentType, ContextType>;
};

export type DeliveryAddressResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['DeliveryAddress'] = ResolversParentTypes['DeliveryAddress']> = {
  addressLine1?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  addressLine2?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  city?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  country?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  latitude?: Resolver<Maybe<ResolversTypes['Float']>, ParentType, ContextType>;
  longitude?: Resolver<Maybe<ResolversTypes['Float']>, ParentType, ContextType>;
  phoneNumber?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  route?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  state?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  streetNumber?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  zip?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type DeliveryQuoteResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['DeliveryQuote'] = ResolversParentTypes['DeliveryQuote']> = {
  deliverySurchargeFeeCents?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  status?: Resolver<ResolversTypes['DeliveryStatus'], ParentType, ContextType>;
};

/**
 * restaurant gives a Store, whose fields are then resolved by StoreResolvers, just as for a store
 * found in any other way.
 */
export type DeliveryRestaurantResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['DeliveryRestaurant'] = ResolversParentTypes['DeliveryRestaurant']> = {
  restaurant?: Resolver<Maybe<ResolversTypes['Store']>, ParentType, ContextType>;
  storeStatus?: Resolver<ResolversTypes['DeliveryStoreStatus'], ParentType, ContextType>;
};

export type DeliveryTrackingResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['DeliveryTracking'] = ResolversParentTypes['DeliveryTracking']> = {
  orderUuid?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  shareUuid?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type DiscountResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['Discount'] = ResolversParentTypes['Discount']> = {
  name?: Resolver<ResolversTypes['DiscountType'], ParentType, ContextType>;
  value?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
};

export type DropoffResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['Dropoff'] = ResolversParentTypes['Dropoff']> = {
  addressLine1?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  addressLine2?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  /**
   * Maybe stands around the scalar, so a time that isn't known yet is null and not an empty text.
   */
  arrivalTime?: Resolver<Maybe<ResolversTypes['DateTime']>, ParentType, ContextType>;
  beforeTime?: Resolver<Maybe<ResolversTypes['DateTime']>, ParentType, ContextType>;
  city?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  latitude?: Resolver<Maybe<ResolversTypes['Float']>, ParentType, ContextType>;
  longitude?: Resolver<Maybe<ResolversTypes['Float']>, ParentType, ContextType>;
  phoneNumber?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  state?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  zip?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type EncryptionDetailsResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['EncryptionDetails'] = ResolversParentTypes['EncryptionDetails']> = {
  algorithm?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  fdAccessToken?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  fdApiKey?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  fdCustomerId?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  fdPublicKey?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  fdPublicKeyExpiresInSeconds?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
};

export type EvaluationFeedbackResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['EvaluationFeedback'] = ResolversParentTypes['EvaluationFeedback']> = {
  code?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  condition?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  message?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  redeemableForSeconds?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  redeemableInSeconds?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  ruleSetType?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  sanityId?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type FavoriteResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['Favorite'] = ResolversParentTypes['Favorite']> = {
  /**
   * The saved lines go on to CartEntriesResolvers, so a change there also changes how favourites
   * are answered.
   */
  entries?: Resolver<Array<ResolversTypes['CartEntries']>, ParentType, ContextType>;
  favoriteId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  name?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  ref?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type FavoriteStoreResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['FavoriteStore'] = ResolversParentTypes['FavoriteStore']> = {
  storeId?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  storeNumber?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type FulfillmentDetailsResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['FulfillmentDetails'] = ResolversParentTypes['FulfillmentDetails']> = {
  pickupPin?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  pickupQrCode?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type GooglePassResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['GooglePass'] = ResolversParentTypes['GooglePass']> = {
  jwt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

/**
 * As for DateTime, with a value of unknown, so the functions that read and write the scalar have
 * to narrow it before they use it.
 */
export interface JsonScalarConfig extends GraphQLScalarTypeConfig<ResolversTypes['JSON'], any> {
  name: 'JSON';
}

export type LoyaltyCardResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['LoyaltyCard'] = ResolversParentTypes['LoyaltyCard']> = {
  barcode?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  cardId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  donationUpcharge?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  points?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  scanAndPay?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
};

/**
 * points, barcode and scanAndPay also exist in LoyaltyCard, but resolvers are looked up by type
 * name. One that is set in LoyaltyCardResolvers has no effect here.
 */
export type LoyaltyCardDetailsResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['LoyaltyCardDetails'] = ResolversParentTypes['LoyaltyCardDetails']> = {
  availableRedemptions?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  barcode?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  canEarnVisit?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  canRedeemReward?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  cardType?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  discountActiveUntil?: Resolver<Maybe<ResolversTypes['DateTime']>, ParentType, ContextType>;
  donationUpcharge?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  numberOfTransactionsInTimePeriod?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  numberOfTransactionsMadeTowardsNextReward?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  numberOfTransactionsNeeded?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  periodEndTimestamp?: Resolver<Maybe<ResolversTypes['DateTime']>, ParentType, ContextType>;
  periodStartTimestamp?: Resolver<Maybe<ResolversTypes['DateTime']>, ParentType, ContextType>;
  /**
   * Each share of points goes on to PointExpiryResolvers; the array itself can't be null.
   */
  pointExpiry?: Resolver<Array<ResolversTypes['PointExpiry']>, ParentType, ContextType>;
  points?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  scanAndPay?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
};

export type LoyaltyCardTransactionResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['LoyaltyCardTransaction'] = ResolversParentTypes['LoyaltyCardTransaction']> = {
  basketTotal?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  bonusPoints?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  discountAmount?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  isCustomerServiceVisit?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isVisit?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  pointsEarned?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  pointsUsed?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  rewardRedeemed?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  tag?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  timestamp?: Resolver<ResolversTypes['DateTime'], ParentType, ContextType>;
  transactionId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
};

export type LoyaltyCardTransactionsResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['LoyaltyCardTransactions'] = ResolversParentTypes['LoyaltyCardTransactions']> = {
  /**
   * The field is all that this type has, so paging has to be finished before its parent is made.
   */
  transactions?: Resolver<Array<ResolversTypes['LoyaltyCardTransaction']>, ParentType, ContextType>;
};

export type LoyaltyLiftTheLidAcceptedRollsResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['LoyaltyLiftTheLidAcceptedRolls'] = ResolversParentTypes['LoyaltyLiftTheLidAcceptedRolls']> = {
  count?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
};

export type LoyaltyLiftTheLidOfferStatusResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['LoyaltyLiftTheLidOfferStatus'] = ResolversParentTypes['LoyaltyLiftTheLidOfferStatus']> = {
  activated?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  offerId?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  used?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
};

export type LoyaltyLiftTheLidPrizeResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['LoyaltyLiftTheLidPrize'] = ResolversParentTypes['LoyaltyLiftTheLidPrize']> = {
  code?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  id?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  type?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type LoyaltyLiftTheLidPrizesStatsResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['LoyaltyLiftTheLidPrizesStats'] = ResolversParentTypes['LoyaltyLiftTheLidPrizesStats']> = {
  awarded?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
};

export type LoyaltyLiftTheLidSharedRollsResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['LoyaltyLiftTheLidSharedRolls'] = ResolversParentTypes['LoyaltyLiftTheLidSharedRolls']> = {
  token?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

/**
 * The parent is the full event for every kind, so a resolver that depends on the kind has to look
 * at its type.
 */
export type LoyaltyLiftTheLidTimelineEventResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['LoyaltyLiftTheLidTimelineEvent'] = ResolversParentTypes['LoyaltyLiftTheLidTimelineEvent']> = {
  createdAt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  eventId?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  offerStatus?: Resolver<Maybe<ResolversTypes['LoyaltyLiftTheLidOfferStatus']>, ParentType, ContextType>;
  prizeId?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  redemptionCode?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  referenceId?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  timelineId?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  type?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

/**
 * count and events are resolved separately from the same parent. If both are worked out here, they
 * have to follow the same rule, or the number won't match the list.
 */
export type LoyaltyLiftTheLidTimelineEventListResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['LoyaltyLiftTheLidTimelineEventList'] = ResolversParentTypes['LoyaltyLiftTheLidTimelineEventList']> = {
  count?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  events?: Resolver<Array<ResolversTypes['LoyaltyLiftTheLidTimelineEvent']>, ParentType, ContextType>;
  resumeAfter?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type LoyaltyLiftTheLidTimelineEventSharedRollTokenEntryResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['LoyaltyLiftTheLidTimelineEventSharedRollTokenEntry'] = ResolversParentTypes['LoyaltyLiftTheLidTimelineEventSharedRollTokenEntry']> = {
  count?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  token?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type LoyaltyLiftTheLidTimelineEventSharedRollTokenListResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['LoyaltyLiftTheLidTimelineEventSharedRollTokenList'] = ResolversParentTypes['LoyaltyLiftTheLidTimelineEventSharedRollTokenList']> = {
  count?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  tokens?: Resolver<Array<ResolversTypes['LoyaltyLiftTheLidTimelineEventSharedRollTokenEntry']>, ParentType, ContextType>;
};

export type LoyaltyLiftTheLidTimelineEventSummaryResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['LoyaltyLiftTheLidTimelineEventSummary'] = ResolversParentTypes['LoyaltyLiftTheLidTimelineEventSummary']> = {
  events?: Resolver<Array<ResolversTypes['LoyaltyLiftTheLidTimelineEventSummaryEntry']>, ParentType, ContextType>;
};

export type LoyaltyLiftTheLidTimelineEventSummaryEntryResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['LoyaltyLiftTheLidTimelineEventSummaryEntry'] = ResolversParentTypes['LoyaltyLiftTheLidTimelineEventSummaryEntry']> = {
  count?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  eventId?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type LoyaltyTransactionResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['LoyaltyTransaction'] = ResolversParentTypes['LoyaltyTransaction']> = {
  bonusPointsEarned?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  pointsEarned?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  rewardsUsed?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
};

/**
 * RequireFields lists the arguments that are sure to be there. Those not listed may be missing and
 * have to be checked. Since the parent is empty, whatever a mutation needs beyond its arguments
 * has to come from the context.
 */
export type MutationResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['Mutation'] = ResolversParentTypes['Mutation']> = {
  acceptLoyaltyLiftTheLidTimelineEventSharedRolls?: Resolver<Maybe<ResolversTypes['LoyaltyLiftTheLidAcceptedRolls']>, ParentType, ContextType, RequireFields<MutationAcceptLoyaltyLiftTheLidTimelineEventSharedRollsArgs, 'sharedRollsToken'>>;
  activateLoyaltyOffer?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType, RequireFields<MutationActivateLoyaltyOfferArgs, 'tokenId'>>;
  addCreditAccount?: Resolver<ResolversTypes['PaymentAccount'], ParentType, ContextType, RequireFields<MutationAddCreditAccountArgs, 'input'>>;
  addGiftAccount?: Resolver<ResolversTypes['PaymentAccount'], ParentType, ContextType, RequireFields<MutationAddGiftAccountArgs, 'input'>>;
  /**
   * giftCardValueCents isn't among the required names, so the resolver sees it as possibly null or
   * undefined.
   */
  claimLoyaltyLiftTheLidPrize?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType, RequireFields<MutationClaimLoyaltyLiftTheLidPrizeArgs, 'email' | 'isKelmDallowbyGiftCard' | 'isMajorPrize' | 'language' | 'name' | 'referenceId'>>;
  /**
   * delivery may be missing, for instance for an order that the guest collects.
   */
  commitOrder?: Resolver<ResolversTypes['Order'], ParentType, ContextType, RequireFields<MutationCommitOrderArgs, 'input'>>;
  createFavorite?: Resolver<ResolversTypes['Favorite'], ParentType, ContextType, RequireFields<MutationCreateFavoriteArgs, 'input'>>;
  createOtp?: Resolver<ResolversTypes['OtpSession'], ParentType, ContextType, RequireFields<MutationCreateOtpArgs, 'input'>>;
  createSupportCase?: Resolver<ResolversTypes['SupportCase'], ParentType, ContextType, RequireFields<MutationCreateSupportCaseArgs, 'caseInfo'>>;
  deleteAccount?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType, RequireFields<MutationDeleteAccountArgs, 'input'>>;
  deleteFavorite?: Resolver<ResolversTypes['ID'], ParentType, ContextType, RequireFields<MutationDeleteFavoriteArgs, 'favoriteId'>>;
  deleteLoyaltyCard?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType, RequireFields<MutationDeleteLoyaltyCardArgs, 'cardId'>>;
  /**
   * Takes no arguments, so the fourth type is left out and args falls back to the default, in
   * which no key is usable.
   */
  deleteMe?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  encryptionDetails?: Resolver<ResolversTypes['EncryptionDetails'], ParentType, ContextType>;
  fireOrder?: Resolver<ResolversTypes['Order'], ParentType, ContextType, RequireFields<MutationFireOrderArgs, 'orxOrderId' | 'timeInSeconds'>>;
  mergeLoyaltyCards?: Resolver<ResolversTypes['LoyaltyCard'], ParentType, ContextType, RequireFields<MutationMergeLoyaltyCardsArgs, 'cardId' | 'existingCardId'>>;
  prepaidsBalance?: Resolver<ResolversTypes['PrepaidBalance'], ParentType, ContextType, RequireFields<MutationPrepaidsBalanceArgs, 'cardNumber' | 'feCountryCode'>>;
  prepaidsMerge?: Resolver<ResolversTypes['PrepaidBalance'], ParentType, ContextType, RequireFields<MutationPrepaidsMergeArgs, 'input'>>;
  prepaidsReload?: Resolver<ResolversTypes['PrepaidBalance'], ParentType, ContextType, RequireFields<MutationPrepaidsReloadArgs, 'input'>>;
  priceOrder?: Resolver<ResolversTypes['Order'], ParentType, ContextType, RequireFields<MutationPriceOrderArgs, 'input'>>;
  redeemCoupon?: Resolver<ResolversTypes['Coupon'], ParentType, ContextType, RequireFields<MutationRedeemCouponArgs, 'couponId'>>;
  resendCurrentLoginOtp?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType, RequireFields<MutationResendCurrentLoginOtpArgs, 'input'>>;
  resendVerificationEmail?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType, RequireFields<MutationResendVerificationEmailArgs, 'input'>>;
  revealLoyaltyLiftTheLidTimelineEventRoll?: Resolver<Maybe<ResolversTypes['LoyaltyLiftTheLidPrize']>, ParentType, ContextType, RequireFields<MutationRevealLoyaltyLiftTheLidTimelineEventRollArgs, 'referenceId'>>;
  /**
   * The requestId in the input has to be looked up before points are taken, or a repeated try
   * would pay for the same gift again.
   */
  sendGift?: Resolver<ResolversTypes['SentGift'], ParentType, ContextType, RequireFields<MutationSendGiftArgs, 'input'>>;
  sendPhoneVerification?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType, RequireFields<MutationSendPhoneVerificationArgs, 'input'>>;
  setLoyaltyDonationUpcharge?: Resolver<ResolversTypes['LoyaltyCard'], ParentType, ContextType, RequireFields<MutationSetLoyaltyDonationUpchargeArgs, 'cardId' | 'donationUpcharge'>>;
  setLoyaltyRewardsTier?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType, RequireFields<MutationSetLoyaltyRewardsTierArgs, 'cardId' | 'rewardsTier'>>;
  setLoyaltyScanAndPay?: Resolver<ResolversTypes['LoyaltyCard'], ParentType, ContextType, RequireFields<MutationSetLoyaltyScanAndPayArgs, 'cardId' | 'scanAndPay'>>;
  setSelectedScanAndPayPaymentMethod?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType, RequireFields<MutationSetSelectedScanAndPayPaymentMethodArgs, 'scanAndPayPaymentMethodId'>>;
  setShowVqLoyaltyOnboarding?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType, RequireFields<MutationSetShowVqLoyaltyOnboardingArgs, 'showVqLoyaltyOnboarding'>>;
  shareLoyaltyLiftTheLidTimelineEventRolls?: Resolver<Maybe<ResolversTypes['LoyaltyLiftTheLidSharedRolls']>, ParentType, ContextType, RequireFields<MutationShareLoyaltyLiftTheLidTimelineEventRollsArgs, 'quantity'>>;
  signInJwt?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType, RequireFields<MutationSignInJwtArgs, 'input'>>;
  signUp?: Resolver<ResolversTypes['SignUpResult'], ParentType, ContextType, RequireFields<MutationSignUpArgs, 'input'>>;
  updateFavorite?: Resolver<ResolversTypes['Favorite'], ParentType, ContextType, RequireFields<MutationUpdateFavoriteArgs, 'favoriteId' | 'input'>>;
  /**
   * Returns a Guest, by the mapping of User. An object built like the schema's User isn't what
   * UserResolvers expects next.
   */
  updateMe?: Resolver<ResolversTypes['User'], ParentType, ContextType, RequireFields<MutationUpdateMeArgs, 'details'>>;
  validateOtp?: Resolver<ResolversTypes['SignInChallenge'], ParentType, ContextType, RequireFields<MutationValidateOtpArgs, 'input'>>;
  validateSignInLink?: Resolver<ResolversTypes['SignInChallenge'], ParentType, ContextType, RequireFields<MutationValidateSignInLinkArgs, 'input'>>;
  verifyPhoneNumber?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType, RequireFields<MutationVerifyPhoneNumberArgs, 'input'>>;
};

export type NamedAmountResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['NamedAmount'] = ResolversParentTypes['NamedAmount']> = {
  name?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  totalCents?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
};

export type OfferCartEntryResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['OfferCartEntry'] = ResolversParentTypes['OfferCartEntry']> = {
  /**
   * Matches the lineId of CartEntries, so it has to be passed through unchanged.
   */
  lineId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
};

export type OfferVariableResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['OfferVariable'] = ResolversParentTypes['OfferVariable']> = {
  key?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  type?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  /**
   * Has to be text for every type of variable, so a number is turned into a string before it is
   * returned.
   */
  value?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

/**
 * One set of resolvers serves the curbside, delivery, dining room and drive-through hours of a
 * Store. A resolver here can't tell them apart by its parent type, only by what the parent object
 * holds or by info.
 */
export type OperatingHoursResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['OperatingHours'] = ResolversParentTypes['OperatingHours']> = {
  friClose?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  friOpen?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  monClose?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  monOpen?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  satClose?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  satOpen?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  sunClose?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  sunOpen?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  thrClose?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  thrOpen?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  tueClose?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  tueOpen?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  wedClose?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  wedOpen?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

/**
 * Orders that are read, listed, priced, committed or fired all pass through here, so a resolver
 * set in this type changes the answers of all those fields.
 */
export type OrderResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['Order'] = ResolversParentTypes['Order']> = {
  _id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  cart?: Resolver<ResolversTypes['Cart'], ParentType, ContextType>;
  createdAt?: Resolver<ResolversTypes['DateTime'], ParentType, ContextType>;
  /**
   * Null tells the client that the order isn't delivered, so a failed lookup should raise an error
   * and not return null.
   */
  delivery?: Resolver<Maybe<ResolversTypes['Delivery']>, ParentType, ContextType>;
  fireOrderIn?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  fulfillmentDetails?: Resolver<Maybe<ResolversTypes['FulfillmentDetails']>, ParentType, ContextType>;
  loyaltyTransaction?: Resolver<Maybe<ResolversTypes['LoyaltyTransaction']>, ParentType, ContextType>;
  orderNumberFormatted?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  orxOrderId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  status?: Resolver<ResolversTypes['OrxOrderStatus'], ParentType, ContextType>;
  updatedAt?: Resolver<ResolversTypes['DateTime'], ParentType, ContextType>;
};

export type OtpSessionResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['OtpSession'] = ResolversParentTypes['OtpSession']> = {
  sessionId?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

/**
 * Serves new accounts from addCreditAccount and addGiftAccount as well as those listed in
 * UserAccounts.
 */
export type PaymentAccountResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['PaymentAccount'] = ResolversParentTypes['PaymentAccount']> = {
  accountIdentifier?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  chaseProfileId?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  credit?: Resolver<Maybe<ResolversTypes['CreditAccount']>, ParentType, ContextType>;
  fdAccountId?: Resolver<Maybe<ResolversTypes['ID']>, ParentType, ContextType>;
  paypal?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  prepaid?: Resolver<Maybe<ResolversTypes['PrepaidAccount']>, ParentType, ContextType>;
};

export type PhysicalAddressResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['PhysicalAddress'] = ResolversParentTypes['PhysicalAddress']> = {
  address1?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  address2?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  city?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  country?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  postalCode?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  stateProvince?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type PointExpiryResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['PointExpiry'] = ResolversParentTypes['PointExpiry']> = {
  expirationDate?: Resolver<ResolversTypes['DateTime'], ParentType, ContextType>;
  points?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
};

export type PrepaidAccountResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['PrepaidAccount'] = ResolversParentTypes['PrepaidAccount']> = {
  alias?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  cardNumber?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  currentBalance?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  expiryMonth?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  expiryYear?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  /**
   * Gets the same parent as currentBalance, so it can be made from that figure: 1250 cents become
   * 12.50 with the sign of the currency.
   */
  feFormattedCurrentBalance?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  /**
   * The number has to differ with every reading. A value kept on the parent would repeat itself,
   * while a resolver here runs for each request and can make a new one.
   */
  shuffledCardNumber?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type PrepaidBalanceResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['PrepaidBalance'] = ResolversParentTypes['PrepaidBalance']> = {
  currentBalance?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  fdAccountId?: Resolver<Maybe<ResolversTypes['ID']>, ParentType, ContextType>;
};

/**
 * The names in RequireFields are the arguments that are sure to be there, as in MutationResolvers.
 * Whatever isn't listed has to be checked for null and undefined.
 */
export type QueryResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['Query'] = ResolversParentTypes['Query']> = {
  cateringOrder?: Resolver<Maybe<ResolversTypes['Order']>, ParentType, ContextType, RequireFields<QueryCateringOrderArgs, 'storeOrderJwt'>>;
  checkRefundEligibility?: Resolver<ResolversTypes['RefundEligibility'], ParentType, ContextType, RequireFields<QueryCheckRefundEligibilityArgs, 'orxOrderId'>>;
  deliveryQuote?: Resolver<ResolversTypes['DeliveryQuote'], ParentType, ContextType, RequireFields<QueryDeliveryQuoteArgs, 'dropoff' | 'pickup'>>;
  deliveryRestaurant?: Resolver<ResolversTypes['DeliveryRestaurant'], ParentType, ContextType, RequireFields<QueryDeliveryRestaurantArgs, 'dropoff' | 'searchRadius'>>;
  evaluateAllUserOffers?: Resolver<Maybe<ResolversTypes['CouponUserOffersFeedback']>, ParentType, ContextType, RequireFields<QueryEvaluateAllUserOffersArgs, 'redeemedOn'>>;
  /**
   * Neither cart nor orxOrderId is listed, so the resolver has to cope with both missing.
   */
  evaluateUserOffers?: Resolver<Maybe<ResolversTypes['CouponUserOffersFeedback']>, ParentType, ContextType, RequireFields<QueryEvaluateUserOffersArgs, 'couponIds' | 'redeemedOn'>>;
  getLoyaltyCardApplePass?: Resolver<ResolversTypes['ApplePass'], ParentType, ContextType, RequireFields<QueryGetLoyaltyCardApplePassArgs, 'cardId'>>;
  getLoyaltyCardDetails?: Resolver<ResolversTypes['LoyaltyCardDetails'], ParentType, ContextType, RequireFields<QueryGetLoyaltyCardDetailsArgs, 'cardId'>>;
  getLoyaltyCardDetailsKiosk?: Resolver<ResolversTypes['LoyaltyCardDetails'], ParentType, ContextType, RequireFields<QueryGetLoyaltyCardDetailsKioskArgs, 'barcode' | 'operator' | 'restaurantId' | 'terminal' | 'transactionId'>>;
  getLoyaltyCardGooglePass?: Resolver<ResolversTypes['GooglePass'], ParentType, ContextType, RequireFields<QueryGetLoyaltyCardGooglePassArgs, 'cardId'>>;
  getLoyaltyCardTransactions?: Resolver<ResolversTypes['LoyaltyCardTransactions'], ParentType, ContextType, RequireFields<QueryGetLoyaltyCardTransactionsArgs, 'cardId'>>;
  getLoyaltyCards?: Resolver<Array<ResolversTypes['LoyaltyCard']>, ParentType, ContextType>;
  getLoyaltyLiftTheLidPrizesStats?: Resolver<Maybe<ResolversTypes['LoyaltyLiftTheLidPrizesStats']>, ParentType, ContextType>;
  getLoyaltyLiftTheLidTimelineEventSharedRollTokens?: Resolver<Maybe<ResolversTypes['LoyaltyLiftTheLidTimelineEventSharedRollTokenList']>, ParentType, ContextType>;
  /**
   * Partial stands where no argument is required: every key may be absent, as the client may leave
   * them all out.
   */
  getLoyaltyLiftTheLidTimelineEventSummary?: Resolver<Maybe<ResolversTypes['LoyaltyLiftTheLidTimelineEventSummary']>, ParentType, ContextType, Partial<QueryGetLoyaltyLiftTheLidTimelineEventSummaryArgs>>;
  getLoyaltyLiftTheLidTimelineEvents?: Resolver<Maybe<ResolversTypes['LoyaltyLiftTheLidTimelineEventList']>, ParentType, ContextType, Partial<QueryGetLoyaltyLiftTheLidTimelineEventsArgs>>;
  isCouponRedeemable?: Resolver<ResolversTypes['CouponRedemptionEligibility'], ParentType, ContextType, RequireFields<QueryIsCouponRedeemableArgs, 'couponId' | 'redeemedOn'>>;
  kelmShopUrl?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  listCoupons?: Resolver<ResolversTypes['CouponList'], ParentType, ContextType, Partial<QueryListCouponsArgs>>;
  listRecommendationItems?: Resolver<ResolversTypes['Recommendations'], ParentType, ContextType, RequireFields<QueryListRecommendationItemsArgs, 'productDetails' | 'serviceMode' | 'storeId' | 'type'>>;
  listUserCouponTokens?: Resolver<ResolversTypes['CouponTokenList'], ParentType, ContextType>;
  /**
   * Can't answer null. For a visitor the resolver can only raise an error, which sets the data of
   * the whole request to null; a client should ask for it apart from what visitors may see.
   */
  me?: Resolver<ResolversTypes['User'], ParentType, ContextType>;
  order?: Resolver<Maybe<ResolversTypes['Order']>, ParentType, ContextType, RequireFields<QueryOrderArgs, 'orxOrderId'>>;
  restaurant?: Resolver<Maybe<ResolversTypes['Store']>, ParentType, ContextType, Partial<QueryRestaurantArgs>>;
  restaurants?: Resolver<ResolversTypes['RestaurantConnection'], ParentType, ContextType, RequireFields<QueryRestaurantsArgs, 'input'>>;
  signUpComplete?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType, RequireFields<QuerySignUpCompleteArgs, 'email'>>;
  userAccounts?: Resolver<ResolversTypes['UserAccounts'], ParentType, ContextType, RequireFields<QueryUserAccountsArgs, 'feCountryCode'>>;
  userFavorites?: Resolver<Array<ResolversTypes['Favorite']>, ParentType, ContextType>;
  /**
   * Without arguments it has to give a sensible first page, since every key may be absent.
   */
  userOrders?: Resolver<ResolversTypes['UserOrders'], ParentType, ContextType, Partial<QueryUserOrdersArgs>>;
  userPhoneFromBraze?: Resolver<Maybe<ResolversTypes['BrazeUser']>, ParentType, ContextType, RequireFields<QueryUserPhoneFromBrazeArgs, 'brazeId'>>;
};

export type RecommendationsResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['Recommendations'] = ResolversParentTypes['Recommendations']> = {
  recommendationToken?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  recommender?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  results?: Resolver<Array<ResolversTypes['RecommendedItem']>, ParentType, ContextType>;
};

export type RecommendedItemResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['RecommendedItem'] = ResolversParentTypes['RecommendedItem']> = {
  id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
};

export type RefundEligibilityResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['RefundEligibility'] = ResolversParentTypes['RefundEligibility']> = {
  eligible?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  /**
   * Not tied to eligible, so both resolvers have to come to the same verdict from the same parent.
   */
  ineligibilityReason?: Resolver<Maybe<ResolversTypes['RefundIneligibilityReason']>, ParentType, ContextType>;
};

export type RestaurantConnectionResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['RestaurantConnection'] = ResolversParentTypes['RestaurantConnection']> = {
  /**
   * Each store goes on to StoreResolvers, so what those do happens once for each store in the
   * list.
   */
  nodes?: Resolver<Array<ResolversTypes['Store']>, ParentType, ContextType>;
  totalCount?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
};

export type SentGiftResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['SentGift'] = ResolversParentTypes['SentGift']> = {
  remainingPoints?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
};

export type SignInChallengeResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['SignInChallenge'] = ResolversParentTypes['SignInChallenge']> = {
  code?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  email?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  sessionId?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type SignUpResultResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['SignUpResult'] = ResolversParentTypes['SignUpResult']> = {
  jwt?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

/**
 * Runs for each store of an answer. A lookup in one of these is repeated for every store in a list
 * of restaurants.
 */
export type StoreResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['Store'] = ResolversParentTypes['Store']> = {
  _id?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  /**
   * Depends on the moment of asking, so a value that was worked out earlier and kept with the
   * store may be out of date.
   */
  available?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  curbsideHours?: Resolver<Maybe<ResolversTypes['OperatingHours']>, ParentType, ContextType>;
  deliveryHours?: Resolver<Maybe<ResolversTypes['OperatingHours']>, ParentType, ContextType>;
  diningRoomHours?: Resolver<Maybe<ResolversTypes['OperatingHours']>, ParentType, ContextType>;
  driveThruHours?: Resolver<Maybe<ResolversTypes['OperatingHours']>, ParentType, ContextType>;
  hasCatering?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  hasCurbside?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  hasDelivery?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  hasDineIn?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  hasDriveThru?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  hasMobileOrdering?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  hasTakeOut?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  isAvailable?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  /**
   * Depends on who asks and not on the store alone, so it can't be kept in a record that guests
   * share. The context has to tell who the guest is.
   */
  isFavorite?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  latitude?: Resolver<ResolversTypes['Float'], ParentType, ContextType>;
  longitude?: Resolver<ResolversTypes['Float'], ParentType, ContextType>;
  mobileOrderingStatus?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  name?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  number?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  phoneNumber?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  physicalAddress?: Resolver<ResolversTypes['PhysicalAddress'], ParentType, ContextType>;
};

export type StoreAddressResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['StoreAddress'] = ResolversParentTypes['StoreAddress']> = {
  addressLine1?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  addressLine2?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  city?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  country?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  phoneNumber?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  state?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  zip?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
};

export type SupportCaseResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['SupportCase'] = ResolversParentTypes['SupportCase']> = {
  caseId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
};

/**
 * The parent is a Guest, so a field without a resolver is found only if the Guest has a property
 * of that name. Otherwise it is answered as null, and a required one such as cognitoId fails,
 * although the code compiles because every resolver is optional. After a change to Guest or to the
 * schema's User, compare the two by hand.
 */
export type UserResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['User'] = ResolversParentTypes['User']> = {
  cognitoId?: Resolver<ResolversTypes['ID'], ParentType, ContextType>;
  /**
   * Has to build the whole UserDetails from the Guest, as ResolversTypes maps that type to itself.
   */
  details?: Resolver<ResolversTypes['UserDetails'], ParentType, ContextType>;
  /**
   * Runs only when the query selects the field, so the past orders needn't be searched for a
   * client that wants the details alone. Both arguments may be absent, and the resolver then needs
   * a number of its own.
   */
  uniquePurchasedItems?: Resolver<Array<ResolversTypes['CartEntries']>, ParentType, ContextType, Partial<UserUniquePurchasedItemsArgs>>;
  vqLegacyCognitoId?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type UserAccountsResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['UserAccounts'] = ResolversParentTypes['UserAccounts']> = {
  accounts?: Resolver<Array<ResolversTypes['PaymentAccount']>, ParentType, ContextType>;
  /**
   * Should agree with the length of accounts, which is resolved separately from the same parent.
   */
  count?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  paymentProcessor?: Resolver<ResolversTypes['PaymentProcessor'], ParentType, ContextType>;
};

/**
 * The parent is the UserDetails that the details resolver returned, not the Guest. What was left
 * out there can't be fetched from the guest here.
 */
export type UserDetailsResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['UserDetails'] = ResolversParentTypes['UserDetails']> = {
  autoReloadEnabled?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  autoReloadThreshold?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  communicationPreferences?: Resolver<Maybe<Array<ResolversTypes['CommunicationPreference']>>, ParentType, ContextType>;
  defaultAccountIdentifier?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  defaultFdAccountId?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  defaultPaymentAccountId?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  defaultReloadAmt?: Resolver<Maybe<ResolversTypes['Int']>, ParentType, ContextType>;
  defaultScanAndPayAccountIdentifier?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  deliveryAddresses?: Resolver<Maybe<Array<ResolversTypes['DeliveryAddress']>>, ParentType, ContextType>;
  dob?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  email?: Resolver<ResolversTypes['String'], ParentType, ContextType>;
  emailVerified?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  favoriteStores?: Resolver<Maybe<Array<ResolversTypes['FavoriteStore']>>, ParentType, ContextType>;
  isoCountryCode?: Resolver<ResolversTypes['IsoCountryCode'], ParentType, ContextType>;
  loyaltyTier?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  ltldFailedSkillsTestTimestamp?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  ltldPassedSkillsTestTimestamp?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  name?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  phoneNumber?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  phoneVerified?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  promotionalEmails?: Resolver<ResolversTypes['Boolean'], ParentType, ContextType>;
  showVqLoyaltyOnboarding?: Resolver<Maybe<ResolversTypes['Boolean']>, ParentType, ContextType>;
  zipcode?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

export type UserGeoResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['UserGeo'] = ResolversParentTypes['UserGeo']> = {
  city?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  country?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
  state?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

/**
 * The cursor and the orders come from the same parent, so the page has to be cut before these
 * fields are resolved.
 */
export type UserOrdersResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['UserOrders'] = ResolversParentTypes['UserOrders']> = {
  count?: Resolver<ResolversTypes['Int'], ParentType, ContextType>;
  orders?: Resolver<Array<ResolversTypes['Order']>, ParentType, ContextType>;
  resumeAfter?: Resolver<Maybe<ResolversTypes['String']>, ParentType, ContextType>;
};

/**
 * Serves both the driver and the pickup of a Delivery.
 */
export type WaypointResolvers<ContextType = ServerContext, ParentType extends ResolversParentTypes['Waypoint'] = ResolversParentTypes['Waypoint']> = {
  latitude?: Resolver<ResolversTypes['Float'], ParentType, ContextType>;
  longitude?: Resolver<ResolversTypes['Float'], ParentType, ContextType>;
};

/**
 * The map of all resolvers by type name. Every entry is optional, so a forgotten type is no
 * compile error: its fields are then read from the properties of the parent. The context type is
 * passed on to each entry, so all resolvers share one.
 */
export type Resolvers<ContextType = ServerContext> = {
  /**
   * Only types with fields, and the custom scalars, have an entry. Inputs and enums have none, as
   * their values need no field resolvers.
   */
  ApplePass?: ApplePassResolvers<ContextType>;
  BillingAddress?: BillingAddressResolvers<ContextType>;
  BrazeUser?: BrazeUserResolvers<ContextType>;
  Cart?: CartResolvers<ContextType>;
  CartEntries?: CartEntriesResolvers<ContextType>;
  CartPayment?: CartPaymentResolvers<ContextType>;
  CommunicationPreference?: CommunicationPreferenceResolvers<ContextType>;
  Coupon?: CouponResolvers<ContextType>;
  CouponList?: CouponListResolvers<ContextType>;
  CouponRedemptionEligibility?: CouponRedemptionEligibilityResolvers<ContextType>;
  CouponToken?: CouponTokenResolvers<ContextType>;
  CouponTokenList?: CouponTokenListResolvers<ContextType>;
  CouponUserOffersFeedback?: CouponUserOffersFeedbackResolvers<ContextType>;
  CouponUserOffersFeedbackEntry?: CouponUserOffersFeedbackEntryResolvers<ContextType>;
  CouponValidationError?: CouponValidationErrorResolvers<ContextType>;
  Courier?: CourierResolvers<ContextType>;
  CreditAccount?: CreditAccountResolvers<ContextType>;
  /**
   * A scalar takes an instance of GraphQLScalarType and not a set of field resolvers. Without one,
   * a scalar known only from the schema's text passes values through without checking their
   * format.
   */
  DateTime?: GraphQLScalarType;
  Delivery?: DeliveryResolvers<ContextType>;
  DeliveryAddress?: DeliveryAddressResolvers<ContextType>;
  DeliveryQuote?: DeliveryQuoteResolvers<ContextType>;
  DeliveryRestaurant?: DeliveryRestaurantResolvers<ContextType>;
  DeliveryTracking?: DeliveryTrackingResolvers<ContextType>;
  Discount?: DiscountResolvers<ContextType>;
  Dropoff?: DropoffResolvers<ContextType>;
  EncryptionDetails?: EncryptionDetailsResolvers<ContextType>;
  EvaluationFeedback?: EvaluationFeedbackResolvers<ContextType>;
  Favorite?: FavoriteResolvers<ContextType>;
  FavoriteStore?: FavoriteStoreResolvers<ContextType>;
  FulfillmentDetails?: FulfillmentDetailsResolvers<ContextType>;
  GooglePass?: GooglePassResolvers<ContextType>;
  JSON?: GraphQLScalarType;
  LoyaltyCard?: LoyaltyCardResolvers<ContextType>;
  LoyaltyCardDetails?: LoyaltyCardDetailsResolvers<ContextType>;
  LoyaltyCardTransaction?: LoyaltyCardTransactionResolvers<ContextType>;
  LoyaltyCardTransactions?: LoyaltyCardTransactionsResolvers<ContextType>;
  LoyaltyLiftTheLidAcceptedRolls?: LoyaltyLiftTheLidAcceptedRollsResolvers<ContextType>;
  LoyaltyLiftTheLidOfferStatus?: LoyaltyLiftTheLidOfferStatusResolvers<ContextType>;
  LoyaltyLiftTheLidPrize?: LoyaltyLiftTheLidPrizeResolvers<ContextType>;
  LoyaltyLiftTheLidPrizesStats?: LoyaltyLiftTheLidPrizesStatsResolvers<ContextType>;
  LoyaltyLiftTheLidSharedRolls?: LoyaltyLiftTheLidSharedRollsResolvers<ContextType>;
  LoyaltyLiftTheLidTimelineEvent?: LoyaltyLiftTheLidTimelineEventResolvers<ContextType>;
  LoyaltyLiftTheLidTimelineEventList?: LoyaltyLiftTheLidTimelineEventListResolvers<ContextType>;
  LoyaltyLiftTheLidTimelineEventSharedRollTokenEntry?: LoyaltyLiftTheLidTimelineEventSharedRollTokenEntryResolvers<ContextType>;
  LoyaltyLiftTheLidTimelineEventSharedRollTokenList?: LoyaltyLiftTheLidTimelineEventSharedRollTokenListResolvers<ContextType>;
  LoyaltyLiftTheLidTimelineEventSummary?: LoyaltyLiftTheLidTimelineEventSummaryResolvers<ContextType>;
  LoyaltyLiftTheLidTimelineEventSummaryEntry?: LoyaltyLiftTheLidTimelineEventSummaryEntryResolvers<ContextType>;
  LoyaltyTransaction?: LoyaltyTransactionResolvers<ContextType>;
  /**
   * This and Query need a resolver for each field in practice, since a root has no data to read
   * from. Without one, a nullable field answers null and a required one fails when it is asked
   * for.
   */
  Mutation?: MutationResolvers<ContextType>;
  NamedAmount?: NamedAmountResolvers<ContextType>;
  OfferCartEntry?: OfferCartEntryResolvers<ContextType>;
  OfferVariable?: OfferVariableResolvers<ContextType>;
  OperatingHours?: OperatingHoursResolvers<ContextType>;
  Order?: OrderResolvers<ContextType>;
  OtpSession?: OtpSessionResolvers<ContextType>;
  PaymentAccount?: PaymentAccountResolvers<ContextType>;
  PhysicalAddress?: PhysicalAddressResolvers<ContextType>;
  PointExpiry?: PointExpiryResolvers<ContextType>;
  PrepaidAccount?: PrepaidAccountResolvers<ContextType>;
  PrepaidBalance?: PrepaidBalanceResolvers<ContextType>;
  Query?: QueryResolvers<ContextType>;
  Recommendations?: RecommendationsResolvers<ContextType>;
  RecommendedItem?: RecommendedItemResolvers<ContextType>;
  RefundEligibility?: RefundEligibilityResolvers<ContextType>;
  RestaurantConnection?: RestaurantConnectionResolvers<ContextType>;
  SentGift?: SentGiftResolvers<ContextType>;
  SignInChallenge?: SignInChallengeResolvers<ContextType>;
  SignUpResult?: SignUpResultResolvers<ContextType>;
  Store?: StoreResolvers<ContextType>;
  StoreAddress?: StoreAddressResolvers<ContextType>;
  SupportCase?: SupportCaseResolvers<ContextType>;
  /**
   * Has to be filled in for the fields whose names a Guest doesn't share, because its parent isn't
   * the schema's User.
   */
  User?: UserResolvers<ContextType>;
  UserAccounts?: UserAccountsResolvers<ContextType>;
  UserDetails?: UserDetailsResolvers<ContextType>;
  UserGeo?: UserGeoResolvers<ContextType>;
  UserOrders?: UserOrdersResolvers<ContextType>;
  Waypoint?: WaypointResolvers<ContextType>;
};

