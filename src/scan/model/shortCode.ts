/*
 * Holds the states of a short code and of polling for it, and the checks on its expiry and on the
 * service mode. Both time checks go by the app's clock, so isExpired and differenceMsFromNow agree
 * on the present time.
 */
import { parseISO } from 'date-fns/parseISO';
import { ServiceMode } from '@/core/constants/ordering';
import { now } from '@/core/time/clock';

export const ShortCodeState = {
  None: 'NONE',
  Pending: 'PENDING',
  Expired: 'EXPIRED',
  RequestError: 'REQUEST_ERROR',
  Claimed: 'CLAIMED',
  OfferValidationError: 'OFFER_VALIDATION_ERROR',
} as const;
export type ShortCodeState = (typeof ShortCodeState)[keyof typeof ShortCodeState];

export const ShortCodePollingStatus = {
  None: 'None',
  Pending: 'Pending',
  Processing: 'Processing',
  Confirmed: 'Confirmed',
  NotFound: 'NotFound',
} as const;
/**
 * The type is made from the keys, so each key must stay equal to its value.
 */
export type ShortCodePollingStatus = keyof typeof ShortCodePollingStatus;

export const SHORT_CODE_NOT_FOUND_ERROR_CODE = 'HashSetNotFoundError';

/** What the guest tells the counter, and until when it counts. */
export interface ShortCode {
  key: string;
  expirationTime: string;
}

/**
 * Positive while the time lies ahead and negative once it has passed; exactly 0 does not yet count
 * as expired.
 */
export const differenceMsFromNow = (time: string) => parseISO(time).getTime() - now().getTime();
export const isExpired = (time: string) => differenceMsFromNow(time) < 0;

export const isRedemptionOnCurrentDevice = ({ isMobile }: { isMobile: boolean }) => isMobile;
/**
 * A missing service mode is valid too, since only delivery is ruled out.
 */
export const isServiceModeValid = ({ serviceMode }: { serviceMode?: ServiceMode | null }) =>
  serviceMode !== ServiceMode.DELIVERY;
