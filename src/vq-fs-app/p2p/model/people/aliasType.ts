import { normalizePhoneNumber } from '../../../format/contacts';

export type HandleKind = 'phoneNumber' | 'email' | 'alias';

/** A number copied from the phone's contacts has invisible marks around it, and dashes of another kind. */
const PHONE_CHARACTERS = /^[\d\s()+./\u200b-\u2015\u202a-\u202e\u2060-\u2069\u2212-]+$/;
const TEN_DIGITS = /^\d{10}$/;
const EMAIL = /^[\w%+'-]+(\.[\w%+'-]+)*@([a-z\d-]+\.)+[a-z]{2,}$/i;

/** Tells a phone number, an e-mail address and a user name apart. */
export function getAliasType(text: string): { type: HandleKind } {
  if (PHONE_CHARACTERS.test(text) && TEN_DIGITS.test(normalizePhoneNumber(text)))
    return { type: 'phoneNumber' };
  return { type: EMAIL.test(text) ? 'email' : 'alias' };
}
