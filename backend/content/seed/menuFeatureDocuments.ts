/*
 * Builds the documents that surround the menu: day parts, add-ons and suggestions at checkout,
 * promotional cards, the nutrition table and the texts for an unavailable item. `featureMenu` ties
 * them together, naming menus, items and card groups by id. The card groups it names are defined
 * in `menuCards`, and both have to be in the exported list for those references to resolve.
 * Foodware and donations are read from the shared lists, so an article added there turns up here
 * without further changes.
 */
import { DAY_PART_HOURS } from '../../world/time/dayParts.ts';
import {
  type ContentDocument,
  localePicture,
  localePictures,
  picture,
  refTo,
  text,
  textOf,
} from '../documents.ts';
import { donations, foodware } from '../menu/extras.ts';
import type { DayPart, Text } from '../menu/rows.ts';

/** In the content system, `true` marks a day on which the day part is not served. */
const everyDay = {
  ...{ monday: false, tuesday: false, wednesday: false, thursday: false },
  ...{ friday: false, saturday: false, sunday: false },
};

/**
 * The hours come from `DAY_PART_HOURS` under the same key that is written into the document, so
 * the content can't drift from the hours used elsewhere. The `weekDays` object is shared between
 * the day parts, not copied.
 */
const dayPart = (key: DayPart, name: Text, icon: string) => ({
  key,
  displayName: textOf(name),
  startTime: DAY_PART_HOURS[key].start,
  endTime: DAY_PART_HOURS[key].end,
  icon: picture(icon),
  weekDays: everyDay,
});

/**
 * Without a `maxAmount` the field is present but undefined, meaning that no limit is given. The
 * treats are limited to 4, the foodware isn't.
 */
const addOns = (key: string, name: Text, ids: readonly string[], maxAmount?: number) => ({
  _key: key,
  maxAmount,
  name: textOf(name),
  options: ids.map((id) => ({ _key: id, option: refTo(id) })),
});

/**
 * `entry` serves twice, as the name of the picture and as the id of the menu element the card
 * opens, and the header doubles as the picture's description. It therefore suits only entries that
 * have a picture under their own id. The card for crowds is written out by hand because it shows a
 * scene and leads to a path instead.
 */
const card = (id: string, header: Text, description: Text, button: Text, entry: string): ContentDocument => ({
  _id: id,
  _type: 'adaptableMenuCard',
  header: textOf(header),
  description: textOf(description),
  ctaButtonText: textOf(button),
  image: localePictures(entry, header),
  menuElement: refTo(entry),
});

/**
 * The French names follow Canadian usage, where "déjeuner" is breakfast, "dîner" is lunch and
 * "souper" is the evening meal; the usage of France would shift each name by one meal. The key
 * `foodware` occurs in both add-on lists, which is fine because each list is separate and only the
 * heading differs. The lists of suggestions hold bare ids in the order given, so an item that is
 * renamed in the menu has to be renamed here as well.
 */
const featureMenu: ContentDocument = {
  _id: 'feature-menu',
  _type: 'featureMenu',
  defaultMenu: refTo('main-menu'),
  cateringMenu: refTo('catering-menu'),
  dayParts: [
    dayPart('Breakfast', { en: 'Breakfast', fr: 'Déjeuner' }, 'sunrise'),
    dayPart('Main Menu', { en: 'Lunch & dinner', fr: 'Dîner et souper' }, 'midday'),
    // The app sells items with a limit per order only in the day part "Happy Hour". Here these are the boxes to
    // share, and they are sold all day.
    {
      key: 'Happy Hour',
      displayName: text('To share', 'À partager'),
      startTime: '00:00',
      endTime: '24:00',
      icon: picture('midday'),
      weekDays: everyDay,
    },
  ],
  cartAddOnSections: [
    addOns(
      'treats',
      { en: 'Something sweet?', fr: 'Une petite douceur?' },
      ['doughnut-bites', 'chocolate-chunk-cookie', 'honey-glazed'],
      4,
    ),
    addOns(
      'foodware',
      { en: 'For the road', fr: 'Pour la route' },
      foodware.map((item) => item.id),
    ),
  ],
  cartAddOnSectionsCatering: [
    addOns(
      'foodware',
      { en: 'For the table', fr: 'Pour la table' },
      foodware.map((item) => item.id),
    ),
  ],
  upsellItemsAtCheckoutRestaurant: ['maple-dip', 'hash-brown', 'doughnut-bites', 'kettle-chips'].map(refTo),
  upsellItemsAtCheckoutDelivery: ['doughnut-bites', 'sparkling-water', 'chocolate-chunk-cookie'].map(refTo),
  upsellItemsAtCheckoutCatering: ['doughnut-dozen', 'coffee-carafe'].map(refTo),
  donationItemsAtCheckout: donations.map((item) => refTo(item.id)),
  donationTermAndConditionUrl: text('/donation-terms', '/conditions-des-dons'),
  authAdaptableMenuCardGroup: refTo('menu-cards-guests'),
  unauthAdaptableMenuCardGroup: refTo('menu-cards-visitors'),
};

/**
 * The maple oat card is in both groups, first for guests and second for visitors, which works
 * because groups hold references and not copies. A new card appears in neither until its id is
 * added to a group.
 */
