/**
 * Describes in TypeScript what the gateway's GraphQL schema accepts and answers, so that
 * operations are checked against it. Object types use the output side of `Scalars` and wrap what
 * may be null in `Maybe`; inputs use the input side and `InputMaybe`. `Query` and `Mutation` are
 * the roots: a field's type is its answer, and its arguments are in a type named after the root
 * and the field, ending in `Args`. Enums exist twice under one name, as an object of values and as
 * the union of those values, and these objects are all that remains at run time.
 */
export type Maybe<T> = T | null;
/**
 * Allows null but not absence; it is the question mark on an input field that lets a caller leave
 * it out. GraphQL tells the two apart: a field left out is not provided, while null is a value
 * that was sent, and a server may treat them differently.
 */
export type InputMaybe<T> = Maybe<T>;
/** All built-in and custom scalars, mapped to their actual values */
export type Scalars = {
  /**
   * GraphQL answers an ID as text even if it looks like a number, so ids are compared as strings:
   * '7' and '07' are two ids.
   */
  ID: { input: string; output: string; }
  String: { input: string; output: string; }
  Boolean: { input: boolean; output: boolean; }
  /**
   * GraphQL's Int is a signed 32-bit whole number, which TypeScript's number doesn't enforce. Both
   * 12.5 and 3000000000 compile here and are refused by the server. For an amount in cents the
   * ceiling is 2147483647, or 21,474,836.47.
   */
  Int: { input: number; output: number; }
  Float: { input: number; output: number; }
  /**
   * Stays text on both sides. Nothing here makes a Date of it, so code that compares or subtracts
   * times has to parse them first.
   */
  DateTime: { input: string; output: string; }
  /**
   * Unknown rather than any, so the compiler makes a reader narrow or cast the value before using
   * it.
   */
  JSON: { input: unknown; output: unknown; }
  /**
   * A scalar of its own in the schema but a plain string in TypeScript. The compiler won't notice
   * a loyalty id passed where another id belongs, or the other way round.
   */
  LoyaltyID: { input: string; output: string; }
};

/**
 * Only `cardType` and `fullName` are required. The ways to supply the card are all optional, so an
 * input with none of them, or with several, compiles too.
 */
export type AddCreditAccountInput = {
  /** The account that the new card replaces. */
  accountToDelete?: InputMaybe<Scalars['String']['input']>;
  /**
   * Once given, it must hold the encrypted card number; its other encrypted parts may be missing.
   * `orbitalCard` is stricter and requires all its fields.
   */
  adyenCard?: InputMaybe<AdyenCardInput>;
  billingAddress?: InputMaybe<BillingAddressInput>;
  cardType: Scalars['String']['input'];
  ccBin?: InputMaybe<Scalars['String']['input']>;
  /**
   * Text, because a number would lose leading zeros: the digits 0042 would turn into 42.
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
 * Only the amount is required, and 2500 stands for 25.00. `fdAccountId` and the two wallet
 * payloads are each optional, so the type doesn't make the caller pick one of them.
 */
export type AddGiftAccountInput = {
  applePayDetails?: InputMaybe<Scalars['JSON']['input']>;
  fdAccountId?: InputMaybe<Scalars['String']['input']>;
  /** In cents. */
  fundValue: Scalars['Int']['input'];
  googlePayDetails?: InputMaybe<Scalars['JSON']['input']>;
};

export type AddPaymentMethodInput = {
  /**
   * Required, yet every field inside it is optional, so an empty object satisfies the compiler.
   */
  billingAddress: MethodBillingAddressInput;
  currency: Scalars['String']['input'];
  /** JSON text: one object, its key the payment processor. */
  paymentMethods: Scalars['String']['input'];
};

/**
 * Adding a method either finishes or stops at a three-domain-secure step. The success carries the
 * stored method; the two others carry a `transactionId`, which `resumeAddPaymentMethod` needs to
 * go on. That mutation answers this union again, so the same branching applies to its result.
 */
export type AddPaymentMethodResult = AddPaymentMethodSuccess | ThreeDsChallenge | ThreeDsFrictionless;

export type AddPaymentMethodSuccess = {
  /**
   * Optional because an answer holds it only if the operation selects it. Its type is a single
   * literal, so testing it narrows a union such as `AddPaymentMethodResult`.
   */
  __typename?: 'AddPaymentMethodSuccess';
  storedPaymentMethod: StoredPaymentMethod;
};

export type AdyenCardInput = {
  encryptedCardNumber: Scalars['String']['input'];
  encryptedExpiryMonth?: InputMaybe<Scalars['String']['input']>;
  encryptedExpiryYear?: InputMaybe<Scalars['String']['input']>;
  encryptedSecurityCode?: InputMaybe<Scalars['String']['input']>;
};

/**
 * No field is required, so the type can't tell a payment by stored account from one by encrypted
 * payload or by token. An empty object compiles as well.
 */
export type AdyenInput = {
  accountIdentifier?: InputMaybe<Scalars['String']['input']>;
  encryptedPayload?: InputMaybe<Scalars['JSON']['input']>;
  paymentToken?: InputMaybe<Scalars['String']['input']>;
  /**
   * Has values for the two phone wallets only, so a payment of another kind can't be named here
   * and leaves the field out.
   */
  paymentType?: InputMaybe<AdyenPaymentType>;
  savePaymentMethod?: InputMaybe<Scalars['Boolean']['input']>;
};

/**
 * `as const` keeps each value a literal. Without it the values would widen to string, and the type
 * built from them below would become plain string and check nothing.
 */
export const AdyenPaymentType = {
  ApplePay: 'APPLE_PAY',
  GooglePay: 'GOOGLE_PAY'
} as const;

/**
 * Can share the object's name because TypeScript keeps types and values apart. It collects the
 * object's values, here 'APPLE_PAY' | 'GOOGLE_PAY', so code may write `AdyenPaymentType.ApplePay`
 * or the bare string.
 */
export type AdyenPaymentType = typeof AdyenPaymentType[keyof typeof AdyenPaymentType];
export type ApplePass = {
  __typename?: 'ApplePass';
  /** Base64. */
  encodedPass: Scalars['String']['output'];
};

/**
 * All fields are optional, unlike those of `AppliedRewardInput`, where the cart id, the reward id
 * and the count are required.
 */
export type AppliedOfferInput = {
  cartId?: InputMaybe<Scalars['String']['input']>;
  id?: InputMaybe<Scalars['ID']['input']>;
  sanityId?: InputMaybe<Scalars['String']['input']>;
  swap?: InputMaybe<OfferSwapInput>;
  type?: InputMaybe<OfferType>;
};

export type AppliedRewardInput = {
  cartId: Scalars['String']['input'];
  rewardId: Scalars['ID']['input'];
  sanityId?: InputMaybe<Scalars['String']['input']>;
  /**
   * Lets one entry stand for several uses of a reward, such as 2. An applied offer has no such
   * count.
   */
  timesApplied: Scalars['Int']['input'];
};

/**
 * Has no country, although `BillingAddressInput` accepts one, so a country that was sent can't be
 * read back through this type.
 */
export type BillingAddress = {
  __typename?: 'BillingAddress';
  locality?: Maybe<Scalars['String']['output']>;
  postalCode?: Maybe<Scalars['String']['output']>;
  region?: Maybe<Scalars['String']['output']>;
  streetAddress?: Maybe<Scalars['String']['output']>;
  unitNumber?: Maybe<Scalars['String']['output']>;
};

export type BillingAddressInput = {
  country?: InputMaybe<Scalars['String']['input']>;
  locality?: InputMaybe<Scalars['String']['input']>;
  postalCode?: InputMaybe<Scalars['String']['input']>;
  region?: InputMaybe<Scalars['String']['input']>;
  streetAddress?: InputMaybe<Scalars['String']['input']>;
  unitNumber?: InputMaybe<Scalars['String']['input']>;
};

export type BrazeUser = {
  __typename?: 'BrazeUser';
  phone?: Maybe<Scalars['String']['output']>;
};

/**
 * `CreditAccount.cardType` is free text and not this enum, so values from there need a mapping
 * before they are compared with these.
 */
export const CardBrand = {
  Amex: 'AMEX',
  DinersClub: 'DINERS_CLUB',
  Discover: 'DISCOVER',
  Jcb: 'JCB',
  Mc: 'MC',
  Visa: 'VISA'
} as const;

export type CardBrand = typeof CardBrand[keyof typeof CardBrand];
/**
 * Groups four values that `CommitOrderInput` also accepts as fields of its own. The two copies are
 * independent, and nothing in the types keeps them equal.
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
   * Holds the top-level lines only. Options and the parts of a combo sit in `children`, so a plain
   * loop over this list misses them.
   */
  cartEntries: Array<CartEntries>;
  /**
   * The entries are told apart by `DiscountType`, which has a value for all discounts beside
   * narrower ones. Adding up the whole list may therefore count the same money twice.
   */
  discounts: Array<Discount>;
  donations: Array<NamedAmount>;
  fees: Array<NamedAmount>;
  /**
   * Can be null, and so can the `cardType` inside it, so a reader has two cases to cover.
   */
  payment?: Maybe<CartPayment>;
  posVendor?: Maybe<Scalars['String']['output']>;
  /** The lines as they can be ordered again. */
  reorderCartEntries: Array<CartEntries>;
  serviceMode: ServiceMode;
  storeAddress: StoreAddress;
  storeId: Scalars['String']['output'];
  subTotalCents: Scalars['Int']['output'];
  taxCents: Scalars['Int']['output'];
  ticketNumber?: Maybe<Scalars['String']['output']>;
  /**
   * Read the total from here instead of adding up the other amounts: the type doesn't say which
   * fees, donations or discounts are already in the subtotal.
   */
  totalCents: Scalars['Int']['output'];
  /** What the store can't sell now. */
  unavailableCartEntries: Array<CartEntries>;
};

/** One line of a cart, or a part of one: its children are what was chosen inside it. */
export type CartEntries = {
  __typename?: 'CartEntries';
  /**
   * Nests without a fixed depth, but GraphQL allows no recursive selection. An operation has to
   * spell out each level it wants, and whatever lies below the last one is silently absent from
   * the answer.
   */
  children: Array<CartEntries>;
  /** JSON text, as the next but one. */
  image?: Maybe<Scalars['String']['output']>;
  isDonation?: Maybe<Scalars['Boolean']['output']>;
  isExtra?: Maybe<Scalars['Boolean']['output']>;
  lineId: Scalars['ID']['output'];
  name: Scalars['String']['output'];
  offerVendorConfigs?: Maybe<Scalars['JSON']['output']>;
  pickerSelections?: Maybe<Scalars['String']['output']>;
  /**
   * A missing price isn't a price of 0. Test for null and not for a falsy value, or an item that
   * costs nothing is taken for one without a price.
   */
  price?: Maybe<Scalars['Int']['output']>;
  productHierarchy?: Maybe<Scalars['JSON']['output']>;
  quantity: Scalars['Int']['output'];
  /** A loyalty reward can pay for it. */
  redeemable?: Maybe<Scalars['Boolean']['output']>;
  /**
   * Refers to the content system's object, so two lines of the same product can share it. Use
   * `lineId` to address a line.
   */
  sanityId: Scalars['ID']['output'];
  type: CartEntryType;
  url?: Maybe<Scalars['String']['output']>;
  vendorConfigs?: Maybe<Scalars['JSON']['output']>;
};

/**
 * Mirrors `CartEntries` for sending lines back, but without `redeemable` and `__typename`. GraphQL
 * refuses unknown input fields, so both have to be removed, at every level of `children`, before
 * an answer is used as input. The name and the children may be left out here, although an answer
 * has them.
 */
export type CartEntryInput = {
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
  quantity: Scalars['Int']['input'];
  sanityId: Scalars['ID']['input'];
  type: CartEntryType;
  url?: InputMaybe<Scalars['String']['input']>;
  vendorConfigs?: InputMaybe<Scalars['JSON']['input']>;
};

/**
 * The wire values are written like 'ItemOption', not in capitals with underscores as those of
 * `ServiceMode` are. Enum values are case-sensitive in GraphQL, so an upper-cased one is refused.
 */
export const CartEntryType = {
  Combo: 'Combo',
  ComboSlot: 'ComboSlot',
  Donation: 'Donation',
  Item: 'Item',
  ItemOption: 'ItemOption',
  ItemOptionModifier: 'ItemOptionModifier',
  OfferCombo: 'OfferCombo',
  OfferDiscount: 'OfferDiscount',
  OfferItem: 'OfferItem'
} as const;

export type CartEntryType = typeof CartEntryType[keyof typeof CartEntryType];
export const CartOfferState = {
  Active: 'ACTIVE',
  Inactive: 'INACTIVE'
} as const;

export type CartOfferState = typeof CartOfferState[keyof typeof CartOfferState];
export type CartPayment = {
  __typename?: 'CartPayment';
  /**
   * Plain text, although `CartPaymentCardType` lists names for such values. A comparison with a
   * misspelled value therefore compiles.
   */
  cardType?: Maybe<Scalars['String']['output']>;
};

export const CartPaymentCardType = {
  ApplePay: 'APPLE_PAY',
  Cash: 'CASH',
  Credit: 'CREDIT',
  GooglePay: 'GOOGLE_PAY'
} as const;

