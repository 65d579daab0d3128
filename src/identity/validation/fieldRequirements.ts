/*
 * Decides whether a field must be filled in, from a config entry that is either a flat yes or no
 * or a list of regions.
 */
import type { Region } from '@/core/locale/localeTables';

interface Requirement {
  /** Everywhere, nowhere, or in some regions. */
  required: boolean | { locales: readonly Region[] };
}

export const validationConfig = {
  dob: { required: false },
  phoneNumber: { required: false },
  zipcode: { required: false },
} satisfies Record<string, Requirement>;

/**
 * With locales ['CA'], region CA gives true and US gives false.
 */
export const isRequired = (required: Requirement['required'], region: Region) =>
  typeof required === 'boolean' ? required : required.locales.includes(region);

export function isFieldRequired<Field extends string>(
  region: Region,
  config: Record<Field, Requirement>,
  field: Field,
) {
  return isRequired(config[field].required, region);
}

export const useFieldIsRequired = isFieldRequired;
