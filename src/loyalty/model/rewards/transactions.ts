/*
 * Chooses the texts for loyalty transactions and sorts them into months for display. A transaction
 * can be described by its channel, through `getTransactionMessageId`, or by its `tag`, through
 * `transactionCodes`. The map accepts null and undefined as keys, so a missing tag can be looked
 * up directly and simply finds nothing.
 */
import type { MessageId } from '@/core/locale/messageId';
import { format } from '@/core/time/dateTexts';

export const TransactionChannel = {
  App: 'APP',
  Campaign: 'CAMPAIGN',
  Mobile: 'MOBILE',
  PointsExpiration: 'POINTS_EXPIRATION',
  Quest: 'QUEST',
  Receipt: 'RECEIPT',
  Restaurant: 'RESTAURANT',
  Support: 'SUPPORT',
  ThirdParty: 'THIRD-PARTY',
  Web: 'WEB',
} as const;
export type TransactionChannel = (typeof TransactionChannel)[keyof typeof TransactionChannel];

export function getTransactionMessageId(channel: TransactionChannel): MessageId {
  // Two channels have a text of their own. The others, such as `APP` or `QUEST`, share the label
  // for earned points.
  if (channel === TransactionChannel.Support) return 'serviceVisit';
  return channel === TransactionChannel.PointsExpiration ? 'pointsExpired' : 'pointsEarnedLabel';
}

/** What describes a transaction, by its `tag`. */
export const transactionCodes = new Map<string | null | undefined, MessageId>([
  ['CHALLENGE_COMPLETE', 'challengeComplete'],
  ['DAYPART_CHALLENGED_COMPLETED', 'daypartChallengedCompleted'],
  ['FREQUENCY_CHALLENGED_COMPLETED', 'frequencyChallengedCompleted'],
  ['PRODUCT_CHALLENGED_COMPLETED', 'productChallengedCompleted'],
  ['HOCKEY_1', 'hockey1'],
  ['HOCKEY_2', 'hockey2'],
  ['HOCKEY_3', 'hockey3'],
  ['offerApplied', 'offerApplied'],
  ['LTLD_CAN_21', 'ltldPrize'],
  ['LTLD_CAN_21_2', 'ltldPrize'],
  ['LTLD_CAN_22', 'ltldPrize'],
  ['LTLD_US_22', 'ltldPrize'],
  ['LTLD_CAN_24', 'ltldPrize'],
  ['LTLD_US_24', 'ltldPrize'],
  ['MIGRATION_30', 'migration30'],
  ['FS_STATEMENT_CREDIT', 'fsStatementCredit'],
  ['FS_TXN', 'fs'],
  ['FS_TXN_CREDIT', 'fsCredit'],
  ['FS_TXN_DEBIT', 'fsDebit'],
  ['FS_TXN_PREPAID', 'fsPrepaid'],
  ['FS_REFUND_TXN', 'fsRefund'],
  ['FS_REFUND_TXN_CREDIT', 'fsRefundCredit'],
  ['FS_REFUND_TXN_DEBIT', 'fsRefundDebit'],
  ['FS_REFUND_TXN_PREPAID', 'fsRefundPrepaid'],
  ['FS_WELCOME_OFFER_1', 'fsWelcomeOffer'],
  ['FS_WELCOME_OFFER_2', 'fsWelcomeOffer'],
  ['FS_WELCOME_OFFER_3', 'fsWelcomeOffer'],
  ['FS_WELCOME_OFFER_4', 'fsWelcomeOffer'],
  ['WORD_CHALLENGE_DAILY_STREAK', 'wordChallengeDailyStreak'],
  ['WORD_CHALLENGE_LEVEL', 'wordChallengeLevel'],
  ['WORD_CHALLENGE_EVENT', 'wordChallengeEvent'],
  ['KELMSHOP_TXN', 'kelmshopTxn'],
  ['KELMSHOP_REFUND_TXN', 'kelmshopRefundTxn'],
]);

/** The rows of each local month in their own order, the newest month first. */
export function groupAndSortTransactionsByMonth<Row extends { timeStamp: string }>(rows: readonly Row[]) {
  const months = new Map<string, Row[]>();
  for (const row of rows) {
    // The key comes from the local time: with a clock five hours behind UTC,
    // `2024-03-01T02:00:00Z` belongs to `2024-02`.
    const month = format(new Date(row.timeStamp), 'yyyy-MM');
    // Appending to a copy keeps the rows in the order in which they came, so the caller decides
    // the order within a month.
    months.set(month, [...(months.get(month) ?? []), row]);
  }
  // Year first and a two-digit month make text order equal to time order: `2024-12` comes before
  // `2024-02`. The result is a list of pairs of month and rows.
  return [...months].sort(([a], [b]) => b.localeCompare(a));
}
