/*
 * Sends the requests for money between people through rows of `p2pTable`: looking up profiles,
 * listing activity, and creating or answering a transaction. Except for `getRecentTransactors`,
 * the functions return the raw answer, so their callers must still check it for a refusal.
 */
import { accepted } from '../answers';
import { call } from '../call';
import {
  type NewRequest,
  type NewTransaction,
  type ProfileLookupEntry,
  p2pTable,
} from '../table/banking/p2p';

export interface ActivityOptions {
  /** The balance after the newest row of the page, in cents. */
  finalBalance: number;
  lastProcessedKey?: string;
}

export interface PendingOptions {
  paginated: boolean;
  lastProcessedKey?: string;
}

/**
 * Tells the server which sort of transaction an id belongs to when it is accepted, cancelled or
 * ignored.
 */
type Kind = 'Send' | 'Request';

/**
 * Resolves with the data itself and throws on a refusal, because `accepted` is already applied.
 */
export const getRecentTransactors = () => accepted(call(p2pTable.getRecentTransactors));

/** Takes `kelmpayId`s joined by commas. */
export const getUsersProfileById = (ids: string) => call(p2pTable.getUsersProfileById, { query: { ids } });

export const postProfiles = (body: ProfileLookupEntry[]) => call(p2pTable.postProfiles, { body });

/**
 * The spread is needed for the types: an interface can't be assigned to the index signature of
 * `Query`, but a fresh object can.
 */
export const getActivities = (accountId: string, options: ActivityOptions) =>
  call(p2pTable.getActivities, { params: { accountId }, query: { ...options } });

/**
 * Spreading undefined options gives an empty object, and so a path without a query.
 */
export const getPendingTransactions = (accountId: string, options?: PendingOptions) =>
  call(p2pTable.getPendingTransactions, { params: { accountId }, query: { ...options } });

export const getPendingTransactionCount = (accountId: string) =>
  call(p2pTable.getPendingTransactionCount, { params: { accountId } });

export const getTransactionDetail = (type: string, transactionId: string) =>
  call(p2pTable.getTransactionDetail, { params: { transactionId }, query: { type } });

export const postTransaction = (body: NewTransaction, requestId?: string) =>
  call(p2pTable.postTransaction, { body, requestId });

/**
 * A list goes out as one request under one `requestId`, so a retry must repeat the whole list.
 */
export const postRequest = (body: NewRequest | NewRequest[], requestId?: string) =>
  call(p2pTable.postRequest, { body, requestId });

export const putAcceptRequest = (transactionId: string, type: Kind, requestId?: string) =>
  call(p2pTable.putAcceptRequest, { params: { transactionId }, body: { type }, requestId });

export const putCancelTransaction = (transactionId: string, type: Kind, requestId?: string) =>
  call(p2pTable.putCancelTransaction, { params: { transactionId }, body: { type }, requestId });

/**
 * Sends no `type` and no body, unlike the accept, cancel and ignore calls.
 */
export const putDeclineRequest = (transactionId: string, requestId?: string) =>
  call(p2pTable.putDeclineRequest, { params: { transactionId }, requestId });

export const putIgnoreRequest = (transactionId: string, type: Kind, requestId?: string) =>
  call(p2pTable.putIgnoreRequest, { params: { transactionId }, body: { type }, requestId });

export const postThankYou = (transactionId: string) =>
  call(p2pTable.postThankYou, { params: { transactionId } });
