import type { LimitedProfile } from '../customer/profile.ts';
import { get, post, put } from '../endpoint.ts';
import type { MonetaryValue } from './accounts.ts';

/** A transfer between people, or any other row of the everyday account's activity. */
export interface Transfer {
  transactionId: string;
  /** "p2p"; in the activity also "fund", "spend" and "activity". */
  type: string;
  /** Who pays. For someone who has not answered an invitation, their phone number or e-mail address. */
  senderId?: string;
  /** Who is paid. */
  receiverId?: string;
  /** Below zero when the signed-in guest pays. */
  amount: MonetaryValue;
  status: string;
  /** Only a request has one. */
  requestStatus?: string;
  memo?: string;
  createdAt: string;
  updatedAt: string;
  expiresAt?: string;
  /** True if the addressee hides from others. Whoever asks them for money sees who they are only once they answer. */
  undiscoverable?: boolean;
  thanked?: boolean;
  splitBillId?: string;
  /** In the activity: the account's balance after this row, in cents. */
  runningBalance?: number;
  description?: string;
}

export type P2PProfile = LimitedProfile & { kelmpayId: string; photoUrl?: string };

/** Phone numbers ("+1" and ten digits) and e-mail addresses stand here as MD5 digests. */
export interface ProfileLookupEntry {
  alias?: string;
  email?: string[];
  phone?: string[];
  /** Returned with the profile that was found for this entry. */
  referenceId: string;
}

export type FoundProfile = P2PProfile & { referenceId: string };

/** A recipient is a `kelmpayId`, an e-mail address or the ten digits of a phone number. */
export interface NewTransaction {
  amount: MonetaryValue;
  memo: string;
  recipients: string[];
}

export interface NewRequest {
  amount: MonetaryValue;
  memo: string;
  recipient: string;
}

type OfKind = { type: 'Send' | 'Request' };

export const p2pTable = {
  getRecentTransactors: get('/p2p/recent').answers<{ kelmpayIds: string[] }>(),
  /** Query: `ids`. */
  getUsersProfileById: get('/profiles').answers<P2PProfile[]>(),
  postProfiles: post('/profiles/lookup').takes<ProfileLookupEntry[]>().answers<FoundProfile[]>(),

  /** Query: `finalBalance`, `lastProcessedKey`. */
  getActivities: get('/accounts/:accountId/activities').answers<Transfer[]>(),
  /** Query: `paginated`, `lastProcessedKey`. */
  getPendingTransactions: get('/accounts/:accountId/pending-transfers').answers<Transfer[]>(),
  getPendingTransactionCount: get('/accounts/:accountId/pending-transfers/count').answers<{
    count: number;
  }>(),
  /** Query: `type`. */
  getTransactionDetail: get('/p2p/transfers/:transactionId').answers<Transfer>(),

  postTransaction: post('/p2p/transfers').takes<NewTransaction>(),
  /** Several requests make a split bill. Either all of them are created or none. */
  postRequest: post('/p2p/requests').takes<NewRequest | NewRequest[]>(),
  putAcceptRequest: put('/p2p/transfers/:transactionId/accept').takes<OfKind>(),
  putCancelTransaction: put('/p2p/transfers/:transactionId/cancel').takes<OfKind>(),
  putDeclineRequest: put('/p2p/transfers/:transactionId/decline'),
  putIgnoreRequest: put('/p2p/transfers/:transactionId/ignore').takes<OfKind>(),
  postThankYou: post('/p2p/transfers/:transactionId/thanks'),
};

/** The status of the answer to an action on a transfer that is no longer open. */
export const NO_LONGER_OPEN = 410;
