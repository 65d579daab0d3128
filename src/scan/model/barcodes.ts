// The format of the codes that a restaurant scans.

export const BarcodeSuffix = { SCAN_REWARDS: '|SR|', APPLE_WALLET: '|AW|' } as const;

export const BARCODE_PREFIX_REGIONS: Record<string, 'CA' | 'US' | undefined> = {
  '0463': 'CA',
  '0473': 'CA',
  '0464': 'US',
  '0474': 'US',
};

/**
 * Null and undefined become an empty key, which the table doesn't hold, so they give undefined, as
 * does a text of fewer than four characters.
 */
export const getBarcodeRegion = (barcode?: string | null) =>
  BARCODE_PREFIX_REGIONS[barcode?.slice(0, 4) ?? ''];

export const createBaseBarcode = (
  barcode: string | null = '',
  suffix: string = BarcodeSuffix.SCAN_REWARDS,
) => (barcode ? `${barcode}${suffix}` : '');

/**
 * Unlike createBaseBarcode, this adds the suffix even when there is no barcode, so null gives
 * '|SR|'.
 */
export const createOfflineBarcode = (cachedBarcode?: string | null) =>
  `${cachedBarcode ?? ''}${BarcodeSuffix.SCAN_REWARDS}`;

export const createScanAndPayBarcode = ({
  baseBarcode,
  paymentMethodId,
  userId,
  deviceId,
}: Partial<Record<'baseBarcode' | 'paymentMethodId' | 'userId' | 'deviceId', string | null>>) =>
  `${baseBarcode ?? ''}$U${userId ?? ''}|P${paymentMethodId ?? ''}|D${deviceId ?? ''}`;
