import type { DeliveryStatus, OrxOrderStatus, ServiceMode } from '../../../src/api/main/generated/schema.ts';

export interface Step {
  /** Seconds after the commit. */
  after: number;
  status?: OrxOrderStatus;
  deliveryStatus?: DeliveryStatus;
}

const MINUTE = 60;
const TO_THE_STORE = 2;
export const RIDE_TO_STORE = 3 * MINUTE;
export const RIDE_TO_GUEST = 8 * MINUTE;

/** Nobody tells the servers when the order is ready. */
const pickup: Step[] = [{ after: TO_THE_STORE, status: 'INSERT_SUCCESSFUL' }];

const delivery = (start: number): Step[] => [
  { after: TO_THE_STORE, status: 'INSERT_SUCCESSFUL', deliveryStatus: 'ORDER_CREATED' },
  { after: start + 1 * MINUTE, deliveryStatus: 'DRIVER_ASSIGNED' },
  { after: start + 2 * MINUTE, deliveryStatus: 'DRIVER_STARTING' },
  { after: start + 2 * MINUTE + RIDE_TO_STORE, deliveryStatus: 'DRIVER_AT_STORE' },
  { after: start + 7 * MINUTE, deliveryStatus: 'ORDER_PICKED_UP' },
  { after: start + 7 * MINUTE + RIDE_TO_GUEST, deliveryStatus: 'DRIVER_AT_CUSTOMER' },
  { after: start + 16 * MINUTE, deliveryStatus: 'ORDER_DROPPED_OFF' },
];

/** A catering order waits for the store's word. */
const catering: Step[] = [
  { after: TO_THE_STORE, status: 'CATERING_PLACED' },
  { after: 5 * MINUTE, status: 'CATERING_SUCCESSFUL' },
];

/** What becomes of a committed order. The kitchen starts `fireOrderIn` seconds after the commit. */
export function stepsAfterCommit(serviceMode: ServiceMode, fireOrderIn = 0): Step[] {
  if (serviceMode === 'CATERING_DELIVERY' || serviceMode === 'CATERING_PICKUP') return catering;
  return serviceMode === 'DELIVERY' ? delivery(fireOrderIn) : pickup;
}

/** From the commit until a courier has brought the order. */
export const DELIVERY_SECONDS = 16 * MINUTE;

const FAILED: readonly (OrxOrderStatus | DeliveryStatus | undefined)[] = [
  'INSERT_ERROR',
  'PAYMENT_ERROR',
  'VALIDATION_ERROR',
  'CATERING_DECLINED',
  'CATERING_ERROR',
  'ORDER_CANCELLED',
  'ORDER_ERROR',
  'ORDER_TIMEOUT',
];

/** Whether nobody makes or brings the order from this step on. */
export const isFailure = ({ status, deliveryStatus }: Omit<Step, 'after'>) =>
  FAILED.includes(status) || FAILED.includes(deliveryStatus);

const FINISHED: readonly DeliveryStatus[] = ['ORDER_DROPPED_OFF', 'ORDER_ABANDONED', 'ORDER_CANCELLED'];

export const isOnTheWay = (status: DeliveryStatus | undefined) =>
  status !== undefined && !status.startsWith('QUOTE_') && !FINISHED.includes(status);
