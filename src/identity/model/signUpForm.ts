import type { DateOfBirth } from '@/core/forms/dateOfBirth';
import { ISOs } from '@/core/locale/countryCodes';
import { PROD_DEFAULT_REGION } from '@/core/locale/localeTables';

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

export const LONGEST_NAME = 100;
/** Full years. */
export const MINIMUM_SIGNUP_AGE = 14;
export const LONGEST_RECORDED_HUMAN_LIFE_IN_YEARS = 122;
export const MOBILE_MAX_WIDTH_SIGNUP = '420px';

/** The optional fields lie in a part of the form that opens on demand. */
export const SHOW_PHONE_INPUT_INSIDE_OPTIONAL_INFO = true;
export const DEFAULT_SIGN_UP_ACCORDION_STATE = false;

/** Fields whose first value may come from outside the form, by the name of the route's parameter. */
export const OverridableFields = { PHONE: 'phoneNumber' } as const;

interface InitialFormOptions {
  /** A date in three parts, in place of the older single field. */
  enableCustomBirthdayInput?: boolean;
  regionIso?: string;
  phoneNumber?: string;
  enableSignupCommunicationsPreselection?: boolean;
}

export const initialFormState = ({
  enableCustomBirthdayInput = false,
  regionIso,
  phoneNumber = '',
  enableSignupCommunicationsPreselection = false,
}: InitialFormOptions): SignUpFormValues => ({
  email: '',
  name: '',
  phoneNumber,
  zipcode: '',
  dob: enableCustomBirthdayInput ? { day: '', month: '', year: '' } : '',
  country: regionIso || ISOs[PROD_DEFAULT_REGION],
  agreesToTermsOfService: false,
  wantsPromotionalEmails: enableSignupCommunicationsPreselection,
});
