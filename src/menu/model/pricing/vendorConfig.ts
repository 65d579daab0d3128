/** The ways in which a product code (PLU) is formed, as the content system names them. */
export const PluTypes = {
  CONSTANT: 'constantPlu',
  MULTI_CONSTANT: 'multiConstantPlus',
  PARENT_CHILD: 'parentChildPlu',
  QUANTITY: 'quantityBasedPlu',
  SIZE_BASED: 'sizeBasedPlu',
  IGNORE: 'ignore',
} as const;

/** The keys of `vendorConfigs`: one for each till system, and one for its delivery codes. */
export const PosVendors = {
  CONNECTOR: 'connector',
  CONNECTOR_DELIVERY: 'connectorDelivery',
  HDX: 'hdx',
  NCR: 'ncr',
  NCR_DELIVERY: 'ncrDelivery',
  PRODUCT_NUMBER: 'productNumber',
  PRODUCT_NUMBER_DELIVERY: 'productNumberDelivery',
  QDI: 'qdi',
  QDI_DELIVERY: 'qdiDelivery',
  QST: 'qst',
  QST_DELIVERY: 'qstDelivery',
  RPOS: 'rpos',
  RPOS_DELIVERY: 'rposDelivery',
  SICOM: 'sicom',
  SICOM_DELIVERY: 'sicomDelivery',
  TABLET: 'tablet',
  TABLET_DELIVERY: 'tabletDelivery',
  VENTRIX: 'ventrix',
  VENTRIX_DELIVERY: 'ventrixDelivery',
} as const;
export type PosVendors = (typeof PosVendors)[keyof typeof PosVendors];

/** A key of `vendorConfigs`; nothing while no store is selected. */
export type Vendor = string | null | undefined;

/** Cents by PLU; nothing while the store's prices aren't known. */
export type Prices = Readonly<Record<string, number | string | null>> | null | undefined;

/** A code that stands for a number of units. */
export interface PluPack {
  quantity?: number | null;
  plu?: string | null;
  qualifier?: string | null;
}

export interface SizeBasedPlu {
  comboPlu?: string | null;
  comboSize?: string | null;
}

export interface VendorConfig {
  pluType?: string | null;
  constantPlu?: string | null;
  multiConstantPlus?: PluPack[] | null;
  quantityBasedPlu?: PluPack[] | null;
  parentChildPlu?: { plu?: string | null; childPlu?: string | null } | null;
  sizeBasedPlu?: SizeBasedPlu | null;
  discountPlu?: number | null;
  parentSanityId?: string | null;
  pullUpLevels?: number | null;
}

export type VendorConfigs = Partial<Record<PosVendors, VendorConfig | null>>;

/** Anything with a product code: a menu object, a cart line or an offer. */
export interface Sellable {
  _type?: string | null;
  type?: string | null;
  name?: string | { locale?: string | null } | null;
  vendorConfigs?: VendorConfigs | Record<string, unknown> | null;
  /** Of a menu combo. */
  mainItem?: Sellable | null;
  /** Of a cart line. */
  cartId?: string;
  children?: readonly Sellable[] | null;
}

export const getVendorConfig = (object: Sellable | null | undefined, vendor: Vendor) =>
  (object?.vendorConfigs as VendorConfigs | null | undefined)?.[vendor as PosVendors] ?? undefined;

export const getConstantPlu = (vendorConfig: VendorConfig | null | undefined) =>
  vendorConfig?.constantPlu ?? undefined;
