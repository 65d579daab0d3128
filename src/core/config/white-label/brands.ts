/*
 * Gives every brand a home country and some brands a list of supported regions. The two tables are
 * read separately, so being the home country doesn't by itself make a region supported.
 */
import type { IsoCountryCode2Char } from './countries';

export const Brand = { VN: 'VN', YRP: 'YRP', ZMR: 'ZMR', VQ: 'VQ', JNV: 'JNV' } as const;
export type Brand = keyof typeof Brand;

export const DEFAULT_COUNTRY_BY_BRAND: Record<Brand, IsoCountryCode2Char> = {
  VN: 'US',
  YRP: 'US',
  ZMR: 'US',
  VQ: 'CA',
  JNV: 'US',
};

export const BRAND_TO_SUPPORTED_REGIONS_MAPPING: Partial<Record<Brand, IsoCountryCode2Char[]>> = {
  VN: ['US', 'CH', 'GB'],
  YRP: ['US'],
  ZMR: ['US', 'CA', 'CH', 'DE', 'GB', 'ZA'],
  VQ: ['CA', 'US'],
};

export const getDefaultCountryForBrand = (brand: Brand) => DEFAULT_COUNTRY_BY_BRAND[brand];

export const isDefaultCountryForBrand = (brand: Brand, country: string) =>
  getDefaultCountryForBrand(brand) === country;

/**
 * A brand without an entry supports no region: JNV in US gives false.
 */
export const isRegionSupportedForBrand = (brand: Brand, region: IsoCountryCode2Char) =>
  BRAND_TO_SUPPORTED_REGIONS_MAPPING[brand]?.includes(region) ?? false;
