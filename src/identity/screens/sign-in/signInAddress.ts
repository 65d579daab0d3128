import { isEmailValid } from '@/core/forms/fieldChecks';
import { isPhoneNumberValid, sanitizePhoneNumber } from '@/core/forms/phoneNumber';
import type { Region } from '@/core/locale/localeTables';
import { isSmsOtpEnabled, OTPAuthDeliveryMethod } from '../../model/otpDelivery';

export type SignInAddress = { email: string } | { phoneNumber: string };

interface Rules {
  method: OTPAuthDeliveryMethod;
  region: Region;
  /** Three letters. */
  country: string;
  /** Takes any 5 to 15 digits for a phone number. */
  simpleValidation: boolean;
}

/** Keeps e-mail addresses from the phone number parser, which is large and loads on first use. */
const PHONE_NUMBER = /^[+\d\s().-]{5,}$/;

/** Where the code or link goes, or nothing when the entry names no such place. */
export async function readSignInAddress(
  entry: string,
  { method, region, country, simpleValidation }: Rules,
): Promise<SignInAddress | undefined> {
  const text = entry.trim();
  if (method !== OTPAuthDeliveryMethod.SMS && isEmailValid(text)) return { email: text };
  if (!isSmsOtpEnabled(method) || !PHONE_NUMBER.test(text)) return undefined;
  const { valid } = await isPhoneNumberValid({ phoneNumber: text, country: region, simpleValidation });
  return valid ? { phoneNumber: await sanitizePhoneNumber(text, country) } : undefined;
}
