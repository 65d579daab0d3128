/*
 * Builds the home page: one document with two ordered lists of components, for guests who are
 * signed in and those who are not, plus the heroes, alerts, tiles, groups and cards these lists
 * lead to. Small builders turn short bilingual rows into documents, so entries of a kind have the
 * same members. The parts are joined by id alone: the page refers to groups, groups refer to tiles
 * and cards, and the resolvers look up each reference in the dataset. An id changed in one place
 * must therefore change wherever it is referred to, because a reference that finds nothing
 * resolves to null.
 */
import { toBlocks } from '../blocks.ts';
import {
  blocks,
  type ContentDocument,
  linkAction,
  localePictures,
  picture,
  refTo,
  text,
  textOf,
} from '../documents.ts';
import type { Text } from '../menu/rows.ts';

/**
 * Shared by the morning hero and the cold drinks tile, so that their buttons read alike.
 */
const ORDER_NOW: Text = { en: 'Order now', fr: 'Commander' };

/**
 * The common input of `banner`, `tile` and `marketingCard`, not a stored shape. Each builder files
 * the same values under other members: the title becomes `title` in a hero, the first block of
 * `textBlock` in a tile and `header` in a card.
 */
interface Banner {
  /**
   * Becomes the document's `_id`, the name by which groups and the home page refer to it.
   */
  id: string;
  title: Text;
  body: Text;
  /**
   * The name of a picture, which need not be a scene: the gift card's entry passes `gift-card`.
   */
  scene: string;
  alt: Text;
  button: Text;
  /**
   * One address for both languages; only the button's label is translated.
   */
  url: string;
}

/**
 * The type is a parameter because `mainHero` and `hero` differ only in what `more` adds, such as
 * the morning hero's `cards`. `more` is spread last, so a member given there also replaces one set
 * here.
 */
const banner = (
  { id, title, body, scene, alt, button, url }: Banner,
  type: string,
  more: Record<string, unknown> = {},
): ContentDocument => ({
  _id: id,
  _type: type,
  title: textOf(title),
  description: textOf(body),
  image: localePictures(scene, alt),
  buttonAction: linkAction(button, url),
  ...more,
});

/**
 * `entry` is both the key in the list and the picture's name, so two cards in one list can't show
 * the same picture without sharing a key. The result has no `_id` and lives inside its hero;
 * nothing can refer to it.
 */
const simpleCard = (entry: string, title: Text, description: Text) => ({
  _key: entry,
  title: textOf(title),
  description: textOf(description),
  image: picture(entry),
});

/**
 * Title and body are joined by a line break, so that `toBlocks` puts the title in a block of its
 * own. The style is set after the spread and so replaces whatever the block had: "Cool it down" at
 * index 0 becomes `headline5`, "Cold brew, lemonade and smoothies." at index 1 `subtitle2`. A
 * title with a line break of its own would lose the headline style from its second line on.
 */
const headlined = (title: string, body: string) =>
  toBlocks(`${title}\n${body}`).map((block, index) => ({
    ...block,
    style: index === 0 ? 'headline5' : 'subtitle2',
  }));

/**
 * The text block is put together by hand, one list of blocks for each language, because the title
 * and body need the styles that `headlined` sets. `more` comes last and can replace the layout
 * defaults above it; the office tile uses it to add its days and terms.
 */
const tile = (
  { id, title, body, scene, alt, button, url }: Banner,
  more: Record<string, unknown> = {},
): ContentDocument => ({
  _id: id,
  _type: 'marketingTile',
  backgroundImage: localePictures(scene, alt),
  textBlock: {
    _type: 'localeBlockContent',
    en: headlined(title.en, body.en),
    fr: headlined(title.fr, body.fr),
  },
  buttonAction: linkAction(button, url),
  textAlignment: 'left',
  buttonAlignment: 'left',
  textColor: 'black',
  lockedAspectRatio: false,
  ...more,
});

