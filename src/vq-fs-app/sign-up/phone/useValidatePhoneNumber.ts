import { useState } from 'react';
import { sanitizeNumber } from '@/core/forms/fieldChecks';
import { normalizePhoneNumber } from '../../format/contacts';
import { formatPhoneNumber, getPhoneNumWithPrefix, PHONE_DIGITS } from '../model/phoneNumber';

export function useValidatePhoneNumber() {
  const [phone, setPhone] = useState('');
  /** After a refusal: true when the number was fine, but is someone else's. */
  const [isCanadianPhoneNumber, setIsCanadianPhoneNumber] = useState(true);
  return {
    phone,
    isNextDisabled: phone.length !== PHONE_DIGITS,
    isPhoneInvalid: phone.length > PHONE_DIGITS,
    /** A number that is pasted, or filled in by the phone, may begin with the country's 1. */
    onChangeText: (text: string) => setPhone(normalizePhoneNumber(sanitizeNumber(text))),
    formatPhoneNumber,
    getPhoneNumWithPrefix,
    isCanadianPhoneNumber,
    setIsCanadianPhoneNumber,
  };
}
