/**
 * Describes the content system's GraphQL schema as TypeScript types, with no code that runs.
 * Scalars maps the built-in types, the object types build on it, and Query lists the entry points,
 * with one Args type for each field that takes arguments. Optional members wrapped in Maybe can be
 * absent, because a query did not select them, or null, because the content is empty. Texts and
 * pictures mostly sit in Locale wrappers with an en and a fr side. Unions collect what a list may
 * hold, and __typename or _type tells the members apart.
 */
export type Maybe<T> = T | null;
/**
 * The same widening as Maybe, kept under its own name for arguments. With the question mark on
 * filter members, a caller may omit a value, pass undefined or pass null.
 */
export type InputMaybe<T> = Maybe<T>;
/** All built-in and custom scalars, mapped to their actual values */
export type Scalars = {
  /**
   * Input is a string here, while the variable types of the single operations also let a number
   * through, as GraphQL's ID does.
   */
  ID: { input: string; output: string; }
  String: { input: string; output: string; }
  Boolean: { input: boolean; output: boolean; }
  /**
   * Int and Float both become number, so TypeScript accepts 1.5 for an Int argument and the
   * GraphQL side is the one that rejects it.
   */
  Int: { input: number; output: number; }
  Float: { input: number; output: number; }
  /**
   * A date arrives as text and must be parsed before it is compared or formatted as a date.
   */
  DateTime: { input: string; output: string; }
  /**
   * Typed unknown and not any, so code has to check or cast the value before reading into it.
   */
  JSON: { input: unknown; output: unknown; }
};

export type AccordionEntry = {
  /**
   * Optional because it is present just when a query selects it. The literal type makes it usable
   * for narrowing a union, but code that relies on it must be fed by a query that asks for
   * __typename.
   */
  __typename?: 'AccordionEntry';
  /**
   * The two texts belong to the closed and the open state of one entry; either may be null without
   * the other.
   */
  collapsedContent?: Maybe<LocaleString>;
  expandedContent?: Maybe<LocaleString>;
};

export type AccordionWidget = {
  __typename?: 'AccordionWidget';
  /**
   * Widgets carry a _key and not an _id: they live inside a page's list and have no root field to
   * fetch them by. As it is nullable, a list renderer needs another key to fall back on.
   */
  _key?: Maybe<Scalars['String']['output']>;
  _type?: Maybe<Scalars['String']['output']>;
  accordionContent?: Maybe<Array<AccordionEntry>>;
  accordionTitle?: Maybe<LocaleString>;
};

export type AdaptableMenuCard = {
  __typename?: 'AdaptableMenuCard';
  _id: Scalars['ID']['output'];
  ctaButtonText?: Maybe<LocaleString>;
  description?: Maybe<LocaleString>;
  header?: Maybe<LocaleString>;
  image?: Maybe<LocaleImages>;
  /**
   * One card can point at a menu entry or at an offer, so the element has to be narrowed before
   * its own fields are read.
   */
  menuElement?: Maybe<AdaptableMenuElement>;
  path?: Maybe<LocaleString>;
};

export type AdaptableMenuCardGroup = {
  __typename?: 'AdaptableMenuCardGroup';
  /**
   * Spelled with a capital C, as in MarketingCardGroup; a lower-case selection would not match the
   * schema field.
   */
  Cards?: Maybe<Array<AdaptableMenuCard>>;
  _id: Scalars['ID']['output'];
};

/**
 * Not all members share the MenuObject fields: SystemwideOffer does not extend it, and its name is
 * formatted content where the other four have a LocaleString. Narrow before reading name.
 */
export type AdaptableMenuElement = Combo | Item | Picker | Section | SystemwideOffer;

/**
 * Free text about a product, per language. The numbers and allergen levels are held elsewhere, in
 * Nutrition and OpAllergen.
 */
export type AdditionalItemInformation = {
  __typename?: 'AdditionalItemInformation';
  additives?: Maybe<LocaleString>;
  ingredients?: Maybe<LocaleString>;
  producerDetails?: Maybe<LocaleString>;
};

/**
 * A union with a single member. Through it a NutritionItem can hold further NutritionItems, so
 * code that walks the rows has to recurse.
 */
export type AdditionalNutritionItem = NutritionItem;

export type Alert = {
  __typename?: 'Alert';
  _id: Scalars['ID']['output'];
  body?: Maybe<LocaleString>;
  heading?: Maybe<LocaleString>;
  learnMoreText?: Maybe<LocaleString>;
  learnMoreUrl?: Maybe<LocaleString>;
};

/**
 * A replacement link together with a switch and a feature flag. NavigationDesktopLink holds one
 * beside its normal navLink.
 */
export type AlternateNavigationLink = {
  __typename?: 'AlternateNavigationLink';
  enabled?: Maybe<Scalars['Boolean']['output']>;
  launchDarklyFlagDependency?: Maybe<LaunchDarklyFlagReference>;
  navLink?: Maybe<NavigationTarget>;
};

/**
 * Carries no links of its own, just its identity in the page. The named anchors are separate
 * AnchorWidget entries.
 */
export type AnchorLinksWidget = {
  __typename?: 'AnchorLinksWidget';
  _key?: Maybe<Scalars['String']['output']>;
  _type?: Maybe<Scalars['String']['output']>;
};

export type AnchorWidget = {
  __typename?: 'AnchorWidget';
  _key?: Maybe<Scalars['String']['output']>;
  _type?: Maybe<Scalars['String']['output']>;
  /**
   * The anchor name is localized, so the same anchor can be called differently in each language.
   */
  anchorName?: Maybe<LocaleString>;
};

export type AppData = {
  __typename?: 'AppData';
  _id: Scalars['ID']['output'];
};

export type CallToActionEntry = {
  __typename?: 'CallToActionEntry';
  body?: Maybe<LocaleString>;
  buttonText?: Maybe<LocaleString>;
  heading?: Maybe<LocaleString>;
  image?: Maybe<LocaleImage>;
  link?: Maybe<LocaleString>;
  subheading?: Maybe<LocaleString>;
};

export type CallToActionWidget = {
  __typename?: 'CallToActionWidget';
  _key?: Maybe<Scalars['String']['output']>;
  _type?: Maybe<Scalars['String']['output']>;
  callToActionContent?: Maybe<Array<CallToActionEntry>>;
};

/**
 * option is typed by the MenuObject interface, so just the shared fields are readable until the
 * value is narrowed to a combo, item, picker or section.
 */
export type CartAddOnOption = {
  __typename?: 'CartAddOnOption';
  _key?: Maybe<Scalars['String']['output']>;
  maxAmount?: Maybe<Scalars['Int']['output']>;
  option?: Maybe<MenuObject>;
};

export type CartAddOnSection = {
  __typename?: 'CartAddOnSection';
  _key?: Maybe<Scalars['String']['output']>;
  /**
   * A second limit, for the section as a whole; each CartAddOnOption has its own maxAmount. Both
   * can be null, so neither can be assumed to be set.
   */
  maxAmount?: Maybe<Scalars['Int']['output']>;
  name?: Maybe<LocaleString>;
  options?: Maybe<Array<CartAddOnOption>>;
};

export type CartInitialLoader = {
  __typename?: 'CartInitialLoader';
  /**
   * The graphics are plain Image and not LocaleImage, so both languages share them, while the text
   * and title below are localized.
   */
  desktopGraphic?: Maybe<Image>;
  mobileGraphic?: Maybe<Image>;
  text?: Maybe<LocaleString>;
  title?: Maybe<LocaleString>;
};

/**
 * Three independent flags that can each be null as well as false. Code that tests them has to
 * decide what null means and do so alike for all three.
 */
export type ChannelExclusions = {
  __typename?: 'ChannelExclusions';
  delivery?: Maybe<Scalars['Boolean']['output']>;
  kiosk?: Maybe<Scalars['Boolean']['output']>;
  pickup?: Maybe<Scalars['Boolean']['output']>;
};

export type ClaimOnHistory = {
  __typename?: 'ClaimOnHistory';
  /**
   * The whole sentence around the link is formatted content, so it needs the block renderer and
   * not a plain text element.
   */
  linkText?: Maybe<LocaleBlockContent>;
};

/**
 * Titles and button labels are plain localized strings, while the explanation is formatted
 * content; the two kinds need different rendering. The button's target is localized too.
 */
export type ClaimPointsFailedSubmissionContent = {
  __typename?: 'ClaimPointsFailedSubmissionContent';
  buttonTitle?: Maybe<LocaleString>;
  buttonUrl?: Maybe<LocaleString>;
  failureTextBlock?: Maybe<LocaleBlockContent>;
  screenTitle?: Maybe<LocaleString>;
};

/**
 * Two separate buttons, each with a title and a target that can be null on their own. A button
 * with a title but no target is possible by these types.
 */
export type ClaimPointsScreenContent = {
  __typename?: 'ClaimPointsScreenContent';
  bottomButtonTitle?: Maybe<LocaleString>;
  bottomButtonUrl?: Maybe<LocaleString>;
  instructionsTextBlock?: Maybe<LocaleBlockContent>;
  rewardsIcon?: Maybe<LocaleImage>;
  screenTitle?: Maybe<LocaleString>;
  secondImage?: Maybe<LocaleImage>;
  topButtonTitle?: Maybe<LocaleString>;
  topButtonUrl?: Maybe<LocaleString>;
};

export type ClaimPointsUi = {
  /**
   * The literal keeps the schema's spelling with UI, although the TypeScript type is called
   * ClaimPointsUi. Comparisons and cache keys must use the literal.
   */
  __typename?: 'ClaimPointsUI';
  _id: Scalars['ID']['output'];
  claimOnHistory?: Maybe<ClaimOnHistory>;
};

export type ClaimQrCode = {
  __typename?: 'ClaimQrCode';
  body?: Maybe<LocaleBlockContent>;
  link?: Maybe<NavigationTarget>;
  title?: Maybe<LocaleString>;
};

/**
 * The same colour in up to four notations, each nullable. Code should pick one notation and have a
 * fallback, since no type here promises that hex is filled.
 */
export type Color = {
  __typename?: 'Color';
  alpha?: Maybe<Scalars['Float']['output']>;
  hex?: Maybe<Scalars['String']['output']>;
  hsl?: Maybe<HslaColor>;
  hsv?: Maybe<HsvaColor>;
  rgb?: Maybe<RgbaColor>;
};

/**
 * Extends the MenuObject fields with a main item and a list of slots. The intersection repeats the
 * shared fields with the same types, so a Combo can be passed wherever a MenuObject is expected.
 */
export type Combo = MenuObject & {
  __typename?: 'Combo';
  _id: Scalars['ID']['output'];
  _type: Scalars['String']['output'];
  channelExclusions?: Maybe<ChannelExclusions>;
  description?: Maybe<LocaleBlockContent>;
  hideCalories?: Maybe<Scalars['Boolean']['output']>;
  hideMainItemDescription?: Maybe<Scalars['Boolean']['output']>;
  hideNutritionLegalDisclaimer?: Maybe<Scalars['Boolean']['output']>;
  image?: Maybe<Image>;
  imageDescription?: Maybe<LocaleString>;
  /**
   * The main item stands apart from the slots in options, so a walk over options alone does not
   * reach it.
   */
  mainItem?: Maybe<Item>;
  menuObjectSettings?: Maybe<MenuObjectSettings>;
  name?: Maybe<LocaleString>;
  /**
   * The name options means something else on each kind of menu object: slots here, ItemOption on
   * an Item, PickerOption on a Picker, and whole menu objects on a Section or Menu. Narrow the
   * kind before looping.
   */
  options?: Maybe<Array<ComboSlot>>;
  promotion?: Maybe<MenuPromotion>;
  quickConfigs?: Maybe<Array<QuickConfig>>;
  showInStaticMenu?: Maybe<Scalars['Boolean']['output']>;
  /** series or parallel */
  uiPattern?: Maybe<Scalars['String']['output']>;
  vendorConfigs?: Maybe<VendorConfigs>;
};

/**
 * A place in a combo that is filled from a list of items. Amount bounds exist at two levels, for
 * the slot as a whole and for each ComboSlotOption, and both have to hold for a selection to fit
 * them.
 */
export type ComboSlot = {
  __typename?: 'ComboSlot';
  _id: Scalars['ID']['output'];
  _type: Scalars['String']['output'];
  maxAmount?: Maybe<Scalars['Int']['output']>;
  minAmount?: Maybe<Scalars['Int']['output']>;
  name?: Maybe<LocaleString>;
  options?: Maybe<Array<ComboSlotOption>>;
  respectMaximum?: Maybe<Scalars['Boolean']['output']>;
  /** show, collapsed, locked or hidden */
  uiPattern?: Maybe<Scalars['String']['output']>;
  vendorConfigs?: Maybe<VendorConfigs>;
};

export type ComboSlotOption = {
  __typename?: 'ComboSlotOption';
  /**
   * Required here, unlike the _key of the page widgets, so it can identify an option within its
   * slot without a fallback.
   */
  _key: Scalars['String']['output'];
  defaultAmount?: Maybe<Scalars['Int']['output']>;
  isPremium?: Maybe<Scalars['Boolean']['output']>;
  maxAmount?: Maybe<Scalars['Int']['output']>;
  minAmount?: Maybe<Scalars['Int']['output']>;
  /**
   * The item can be null even though the option exists, so a loop over a slot must skip or guard
   * such entries.
   */
  option?: Maybe<Item>;
};

/**
 * Tests one allergen's level against a number. Read on the scale of OpAllergen, greaterThan 1
 * matches levels 2 and 3, and lessThan 1 matches just 0.
 */
export type ConditionAllergen = {
  __typename?: 'ConditionAllergen';
  _type?: Maybe<Scalars['String']['output']>;
  allergenIdentifier?: Maybe<Scalars['String']['output']>;
  /** lessThan, greaterThan or equalTo */
  comparisonOperator?: Maybe<Scalars['String']['output']>;
  comparisonValue?: Maybe<Scalars['Float']['output']>;
};

export type ConditionItemOneOf = {
  __typename?: 'ConditionItemOneOf';
  _type?: Maybe<Scalars['String']['output']>;
  /**
   * Whole items are referenced, so a test for membership compares the _id of each and not object
   * identity.
   */
  items?: Maybe<Array<Item>>;
};

/**
 * The same three-part test as ConditionAllergen, but on a nutrient. nutritionIdentifier is a bare
 * string, so the compiler cannot tell whether it names a member of Nutrition.
 */
export type ConditionNutrition = {
  __typename?: 'ConditionNutrition';
  _type?: Maybe<Scalars['String']['output']>;
  comparisonOperator?: Maybe<Scalars['String']['output']>;
  comparisonValue?: Maybe<Scalars['Float']['output']>;
  nutritionIdentifier?: Maybe<Scalars['String']['output']>;
};

export type ConditionParentCategory = {
  __typename?: 'ConditionParentCategory';
  _type?: Maybe<Scalars['String']['output']>;
  /**
   * Holds a picker or a section and no comparison operator; this condition concerns where a
   * product sits and not how much of something it has.
   */
  parentCategory?: Maybe<ExplorerCategory>;
};

/**
 * Has the same fields as SystemwideOffer and differs just in __typename, so code for one can serve
 * the other. Against ConfigReward, the name is formatted content and the picture is a LocaleImages
 * pair under localizedImage.
 */
export type ConfigOffer = {
  __typename?: 'ConfigOffer';
  _id: Scalars['ID']['output'];
  _type: Scalars['String']['output'];
  backgroundImage?: Maybe<Image>;
  /**
   * A list of names, not one value; null leaves the offer without any stated day part.
   */
  daypart?: Maybe<Array<Scalars['String']['output']>>;
  description?: Maybe<LocaleBlockContent>;
  incentives?: Maybe<Array<IncentiveBenefit>>;
  isStackable?: Maybe<Scalars['Boolean']['output']>;
  localizedImage?: Maybe<LocaleImages>;
  /**
   * A second id beside _id. IncentiveFilter has a list for each, so an id must go into the list of
   * its own kind.
   */
  loyaltyEngineId?: Maybe<Scalars['ID']['output']>;
  moreInfo?: Maybe<LocaleBlockContent>;
  name?: Maybe<LocaleBlockContent>;
  offerPrice?: Maybe<Scalars['Int']['output']>;
  offerServiceMode?: Maybe<Scalars['String']['output']>;
  redemptionType?: Maybe<Scalars['String']['output']>;
  shortCode?: Maybe<Scalars['String']['output']>;
  vendorConfigs?: Maybe<VendorConfigs>;
};