export type CartPaymentCardType = typeof CartPaymentCardType[keyof typeof CartPaymentCardType];
export const Channel = {
  Kiosk: 'KIOSK',
  Mobile: 'MOBILE',
  Web: 'WEB'
} as const;

export type Channel = typeof Channel[keyof typeof Channel];
/**
 * Even the drop-off may be left out here, while `PriceDeliveryInput` requires one.
 */
export type CommitDeliveryInput = {
  dropoff?: InputMaybe<DeliveryWaypointInput>;
  instructions?: InputMaybe<Scalars['String']['input']>;
  pushNotification?: InputMaybe<Scalars['Boolean']['input']>;
  /** Keep the drop-off among the guest's addresses. */
  shouldSave?: InputMaybe<Scalars['Boolean']['input']>;
  tipCents?: InputMaybe<Scalars['Int']['input']>;
};

/**
 * Only `orxOrderId` is required, and it comes from an order that exists already, such as the
 * answer of `priceOrder`. Payment can be given in the card and wallet fields here or nested in
 * `payment`; the compiler doesn't stop a caller from filling in both.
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
   * The input side of `Order.fireOrderIn`, so in seconds: 300 asks for a start five minutes after
   * placing. `fireOrder` can set the delay later.
   */
  fireOrderIn?: InputMaybe<Scalars['Int']['input']>;
  fullName?: InputMaybe<Scalars['String']['input']>;
  googlePayDetails?: InputMaybe<Scalars['JSON']['input']>;
  /**
   * Can carry nothing but a service mode. The lines of the cart aren't sent with a commit.
   */
  order?: InputMaybe<CommittedCartInput>;
  orxOrderId: Scalars['ID']['input'];
  payment?: InputMaybe<OrderPaymentInput>;
  /** Don't refuse it for following an earlier order too soon. */
  skipCoolingPeriod?: InputMaybe<Scalars['Boolean']['input']>;
  storeEmail?: InputMaybe<Scalars['String']['input']>;
  threeDSDetails?: InputMaybe<ThreeDsDetailsInput>;
};

export type CommittedCartInput = {
  serviceMode?: InputMaybe<ServiceMode>;
};

export type CommunicationPreference = {
  __typename?: 'CommunicationPreference';
  id: Scalars['String']['output'];
  /**
   * Text, so don't test it for truth: in JavaScript the string 'false' counts as true.
   */
  value: Scalars['String']['output'];
};

export type CommunicationPreferenceInput = {
  id: Scalars['String']['input'];
  value: Scalars['String']['input'];
};

/**
 * The three values are optional one by one, so a latitude without a longitude compiles.
 */
export type CoordinatesInput = {
  /** In metres. */
  searchRadius?: InputMaybe<Scalars['Float']['input']>;
  userLat?: InputMaybe<Scalars['Float']['input']>;
  userLng?: InputMaybe<Scalars['Float']['input']>;
};

export const CountryCode = {
  Ca: 'CA',
  Gb: 'GB',
  Us: 'US'
} as const;

export type CountryCode = typeof CountryCode[keyof typeof CountryCode];
export type Coupon = {
  __typename?: 'Coupon';
  couponId: Scalars['ID']['output'];
  createdAt: Scalars['DateTime']['output'];
  /**
   * A String in the schema, while `createdAt` and `redeemedOn` are DateTime. Don't take for
   * granted that it is written in the same form as they are.
   */
  expiresOn?: Maybe<Scalars['String']['output']>;
  redeemedOn?: Maybe<Scalars['DateTime']['output']>;
  updatedAt: Scalars['DateTime']['output'];
  userId: Scalars['ID']['output'];
};

export type CouponList = {
  __typename?: 'CouponList';
  count: Scalars['Int']['output'];
  coupons: Array<Coupon>;
  /** The cursor of the next page; none on the last one. */
  resumeAfter?: Maybe<Scalars['String']['output']>;
};

/**
 * `isValid` and `isRedeemable` are two separate answers. Read the one that the question is about,
 * as neither can be derived from the other here.
 */
export type CouponRedemptionEligibility = {
  __typename?: 'CouponRedemptionEligibility';
  /**
   * Nullable twice: the list can be missing, and so can a single entry in it. A loop has to guard
   * both, while `validationErrors` needs a guard for the list only.
   */
  evaluationFeedback?: Maybe<Array<Maybe<EvaluationFeedback>>>;
  isRedeemable: Scalars['Boolean']['output'];
  isValid: Scalars['Boolean']['output'];
  validationErrors?: Maybe<Array<CouponValidationError>>;
};

export type CouponToken = {
  __typename?: 'CouponToken';
  couponId: Scalars['ID']['output'];
  createdAt: Scalars['DateTime']['output'];
  expiresOn?: Maybe<Scalars['String']['output']>;
  /**
   * `activateLoyaltyOffer` takes a token id and `redeemCoupon` a coupon id. Both are strings to
   * the compiler, so passing one for the other compiles.
   */
  tokenId: Scalars['String']['output'];
};

export type CouponTokenList = {
  __typename?: 'CouponTokenList';
  count: Scalars['Int']['output'];
  tokens: Array<CouponToken>;
};

export type CouponUserOffersFeedback = {
  __typename?: 'CouponUserOffersFeedback';
  /**
   * Both the list and its entries can be null, so skip empty entries as well as a missing list.
   */
  offersFeedback?: Maybe<Array<Maybe<CouponUserOffersFeedbackEntry>>>;
};

export type CouponUserOffersFeedbackEntry = {
  __typename?: 'CouponUserOffersFeedbackEntry';
  /** The line of the order that the offer applies to. */
  cartEntry?: Maybe<OfferCartEntry>;
  couponId: Scalars['ID']['output'];
  /** The offer's document in every language, as JSON text. */
  offerDetails?: Maybe<Scalars['String']['output']>;
  offerState?: Maybe<CartOfferState>;
  /**
   * A list of key and value pairs, not a map, so a variable is found by searching for its `key`.
   */
  offerVariables?: Maybe<Array<OfferVariable>>;
  rank?: Maybe<Scalars['Int']['output']>;
  /**
   * Never null, so each offer in the list brings its own verdict. Being listed doesn't mean that
   * it can be redeemed.
   */
  redemptionEligibility: CouponRedemptionEligibility;
  /**
   * Missing when a visitor asks, since a visitor holds no tokens. There is then nothing to pass to
   * `activateLoyaltyOffer`.
   */
  tokenId?: Maybe<Scalars['String']['output']>;
};

export type CouponValidationError = {
  __typename?: 'CouponValidationError';
  code: Scalars['String']['output'];
  message?: Maybe<Scalars['String']['output']>;
  ruleSetType?: Maybe<Scalars['String']['output']>;
};

export type Courier = {
  __typename?: 'Courier';
  name?: Maybe<Scalars['String']['output']>;
  phoneNumber?: Maybe<Scalars['String']['output']>;
};

/**
 * E-mail address and phone number are both optional, so an input that names no account compiles.
 * Keep the `sessionId` of the answer: `ValidateOtpInput` requires it together with the code.
 */
export type CreateOtpInput = {
  email?: InputMaybe<Scalars['String']['input']>;
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
  platform?: InputMaybe<Platform>;
  stage?: InputMaybe<Scalars['String']['input']>;
};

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

export type DefaultPaymentMethod = {
  __typename?: 'DefaultPaymentMethod';
  /**
   * Can be null even after an update, so code that shows the default needs a case for having none.
   */
  defaultPaymentMethodId?: Maybe<Scalars['ID']['output']>;
};

/**
 * Offers two optional ways to name the account, so an empty input compiles.
 * `StoredPaymentMethodInput` is stricter and requires its id.
 */
export type DeleteAccountInput = {
  accountIdentifier?: InputMaybe<Scalars['String']['input']>;
  fdAccountId?: InputMaybe<Scalars['String']['input']>;
};

export type DeletePaymentMethodResult = {
  __typename?: 'DeletePaymentMethodResult';
  success: Scalars['Boolean']['output'];
};

/** All amounts are in cents. */
export type Delivery = {
  __typename?: 'Delivery';
  /**
   * One of the parts that are listed beside `feeCents`. That field covers everything charged
   * already, so adding a part to it would count the part twice.
   */
  baseDeliveryFeeCents: Scalars['Int']['output'];
  /** From when one is assigned. */
  courier?: Maybe<Courier>;
  deliverySurchargeFeeCents: Scalars['Int']['output'];
  /**
   * A position only. The person's name and phone number are in `courier`.
   */
  driver?: Maybe<Waypoint>;
  dropoff: Dropoff;
  /** Everything charged for the delivery, before its discount. */
  feeCents: Scalars['Int']['output'];
  /**
   * `feeCents` doesn't have this taken off yet: a fee of 499 with a discount of 200 leaves 299.
   */
  feeDiscountCents: Scalars['Int']['output'];
  geographicalFeeCents: Scalars['Int']['output'];
  instructions?: Maybe<Scalars['String']['output']>;
  pickup: Waypoint;
  quotedFeeCents: Scalars['Int']['output'];
  serviceFeeCents: Scalars['Int']['output'];
  smallCartFeeCents: Scalars['Int']['output'];
  status: DeliveryStatus;
  tipCents: Scalars['Int']['output'];
  tracking?: Maybe<DeliveryTracking>;
};

/**
 * Has the same fields as `DeliveryWaypointInput`, so a saved address can be sent as a drop-off
 * once `__typename` is removed.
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

export type DeliveryQuote = {
  __typename?: 'DeliveryQuote';
  /**
   * May be null, unlike the field of this name in `Delivery`. A missing surcharge isn't a
   * surcharge of 0, so look at `status` before showing an amount.
   */
  deliverySurchargeFeeCents?: Maybe<Scalars['Int']['output']>;
  status: DeliveryStatus;
};

export type DeliveryRestaurant = {
  __typename?: 'DeliveryRestaurant';
  /**
   * May be null while `storeStatus` is always there, so branch on the status and still guard the
   * store.
   */
  restaurant?: Maybe<Store>;
  storeStatus: DeliveryStoreStatus;
};

/**
 * One enum covers the quote, the order and the driver, told apart by prefix. `DeliveryQuote` and
 * `Delivery` share it, so the compiler accepts a driver state in code that handles quotes. The
 * values are in alphabetical order, which isn't the order in which a delivery passes through them.
 */
export const DeliveryStatus = {
  DriverAssigned: 'DRIVER_ASSIGNED',
  DriverAtCustomer: 'DRIVER_AT_CUSTOMER',
  DriverAtStore: 'DRIVER_AT_STORE',
  DriverStarting: 'DRIVER_STARTING',
  DriverUnassigned: 'DRIVER_UNASSIGNED',
  OrderAbandoned: 'ORDER_ABANDONED',
  OrderCancelled: 'ORDER_CANCELLED',
  OrderCreated: 'ORDER_CREATED',
  OrderDroppedOff: 'ORDER_DROPPED_OFF',
  OrderError: 'ORDER_ERROR',
  OrderPickedUp: 'ORDER_PICKED_UP',
  OrderTimeout: 'ORDER_TIMEOUT',
  QuoteError: 'QUOTE_ERROR',
  QuoteRequested: 'QUOTE_REQUESTED',
  QuoteSuccessful: 'QUOTE_SUCCESSFUL',
  QuoteUnavailable: 'QUOTE_UNAVAILABLE'
} as const;

export type DeliveryStatus = typeof DeliveryStatus[keyof typeof DeliveryStatus];
export const DeliveryStoreStatus = {
  Closed: 'CLOSED',
  NoDelivery: 'NO_DELIVERY',
  Open: 'OPEN'
} as const;

export type DeliveryStoreStatus = typeof DeliveryStoreStatus[keyof typeof DeliveryStoreStatus];
/** What the courier company knows the delivery by. */
export type DeliveryTracking = {
  __typename?: 'DeliveryTracking';
  orderUuid: Scalars['String']['output'];
  shareUuid: Scalars['String']['output'];
};

/**
 * No field is required. An argument of this type can be mandatory and still be an empty object, so
 * the compiler can't tell a usable address from none.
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
   * An amount in cents, by the rule on `Cart`, and not a percentage.
   */
  value: Scalars['Int']['output'];
};

export const DiscountType = {
  AllDiscounts: 'ALL_DISCOUNTS',
  ComboAndOfferDiscounts: 'COMBO_AND_OFFER_DISCOUNTS',
  RewardsDiscounts: 'REWARDS_DISCOUNTS'
} as const;

export type DiscountType = typeof DiscountType[keyof typeof DiscountType];
/**
 * Has no `country`, `route` or `streetNumber`, so the address of a delivery can't be turned back
 * into a complete `DeliveryWaypointInput`.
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
   * A duration and not a moment: 3600 means an hour. Code that keeps the key has to note when the
   * answer came, or it can't tell when to ask for a new one.
   */
  fdPublicKeyExpiresInSeconds: Scalars['Int']['output'];
};

/** The id is that of the content system's object; for a modifier, its key. */
export type Entity = MenuEntityWithHours & {
  __typename?: 'Entity';
  calories?: Maybe<EntityCalories>;
  hours?: Maybe<EntityHours>;
  id: Scalars['ID']['output'];
  isAvailable: Scalars['Boolean']['output'];
  price?: Maybe<EntityPrice>;
};

