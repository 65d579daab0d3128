import type { CartEntries, PriceOrderInput } from '../../../src/api/main/generated/schema.ts';
import { engineIdOf, pluOf } from '../../content/loyalty/offers.ts';
import type { CouponRow, DealRow, TierRow } from '../../content/loyalty/rows.ts';
import { findTier } from '../../content/loyalty/tiers.ts';
import type { Guest } from '../../world/guests.ts';
import { items } from '../../world/menuSeed.ts';
import { sum } from '../../world/numbers.ts';
import type { Deals } from '../../world/orders.ts';
import type { PricedLine } from '../orders/cartLines.ts';
import { findUnmet, type OrderFacts } from './conditions.ts';
import { couponsOf, engineOffersOf, hasEnded, rewardsOf } from './heldOffers.ts';
import { upsizesOf } from './upsizes.ts';

/** One unit of a cart line, at its price without extras. Each unit can be used by one offer or reward only. */
interface Unit {
  lineId: string;
  itemId: string;
  cents: number;
}

const pickerOf = new Map(items.map(({ id, picker }) => [id, picker?.id]));

export const isAmong = (entries: readonly string[], itemId: string) =>
  entries.includes(itemId) || entries.includes(pickerOf.get(itemId) ?? '');

/** Dearest first. */
const toUnits = (lines: readonly PricedLine[]): Unit[] =>
  lines
    .flatMap(({ entry: { lineId, sanityId, price, quantity } }) =>
      Array.from({ length: quantity }, () => ({ lineId, itemId: sanityId, cents: (price ?? 0) / quantity })),
    )
    .toSorted((a, b) => b.cents - a.cents);

function takeUnit(units: Unit[], fits: (unit: Unit) => boolean): Unit | undefined {
  const index = units.findIndex(fits);
  return index < 0 ? undefined : units.splice(index, 1)[0];
}

export const factsOf = (
  lines: readonly PricedLine[],
  { serviceMode, paymentMethod }: Pick<PriceOrderInput, 'serviceMode' | 'paymentMethod'>,
): OrderFacts => ({
  goodsCents: sum(lines.filter(({ entry }) => !entry.isDonation).map(({ total }) => total)),
  itemIds: lines.map(({ entry }) => entry.sanityId),
  serviceMode,
  paymentMethod,
});

/** The app sends a selected offer as a line: a discount under the offer's id, an item with the offer's code. */
function isLineOf(coupon: CouponRow, { sanityId, offerVendorConfigs }: CartEntries) {
  const configs = Object.values(
    (offerVendorConfigs ?? {}) as Record<string, { constantPlu?: string } | null>,
  );
  return sanityId === coupon.id || configs.some((config) => config?.constantPlu === pluOf(coupon));
}

function savingOf({ benefit }: DealRow, units: Unit[], goodsCents: number): number {
  if (benefit.kind === 'amount') return benefit.cents;
  if (benefit.kind === 'percent') return Math.round((goodsCents * benefit.percent) / 100);
  const unit = takeUnit(units, ({ itemId }) => benefit.items.includes(itemId));
  return Math.max((unit?.cents ?? 0) - benefit.cents, 0);
}

/** The offers that the app asks for, or else the best of those that the guest has activated. */
function chooseOffers(guest: Guest, input: PriceOrderInput, lines: readonly PricedLine[]): DealRow[] {
  const facts = factsOf(lines, input);
  const applies = (offer: DealRow) => findUnmet(offer, facts).length === 0;
  const saving = (offer: DealRow) => savingOf(offer, toUnits(lines), facts.goodsCents ?? 0);
  const best = (offers: DealRow[]) => offers.toSorted((a, b) => saving(b) - saving(a)).slice(0, 1);

  const ids = new Set((input.appliedOffers ?? []).flatMap(({ id, sanityId }) => [id, sanityId]));
  const isApplied = (offer: DealRow) => ids.has(offer.id) || ids.has(engineIdOf(offer));
  const coupons = couponsOf(guest).filter((coupon) => !hasEnded(coupon) && applies(coupon));
  const selected = coupons.filter(
    (coupon) => isApplied(coupon) || lines.some(({ entry }) => isLineOf(coupon, entry)),
  );
  const applied = engineOffersOf(guest).filter((offer) => isApplied(offer) && applies(offer));
  if (selected.length + applied.length === 0)
    return best(coupons.filter(({ id }) => guest.loyalty.activated.has(id)));
  return [
    ...best([...selected, ...applied.filter(({ isStackable }) => !isStackable)]),
    ...applied.filter(({ isStackable }) => isStackable),
  ];
}

/** One entry for each unit that points are to pay for: those that the app names, else one of the guest's own tier. */
function wishedRewards(guest: Guest, input: PriceOrderInput): { reward: TierRow; lineId?: string }[] {
  const asked = (input.rewardsApplied ?? []).flatMap(({ rewardId, cartId, timesApplied }) => {
    const reward = rewardsOf(guest).find((row) => engineIdOf(row) === rewardId);
    const times = Math.min(timesApplied, reward?.points ? 99 : 1);
    return reward ? Array.from({ length: times }, () => ({ reward, lineId: cartId })) : [];
  });
  const tier = input.redeemReward ? findTier(guest.details.loyaltyTier) : undefined;
  return asked.length === 0 && tier ? [{ reward: tier }] : asked;
}

/** What offers and rewards take off an order, never more than its goods cost. Nothing is used up yet. */
export function findDeals(guest: Guest, input: PriceOrderInput, lines: readonly PricedLine[]): Deals {
  const units = toUnits(lines);
  const goodsCents = factsOf(lines, input).goodsCents ?? 0;
  const savings = chooseOffers(guest, input, lines)
    .map((offer) => ({ id: offer.id, cents: savingOf(offer, units, goodsCents) }))
    .filter(({ cents }) => cents > 0);

  const deals: Deals = {
    offerIds: savings.map(({ id }) => id),
    offerCents: 0,
    rewardIds: [],
    rewardCents: 0,
    pointsUsed: 0,
  };
  for (const { reward, lineId } of wishedRewards(guest, input)) {
    const isGone = reward.points === 0 && deals.rewardIds.includes(reward.id);
    if (isGone || deals.pointsUsed + reward.points > guest.loyaltyCard.points) continue;
    const unit = takeUnit(
      units,
      (each) => (lineId ?? each.lineId) === each.lineId && isAmong(reward.entries, each.itemId),
    );
    if (!unit) continue;
    deals.rewardIds.push(reward.id);
    deals.rewardCents += unit.cents;
    deals.pointsUsed += reward.points;
  }
  deals.offerCents = Math.min(sum(savings.map(({ cents }) => cents)), goodsCents - deals.rewardCents);
  return deals;
}

/** False when another order has used an offer or the points since this one was priced. */
export function dealsStillHold(guest: Guest, { offerIds, rewardIds, pointsUsed }: Deals): boolean {
  const held = new Set(
    [...couponsOf(guest), ...engineOffersOf(guest), ...upsizesOf(guest), ...rewardsOf(guest)].map(
      ({ id }) => id,
    ),
  );
  return [...offerIds, ...rewardIds].every((id) => held.has(id)) && pointsUsed <= guest.loyaltyCard.points;
}
