/*
 * Turns the loyalty engine's rows into the documents that describe offers, quests, rewards and
 * tiers to guests. Each offer, reward and quest carries a `loyaltyEngineId` made by `engineIdOf`
 * from its row, which ties the wording here to the engine's entry. What an incentive opens on the
 * menu is a reference, while a discount is written in place.
 */
import { pickers } from '../../world/menuSeed.ts';
import {
  blocks,
  type ContentDocument,
  localePicture,
  localePictures,
  picture,
  refTo,
  text,
  textOf,
} from '../documents.ts';
import {
  challenges,
  engineIdOf,
  engineOffers,
  PERSONAL_TEMPLATE_ID,
  productCategories,
  upsizeOffer,
} from '../loyalty/offers.ts';
import type { Benefit, EngineOfferRow, TierRow, UpsizeRow } from '../loyalty/rows.ts';
import { BANK_TIER_ID, birthdayReward, rewardIdOf, tierCategories, tiers } from '../loyalty/tiers.ts';
import type { Text } from '../menu/rows.ts';

export const blocksOf = ({ en, fr }: Text) => blocks(en, fr);

/** A reference that says what it leads to. */
const menuRef = (id: string) => ({
  _type: pickers.some((picker) => picker.id === id) ? 'picker' : 'item',
  _ref: id,
});

/**
 * Amounts go from cents to whole currency units, so 150 cents give a `discountValue` of 1.5; a
 * percentage stays as it is. A `price` benefit is excluded by type, because `toOffer` opens a menu
 * entry for it instead.
 */
export const discountOf = (offerId: string, benefit: Exclude<Benefit, { kind: 'price' }>) => ({
  _id: `discount-${offerId}`,
  _type: 'offerDiscount',
  ...(benefit.kind === 'amount'
    ? { discountType: 'amount', discountValue: benefit.cents / 100 }
    : { discountType: 'percentage', discountValue: benefit.percent }),
});

const smallPrint = blocks(
  'Once for each guest, at participating restaurants.',
  'Une fois par client, aux restaurants participants.',
);

const describeOffer = (row: EngineOfferRow | UpsizeRow): ContentDocument => ({
  _id: row.id,
  _type: 'systemwideOffer',
  loyaltyEngineId: engineIdOf(row),
  name: blocksOf(row.name),
  description: blocksOf(row.description),
  moreInfo: smallPrint,
  localizedImage: localePictures(row.picture, row.name),
});

/**
 * The second spread must follow `describeOffer` to replace its `_type` for personal offers. Each
 * offer has one incentive: the menu entry it opens at a fixed price, or its discount. `offerPrice`
 * stays in cents and is undefined for discounts.
 */
const toOffer = (row: EngineOfferRow): ContentDocument => ({
  ...describeOffer(row),
  ...(row.kind === 'personal' && { _type: 'configOffer' }),
  isStackable: row.isStackable ?? false,
  redemptionType: row.kind === 'surprise' ? 'SURPRISE' : 'STANDARD',
  offerPrice: row.benefit.kind === 'price' ? row.benefit.cents : undefined,
  incentives: [row.benefit.kind === 'price' ? menuRef(row.benefit.opens) : discountOf(row.id, row.benefit)],
});

/**
 * Callers must not pass this straight to `map`, which would hand over the index as `type`; hence
 * the arrow function around it below. A tier's row yields two documents, this one under
 * `rewardIdOf(row)` and the tier itself under `row.id`.
 */
const toReward = (row: TierRow, type = 'reward'): ContentDocument => ({
  _id: rewardIdOf(row),
  _type: type,
  loyaltyEngineId: engineIdOf(row),
  name: textOf(row.name),
  description: blocksOf(row.description),
  image: localePicture(row.picture),
  imageDescription: textOf(row.name),
  incentiveNotInMenu: false,
  incentives: row.entries.map(menuRef),
});

const toTier = (row: TierRow): ContentDocument => ({
  _id: row.id,
  _type: 'loyaltyTier',
  name: textOf(row.name),
  description: blocksOf(row.description),
  points: row.points,
  image: picture(row.picture),
});

/** A name that ends in the offer's price, which the app writes in. */
function withPrice(lead: Text) {
  const name = blocksOf(lead);
  // Every span gets a trailing space and the block then ends in a reference, so "Your usual for"
  // becomes "Your usual for " followed by `offer-price`. Each block gets its own price, so a lead
  // should stay within one block.
  const inLanguage = (language: keyof Text) =>
    name[language].map((block) => ({
      ...block,
      children: [
        ...block.children.map((span) => ({ ...span, text: `${span.text} ` })),
        { _key: 'price', ...refTo('offer-price') },
      ],
    }));
  // `name` is spread first to keep its other members; spread last, it would put the texts without
  // a price back.
  return { ...name, en: inLanguage('en'), fr: inLanguage('fr') };
}

/**
 * The reward list and the loyalty configuration both walk `tierCategories`, one referring to
 * rewards and the other to tiers, so their groups stay in step. The bank tier, at 0 points, is
 * written in place and is not among `tiers`.
 */
export const incentiveDocuments: readonly ContentDocument[] = [
  ...engineOffers.map(toOffer),
  { ...describeOffer(upsizeOffer), incentives: upsizeOffer.swaps.map(({ to }) => menuRef(to)) },
  {
    _id: 'template-usual',
    _type: 'offerTemplate',
    loyaltyEngineId: PERSONAL_TEMPLATE_ID,
    name: withPrice({ en: 'Your usual for', fr: 'Votre classique à' }),
    description: blocks('We know how you take it.', 'Nous savons comment vous l’aimez.'),
  },
  ...productCategories.map((row) => ({
    _id: row.id,
    _type: 'productCategory',
    name: textOf(row.name),
    image: picture(row.picture),
  })),
  ...challenges.map((row) => ({
    _id: `quest-${row.id}`,
    _type: 'systemwideQuest',
    loyaltyEngineId: engineIdOf(row),
    name: textOf(row.name),
    image: localePicture(row.picture),
    imageDescription: textOf(row.name),
    moreInfo: smallPrint,
  })),
  ...tiers.map((row) => toReward(row)),
  toReward(birthdayReward, 'configReward'),
  {
    _id: 'reward-list',
    _type: 'rewardList',
    rewardCategories: tierCategories.map((category) => ({
      _id: `rewards-${category.id}`,
      label: textOf(category.name),
      rewards: category.tiers.map((row) => refTo(rewardIdOf(row))),
    })),
  },
  ...tiers.map(toTier),
  {
    _id: 'loyalty-configuration',
    _type: 'loyaltyConfiguration',
    categories: tierCategories.map((category) => ({
      _id: category.id,
      name: textOf(category.name),
      description: blocksOf(category.description),
      options: category.tiers.map(({ id }) => refTo(id)),
    })),
    bankMyRewardTier: {
      _id: BANK_TIER_ID,
      name: text('Bank my points', 'Accumuler mes points'),
      description: blocks('Keep your points for later.', 'Gardez vos points pour plus tard.'),
      points: 0,
    },
    onboardingQuickSelectTiers: ['tier-doughnut', 'tier-coffee', 'tier-breakfast'].map(refTo),
  },
];
