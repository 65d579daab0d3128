import { type CountryIso, ISOs } from '../locale/countryCodes';
import type { OfferedRegion } from '../locale/localeTables';
import type { Lookup } from '../locale/lookup';

/** `PRISTINE`: not yet checked, or accepted. */
export const FormValidationState = { PRISTINE: 'PRISTINE', INVALID: 'INVALID' } as const;
export type FormValidationState = (typeof FormValidationState)[keyof typeof FormValidationState];

/** Space around the address doesn't count: keyboards add one, and forms send the address without. */
export const isEmailValid = (text: string) => /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(text.trim());

/** A name in any script, but nothing that could be read as a number, a link or markup. */
export const isNameInputValid = (text: string) => /^[^\d@#$%^&*+=~`_|\\/<>{}[\]()"!?:;]+$/.test(text.trim());

export const sanitizeNumber = (text: string) => text.replace(/[^0-9]/g, '');

export const sanitizeAlphanumeric = (text: string) => text.replace(/[^a-z0-9]/gi, '');

export const CANADIAN_POSTAL_CODE = /^[ABCEGHJ-NPRSTVXY]\d[ABCEGHJ-NPRSTV-Z][ -]?\d[ABCEGHJ-NPRSTV-Z]\d$/i;

const postalCodes: Record<CountryIso, RegExp> = {
  [ISOs.USA]: /^\d{5}(-?\d{4})?$/,
  [ISOs.CAN]: CANADIAN_POSTAL_CODE,
  [ISOs.GBR]: /^[A-Z]{1,2}\d[A-Z\d]? ?\d[A-Z]{2}$/i,
  [ISOs.CHE]: /^[1-9]\d{3}$/,
  [ISOs.DEU]: /^\d{5}$/,
};

export const COUNTRY_BASED_ZIP_CODE_REGEX: Lookup<typeof postalCodes> = postalCodes;

/** Canada or the United States. Undefined if the code can't tell. */
export function findRegionOfPostalCode(postalCode: string | null | undefined): OfferedRegion | undefined {
  const code = postalCode?.trim() ?? '';
  if (postalCodes.CAN.test(code)) return 'CA';
  return postalCodes.USA.test(code) ? 'US' : undefined;
}

export const ALL_COUNTRIES_ZIP_CODE_REGEX = new RegExp(
  Object.values(postalCodes)
    .map((pattern) => pattern.source)
    .join('|'),
  'i',
);
