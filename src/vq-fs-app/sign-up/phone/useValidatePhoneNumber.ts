import { useState } from 'react';
import { sanitizeNumber } from '@/core/forms/fieldChecks';
import { normalizePhoneNumber } from '../../format/contacts';
import { formatPhoneNumber, getPhoneNumWithPrefix, PHONE_DIGITS } from '../model/phoneNumber';

/** Whether digits were only added to what the field shows of a whole number. */
const isTypedInto = (text: string) => text.replace(/\d/g, '') === '() -';

export function useValidatePhoneNumber() {
  const [phone, setPhone] = useState('');
  /** After a refusal: true when the number was fine, but is someone else's. */
  const [isCanadianPhoneNumber, setIsCanadianPhoneNumber] = useState(true);
  return {
    phone,
    isNextDisabled: phone.length !== PHONE_DIGITS,
    isPhoneInvalid: phone.length > PHONE_DIGITS,
    /**
     * A number that is pasted, or filled in by the phone, may begin with the country's 1. A whole number takes no more
     * digits. The field itself can't see to that: it would cut a pasted number short, and so make another one of it.
     */
    onChangeText: (text: string) => {
      const digits = normalizePhoneNumber(sanitizeNumber(text));
      const isSurplus = digits.length > PHONE_DIGITS && isTypedInto(text);
      setPhone((held) => (isSurplus && held.length === PHONE_DIGITS ? held : digits));
    },
    formatPhoneNumber,
    getPhoneNumWithPrefix,
    isCanadianPhoneNumber,
    setIsCanadianPhoneNumber,
  };
}