/**
 * Shares its fields with Reward. Name and image are LocaleString and LocaleImage here, which is
 * why the reward fragment in quests.ts selects other fields than the offer fragment.
 */
export type ConfigReward = {
  __typename?: 'ConfigReward';
  _id: Scalars['ID']['output'];
  _type: Scalars['String']['output'];
  backgroundImage?: Maybe<Image>;
  daypart?: Maybe<Array<Scalars['String']['output']>>;
  description?: Maybe<LocaleBlockContent>;
  image?: Maybe<LocaleImage>;
  imageDescription?: Maybe<LocaleString>;
  incentiveNotInMenu?: Maybe<Scalars['Boolean']['output']>;
  /**
   * Reaches combos, items, pickers or a discount. Only the last is not a menu object: it has an
   * _id and _type but no name or image.
   */
  incentives?: Maybe<Array<IncentiveBenefit>>;
  loyaltyEngineId?: Maybe<Scalars['ID']['output']>;
  moreInfo?: Maybe<LocaleBlockContent>;
  name?: Maybe<LocaleString>;
  vendorConfigs?: Maybe<VendorConfigs>;
};

/**
 * Mind the direction of weekDays: here a true day switches the part off, while the WeekDays in
 * MarketingTileRuleSet switch a tile on. For the overnight case, 22:00 to 04:00 contains 23:30 and
 * 01:15 but not 12:00, so a plain test of start <= now < end would fail.
 */
export type DayPart = {
  __typename?: 'DayPart';
  displayName?: Maybe<LocaleString>;
  endTime?: Maybe<Scalars['String']['output']>;
  icon?: Maybe<Image>;
  key?: Maybe<Scalars['String']['output']>;
  /** Local time, HH:mm. A start after the end runs overnight. */
  startTime?: Maybe<Scalars['String']['output']>;
  /** The days on which the day part is off. */
  weekDays?: Maybe<WeekDays>;
};

export type DisplayGroup = {
  __typename?: 'DisplayGroup';
  name?: Maybe<LocaleString>;
};

/** A list filter: members ending in "_in" hold lists, the others single values. */
export type DocumentFilter = {
  _id?: InputMaybe<Scalars['ID']['input']>;
  /**
   * The list may be omitted or null as well as filled; its entries themselves cannot be null.
   */
  _id_in?: InputMaybe<Array<Scalars['ID']['input']>>;
};

export type EarningCalculation = {
  __typename?: 'EarningCalculation';
  _id: Scalars['ID']['output'];
  /**
   * A bare whole number; the type names no unit, so the caller has to know it.
   */
  offerRedemptionCooldownPeriod?: Maybe<Scalars['Int']['output']>;
};

/**
 * The image and message shown to a customer who is logged in. The logged-out counterpart in
 * LoyaltyOffersUi is an OffersCallToAction, which also has a button and a link.
 */
export type EndOfOffers = {
  __typename?: 'EndOfOffers';
  endOfOffersImage?: Maybe<LocaleImage>;
  endOfOffersMessage?: Maybe<LocaleString>;
};

/**
 * Both members extend MenuObject, so name and image can be read without narrowing; options cannot
 * be handled alike, because its elements differ.
 */
export type ExplorerCategory = Picker | Section;

export type FeatureAccount = {
  __typename?: 'FeatureAccount';
  _id: Scalars['ID']['output'];
  /**
   * The list mixes several kinds of setting, each storing its choice under different key members;
   * see OptInSetting.
   */
  emailAndPushOptInSettings?: Maybe<Array<OptInSetting>>;
};

export type FeatureAccountDeletePage = {
  __typename?: 'FeatureAccountDeletePage';
  _id: Scalars['ID']['output'];
  cancelButtonText?: Maybe<LocaleString>;
  confirmButtonText?: Maybe<LocaleString>;
  content?: Maybe<LocaleBlockContent>;
  errorText?: Maybe<LocaleString>;
  headerText?: Maybe<LocaleString>;
};

export type FeatureAccountForm = {
  __typename?: 'FeatureAccountForm';
  _id: Scalars['ID']['output'];
  /**
   * Several campaigns can be active together, so a form has to match one by its campaignId and not
   * take the first for granted.
   */
  activeCampaigns?: Maybe<Array<SignUpCampaign>>;
};

export type FeatureAccountRequestInfoPage = {
  __typename?: 'FeatureAccountRequestInfoPage';
  _id: Scalars['ID']['output'];
  confirmButtonText?: Maybe<LocaleString>;
  content?: Maybe<LocaleBlockContent>;
  errorText?: Maybe<LocaleString>;
  headerText?: Maybe<LocaleString>;
};

export type FeatureBeeperModal = {
  __typename?: 'FeatureBeeperModal';
  _id: Scalars['ID']['output'];
  beeperButtonText?: Maybe<LocaleString>;
  beeperModalBody?: Maybe<LocaleString>;
  beeperModalImage?: Maybe<LocaleImage>;
  beeperModalTitle?: Maybe<LocaleString>;
};

/**
 * Gathers legal texts of two kinds: some are plain localized strings and others formatted blocks.
 * Check the member's type before rendering, since a block passed as text would show as raw data.
 */
export type FeatureDisclaimers = {
  __typename?: 'FeatureDisclaimers';
  _id: Scalars['ID']['output'];
  calorie?: Maybe<LocaleBlockContent>;
  communicationPreferencesBlock?: Maybe<LocaleBlockContent>;
  deliveryDisclaimer?: Maybe<LocaleString>;
  deliveryLogo?: Maybe<LocaleImage>;
  /**
   * Despite its name this is text; the one picture in this type is deliveryLogo.
   */
  images?: Maybe<LocaleString>;
  itemAvailability?: Maybe<LocaleString>;
  offers?: Maybe<LocaleString>;
  superUpsell?: Maybe<LocaleBlockContent>;
};

export type FeatureDonation = {
  __typename?: 'FeatureDonation';
  /**
   * Just an id, so this document tells a caller no more than that it exists.
   */
  _id: Scalars['ID']['output'];
};

export type FeatureFoodware = {
  __typename?: 'FeatureFoodware';
  _id: Scalars['ID']['output'];
  items?: Maybe<Array<Item>>;
};

export type FeatureFooter = {
  __typename?: 'FeatureFooter';
  _id: Scalars['ID']['output'];
  /**
   * Uses the same NavigationSection type as the main navigation, so sections nest here too and one
   * renderer can serve both.
   */
  sections?: Maybe<Array<NavigationSection>>;
  socialIcons?: Maybe<SocialIconsWidget>;
};

export type FeatureGeolocationMapMarkers = {
  __typename?: 'FeatureGeolocationMapMarkers';
  _id: Scalars['ID']['output'];
  driverIcon?: Maybe<LocaleImage>;
};

export type FeatureGeolocationModal = {
  __typename?: 'FeatureGeolocationModal';
  _id: Scalars['ID']['output'];
  body?: Maybe<LocaleString>;
  header?: Maybe<LocaleString>;
};

/**
 * The gifts come with one legal text for the whole list; a Gift has none of its own.
 */
export type FeatureGift = {
  __typename?: 'FeatureGift';
  _id: Scalars['ID']['output'];
  gifts?: Maybe<Array<Gift>>;
  legalCopy?: Maybe<LocaleString>;
};

/**
 * Two separate component lists, chosen by whether the visitor is logged in. Neither builds on the
 * other, so a component meant for both audiences must be in both.
 */
export type FeatureHomePage = {
  __typename?: 'FeatureHomePage';
  _id: Scalars['ID']['output'];
  authenticated?: Maybe<HomePageConfiguration>;
  unauthenticated?: Maybe<HomePageConfiguration>;
};

/**
 * Site-wide pictures, nearly all per language. The loading graphics are the exception: they sit
 * one level deeper and have no language split.
 */
export type FeatureLayout = {
  __typename?: 'FeatureLayout';
  _id: Scalars['ID']['output'];
  appleWalletImage?: Maybe<LocaleImage>;
  defaultHeroImage?: Maybe<LocaleImage>;
  geolocationModalImage?: Maybe<LocaleImage>;
  giftCardImage?: Maybe<LocaleImage>;
  giftCardTextImage?: Maybe<LocaleImage>;
  googlePayImage?: Maybe<LocaleImage>;
  loadingGraphics?: Maybe<LoadingGraphics>;
};

/**
 * The root of the menu content. Most concerns come in variants: a default and a catering menu,
 * card groups for logged-in and other visitors, and upsell lists for catering, delivery and
 * restaurant. Callers choose the variant for the order at hand, and any of them can be null.
 */
export type FeatureMenu = {
  __typename?: 'FeatureMenu';
  _id: Scalars['ID']['output'];
  authAdaptableMenuCardGroup?: Maybe<AdaptableMenuCardGroup>;
  cartAddOnSections?: Maybe<Array<CartAddOnSection>>;
  cartAddOnSectionsCatering?: Maybe<Array<CartAddOnSection>>;
  cateringMenu?: Maybe<Menu>;
  /**
   * The definitions of the day parts, matched by their key; menu sections and offers state day
   * parts as strings.
   */
  dayParts?: Maybe<Array<DayPart>>;
  defaultMenu?: Maybe<Menu>;
  /**
   * These are full items and not donation-specific types, so they carry product codes like other
   * items.
   */
  donationItemsAtCheckout?: Maybe<Array<Item>>;
  donationTermAndConditionUrl?: Maybe<LocaleString>;
  unauthAdaptableMenuCardGroup?: Maybe<AdaptableMenuCardGroup>;
  upsellItemsAtCheckoutCatering?: Maybe<Array<MenuObject>>;
  upsellItemsAtCheckoutDelivery?: Maybe<Array<MenuObject>>;
  upsellItemsAtCheckoutRestaurant?: Maybe<Array<MenuObject>>;
};

/**
 * Desktop and mobile differ in shape: the desktop part is a flat list of links, while
 * navigationSections is a tree of named sections and pages.
 */
export type FeatureNavigation = {
  __typename?: 'FeatureNavigation';
  _id: Scalars['ID']['output'];
  navigationDesktop?: Maybe<NavigationDesktop>;
  navigationMobileHeaderButton?: Maybe<NavigationMobileHeaderButton>;
  navigationSections?: Maybe<Array<NavigationSection>>;
};

export type FeatureNutrition = {
  __typename?: 'FeatureNutrition';
  _id: Scalars['ID']['output'];
  /**
   * The entries themselves may be null, unlike those in the lists of FeatureMenu, so filter before
   * reading title or items.
   */
  nutritionTables?: Maybe<Array<Maybe<NutritionTable>>>;
  roundingRules?: Maybe<RoundingRules>;
};

export type FeatureOffers = {
  __typename?: 'FeatureOffers';
  _id: Scalars['ID']['output'];
};

/**
 * A text for each state of the payment screen: active, inactive and adding a first or new method.
 * The deletion dialog's texts are nested one level down.
 */
export type FeatureScanAndPay = {
  __typename?: 'FeatureScanAndPay';
  _id: Scalars['ID']['output'];
  activeStateText?: Maybe<LocaleBlockContent>;
  addNewPaymentMethodStateText?: Maybe<LocaleBlockContent>;
  header?: Maybe<LocaleString>;
  inactiveStateText?: Maybe<LocaleBlockContent>;
  paymentMethodDeletionModalText?: Maybe<PaymentMethodDeletionModalText>;
};

export type FeatureStaticMenu = {
  __typename?: 'FeatureStaticMenu';
  _id: Scalars['ID']['output'];
  itemUnavailableModal?: Maybe<ItemUnavailableModal>;
};

/**
 * Shares its name with the browser's global File. Importing the schema as a namespace, as the
 * operation files do, keeps the two apart.
 */
export type File = {
  __typename?: 'File';
  asset?: Maybe<FileAsset>;
};

export type FileAsset = {
  __typename?: 'FileAsset';
  assetId?: Maybe<Scalars['String']['output']>;
  path?: Maybe<Scalars['String']['output']>;
  url?: Maybe<Scalars['String']['output']>;
};

/**
 * Holds a list of conditions under one description. The path runs FilterGroup, then Filter, then
 * FilterCondition, and each of those lists can be null.
 */
export type Filter = {
  __typename?: 'Filter';
  _type?: Maybe<Scalars['String']['output']>;
  conditions?: Maybe<Array<FilterCondition>>;
  description?: Maybe<LocaleString>;
};

/**
 * Each kind names its own data members, so a matcher needs a branch per kind. The allergen and
 * nutrition kinds share comparisonOperator and comparisonValue and can share the comparing step.
 */
export type FilterCondition = ConditionAllergen | ConditionItemOneOf | ConditionNutrition | ConditionParentCategory;

export type FilterGroup = {
  __typename?: 'FilterGroup';
  _type?: Maybe<Scalars['String']['output']>;
  description?: Maybe<LocaleString>;
  /**
   * The group has its own description besides those of its filters, so both levels have text to
   * show.
   */
  filters?: Maybe<Array<Filter>>;
};

/**
 * Has no _id; giftId is the link to the rest of the program and can be null, so an entry without
 * one cannot be matched.
 */
export type Gift = {
  __typename?: 'Gift';
  /** As the main API knows it. */
  giftId?: Maybe<Scalars['String']['output']>;
  image?: Maybe<LocaleImage>;
  name?: Maybe<LocaleString>;
  points?: Maybe<Scalars['Int']['output']>;
};

export type GoogleAdSlot = {
  __typename?: 'GoogleAdSlot';
  _id: Scalars['ID']['output'];
  /**
   * A string and not a pair of numbers, so it has to be parsed or looked up to give a width and a
   * height.
   */
  adSlotSize?: Maybe<Scalars['String']['output']>;
  adUnitId?: Maybe<Scalars['String']['output']>;
};

export type HeaderWidget = {
  __typename?: 'HeaderWidget';
  _key?: Maybe<Scalars['String']['output']>;
  _type?: Maybe<Scalars['String']['output']>;
  headerImage?: Maybe<LocaleImage>;
  headingContent?: Maybe<LocaleString>;
  taglineContent?: Maybe<LocaleString>;
};

/**
 * A banner with one button. MainHero has the same members plus a list of cards.
 */
export type Hero = {
  __typename?: 'Hero';
  _id: Scalars['ID']['output'];
  buttonAction?: Maybe<LinkAction>;
  description?: Maybe<LocaleString>;
  image?: Maybe<LocaleImages>;
  title?: Maybe<LocaleString>;
};

/**
 * Several members, such as OffersSection, QuestsSection and RecentItems, carry just an _id. For
 * those the content tells which block to show and where in the list, and the data itself comes
 * from somewhere else.
 */
export type HomePageComponent = Alert | Hero | KelmsRewardsPointsSection | LiftTheLidSection | LockedOffers | MainHero | MarketingCardGroup | MarketingTileGroup | OffersSection | QuestsSection | RecentItems | RewardsSection;

export type HomePageConfiguration = {
  __typename?: 'HomePageConfiguration';
  /**
   * The order of this array is the order in which the content lists the blocks. A null list and an
   * empty one both leave nothing to show.
   */
  components?: Maybe<Array<HomePageComponent>>;
};

/**
 * Flat members for each day and side, so reading today's hours means building a key such as
 * monOpen. Thursday uses thr. All values are nullable strings, and a missing side must be handled
 * before any time arithmetic.
 */
