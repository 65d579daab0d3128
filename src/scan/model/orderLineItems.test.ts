/*
 * Builds cart entries by hand and checks the order lines made from them: which id is used, which
 * vendor keys are kept and how a discount is described. The entries for offers share one helper,
 * whose document id and engine id differ so that a mix-up of the two would show.
 */
import type { LegacyOffer } from '@/loyalty/model/incentives';
import type { InRestaurantCartEntry } from './inRestaurantCart';
import { generateOrderLineItems, getAppliedOffersFromInRestaurantCart } from './orderLineItems';

describe('the lines for the till', () => {
  const item = (plu: number) => ({ _type: 'item', vendorConfigs: { ncr: plu, hdxDelivery: plu } });
  // The combo has no vendorConfigs, so only the two items give an entry, and hdxDelivery is
  // dropped from both because hdx has no delivery key.
  const options = [{ option: item(1) }, { option: { _type: 'combo' } }, { option: item(2) }];
  const picker = { _type: 'picker', options };
  const offerEntry = (
    type: 'OFFER' | 'LEGACY_OFFER',
    offer: Partial<LegacyOffer>,
  ): InRestaurantCartEntry => ({
    referenceId: type,
    quantity: 1,
    type,
    details: { offer: { _id: 'document', loyaltyEngineId: 'engine', ...offer } },
  });

  it('names a reward by the engine’s id, with the known vendors of each option', () => {
    const details = {
      reward: { _id: 'document', incentives: [picker], vendorConfigs: { qst: 9, ncrDelivery: 8, other: 7 } },
      engineReward: { id: 'engine', rewardBenefitId: '', pointCost: 300 },
    };
    expect(generateOrderLineItems([{ referenceId: 'a', quantity: 3, type: 'REWARD', details }])).toEqual([
      {
        incentive: { id: 'engine', type: 'REWARD', incentiveVendorConfigs: [{ ncr: 1 }, { ncr: 2 }] },
        quantity: 3,
        productId: 'document',
        referenceId: 'a',
        vendorConfigs: { qst: 9, ncrDelivery: 8 },
      },
    ]);
  });

  const discount = (more: object) => ({ incentives: [{ __typename: 'OfferDiscount', ...more }] });
  // Without a discount type or value the line falls back to AMOUNT and 0. The lower-case
  // 'percentage' still counts as PERCENTAGE. A legacy offer is read through its option, and a
  // picker there gives no vendor configs.
  it.each([
    ['OFFER', discount({}), { id: 'engine', discount: { type: 'AMOUNT', value: 0 } }],
    [
      'OFFER',
      { ...discount({ discountType: 'percentage', discountValue: 10 }), shortCode: '77' },
      { id: 'engine', offerCode: '77', discount: { type: 'PERCENTAGE', value: 10 } },
    ],
    ['LEGACY_OFFER', { option: item(5) }, { id: 'document', incentiveVendorConfigs: [{ ncr: 5 }] }],
    ['LEGACY_OFFER', { option: picker }, { id: 'document' }],
  ] as const)('describes an %s %j', (type, offer, expected) => {
    const [line] = generateOrderLineItems([offerEntry(type, offer as Partial<LegacyOffer>)]);
    // The row's type and empty texts are common to all the cases, so each lists only what differs.
    expect(line.incentive).toEqual({ type, name: '', description: '', ...expected });
  });

  it('counts only the engine’s offers as applied', () => {
    // The legacy offer is skipped, which leaves one result from two entries.
    const cart = [offerEntry('LEGACY_OFFER', {}), offerEntry('OFFER', { isStackable: true })];
    expect(getAppliedOffersFromInRestaurantCart(cart)).toEqual([
      { id: 'engine', cartId: 'document', cmsId: 'document', isStackable: true },
    ]);
  });
});
