/*
 * Describes a guest's delivery choice and the states that a search for it passes through. The
 * reducer goes from idle to pending, which stores the choice, and from there to an error, to an
 * unavailable quote or back to idle. The helpers turn a saved address into a choice, check it and
 * put it into words.
 */
import type { ErrorToShow } from '@/core/errors/errorModal';
import type { SavedDeliveryAddress } from '@/identity/model/authUser';
import type { PostalAddress } from '../location/parsePlaceAddress';
import type { Coordinates } from '../model/distance';

export interface DeliveryAddressChoice {
  /**
   * A choice may lack its address, but the flow then ends in an error before any search.
   */
  address?: PostalAddress;
  phoneNumber: string;
  coordinates?: Coordinates;
  /** Gives the coordinates when they aren't known. */
  placeId?: string;
  shouldSaveAddress?: boolean;
  deliveryInstructions?: string;
}

export const ActionStatus = {
  ERROR: 'ERROR',
  IDLE: 'IDLE',
  PENDING: 'PENDING',
  QUOTE_UNAVAILABLE: 'QUOTE_UNAVAILABLE',
  SUCCESS: 'SUCCESS',
  UPDATE: 'UPDATE',
} as const;
export type ActionStatus = keyof typeof ActionStatus;

export interface DeliveryAddressState {
  status: ActionStatus;
  /**
   * Set by "PENDING" and kept through an error or an unavailable quote, so the failed choice can
   * still be read. "IDLE" drops it.
   */
  address: DeliveryAddressChoice | null;
  error: ErrorToShow | null;
}

type AddressAction =
  | { type: 'PENDING'; address: DeliveryAddressChoice }
  | { type: 'ERROR'; error: ErrorToShow }
  | { type: Exclude<ActionStatus, 'PENDING' | 'ERROR'> };

export const idleState: DeliveryAddressState = { status: ActionStatus.IDLE, address: null, error: null };

export function addressReducer(state: DeliveryAddressState, action: AddressAction): DeliveryAddressState {
  switch (action.type) {
    case ActionStatus.IDLE:
      return idleState;
    case ActionStatus.PENDING:
      return { status: action.type, address: action.address, error: null };
    case ActionStatus.QUOTE_UNAVAILABLE:
      return { ...state, status: action.type, error: null };
    case ActionStatus.ERROR:
      return { ...state, status: action.type, error: action.error };
    default:
      // "SUCCESS" and "UPDATE" pass the type check but end here.
      throw new Error('Unrecognized state transition');
  }
}

export function getAddressLabel({ address }: DeliveryAddressChoice) {
  if (!address) return '';
  const { addressLine1, city, state, zip, country } = address;
  return `${addressLine1}, ${city}, ${state} ${zip}, ${country}`;
}

/**
 * Country, street number and route aren't required: an address without them still counts as
 * complete.
 */
export const isCompleteAddress = ({ addressLine1, city, state, zip }: PostalAddress) =>
  Boolean(addressLine1 && city && state && zip);

/**
 * Absent text becomes empty text, while an empty second line is left out altogether. The
 * coordinates are given only as a pair, and 0 counts as missing.
 */
export const savedAddressToChoice = (saved: SavedDeliveryAddress): DeliveryAddressChoice => ({
  address: {
    addressLine1: saved.addressLine1 ?? '',
    ...(saved.addressLine2 && { addressLine2: saved.addressLine2 }),
    city: saved.city ?? '',
    state: saved.state ?? '',
    streetNumber: saved.streetNumber ?? '',
    route: saved.route ?? '',
    zip: saved.zip ?? '',
    country: saved.country ?? '',
  },
  phoneNumber: saved.phoneNumber ?? '',
  coordinates: saved.latitude && saved.longitude ? { lat: saved.latitude, lng: saved.longitude } : undefined,
});
