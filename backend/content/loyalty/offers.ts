/*
 * Builds the loyalty programme's tables: coupons, challenges, offers of the engine and the upsize,
 * with the helpers that look coupons up and derive their codes and ids. Lists of products are
 * taken from the menu tables when the module loads, so a new doughnut, hot drink or sandwich
 * reaches the offers and categories without a change here. The order of declarations matters for
 * that reason: `ids` comes before its first use, `singleDoughnuts` before `coupons`, and
 * `productCategories` before `challenges`. Amounts are in cents, while the texts state them again
 * in words.
 */
import { doughnuts } from '../menu/bakery.ts';
import { hotDrinks } from '../menu/drinks.ts';
import { sandwiches } from '../menu/kitchen.ts';
import type { ChallengeRow, CouponRow, EngineOfferRow, UpsizeRow } from './rows.ts';

/**
 * Takes the ids in the order of the rows. It asks for no more than an `id`, so it serves menu
 * items, sized drinks and product categories alike. For a sized drink it gives the bare id, such
 * as `latte`, not `latte-medium`.
 */
const ids = (rows: readonly { id: string }[]) => rows.map(({ id }) => id);

/**
 * Leaves out `doughnut-bites`, so that an offer or reward for one doughnut can't be used on them.
 * The 99¢ offer, the doughnut prize and the doughnut tier share this list, and a change to it
 * alters all three.
 */
export const singleDoughnuts = ids(doughnuts).filter((id) => id !== 'doughnut-bites');

/** Add new rows at the end: product codes follow the order. */
export const coupons: readonly CouponRow[] = [
  {
    id: 'offer-latte',
    name: { en: 'Medium latte for $2.99', fr: 'Latté moyen à 2,99\u00a0$' },
    description: {
      en: 'Two shots of espresso under steamed milk, for the price of a plain coffee and a bit.',
      fr: 'Deux doses d’espresso sous un lait moussé, pour à peine plus qu’un café filtre.',
    },
    picture: 'offer-latte',
    benefit: { kind: 'price', items: ['latte-medium'], opens: 'latte-medium', cents: 299 },
    daysLeft: 6,
  },
  {
    id: 'offer-doughnut',
    name: { en: 'Any doughnut for 99¢', fr: 'Un beigne au choix à 99\u00a0¢' },
    description: {
      en: 'Glazed, dipped or filled: all baked this morning.',
      fr: 'Glacé, trempé ou fourré\u00a0: tous cuits ce matin.',
    },
    picture: 'offer-doughnut',
    benefit: { kind: 'price', items: singleDoughnuts, opens: 'honey-glazed', cents: 99 },
    daysLeft: 2,
  },
  {
    id: 'offer-lunch',
    name: { en: '$2 off an order of $10 or more', fr: '2\u00a0$ de rabais dès 10\u00a0$ d’achat' },
    description: {
      en: 'Make it a proper lunch. Anything on the menu counts.',
      fr: 'Offrez-vous un vrai dîner. Tout le menu compte.',
    },
    picture: 'offer-lunch',
    benefit: { kind: 'amount', cents: 200 },
    conditions: { minimumCents: 1000 },
    daysLeft: 13,
  },
  {
    id: 'offer-muffin',
    name: { en: 'Maple Bacon Egg Muffin for $3.99', fr: 'Muffin œuf et bacon à 3,99\u00a0$' },
    description: {
      en: 'Our best-loved breakfast, made to order until 11:30.',
      fr: 'Notre déjeuner chouchou, préparé sur commande jusqu’à 11\u00a0h\u00a030.',
    },
    picture: 'offer-muffin',
    benefit: { kind: 'price', items: ['maple-bacon-muffin'], opens: 'maple-bacon-muffin', cents: 399 },
    daysLeft: 6,
  },
  {
    id: 'offer-delivery',
    name: { en: '20% off your next delivery', fr: '20\u00a0% de rabais en livraison' },
    description: {
      en: 'Stay where it’s warm. We’ll bring it over.',
      fr: 'Restez au chaud, nous passons chez vous.',
    },
    picture: 'offer-delivery',
    benefit: { kind: 'percent', percent: 20 },
    conditions: { serviceMode: 'DELIVERY' },
    daysLeft: 20,
  },
  {
    id: 'offer-cold-brew',
    name: { en: 'Medium cold brew for $2.49', fr: 'Café infusé à froid moyen à 2,49\u00a0$' },
    description: { en: 'Steeped all night.', fr: 'Infusé toute la nuit.' },
    picture: 'scene-cold',
    benefit: { kind: 'price', items: ['cold-brew-medium'], opens: 'cold-brew-medium', cents: 249 },
    daysLeft: -3,
  },
  {
    id: 'promo-welcome',
    promoCode: 'WELCOME10',
    name: { en: '10% off, with our welcome', fr: '10\u00a0% de rabais de bienvenue' },
    description: { en: 'On your whole order.', fr: 'Sur toute votre commande.' },
    picture: 'scene-counter',
    benefit: { kind: 'percent', percent: 10 },
    daysLeft: 30,
  },
  {
    id: 'promo-coffee',
    promoCode: 'COFFEE20',
    name: { en: '20% off for coffee lovers', fr: '20\u00a0% de rabais pour les mordus de café' },
    description: { en: 'On an order of $5 or more.', fr: 'Sur une commande de 5\u00a0$ ou plus.' },
    picture: 'scene-morning',
    benefit: { kind: 'percent', percent: 20 },
    conditions: { minimumCents: 500 },
    daysLeft: 9,
  },
  {
    id: 'promo-summer',
    promoCode: 'SUMMER25',
    name: { en: '25% off all summer', fr: '25\u00a0% de rabais tout l’été' },
    description: { en: 'On your whole order.', fr: 'Sur toute votre commande.' },
    picture: 'scene-cold',
    benefit: { kind: 'percent', percent: 25 },
    daysLeft: -60,
  },
  {
    id: 'prize-coffee',
    isPrize: true,
    name: { en: 'A free coffee', fr: 'Un café gratuit' },
    description: {
      en: 'A medium House Coffee, from under the lid.',
      fr: 'Un café maison moyen, trouvé sous le couvercle.',
    },
    picture: 'scene-counter',
    benefit: { kind: 'price', items: ['house-coffee-medium'], opens: 'house-coffee-medium', cents: 0 },
    daysLeft: 30,
  },
  {
    id: 'prize-doughnut',
    isPrize: true,
    name: { en: 'A free doughnut', fr: 'Un beigne gratuit' },
    description: {
      en: 'Any you like, from under the lid.',
      fr: 'Celui de votre choix, trouvé sous le couvercle.',
    },
    picture: 'offer-doughnut',
    benefit: { kind: 'price', items: singleDoughnuts, opens: 'honey-glazed', cents: 0 },
    daysLeft: 30,
  },
];