/**
 * A smaller tile with no button action: it has a link and a fixed label instead. The title doubles
 * as the picture's description, and the same address is given for both languages.
 */
const basicTile = (id: string, title: Text, body: Text, image: string, link: string): ContentDocument => ({
  _id: id,
  _type: 'marketingTileBasic',
  marketingBasicTileTitle: textOf(title),
  marketingBasicTileDescription: blocks(body.en, body.fr),
  marketingBasicTileImage: localePictures(image, title),
  link: text(link, link),
  linkLabel: text('See more', 'En savoir plus'),
});

/**
 * `hasTerms` and the two terms members depend on the same argument, so they can't disagree.
 * Without terms the spread of `undefined` adds nothing: `card-gift` has `hasTerms: false` and
 * neither a terms button nor a text.
 */
const marketingCard = (
  { id, title, body, scene, alt, button, url }: Banner,
  terms?: Text,
): ContentDocument => ({
  _id: id,
  _type: 'marketingCard',
  header: textOf(title),
  description: textOf(body),
  image: localePictures(scene, alt),
  callToAction: linkAction(button, url),
  hasTerms: terms !== undefined,
  ...(terms && {
    termsButton: { actionText: text('Terms apply', 'Des conditions s’appliquent') },
    termsText: blocks(terms.en, terms.fr),
  }),
});

/**
 * The order here doesn't decide where a hero appears; the component lists of the home page do.
 */
const banners: readonly ContentDocument[] = [
  banner(
    {
      id: 'hero-morning',
      title: { en: 'Good mornings start warm', fr: 'Commencez la journée au chaud' },
      body: {
        en: 'Fresh coffee and a Maple Bacon Egg Muffin, ready when you walk in.',
        fr: 'Un café frais et un muffin œuf et bacon à l’érable, prêts à votre arrivée.',
      },
      scene: 'scene-morning',
      alt: {
        en: 'Coffee and a breakfast muffin at sunrise',
        fr: 'Un café et un muffin déjeuner au lever du soleil',
      },
      button: ORDER_NOW,
      url: '/menu',
    },
    'mainHero',
    {
      cards: [
        simpleCard(
          'maple-bacon-muffin',
          { en: 'Until 11:30', fr: 'Jusqu’à 11 h 30' },
          { en: 'Breakfast, made to order.', fr: 'Le déjeuner, préparé sur commande.' },
        ),
        simpleCard(
          'house-coffee',
          { en: 'All day long', fr: 'Toute la journée' },
          {
            en: 'Coffee, never older than twenty minutes.',
            fr: 'Un café qui n’a jamais plus de vingt minutes.',
          },
        ),
      ],
    },
  ),
  banner(
    {
      id: 'hero-soup-season',
      title: { en: 'Soup season is here', fr: 'La saison des soupes est arrivée' },
      body: {
        en: 'Three new bowls, simmered every morning.',
        fr: 'Trois nouveaux bols, mijotés chaque matin.',
      },
      scene: 'scene-soup',
      alt: {
        en: 'A bowl of tomato soup with a cheese melt',
        fr: 'Un bol de soupe aux tomates et un fondant au fromage',
      },
      button: { en: 'See the soups', fr: 'Voir les soupes' },
      url: '/menu/section-soups-and-bowls',
    },
    'hero',
  ),
];

/**
 * `learnMoreUrl` is given for each language because a page's address may be translated, as that of
 * the questions page is. The menu has the same address in both.
 */
const alerts: readonly ContentDocument[] = [
  {
    _id: 'alert-reusable-cups',
    _type: 'alert',
    heading: text('Bring your own cup', 'Apportez votre tasse'),
    body: text(
      'Your reusable cup is welcome at every counter and drive-thru.',
      'Votre tasse réutilisable est la bienvenue à tous nos comptoirs et services au volant.',
    ),
    learnMoreText: text('How it works', 'Comment faire'),
    learnMoreUrl: text('/mobile-app-faq', '/faq-appli-mobile'),
  },
  {
    _id: 'alert-allergies',
    _type: 'alert',
    heading: text('Allergies?', 'Des allergies?'),
    body: text(
      'Every item lists its allergens. Tell the team as well when you pick up.',
      'Chaque article indique ses allergènes. Parlez-en aussi à l’équipe au comptoir.',
    ),
    learnMoreText: text('See the menu', 'Voir le menu'),
    learnMoreUrl: text('/menu', '/menu'),
  },
];

