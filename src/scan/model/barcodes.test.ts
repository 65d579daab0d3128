/*
 * Checks the joined barcode texts and the region lookup, both with full data and with none.
 */
import { createBaseBarcode, createScanAndPayBarcode, getBarcodeRegion } from './barcodes';

it('joins what the scanner reads, and leaves empty what is unknown', () => {
  // An empty barcode gets no suffix, so only the three markers of the joined code are left.
  expect(createScanAndPayBarcode({ baseBarcode: createBaseBarcode('') })).toBe('$U|P|D');
  const pieces = {
    baseBarcode: createBaseBarcode('04631'),
    userId: 'robin',
    paymentMethodId: 'visa',
    deviceId: 'phone',
  };
  expect(createScanAndPayBarcode(pieces)).toBe('04631|SR|$Urobin|Pvisa|Dphone');
});

it('tells a card’s country by its first four characters', () => {
  expect(['04731', '04641', '04651', '046', null].map(getBarcodeRegion)).toEqual([
    'CA',
    'US',
    undefined,
    undefined,
    undefined,
  ]);
});