/**
 * Finds a coupon by id whatever its state: ended ones, prizes and those behind a promo code come
 * back too, so a caller must check `daysLeft`, `isPrize` and `promoCode` itself.
 * `offer-cold-brew`, for one, is found with -3 days left. Null, undefined and unknown ids give
 * undefined. The result is the row itself, which `pluOf` relies on: it searches by identity, so
 * the first row gives 8000 and `prize-doughnut`, at index 10, gives 8010, but a spread copy would
 * have index -1 and give 7999.
 */
export const findCoupon = (id: string | null | undefined) => coupons.find((coupon) => coupon.id === id);

/** The code under which a till rings an offer up. */
export const pluOf = (coupon: CouponRow) => String(8000 + coupons.indexOf(coupon));

/**
 * Groups of products that a step of a challenge can ask for. The entries are the bare ids of the
 * menu rows, so the hot drinks are listed without a size. The doughnuts come straight from the
 * menu table, without the filter of `singleDoughnuts`. The tour challenge takes one step from each
 * category here, in this order.
 */
export const productCategories = [
  {
    id: 'category-hot-drink',
    name: { en: 'A hot drink', fr: 'Une boisson chaude' },
    picture: 'latte',
    entries: ids(hotDrinks),
  },
  {
    id: 'category-doughnut',
    name: { en: 'A doughnut', fr: 'Un beigne' },
    picture: 'birthday-sprinkle',
    entries: ids(doughnuts),
  },
  {
    id: 'category-sandwich',
    name: { en: 'A sandwich or wrap', fr: 'Un sandwich ou un roulé' },
    picture: 'turkey-club',
    entries: ids(sandwiches),
  },
];

/**
 * The length of `steps` is the number of purchases needed. Five nulls mean five orders of any
 * kind; the tour's steps become `category-hot-drink`, `category-doughnut` and `category-sandwich`.
 * A fourth category would therefore add a fourth step, while the description would still say "all
 * three". The reward is different: `{{points}}` in the texts leaves room for the number, so it's
 * written once, in `points`.
 */
