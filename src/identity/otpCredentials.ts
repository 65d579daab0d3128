import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';

/** To whom the pending code went, and under which session the server checks it. */
export interface OtpCredentials {
  email?: string;
  phoneNumber?: string;
  sessionId: string;
}

export const getStoredOtpCredentials = () => WebLocalStorage.getItem<OtpCredentials>(StorageKeys.OTP);

/** The address or number that the last code went to. */
export function getCodeRecipient() {
  const { email, phoneNumber } = getStoredOtpCredentials() ?? {};
  return email ?? phoneNumber;
}

export const storeOtpCredentials = (credentials?: OtpCredentials) =>
  WebLocalStorage.setItem(StorageKeys.OTP, credentials);
