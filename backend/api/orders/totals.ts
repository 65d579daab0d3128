/*
 * Turns priced lines into the amounts of a bill, in whole cents. The order of the steps in addUp
 * matters: discounts lower the goods first, the delivery fees depend on that subtotal, tax is
 * taken on goods and fees together, and rounding up needs the taxed sum. Donations and the tip
 * join last.
 */
import type { Cart, Discount, NamedAmount, ServiceMode } from '../../../src/api/main/generated/schema.ts';
import { items } from '../../world/menuSeed.ts';
import { sum } from '../../world/numbers.ts';
import type { PricedLine } from './cartLines.ts';
import type { DeliveryFees } from './deliveryFees.ts';

/** What the province or state and the town take together, in per cent. */
const TAX_RATES: Record<string, number> = { ON: 13, QC: 14.975, NY: 8.75, MI: 6, OH: 8 };

/**
 * A province or state without a rate pays no tax. The tax is rounded once on the whole sum, not
 * line by line: 13 per cent of 498 is 64.74, so 65.
 */
const taxOn = (cents: number, stateProvince: string): number =>
  Math.round((cents * (TAX_RATES[stateProvince] ?? 0)) / 100);

const CUP_FEE_CENTS: Record<string, number> = { QC: 15 };
/**
 * Having a picker is what marks an item as a drink in a cup.
 */
const drinksInCups = new Set(items.filter(({ picker }) => picker).map(({ id }) => id));

export interface Bill {
  lines: readonly PricedLine[];
  stateProvince: string;
  serviceMode: ServiceMode;
  /** Both are taken off the goods. */
  offerCents?: number;
  rewardCents?: number;
  /** Lists the sum of the discounts, too. */
  sumsUpDiscounts?: boolean;
  /** Up to the next dollar, for charity. */
  roundUp?: boolean;
  /**
   * Gets the subtotal after discounts, so a discount can move the order to a lower fee tier.
   */
  feesFor?: (subTotalCents: number) => DeliveryFees;
  tipCents?: number;
}

type Totals = Pick<Cart, 'subTotalCents' | 'taxCents' | 'totalCents' | 'discounts' | 'donations' | 'fees'> & {
  deliveryFees?: DeliveryFees;
};

const countCups = (lines: readonly PricedLine[]) =>
  sum(lines.filter(({ entry }) => drinksInCups.has(entry.sanityId)).map(({ entry }) => entry.quantity));

/**
 * Two cups in Quebec cost 2 × 15 = 30. A fee of 0 is left out instead of being listed.
 */
function cupFees({ lines, serviceMode, stateProvince }: Bill): NamedAmount[] {
  const cups = serviceMode === 'EAT_IN' ? 0 : countCups(lines);
  const totalCents = cups * (CUP_FEE_CENTS[stateProvince] ?? 0);
  return totalCents > 0 ? [{ name: 'single_use_cup_fee', totalCents }] : [];
}

const discountsOf = ({ offerCents = 0, rewardCents = 0 }: Bill) =>
  (
    [
      { name: 'COMBO_AND_OFFER_DISCOUNTS', value: offerCents },
      { name: 'REWARDS_DISCOUNTS', value: rewardCents },
    ] satisfies Discount[]
  ).filter(({ value }) => value > 0);

/** Goods and fees are taxed; donations and tips aren't. */
export function addUp(bill: Bill): Totals {
  const given = bill.lines.filter(({ entry }) => entry.isDonation);
  // Donations are lines like others, so they are taken out here and added back untaxed.
  const goods = sum(bill.lines.map(({ total }) => total)) - sum(given.map(({ total }) => total));
  const discounts = discountsOf(bill);
  const saved = { name: 'ALL_DISCOUNTS', value: sum(discounts.map(({ value }) => value)) } as const;
  const subTotalCents = goods - saved.value;
  const deliveryFees = bill.feesFor?.(subTotalCents);
  // The discount on the fee comes off before tax.
  const deliveryCents = deliveryFees ? deliveryFees.feeCents - deliveryFees.feeDiscountCents : 0;
  const fees = cupFees(bill);
  const charged = subTotalCents + deliveryCents + sum(fees.map(({ totalCents }) => totalCents));
  const taxCents = taxOn(charged, bill.stateProvince);
  const donations = given.map(({ entry, total }) => ({ name: entry.name, totalCents: total }));
  // The outer remainder turns 100 into 0 for a sum that is already whole: 563 needs 37, and 600
  // needs nothing. Tip and donations have no part in it.
  const toNextDollar = (100 - ((charged + taxCents) % 100)) % 100;
  if (bill.roundUp && toNextDollar > 0) donations.push({ name: 'Round UP', totalCents: toNextDollar });
  const donated = sum(donations.map(({ totalCents }) => totalCents));
  return {
    subTotalCents,
    taxCents,
    totalCents: charged + taxCents + donated + (bill.tipCents ?? 0),
    discounts: bill.sumsUpDiscounts && saved.value > 0 ? [...discounts, saved] : discounts,
    donations,
    fees,
    deliveryFees,
  };
}
