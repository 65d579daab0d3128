import { useState } from 'react';
import { formatPhoneNumber, getPhoneNumWithPrefix, keepDigits, PHONE_DIGITS } from '../model/phoneNumber';

export function useValidatePhoneNumber() {
  const [phone, setPhone] = useState('');
  /** After a refusal: true when the number was fine, but is someone else's. */
  const [isCanadianPhoneNumber, setIsCanadianPhoneNumber] = useState(true);
  return {
    phone,
    isNextDisabled: phone.length !== PHONE_DIGITS,
    isPhoneInvalid: phone.length > PHONE_DIGITS,
    onChangeText: (text: string) => setPhone(keepDigits(text)),
    formatPhoneNumber,
    getPhoneNumWithPrefix,
    isCanadianPhoneNumber,
    setIsCanadianPhoneNumber,
  };
}
