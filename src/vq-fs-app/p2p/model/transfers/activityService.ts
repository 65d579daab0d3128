/*
 * Fetches transfers, joins them with the profiles of their sender and receiver, and groups rows by
 * day for display. Lists go through `joinProfiles`, which makes one profile call per page; a
 * single transfer fetches its own two profiles. A failed profile call fails the whole load.
 * Grouping is separate, and keeps the texts of days between calls.
 */
import { accepted } from '../../../api/answers';
import {
  type ActivityOptions,
  getActivities,
  getPendingTransactions,
  getTransactionDetail,
  getUsersProfileById,
  type PendingOptions,
} from '../../../api/banking/p2p';
import type { P2PProfile, Transfer } from '../../../api/table/banking/p2p';
import { getLanguage } from '../../../copy/copy';

/**
 * Either profile is undefined when the transfer lacks that party or the server returned no profile
 * for it.
 */
export interface TransferWithProfiles extends Transfer {
  sender?: P2PProfile;
  receiver?: P2PProfile;
}

export interface ActivityGroup<Row = TransferWithProfiles> {
  title: string;
  data: Row[];
}

const profileOf = (profiles: P2PProfile[], id?: string) => profiles.find(({ kelmpayId }) => kelmpayId === id);

/** One call for the whole page, however many people are on it. */
async function joinProfiles(rows: Transfer[]): Promise<TransferWithProfiles[]> {
  // The set also merges missing ids into one, which joins as an empty string. A page of purchases
  // without people therefore gives '' and skips the call, as an empty page does.
  const ids = [...new Set(rows.flatMap(({ senderId, receiverId }) => [senderId, receiverId]))].join(',');
  if (!ids) return rows;
  const profiles = await accepted(getUsersProfileById(ids));
  return rows.map((row) => ({
    ...row,
    sender: profileOf(profiles, row.senderId),
    receiver: profileOf(profiles, row.receiverId),
  }));
}

export const getActivitiesWithProfileData = async (accountId: string, options: ActivityOptions) =>
  joinProfiles(await accepted(getActivities(accountId, options)));

export const getRequestsWithProfileData = async (accountId: string, options?: PendingOptions) =>
  joinProfiles(await accepted(getPendingTransactions(accountId, options)));

export async function getTransferWithProfileData(
  type: string,
  transactionId: string,
): Promise<TransferWithProfiles> {
  // Has to finish first, because the ids for the profile call come from it.
  const transfer = await accepted(getTransactionDetail(type, transactionId));
  const profiles = await accepted(getUsersProfileById([transfer.receiverId, transfer.senderId].join(',')));
  const receiver = profileOf(profiles, transfer.receiverId);
  return { ...transfer, receiver, sender: profiles.find((profile) => profile !== receiver) };
}

const DAY_FORM = { timeZone: 'UTC', month: 'long', day: 'numeric', year: 'numeric' } as const;

const DAY_MS = 24 * 60 * 60 * 1000;

/** A long history is grouped anew with every page, and writing a date is slow on phones. */
const dayTexts = new Map<string, string>();

/** One group for each day in UTC. Its rows carry the day's text in `updatedAt`. */
export function groupActivitiesByDate<Row extends { updatedAt: string }>(rows: Row[]) {
  const language = getLanguage();
  const dayFormat = new Intl.DateTimeFormat(`${language}-CA`, DAY_FORM);
  const groups = new Map<string, ActivityGroup<Row>>();
  for (const row of rows) {
    // Whole days since 1970 in UTC: 00:01 and 23:59 on 4 March 2026 both give 20516. A time that
    // can't be parsed gives NaN, and `format` then throws a RangeError.
    const day = Math.floor(Date.parse(row.updatedAt) / DAY_MS);
    // The language is part of the key because the texts outlive a change of language.
    const key = `${language} ${day}`;
    const title = dayTexts.get(key) ?? dayFormat.format(day * DAY_MS);
    dayTexts.set(key, title);
    const group = groups.get(title) ?? { title, data: [] };
    // A copy, so the caller's row keeps its time.
    group.data.push({ ...row, updatedAt: title });
    groups.set(title, group);
  }
  // A map keeps insertion order, so groups and their rows follow the order of the input; nothing
  // is sorted here.
  return [...groups.values()];
}