/**
 * The office tile's two spreads merge into one flat record of seven days, true from Monday to
 * Friday. Neither `findOne` nor `list` looks at this rule set: the tile is served on every day,
 * with its rules as data.
 */
const tiles: readonly ContentDocument[] = [
  tile({
    id: 'tile-doughnuts',
    title: { en: 'Baked this morning', fr: 'Cuits ce matin' },
    body: { en: 'Eight doughnuts, one hard choice.', fr: 'Huit beignes, un choix difficile.' },
    scene: 'scene-doughnuts',
    alt: { en: 'A row of glazed doughnuts', fr: 'Une rangée de beignes glacés' },
    button: { en: 'Choose yours', fr: 'Choisissez le vôtre' },
    url: '/menu/section-doughnuts',
  }),
  tile({
    id: 'tile-cold-drinks',
    title: { en: 'Cool it down', fr: 'Un peu de fraîcheur' },
    body: { en: 'Cold brew, lemonade and smoothies.', fr: 'Café infusé à froid, limonade et frappés.' },
    scene: 'scene-cold',
    alt: { en: 'Three iced drinks', fr: 'Trois boissons glacées' },
    button: ORDER_NOW,
    url: '/menu/section-cold-drinks',
  }),
  tile(
    {
      id: 'tile-office',
      title: { en: 'Treat the whole office', fr: 'Gâtez tout le bureau' },
      body: { en: 'A dozen doughnuts and ten coffees.', fr: 'Une douzaine de beignes et dix cafés.' },
      scene: 'scene-office',
      alt: { en: 'A box of doughnuts and a coffee carafe', fr: 'Une boîte de beignes et une carafe de café' },
      button: { en: 'See what to share', fr: 'Voir quoi partager' },
      url: '/menu/section-sharing',
    },
    {
      ruleSet: {
        dayOfWeek: {
          ...{ monday: true, tuesday: true, wednesday: true, thursday: true, friday: true },
          ...{ saturday: false, sunday: false },
        },
      },
      termsButton: { actionText: text('Terms apply', 'Des conditions s’appliquent') },
      termsText: blocks(
        'Order a day ahead. Not available for delivery.',
        'Commandez la veille. Non offert en livraison.',
      ),
    },
  ),
  basicTile(
    'tile-fresh',
    { en: 'Baked on the spot', fr: 'Cuit sur place' },
    { en: 'Every restaurant has its own oven.', fr: 'Chaque restaurant a son four.' },
    'butter-croissant',
    '/menu',
  ),
  basicTile(
    'tile-order-ahead',
    { en: 'Skip the line', fr: 'Évitez la file' },
    { en: 'Order ahead and pick up when you like.', fr: 'Commandez à l’avance et passez quand vous voulez.' },
    'house-coffee',
    '/menu',
  ),
  basicTile(
    'tile-collect-points',
    { en: 'Collect points', fr: 'Accumulez des points' },
    { en: 'Every order brings the next treat closer.', fr: 'Chaque commande vous rapproche d’une gâterie.' },
    'honey-glazed',
    '/kelmsrewards',
  ),
];

/**
 * Entries are loosely typed because a group mixes references to tiles with layouts written in
 * place.
 */
const tileGroup = (id: string, entries: readonly unknown[]): ContentDocument => ({
  _id: id,
  _type: 'marketingTileGroup',
  tiles: entries,
});

/**
 * A layout such as the pair or the quad is no document of its own, so it must carry its `_type`
 * here, while the tiles inside remain references. `tile-order-ahead` and `tile-collect-points`
 * stand in two groups, and an edit to either shows in both. `Cards` keeps its capital because
 * members are looked up by the exact field name.
 */
