/*
 * Holds the pending and completed transactions of the open credit account, each sorted and grouped
 * by day. A load starts with begin, reads a page, and hands the outcome to the function that begin
 * returned, which drops it if a newer load of that list has started. A first page replaces or
 * confirms its list, and later pages extend the completed one. The hook fetches nothing by itself,
 * so the caller has to ask for each list.
 */
import { useRef, useState } from 'react';
import { useCreditAccount } from '../../accounts/accountSelectors';
import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted } from '../../api/answers';
import { type CreditTransactionsConfig, getCreditTransactions } from '../../api/banking/creditTransactions';
import type {
  CreditTransactionsPage,
  RequestCreditTransactionStatus,
} from '../../api/table/banking/creditTransactions';
import { type DayGroup, groupByDay, sortNewestFirst } from '../model/transactionDays';

const COMPLETED = 'completed';
/**
 * A request without a status stands for the completed list, which therefore needs a name of its
 * own here.
 */
type ListName = RequestCreditTransactionStatus | typeof COMPLETED;

interface TransactionList {
  /** As it came. */
  firstPage?: string;
  page?: CreditTransactionsPage;
  groups?: DayGroup[];
  isLoading?: boolean;
  isLoadingMore?: boolean;
  /**
   * Set when a later page comes back empty, and cleared by a changed first page.
   */
  hasEnded?: boolean;
  /** The first page could not be read. */
  hasFailed?: boolean;
}

/**
 * The sorted order goes back into the page as well, because the next request continues from the
 * page's last transaction.
 */
function arrange(page: CreditTransactionsPage) {
  const transactions = sortNewestFirst(page.transactions);
  return { page: { ...page, transactions }, groups: groupByDay(transactions) };
}

/** Without news the later pages stay, or a guest who comes back to the list would lose their place. */
function renew(held: TransactionList, page: CreditTransactionsPage): TransactionList {
  // Raw answers are compared, before sorting. With a, b and a later c held, reading a, b again
  // keeps all three; reading n, a leaves n, a and lets paging start over.
  const firstPage = JSON.stringify(page);
  return firstPage === held.firstPage ? {} : { ...arrange(page), firstPage, hasEnded: false };
}

/** The open credit account's transactions. If loading fails, the lists stay as they are. */
export function useCreditTransactions() {
  const accountId = useCreditAccount()?.id;
  const [lists, setLists] = useState<Record<ListName, TransactionList>>({ PENDING: {}, completed: {} });
  // A ref, so that a load still waiting from an earlier drawing sees the newest number. Each list
  // counts separately, so loading one does not cancel the other.
  const requestNumbers = useRef({ PENDING: 0, completed: 0 });
  const { PENDING: pending, completed } = lists;

  /**
   * Marks a list as loading. Call the returned function with the result; it does nothing if a newer load has begun.
   */
  function begin(name: ListName, flag: 'isLoading' | 'isLoadingMore') {
    // Works from the state at the time of the update, so overlapping loads of the two lists do not
    // overwrite each other.
    const change = (changes: (held: TransactionList) => TransactionList) =>
      setLists((held) => ({ ...held, [name]: { ...held[name], ...changes(held[name]) } }));
    const number = requestNumbers.current[name] + 1;
    requestNumbers.current[name] = number;
    change(() => ({ [flag]: true }));
    return (changes?: (held: TransactionList) => TransactionList) => {
      // If load 2 starts while load 1 waits, the answer to 1 is ignored and 2 lowers both flags,
      // including the one that 1 raised.
      if (number === requestNumbers.current[name])
        change((held) => ({ ...changes?.(held), isLoading: false, isLoadingMore: false }));
    };
  }

  const read = (id: string, config: CreditTransactionsConfig) =>
    accepted(getCreditTransactions({ accountId: id, config })).catch(
      logFsFailure('Credit transactions could not be loaded', 'warn'),
    );

  async function fetchTransactions(transactionStatus?: RequestCreditTransactionStatus) {
    if (!accountId) return;
    const end = begin(transactionStatus ?? COMPLETED, 'isLoading');
    const page = await read(accountId, { transactionStatus });
    end((held) => (page ? { ...renew(held, page), hasFailed: false } : { hasFailed: true }));
  }

  async function fetchMoreCompletedTransactions() {
    const held = completed.page?.transactions ?? [];
    const last = held.at(-1);
    // A later page needs a transaction to continue from, and waits while this list is loading.
    if (!accountId || !last || completed.hasEnded || completed.isLoading || completed.isLoadingMore) return;
    const end = begin(COMPLETED, 'isLoadingMore');
    const page = await read(accountId, { lastProcessedKey: last.transactionId });
    // A failed later page leaves the list unended, so the next call asks for the same page again.
    // Appending to the rows held at the start is sound because a newer load would have voided this
    // result.
    if (!page) end();
    else if (page.transactions.length === 0) end(() => ({ hasEnded: true }));
    else end(() => arrange({ transactions: [...held, ...page.transactions] }));
  }

  return {
    pendingTransactions: pending.page,
    groupedPendingTransactions: pending.groups,
    completedTransactions: completed.page,
    groupedCompletedTransactions: completed.groups,
    isLoadingTransactions: Boolean(pending.isLoading || completed.isLoading),
    isLoadingMoreTransactions: Boolean(completed.isLoadingMore),
    hasMoreData: !completed.hasEnded,
    hasFailed: Boolean(pending.hasFailed || completed.hasFailed),
    fetchTransactions,
    fetchMoreCompletedTransactions,
  };
}