export type HoursOfOperation = {
  __typename?: 'HoursOfOperation';
  _type?: Maybe<Scalars['String']['output']>;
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

export type HslaColor = {
  __typename?: 'HslaColor';
  a?: Maybe<Scalars['Float']['output']>;
  h?: Maybe<Scalars['Float']['output']>;
  l?: Maybe<Scalars['Float']['output']>;
  s?: Maybe<Scalars['Float']['output']>;
};

export type HsvaColor = {
  __typename?: 'HsvaColor';
  a?: Maybe<Scalars['Float']['output']>;
  h?: Maybe<Scalars['Float']['output']>;
  s?: Maybe<Scalars['Float']['output']>;
  v?: Maybe<Scalars['Float']['output']>;
};

/**
 * An asset with two editing hints. In Sanity, crop gives the share cut off each edge: left 0.1 and
 * right 0.2 keep 70 percent of the width. The hints are nullable, and null means the full picture
 * is used.
 */
export type Image = {
  __typename?: 'Image';
  _type?: Maybe<Scalars['String']['output']>;
  /**
   * Null when no picture was chosen, even though the Image around it exists; test the asset and
   * not just the wrapper.
   */
  asset?: Maybe<SanityImageAsset>;
  crop?: Maybe<ImageCrop>;
  hotspot?: Maybe<ImageHotspot>;
};

export type ImageAssetSource = {
  __typename?: 'ImageAssetSource';
  id?: Maybe<Scalars['String']['output']>;
  url?: Maybe<Scalars['String']['output']>;
};

/**
 * Fractions of the picture's size and not pixels, so the same crop holds at any scale.
 */
export type ImageCrop = {
  __typename?: 'ImageCrop';
  bottom?: Maybe<Scalars['Float']['output']>;
  left?: Maybe<Scalars['Float']['output']>;
  right?: Maybe<Scalars['Float']['output']>;
  top?: Maybe<Scalars['Float']['output']>;
};

/**
 * Marks the part to keep in view when the picture is cut to another shape, in fractions like the
 * crop.
 */
export type ImageHotspot = {
  __typename?: 'ImageHotspot';
  height?: Maybe<Scalars['Float']['output']>;
  width?: Maybe<Scalars['Float']['output']>;
  x?: Maybe<Scalars['Float']['output']>;
  y?: Maybe<Scalars['Float']['output']>;
};

/**
 * Small facts about the picture that come with the asset, so a page can use them before the
 * picture itself has loaded.
 */
export type ImageMetadata = {
  __typename?: 'ImageMetadata';
  lqip?: Maybe<Scalars['String']['output']>;
  palette?: Maybe<ImagePalette>;
};

export type ImagePalette = {
  __typename?: 'ImagePalette';
  /**
   * The one swatch that this schema offers; background and foreground in it can each be null.
   */
  dominant?: Maybe<PaletteSwatch>;
};

export type ImageWidget = {
  __typename?: 'ImageWidget';
  _key?: Maybe<Scalars['String']['output']>;
  _type?: Maybe<Scalars['String']['output']>;
  /**
   * Not localized, unlike the caption and description around it.
   */
  attributionLink?: Maybe<Scalars['String']['output']>;
  caption?: Maybe<LocaleString>;
  image?: Maybe<LocaleImage>;
  imageDescription?: Maybe<LocaleString>;
};

/**
 * A pair of pictures, for the app and for the kiosk. imageDescription is a plain string because
 * the LocaleImages wrapper has already split the languages, whereas next to a LocaleImage the
 * description is a LocaleString.
 */
export type Images = {
  __typename?: 'Images';
  _type?: Maybe<Scalars['String']['output']>;
  app?: Maybe<Image>;
  imageDescription?: Maybe<Scalars['String']['output']>;
  kiosk?: Maybe<Image>;
};

/** What an offer or a reward gives. */
export type IncentiveBenefit = Combo | Item | OfferDiscount | Picker;

/**
 * Two lists for two kinds of id and no single-value members, so looking up one document means
 * passing a list of one. Entries are typed String and not ID.
 */
export type IncentiveFilter = {
  _id_in?: InputMaybe<Array<Scalars['String']['input']>>;
  loyaltyEngineId_in?: InputMaybe<Array<Scalars['String']['input']>>;
};

/**
 * A single product and the richest of the menu objects: nutrition, allergens, options and product
 * codes all hang here. Combos refer to it through their main item and slots, and pickers through
 * their options.
 */
export type Item = MenuObject & {
  __typename?: 'Item';
  _id: Scalars['ID']['output'];
  _type: Scalars['String']['output'];
  additionalItemInformation?: Maybe<AdditionalItemInformation>;
  /**
   * Null when no levels are recorded, which says nothing about whether an allergen is present.
   */
  allergens?: Maybe<OpAllergen>;
  channelExclusions?: Maybe<ChannelExclusions>;
  description?: Maybe<LocaleBlockContent>;
  hideCalories?: Maybe<Scalars['Boolean']['output']>;
  hideNutritionLegalDisclaimer?: Maybe<Scalars['Boolean']['output']>;
  image?: Maybe<Image>;
  imageDescription?: Maybe<LocaleString>;
  /**
   * A nullable flag. Code that hides or skips such items should test for true, so that null counts
   * as an ordinary item.
   */
  isDummyItem?: Maybe<Scalars['Boolean']['output']>;
  labelAsPerPerson?: Maybe<Scalars['Boolean']['output']>;
  menuObjectSettings?: Maybe<MenuObjectSettings>;
  name?: Maybe<LocaleString>;
  nutrition?: Maybe<Nutrition>;
  /**
   * A second set of figures beside nutrition, with the same members; each can be null without the
   * other, so choose one and keep to it within a view.
   */
  nutritionWithModifiers?: Maybe<Nutrition>;
  operationalItem?: Maybe<OperationalItem>;
  /**
   * The groups in which the product can be changed. The chain runs ItemOption, ItemOptionModifier,
   * ModifierMultiplier, Modifier.
   */
  options?: Maybe<Array<ItemOption>>;
  productHierarchy?: Maybe<ProductHierarchy>;
  promotion?: Maybe<MenuPromotion>;
  quickConfigs?: Maybe<Array<QuickConfig>>;
  rewardEligible?: Maybe<Scalars['Boolean']['output']>;
  showInStaticMenu?: Maybe<Scalars['Boolean']['output']>;
  vendorConfigs?: Maybe<VendorConfigs>;
};

/**
 * The same shape as DocumentFilter, so TypeScript lets one stand in for the other; a query's
 * variable must still be declared with the name the schema uses.
 */
export type ItemFilter = {
  _id?: InputMaybe<Scalars['ID']['input']>;
  _id_in?: InputMaybe<Array<Scalars['ID']['input']>>;
};

/**
 * One group of choices on a product. The amounts bound the group as a whole, while the single
 * modifiers in options have no bounds of their own.
 */
export type ItemOption = {
  __typename?: 'ItemOption';
  _key: Scalars['String']['output'];
  _type: Scalars['String']['output'];
  allowMultipleSelections?: Maybe<Scalars['Boolean']['output']>;
  /** boolean, stepper or selector */
  componentStyle?: Maybe<Scalars['String']['output']>;
  /**
   * Holds just a name, so options that belong together can be matched by that text alone.
   */
  displayGroup?: Maybe<DisplayGroup>;
  displayModifierMultiplierName?: Maybe<Scalars['Boolean']['output']>;
  injectDefaultSelection?: Maybe<Scalars['Boolean']['output']>;
  maxAmount?: Maybe<Scalars['Int']['output']>;
  minAmount?: Maybe<Scalars['Int']['output']>;
  name?: Maybe<LocaleString>;
  options?: Maybe<Array<ItemOptionModifier>>;
  upsellModifier?: Maybe<Scalars['Boolean']['output']>;
};

export type ItemOptionModifier = {
  __typename?: 'ItemOptionModifier';
  _key: Scalars['String']['output'];
  _type: Scalars['String']['output'];
  /**
   * Marks what is chosen before the customer changes anything. A flag on each modifier, so the
   * type does not rule out none or several in one group.
   */
  default?: Maybe<Scalars['Boolean']['output']>;
  /**
   * The pairing of a modifier with an amount. Product codes can sit here, on the multiplier and on
   * the modifier inside it, since all three have vendorConfigs.
   */
  modifierMultiplier?: Maybe<ModifierMultiplier>;
  name?: Maybe<LocaleString>;
  nutrition?: Maybe<Nutrition>;
  vendorConfigs?: Maybe<VendorConfigs>;
};

export type ItemUnavailableModal = {
  __typename?: 'ItemUnavailableModal';
  _key?: Maybe<Scalars['String']['output']>;
  _type?: Maybe<Scalars['String']['output']>;
  body?: Maybe<LocaleString>;
  /**
   * continue is a reserved word: fine as a property, but destructuring needs a new name, as in {
   * continue: label }.
   */
  continue?: Maybe<LocaleString>;
  header?: Maybe<LocaleString>;
  image?: Maybe<LocaleImage>;
  /**
   * An extra text for the delivery case, beside the general body.
   */
  itemNotAvailableForDelivery?: Maybe<LocaleString>;
  selectNew?: Maybe<LocaleString>;
};

export type KelmsRewardsPointsSection = {
  __typename?: 'KelmsRewardsPointsSection';
  _id: Scalars['ID']['output'];
  welcomeText?: Maybe<LocaleString>;
};

/**
 * Refers to something by a string key instead of embedding it. The types do not tie the key to its
 * target, so a lookup can come back empty and has to be handled.
 */
export type KeyReference = {
  __typename?: 'KeyReference';
  value?: Maybe<Scalars['String']['output']>;
};

/**
 * Names a LaunchDarkly flag; the flag's current value is not content and has to be asked from
 * LaunchDarkly.
 */
export type LaunchDarklyFlagReference = {
  __typename?: 'LaunchDarklyFlagReference';
  launchDarklyFlag?: Maybe<Scalars['String']['output']>;
};

/**
 * The texts and pictures of one game, laid out flat. Prefixes group them by screen: allSet,
 * dailyDrawEntryScreen, gamePlay, lockoutScreen, losingScreen, prizes, shareRoll, sharedLanding
 * and timeline. A new screen text fits best under its prefix, and since each member is nullable, a
 * screen has to cope with any of them being empty.
 */
export type LiftTheLid = {
  __typename?: 'LiftTheLid';
  _id: Scalars['ID']['output'];
  allSetClaimFailedHeaderText?: Maybe<LocaleString>;
  allSetEmailSentText?: Maybe<LocaleString>;
  allSetHeaderText?: Maybe<LocaleString>;
  allSetLegalBlock?: Maybe<LocaleBlockContent>;
  dailyDrawEntryScreenEmailSentText?: Maybe<LocaleBlockContent>;
  dailyDrawEntryScreenOfficialRulesText?: Maybe<LocaleBlockContent>;
  dailyDrawEntryScreenPrizeImage?: Maybe<LocaleImages>;
  dailyDrawEntryScreenPrizeName?: Maybe<LocaleString>;
  dailyDrawEntryScreenSubtitle?: Maybe<LocaleString>;
  dailyDrawEntryScreenTitle?: Maybe<LocaleString>;
  /**
   * The desktop pictures are separate members beside gamePlayImage, prizesImage and sponsorsImage,
   * and can be null when those are not.
   */
  desktopGamePlayImage?: Maybe<LocaleImages>;
  desktopPrizesImage?: Maybe<LocaleImages>;
  desktopSponsorsImage?: Maybe<LocaleImages>;
  /**
   * The empty timeline has two sets of button, image and text: these three without the infix and
   * another three for when the earning period has ended.
   */
  emptyTimelineButtonBlock?: Maybe<LocaleBlockContent>;
  emptyTimelineEarningPeriodEndedButtonBlock?: Maybe<LocaleBlockContent>;
  emptyTimelineEarningPeriodEndedImage?: Maybe<LocaleImages>;
  emptyTimelineEarningPeriodEndedTextBlock?: Maybe<LocaleBlockContent>;
  emptyTimelineImage?: Maybe<LocaleImages>;
  emptyTimelineTextBlock?: Maybe<LocaleBlockContent>;
  footerLinks?: Maybe<Array<LiftTheLidFooterLink>>;
  gamePlayButtonText?: Maybe<LocaleBlockContent>;
  gamePlayHeader?: Maybe<LocaleBlockContent>;
  gamePlayImage?: Maybe<LocaleImages>;
  gamePlayTextBlock?: Maybe<LocaleBlockContent>;
  gamePlayUnauthButtonText?: Maybe<LocaleString>;
  gamePlayUnauthButtonVariant?: Maybe<Scalars['String']['output']>;
  howManyTextBlock?: Maybe<LocaleBlockContent>;
  /**
   * A sequence, so the array order matters: it is the order of the frames.
   */
  liftlidAnimationFrames?: Maybe<Array<LocaleImages>>;
  lockoutScreenButtonText?: Maybe<LocaleString>;
  lockoutScreenImage?: Maybe<LocaleImages>;
  lockoutScreenTextBlock?: Maybe<LocaleBlockContent>;
  losingScreenButtonText?: Maybe<LocaleString>;
  losingScreenImage?: Maybe<LocaleImages>;
  losingScreenSubtitle?: Maybe<LocaleString>;
  losingScreenTitle?: Maybe<LocaleString>;
  moneyStackImage?: Maybe<LocaleImages>;
  planeImage?: Maybe<LocaleImages>;
  /**
   * Prizes for display, without any key. The list in rewards is another type that does have a key
   * and can be matched to a prize that was won.
   */
  prizes?: Maybe<Array<LiftTheLidListedPrize>>;
  prizesButtonText?: Maybe<LocaleBlockContent>;
  prizesDisclaimerText?: Maybe<LocaleString>;
  prizesHeader?: Maybe<LocaleBlockContent>;
  prizesImage?: Maybe<LocaleImages>;
  prizesSeparator?: Maybe<LocaleBlockContent>;
  prizesTabDescriptionText?: Maybe<LocaleString>;
  prizesTabHeader?: Maybe<LocaleBlockContent>;
  prizesTextBlock?: Maybe<LocaleBlockContent>;
  rewards?: Maybe<Array<LiftTheLidPrize>>;
  rewardsHeaderSubtitleText?: Maybe<LocaleString>;
  rewardsHeaderText?: Maybe<LocaleString>;
  rulesLinkPath?: Maybe<LocaleString>;
  rulesLinkText?: Maybe<LocaleString>;
  shareRollReclaimButtonText?: Maybe<LocaleString>;
  shareRollReclaimDescriptionText?: Maybe<LocaleString>;
  shareRollReclaimQuestionText?: Maybe<LocaleString>;
  shareRollShare?: Maybe<LocaleString>;
  shareRollTextBlock?: Maybe<LocaleBlockContent>;
  /**
   * Localized like the texts around it, so the shared address can depend on the language.
   */
  shareRollURL?: Maybe<LocaleString>;
  shareRollYouHave?: Maybe<LocaleString>;
  shareRollsDisclaimer?: Maybe<LocaleBlockContent>;
  shareYourRollsLinkText?: Maybe<LocaleString>;
  /**
   * The texts for a shared link that does not work, separate from the normal sharing texts above.
   */
  sharedLandingBadLinkButtonBlock?: Maybe<LocaleBlockContent>;
  sharedLandingBadLinkHeaderBlock?: Maybe<LocaleBlockContent>;
  sharedLandingBadLinkImage?: Maybe<LocaleImages>;
  sharedLandingBadLinkTextBlock?: Maybe<LocaleBlockContent>;
  skillsQuestionHeaderText?: Maybe<LocaleString>;
  skillsQuestionsGroup?: Maybe<Array<SkillsTest>>;
  sponsorTitle?: Maybe<LocaleString>;
  sponsorsImage?: Maybe<LocaleImages>;
  timelineButtonText?: Maybe<LocaleBlockContent>;
  timelineEntries?: Maybe<Array<LiftTheLidTimelineEntry>>;
  timelineHeader?: Maybe<LocaleBlockContent>;
  /**
   * The qualifier stands at the end here, while the empty-timeline members have it in the middle;
   * search for both spellings when changing this state.
   */
  timelineImageEarningPeriodEnded?: Maybe<LocaleImages>;
  timelineTextBlock?: Maybe<LocaleBlockContent>;
  timelineTextBlockEarningPeriodEnded?: Maybe<LocaleBlockContent>;
};

export type LiftTheLidFooterLink = {
  __typename?: 'LiftTheLidFooterLink';
  _key?: Maybe<Scalars['String']['output']>;
  footerLinkLocalizedPath?: Maybe<LocaleString>;
  footerLinkText?: Maybe<LocaleString>;
  footerText?: Maybe<LocaleString>;
  footerTitle?: Maybe<LocaleString>;
};

export type LiftTheLidListedPrize = {
  __typename?: 'LiftTheLidListedPrize';
  header?: Maybe<LocaleBlockContent>;
  image?: Maybe<LocaleImages>;
  /**
   * Formatted content and not a number, so it can be shown but not used for sums.
   */
  numberAwarded?: Maybe<LocaleBlockContent>;
  text?: Maybe<LocaleBlockContent>;
};

export type LiftTheLidPrize = {
  __typename?: 'LiftTheLidPrize';
  allSetBlurbBlock?: Maybe<LocaleBlockContent>;
  image?: Maybe<LocaleImages>;
  /**
   * A nullable string and the one member here suited to looking up an entry; the others are
   * content to show.
   */
  key?: Maybe<Scalars['String']['output']>;
  rewardCodeDescription?: Maybe<LocaleBlockContent>;
  rewardName?: Maybe<LocaleString>;
  rewardYouWonMessageBlock?: Maybe<LocaleBlockContent>;
};

export type LiftTheLidSection = {
  __typename?: 'LiftTheLidSection';
  _id: Scalars['ID']['output'];
};

export type LiftTheLidTimelineEntry = {
  __typename?: 'LiftTheLidTimelineEntry';
  buttonText?: Maybe<LocaleString>;
  description?: Maybe<LocaleString>;
  headerColor?: Maybe<Scalars['String']['output']>;
  image?: Maybe<LocaleImages>;
  key?: Maybe<Scalars['String']['output']>;
  /**
   * A plain string, so the compiler cannot check that a switch over its values is complete; keep a
   * default branch.
   */
  state?: Maybe<Scalars['String']['output']>;
  timelineHeader?: Maybe<LocaleString>;
};

/**
 * Two forms of target: actionUrl is localized, route is one string for both languages. Both are
 * nullable, so code must settle which goes first and what happens when neither is set.
 */
export type LinkAction = {
  __typename?: 'LinkAction';
  actionText?: Maybe<LocaleString>;
  actionUrl?: Maybe<LocaleString>;
  route?: Maybe<Scalars['String']['output']>;
};

/**
 * The success dialog has two more targets than the default one: a download button with its own
 * address, and a picture with a description.
 */
export type LinkCardActivationSuccessModal = {
  __typename?: 'LinkCardActivationSuccessModal';
  closeButtonLabel?: Maybe<LocaleString>;
  ctaButtonLabel?: Maybe<LocaleString>;
  description?: Maybe<LocaleString>;
  downloadAppButtonLabel?: Maybe<LocaleString>;
  downloadAppUrl?: Maybe<LocaleString>;
  image?: Maybe<LocaleImage>;
  imageDescription?: Maybe<LocaleString>;
  title?: Maybe<LocaleString>;
};

export type LinkCardDefaultModal = {
  __typename?: 'LinkCardDefaultModal';
  closeButtonLabel?: Maybe<LocaleString>;
  content?: Maybe<LocaleString>;
  ctaButtonLabel?: Maybe<LocaleString>;
  title?: Maybe<LocaleString>;
};

/**
 * Four plain texts with no place for an error code or detail, so one message serves for each
 * failure.
 */
export type LinkCardErrorModal = {
  __typename?: 'LinkCardErrorModal';
  closeButtonLabel?: Maybe<LocaleString>;
  ctaButtonLabel?: Maybe<LocaleString>;
  subtitle?: Maybe<LocaleString>;
  title?: Maybe<LocaleString>;
};

export type LinkCardSection = {
  __typename?: 'LinkCardSection';
  ctaButtonLabel?: Maybe<LocaleString>;
  image?: Maybe<LocaleImage>;
  imageDescription?: Maybe<LocaleString>;
  subtitle?: Maybe<LocaleString>;
  title?: Maybe<LocaleString>;
};

export type LinkPhysicalCardUi = {
  /**
   * The schema's spelling, with UI, which differs from the TypeScript name above.
   */
  __typename?: 'LinkPhysicalCardUI';
  _id: Scalars['ID']['output'];
};

/**
 * A label and a target, both localized, so a link can lead to another path in each language. It
 * doubles as the navigation link through NavigationTarget.
 */
export type LinkWidget = {
  __typename?: 'LinkWidget';
  _key?: Maybe<Scalars['String']['output']>;
  _type?: Maybe<Scalars['String']['output']>;
  link?: Maybe<LocaleString>;
  text?: Maybe<LocaleString>;
};

export type LoadingGraphics = {
  __typename?: 'LoadingGraphics';
  cartInitialLoader?: Maybe<CartInitialLoader>;
};

/** Formatted text as the content system's blocks. */
export type LocaleBlockContent = {
  __typename?: 'LocaleBlockContent';
  _type?: Maybe<Scalars['String']['output']>;
  /**
   * Raw blocks as JSON, null when this language has no text. Queries in this folder alias it as
   * localeRaw, so components need not name a language.
   */
  enRaw?: Maybe<Scalars['JSON']['output']>;
  frRaw?: Maybe<Scalars['JSON']['output']>;
};

export type LocaleBlockTextWidget = {
  __typename?: 'LocaleBlockTextWidget';
  _key?: Maybe<Scalars['String']['output']>;
  _type?: Maybe<Scalars['String']['output']>;
  localeBlockText?: Maybe<LocaleBlockContent>;
};

export type LocaleFile = {
  __typename?: 'LocaleFile';
  en?: Maybe<File>;
  fr?: Maybe<File>;
};

/**
 * One picture per language. Do not confuse it with LocaleImages, whose language sides hold an app
 * and kiosk pair: here the asset is at en.asset, there at en.app.asset.
 */
export type LocaleImage = {
  __typename?: 'LocaleImage';
  _type?: Maybe<Scalars['String']['output']>;
  en?: Maybe<Image>;
  fr?: Maybe<Image>;
};

export type LocaleImages = {
  __typename?: 'LocaleImages';
  /**
   * This wrapper has a _type as LocaleImage does, and its value is a plain string, so the two
   * cannot be told apart by the compiler through it.
   */
  _type?: Maybe<Scalars['String']['output']>;
  en?: Maybe<Images>;
  fr?: Maybe<Images>;
};

/**
 * The path is one step deeper than in a LocaleString: en.current and not en.
 */
export type LocaleSlug = {
  __typename?: 'LocaleSlug';
  en?: Maybe<Slug>;
  fr?: Maybe<Slug>;
};

/**
 * The wrapper for nearly all short texts. Queries pick one side under an alias, as in
 * name{locale:en}, so a component reads name.locale. Each side is nullable and the types give no
 * fallback from one language to the other.
 */
export type LocaleString = {
  __typename?: 'LocaleString';
  _type?: Maybe<Scalars['String']['output']>;
  en?: Maybe<Scalars['String']['output']>;
  fr?: Maybe<Scalars['String']['output']>;
};

export type LockedOffers = {
  __typename?: 'LockedOffers';
  /**
   * Just an id: as a home page component it marks a place and carries no offers.
   */
  _id: Scalars['ID']['output'];
};

export type LoyaltyBackground = {
  __typename?: 'LoyaltyBackground';
  image?: Maybe<Image>;
};

export type LoyaltyButtonArrayWidget = {
  __typename?: 'LoyaltyButtonArrayWidget';
  _key?: Maybe<Scalars['String']['output']>;
  /**
   * The elements are button widgets with their own componentKey, separate from the key of this
   * list.
   */
  buttons?: Maybe<Array<LoyaltyButtonLinkTextWidget>>;
  componentKey?: Maybe<Scalars['String']['output']>;
};

export type LoyaltyButtonLinkTextWidget = {
  __typename?: 'LoyaltyButtonLinkTextWidget';
  _key?: Maybe<Scalars['String']['output']>;
  componentKey?: Maybe<Scalars['String']['output']>;
  link?: Maybe<LinkWidget>;
  /**
   * A plain string that the single LoyaltyButtonWidget lacks; otherwise the two button types have
   * the same members.
   */
  type?: Maybe<Scalars['String']['output']>;
};

export type LoyaltyButtonWidget = {
  __typename?: 'LoyaltyButtonWidget';
  _key?: Maybe<Scalars['String']['output']>;
  componentKey?: Maybe<Scalars['String']['output']>;
  link?: Maybe<LinkWidget>;
};

/**
 * Groups tiers under a name. options here are LoyaltyTier, each with its own point count.
 */
export type LoyaltyCategory = {
  __typename?: 'LoyaltyCategory';
  _id: Scalars['ID']['output'];
  description?: Maybe<LocaleBlockContent>;
  name?: Maybe<LocaleString>;
  options?: Maybe<Array<LoyaltyTier>>;
};

export type LoyaltyConfiguration = {
  __typename?: 'LoyaltyConfiguration';
  _id: Scalars['ID']['output'];
  /**
   * One tier is singled out beside the categories, so it may or may not also be found by walking
   * them.
   */
  bankMyRewardTier?: Maybe<LoyaltyTier>;
  categories?: Maybe<Array<LoyaltyCategory>>;
  onboardingQuickSelectTiers?: Maybe<Array<LoyaltyTier>>;
};

/**
 * The texts of the loyalty pages, prefixed by tab: details, history and rewardSetup. detailsSteps
 * is an ordered list, and the others are single texts or pictures.
 */
export type LoyaltyContent = {
  __typename?: 'LoyaltyContent';
  _id: Scalars['ID']['output'];
  birthdayLegalText?: Maybe<LocaleString>;
  detailsHeroImage?: Maybe<LocaleImages>;
  detailsSteps?: Maybe<Array<LoyaltyStep>>;
  detailsStepsHeading?: Maybe<LocaleString>;
  detailsTabName?: Maybe<LocaleString>;
  detailsTerms?: Maybe<LocaleBlockContent>;
  historyPageSubtext?: Maybe<LocaleString>;
  historyPageText?: Maybe<LocaleString>;
  historyTabName?: Maybe<LocaleString>;
  pointsUpdateText?: Maybe<LocaleString>;
  rewardSetupTabName?: Maybe<LocaleString>;
  rewardsUnavailableBlockText?: Maybe<LocaleBlockContent>;
};

/**
 * What to show when there is nothing to list: texts, a button and optionally a row of marketing
 * tiles. LoyaltyUi uses it for noRewardPoints.
 */
export type LoyaltyEmptyState = {
  __typename?: 'LoyaltyEmptyState';
  buttonAction?: Maybe<LinkAction>;
  description?: Maybe<LocaleBlockContent>;
  headerText?: Maybe<LocaleString>;
  image?: Maybe<LocaleImages>;
  marketingTileList?: Maybe<MarketingTileList>;
  subtitle?: Maybe<LocaleString>;
  terms?: Maybe<LocaleBlockContent>;
  title?: Maybe<LocaleString>;
};

export type LoyaltyImageWidget = {
  __typename?: 'LoyaltyImageWidget';
  _key?: Maybe<Scalars['String']['output']>;
  componentKey?: Maybe<Scalars['String']['output']>;
  image?: Maybe<LocaleImage>;
};

export type LoyaltyOffersUi = {
  __typename?: 'LoyaltyOffersUI';
  _id: Scalars['ID']['output'];
  endOfOffersLoggedIn?: Maybe<EndOfOffers>;
  /**
   * Another type than the logged-in member above: this one can carry a button, a link and a
   * minimum number of offers, but no image.
   */
  endOfOffersLoggedOut?: Maybe<OffersCallToAction>;
};

export type LoyaltyPaymentMethodWidget = {
  __typename?: 'LoyaltyPaymentMethodWidget';
  _key?: Maybe<Scalars['String']['output']>;
  componentKey?: Maybe<Scalars['String']['output']>;
  title?: Maybe<LocaleString>;
};

export type LoyaltyQrAndShortCodeModalContent = {
  /**
   * Keeps the capital QR of the schema, where the TypeScript name has Qr.
   */
  __typename?: 'LoyaltyQRAndShortCodeModalContent';
  _key?: Maybe<Scalars['String']['output']>;
  buttonCtaLabel?: Maybe<LocaleString>;
  details?: Maybe<LocaleBlockContent>;
  image?: Maybe<Image>;
  title?: Maybe<LocaleString>;
};

export type LoyaltyQrCodeWidget = {
  __typename?: 'LoyaltyQRCodeWidget';
  _key?: Maybe<Scalars['String']['output']>;
  componentKey?: Maybe<Scalars['String']['output']>;
  expirationMessage?: Maybe<LocaleString>;
  phoneNumberTextMessage?: Maybe<LocaleString>;
  subtitle?: Maybe<LocaleString>;
  title?: Maybe<LocaleString>;
};

/**
 * The texts for the states of a quest: not enrolled, enrolled, completed, and completed and
 * redeemed. Two queries split it, one for the card texts and one for the step image, step text and
 * bonus points text, so neither result holds the whole type.
 */
export type LoyaltyQuestsUi = {
  __typename?: 'LoyaltyQuestsUI';
  _id: Scalars['ID']['output'];
  bonusPointsIncentiveDescription?: Maybe<LocaleString>;
  completedAndRedeemedBonusPointsDescription?: Maybe<LocaleString>;
  completedAndRedeemedDescription?: Maybe<LocaleString>;
  completedButton?: Maybe<LocaleString>;
  completedDescription?: Maybe<LocaleString>;
  enrolledButton?: Maybe<LocaleString>;
  genericStepImage?: Maybe<LocaleImage>;
  genericStepText?: Maybe<LocaleString>;
  notEnrolledButton?: Maybe<LocaleString>;
};

export type LoyaltyShortCodeWidget = {
  __typename?: 'LoyaltyShortCodeWidget';
  _key?: Maybe<Scalars['String']['output']>;
  alternativeTitle?: Maybe<LocaleString>;
  componentKey?: Maybe<Scalars['String']['output']>;
  /**
   * A localized string, so the code shown by default can differ by language.
   */
  defaultCode?: Maybe<LocaleString>;
  subtitle?: Maybe<LocaleString>;
  title?: Maybe<LocaleString>;
};

export type LoyaltyStep = {
  __typename?: 'LoyaltyStep';
  _key?: Maybe<Scalars['String']['output']>;
  body?: Maybe<LocaleString>;
  title?: Maybe<LocaleString>;
};

export type LoyaltyTextWidget = {
  __typename?: 'LoyaltyTextWidget';
  _key?: Maybe<Scalars['String']['output']>;
  componentKey?: Maybe<Scalars['String']['output']>;
  text?: Maybe<LocaleString>;
};

/**
 * A level with its price in points. points can be null, so sorting or comparing tiers needs a rule
 * for that case.
 */
export type LoyaltyTier = {
  __typename?: 'LoyaltyTier';
  _id: Scalars['ID']['output'];
  description?: Maybe<LocaleBlockContent>;
  image?: Maybe<Image>;
  name?: Maybe<LocaleString>;
  points?: Maybe<Scalars['Int']['output']>;
};

export type LoyaltyTitleWidget = {
  __typename?: 'LoyaltyTitleWidget';
  _key?: Maybe<Scalars['String']['output']>;
  componentKey?: Maybe<Scalars['String']['output']>;
  title?: Maybe<LocaleString>;
};

export type LoyaltyUi = {
  __typename?: 'LoyaltyUI';
  _id: Scalars['ID']['output'];
  imageBackground?: Maybe<LoyaltyBackground>;
  noRewardPoints?: Maybe<LoyaltyEmptyState>;
  /**
   * Several dialogs hang here, each its own type with differently named buttons: confirmButton and
   * discardButton in this one, actionButton and dismissButtonText in the confirmation one.
   */
  overrideShortCodeModalContent?: Maybe<OverrideShortCodeModalContent>;
  rewardsLearnMoreIcon?: Maybe<LocaleImage>;
  rewardsLogo?: Maybe<LocaleImage>;
  rewardsLogoInverted?: Maybe<LocaleImage>;
  shortCodeConfirmationModalContent?: Maybe<ShortCodeConfirmationModalContent>;
  surpriseAndDelightModalContent?: Maybe<SurpriseAndDelightModalContent>;
};

export type MainHero = {
  __typename?: 'MainHero';
  _id: Scalars['ID']['output'];
  buttonAction?: Maybe<LinkAction>;
  /**
   * The cards are what sets this apart from Hero. Their pictures are plain Image and so are shared
   * by both languages, while the main picture is a LocaleImages.
   */
  cards?: Maybe<Array<SimpleCard>>;
  description?: Maybe<LocaleString>;
  image?: Maybe<LocaleImages>;
  title?: Maybe<LocaleString>;
};

export type MarketingCard = {
  __typename?: 'MarketingCard';
  _id: Scalars['ID']['output'];
  callToAction?: Maybe<LinkAction>;
  /**
   * Days as a list of strings, where MarketingTileRuleSet has one flag for each day. Code for the
   * one form does not fit the other.
   */
  daysOfWeek?: Maybe<Array<Scalars['String']['output']>>;
  description?: Maybe<LocaleString>;
  /**
   * A flag beside the terms themselves; it can be true while termsText is null, so check both
   * before showing the terms.
   */
  hasTerms?: Maybe<Scalars['Boolean']['output']>;
  header?: Maybe<LocaleString>;
  image?: Maybe<LocaleImages>;
  termsButton?: Maybe<LinkAction>;
  termsText?: Maybe<LocaleBlockContent>;
  /**
   * Several ranges are possible here, against the single betweenTimes of a tile's rule set.
   */
  timeRanges?: Maybe<Array<TimeRange>>;
};

export type MarketingCardGroup = {
  __typename?: 'MarketingCardGroup';
  Cards?: Maybe<Array<MarketingCard>>;
  _id: Scalars['ID']['output'];
};

export type MarketingTile = {
  __typename?: 'MarketingTile';
  _id: Scalars['ID']['output'];
  backgroundImage?: Maybe<LocaleImages>;
  buttonAction?: Maybe<LinkAction>;
  /** left, center or right */
  buttonAlignment?: Maybe<Scalars['String']['output']>;
  lockedAspectRatio?: Maybe<Scalars['Boolean']['output']>;
  /**
   * Optional limits on when the tile shows; null leaves the tile without any stated limit.
   */
  ruleSet?: Maybe<MarketingTileRuleSet>;
  termsButton?: Maybe<LinkAction>;
  termsText?: Maybe<LocaleBlockContent>;
  /** left, center or right */
  textAlignment?: Maybe<Scalars['String']['output']>;
  textBlock?: Maybe<LocaleBlockContent>;
  textColor?: Maybe<Scalars['String']['output']>;
};

/**
 * A simpler tile whose members carry a marketingBasicTile prefix. It shares little more than _id
 * with MarketingTile, so the two need separate rendering.
 */
export type MarketingTileBasic = {
  __typename?: 'MarketingTileBasic';
  _id: Scalars['ID']['output'];
  link?: Maybe<LocaleString>;
  linkLabel?: Maybe<LocaleString>;
  marketingBasicTileDescription?: Maybe<LocaleBlockContent>;
  marketingBasicTileImage?: Maybe<LocaleImages>;
  marketingBasicTileTitle?: Maybe<LocaleString>;
};

/**
 * Only the first two members have an _id. A list has a nullable _key, and a pair or quad has
 * neither, so a renderer needs the position in the array as its last resort for a key.
 */
export type MarketingTileEntry = MarketingTile | MarketingTileBasic | MarketingTileList | MarketingTilePair | MarketingTileQuad;

export type MarketingTileGroup = {
  __typename?: 'MarketingTileGroup';
  _id: Scalars['ID']['output'];
  tiles?: Maybe<Array<MarketingTileEntry>>;
};

export type MarketingTileList = {
  __typename?: 'MarketingTileList';
  _key?: Maybe<Scalars['String']['output']>;
  tiles?: Maybe<Array<MarketingTileBasic>>;
};

export type MarketingTilePair = {
  __typename?: 'MarketingTilePair';
  /**
   * Full MarketingTile entries; the four places of a MarketingTileQuad hold the basic kind
   * instead.
   */
  left?: Maybe<MarketingTile>;
  right?: Maybe<MarketingTile>;
};

export type MarketingTileQuad = {
  __typename?: 'MarketingTileQuad';
  bottomLeft?: Maybe<MarketingTileBasic>;
  bottomRight?: Maybe<MarketingTileBasic>;
  topLeft?: Maybe<MarketingTileBasic>;
  topRight?: Maybe<MarketingTileBasic>;
};

/**
 * Two independent limits, a time range and a set of days. Here a true day turns the tile on, the
 * reverse of DayPart.weekDays.
 */
export type MarketingTileRuleSet = {
  __typename?: 'MarketingTileRuleSet';
  betweenTimes?: Maybe<TimeRange>;
  /** The days on which the tile shows. */
  dayOfWeek?: Maybe<WeekDays>;
};

export type Menu = {
  __typename?: 'Menu';
  _id: Scalars['ID']['output'];
  _type: Scalars['String']['output'];
  name?: Maybe<LocaleString>;
  /**
   * The top entries of the menu. Menu itself is not a MenuObject, so it cannot be nested in a
   * section, while sections and products can appear here side by side.
   */
  options?: Maybe<Array<MenuObject>>;
  pickerBackgroundImage?: Maybe<Image>;
};

/**
 * The interface behind Combo, Item, Picker and Section. It has no __typename of its own, so a
 * value typed this way is not a union that TypeScript can narrow by itself: check _type or
 * __typename and cast. In a query, fields outside this set need an inline fragment for each kind.
 */
export type MenuObject = {
  _id: Scalars['ID']['output'];
  _type: Scalars['String']['output'];
  channelExclusions?: Maybe<ChannelExclusions>;
  description?: Maybe<LocaleBlockContent>;
  image?: Maybe<Image>;
  imageDescription?: Maybe<LocaleString>;
  name?: Maybe<LocaleString>;
  showInStaticMenu?: Maybe<Scalars['Boolean']['output']>;
};

export type MenuObjectSettings = {
  __typename?: 'MenuObjectSettings';
  /**
   * Null when no limit is set, so do not treat a missing value as zero.
   */
  limitPerOrder?: Maybe<Scalars['Int']['output']>;
};

export type MenuPromotion = {
  __typename?: 'MenuPromotion';
  bonusPoints?: Maybe<Scalars['Int']['output']>;
  /**
   * Ties the promotion to the loyalty side; typed String here, but ID on offers and rewards.
   */
  loyaltyEngineId?: Maybe<Scalars['String']['output']>;
};

export type ModalButton = {
  __typename?: 'ModalButton';
  buttonPath?: Maybe<LocaleString>;
  buttonText?: Maybe<LocaleString>;
};

/**
 * The thing added to or taken from a product, without an amount. The amount comes from the
 * ModifierMultiplier that points to it.
 */
export type Modifier = {
  __typename?: 'Modifier';
  image?: Maybe<Image>;
  imageDescription?: Maybe<LocaleString>;
  vendorConfigs?: Maybe<VendorConfigs>;
};

export type ModifierMultiplier = {
  __typename?: 'ModifierMultiplier';
  modifier?: Maybe<Modifier>;
  /**
   * A Float, so 0.5 as well as 2 fits; do not compare or format it as a whole number.
   */
  multiplier?: Maybe<Scalars['Float']['output']>;
  prefix?: Maybe<LocaleString>;
  vendorConfigs?: Maybe<VendorConfigs>;
};

/** Widgets that several pages share. */
export type MultiWidget = {
  __typename?: 'MultiWidget';
  _key?: Maybe<Scalars['String']['output']>;
  _type?: Maybe<Scalars['String']['output']>;
  /**
   * Can hold another MultiWidget, since that is a member of PageWidget. GraphQL fragments may not
   * refer to themselves, so a query has to spell out how many levels deep it reads.
   */
  widgets?: Maybe<Array<PageWidget>>;
};

export type NavigationDesktop = {
  __typename?: 'NavigationDesktop';
  navigationLinks?: Maybe<Array<NavigationDesktopLink>>;
};

/**
 * Three parts decide what is shown: the normal navLink, a flag that can hide it, and an alternate
 * link with its own flag. All are nullable, and a link without flags is simply shown from navLink.
 */
export type NavigationDesktopLink = {
  __typename?: 'NavigationDesktopLink';
  _key?: Maybe<Scalars['String']['output']>;
  hideLinkBasedOnLdFlag?: Maybe<LaunchDarklyFlagReference>;
  launchDarklyAlternateNavigationLink?: Maybe<AlternateNavigationLink>;
  navLink?: Maybe<NavigationTarget>;
};

export type NavigationMobileHeaderButton = {
  __typename?: 'NavigationMobileHeaderButton';
  _key?: Maybe<Scalars['String']['output']>;
  icon?: Maybe<LocaleImage>;
  /**
   * A second picture for the active state; as it can be null, code needs icon as a fallback.
   */
  iconActive?: Maybe<LocaleImage>;
  link?: Maybe<LocaleString>;
};

/**
 * A page entry is either a real page or a further section, which makes the navigation a tree. A
 * walker has to recurse on NavigationSection and stop at StaticPage.
 */
export type NavigationPage = NavigationSection | StaticPage;

export type NavigationSection = {
  __typename?: 'NavigationSection';
  _id: Scalars['ID']['output'];
  name?: Maybe<LocaleString>;
  pages?: Maybe<Array<NavigationPage>>;
};

/**
 * An alias with a single member, so navLink values can be read as LinkWidget without narrowing.
 */
export type NavigationTarget = LinkWidget;

export type NotificationDetails = {
  __typename?: 'NotificationDetails';
  description?: Maybe<LocaleBlockContent>;
  /**
   * A switch beside the content, so the notification can be filled in and still be off.
   */
  enabled?: Maybe<Scalars['Boolean']['output']>;
  image?: Maybe<LocaleImage>;
  path?: Maybe<LocaleString>;
  title?: Maybe<LocaleString>;
};

/**
 * Amounts for a portion, with a Per100 partner for some: calories, carbohydrates, energyKJ, fat,
 * proteins, salt, saturatedFat and sugar. Cholesterol, fiber, sodium, transFat and weight have no
 * partner, so a key built by adding Per100 fails for them. A value of 0 is a real figure and null
 * is an unknown one, so test with == null and not for falsiness.
 */
export type Nutrition = {
  __typename?: 'Nutrition';
  calories?: Maybe<Scalars['Float']['output']>;
  caloriesPer100?: Maybe<Scalars['Float']['output']>;
  carbohydrates?: Maybe<Scalars['Float']['output']>;
  carbohydratesPer100?: Maybe<Scalars['Float']['output']>;
  cholesterol?: Maybe<Scalars['Float']['output']>;
  energyKJ?: Maybe<Scalars['Float']['output']>;
  energyKJPer100?: Maybe<Scalars['Float']['output']>;
  fat?: Maybe<Scalars['Float']['output']>;
  fatPer100?: Maybe<Scalars['Float']['output']>;
  fiber?: Maybe<Scalars['Float']['output']>;
  proteins?: Maybe<Scalars['Float']['output']>;
  proteinsPer100?: Maybe<Scalars['Float']['output']>;
  salt?: Maybe<Scalars['Float']['output']>;
  saltPer100?: Maybe<Scalars['Float']['output']>;
  saturatedFat?: Maybe<Scalars['Float']['output']>;
  saturatedFatPer100?: Maybe<Scalars['Float']['output']>;
  sodium?: Maybe<Scalars['Float']['output']>;
  sugar?: Maybe<Scalars['Float']['output']>;
  sugarPer100?: Maybe<Scalars['Float']['output']>;
  transFat?: Maybe<Scalars['Float']['output']>;
  weight?: Maybe<Scalars['Float']['output']>;
};

export type NutritionExplorerWidget = {
  __typename?: 'NutritionExplorerWidget';
  _key?: Maybe<Scalars['String']['output']>;
  _type?: Maybe<Scalars['String']['output']>;
  /** Empty for all of the menu's categories. */
  categoryWhitelist?: Maybe<Array<ExplorerCategory>>;
  /**
   * One group drives the sentence-like filter and a list of groups drives the dialog; both use the
   * same FilterGroup type, so the matching code can be shared.
   */
  madLibFilterGroup?: Maybe<FilterGroup>;
  menu?: Maybe<Menu>;
  modalFilterGroups?: Maybe<Array<FilterGroup>>;
  moreOptionsButtonText?: Maybe<LocaleString>;
  viewMenuButtonText?: Maybe<LocaleString>;
};

export type NutritionItem = {
  __typename?: 'NutritionItem';
  _key?: Maybe<Scalars['String']['output']>;
  _type?: Maybe<Scalars['String']['output']>;
  additionalItems?: Maybe<Array<AdditionalNutritionItem>>;
  name?: Maybe<LocaleString>;
  /**
   * Names the figure to show as a bare string. The compiler cannot check it against Nutrition, so
   * a lookup needs a guard for an unknown key.
   */
  nutritionKey?: Maybe<Scalars['String']['output']>;
  unit?: Maybe<LocaleString>;
};

/**
 * A main row with further rows under it. A NutritionItem can also nest through additionalItems, so
 * there are two ways for rows to be indented.
 */
export type NutritionItemGroup = {
  __typename?: 'NutritionItemGroup';
  _key?: Maybe<Scalars['String']['output']>;
  _type?: Maybe<Scalars['String']['output']>;
  lineItems?: Maybe<Array<NutritionItem>>;
  mainItem?: Maybe<NutritionItem>;
};

export type NutritionTable = {
  __typename?: 'NutritionTable';
  _key?: Maybe<Scalars['String']['output']>;
  _type?: Maybe<Scalars['String']['output']>;
  /**
   * A mix of single rows and groups. Only the group has lineItems and mainItem, and a single row
   * has nutritionKey, which makes narrowing necessary.
   */
  items?: Maybe<Array<NutritionTableEntry>>;
  title?: Maybe<LocaleString>;
};

export type NutritionTableEntry = NutritionItem | NutritionItemGroup;

export type OfferDiscount = {
  __typename?: 'OfferDiscount';
  _id: Scalars['ID']['output'];
  _type: Scalars['String']['output'];
  /** amount (in dollars) or percentage */
  discountType?: Maybe<Scalars['String']['output']>;
  /**
   * Read it by discountType: 10 means ten dollars off as an amount but a tenth off as a
   * percentage. On a product of 800 cents, the percentage takes 80 cents. The amount is in dollars
   * while price lists are in cents, so multiply by 100 first: 2 becomes 200.
   */
  discountValue?: Maybe<Scalars['Float']['output']>;
};

/**
 * The display part of an offer: name, description and pictures, but no incentives, price or vendor
 * codes. It cannot replace a ConfigOffer where those are needed.
 */
export type OfferTemplate = {
  __typename?: 'OfferTemplate';
  _id: Scalars['ID']['output'];
  _type: Scalars['String']['output'];
  backgroundImage?: Maybe<Image>;
  description?: Maybe<LocaleBlockContent>;
  localizedImage?: Maybe<LocaleImages>;
  loyaltyEngineId?: Maybe<Scalars['ID']['output']>;
  name?: Maybe<LocaleBlockContent>;
};

export type OffersBrowsingPanel = {
  __typename?: 'OffersBrowsingPanel';
  offersSelectRestaurantCta?: Maybe<OffersCallToAction>;
};

export type OffersCallToAction = {
  __typename?: 'OffersCallToAction';
  body?: Maybe<LocaleString>;
  ctaButtonText?: Maybe<LocaleString>;
  link?: Maybe<LocaleString>;
  /**
   * A nullable whole number; where it is compared with a count of offers, null needs its own
   * branch, because in JavaScript null compares as 0.
   */
  minimumNumberOfOffers?: Maybe<Scalars['Int']['output']>;
  title?: Maybe<LocaleString>;
};

export type OffersSection = {
  __typename?: 'OffersSection';
  _id: Scalars['ID']['output'];
};

/** 0 free from, 1 cooked in the same equipment, 2 may contain, 3 contains */
export type OpAllergen = {
  __typename?: 'OpAllergen';
  /**
   * Each level is nullable, and null is not 0: 0 states free from, null states nothing. Code such
   * as level || 0 would turn an unknown into a claim of absence. The levels are ordered, so
   * comparing with > works once null has been dealt with.
   */
  celery?: Maybe<Scalars['Int']['output']>;
  eggs?: Maybe<Scalars['Int']['output']>;
  fish?: Maybe<Scalars['Int']['output']>;
  gluten?: Maybe<Scalars['Int']['output']>;
  lupin?: Maybe<Scalars['Int']['output']>;
  milk?: Maybe<Scalars['Int']['output']>;
  mustard?: Maybe<Scalars['Int']['output']>;
  peanuts?: Maybe<Scalars['Int']['output']>;
  sesame?: Maybe<Scalars['Int']['output']>;
  shellfish?: Maybe<Scalars['Int']['output']>;
  soy?: Maybe<Scalars['Int']['output']>;
  sulphurDioxide?: Maybe<Scalars['Int']['output']>;
  treeNuts?: Maybe<Scalars['Int']['output']>;
  wheat?: Maybe<Scalars['Int']['output']>;
};

export type OperationalItem = {
  __typename?: 'OperationalItem';
  /**
   * Day parts by name, reached from an item through operationalItem, while sections and offers
   * hold the same kind of list directly.
   */
  daypart?: Maybe<Array<Scalars['String']['output']>>;
};

export type OptInModalContent = {
  __typename?: 'OptInModalContent';
  blockText?: Maybe<LocaleBlockContent>;
  buttonText?: Maybe<LocaleString>;
  description?: Maybe<LocaleString>;
  image?: Maybe<LocaleImages>;
  title?: Maybe<LocaleString>;
};

export type OptInModalLoading = {
  __typename?: 'OptInModalLoading';
  description?: Maybe<LocaleString>;
  title?: Maybe<LocaleString>;
};

/**
 * The one opt-in entry without a key to store a choice under; it has a text for viewing instead.
 */
export type OptInPrivacyPreferences = {
  __typename?: 'OptInPrivacyPreferences';
  _key?: Maybe<Scalars['String']['output']>;
  _type?: Maybe<Scalars['String']['output']>;
  description?: Maybe<LocaleString>;
  name?: Maybe<LocaleString>;
  view?: Maybe<LocaleString>;
};

/**
 * The kinds keep their keys differently: a boolean and an enum have key, the email and push kind
 * has emailKey and pushKey, and the privacy entry has none. Saving a choice needs a branch for
 * each.
 */
export type OptInSetting = OptInPrivacyPreferences | OptInSettingBoolean | OptInSettingEmailAndPush | OptInSettingEnum;

export type OptInSettingBoolean = {
  __typename?: 'OptInSettingBoolean';
  _key?: Maybe<Scalars['String']['output']>;
  _type?: Maybe<Scalars['String']['output']>;
  description?: Maybe<LocaleString>;
  key?: Maybe<Scalars['String']['output']>;
  name?: Maybe<LocaleString>;
};

export type OptInSettingEmailAndPush = {
  __typename?: 'OptInSettingEmailAndPush';
  _key?: Maybe<Scalars['String']['output']>;
  _type?: Maybe<Scalars['String']['output']>;
  description?: Maybe<LocaleString>;
  /**
   * One setting with two stored values, one for email and this type's pushKey for push. Either key
   * can be null, which leaves that channel without a place to save.
   */
  emailKey?: Maybe<Scalars['String']['output']>;
  name?: Maybe<LocaleString>;
  pushKey?: Maybe<Scalars['String']['output']>;
};

export type OptInSettingEnum = {
  __typename?: 'OptInSettingEnum';
  _key?: Maybe<Scalars['String']['output']>;
  _type?: Maybe<Scalars['String']['output']>;
  description?: Maybe<LocaleString>;
  /**
   * The permitted values as plain strings; there is no label for each, just one name and
   * description for the setting.
   */
  enumStrings?: Maybe<Array<Scalars['String']['output']>>;
  key?: Maybe<Scalars['String']['output']>;
  name?: Maybe<LocaleString>;
};

export type OverrideShortCodeModalContent = {
  __typename?: 'OverrideShortCodeModalContent';
  body?: Maybe<LocaleString>;
  confirmButton?: Maybe<LocaleString>;
  discardButton?: Maybe<LocaleString>;
  header?: Maybe<LocaleString>;
};

/**
 * What a static page may contain. WebView and WebViewWidget are different members despite their
 * names: the first has a url, the second css and an id. Some widget types in this schema, such as
 * TextWidget and VerticalLinkListWidget, are not members and so cannot appear in a page's list.
 */
export type PageWidget = AccordionWidget | AnchorLinksWidget | AnchorWidget | CallToActionWidget | HeaderWidget | ImageWidget | LocaleBlockTextWidget | MultiWidget | NutritionExplorerWidget | PreviewWidget | RewardsCarouselWidget | VideoWidget | WebView | WebViewWidget | YoutubeWidget;

export type PaletteSwatch = {
  __typename?: 'PaletteSwatch';
  background?: Maybe<Scalars['String']['output']>;
  foreground?: Maybe<Scalars['String']['output']>;
};

/**
 * Two codes that belong together; when a VendorConfig has this form, both are needed to name the
 * product, and each can be null.
 */
export type ParentChildPlu = {
  __typename?: 'ParentChildPlu';
  childPlu?: Maybe<Scalars['String']['output']>;
  plu?: Maybe<Scalars['String']['output']>;
};

export type PaymentMethodDeletionModalText = {
  __typename?: 'PaymentMethodDeletionModalText';
  paymentMethodDeletionModalTextBody?: Maybe<LocaleBlockContent>;
  paymentMethodDeletionModalTextHeader?: Maybe<LocaleString>;
};

/**
 * All parts are plain nullable strings, not localized. Joining them for display should skip nulls,
 * or the text would contain the word null.
 */
export type PhysicalAddress = {
  __typename?: 'PhysicalAddress';
  address1?: Maybe<Scalars['String']['output']>;
  address2?: Maybe<Scalars['String']['output']>;
  city?: Maybe<Scalars['String']['output']>;
  country?: Maybe<Scalars['String']['output']>;
  postalCode?: Maybe<Scalars['String']['output']>;
  stateProvince?: Maybe<Scalars['String']['output']>;
};

/**
 * A choice between products, described by aspects such as a size. It has no vendorConfigs, so
 * product codes come from the item or combo that is finally chosen. pickerAspects lists the
 * questions, and options lists the products with the answers each one stands for.
 */
export type Picker = MenuObject & {
  __typename?: 'Picker';
  _id: Scalars['ID']['output'];
  _type: Scalars['String']['output'];
  channelExclusions?: Maybe<ChannelExclusions>;
  description?: Maybe<LocaleBlockContent>;
  hideCalories?: Maybe<Scalars['Boolean']['output']>;
  hideNutritionLegalDisclaimer?: Maybe<Scalars['Boolean']['output']>;
  image?: Maybe<Image>;
  imageDescription?: Maybe<LocaleString>;
  name?: Maybe<LocaleString>;
  options?: Maybe<Array<PickerOption>>;
  pickerAspectItemOptionMappings?: Maybe<Array<PickerAspectItemOptionMapping>>;
  pickerAspects?: Maybe<Array<PickerAspect>>;
  quickConfigs?: Maybe<Array<QuickConfig>>;
  showInStaticMenu?: Maybe<Scalars['Boolean']['output']>;
  uiPattern?: Maybe<Scalars['String']['output']>;
};

/**
 * One question of a picker. Its options carry identifiers, and the mappings on each PickerOption
 * refer to those, so both sides must use the same strings.
 */
export type PickerAspect = {
  __typename?: 'PickerAspect';
  _id: Scalars['ID']['output'];
  _type: Scalars['String']['output'];
  name?: Maybe<LocaleString>;
  pickerAspectOptions?: Maybe<Array<PickerAspectOption>>;
  /** selector or radio */
  uiPattern?: Maybe<Scalars['String']['output']>;
};

/**
 * Links an aspect to item options by key instead of to whole products, so an answer can also set
 * an option on the product.
 */
export type PickerAspectItemOptionMapping = {
  __typename?: 'PickerAspectItemOptionMapping';
  options?: Maybe<Array<KeyReference>>;
  pickerAspect?: Maybe<PickerAspect>;
};

export type PickerAspectOption = {
  __typename?: 'PickerAspectOption';
  _key: Scalars['String']['output'];
  description?: Maybe<LocaleString>;
  /**
   * Required, as it is what pickerAspectValueIdentifier is matched against. _key identifies the
   * entry in its list and is a different value.
   */
  identifier: Scalars['String']['output'];
  image?: Maybe<Image>;
  name?: Maybe<LocaleString>;
  showInStaticMenu?: Maybe<Scalars['Boolean']['output']>;
};

/**
 * Pickers and sections are not allowed, so a choice ends at a product and does not lead to another
 * picker.
 */
export type PickerChoice = Combo | Item;

/**
 * States that a product stands for one answer to one aspect. With aspects for size and flavour, a
 * product needs two mappings, for example large and spicy, and is the match when both equal the
 * chosen answers.
 */
export type PickerItemMapping = {
  __typename?: 'PickerItemMapping';
  pickerAspect?: Maybe<PickerAspect>;
  pickerAspectValueIdentifier?: Maybe<Scalars['String']['output']>;
};

export type PickerOption = {
  __typename?: 'PickerOption';
  _key: Scalars['String']['output'];
  _type: Scalars['String']['output'];
  option?: Maybe<PickerChoice>;
  /**
   * Nullable: an option without mappings cannot be found by its answers, so the search has to
   * allow for that.
   */
  pickerItemMappings?: Maybe<Array<PickerItemMapping>>;
};

/**
 * A fieldId with a path and the name of a formatter, all plain strings, so a wrong path or
 * formatter name shows up at run time and not when compiling.
 */
export type PlaceholderField = {
  __typename?: 'PlaceholderField';
  _id: Scalars['ID']['output'];
  fieldId?: Maybe<Scalars['String']['output']>;
  formatter?: Maybe<Scalars['String']['output']>;
  path?: Maybe<Scalars['String']['output']>;
};

/**
 * One product code with a quantity. VendorConfig uses it in two lists: multiConstantPlus and
 * quantityBasedPlu; which list counts is set by pluType.
 */
export type PluForQuantity = {
  __typename?: 'PluForQuantity';
  plu?: Maybe<Scalars['String']['output']>;
  qualifier?: Maybe<Scalars['String']['output']>;
  quantity?: Maybe<Scalars['Float']['output']>;
};

export type PreviewCard = {
  __typename?: 'PreviewCard';
  bodyText?: Maybe<LocaleString>;
  imageDescription?: Maybe<LocaleString>;
  linkText?: Maybe<LocaleString>;
  linkURL?: Maybe<Scalars['String']['output']>;
  /**
   * A localized target beside the plain linkURL. Both can be null, so a card needs an order of
   * preference between them.
   */
  localizedLinkURL?: Maybe<LocaleString>;
  previewImage?: Maybe<LocaleImage>;
  titleText?: Maybe<LocaleString>;
};

export type PreviewWidget = {
  __typename?: 'PreviewWidget';
  _key?: Maybe<Scalars['String']['output']>;
  _type?: Maybe<Scalars['String']['output']>;
  previewContent?: Maybe<Array<PreviewCard>>;
};

export type ProductCategory = {
  __typename?: 'ProductCategory';
  _id: Scalars['ID']['output'];
  _type: Scalars['String']['output'];
  image?: Maybe<Image>;
  name?: Maybe<LocaleString>;
};

export type ProductHierarchy = {
  __typename?: 'ProductHierarchy';
  L1?: Maybe<Scalars['String']['output']>;
  L2?: Maybe<Scalars['String']['output']>;
  L3?: Maybe<Scalars['String']['output']>;
  L4?: Maybe<Scalars['String']['output']>;
  L5?: Maybe<Scalars['String']['output']>;
};

/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type Query = {
  __typename?: 'Query';
  /**
   * Capitalized fields fetch one document by id and take the Args type of the same name. A result
   * is nullable, so test it before reading on.
   */
  Alert?: Maybe<Alert>;
  ClaimPointsUI?: Maybe<ClaimPointsUi>;
  Combo?: Maybe<Combo>;
  EarningCalculation?: Maybe<EarningCalculation>;
  FeatureAccount?: Maybe<FeatureAccount>;
  FeatureAccountDeletePage?: Maybe<FeatureAccountDeletePage>;
  FeatureAccountForm?: Maybe<FeatureAccountForm>;
  FeatureAccountRequestInfoPage?: Maybe<FeatureAccountRequestInfoPage>;
  FeatureBeeperModal?: Maybe<FeatureBeeperModal>;
  FeatureDisclaimers?: Maybe<FeatureDisclaimers>;
  FeatureFoodware?: Maybe<FeatureFoodware>;
  FeatureFooter?: Maybe<FeatureFooter>;
  FeatureGeolocationMapMarkers?: Maybe<FeatureGeolocationMapMarkers>;
  FeatureGeolocationModal?: Maybe<FeatureGeolocationModal>;
  FeatureGift?: Maybe<FeatureGift>;
  FeatureHomePage?: Maybe<FeatureHomePage>;
  FeatureLayout?: Maybe<FeatureLayout>;
  FeatureMenu?: Maybe<FeatureMenu>;
  FeatureNavigation?: Maybe<FeatureNavigation>;
  FeatureNutrition?: Maybe<FeatureNutrition>;
  FeatureScanAndPay?: Maybe<FeatureScanAndPay>;
  FeatureStaticMenu?: Maybe<FeatureStaticMenu>;
  Hero?: Maybe<Hero>;
  Item?: Maybe<Item>;
  KelmsRewardsPointsSection?: Maybe<KelmsRewardsPointsSection>;
  LoyaltyContent?: Maybe<LoyaltyContent>;
  LoyaltyOffersUI?: Maybe<LoyaltyOffersUi>;
  /**
   * The field is LoyaltyQuestsUI while the type is LoyaltyQuestsUi; results are read under the
   * field's spelling.
   */
  LoyaltyQuestsUI?: Maybe<LoyaltyQuestsUi>;
  LoyaltyUI?: Maybe<LoyaltyUi>;
  MainHero?: Maybe<MainHero>;
  Menu?: Maybe<Menu>;
  Picker?: Maybe<Picker>;
  ProductCategory?: Maybe<ProductCategory>;
  Restaurant?: Maybe<Restaurant>;
  RestaurantPosData?: Maybe<RestaurantPosData>;
  RewardList?: Maybe<RewardList>;
  RewardsSection?: Maybe<RewardsSection>;
  Section?: Maybe<Section>;
  StaticPage?: Maybe<StaticPage>;
  SupportCategoryGroup?: Maybe<SupportCategoryGroup>;
  SupportData?: Maybe<SupportData>;
  SupportSubcategory?: Maybe<SupportSubcategory>;
  SystemwidePromotion?: Maybe<SystemwidePromotion>;
  /**
   * The all fields are typed as arrays without Maybe: no match gives an empty list and not null.
   * Some take limit, offset or where, and those without an Args type below take nothing.
   */
  allAlerts: Array<Alert>;
  allAppData: Array<AppData>;
  allClaimPointsUis: Array<ClaimPointsUi>;
  allConfigOffers: Array<ConfigOffer>;
  allConfigRewards: Array<ConfigReward>;
  allFeatureAccountDeletePages: Array<FeatureAccountDeletePage>;
  allFeatureAccountForms: Array<FeatureAccountForm>;
  allFeatureAccountRequestInfoPages: Array<FeatureAccountRequestInfoPage>;
  allFeatureAccounts: Array<FeatureAccount>;
  allFeatureBeeperModals: Array<FeatureBeeperModal>;
  allFeatureDisclaimers: Array<FeatureDisclaimers>;
  allFeatureDonations: Array<FeatureDonation>;
  allFeatureFoodwares: Array<FeatureFoodware>;
  allFeatureGeolocationMapMarkers: Array<FeatureGeolocationMapMarkers>;
  allFeatureGeolocationModals: Array<FeatureGeolocationModal>;
  allFeatureGifts: Array<FeatureGift>;
  allFeatureLayouts: Array<FeatureLayout>;
  allFeatureMenus: Array<FeatureMenu>;
  allFeatureNavigations: Array<FeatureNavigation>;
  allFeatureNutritions: Array<FeatureNutrition>;
  allFeatureOffers: Array<FeatureOffers>;
  allFeatureStaticMenus: Array<FeatureStaticMenu>;
  allHeroes: Array<Hero>;
  allItems: Array<Item>;
  allLiftTheLids: Array<LiftTheLid>;
  allLinkPhysicalCardUis: Array<LinkPhysicalCardUi>;
  allLoyaltyConfigurations: Array<LoyaltyConfiguration>;
  allLoyaltyContents: Array<LoyaltyContent>;
  allLoyaltyUis: Array<LoyaltyUi>;
  allMainHeroes: Array<MainHero>;
  allMarketingCardGroups: Array<MarketingCardGroup>;
  allMarketingTileGroups: Array<MarketingTileGroup>;
  allOfferTemplates: Array<OfferTemplate>;
  allPlaceholderFields: Array<PlaceholderField>;
  allProductCategories: Array<ProductCategory>;
  allRestaurants: Array<Restaurant>;
  allRewardLists: Array<RewardList>;
  allRewards: Array<Reward>;
  /**
   * Singular, unlike allRestaurants and most list fields here; the query must use this form.
   */
  allStaticPage: Array<StaticPage>;
  allSupportData: Array<SupportData>;
  allSystemwideOffers: Array<SystemwideOffer>;
  allSystemwideQuests: Array<SystemwideQuest>;
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryAlertArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryClaimPointsUiArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryComboArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryEarningCalculationArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryFeatureAccountArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryFeatureAccountDeletePageArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryFeatureAccountFormArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryFeatureAccountRequestInfoPageArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryFeatureBeeperModalArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryFeatureDisclaimersArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryFeatureFoodwareArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryFeatureFooterArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryFeatureGeolocationMapMarkersArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryFeatureGeolocationModalArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryFeatureGiftArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryFeatureHomePageArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryFeatureLayoutArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryFeatureMenuArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryFeatureNavigationArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryFeatureNutritionArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryFeatureScanAndPayArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryFeatureStaticMenuArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryHeroArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryItemArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryKelmsRewardsPointsSectionArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryLoyaltyContentArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryLoyaltyOffersUiArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryLoyaltyQuestsUiArgs = {
  /**
   * The id that both quest screen queries pass; they ask for the same document and select
   * different parts of it.
   */
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryLoyaltyUiArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryMainHeroArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryMenuArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryPickerArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryProductCategoryArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryRestaurantArgs = {
  /**
   * Matched against the document's _id. To find a restaurant by its number, use allRestaurants
   * with a RestaurantFilter instead.
   */
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryRestaurantPosDataArgs = {
  /**
   * Comes from restaurantPosData._id on a Restaurant, so the restaurant has to be loaded first.
   */
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryRewardListArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryRewardsSectionArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QuerySectionArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryStaticPageArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QuerySupportCategoryGroupArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QuerySupportDataArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QuerySupportSubcategoryArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QuerySystemwidePromotionArgs = {
  id: Scalars['ID']['input'];
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryAllAlertsArgs = {
  /**
   * All three arguments are optional. Paging with limit and offset relies on the list's fixed
   * order, without which pages could overlap.
   */
  limit?: InputMaybe<Scalars['Int']['input']>;
  offset?: InputMaybe<Scalars['Int']['input']>;
  where?: InputMaybe<DocumentFilter>;
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryAllAppDataArgs = {
  /**
   * Just paging and no where, so picking certain entries has to happen after loading.
   */
  limit?: InputMaybe<Scalars['Int']['input']>;
  offset?: InputMaybe<Scalars['Int']['input']>;
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryAllConfigOffersArgs = {
  /**
   * Filter only, with no paging: a call without where is bounded by nothing else. The filter's id
   * lists are what keeps the answer small.
   */
  where?: InputMaybe<IncentiveFilter>;
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryAllConfigRewardsArgs = {
  where?: InputMaybe<IncentiveFilter>;
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryAllHeroesArgs = {
  limit?: InputMaybe<Scalars['Int']['input']>;
  offset?: InputMaybe<Scalars['Int']['input']>;
  where?: InputMaybe<DocumentFilter>;
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryAllItemsArgs = {
  limit?: InputMaybe<Scalars['Int']['input']>;
  offset?: InputMaybe<Scalars['Int']['input']>;
  /**
   * Uses ItemFilter, which has the same members as DocumentFilter but another schema name; a query
   * variable must be declared with this one.
   */
  where?: InputMaybe<ItemFilter>;
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryAllLoyaltyContentsArgs = {
  limit?: InputMaybe<Scalars['Int']['input']>;
  offset?: InputMaybe<Scalars['Int']['input']>;
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryAllMainHeroesArgs = {
  limit?: InputMaybe<Scalars['Int']['input']>;
  offset?: InputMaybe<Scalars['Int']['input']>;
  where?: InputMaybe<DocumentFilter>;
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryAllMarketingCardGroupsArgs = {
  limit?: InputMaybe<Scalars['Int']['input']>;
  offset?: InputMaybe<Scalars['Int']['input']>;
  where?: InputMaybe<DocumentFilter>;
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryAllMarketingTileGroupsArgs = {
  limit?: InputMaybe<Scalars['Int']['input']>;
  offset?: InputMaybe<Scalars['Int']['input']>;
  where?: InputMaybe<DocumentFilter>;
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryAllOfferTemplatesArgs = {
  where?: InputMaybe<IncentiveFilter>;
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryAllPlaceholderFieldsArgs = {
  limit?: InputMaybe<Scalars['Int']['input']>;
  offset?: InputMaybe<Scalars['Int']['input']>;
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryAllRestaurantsArgs = {
  /**
   * limit and where are what GetRestaurants passes on, the latter from its filter variable. Both
   * are optional, so a call without them asks for the full list.
   */
  limit?: InputMaybe<Scalars['Int']['input']>;
  offset?: InputMaybe<Scalars['Int']['input']>;
  where?: InputMaybe<RestaurantFilter>;
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryAllStaticPageArgs = {
  limit?: InputMaybe<Scalars['Int']['input']>;
  offset?: InputMaybe<Scalars['Int']['input']>;
};


/** Lists come in the order of the seed. A root field with an id answers nothing when no document has it. */
export type QueryAllSystemwideQuestsArgs = {
  /**
   * Filled by getCmsQuestsCardByIds with _id_in alone; the filter would also take loyalty engine
   * ids.
   */
  where?: InputMaybe<IncentiveFilter>;
};

export type QuestsSection = {
  __typename?: 'QuestsSection';
  _id: Scalars['ID']['output'];
};

/**
 * A ready-made set of choices for a product: a name and the rules that make the selection.
 */
export type QuickConfig = {
  __typename?: 'QuickConfig';
  name?: Maybe<LocaleString>;
  rules?: Maybe<Array<QuickConfigRule>>;
};

/**
 * Both sides refer by key: itemOptions says which groups are meant, and modifier which choice to
 * set in them. A key without a counterpart on the product has to be skipped.
 */
export type QuickConfigRule = {
  __typename?: 'QuickConfigRule';
  itemOptions?: Maybe<Array<KeyReference>>;
  modifier?: Maybe<KeyReference>;
};

export type RecentItems = {
  __typename?: 'RecentItems';
  _id: Scalars['ID']['output'];
};

export type RequiresAssignment = {
  __typename?: 'RequiresAssignment';
  /**
   * The only data here. Queries alias it as ruleSetType, and its value alone carries the rule.
   */
  _type?: Maybe<Scalars['String']['output']>;
};

/**
 * One restaurant with its services, hours and place. The has flags say whether a service exists
 * and the hours say when, as separate nullable members, so an available service may still lack
 * hours. Names and addresses are plain strings without a language split.
 */
export type Restaurant = {
  __typename?: 'Restaurant';
  _id: Scalars['ID']['output'];
  chaseMerchantId?: Maybe<Scalars['String']['output']>;
  curbsideHours?: Maybe<HoursOfOperation>;
  deliveryHours?: Maybe<HoursOfOperation>;
  diningRoomHours?: Maybe<HoursOfOperation>;
  drinkStationType?: Maybe<Scalars['String']['output']>;
  driveThruHours?: Maybe<HoursOfOperation>;
  driveThruLaneType?: Maybe<Scalars['String']['output']>;
  /**
   * A list although the name is singular; null and an empty list both mean there is no address to
   * use.
   */
  email?: Maybe<Array<Scalars['String']['output']>>;
  franchiseGroupId?: Maybe<Scalars['Float']['output']>;
  franchiseGroupName?: Maybe<Scalars['String']['output']>;
  frontCounterClosed?: Maybe<Scalars['Boolean']['output']>;
  hasBreakfast?: Maybe<Scalars['Boolean']['output']>;
  hasCatering?: Maybe<Scalars['Boolean']['output']>;
  hasCurbside?: Maybe<Scalars['Boolean']['output']>;
  hasDawnStack?: Maybe<Scalars['Boolean']['output']>;
  hasDelivery?: Maybe<Scalars['Boolean']['output']>;
  hasDineIn?: Maybe<Scalars['Boolean']['output']>;
  hasDriveThru?: Maybe<Scalars['Boolean']['output']>;
  hasLoyalty?: Maybe<Scalars['Boolean']['output']>;
  hasMobileOrdering?: Maybe<Scalars['Boolean']['output']>;
  hasParking?: Maybe<Scalars['Boolean']['output']>;
  hasPlayground?: Maybe<Scalars['Boolean']['output']>;
  hasTakeOut?: Maybe<Scalars['Boolean']['output']>;
  hasWifi?: Maybe<Scalars['Boolean']['output']>;
  isDarkKitchen?: Maybe<Scalars['Boolean']['output']>;
  isHalal?: Maybe<Scalars['Boolean']['output']>;
  /**
   * Nullable, as is longitude. Check both for null and not for falsiness, since 0 is a valid
   * coordinate.
   */
  latitude?: Maybe<Scalars['Float']['output']>;
  longitude?: Maybe<Scalars['Float']['output']>;
  mobileOrderingStatus?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  /**
   * Text and not a number, so leading zeros survive. It is another identifier than _id, and
   * RestaurantFilter has members for each.
   */
  number?: Maybe<Scalars['String']['output']>;
  parkingType?: Maybe<Scalars['String']['output']>;
  phoneNumber?: Maybe<Scalars['String']['output']>;
  physicalAddress?: Maybe<PhysicalAddress>;
  playgroundType?: Maybe<Scalars['String']['output']>;
  /**
   * Names the till's vendor, while restaurantPosData further down leads to the price lists. The
   * vendor decides which entry of VendorConfigs applies, and the price is then looked up by the
   * code found there.
   */
  pos?: Maybe<RestaurantPos>;
  posRestaurantId?: Maybe<Scalars['String']['output']>;
  restaurantImage?: Maybe<Image>;
  restaurantPosData?: Maybe<RestaurantPosData>;
  status?: Maybe<Scalars['String']['output']>;
  /**
   * Needed wherever opening hours are compared with the current time, because the hours strings
   * are local to the restaurant.
   */
  timezone?: Maybe<Scalars['String']['output']>;
  vatNumber?: Maybe<Scalars['String']['output']>;
};

export type RestaurantFilter = {
  _id?: InputMaybe<Scalars['ID']['input']>;
  _id_in?: InputMaybe<Array<Scalars['ID']['input']>>;
  /**
   * Takes one restaurant number; number_in takes several. Both expect strings, as
   * Restaurant.number is one.
   */
  number?: InputMaybe<Scalars['String']['input']>;
  number_in?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type RestaurantGroup = {
  __typename?: 'RestaurantGroup';
  restaurants?: Maybe<Array<Restaurant>>;
};

export type RestaurantGroupRestrictions = {
  __typename?: 'RestaurantGroupRestrictions';
  _type?: Maybe<Scalars['String']['output']>;
  /**
   * Restrictions name groups and the groups name restaurants, so a test has to look through both
   * lists, each of which can be null.
   */
  restaurantGroupRestrictionList?: Maybe<Array<RestaurantGroup>>;
};

export type RestaurantPos = {
  __typename?: 'RestaurantPos';
  vendor?: Maybe<Scalars['String']['output']>;
};

/** A restaurant's price lists: JSON texts of cents by "plu_" and product code. */
export type RestaurantPosData = {
  __typename?: 'RestaurantPosData';
  _id: Scalars['ID']['output'];
  /**
   * A separate list for delivery orders. Like plus, it is text that has to be parsed first:
   * {"plu_1234": 599} gives the product with code 1234 a price of 5.99. The key needs the prefix,
   * so a lookup by the bare code finds nothing.
   */
  deliveryPLUs?: Maybe<Scalars['String']['output']>;
  disableChickenSandwich?: Maybe<Scalars['Boolean']['output']>;
  plus?: Maybe<Scalars['String']['output']>;
};

/**
 * The same members as ConfigReward under another name, so code that reads one can read the other
 * apart from __typename.
 */
export type Reward = {
  __typename?: 'Reward';
  _id: Scalars['ID']['output'];
  _type: Scalars['String']['output'];
  backgroundImage?: Maybe<Image>;
  daypart?: Maybe<Array<Scalars['String']['output']>>;
  description?: Maybe<LocaleBlockContent>;
  image?: Maybe<LocaleImage>;
  imageDescription?: Maybe<LocaleString>;
  /**
   * Tells that the incentive is not on the menu, so a lookup of it there should not be expected to
   * succeed when this is true.
   */
  incentiveNotInMenu?: Maybe<Scalars['Boolean']['output']>;
  incentives?: Maybe<Array<IncentiveBenefit>>;
  loyaltyEngineId?: Maybe<Scalars['ID']['output']>;
  moreInfo?: Maybe<LocaleBlockContent>;
  name?: Maybe<LocaleString>;
  vendorConfigs?: Maybe<VendorConfigs>;
};

export type RewardCategory = {
  __typename?: 'RewardCategory';
  _id: Scalars['ID']['output'];
  image?: Maybe<LocaleImage>;
  imageDescription?: Maybe<LocaleString>;
  label?: Maybe<LocaleString>;
  /**
   * Full Reward documents, in contrast to the carousel's categories, whose rewards have just an
   * image and a name.
   */
  rewards?: Maybe<Array<Reward>>;
};

export type RewardList = {
  __typename?: 'RewardList';
  _id: Scalars['ID']['output'];
  rewardCategories?: Maybe<Array<RewardCategory>>;
};

export type RewardsCarouselCategory = {
  __typename?: 'RewardsCarouselCategory';
  label?: Maybe<LocaleString>;
  rewards?: Maybe<Array<RewardsCarouselReward>>;
};

/**
 * Has neither an _id nor a key: it can be shown but not traced back to a Reward.
 */
export type RewardsCarouselReward = {
  __typename?: 'RewardsCarouselReward';
  image?: Maybe<LocaleImage>;
  name?: Maybe<LocaleString>;
};

export type RewardsCarouselWidget = {
  __typename?: 'RewardsCarouselWidget';
  _key?: Maybe<Scalars['String']['output']>;
  _type?: Maybe<Scalars['String']['output']>;
  rewardCarouselCategories?: Maybe<Array<RewardsCarouselCategory>>;
  rewardsCarouselDescription?: Maybe<LocaleString>;
  rewardsCarouselTitle?: Maybe<LocaleString>;
};

export type RewardsSection = {
  __typename?: 'RewardsSection';
  _id: Scalars['ID']['output'];
};

export type RgbaColor = {
  __typename?: 'RgbaColor';
  a?: Maybe<Scalars['Float']['output']>;
  b?: Maybe<Scalars['Float']['output']>;
  g?: Maybe<Scalars['Float']['output']>;
  r?: Maybe<Scalars['Float']['output']>;
};

export type RoundingRules = {
  __typename?: 'RoundingRules';
  /**
   * Works with roundingType. With 1 decimal place, 12.34 becomes 12.3 by standard or floor and
   * 12.4 by ceiling. Check enabled first, and have a default ready as all three members can be
   * null.
   */
  decimalPlaces?: Maybe<Scalars['Int']['output']>;
  enabled?: Maybe<Scalars['Boolean']['output']>;
  /** standard, ceiling or floor */
  roundingType?: Maybe<Scalars['String']['output']>;
};

export type SanityImageAsset = {
  __typename?: 'SanityImageAsset';
  /**
   * Enough to build the picture's address with Sanity's URL builder, which is why the fragments in
   * this folder select the id and leave url out.
   */
  _id: Scalars['ID']['output'];
  label?: Maybe<Scalars['String']['output']>;
  metadata?: Maybe<ImageMetadata>;
  source?: Maybe<ImageAssetSource>;
  title?: Maybe<Scalars['String']['output']>;
  url?: Maybe<Scalars['String']['output']>;
};

/**
 * A heading in the menu with entries below it. The entries are menu objects, so a section can
 * contain sections, and code that collects products has to recurse.
 */
export type Section = MenuObject & {
  __typename?: 'Section';
  _id: Scalars['ID']['output'];
  _type: Scalars['String']['output'];
  carouselImage?: Maybe<Image>;
  channelExclusions?: Maybe<ChannelExclusions>;
  /**
   * Names of the day parts for this section; the times behind a name are in the DayPart list of
   * FeatureMenu.
   */
  daypart?: Maybe<Array<Scalars['String']['output']>>;
  description?: Maybe<LocaleBlockContent>;
  /**
   * Concerns the main menu, while showInStaticMenu concerns the static one. They are separate
   * flags with opposite meanings, true hiding here and showing there.
   */
  hiddenFromMainMenu?: Maybe<Scalars['Boolean']['output']>;
  image?: Maybe<Image>;
  imageDescription?: Maybe<LocaleString>;
  name?: Maybe<LocaleString>;
  options?: Maybe<Array<MenuObject>>;
  showInStaticMenu?: Maybe<Scalars['Boolean']['output']>;
  /** standard or inlineTile */
  uiPattern?: Maybe<Scalars['String']['output']>;
};

export type ShortCodeConfirmationModalContent = {
  __typename?: 'ShortCodeConfirmationModalContent';
  /**
   * The action has a label and a target, while dismissing needs just a label, hence a ModalButton
   * here and a plain text below.
   */
  actionButton?: Maybe<ModalButton>;
  body?: Maybe<LocaleString>;
  dismissButtonText?: Maybe<LocaleString>;
  header?: Maybe<LocaleString>;
  image?: Maybe<LocaleImages>;
};

export type SignUpCampaign = {
  __typename?: 'SignUpCampaign';
  campaignId?: Maybe<Scalars['String']['output']>;
  campaignImage?: Maybe<LocaleImage>;
  campaignImageAltText?: Maybe<LocaleString>;
  campaignText?: Maybe<LocaleBlockContent>;
  /**
   * Queries have to use exactly this spelling, since it is the schema's field name. It leads to a
   * Color, whose notations are each nullable.
   */
  campaingBackgroundColor?: Maybe<Color>;
  shouldDisplayExtraFields?: Maybe<Scalars['Boolean']['output']>;
};

export type SimpleCard = {
  __typename?: 'SimpleCard';
  _key?: Maybe<Scalars['String']['output']>;
  description?: Maybe<LocaleString>;
  image?: Maybe<Image>;
  title?: Maybe<LocaleString>;
};

/**
 * A combo's code for one size. Both parts are strings and both can be null, so check the size
 * before using the code.
 */
export type SizeBasedPlu = {
  __typename?: 'SizeBasedPlu';
  comboPlu?: Maybe<Scalars['String']['output']>;
  comboSize?: Maybe<Scalars['String']['output']>;
};

export type SkillsTest = {
  __typename?: 'SkillsTest';
  /**
   * Whole numbers, like correctAnswer, so an answer typed by a user has to be converted from text
   * before comparing.
   */
  answersList?: Maybe<Array<Scalars['Int']['output']>>;
  correctAnswer?: Maybe<Scalars['Int']['output']>;
  mathBlock?: Maybe<LocaleBlockContent>;
};

export type Slug = {
  __typename?: 'Slug';
  /**
   * The path itself. Code that holds a Slug has to read this member, because the object would
   * print as [object Object].
   */
  current?: Maybe<Scalars['String']['output']>;
};

export type SocialIconsWidget = {
  __typename?: 'SocialIconsWidget';
  _type?: Maybe<Scalars['String']['output']>;
  facebookUrl?: Maybe<LocaleString>;
  instagramUrl?: Maybe<LocaleString>;
  tiktokUrl?: Maybe<LocaleString>;
  twitterUrl?: Maybe<LocaleString>;
  youtubeUrl?: Maybe<LocaleString>;
};

export type SocialIconsWithHeaderWidget = {
  __typename?: 'SocialIconsWithHeaderWidget';
  _type?: Maybe<Scalars['String']['output']>;
  header?: Maybe<LocaleString>;
  socialIconsWidget?: Maybe<SocialIconsWidget>;
};

/**
 * A page built from widgets. It has two ways to state its path and title: path and title are the
 * same for both languages, localePath and localeTitle are split. All four are nullable, so routing
 * needs a fallback order.
 */
export type StaticPage = {
  __typename?: 'StaticPage';
  _id: Scalars['ID']['output'];
  /**
   * Nullable, so whether a page without a value needs a login has to be decided in code.
   */
  authRequired?: Maybe<Scalars['Boolean']['output']>;
  localePath?: Maybe<LocaleSlug>;
  localeTitle?: Maybe<LocaleString>;
  path?: Maybe<Slug>;
  /**
   * When set, it offers another target for the page, so check it before rendering the widgets.
   */
  redirectUrl?: Maybe<LocaleString>;
  title?: Maybe<Scalars['String']['output']>;
  widgets?: Maybe<Array<PageWidget>>;
};

/**
 * The middle level of the support content: SupportData lists groups, and each group lists
 * subcategories.
 */
export type SupportCategoryGroup = {
  __typename?: 'SupportCategoryGroup';
  _id: Scalars['ID']['output'];
  name?: Maybe<LocaleString>;
  showRestaurantSelector?: Maybe<Scalars['Boolean']['output']>;
  supportSubcategories?: Maybe<Array<SupportSubcategory>>;
};

export type SupportData = {
  __typename?: 'SupportData';
  _id: Scalars['ID']['output'];
  /**
   * Certain subcategories and one group are also linked directly, so a screen can jump to them
   * without searching the lists by name.
   */
  deliveryMissingItemsSubcategory?: Maybe<SupportSubcategory>;
  deliveryNeverArriveSubcategory?: Maybe<SupportSubcategory>;
  orderingIssuesCategoryGroup?: Maybe<SupportCategoryGroup>;
  supportCategoryGroups?: Maybe<Array<SupportCategoryGroup>>;
  supportDataFaqs?: Maybe<Array<SupportFaq>>;
};

export type SupportFaq = {
  __typename?: 'SupportFaq';
  supportFaqContent?: Maybe<LocaleBlockContent>;
  supportFaqMParticleEvent?: Maybe<Scalars['String']['output']>;
  supportFaqTitle?: Maybe<LocaleString>;
};

export type SupportSubcategory = {
  __typename?: 'SupportSubcategory';
  _createdAt?: Maybe<Scalars['DateTime']['output']>;
  _id: Scalars['ID']['output'];
  _key?: Maybe<Scalars['String']['output']>;
  _rev?: Maybe<Scalars['String']['output']>;
  _type?: Maybe<Scalars['String']['output']>;
  _updatedAt?: Maybe<Scalars['DateTime']['output']>;
  /**
   * A Float with percentage in its name: check whether a value such as 50 or 0.5 is stored before
   * using it in a comparison.
   */
  directTicketProcessingPercentage?: Maybe<Scalars['Float']['output']>;
  knowledgeForceIssueId?: Maybe<Scalars['String']['output']>;
  name?: Maybe<LocaleString>;
  /**
   * A single entry beside the list supportSubcategoryFaqs. Both can be filled, so a view must say
   * which it reads.
   */
  supportSubcategoryFaq?: Maybe<SupportFaq>;
  supportSubcategoryFaqs?: Maybe<Array<SupportFaq>>;
  /**
   * This and the two flags below steer what happens with a request in this subcategory; they are
   * independent and nullable, so test each for true.
   */
  supportSubcategoryForwardToOrders?: Maybe<Scalars['Boolean']['output']>;
  supportSubcategoryServiceModeSelector?: Maybe<Scalars['Boolean']['output']>;
  supportSubcategorySubmitToVendor?: Maybe<Scalars['Boolean']['output']>;
};

export type SurpriseAndDelightModalContent = {
  __typename?: 'SurpriseAndDelightModalContent';
  backgroundImage?: Maybe<LocaleImage>;
  buttonText?: Maybe<LocaleString>;
  description?: Maybe<LocaleString>;
  noThanksText?: Maybe<LocaleString>;
  prompt?: Maybe<LocaleString>;
  termsText?: Maybe<LocaleBlockContent>;
  title?: Maybe<LocaleString>;
};

/**
 * The same members as ConfigOffer. Being in AdaptableMenuElement as well, it can appear on a menu
 * card next to real menu objects.
 */
export type SystemwideOffer = {
  __typename?: 'SystemwideOffer';
  _id: Scalars['ID']['output'];
  _type: Scalars['String']['output'];
  backgroundImage?: Maybe<Image>;
  daypart?: Maybe<Array<Scalars['String']['output']>>;
  description?: Maybe<LocaleBlockContent>;
  incentives?: Maybe<Array<IncentiveBenefit>>;
  isStackable?: Maybe<Scalars['Boolean']['output']>;
  localizedImage?: Maybe<LocaleImages>;
  loyaltyEngineId?: Maybe<Scalars['ID']['output']>;
  moreInfo?: Maybe<LocaleBlockContent>;
  name?: Maybe<LocaleBlockContent>;
  offerPrice?: Maybe<Scalars['Int']['output']>;
  offerServiceMode?: Maybe<Scalars['String']['output']>;
  redemptionType?: Maybe<Scalars['String']['output']>;
  /**
   * Plain text and not localized, unlike the defaultCode of LoyaltyShortCodeWidget.
   */
  shortCode?: Maybe<Scalars['String']['output']>;
  vendorConfigs?: Maybe<VendorConfigs>;
};

export type SystemwidePromotion = {
  __typename?: 'SystemwidePromotion';
  _id: Scalars['ID']['output'];
  promoMessage?: Maybe<LocaleString>;
};

/**
 * The content for a quest: texts and a picture, but no progress or rules. loyaltyEngineId is the
 * member to match it with the loyalty side, and it can be null.
 */
export type SystemwideQuest = {
  __typename?: 'SystemwideQuest';
  _id: Scalars['ID']['output'];
  image?: Maybe<LocaleImage>;
  imageDescription?: Maybe<LocaleString>;
  loyaltyEngineId?: Maybe<Scalars['String']['output']>;
  moreInfo?: Maybe<LocaleBlockContent>;
  name?: Maybe<LocaleString>;
};

export type TabDetailContent = {
  __typename?: 'TabDetailContent';
  body?: Maybe<LocaleString>;
  image?: Maybe<LocaleImage>;
  title?: Maybe<LocaleString>;
};

export type TextWidget = {
  __typename?: 'TextWidget';
  _type?: Maybe<Scalars['String']['output']>;
  text?: Maybe<LocaleString>;
};

/**
 * Two nullable strings without a stated format or zone. Parse both before comparing, and handle a
 * range with one open side.
 */
export type TimeRange = {
  __typename?: 'TimeRange';
  endTime?: Maybe<Scalars['String']['output']>;
  startTime?: Maybe<Scalars['String']['output']>;
};

export type TitleAndBody = {
  __typename?: 'TitleAndBody';
  body?: Maybe<LocaleString>;
  title?: Maybe<LocaleString>;
};

/**
 * One way of naming a product to a till. Read pluType first and then just the member it names:
 * with constantPlu use that string, with sizeBasedPlu use comboPlu. Other members may be filled as
 * well and should not be taken as a fallback.
 */
export type VendorConfig = {
  __typename?: 'VendorConfig';
  constantPlu?: Maybe<Scalars['String']['output']>;
  /**
   * A Float, where the other codes are strings. Convert it to text before building a price key
   * from it, and expect no leading zeros.
   */
  discountPlu?: Maybe<Scalars['Float']['output']>;
  /**
   * Several codes that together stand for one product. It has the same element type as
   * quantityBasedPlu, where the entry is picked by quantity instead.
   */
  multiConstantPlus?: Maybe<Array<PluForQuantity>>;
  parentChildPlu?: Maybe<ParentChildPlu>;
  parentSanityId?: Maybe<Scalars['String']['output']>;
  /** constantPlu, multiConstantPlus, quantityBasedPlu, parentChildPlu, sizeBasedPlu (the member that counts) or ignore */
  pluType?: Maybe<Scalars['String']['output']>;
  pullUpLevels?: Maybe<Scalars['Float']['output']>;
  quantityBasedPlu?: Maybe<Array<PluForQuantity>>;
  sizeBasedPlu?: Maybe<SizeBasedPlu>;
};

/** The product codes of a menu object, by the till that a restaurant has. */
export type VendorConfigs = {
  __typename?: 'VendorConfigs';
  /**
   * Each till has a normal and a Delivery entry. All four are nullable, so a delivery order needs
   * a rule for when just the normal entry is filled.
   */
  connector?: Maybe<VendorConfig>;
  connectorDelivery?: Maybe<VendorConfig>;
  productNumber?: Maybe<VendorConfig>;
  productNumberDelivery?: Maybe<VendorConfig>;
};

export type VerticalLinkListWidget = {
  __typename?: 'VerticalLinkListWidget';
  _type?: Maybe<Scalars['String']['output']>;
  /**
   * Reuses LinkWidget, so each entry has its own label and target per language. The variant below
   * adds a header to the same list.
   */
  linkWidgets?: Maybe<Array<LinkWidget>>;
};

export type VerticalLinkListWithHeaderWidget = {
  __typename?: 'VerticalLinkListWithHeaderWidget';
  _type?: Maybe<Scalars['String']['output']>;
  header?: Maybe<LocaleString>;
  linkWidgets?: Maybe<Array<LinkWidget>>;
};

export type VideoWidget = {
  __typename?: 'VideoWidget';
  _key?: Maybe<Scalars['String']['output']>;
  _type?: Maybe<Scalars['String']['output']>;
  attributionLink?: Maybe<Scalars['String']['output']>;
  caption?: Maybe<LocaleString>;
  /** A media type. */
  format?: Maybe<Scalars['String']['output']>;
  /**
   * A file per language, reached through en.asset.url. The format member is not localized, so it
   * has to hold for both files.
   */
  video?: Maybe<LocaleFile>;
};

/** Another site's page. */
export type WebView = {
  __typename?: 'WebView';
  _key?: Maybe<Scalars['String']['output']>;
  _type?: Maybe<Scalars['String']['output']>;
  /**
   * Localized, so each language can open another page.
   */
  url?: Maybe<LocaleString>;
};

/** The hosted donation form. */
export type WebViewWidget = {
  __typename?: 'WebViewWidget';
  _key?: Maybe<Scalars['String']['output']>;
  _type?: Maybe<Scalars['String']['output']>;
  css?: Maybe<Scalars['String']['output']>;
  /**
   * Identifies the form to load, next to css as text; neither is localized.
   */
  id?: Maybe<Scalars['String']['output']>;
};

/**
 * One nullable flag per day, with no meaning of its own: the member that holds it decides whether
 * true means on or off. Null is falsy like false, so a day left empty counts as not marked.
 */
export type WeekDays = {
  __typename?: 'WeekDays';
  friday?: Maybe<Scalars['Boolean']['output']>;
  monday?: Maybe<Scalars['Boolean']['output']>;
  saturday?: Maybe<Scalars['Boolean']['output']>;
  sunday?: Maybe<Scalars['Boolean']['output']>;
  thursday?: Maybe<Scalars['Boolean']['output']>;
  tuesday?: Maybe<Scalars['Boolean']['output']>;
  wednesday?: Maybe<Scalars['Boolean']['output']>;
};

export type WordmarkAndSocialIcons = {
  __typename?: 'WordmarkAndSocialIcons';
  _type?: Maybe<Scalars['String']['output']>;
  /**
   * The same links as in the footer, where FeatureFooter refers to the widget directly.
   */
  socialIconsWidget?: Maybe<SocialIconsWidget>;
};

export type YoutubeWidget = {
  __typename?: 'YoutubeWidget';
  _key?: Maybe<Scalars['String']['output']>;
  _type?: Maybe<Scalars['String']['output']>;
  videoAutoplay?: Maybe<Scalars['Boolean']['output']>;
  /**
   * Just the id, not an address, so the player's URL has to be built around it. Skip the widget
   * when it is null.
   */
  videoId?: Maybe<Scalars['String']['output']>;
};