const menuCards: readonly ContentDocument[] = [
  card(
    'menu-card-maple-oat',
    { en: 'New: Maple Oat Latte', fr: 'Nouveau : latté avoine et érable' },
    { en: 'Creamy, a little smoky, sweet as spring.', fr: 'Crémeux, un peu fumé, doux comme le printemps.' },
    { en: 'Try one', fr: 'Goûtez-y' },
    'maple-oat-latte',
  ),
  card(
    'menu-card-soup-and-melt',
    { en: 'Dip. Bite. Repeat.', fr: 'Trempez, puis croquez' },
    {
      en: 'A cheese melt and the soup it was made for.',
      fr: 'Un fondant au fromage et la soupe qui lui va.',
    },
    { en: 'See the combo', fr: 'Voir le combo' },
    'soup-and-melt',
  ),
  {
    _id: 'menu-card-crowd',
    _type: 'adaptableMenuCard',
    header: text('Feeding a crowd?', 'Du monde à nourrir?'),
    description: text(
      'Doughnuts by the dozen, coffee by the jug.',
      'Des beignes à la douzaine, du café au pichet.',
    ),
    ctaButtonText: text('See what to share', 'Voir quoi partager'),
    image: localePictures('scene-office', {
      en: 'A box of doughnuts and a coffee carafe',
      fr: 'Une boîte de beignes et une carafe de café',
    }),
    path: text('/menu/section-sharing', '/menu/section-sharing'),
  },
  {
    _id: 'menu-cards-guests',
    _type: 'adaptableMenuCardGroup',
    Cards: [refTo('menu-card-maple-oat'), refTo('menu-card-crowd')],
  },
  {
    _id: 'menu-cards-visitors',
    _type: 'adaptableMenuCardGroup',
    Cards: [refTo('menu-card-soup-and-melt'), refTo('menu-card-maple-oat')],
  },
];

/**
 * `nutritionKey` has to be spelled like a field that `toNutrition` writes, such as `saturatedFat`
 * or `energyKJ`. The unit is the same in both languages and is grams unless given.
 */
const nutritionRow = (nutritionKey: string, en: string, fr: string, unit = 'g') => ({
  _type: 'nutritionItem',
  nutritionKey,
  name: text(en, fr),
  unit: text(unit, unit),
});

/**
 * Energy is one row with the kilojoules attached to it, whereas fat and carbohydrate are groups
 * whose line items are parts of the main figure: 12 g of fat with 5 g saturated is still 12 g in
 * all, not 17. Cholesterol and sodium need their unit spelled out, because their facts are in
 * milligrams and the default would label them as grams.
 */
const featureNutrition: ContentDocument = {
  _id: 'feature-nutrition',
  _type: 'featureNutrition',
  roundingRules: { enabled: true, decimalPlaces: 1, roundingType: 'standard' },
  nutritionTables: [
    {
      _key: 'facts',
      _type: 'nutritionTable',
      title: text('Nutrition facts', 'Valeur nutritive'),
      items: [
        {
          ...nutritionRow('calories', 'Energy', 'Énergie', 'Cal'),
          additionalItems: [nutritionRow('energyKJ', 'Energy', 'Énergie', 'kJ')],
        },
        {
          _key: 'fat',
          _type: 'nutritionItemGroup',
          mainItem: nutritionRow('fat', 'Fat', 'Lipides'),
          lineItems: [
            nutritionRow('saturatedFat', 'Saturated', 'Saturés'),
            nutritionRow('transFat', 'Trans', 'Trans'),
          ],
        },
        {
          _key: 'carbohydrates',
          _type: 'nutritionItemGroup',
          mainItem: nutritionRow('carbohydrates', 'Carbohydrate', 'Glucides'),
          lineItems: [nutritionRow('fiber', 'Fibre', 'Fibres'), nutritionRow('sugar', 'Sugars', 'Sucres')],
        },
        nutritionRow('proteins', 'Protein', 'Protéines'),
        nutritionRow('cholesterol', 'Cholesterol', 'Cholestérol', 'mg'),
        nutritionRow('sodium', 'Sodium', 'Sodium', 'mg'),
      ],
    },
  ],
};

/**
 * Two different refusals share this modal: `body` is for a restaurant that lacks the item, and
 * `itemNotAvailableForDelivery` for an item that can't be delivered. Only the first suggests
 * another restaurant.
 */
const featureStaticMenu: ContentDocument = {
  _id: 'feature-static-menu',
  _type: 'featureStaticMenu',
  itemUnavailableModal: {
    _key: 'item-unavailable',
    _type: 'itemUnavailableModal',
    header: text('Not at this restaurant', 'Pas à ce restaurant'),
    body: text(
      'This restaurant doesn’t have what you picked. Choose another one, or something else from the menu.',
      'Ce restaurant n’a pas ce que vous avez choisi. Changez de restaurant ou prenez autre chose au menu.',
    ),
    itemNotAvailableForDelivery: text(
      'We can’t deliver this one. There is plenty more on the menu.',
      'Nous ne pouvons pas livrer cet article. Le menu en a bien d’autres.',
    ),
    continue: text('Back to the menu', 'Retour au menu'),
    selectNew: text('Choose another restaurant', 'Choisir un autre restaurant'),
    image: localePicture('empty-plate'),
  },
};

/**
 * The foodware list here and the add-on sections in `featureMenu` read the same source, so they
 * always name the same articles.
 */
export const menuFeatureDocuments: readonly ContentDocument[] = [
  featureMenu,
  ...menuCards,
  featureNutrition,
  featureStaticMenu,
  { _id: 'feature-foodware', _type: 'featureFoodware', items: foodware.map((item) => refTo(item.id)) },
  { _id: 'feature-donation', _type: 'featureDonation' },
];
