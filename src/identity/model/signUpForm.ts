import type { DateOfBirth } from '@/core/forms/dateOfBirth';

export interface SignUpFormValues {
  email: string;
  name: string;
  phoneNumber: string;
  zipcode: string;
  /** The older single field holds "month/day/year". */
  dob: DateOfBirth | string;
  /** Three letters. */
  country: string;
  agreesToTermsOfService: boolean;
  wantsPromotionalEmails: boolean;
  favoriteLocation?: { storeId: string; storeNumber: string; storeAddress: string };
}

/** Full years. */
export const MINIMUM_SIGNUP_AGE = 14;
export const LONGEST_RECORDED_HUMAN_LIFE_IN_YEARS = 122;
export const MOBILE_MAX_WIDTH_SIGNUP = '420px';
