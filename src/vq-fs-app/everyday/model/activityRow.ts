import type { TransferWithProfiles } from '@/vq-fs-app/p2p/model/transfers/activityService';

type Row = Pick<TransferWithProfiles, 'type' | 'amount' | 'status' | 'requestStatus'>;

/** Rows of the type "activity" are notes. Their amount is ignored. */
export const shownCents = ({ type, amount }: Row) => (type === 'activity' ? 0 : amount.valueCents);

export const isStruckThrough = ({ status, requestStatus }: Row) =>
  ['cancelled', 'ignored', 'expired'].includes(status) ||
  ['expired', 'ignored', 'declined'].includes(requestStatus ?? '');
