/*
 * Checks the way from cart entries to a bill: priceLines turns entries into priced lines or sets
 * them aside as unavailable, and addUp makes the totals of such lines. The tables hold one case
 * per row, with amounts in cents. The bills reuse lines that priceLines has priced, so a changed
 * menu price shows in both halves.
 */
import { it } from 'node:test';
import { expect } from 'expect';
import type { CartEntryInput, CartEntryType } from '../../../src/api/main/generated/schema.ts';
import type { SaleTerms } from '../../world/menuSeed.ts';
import { priceLines } from './cartLines.ts';
import { deliveryFeesFor } from './deliveryFees.ts';
import { addUp, type Bill } from './totals.ts';

const usual = { priceLevel: 1 };

/**
 * The lineId is built from type and id, which lets a failed case name its line. What is in `more`
 * comes last and overrides the defaults, such as the quantity of 1.
 */
const entry = (
  type: CartEntryType,
  sanityId: string,
  children: CartEntryInput[] = [],
  more: Partial<CartEntryInput> = {},
): CartEntryInput => ({ lineId: `${type} ${sanityId}`, sanityId, type, quantity: 1, children, ...more });

const oatMilk = entry('ItemOption', 'milk', [entry('ItemOptionModifier', 'milk-oat')]);
const shots = (count: number) =>
  entry('ItemOption', 'shots', [entry('ItemOptionModifier', `shots-${count}`)]);
const latte = (more?: Partial<CartEntryInput>) => entry('Item', 'latte-medium', [oatMilk], more);
const fixedParts: Record<string, string> = { side: 'hash-brown', fork: 'cutlery', napkin: 'napkins' };
/**
 * The muffin is a fixed part and stands directly in the combo, while the drink is a choice inside
 * its slot.
 */
const sunriseCombo = (drink: string) =>
  entry('Combo', 'sunrise-combo', [
    entry('Item', 'maple-bacon-muffin'),
    entry('ComboSlot', 'sunrise-combo-drink', [entry('Item', drink)]),
  ]);

/**
 * Takes the slots to fill, so that a case can leave a fixed part out.
 */
const brunchBox = (...slots: string[]) =>
  entry('Combo', 'brunch-box', [
    entry('Item', 'maple-bacon-muffin'),
    ...slots.map((slot) => entry('ComboSlot', `brunch-box-${slot}`, [entry('Item', fixedParts[slot])])),
  ]);

/**
 * A medium latte and its oat milk.
 */
const latteCents = 459 + 80;

/**
 * The price comes from the menu, whatever the entry claims. At level 1.15 the latte's 527.85 is
 * expected as 530 and the milk's 92 as 90. Fewer shots than usual cost the same, and a combo adds
 * just what the dearer drink costs more.
 */
const prices: [what: string, CartEntryInput, SaleTerms, cents: number][] = [
  ['two lattes with oat milk', latte({ quantity: 2 }), usual, 2 * latteCents],
  ['a latte for which the phone names its own price', latte({ price: 1 }), usual, latteCents],
  ['a latte at a dearer store', latte(), { priceLevel: 1.15 }, 530 + 90],
  ['a combo with its usual drink', sunriseCombo('house-coffee-medium'), usual, 799],
  ['a combo with all its fixed parts', brunchBox('side', 'fork', 'napkin'), usual, 1099],
  ['oat milk where it is free', latte(), { priceLevel: 1, free: ['milk-oat'] }, 459],
  ['a single shot as if it were the usual two', entry('Item', 'latte-medium', [shots(1)]), usual, 459],
  ['a third shot', entry('Item', 'latte-medium', [shots(3)]), usual, 459 + 90],
  ['a combo with a dearer drink', sunriseCombo('latte-medium'), usual, 799 + 200],
];
for (const [what, line, terms, cents] of prices) {
  it(`prices ${what}`, () => {
    // Comparing the whole list also proves that the entry gave exactly one line.
    expect(priceLines([line], terms).lines.map(({ total }) => total)).toEqual([cents]);
  });
}