const groups: readonly ContentDocument[] = [
  tileGroup('tiles-today', [
    refTo('tile-doughnuts'),
    { _type: 'marketingTilePair', left: refTo('tile-cold-drinks'), right: refTo('tile-office') },
  ]),
  tileGroup('tiles-good-to-know', [
    {
      _type: 'marketingTileQuad',
      topLeft: refTo('tile-order-ahead'),
      topRight: refTo('tile-collect-points'),
    },
    refTo('tile-fresh'),
  ]),
  tileGroup('tiles-why-the-app', [
    {
      _key: 'why-the-app',
      _type: 'marketingTileList',
      tiles: [refTo('tile-order-ahead'), refTo('tile-collect-points')],
    },
  ]),
  {
    _id: 'cards-this-week',
    _type: 'marketingCardGroup',
    Cards: [refTo('card-coffee-break'), refTo('card-gift')],
  },
];

/**
 * Both are placed through `cards-this-week`; the second argument, given only for the first card,
 * holds its terms.
 */
const cards: readonly ContentDocument[] = [
  marketingCard(
    {
      id: 'card-coffee-break',
      title: { en: 'The three-o’clock rescue', fr: 'Le petit creux de 15 h' },
      body: {
        en: 'A coffee and any doughnut, together for less.',
        fr: 'Un café et un beigne au choix, à prix d’ami.',
      },
      scene: 'scene-doughnuts',
      alt: { en: 'Doughnuts', fr: 'Des beignes' },
      button: { en: 'Take a break', fr: 'Prendre une pause' },
      url: '/menu/combo-coffee-break',
    },
    {
      en: 'Medium House Coffee and one doughnut. While supplies last, at participating restaurants.',
      fr: 'Café maison moyen et un beigne. Jusqu’à épuisement des stocks, aux restaurants participants.',
    },
  ),
  marketingCard({
    id: 'card-gift',
    title: { en: 'Send someone a coffee', fr: 'Offrez un café' },
    body: { en: 'A gift card arrives in seconds.', fr: 'Une carte-cadeau arrive en quelques secondes.' },
    scene: 'gift-card',
    alt: { en: 'A gift card', fr: 'Une carte-cadeau' },
    button: { en: 'Send a gift', fr: 'Offrir' },
    url: '/gift',
  }),
];

/**
 * The order of `components` is kept when the references are resolved, so moving an id moves its
 * section. Sections such as `recent-items` have just an id and a type: they hold no content, but
 * the references need a document to find. The order of the spreads below matters only to queries
 * that list a type, since references go by id.
 */
export const homeDocuments: readonly ContentDocument[] = [
  {
    _id: 'feature-home-page-singleton',
    _type: 'featureHomePage',
    authenticated: {
      _type: 'homePageConfiguration',
      components: [
        'hero-morning',
        'points-section',
        'offers-section',
        'recent-items',
        'alert-reusable-cups',
        'tiles-today',
        'locked-offers',
        'quests-section',
        'hero-soup-season',
        'alert-allergies',
        'cards-this-week',
        'tiles-good-to-know',
        'lift-the-lid-section',
      ].map(refTo),
    },
    unauthenticated: {
      _type: 'homePageConfiguration',
      components: [
        'hero-morning',
        'tiles-why-the-app',
        'rewards-section',
        'tiles-today',
        'hero-soup-season',
        'cards-this-week',
      ].map(refTo),
    },
  },
  { _id: 'recent-items', _type: 'recentItems' },
  { _id: 'offers-section', _type: 'offersSection' },
  { _id: 'locked-offers', _type: 'lockedOffers' },
  { _id: 'quests-section', _type: 'questsSection' },
  { _id: 'lift-the-lid-section', _type: 'liftTheLidSection' },
  ...banners,
  ...alerts,
  ...groups,
  ...tiles,
  ...cards,
];
