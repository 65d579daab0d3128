/*
 * Supplies the label and the two error texts for the address field, matched to the way codes are
 * delivered. The hook formats the labels up front and returns a function, so a caller can pass the
 * method later.
 */
import { useIntl } from 'react-intl';
import type { MessageId } from '@/core/locale/messageId';
import type { OTPAuthDeliveryMethod } from '../../model/otpDelivery';
import { formatListOfWords, JoinType } from '../../validation/listOfWords';

export interface EntryMessages {
  label: string;
  emptyError: string;
  invalidError: string;
}

type Errors = Record<'emptyError' | 'invalidError', MessageId>;

const emailErrors: Errors = { emptyError: 'emailRequiredError', invalidError: 'notValidEmailError' };

/**
 * The Record type makes the compiler demand an entry for every delivery method. None shares the
 * e-mail texts.
 */
const errorsByMethod: Record<OTPAuthDeliveryMethod, Errors> = {
  All: { emptyError: 'emailOrPhoneNumberRequiredError', invalidError: 'notValidEmailOrPhoneNumberError' },
  SMS: { emptyError: 'phoneNumberRequiredError', invalidError: 'notValidPhoneNumberError' },
  Email: emailErrors,
  None: emailErrors,
};

/** Gives the texts of the field that asks how to reach the guest. */
export function useFormattedMessages() {
  const { formatMessage } = useIntl();
  const email = formatMessage({ id: 'emailAddress' });
  const phone = formatMessage({ id: 'phoneNumber' });
  // The phone label comes second in the phrase, hence the lower case: "Email" and "Phone" would
  // join as "Email or phone".
  const emailOrPhone = formatListOfWords({
    formatMessage,
    list: [email, phone.toLocaleLowerCase()],
    joinType: JoinType.DISJUNCTION,
  });
  const labels = { All: emailOrPhone, SMS: phone, Email: email, None: email };

  return (method: OTPAuthDeliveryMethod): EntryMessages => ({
    label: labels[method],
    emptyError: formatMessage({ id: errorsByMethod[method].emptyError }),
    invalidError: formatMessage({ id: errorsByMethod[method].invalidError }),
  });
}