/**
 * Each of these must be set aside as a whole, even if just one part of it is wrong.
 */
const notForSale: [what: string, CartEntryInput, SaleTerms][] = [
  ['an unknown item', entry('Item', 'unicorn'), usual],
  ['an item that has run out', latte(), { priceLevel: 1, soldOut: ['latte-medium'] }],
  ['a combo with a drink that isn’t among its choices', sunriseCombo('doughnut-dozen'), usual],
  ['a combo without one of its fixed parts', brunchBox('side', 'fork'), usual],
  ['a combo’s price for a slot of another one', entry('ComboSlot', 'sunrise-combo-drink'), usual],
];
for (const [what, line, terms] of notForSale) {
  it(`doesn’t sell ${what}`, () => {
    const { lines, unavailable } = priceLines([line], terms);
    // Nothing may be priced, and the id has to be that of the outer line, not of the part at
    // fault.
    expect([lines.length, unavailable.map(({ lineId }) => lineId)]).toEqual([0, [line.lineId]]);
  });
}

const { lines: twoCoffees } = priceLines([entry('Item', 'house-coffee-large', [], { quantity: 2 })], usual);
const { lines: donation } = priceLines([entry('Item', 'donation-2', [], { isDonation: true })], usual);
const takeout = { lines: twoCoffees, stateProvince: 'ON', serviceMode: 'TAKEOUT' } satisfies Bill;
/**
 * The keys are the subtotals in cents from which a tier applies.
 */
const tiers = {
  0: { app: { fee: 399, discount: 0, serviceFeePercent: 10, smallCartFee: 200 } },
  1000: { app: { fee: 399, discount: 100, serviceFeePercent: 10, smallCartFee: 0 } },
};

/**
 * In Quebec two cups add 30, so 528 is taxed at 14.975 per cent: 79.07, rounded to 79, and 607 in
 * all. Rounding up takes 563 to 600. Delivery adds 399, 50 as a tenth of 498, and 200 for the
 * small cart; 13 per cent of 1147 is 149.
 */
const bills: [how: string, Bill, [subTotal: number, tax: number, total: number]][] = [
  ['in Ontario', takeout, [498, 65, 563]],
  ['in Quebec, with a fee for the cups', { ...takeout, stateProvince: 'QC' }, [498, 79, 607]],
  ['in Quebec, drunk there', { ...takeout, stateProvince: 'QC', serviceMode: 'EAT_IN' }, [498, 75, 573]],
  ['with a discount', { ...takeout, offerCents: 30, rewardCents: 20 }, [448, 58, 506]],
  ['with an untaxed donation', { ...takeout, lines: [...twoCoffees, ...donation] }, [498, 65, 763]],
  ['rounded up for charity', { ...takeout, roundUp: true }, [498, 65, 600]],
  [
    'delivered, with fees that are taxed and a tip that isn’t',
    { ...takeout, serviceMode: 'DELIVERY', tipCents: 300, feesFor: (cents) => deliveryFeesFor(cents, tiers) },
    [498, 149, 498 + 399 + 50 + 200 + 149 + 300],
  ],
];
for (const [how, bill, expected] of bills) {
  it(`adds up two coffees ${how}`, () => {
    const { subTotalCents, taxCents, totalCents } = addUp(bill);
    expect([subTotalCents, taxCents, totalCents]).toEqual(expected);
  });
}

it('takes the delivery tier that the subtotal reaches', () => {
  // Exactly 1000 already reaches the upper tier, where the small cart fee is gone and the service
  // fee is 100. The discount is reported beside the fee, not taken off it.
  expect(deliveryFeesFor(1000, tiers, { surchargeCents: 150 })).toMatchObject({
    feeCents: 399 + 100 + 150,
    feeDiscountCents: 100,
    smallCartFeeCents: 0,
  });
});