export const challenges: readonly ChallengeRow[] = [
  {
    id: 'challenge-regular',
    name: { en: 'Become a regular', fr: 'Devenez un habitué' },
    description: {
      en: 'Order five times and get {{points}} bonus points.',
      fr: 'Commandez cinq fois et obtenez {{points}} points en prime.',
    },
    picture: 'scene-morning',
    points: 200,
    steps: [null, null, null, null, null],
    daysLeft: 11,
  },
  {
    id: 'challenge-tour',
    name: { en: 'Tour the menu', fr: 'Faites le tour du menu' },
    description: {
      en: 'Try all three and get {{points}} bonus points.',
      fr: 'Goûtez aux trois et obtenez {{points}} points en prime.',
    },
    picture: 'scene-soup',
    points: 150,
    steps: ids(productCategories),
    daysLeft: 18,
  },
];

/**
 * Rows without a `kind` are open to any guest who meets the conditions, and here these are the
 * ones marked stackable. A minimum of 1500 cents makes the 10% of `big-order` worth at least
 * $1.50. In `your-usual`, `items` names the one size that gets the price, while `opens` names the
 * drink without a size: a medium House Coffee goes from 219 to 129 cents.
 */
export const engineOffers: readonly EngineOfferRow[] = [
  {
    id: 'big-order',
    name: { en: '10% off $15 or more', fr: '10\u00a0% de rabais dès 15\u00a0$' },
    description: { en: 'For when you order for two.', fr: 'Quand vous commandez pour deux.' },
    picture: 'offer-lunch',
    benefit: { kind: 'percent', percent: 10 },
    conditions: { minimumCents: 1500 },
    isStackable: true,
  },
  {
    id: 'phone-wallet',
    name: {
      en: '50¢ off with your phone’s wallet',
      fr: '50\u00a0¢ de rabais avec votre portefeuille mobile',
    },
    description: { en: 'Leave your cards where they are.', fr: 'Laissez vos cartes où elles sont.' },
    picture: 'offer-latte',
    benefit: { kind: 'amount', cents: 50 },
    conditions: { paymentMethods: ['APPLE_PAY', 'GOOGLE_PAY'] },
    isStackable: true,
  },
  {
    id: 'surprise-dollar',
    kind: 'surprise',
    name: { en: '$1 off this order', fr: '1\u00a0$ de rabais' },
    description: { en: 'Just because you’re here.', fr: 'Simplement parce que vous êtes là.' },
    picture: 'offer-latte',
    benefit: { kind: 'amount', cents: 100 },
  },
  {
    id: 'surprise-cookie',
    kind: 'surprise',
    name: { en: 'A free cookie', fr: 'Un biscuit gratuit' },
    description: { en: 'Chocolate chunk, still soft.', fr: 'Aux morceaux de chocolat, encore moelleux.' },
    picture: 'offer-cookie',
    benefit: { kind: 'price', items: ['chocolate-chunk-cookie'], opens: 'chocolate-chunk-cookie', cents: 0 },
  },
  {
    id: 'your-usual',
    kind: 'personal',
    name: { en: 'Your usual for less', fr: 'Votre classique à petit prix' },
    description: { en: 'A medium House Coffee.', fr: 'Un café maison moyen.' },
    picture: 'scene-counter',
    benefit: { kind: 'price', items: ['house-coffee-medium'], opens: 'house-coffee', cents: 129 },
  },
];

/**
 * Each drink gives one swap, such as `latte-medium` to `latte-large`, by the menu's pattern of
 * drink id, hyphen and size. A drink added to the list must be sold in both sizes under such ids.
 * At the menu's prices the guest saves 60 cents on a latte (519 against 459) and 30 on a House
 * Coffee (249 against 219).
 */
export const upsizeOffer: UpsizeRow = {
  id: 'free-upsize',
  name: { en: 'A free upsize', fr: 'Le format supérieur, sans frais' },
  description: {
    en: 'A large coffee or latte for the price of a medium.',
    fr: 'Un grand café ou latté au prix du moyen.',
  },
  picture: 'offer-latte',
  swaps: ['house-coffee', 'latte'].map((drink) => ({ from: `${drink}-medium`, to: `${drink}-large` })),
};

/** The engine and the content system know an offer or a reward by different ids. */
export const engineIdOf = ({ id }: { id: string }) => `engine-${id}`;

/**
 * A fixed id of its own: `engineIdOf` makes `engine-your-usual` from the personal offer's row,
 * which is a different string.
 */
export const PERSONAL_TEMPLATE_ID = 'engine-template-usual';