/**
 * Each value can be null by itself, so a range can be shown only after checking both `min` and
 * `max`. A 0 is a real value here and differs from null.
 */
export type EntityCalories = {
  __typename?: 'EntityCalories';
  default?: Maybe<Scalars['Int']['output']>;
  max?: Maybe<Scalars['Int']['output']>;
  min?: Maybe<Scalars['Int']['output']>;
};

/** Times of day, HH:mm. */
export type EntityHours = {
  __typename?: 'EntityHours';
  /**
   * Padded texts of this form sort like the times they stand for: '09:30' comes before '10:00'.
   * That holds within one day only, as they carry neither a date nor a time zone.
   */
  end: Scalars['String']['output'];
  start: Scalars['String']['output'];
};

/** In cents. */
export type EntityPrice = {
  __typename?: 'EntityPrice';
  default?: Maybe<Scalars['Int']['output']>;
  max?: Maybe<Scalars['Int']['output']>;
  min?: Maybe<Scalars['Int']['output']>;
  /** Where the price differs inside another object, by that object's id. */
  overrides?: Maybe<Array<PriceOverride>>;
};

/** The verdict on one rule. */
export type EvaluationFeedback = {
  __typename?: 'EvaluationFeedback';
  code: Scalars['String']['output'];
  condition: Scalars['Boolean']['output'];
  message?: Maybe<Scalars['String']['output']>;
  /**
   * A number of seconds ages, unlike a moment: one that was read a minute ago is 60 too high. A
   * screen that stays open has to count down or ask again.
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
 * Serves both creating and updating. The entries and the name are required either way, so an
 * update sends the whole favourite and not just what changed.
 */
export type FavoriteInput = {
  entries: Array<CartEntryInput>;
  name: Scalars['String']['input'];
  ref?: InputMaybe<Scalars['String']['input']>;
};

export type FavoriteStore = {
  __typename?: 'FavoriteStore';
  storeId: Scalars['String']['output'];
  storeNumber: Scalars['String']['output'];
};

/**
 * Takes the id and the number together, both required. Nothing in the type checks that they belong
 * to the same store.
 */
export type FavoriteStoreInput = {
  storeId: Scalars['String']['input'];
  storeNumber: Scalars['String']['input'];
};

export const FilterRestaurantType = {
  Favorite: 'FAVORITE',
  Nearby: 'NEARBY',
  Recent: 'RECENT'
} as const;

export type FilterRestaurantType = typeof FilterRestaurantType[keyof typeof FilterRestaurantType];
export type FirstDataInput = {
  accountIdentifier?: InputMaybe<Scalars['String']['input']>;
  fdAccessToken?: InputMaybe<Scalars['String']['input']>;
  fdNonce?: InputMaybe<Scalars['String']['input']>;
};

export const FrontendIntegration = {
  ChaseOrbital: 'CHASE_ORBITAL',
  Firstdata: 'FIRSTDATA',
  Worldpay: 'WORLDPAY'
} as const;

export type FrontendIntegration = typeof FrontendIntegration[keyof typeof FrontendIntegration];
export type FulfillmentDetails = {
  __typename?: 'FulfillmentDetails';
  pickupPin?: Maybe<Scalars['String']['output']>;
  pickupQrCode?: Maybe<Scalars['String']['output']>;
};

/**
 * Holds a token, where `ApplePass` holds an encoded file, so the two passes need different
 * handling after the fetch.
 */
export type GooglePass = {
  __typename?: 'GooglePass';
  jwt: Scalars['String']['output'];
};

/**
 * Three-letter codes, where `CountryCode` has two-letter ones. The compiler refuses one for the
 * other, so a conversion needs a table: 'GB' becomes 'GBR', and 'CA' becomes 'CAN'.
 */
export const IsoCountryCode = {
  Can: 'CAN',
  Gbr: 'GBR',
  Usa: 'USA'
} as const;

export type IsoCountryCode = typeof IsoCountryCode[keyof typeof IsoCountryCode];
/**
 * Languages without a region, in lower case. A browser's tag such as 'en-US' has to be cut down to
 * 'en' before it fits.
 */
export const Locale = {
  De: 'de',
  En: 'en',
  Fr: 'fr',
  It: 'it'
} as const;

export type Locale = typeof Locale[keyof typeof Locale];
/**
 * One shape for offers and rewards, with `type` telling which. `PriceOrderInput` takes them as two
 * separate lists instead.
 */
export type LoyaltyAppliedIncentiveInput = {
  id: Scalars['LoyaltyID']['input'];
  lineId?: InputMaybe<Scalars['String']['input']>;
  swap?: InputMaybe<LoyaltySwapInput>;
  type: PromotionType;
};

/**
 * A GraphQL interface that holds only the discriminator, so `value` has to be read through a
 * fragment on each implementing type. It is text in one and an object in the other, and GraphQL
 * refuses such a clash under one response name, so an operation that selects both needs an alias
 * for at least one.
 */
export type LoyaltyBenefit = {
  type: LoyaltyBenefitType;
};

export type LoyaltyBenefitReference = LoyaltyBenefit & {
  __typename?: 'LoyaltyBenefitReference';
  type: LoyaltyBenefitType;
  value?: Maybe<Scalars['String']['output']>;
};

export type LoyaltyBenefitSwap = LoyaltyBenefit & {
  __typename?: 'LoyaltyBenefitSwap';
  type: LoyaltyBenefitType;
  value?: Maybe<LoyaltySwap>;
};

export const LoyaltyBenefitType = {
  Reference: 'REFERENCE',
  Swap: 'SWAP'
} as const;

export type LoyaltyBenefitType = typeof LoyaltyBenefitType[keyof typeof LoyaltyBenefitType];
export type LoyaltyCard = {
  __typename?: 'LoyaltyCard';
  barcode: Scalars['String']['output'];
  cardId: Scalars['ID']['output'];
  donationUpcharge: Scalars['Boolean']['output'];
  points: Scalars['Int']['output'];
  scanAndPay: Scalars['Boolean']['output'];
};

/**
 * Contains the barcode but no card id, so a caller who needs the id has to keep the one it asked
 * with.
 */
export type LoyaltyCardDetails = {
  __typename?: 'LoyaltyCardDetails';
  availableRedemptions: Scalars['Int']['output'];
  barcode: Scalars['String']['output'];
  canEarnVisit: Scalars['Boolean']['output'];
  canRedeemReward: Scalars['Boolean']['output'];
  cardType: Scalars['String']['output'];
  discountActiveUntil?: Maybe<Scalars['DateTime']['output']>;
  donationUpcharge: Scalars['Boolean']['output'];
  numberOfTransactionsInTimePeriod: Scalars['Int']['output'];
  numberOfTransactionsMadeTowardsNextReward: Scalars['Int']['output'];
  numberOfTransactionsNeeded: Scalars['Int']['output'];
  periodEndTimestamp?: Maybe<Scalars['DateTime']['output']>;
  periodStartTimestamp?: Maybe<Scalars['DateTime']['output']>;
  pointExpiry: Array<PointExpiry>;
  points: Scalars['Int']['output'];
  scanAndPay: Scalars['Boolean']['output'];
};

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
 * Returns neither a cursor nor a total, so the answer doesn't say whether there is another page.
 */
export type LoyaltyCardTransactions = {
  __typename?: 'LoyaltyCardTransactions';
  transactions: Array<LoyaltyCardTransaction>;
};

export type LoyaltyCartDiscountInput = {
  type: LoyaltyCartDiscountType;
  /**
   * A Float, where amounts such as `Cart.totalCents` are Int. Read it together with `type`, and
   * don't feed it into sums of cents without converting it.
   */
  value: Scalars['Float']['input'];
};

export const LoyaltyCartDiscountType = {
  Amount: 'AMOUNT',
  Percentage: 'PERCENTAGE'
} as const;

export type LoyaltyCartDiscountType = typeof LoyaltyCartDiscountType[keyof typeof LoyaltyCartDiscountType];
export type LoyaltyCartEntryInput = {
  children?: InputMaybe<Array<LoyaltyCartEntryInput>>;
  lineId: Scalars['String']['input'];
  /**
   * Required, although the price of a cart line may be null, so a conversion from `CartEntries`
   * has to decide what such a line gets.
   */
  price: Scalars['Int']['input'];
  quantity: Scalars['Int']['input'];
  sanityId: Scalars['String']['input'];
};

export type LoyaltyCartRequirement = {
  __typename?: 'LoyaltyCartRequirement';
  id: Scalars['String']['output'];
  quantity: Scalars['Int']['output'];
};

/**
 * Unrelated to `Channel` in spite of the similar name: the two enums have no value in common.
 */
export const LoyaltyChannel = {
  App: 'APP',
  Orderless: 'ORDERLESS',
  Support: 'SUPPORT'
} as const;

export type LoyaltyChannel = typeof LoyaltyChannel[keyof typeof LoyaltyChannel];
export type LoyaltyEvaluationResult = {
  __typename?: 'LoyaltyEvaluationResult';
  code: Scalars['String']['output'];
  /**
   * Both this and `targetValue` are arbitrary JSON, so narrow them to the same type before
   * comparing. As text '10' sorts before '9'.
   */
  currentValue?: Maybe<Scalars['JSON']['output']>;
  message?: Maybe<Scalars['String']['output']>;
  ruleId?: Maybe<Scalars['String']['output']>;
  targetValue?: Maybe<Scalars['JSON']['output']>;
};

export type LoyaltyInRestaurantIncentiveInput = {
  description?: InputMaybe<Scalars['String']['input']>;
  discount?: InputMaybe<LoyaltyCartDiscountInput>;
  id: Scalars['ID']['input'];
  /**
   * The list may be left out, but it can't be typed any closer: its entries are unknown, and a
   * wrong one shows only on the server.
   */
  incentiveVendorConfigs?: InputMaybe<Array<Scalars['JSON']['input']>>;
  name?: InputMaybe<Scalars['String']['input']>;
  offerCode?: InputMaybe<Scalars['String']['input']>;
  type: LoyaltyInRestaurantIncentiveType;
};

export const LoyaltyInRestaurantIncentiveType = {
  LegacyOffer: 'LEGACY_OFFER',
  Offer: 'OFFER',
  Reward: 'REWARD'
} as const;

export type LoyaltyInRestaurantIncentiveType = typeof LoyaltyInRestaurantIncentiveType[keyof typeof LoyaltyInRestaurantIncentiveType];
export type LoyaltyInRestaurantOrderLineItem = {
  /**
   * Required, and there is just one per line, so a product that is ordered without an incentive
   * has no place in this type.
   */
  incentive: LoyaltyInRestaurantIncentiveInput;
  productId: Scalars['ID']['input'];
  quantity: Scalars['Int']['input'];
  referenceId: Scalars['ID']['input'];
  vendorConfigs?: InputMaybe<Scalars['JSON']['input']>;
};

export type LoyaltyLiftTheLidAcceptedRolls = {
  __typename?: 'LoyaltyLiftTheLidAcceptedRolls';
  count?: Maybe<Scalars['Int']['output']>;
};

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

export type LoyaltyLiftTheLidSharedRolls = {
  __typename?: 'LoyaltyLiftTheLidSharedRolls';
  /**
   * `acceptLoyaltyLiftTheLidTimelineEventSharedRolls` takes such a token as `sharedRollsToken`. It
   * can be null, so check it before building a link.
   */
  token?: Maybe<Scalars['String']['output']>;
};

export type LoyaltyLiftTheLidTimelineEvent = {
  __typename?: 'LoyaltyLiftTheLidTimelineEvent';
  createdAt: Scalars['String']['output'];
  eventId: Scalars['String']['output'];
  offerStatus?: Maybe<LoyaltyLiftTheLidOfferStatus>;
  prizeId?: Maybe<Scalars['String']['output']>;
  redemptionCode?: Maybe<Scalars['String']['output']>;
  /**
   * The mutations that reveal a roll and claim a prize take an argument of this name. The event id
   * and the timeline id are strings too, so the compiler won't notice if one of them is passed
   * instead.
   */
  referenceId: Scalars['String']['output'];
  timelineId: Scalars['String']['output'];
  /** roll, shared, ballot, claim (won, not yet claimed), claimed, or prize (among the guest's offers). */
  type: Scalars['String']['output'];
};

export type LoyaltyLiftTheLidTimelineEventList = {
  __typename?: 'LoyaltyLiftTheLidTimelineEventList';
  count: Scalars['Int']['output'];
  events: Array<LoyaltyLiftTheLidTimelineEvent>;
  /**
   * Works as a cursor: pass it back as the argument of the same name to get what follows.
   */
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
 * Comes in lists of pairs, so a value is found by searching for its key. Nothing here promises
 * that a key is there, that it occurs once or that it has a value.
 */
export type LoyaltyMetadata = {
  __typename?: 'LoyaltyMetadata';
  key: Scalars['String']['output'];
  value?: Maybe<Scalars['String']['output']>;
};

export type LoyaltyOffer = {
  __typename?: 'LoyaltyOffer';
  /**
   * Typed by the interface, so only `type` can be read until the entry is narrowed to a reference
   * or a swap.
   */
  benefits?: Maybe<Array<LoyaltyBenefit>>;
  configId?: Maybe<Scalars['String']['output']>;
  /** Why it doesn't apply to the order that was asked about. */
  errors?: Maybe<Array<LoyaltyEvaluationResult>>;
  id: Scalars['LoyaltyID']['output'];
  isStackable: Scalars['Boolean']['output'];
  loyaltyId?: Maybe<Scalars['LoyaltyID']['output']>;
  metadata?: Maybe<Array<LoyaltyMetadata>>;
  redemptionType: OfferRedemptionType;
  sanityId?: Maybe<Scalars['String']['output']>;
  serviceModes?: Maybe<Array<LoyaltyServiceMode>>;
  templateId?: Maybe<Scalars['String']['output']>;
  type: LoyaltyOfferType;
};

export const LoyaltyOfferType = {
  Global: 'GLOBAL',
  Personalized: 'PERSONALIZED'
} as const;

export type LoyaltyOfferType = typeof LoyaltyOfferType[keyof typeof LoyaltyOfferType];
/** What isn't said about the order isn't held against an offer. */
export type LoyaltyOffersInput = {
  appliedIncentives?: InputMaybe<Array<LoyaltyAppliedIncentiveInput>>;
  cartEntries?: InputMaybe<Array<LoyaltyCartEntryInput>>;
  ids?: InputMaybe<Array<Scalars['LoyaltyID']['input']>>;
  isTransactionCreation?: InputMaybe<Scalars['Boolean']['input']>;
  /**
   * Bears on `LoyaltyOffer.errors`: an offer that is left out as invalid can't say why it doesn't
   * apply. Don't omit them on a screen that explains the reasons.
   */
  omitInvalids?: InputMaybe<Scalars['Boolean']['input']>;
  paymentMethod?: InputMaybe<Scalars['String']['input']>;
  serviceMode?: InputMaybe<LoyaltyServiceMode>;
  storeId?: InputMaybe<Scalars['String']['input']>;
  /** In cents, before offers. */
  subtotalAmount?: InputMaybe<Scalars['Int']['input']>;
};

export type LoyaltyOrderSelection = {
  __typename?: 'LoyaltyOrderSelection';
  expiry: Scalars['DateTime']['output'];
  /**
   * The `orderSelectionByType` query asks for this under the alias `_id`, so its result has no
   * field of this name.
   */
  loyaltyId: Scalars['LoyaltyID']['output'];
  status: OrderSelectionStatus;
};

/**
 * What creating a selection answers. `loyaltyOrderSelectionByType` takes the `key` back, along
 * with its `ostType`; the end of validity is called `expirationTime` here but `expiry` on the
 * selection itself.
 */
export type LoyaltyOrderSelectionKey = {
  __typename?: 'LoyaltyOrderSelectionKey';
  expirationTime: Scalars['DateTime']['output'];
  key: Scalars['String']['output'];
};

export const LoyaltyOstType = {
  /** The guest's lasting loyalty identifier. */
  LoyaltyId: 'LOYALTY_ID',
  /** A one-time short code. */
  Otp: 'OTP'
} as const;

export type LoyaltyOstType = typeof LoyaltyOstType[keyof typeof LoyaltyOstType];
export type LoyaltyPayment = {
  __typename?: 'LoyaltyPayment';
  /** In cents. */
  amount: Scalars['Int']['output'];
};

export type LoyaltyPromotion = {
  __typename?: 'LoyaltyPromotion';
  id: Scalars['LoyaltyID']['output'];
  sanityId?: Maybe<Scalars['String']['output']>;
};

export type LoyaltyQuest = {
  __typename?: 'LoyaltyQuest';
  bonusPoints?: Maybe<Scalars['Int']['output']>;
  endDate?: Maybe<Scalars['String']['output']>;
  id: Scalars['LoyaltyID']['output'];
  incentiveType?: Maybe<Scalars['String']['output']>;
  /**
   * Kept apart from `status`, so the type allows a quest that isn't completed now to carry an
   * earlier completion.
   */
  lastCompletion?: Maybe<LoyaltyQuestCompletion>;
  sanityId?: Maybe<Scalars['String']['output']>;
  startDate?: Maybe<Scalars['String']['output']>;
  status: LoyaltyQuestStatus;
  /**
   * Each step has a status from the same enum as the quest, so progress can be counted: two of
   * three steps at COMPLETED is 2 of 3. The list can be null, which isn't the same as a quest with
   * no steps left.
   */
  steps?: Maybe<Array<LoyaltyQuestStep>>;
};

export type LoyaltyQuestCompletion = {
  __typename?: 'LoyaltyQuestCompletion';
  benefitId?: Maybe<Scalars['String']['output']>;
  completedAt: Scalars['DateTime']['output'];
  redeemed: Scalars['Boolean']['output'];
};

export const LoyaltyQuestStatus = {
  Completed: 'COMPLETED',
  InProgress: 'IN_PROGRESS',
  NotStarted: 'NOT_STARTED'
} as const;

export type LoyaltyQuestStatus = typeof LoyaltyQuestStatus[keyof typeof LoyaltyQuestStatus];
export type LoyaltyQuestStep = {
  __typename?: 'LoyaltyQuestStep';
  cartRequirements?: Maybe<Array<LoyaltyCartRequirement>>;
  id: Scalars['String']['output'];
  status: LoyaltyQuestStatus;
};

export type LoyaltyReferenceId = {
  __typename?: 'LoyaltyReferenceId';
  id: Scalars['String']['output'];
  type: Scalars['String']['output'];
};

export type LoyaltyReward = {
  __typename?: 'LoyaltyReward';
  id: Scalars['LoyaltyID']['output'];
  limitPerOrder?: Maybe<Scalars['Int']['output']>;
  /** The guest has too few points. */
  locked: Scalars['Boolean']['output'];
  name?: Maybe<Scalars['String']['output']>;
  pointCost: Scalars['Int']['output'];
  redemptionPercentage?: Maybe<Scalars['Float']['output']>;
  /**
   * May be null, so use `locked`, which is always there, to decide whether a reward can be
   * offered, and this one only for the wording.
   */
  remainingPointsNeededForRedemption?: Maybe<Scalars['Int']['output']>;
  rewardBenefitId: Scalars['String']['output'];
  sanityId?: Maybe<Scalars['String']['output']>;
  type: LoyaltyRewardType;
};

export const LoyaltyRewardType = {
  Global: 'GLOBAL',
  Personalized: 'PERSONALIZED'
} as const;

export type LoyaltyRewardType = typeof LoyaltyRewardType[keyof typeof LoyaltyRewardType];
/**
 * Filters `LoyaltyUser.rewards`. The root field `loyaltyRewardsV2` takes a loyalty id and no
 * filter.
 */
export type LoyaltyRewardsInput = {
  ignorePointBalance?: InputMaybe<Scalars['Boolean']['input']>;
  serviceMode?: InputMaybe<LoyaltyServiceMode>;
  storeId?: InputMaybe<Scalars['String']['input']>;
};

export type LoyaltySecondaryIdentifier = {
  __typename?: 'LoyaltySecondaryIdentifier';
  identifier: Scalars['String']['output'];
  identifierType: LoyaltySecondaryIdentifierType;
};

/**
 * Has a single value, so `identifierType` tells nothing apart by itself. Testing for it still
 * keeps code right if a second kind is added.
 */
export const LoyaltySecondaryIdentifierType = {
  Loyalty12Digitswipecard: 'LOYALTY12DIGITSWIPECARD'
} as const;

export type LoyaltySecondaryIdentifierType = typeof LoyaltySecondaryIdentifierType[keyof typeof LoyaltySecondaryIdentifierType];
/**
 * Has the same values as `ServiceMode`, so TypeScript lets either type stand for the other.
 * GraphQL treats them as two enums: a variable declared with one is refused where an argument
 * wants the other.
 */
export const LoyaltyServiceMode = {
  CateringDelivery: 'CATERING_DELIVERY',
  CateringPickup: 'CATERING_PICKUP',
  Curbside: 'CURBSIDE',
  Delivery: 'DELIVERY',
  DriveThru: 'DRIVE_THRU',
  EatIn: 'EAT_IN',
  Takeout: 'TAKEOUT'
} as const;

export type LoyaltyServiceMode = typeof LoyaltyServiceMode[keyof typeof LoyaltyServiceMode];
export type LoyaltySwap = {
  __typename?: 'LoyaltySwap';
  from: Scalars['String']['output'];
  to: Scalars['String']['output'];
  type?: Maybe<Scalars['String']['output']>;
};

export type LoyaltySwapInput = {
  /**
   * Required, as is `to`. The swap of an applied offer, `OfferSwapInput`, leaves both optional.
   */
  from: Scalars['String']['input'];
  lineId?: InputMaybe<Scalars['String']['input']>;
  to: Scalars['String']['input'];
  type?: InputMaybe<Scalars['String']['input']>;
};

export type LoyaltyTransaction = {
  __typename?: 'LoyaltyTransaction';
  bonusPointsEarned: Scalars['Int']['output'];
  pointsEarned: Scalars['Int']['output'];
  rewardsUsed: Scalars['Int']['output'];
};

export type LoyaltyTransactionDetails = {
  __typename?: 'LoyaltyTransactionDetails';
  payments?: Maybe<Array<LoyaltyPayment>>;
};

export const LoyaltyTransactionStatus = {
  Claimed: 'CLAIMED',
  Pending: 'PENDING'
} as const;

export type LoyaltyTransactionStatus = typeof LoyaltyTransactionStatus[keyof typeof LoyaltyTransactionStatus];
/**
 * Doesn't extend `LoyaltyTransaction`: that one counts `rewardsUsed`, while this one has only a
 * `hasRewards` flag but adds the channel and the points spent. `Order` carries the former and
 * `LoyaltyUser.transactions` this one.
 */
export type LoyaltyTransactionV2 = {
  __typename?: 'LoyaltyTransactionV2';
  additionalReferenceIds?: Maybe<Array<LoyaltyReferenceId>>;
  bonusPointsEarned: Scalars['Int']['output'];
  channel: LoyaltyChannel;
  createdAt: Scalars['DateTime']['output'];
  hasRewards: Scalars['Boolean']['output'];
  pointsDeducted: Scalars['Int']['output'];
  pointsEarned: Scalars['Int']['output'];
  pointsUsed: Scalars['Int']['output'];
  transactionDetails?: Maybe<LoyaltyTransactionDetails>;
};

/**
 * The two lists work in opposite directions: channels named here are left out, while statuses
 * named here are the ones wanted.
 */
export type LoyaltyTransactionsInput = {
  excludedChannels?: InputMaybe<Array<LoyaltyChannel>>;
  statuses?: InputMaybe<Array<LoyaltyTransactionStatus>>;
};

export type LoyaltyUser = {
  __typename?: 'LoyaltyUser';
  bestPromotion?: Maybe<LoyaltyPromotion>;
  id: Scalars['LoyaltyID']['output'];
  metadata?: Maybe<Array<LoyaltyMetadata>>;
  name?: Maybe<Scalars['String']['output']>;
  offerRedemptionAvailability?: Maybe<OfferRedemptionAvailability>;
  /**
   * Like the other lists of this type it can be null, which differs from an empty list, so give it
   * a fallback before looping.
   */
  offers?: Maybe<Array<LoyaltyOffer>>;
  points: Scalars['Int']['output'];
  pointsExpiryDateKey?: Maybe<Scalars['String']['output']>;
  promotions?: Maybe<Array<LoyaltyPromotion>>;
  quests?: Maybe<Array<LoyaltyQuest>>;
  rewards?: Maybe<Array<LoyaltyReward>>;
  secondaryIdentifiers?: Maybe<Array<LoyaltySecondaryIdentifier>>;
  transactions?: Maybe<Array<LoyaltyTransactionV2>>;
};


/**
 * Arguments of a nested field: they go on `offers` inside the user and not on the root. One
 * operation that selects the field twice with different filters needs an alias, as GraphQL refuses
 * to merge the two.
 */
export type LoyaltyUserOffersArgs = {
  where?: InputMaybe<LoyaltyOffersInput>;
};


export type LoyaltyUserRewardsArgs = {
  where?: InputMaybe<LoyaltyRewardsInput>;
};


export type LoyaltyUserTransactionsArgs = {
  where?: InputMaybe<LoyaltyTransactionsInput>;
};

export type MenuEntityWithHours = {
  /**
   * Repeated in `Entity`, which implements this interface. A field that is added here has to exist
   * in the implementing type too.
   */
  calories?: Maybe<EntityCalories>;
  /** When it is sold, if not all day. */
  hours?: Maybe<EntityHours>;
  id: Scalars['ID']['output'];
  isAvailable: Scalars['Boolean']['output'];
  price?: Maybe<EntityPrice>;
};

/**
 * Names only the source card and has no field for a destination, unlike `PrepaidsMergeInput`.
 */
export type MergePrepaidInput = {
  sourceCardNumber: Scalars['String']['input'];
};

/**
 * A second form of billing address, used for payment methods and reloads. It shares `locality` and
 * `postalCode` with `BillingAddressInput`, and since all fields of both are optional, TypeScript
 * lets a variable of one type pass for the other. The fields with other names then reach a server
 * that refuses them.
 */
export type MethodBillingAddressInput = {
  administrativeArea?: InputMaybe<Scalars['String']['input']>;
  locality?: InputMaybe<Scalars['String']['input']>;
  postalCode?: InputMaybe<Scalars['String']['input']>;
  regionCode?: InputMaybe<Scalars['String']['input']>;
  streetNumber?: InputMaybe<Scalars['String']['input']>;
};

/**
 * The root for changes. GraphQL runs the top-level fields of one mutation operation one after the
 * other, in the order written, whereas those of a query may run side by side.
 */
export type Mutation = {
  __typename?: 'Mutation';
  /** Asked again by the same guest, it answers as before and gives nothing more. */
  acceptLoyaltyLiftTheLidTimelineEventSharedRolls?: Maybe<LoyaltyLiftTheLidAcceptedRolls>;
  /** False for an offer that has ended or is used up. */
  activateLoyaltyOffer?: Maybe<Scalars['Boolean']['output']>;
  addCreditAccount: PaymentAccount;
  addGiftAccount: PaymentAccount;
  /**
   * An answer without an error doesn't mean that the method was added. Only the success member of
   * the union says so; the others have to be taken further.
   */
  addPaymentMethod: AddPaymentMethodResult;
  /**
   * Can be true, false or null, so test for true rather than treat a null as a claim that went
   * through.
   */
  claimLoyaltyLiftTheLidPrize?: Maybe<Scalars['Boolean']['output']>;
  /**
   * Comes after `priceOrder`, whose answer supplies the id that the input requires. It answers an
   * `Order` whatever state that is in, so read its `status` to learn how far the order got.
   */
  commitOrder: Order;
  createFavorite: Favorite;
  /** Sends a one-time code to the e-mail address or phone number of an account. */
  createOtp: OtpSession;
  createSupportCase: SupportCase;
  deleteAccount: Scalars['Boolean']['output'];
  /** Answers the id, also when the favourite is gone already. */
  deleteFavorite: Scalars['ID']['output'];
  deleteLoyaltyCard: Scalars['Boolean']['output'];
  deleteMe: Scalars['Boolean']['output'];
  deletePaymentMethod: DeletePaymentMethodResult;
  encryptionDetails: EncryptionDetails;
  /** Sets how long after its placing the store starts an order. */
  fireOrder: Order;
  loyaltyActivateQuest: LoyaltyQuest;
  loyaltyCreateOrderSelectionByType: LoyaltyOrderSelectionKey;
  mergeLoyaltyCards: LoyaltyCard;
  /**
   * Differs from `prepaidsMerge` in its input and in its answer, so results of the two can't be
   * handled by the same code.
   */
  mergePrepaid: PrepaidChange;
  prepaidsBalance: PrepaidBalance;
  prepaidsMerge: PrepaidBalance;
  prepaidsReload: PrepaidBalance;
  /**
   * The input has no order id, so nothing in it refers to an order priced before. Commit with the
   * id from the answer that the guest is looking at.
   */
  priceOrder: Order;
  /** Uses an offer up at the counter. */
  redeemCoupon: Coupon;
  redeemPromoCode: PromoCodeRedemption;
  reloadPrepaid: PrepaidChange;
  /**
   * Answers only a Boolean and no new session, so keep the `sessionId` that `createOtp` gave.
   */
  resendCurrentLoginOtp: Scalars['Boolean']['output'];
  /** E-mails a link; opening it verifies the address. */
  resendVerificationEmail: Scalars['Boolean']['output'];
  /** Goes on after a three-domain-secure step. */
  resumeAddPaymentMethod: AddPaymentMethodResult;
  /** Asked again, it answers with the same prize. */
  revealLoyaltyLiftTheLidTimelineEventRoll?: Maybe<LoyaltyLiftTheLidPrize>;
  /** Pays for a treat with points, and mails it. */
  sendGift: SentGift;
  sendPhoneVerification: Scalars['Boolean']['output'];
  setLoyaltyDonationUpcharge: LoyaltyCard;
  setLoyaltyRewardsTier: Scalars['Boolean']['output'];
  setLoyaltyScanAndPay: LoyaltyCard;
  setSelectedScanAndPayPaymentMethod: Scalars['Boolean']['output'];
  setShowVqLoyaltyOnboarding: Scalars['Boolean']['output'];
  shareLoyaltyLiftTheLidTimelineEventRolls?: Maybe<LoyaltyLiftTheLidSharedRolls>;
  /** E-mails a sign-in link. */
  signInJwt: Scalars['Boolean']['output'];
  /**
   * The account may not be ready when this answers. `signUpComplete` tells when it can be signed
   * in to, which is the time to use the token.
   */
  signUp: SignUpResult;
  updateDefaultPaymentMethod: DefaultPaymentMethod;
  updateFavorite: Favorite;
  updateMe: User;
  /** Exchanges a one-time code for what opens a session in the user pool. */
  validateOtp: SignInChallenge;
  /** With shouldRedeem a valid code is redeemed at once. The offers are those that the guest has already. */
  validatePromoCode: PromoCodeValidation;
  /** Exchanges the token of a sign-in link for what opens a session in the user pool. */
  validateSignInLink: SignInChallenge;
  verifyPhoneNumber: Scalars['Boolean']['output'];
};


export type MutationAcceptLoyaltyLiftTheLidTimelineEventSharedRollsArgs = {
  sharedRollsToken: Scalars['String']['input'];
};


export type MutationActivateLoyaltyOfferArgs = {
  /**
   * The `tokenId` of a `CouponToken` or of an offer's feedback, not the coupon's id.
   */
  tokenId: Scalars['String']['input'];
};


export type MutationAddCreditAccountArgs = {
  input: AddCreditAccountInput;
};


export type MutationAddGiftAccountArgs = {
  input: AddGiftAccountInput;
};


export type MutationAddPaymentMethodArgs = {
  input: AddPaymentMethodInput;
};


export type MutationClaimLoyaltyLiftTheLidPrizeArgs = {
  email: Scalars['String']['input'];
  /**
   * Optional whatever `isKelmDallowbyGiftCard` says, so the compiler accepts a gift card claim
   * without a value.
   */
  giftCardValueCents?: InputMaybe<Scalars['Int']['input']>;
  isKelmDallowbyGiftCard: Scalars['Boolean']['input'];
  isMajorPrize: Scalars['Boolean']['input'];
  language: Scalars['String']['input'];
  name: Scalars['String']['input'];
  referenceId: Scalars['String']['input'];
};


export type MutationCommitOrderArgs = {
  /**
   * Optional for every order: the type doesn't link it to a service mode, so a delivery order
   * without it compiles.
   */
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


export type MutationDeleteLoyaltyCardArgs = {
  /**
   * A String in the schema, although `LoyaltyCard.cardId` is an ID. TypeScript sees no difference,
   * but the variable in the query text has to be declared as String, since ID is refused for this
   * argument.
   */
  cardId: Scalars['String']['input'];
};


export type MutationDeletePaymentMethodArgs = {
  input: StoredPaymentMethodInput;
};


export type MutationFireOrderArgs = {
  orxOrderId: Scalars['ID']['input'];
  /**
   * Counted from the placing of the order and not from this call: 600 sent four minutes after
   * placing leaves six minutes.
   */
  timeInSeconds: Scalars['Int']['input'];
};


export type MutationLoyaltyActivateQuestArgs = {
  loyaltyId: Scalars['LoyaltyID']['input'];
  questId: Scalars['LoyaltyID']['input'];
};


export type MutationLoyaltyCreateOrderSelectionByTypeArgs = {
  inRestaurantOrder: Array<LoyaltyInRestaurantOrderLineItem>;
  loyaltyId: Scalars['LoyaltyID']['input'];
  ostType: LoyaltyOstType;
  restaurantId?: InputMaybe<Scalars['LoyaltyID']['input']>;
};


export type MutationMergeLoyaltyCardsArgs = {
  /**
   * Both arguments are plain strings, so swapping them compiles. Pass them by name with care, as a
   * merge treats the two cards differently.
   */
  cardId: Scalars['String']['input'];
  existingCardId: Scalars['String']['input'];
};


export type MutationMergePrepaidArgs = {
  input: MergePrepaidInput;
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


export type MutationPriceOrderArgs = {
  delivery?: InputMaybe<PriceDeliveryInput>;
  input: PriceOrderInput;
};


export type MutationRedeemCouponArgs = {
  couponId: Scalars['ID']['input'];
};


export type MutationRedeemPromoCodeArgs = {
  code: Scalars['String']['input'];
  cognitoId: Scalars['String']['input'];
};


export type MutationReloadPrepaidArgs = {
  input: ReloadPrepaidInput;
};


export type MutationResendCurrentLoginOtpArgs = {
  input: ResendOtpInput;
};


export type MutationResendVerificationEmailArgs = {
  input: VerificationEmailInput;
};


export type MutationResumeAddPaymentMethodArgs = {
  input: ResumeAddPaymentMethodInput;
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


export type MutationSetLoyaltyDonationUpchargeArgs = {
  cardId: Scalars['String']['input'];
  donationUpcharge: Scalars['Boolean']['input'];
};


export type MutationSetLoyaltyRewardsTierArgs = {
  cardId: Scalars['String']['input'];
  rewardsTier: Scalars['String']['input'];
};


export type MutationSetLoyaltyScanAndPayArgs = {
  /**
   * Names the card, while the optional `defaultPaymentMethodId` names what pays. Both are strings,
   * so mixing them up compiles.
   */
  cardId: Scalars['String']['input'];
  defaultPaymentMethodId?: InputMaybe<Scalars['String']['input']>;
  scanAndPay: Scalars['Boolean']['input'];
};


export type MutationSetSelectedScanAndPayPaymentMethodArgs = {
  scanAndPayPaymentMethodId: Scalars['String']['input'];
};


export type MutationSetShowVqLoyaltyOnboardingArgs = {
  showVqLoyaltyOnboarding: Scalars['Boolean']['input'];
};


export type MutationShareLoyaltyLiftTheLidTimelineEventRollsArgs = {
  quantity: Scalars['Int']['input'];
};


export type MutationSignInJwtArgs = {
  input: SignInLinkInput;
};


export type MutationSignUpArgs = {
  input: SignUpInput;
};


export type MutationUpdateDefaultPaymentMethodArgs = {
  input: StoredPaymentMethodInput;
};


export type MutationUpdateFavoriteArgs = {
  favoriteId: Scalars['ID']['input'];
  input: FavoriteInput;
};


export type MutationUpdateMeArgs = {
  details: UpdateUserDetailsInput;
};


export type MutationValidateOtpArgs = {
  input: ValidateOtpInput;
};


export type MutationValidatePromoCodeArgs = {
  code: Scalars['String']['input'];
  cognitoId: Scalars['String']['input'];
  /**
   * Required, so a guest who has no offers is sent as an empty list and not as null.
   */
  offers: Array<Scalars['String']['input']>;
  shouldRedeem?: InputMaybe<Scalars['Boolean']['input']>;
};


export type MutationValidateSignInLinkArgs = {
  input: ValidateSignInLinkInput;
};


export type MutationVerifyPhoneNumberArgs = {
  input: VerifyPhoneNumberInput;
};

/**
 * Serves fees and donations alike. The kind isn't on the entry itself, so it is lost if the two
 * lists of a cart are joined.
 */
export type NamedAmount = {
  __typename?: 'NamedAmount';
  name: Scalars['String']['output'];
  totalCents: Scalars['Int']['output'];
};

/**
 * Holds only the id. The line itself has to be looked up in the cart, where nested `children` have
 * line ids as well.
 */
export type OfferCartEntry = {
  __typename?: 'OfferCartEntry';
  lineId: Scalars['ID']['output'];
};

export type OfferRedemptionAvailability = {
  __typename?: 'OfferRedemptionAvailability';
  availableAfter?: Maybe<Scalars['DateTime']['output']>;
};

export const OfferRedemptionType = {
  Standard: 'STANDARD',
  Surprise: 'SURPRISE'
} as const;

export type OfferRedemptionType = typeof OfferRedemptionType[keyof typeof OfferRedemptionType];
/**
 * Resembles `LoyaltySwapInput` but isn't a substitute for it: the kind of swap is `swapType` here
 * and `type` there, and the line is `lineId` only there.
 */
export type OfferSwapInput = {
  cartId?: InputMaybe<Scalars['String']['input']>;
  from?: InputMaybe<Scalars['String']['input']>;
  swapType?: InputMaybe<Scalars['String']['input']>;
  to?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Has the same values as `LoyaltyOfferType`, so the compiler treats the two as one, while GraphQL
 * keeps them apart in variable declarations.
 */
export const OfferType = {
  Global: 'GLOBAL',
  Personalized: 'PERSONALIZED'
} as const;

export type OfferType = typeof OfferType[keyof typeof OfferType];
export type OfferVariable = {
  __typename?: 'OfferVariable';
  key: Scalars['String']['output'];
  /** string, number, int, datetime or currency (in cents) */
  type: Scalars['String']['output'];
  /**
   * Text or null whatever `type` says, so convert it by that first: '250' with the type currency
   * is 2.50, and with the type int it is 250.
   */
  value?: Maybe<Scalars['String']['output']>;
};

/** Times of day; equal ones mean open all day, none mean closed. Thursday is thr. */
export type OperatingHours = {
  __typename?: 'OperatingHours';
  /**
   * The days are listed alphabetically, not in the order of the week, so looping over the keys
   * starts with Friday. Build the key from the day's three letters, minding the odd one for
   * Thursday.
   */
  friClose?: Maybe<Scalars['String']['output']>;
  friOpen?: Maybe<Scalars['String']['output']>;
  monClose?: Maybe<Scalars['String']['output']>;
  monOpen?: Maybe<Scalars['String']['output']>;
  satClose?: Maybe<Scalars['String']['output']>;
  satOpen?: Maybe<Scalars['String']['output']>;
  sunClose?: Maybe<Scalars['String']['output']>;
  sunOpen?: Maybe<Scalars['String']['output']>;
  thrClose?: Maybe<Scalars['String']['output']>;
  thrOpen?: Maybe<Scalars['String']['output']>;
  tueClose?: Maybe<Scalars['String']['output']>;
  tueOpen?: Maybe<Scalars['String']['output']>;
  wedClose?: Maybe<Scalars['String']['output']>;
  wedOpen?: Maybe<Scalars['String']['output']>;
};

export const OperationalStatus = {
  Closed: 'CLOSED',
  Open: 'OPEN'
} as const;

export type OperationalStatus = typeof OperationalStatus[keyof typeof OperationalStatus];
export type OrbitalCardInput = {
  cryptCard: Scalars['String']['input'];
  cryptCvv: Scalars['String']['input'];
  integrityCheck: Scalars['String']['input'];
  keyId: Scalars['String']['input'];
  mode: Scalars['String']['input'];
  phase: Scalars['Int']['input'];
  subscriberId: Scalars['String']['input'];
};

/**
 * The payload is JSON that the compiler can't check, where `OrbitalCardInput` spells out each
 * encrypted part.
 */
export type OrbitalInput = {
  accountIdentifier?: InputMaybe<Scalars['String']['input']>;
  encryptedPayload?: InputMaybe<Scalars['JSON']['input']>;
  savePaymentMethod?: InputMaybe<Scalars['Boolean']['input']>;
};

export type Order = {
  __typename?: 'Order';
  /**
   * Not the id to ask with: `order`, `checkRefundEligibility` and `fireOrder` take `orxOrderId`.
   * Both are strings, so passing this one compiles.
   */
  _id: Scalars['ID']['output'];
  cart: Cart;
  createdAt: Scalars['DateTime']['output'];
  /** Only for orders that are delivered. */
  delivery?: Maybe<Delivery>;
  /** Seconds from its placing until the store starts it; 0 means at once. */
  fireOrderIn?: Maybe<Scalars['Int']['output']>;
  fulfillmentDetails?: Maybe<FulfillmentDetails>;
  loyaltyTransaction?: Maybe<LoyaltyTransaction>;
  orderNumberFormatted?: Maybe<Scalars['String']['output']>;
  orxOrderId: Scalars['ID']['output'];
  status: OrxOrderStatus;
  updatedAt: Scalars['DateTime']['output'];
};

/** One of the inputs by processor, or cash. */
export type OrderPaymentInput = {
  /**
   * One of several optional members, so the choice between processors isn't enforced by the type.
   * Two of them filled in at once compile.
   */
  adyenInput?: InputMaybe<AdyenInput>;
  applePayDetails?: InputMaybe<Scalars['JSON']['input']>;
  billingAddress?: InputMaybe<BillingAddressInput>;
  cashPayment?: InputMaybe<Scalars['Boolean']['input']>;
  ccMetadata?: InputMaybe<CardMetadataInput>;
  firstDataInput?: InputMaybe<FirstDataInput>;
  fullName?: InputMaybe<Scalars['String']['input']>;
  googlePayDetails?: InputMaybe<Scalars['JSON']['input']>;
  orbitalInput?: InputMaybe<OrbitalInput>;
  vrPaymentInput?: InputMaybe<VrPaymentInput>;
};

export const OrderSelectionStatus = {
  Claimed: 'CLAIMED',
  Unclaimed: 'UNCLAIMED'
} as const;

export type OrderSelectionStatus = typeof OrderSelectionStatus[keyof typeof OrderSelectionStatus];
/**
 * The names join a step with its outcome: insert, payment, price, refund and update each have a
 * requested, a successful and an error value. Handling only the successful ones therefore leaves
 * three kinds of state open: waiting, failed and special ones such as PAYMENT_REQUIRED. The
 * listing is alphabetical and says nothing about the sequence.
 */
export const OrxOrderStatus = {
  CateringDeclined: 'CATERING_DECLINED',
  CateringError: 'CATERING_ERROR',
  CateringPlaced: 'CATERING_PLACED',
  CateringSuccessful: 'CATERING_SUCCESSFUL',
  InsertError: 'INSERT_ERROR',
  InsertRequested: 'INSERT_REQUESTED',
  InsertSuccessful: 'INSERT_SUCCESSFUL',
  PaymentError: 'PAYMENT_ERROR',
  PaymentRequested: 'PAYMENT_REQUESTED',
  PaymentRequired: 'PAYMENT_REQUIRED',
  PaymentSuccessful: 'PAYMENT_SUCCESSFUL',
  PriceError: 'PRICE_ERROR',
  PriceRequested: 'PRICE_REQUESTED',
  PriceSuccessful: 'PRICE_SUCCESSFUL',
  RefundError: 'REFUND_ERROR',
  RefundRequested: 'REFUND_REQUESTED',
  RefundSuccessful: 'REFUND_SUCCESSFUL',
  UpdateError: 'UPDATE_ERROR',
  UpdateRequested: 'UPDATE_REQUESTED',
  UpdateSuccessful: 'UPDATE_SUCCESSFUL',
  ValidationError: 'VALIDATION_ERROR'
} as const;

export type OrxOrderStatus = typeof OrxOrderStatus[keyof typeof OrxOrderStatus];
export type OtpSession = {
  __typename?: 'OtpSession';
  sessionId: Scalars['String']['output'];
};

export type PayPalFastStoredPaymentMethod = {
  __typename?: 'PayPalFastStoredPaymentMethod';
  billingAgreementId: Scalars['String']['output'];
  id: Scalars['ID']['output'];
  type: PaymentMethodType;
};

/**
 * One shape for several kinds of account: `credit`, `paypal` and `prepaid` can each be null, and
 * the one that is filled in tells the kind. The compiler doesn't rule out none or several, as it
 * would with a union.
 */
export type PaymentAccount = {
  __typename?: 'PaymentAccount';
  accountIdentifier: Scalars['ID']['output'];
  chaseProfileId?: Maybe<Scalars['String']['output']>;
  credit?: Maybe<CreditAccount>;
  /**
   * May be null while `accountIdentifier` is always there, so an operation that takes an
   * `fdAccountId` can't be offered for every account.
   */
  fdAccountId?: Maybe<Scalars['ID']['output']>;
  paypal?: Maybe<Scalars['Boolean']['output']>;
  prepaid?: Maybe<PrepaidAccount>;
};

export type PaymentConfig = {
  __typename?: 'PaymentConfig';
  allowedPaymentMethods: Array<PaymentMethodType>;
  applePay?: Maybe<WalletMerchants>;
  frontendIntegration?: Maybe<FrontendIntegration>;
  googlePay?: Maybe<WalletMerchants>;
};

/**
 * Includes the two phone wallets, which have no member in the `StoredPaymentMethod` union. A
 * method that is allowed needn't have a stored counterpart.
 */
export const PaymentMethodType = {
  ApplePay: 'APPLE_PAY',
  GooglePay: 'GOOGLE_PAY',
  Paypal: 'PAYPAL',
  Prepaid: 'PREPAID',
  Scheme: 'SCHEME'
} as const;

export type PaymentMethodType = typeof PaymentMethodType[keyof typeof PaymentMethodType];
export type PaymentPreferences = {
  __typename?: 'PaymentPreferences';
  /**
   * The threshold and the amount can be null on their own, so the type allows automatic reload to
   * be on without either. Check all three before putting them into a sentence.
   */
  autoReload?: Maybe<Scalars['Boolean']['output']>;
  autoReloadThreshold?: Maybe<Scalars['Int']['output']>;
  reloadAmount?: Maybe<Scalars['Int']['output']>;
  scanAndPayStoredPaymentMethodId?: Maybe<Scalars['ID']['output']>;
  storedPaymentMethodId?: Maybe<Scalars['ID']['output']>;
};

/**
 * Not the same list as `FrontendIntegration`, which has CHASE_ORBITAL where this has CHASE and
 * ORBITAL, and which lacks ADYEN and VRPAYMENT. Comparing a value of one with the other needs a
 * mapping.
 */
export const PaymentProcessor = {
  Adyen: 'ADYEN',
  Chase: 'CHASE',
  Firstdata: 'FIRSTDATA',
  Orbital: 'ORBITAL',
  Vrpayment: 'VRPAYMENT',
  Worldpay: 'WORLDPAY'
} as const;

export type PaymentProcessor = typeof PaymentProcessor[keyof typeof PaymentProcessor];
/**
 * Says much the same as `StoreAddress` under other names: `stateProvince` and `postalCode` here
 * are `state` and `zip` there, so converting between them means renaming.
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
 * In lower case, and with `app` where `Channel` has MOBILE, so changing the case doesn't turn one
 * into the other.
 */
export const Platform = {
  App: 'app',
  Kiosk: 'kiosk',
  Web: 'web'
} as const;

export type Platform = typeof Platform[keyof typeof Platform];
export type PluPrice = {
  __typename?: 'PluPrice';
  plu: Scalars['String']['output'];
  /** In cents. */
  price: Scalars['Int']['output'];
};

export type PointExpiry = {
  __typename?: 'PointExpiry';
  expirationDate: Scalars['DateTime']['output'];
  points: Scalars['Int']['output'];
};

/**
 * Has two values for the seven of `ServiceMode`, so a caller has to fold the others before asking
 * for prices or a menu. DELIVERY is spelled alike in both, but PICKUP isn't a `ServiceMode` at
 * all.
 */
export const PosDataServiceMode = {
  Delivery: 'DELIVERY',
  Pickup: 'PICKUP'
} as const;

export type PosDataServiceMode = typeof PosDataServiceMode[keyof typeof PosDataServiceMode];
/** The chain's reloadable card. Balances are in cents. */
export type PrepaidAccount = {
  __typename?: 'PrepaidAccount';
  alias: Scalars['String']['output'];
  cardNumber: Scalars['String']['output'];
  currentBalance: Scalars['Int']['output'];
  expiryMonth?: Maybe<Scalars['String']['output']>;
  expiryYear?: Maybe<Scalars['String']['output']>;
  /**
   * Finished text for display. Use `currentBalance` for sums and comparisons, since text like this
   * may hold a currency sign and separators.
   */
  feFormattedCurrentBalance: Scalars['String']['output'];
  /** The number as a till scans it, which changes with every reading. */
  shuffledCardNumber: Scalars['String']['output'];
};

/**
 * The answer of the operations whose names begin with `prepaids`. `mergePrepaid` and
 * `reloadPrepaid` answer `PrepaidChange`, where the balance lies one level deeper, in
 * `prepaidDetails.balance`.
 */
export type PrepaidBalance = {
  __typename?: 'PrepaidBalance';
  currentBalance: Scalars['Int']['output'];
  fdAccountId?: Maybe<Scalars['ID']['output']>;
};

export type PrepaidChange = {
  __typename?: 'PrepaidChange';
  prepaidDetails: PrepaidDetails;
};

export type PrepaidDetails = {
  __typename?: 'PrepaidDetails';
  balance: Scalars['Int']['output'];
};

/** The chain's reloadable card. */
export type PrepaidStoredPaymentMethod = {
  __typename?: 'PrepaidStoredPaymentMethod';
  /** In cents. */
  balance: Scalars['Int']['output'];
  currency: Scalars['String']['output'];
  id: Scalars['ID']['output'];
  last4: Scalars['String']['output'];
  /**
   * Changes between readings, as noted on `PrepaidAccount`, so two answers about one card can
   * differ here. Use `id` to recognise the card.
   */
  shuffledCardNumber: Scalars['String']['output'];
  type: PaymentMethodType;
};

export type PrepaidsMergeInput = {
  /** Empty for a guest without a KelmCard: the source becomes theirs. */
  destinationFdAccountId: Scalars['String']['input'];
  sourceCardNumber: Scalars['String']['input'];
  sourcePin?: InputMaybe<Scalars['String']['input']>;
};

export type PrepaidsReloadInput = {
  applePayDetails?: InputMaybe<Scalars['JSON']['input']>;
  /**
   * Free text, so 'US' and 'USA' both compile, whereas `prepaidsBalance` insists on the
   * three-letter `IsoCountryCode`.
   */
  countryCode?: InputMaybe<Scalars['String']['input']>;
  /** The account that pays. */
  fdAccountId?: InputMaybe<Scalars['String']['input']>;
  /** In cents. */
  fundValue: Scalars['Int']['input'];
  googlePayDetails?: InputMaybe<Scalars['JSON']['input']>;
  /**
   * The card that receives the money, as opposed to `fdAccountId`, which pays. Both are strings,
   * so a swap compiles.
   */
  prepaidFdAccountId: Scalars['String']['input'];
};

export type PriceDeliveryInput = {
  dropoff: DeliveryWaypointInput;
  instructions?: InputMaybe<Scalars['String']['input']>;
  quoteId?: InputMaybe<Scalars['String']['input']>;
  tipCents?: InputMaybe<Scalars['Int']['input']>;
};

/**
 * Requires only the lines, the service mode and the store. It also describes a cart that isn't an
 * order yet when `evaluateUserOffers` or `isCouponRedeemable` is asked about one.
 */
export type PriceOrderInput = {
  appliedOffers?: InputMaybe<Array<AppliedOfferInput>>;
  brand?: InputMaybe<Scalars['String']['input']>;
  cartEntries: Array<CartEntryInput>;
  cartVersion?: InputMaybe<Scalars['Int']['input']>;
  customerLocale?: InputMaybe<Scalars['String']['input']>;
  customerName?: InputMaybe<Scalars['String']['input']>;
  loyaltyBarcode?: InputMaybe<Scalars['String']['input']>;
  paymentMethod?: InputMaybe<Scalars['String']['input']>;
  platform?: InputMaybe<Platform>;
  posVendor?: InputMaybe<Scalars['String']['input']>;
  redeemReward?: InputMaybe<Scalars['Boolean']['input']>;
  requestedAmountCents?: InputMaybe<Scalars['Int']['input']>;
  rewardsApplied?: InputMaybe<Array<AppliedRewardInput>>;
  serviceMode: ServiceMode;
  storeAddress?: InputMaybe<StoreAddressInput>;
  storeId: Scalars['String']['input'];
  storePosId?: InputMaybe<Scalars['String']['input']>;
  vatNumber?: InputMaybe<Scalars['String']['input']>;
};

export type PriceOverride = {
  __typename?: 'PriceOverride';
  /**
   * The id of the surrounding object. Search the overrides for it and fall back to `default` when
   * none matches: with a default of 300 and an override of 250 for one combo, the item costs 250
   * inside that combo and 300 elsewhere.
   */
  key: Scalars['String']['output'];
  price: Scalars['Int']['output'];
};

export type ProductDetailInput = {
  id: Scalars['ID']['input'];
  quantity: Scalars['Int']['input'];
  /**
   * Nests as deep as the data needs. Unlike the levels of an answer, those of an input don't have
   * to be spelled out in the query.
   */
  sublevelItems?: InputMaybe<Array<ProductDetailInput>>;
};

export const PromoCodeReason = {
  ExpiredCode: 'EXPIRED_CODE',
  InvalidCode: 'INVALID_CODE',
  RedeemedCode: 'REDEEMED_CODE'
} as const;

export type PromoCodeReason = typeof PromoCodeReason[keyof typeof PromoCodeReason];
export type PromoCodeRedemption = {
  __typename?: 'PromoCodeRedemption';
  code: Scalars['String']['output'];
  isRedeemed: Scalars['Boolean']['output'];
  message?: Maybe<Scalars['String']['output']>;
  offerId?: Maybe<Scalars['ID']['output']>;
  /**
   * The enum lists causes of refusal only, so a code that was accepted has none to give.
   */
  reason?: Maybe<PromoCodeReason>;
};

export type PromoCodeValidation = {
  __typename?: 'PromoCodeValidation';
  code: Scalars['String']['output'];
  isRedeemed: Scalars['Boolean']['output'];
  isValid: Scalars['Boolean']['output'];
  message?: Maybe<Scalars['String']['output']>;
  offerId?: Maybe<Scalars['ID']['output']>;
  reason?: Maybe<PromoCodeReason>;
};

/**
 * Has no value for a legacy offer, so a mapping from `LoyaltyInRestaurantIncentiveType` needs a
 * decision for LEGACY_OFFER.
 */
export const PromotionType = {
  Offer: 'OFFER',
  Reward: 'REWARD'
} as const;

export type PromotionType = typeof PromotionType[keyof typeof PromotionType];
export type PurchasedItemsInput = {
  /** The same item with other modifiers counts as another one. */
  shouldUniqueByModifiers?: InputMaybe<Scalars['Boolean']['input']>;
};

/**
 * The root for reads. A field that isn't wrapped in `Maybe` can't answer null, so if it fails,
 * GraphQL drops the whole `data` and with it the other root fields of the same operation. Think of
 * that before combining such a field with unrelated ones.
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
  getLoyaltyCards: Array<LoyaltyCard>;
  getLoyaltyLiftTheLidPrizesStats?: Maybe<LoyaltyLiftTheLidPrizesStats>;
  /** The guest's links that nobody has accepted yet. */
  getLoyaltyLiftTheLidTimelineEventSharedRollTokens?: Maybe<LoyaltyLiftTheLidTimelineEventSharedRollTokenList>;
  getLoyaltyLiftTheLidTimelineEventSummary?: Maybe<LoyaltyLiftTheLidTimelineEventSummary>;
  /** Newest first, unless ascending. */
  getLoyaltyLiftTheLidTimelineEvents?: Maybe<LoyaltyLiftTheLidTimelineEventList>;
  isCouponRedeemable: CouponRedemptionEligibility;
  /** The merchandise shop's page. */
  kelmShopUrl: Scalars['String']['output'];
  listCoupons: CouponList;
  listRecommendationItems: Recommendations;
  listUserCouponTokens: CouponTokenList;
  /** Without a loyalty id, the offers that everybody has. */
  loyaltyOffersV2: Array<LoyaltyOffer>;
  loyaltyOrderSelectionByType: LoyaltyOrderSelection;
  loyaltyRewardsV2: Array<LoyaltyReward>;
  loyaltyUserV2?: Maybe<LoyaltyUser>;
  /** The signed-in guest. */
  me: User;
  /**
   * Can be null without an error, so an unknown order has to be handled in the result and not only
   * where errors are caught.
   */
  order?: Maybe<Order>;
  /** How the app takes payments. */
  paymentConfig: PaymentConfig;
  paymentPreferences: PaymentPreferences;
  /** The till's price list. */
  plus: Array<PluPrice>;
  restaurant?: Maybe<Store>;
  restaurants: RestaurantConnection;
  /** Whether a new account is ready to be signed in to. */
  signUpComplete: Scalars['Boolean']['output'];
  /** Price, availability and calories of everything on a store's menu. */
  storeMenu: Array<Entity>;
  /**
   * Takes the same arguments as `storeMenu` but answers the interface instead of `Entity`, so its
   * entries are typed without a `__typename` of their own.
   */
  storeMenuWithConnectorHours: Array<MenuEntityWithHours>;
  storedPaymentMethods: Array<StoredPaymentMethod>;
  upsellRecommendations: Recommendations;
  userAccounts: UserAccounts;
  /** Of the signed-in guest, the newest first. */
  userFavorites: Array<Favorite>;
  /** Newest first. */
  userOrders: UserOrders;
  /** The phone number that the marketing service holds. Guests learn only their own. */
  userPhoneFromBraze?: Maybe<BrazeUser>;
  /** Lets the signed-in guest into the word game's service. */
  wordGameJwt?: Maybe<Scalars['String']['output']>;
};


export type QueryCateringOrderArgs = {
  storeOrderJwt: Scalars['String']['input'];
};


export type QueryCheckRefundEligibilityArgs = {
  orxOrderId: Scalars['ID']['input'];
};


export type QueryDeliveryQuoteArgs = {
  /**
   * Required, as is `pickup`, but the fields of both are optional, so two empty objects compile.
   */
  dropoff: DeliveryWaypointInput;
  pickup: DeliveryWaypointInput;
};


export type QueryDeliveryRestaurantArgs = {
  dropoff: DeliveryWaypointInput;
  platform?: InputMaybe<Platform>;
  searchRadius: Scalars['Float']['input'];
};


export type QueryEvaluateAllUserOffersArgs = {
  locale?: InputMaybe<Locale>;
  platform?: InputMaybe<Platform>;
  /**
   * Required even for a mere evaluation. It is a String and not a DateTime, so the schema itself
   * doesn't check that it holds a date.
   */
  redeemedOn: Scalars['String']['input'];
  serviceMode?: InputMaybe<ServiceMode>;
  storeId?: InputMaybe<Scalars['String']['input']>;
};


export type QueryEvaluateUserOffersArgs = {
  /**
   * Matters when there is no `orxOrderId` to evaluate against. The type requires neither, so
   * leaving out both compiles.
   */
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


export type QueryGetLoyaltyCardDetailsKioskArgs = {
  /**
   * All five arguments are required here, while the guest's own query needs nothing but a card id.
   */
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
   * Text, as `pageSize` is, so pass '2' and not 2. The answer has no cursor, which leaves it to
   * the caller to keep count of pages.
   */
  page?: InputMaybe<Scalars['String']['input']>;
  pageSize?: InputMaybe<Scalars['String']['input']>;
  startDate?: InputMaybe<Scalars['String']['input']>;
};


export type QueryGetLoyaltyLiftTheLidTimelineEventSummaryArgs = {
  eventId?: InputMaybe<Scalars['String']['input']>;
};


export type QueryGetLoyaltyLiftTheLidTimelineEventsArgs = {
  eventId?: InputMaybe<Scalars['String']['input']>;
  resumeAfter?: InputMaybe<Scalars['String']['input']>;
  sortAscending?: InputMaybe<Scalars['Boolean']['input']>;
};


export type QueryIsCouponRedeemableArgs = {
  cart?: InputMaybe<PriceOrderInput>;
  couponId: Scalars['ID']['input'];
  orxOrderId?: InputMaybe<Scalars['ID']['input']>;
  redeemedOn: Scalars['String']['input'];
  ruleSet?: InputMaybe<Scalars['String']['input']>;
};


export type QueryListCouponsArgs = {
  expiresAfter?: InputMaybe<Scalars['String']['input']>;
  expiresBefore?: InputMaybe<Scalars['String']['input']>;
  includeRedeemed?: InputMaybe<Scalars['Boolean']['input']>;
  limit?: InputMaybe<Scalars['Int']['input']>;
  /**
   * Takes the cursor from the page before; leave it out for the first page, and stop when an
   * answer has none. Changing a filter or the sort direction between pages asks about a different
   * list.
   */
  resumeAfter?: InputMaybe<Scalars['String']['input']>;
  sortAscending?: InputMaybe<Scalars['Boolean']['input']>;
};


export type QueryListRecommendationItemsArgs = {
  /**
   * Admits null entries, which `products` of `upsellRecommendations` doesn't, so a list made for
   * this query may not fit that one.
   */
  productDetails: Array<InputMaybe<ProductDetailInput>>;
  serviceMode: ServiceMode;
  storeId: Scalars['String']['input'];
  type: RecommendationType;
};


export type QueryLoyaltyOffersV2Args = {
  loyaltyId?: InputMaybe<Scalars['LoyaltyID']['input']>;
  where?: InputMaybe<LoyaltyOffersInput>;
};


export type QueryLoyaltyOrderSelectionByTypeArgs = {
  key: Scalars['String']['input'];
  ostType: LoyaltyOstType;
};


export type QueryLoyaltyRewardsV2Args = {
  /**
   * Required, whereas `loyaltyOffersV2` can be asked without one.
   */
  loyaltyId: Scalars['LoyaltyID']['input'];
};


export type QueryLoyaltyUserV2Args = {
  loyaltyId: Scalars['LoyaltyID']['input'];
};


export type QueryOrderArgs = {
  orxOrderId: Scalars['ID']['input'];
};


export type QueryPlusArgs = {
  serviceMode?: InputMaybe<PosDataServiceMode>;
  storeId: Scalars['ID']['input'];
};


export type QueryRestaurantArgs = {
  /**
   * Either this or `storeNumber` can name the store. Both are optional, so a query that names none
   * compiles.
   */
  storeId?: InputMaybe<Scalars['String']['input']>;
  storeNumber?: InputMaybe<Scalars['String']['input']>;
};


export type QueryRestaurantsArgs = {
  input: RestaurantsInput;
};


export type QuerySignUpCompleteArgs = {
  email: Scalars['String']['input'];
};


export type QueryStoreMenuArgs = {
  channel: Channel;
  region: Scalars['String']['input'];
  serviceMode?: InputMaybe<PosDataServiceMode>;
  storeId: Scalars['ID']['input'];
};


export type QueryStoreMenuWithConnectorHoursArgs = {
  channel: Channel;
  region: Scalars['String']['input'];
  serviceMode?: InputMaybe<PosDataServiceMode>;
  storeId: Scalars['ID']['input'];
};


export type QueryUpsellRecommendationsArgs = {
  limit?: InputMaybe<Scalars['Int']['input']>;
  products: Array<ProductDetailInput>;
  serviceMode?: InputMaybe<ServiceMode>;
  storeId: Scalars['String']['input'];
  type: RecommendationType;
};


export type QueryUserAccountsArgs = {
  feCountryCode: IsoCountryCode;
};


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

export const RecommendationType = {
  Cart: 'CART',
  Menu: 'MENU'
} as const;

export type RecommendationType = typeof RecommendationType[keyof typeof RecommendationType];
export type Recommendations = {
  __typename?: 'Recommendations';
  recommendationToken: Scalars['String']['output'];
  recommender: Scalars['String']['output'];
  results: Array<RecommendedItem>;
};

export type RecommendedItem = {
  __typename?: 'RecommendedItem';
  /**
   * Nothing but an id comes back, so name and price have to be looked up elsewhere, and a product
   * that isn't found there has to be skipped.
   */
  id: Scalars['ID']['output'];
};

export type RefundEligibility = {
  __typename?: 'RefundEligibility';
  eligible: Scalars['Boolean']['output'];
  /**
   * Optional in the type even if `eligible` is false, so a screen needs a general wording for a
   * refusal without a reason.
   */
  ineligibilityReason?: Maybe<RefundIneligibilityReason>;
};

export const RefundIneligibilityReason = {
  AlreadyRefunded: 'ALREADY_REFUNDED',
  OrderBeingDelivered: 'ORDER_BEING_DELIVERED',
  OrderNotFound: 'ORDER_NOT_FOUND',
  OrderTooOld: 'ORDER_TOO_OLD'
} as const;

export type RefundIneligibilityReason = typeof RefundIneligibilityReason[keyof typeof RefundIneligibilityReason];
export type ReloadPrepaidInput = {
  /** In cents. */
  amount: Scalars['Int']['input'];
  billingAddress?: InputMaybe<MethodBillingAddressInput>;
  currency: Scalars['String']['input'];
  /**
   * Receives the money, while `paymentMethod` describes what pays for it.
   */
  destinationPaymentMethodId: Scalars['ID']['input'];
  /** JSON text, as the risk data. */
  paymentMethod: Scalars['String']['input'];
  platform?: InputMaybe<Platform>;
  riskData?: InputMaybe<Scalars['String']['input']>;
};

export type ResendOtpInput = {
  email?: InputMaybe<Scalars['String']['input']>;
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
  platform?: InputMaybe<Platform>;
};

export type RestaurantConnection = {
  __typename?: 'RestaurantConnection';
  nodes: Array<Store>;
  /**
   * Counted apart from `nodes`: when `first` limits the answer, the list may hold fewer stores
   * than this.
   */
  totalCount: Scalars['Int']['output'];
};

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

export type ResumeAddPaymentMethodInput = {
  /** What the card issuer answered to a challenge. */
  challengeResponse?: InputMaybe<Scalars['String']['input']>;
  /**
   * Comes from the `ThreeDsChallenge` or `ThreeDsFrictionless` that interrupted the adding.
   * Without it the server couldn't tell which attempt goes on.
   */
  transactionId: Scalars['ID']['input'];
};

/** A card. */
export type SchemeStoredPaymentMethod = {
  __typename?: 'SchemeStoredPaymentMethod';
  brand: CardBrand;
  expiryMonth: Scalars['String']['output'];
  expiryYear: Scalars['String']['output'];
  id: Scalars['ID']['output'];
  last4: Scalars['String']['output'];
  panToken?: Maybe<Scalars['String']['output']>;
  /**
   * Typed as the whole enum rather than one value, so testing it doesn't narrow the
   * `StoredPaymentMethod` union; `__typename` does.
   */
  type: PaymentMethodType;
};

export type SendGiftInput = {
  /** The loyalty card whose points pay. */
  cardId: Scalars['String']['input'];
  email: Scalars['String']['input'];
  giftId: Scalars['String']['input'];
  /** The same for each try of one gift, which is sent and paid for once. */
  requestId: Scalars['ID']['input'];
};

export type SendPhoneVerificationInput = {
  platform?: InputMaybe<Platform>;
  sessionId: Scalars['String']['input'];
  stage?: InputMaybe<Scalars['String']['input']>;
};

export type SentGift = {
  __typename?: 'SentGift';
  remainingPoints: Scalars['Int']['output'];
};

export const ServiceMode = {
  CateringDelivery: 'CATERING_DELIVERY',
  CateringPickup: 'CATERING_PICKUP',
  Curbside: 'CURBSIDE',
  Delivery: 'DELIVERY',
  DriveThru: 'DRIVE_THRU',
  EatIn: 'EAT_IN',
  Takeout: 'TAKEOUT'
} as const;

export type ServiceMode = typeof ServiceMode[keyof typeof ServiceMode];
/** What the user pool's custom challenge asks for. */
export type SignInChallenge = {
  __typename?: 'SignInChallenge';
  code: Scalars['String']['output'];
  email: Scalars['String']['output'];
  sessionId: Scalars['String']['output'];
};

export type SignInLinkInput = {
  email: Scalars['String']['input'];
  platform?: InputMaybe<Platform>;
  stage?: InputMaybe<Scalars['String']['input']>;
};

export type SignUpInput = {
  country: IsoCountryCode;
  /**
   * Free text without a stated form, so neither the compiler nor the schema catches day and month
   * in the wrong order.
   */
  dob?: InputMaybe<Scalars['String']['input']>;
  email: Scalars['String']['input'];
  favoriteStores?: InputMaybe<Array<FavoriteStoreInput>>;
  name: Scalars['String']['input'];
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
  platform?: InputMaybe<Platform>;
  stage?: InputMaybe<Scalars['String']['input']>;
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
  curbsideHours?: Maybe<OperatingHours>;
  deliveryHours?: Maybe<OperatingHours>;
  diningRoomHours?: Maybe<OperatingHours>;
  driveThruHours?: Maybe<OperatingHours>;
  /**
   * The flags and the hours are separate: catering and takeout have a flag but no hours of their
   * own, and where both exist the hours can still be null. Don't conclude from a flag that there
   * are times to show.
   */
  hasCatering: Scalars['Boolean']['output'];
  hasCurbside: Scalars['Boolean']['output'];
  hasDelivery: Scalars['Boolean']['output'];
  hasDineIn: Scalars['Boolean']['output'];
  hasDriveThru: Scalars['Boolean']['output'];
  hasMobileOrdering: Scalars['Boolean']['output'];
  hasTakeOut: Scalars['Boolean']['output'];
  /**
   * A second flag beside `available`, and a field of its own. An operation has to select the one
   * that it means, since neither stands in for the other.
   */
  isAvailable: Scalars['Boolean']['output'];
  /** Of the signed-in guest. */
  isFavorite: Scalars['Boolean']['output'];
  latitude: Scalars['Float']['output'];
  longitude: Scalars['Float']['output'];
  mobileOrderingStatus?: Maybe<Scalars['String']['output']>;
  name: Scalars['String']['output'];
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
 * Has the fields of `StoreAddress`, all optional, so the address from an order fits here once
 * `__typename` is removed.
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

/**
 * All members have `id` and `type`, which TypeScript lets code read without narrowing. In a query
 * they still have to be selected in a fragment for each member, because a GraphQL union has no
 * fields of its own except `__typename`.
 */
export type StoredPaymentMethod = PayPalFastStoredPaymentMethod | PrepaidStoredPaymentMethod | SchemeStoredPaymentMethod;

/**
 * Serves both `updateDefaultPaymentMethod` and `deletePaymentMethod`. The same variable fits
 * either, so only the choice of operation decides whether the method becomes the default or goes.
 */
export type StoredPaymentMethodInput = {
  storedPaymentMethodId: Scalars['ID']['input'];
};

export type SupportCase = {
  __typename?: 'SupportCase';
  caseId: Scalars['ID']['output'];
};

/**
 * Only `comments` is required, so a case can be opened without an order, a restaurant or an
 * address to reply to.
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
  storeAddress?: InputMaybe<Scalars['String']['input']>;
  subcategoryId?: InputMaybe<Scalars['String']['input']>;
};

/**
 * The card issuer wants the guest to confirm. `challengeRequestToken` goes to the page at
 * `acsUrl`, and what comes back is sent as `challengeResponse` with this `transactionId`.
 */
export type ThreeDsChallenge = {
  __typename?: 'ThreeDsChallenge';
  acsUrl: Scalars['String']['output'];
  challengeRequestToken: Scalars['String']['output'];
  transactionId: Scalars['ID']['output'];
};

export type ThreeDsDetailsInput = {
  saleId?: InputMaybe<Scalars['String']['input']>;
  threeDSOptions?: InputMaybe<ThreeDsOptionsInput>;
};

/**
 * Brings content for a frame instead of a page and a token for a challenge. There is no challenge
 * response to pass on in this case, so resuming needs the `transactionId` alone.
 */
export type ThreeDsFrictionless = {
  __typename?: 'ThreeDsFrictionless';
  iFrameContent: Scalars['String']['output'];
  transactionId: Scalars['ID']['output'];
};

/**
 * Holds the same pair as `ResumeAddPaymentMethodInput`, but for paying an order. Here the
 * transaction id is optional and a String, where there it is a required ID.
 */
export type ThreeDsOptionsInput = {
  challengeResponse?: InputMaybe<Scalars['String']['input']>;
  transactionId?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Every field is optional, so send only what changes. Null isn't the same as leaving a field out,
 * and a form that sends null for untouched fields may clear them. The e-mail address and the
 * delivery addresses aren't among the fields, so they can't be changed through this input.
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

export type User = {
  __typename?: 'User';
  cognitoId: Scalars['ID']['output'];
  details: UserDetails;
  /** Different things that the guest ordered lately, newest first. */
  uniquePurchasedItems: Array<CartEntries>;
  vqLegacyCognitoId?: Maybe<Scalars['String']['output']>;
};


/**
 * Arguments of a field inside `User`, not of `me`, so they are written on `uniquePurchasedItems`
 * in the query.
 */
export type UserUniquePurchasedItemsArgs = {
  customInput?: InputMaybe<PurchasedItemsInput>;
  numUniquePurchasedItems?: InputMaybe<Scalars['Int']['input']>;
};

export type UserAccounts = {
  __typename?: 'UserAccounts';
  accounts: Array<PaymentAccount>;
  count: Scalars['Int']['output'];
  /**
   * Said once for the whole list; a single `PaymentAccount` doesn't name its processor, so keep
   * this beside an account that is passed on alone.
   */
  paymentProcessor: PaymentProcessor;
};

export type UserDetails = {
  __typename?: 'UserDetails';
  autoReloadEnabled?: Maybe<Scalars['Boolean']['output']>;
  autoReloadThreshold?: Maybe<Scalars['Int']['output']>;
  communicationPreferences?: Maybe<Array<CommunicationPreference>>;
  /**
   * One of several separate defaults, which can each be null. They name accounts by different ids,
   * so one can't be filled from another.
   */
  defaultAccountIdentifier?: Maybe<Scalars['String']['output']>;
  defaultFdAccountId?: Maybe<Scalars['String']['output']>;
  defaultPaymentAccountId?: Maybe<Scalars['String']['output']>;
  defaultReloadAmt?: Maybe<Scalars['Int']['output']>;
  defaultScanAndPayAccountIdentifier?: Maybe<Scalars['String']['output']>;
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
   * Always true or false here, though `UpdateUserDetailsInput` lets it be left out, so an answer
   * can be shown without a fallback.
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

export type UserOrders = {
  __typename?: 'UserOrders';
  count: Scalars['Int']['output'];
  orders: Array<Order>;
  /** The cursor of the next page; none on the last one. */
  resumeAfter?: Maybe<Scalars['String']['output']>;
};

/**
 * The session ties the typed code to the `createOtp` call that sent it, so a code has to go with
 * the `sessionId` of its own request. Code and session are required, while the address and the
 * number are optional.
 */
export type ValidateOtpInput = {
  email?: InputMaybe<Scalars['String']['input']>;
  otpCode: Scalars['String']['input'];
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
  sessionId: Scalars['String']['input'];
};

/**
 * Leads to the same `SignInChallenge` as a one-time code does, so both ways of signing in can
 * share what follows.
 */
export type ValidateSignInLinkInput = {
  email: Scalars['String']['input'];
  jwt: Scalars['String']['input'];
};

/**
 * Has no field for an address, so a caller can't choose here where the mail goes.
 */
export type VerificationEmailInput = {
  platform?: InputMaybe<Platform>;
  stage?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Names a session, as `SendPhoneVerificationInput` does. That mutation answers only a Boolean, so
 * the caller has to hold on to the id between the two steps.
 */
export type VerifyPhoneNumberInput = {
  code: Scalars['String']['input'];
  platform?: InputMaybe<Platform>;
  sessionId: Scalars['String']['input'];
  stage?: InputMaybe<Scalars['String']['input']>;
};

export type VrPaymentInput = {
  merchantAccount?: InputMaybe<Scalars['String']['input']>;
  pspReference?: InputMaybe<Scalars['String']['input']>;
  /**
   * Easily confused with the next field: this is a yes or no about keeping the method, while
   * `storedPaymentMethodId` names one that is kept already.
   */
  storePaymentMethod?: InputMaybe<Scalars['Boolean']['input']>;
  storedPaymentMethodId?: InputMaybe<Scalars['String']['input']>;
};

export type WalletMerchants = {
  __typename?: 'WalletMerchants';
  prepaidMerchantId: Scalars['String']['output'];
  schemeMerchantId: Scalars['String']['output'];
};

/**
 * Both coordinates are required, so wherever a waypoint is present its position is complete; only
 * the waypoint as a whole, such as `Delivery.driver`, can be missing.
 */
export type Waypoint = {
  __typename?: 'Waypoint';
  latitude: Scalars['Float']['output'];
  longitude: Scalars['Float']['output'];
};
