/*
 * Supplies the total of a split: the two ways to give it, and the conversion of a purchase into
 * the composer's chosen transaction. `canBeSplit` tells which transfers qualify, and the default
 * memo is built from the converted purchase, not from the transfer.
 */
import type { Transfer } from '../../../api/table/banking/p2p';
import { getCopy, interpolate } from '../../../copy/copy';
import { translateDescription } from '../../../format/counterpart';
import type { ChosenTransaction } from '../composer/composerStore';
import { formatDay } from '../formatTimestamp';

/** The two ways of giving the total. The values name the texts of the amount sheet's pills. */
export const SplitType = { CustomAmount: 'customAmount', EverydayAccount: 'everydayAccount' } as const;
export type SplitType = (typeof SplitType)[keyof typeof SplitType];

export const splitTransactionPill = [
  { title: SplitType.CustomAmount, width: 143 },
  { title: SplitType.EverydayAccount, width: 158 },
];

/** Only a purchase is a bill. */
export const canBeSplit = ({ type, amount }: Transfer) => type === 'spend' && amount.valueCents < 0;

/**
 * A purchase is negative in the account, so -1250 becomes a bill of 1250. The amount stays in
 * cents.
 */
export const toChosenTransaction = (purchase: Transfer): ChosenTransaction => ({
  transactionId: purchase.transactionId,
  name: translateDescription(purchase.description ?? ''),
  date: purchase.createdAt,
  amount: Math.abs(purchase.amount.valueCents),
  icon: '',
});

export const defaultMemoOf = ({ name, date }: ChosenTransaction) =>
  interpolate(getCopy().p2pSplit.purchaseMemo, { name, date: formatDay(date) });
