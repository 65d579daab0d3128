/*
 * Builds the JSON text of the offer documents for coupons and challenges. Both exported functions
 * start from common, which supplies the identity, texts, images and two base rules. They take its
 * ruleSet apart, append their own rules to it and stringify the whole. Dates are worked out from
 * the world's clock at each call, so the text for the same row changes as that clock moves on.
 */
import { blocks, picture, textOf } from '../../content/documents.ts';
import { pluOf } from '../../content/loyalty/offers.ts';
import type { ChallengeRow, CouponRow } from '../../content/loyalty/rows.ts';
import { assetIdOf, pathOfAsset } from '../../content/pictures/catalogue.ts';
import { blocksOf, discountOf } from '../../content/seed/incentiveDocuments.ts';
import { soldAs } from '../../content/seed/menuDocuments.ts';
import { findItem } from '../../world/menuSeed.ts';
import type { World } from '../../world/world.ts';
import { dayIn } from './heldOffers.ts';

// The documents that come along with evaluated offers: in every language, with their references followed.

function imageOf({ contentAddress }: World, name: string) {
  // The id comes from the name and the path from that id, so the asset's _id and url point at the
  // same picture. The address and the path are joined without a separator.
  const _id = assetIdOf(name);
  return { ...picture(name), asset: { _id, url: contentAddress + pathOfAsset(_id) } };
}

function common(world: World, row: CouponRow | ChallengeRow) {
  const images = { app: imageOf(world, row.picture) };
  // One reading of the clock serves both ends of the date window.
  const now = world.clock.now();
  return {
    _id: row.id,
    _type: 'offer',
    name: blocksOf(row.name),
    description: blocksOf(row.description),
    localizedImage: { en: images, fr: images },
    ruleSet: [
      { _type: 'between-dates', startDate: dayIn(-90, now), endDate: dayIn(row.daysLeft, now) },
      { _type: 'limit', maximumRedemptions: 1 },
    ] as object[],
  };
}

/**
 * A coupon with a price benefit points to the menu item that it opens; each other kind becomes a
 * discount document.
 */
function optionOf(world: World, { id, benefit }: CouponRow) {
  // Past this return the benefit is known to be a price, which is what makes benefit.opens
  // available below.
  if (benefit.kind !== 'price') return discountOf(id, benefit);
  const item = findItem(benefit.opens);
  // An item that has a picker shows the picker's picture, not its own.
  return {
    _id: item.id,
    _type: 'item',
    name: textOf(item.name),
    image: imageOf(world, item.picker?.id ?? item.id),
    vendorConfigs: soldAs(item.plu),
    operationalItem: { daypart: item.dayParts },
  };
}

export function couponDetails(world: World, row: CouponRow): string {
  const { ruleSet, ...details } = common(world, row);
  const { serviceMode, minimumCents } = row.conditions ?? {};
  // A minimum that is missing or 0 adds no line. The leading line break makes the text a list
  // entry of its own within moreInfo. The amount isn't filled in here: {{minimum}} stays in the
  // text as a placeholder.
  const minimum = minimumCents
    ? {
        en: '\n- On orders of {{minimum}} or more, before taxes and fees.',
        fr: '\n- À l’achat de {{minimum}} ou plus, avant taxes et frais.',
      }
    : { en: '', fr: '' };
  // The later ruleSet is the base rules plus, if the coupon is tied to a service mode, one cart
  // rule. The offerPrice is 0 for benefits that aren't a price.
  return JSON.stringify({
    ...details,
    uiPattern: row.promoCode ? 'Cart Promo Code' : 'Standard Offer',
    shortCode: pluOf(row),
    offerPrice: row.benefit.kind === 'price' ? row.benefit.cents : 0,
    option: optionOf(world, row),
    vendorConfigs: soldAs(pluOf(row)),
    ruleSet: [
      ...ruleSet,
      ...(serviceMode
        ? [{ _type: 'cart-property', key: 'serviceMode', operator: '=', value: serviceMode }]
        : []),
    ],
    moreInfo: blocks(
      `- Once for each guest, at participating restaurants.${minimum.en}\n- One offer an order. Extras and taxes are added.`,
      `- Une fois par client, aux restaurants participants.${minimum.fr}\n- Une offre par commande. Suppléments et taxes en sus.`,
    ),
    howToRedeem: blocks(
      '1. **Activate** the offer.\n2. Order in the app, or scan your code at the counter.\n3. The discount comes off by itself.',
      '1. **Activez** l’offre.\n2. Commandez dans l’appli ou faites lire votre code au comptoir.\n3. Le rabais s’applique de lui-même.',
    ),
  });
}

/**
 * Adds one order-history rule for each step to the two base rules, so a challenge of three steps
 * has five. A challenge without steps keeps the base rules and gets the progress bar pattern.
 */
export function challengeDetails(world: World, row: ChallengeRow): string {
  const { ruleSet, ...details } = common(world, row);
  // Uses the same daysLeft as the endDate in common, so the step rules and the date window run out
  // together.
  const to = dayIn(row.daysLeft, world.clock.now());
  return JSON.stringify({
    ...details,
    uiPattern: row.steps[0] ? 'Locked Offer List' : 'Locked Offer Progress Bar',
    ruleSet: [...ruleSet, ...row.steps.map(() => ({ _type: 'order-history', to }))],
    moreInfo: blocks(
      '- Only orders placed after you activate the challenge count.\n- Once for each guest.',
      '- Seules les commandes passées après l’activation du défi comptent.\n- Une fois par client.',
    ),
    howToRedeem: blocks(
      '1. **Activate** the challenge.\n2. Order in the app, or scan your code at the counter.\n3. Your {{points}} points arrive with the last step.',
      '1. **Activez** le défi.\n2. Commandez dans l’appli ou faites lire votre code au comptoir.\n3. Vos {{points}} points arrivent à la dernière étape.',
    ),
    lockedOffersPanel: {
      completedChallengeHeader: blocks('Well done!', 'Bravo!'),
      completedChallengeDescription: blocks('{{points}} points are yours.', 'Vous gagnez {{points}} points.'),
    },
  });
}
