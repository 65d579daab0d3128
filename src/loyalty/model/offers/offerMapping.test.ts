/*
 * Checks that an offer's price codes reach the pricing in the form it reads, one entry for each
 * known vendor.
 */
import { mapOfferDataToVendorConfigs } from './offerMapping';

it('gives the pricing an offer’s packs as lists, for the tills that it knows', () => {
  const pack = { quantity: 6, plu: '106', qualifier: 'half dozen' };
  const stored = { ...pack, _key: 'a' };
  // `_type` isn't a vendor, so it is filtered out; `_key` is dropped from the packs.
  const vendorConfigs = { ncr: { quantityBasedPlu: stored, multiConstantPlus: [stored] }, _type: null };
  const { ncr, ...others } = mapOfferDataToVendorConfigs({ vendorConfigs });

  expect([ncr?.quantityBasedPlu, ncr?.multiConstantPlus, others]).toEqual([[pack], [pack], {}]);
});
