import { useState } from 'react';
import { sanitizeNumber } from '@/core/forms/fieldChecks';
import { formatPhoneNumber, getPhoneNumWithPrefix, PHONE_DIGITS } from '../model/phoneNumber';

export function useValidatePhoneNumber() {
  const [phone, setPhone] = useState('');
  /** After a refusal: true when the number was fine, but is someone else's. */
  const [isCanadianPhoneNumber, setIsCanadianPhoneNumber] = useState(true);
  return {
    phone,
    isNextDisabled: phone.length !== PHONE_DIGITS,
    isPhoneInvalid: phone.length > PHONE_DIGITS,
    onChangeText: (text: string) => setPhone(sanitizeNumber(text)),
    formatPhoneNumber,
    getPhoneNumWithPrefix,
    isCanadianPhoneNumber,
    setIsCanadianPhoneNumber,
  };
}
