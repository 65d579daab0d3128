import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import type { PaymentMethod } from './paymentMethod';

/** Keeps the number that a till scans, so that the KelmCard can be shown without a connection. */
export function storePrepaidCard({ accounts }: { accounts: readonly PaymentMethod[] }) {
  const number = accounts.find(({ prepaid }) => prepaid)?.prepaid?.shuffledCardNumber;
  if (number) WebLocalStorage.setItem(StorageKeys.KELMCARD, number);
  else WebLocalStorage.removeItem(StorageKeys.KELMCARD);
}

export const getStoredPrepaidCard = () => WebLocalStorage.getItem<string>(StorageKeys.KELMCARD);
