import type { SavedDeliveryAddress } from '@/identity/model/authUser';

export interface DeliveryAddress extends SavedDeliveryAddress {
  /** Keep it among the guest's addresses. */
  shouldSave?: boolean;
}
