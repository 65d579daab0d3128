import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { PrepaidsReloadDocument } from '@/api/main/generated/paymentAccounts';
import {
  useGetPrepaidsBalanceMutation,
  usePrepaidsMergeMutation,
} from '@/api/main/generated/paymentAccounts.hooks';
import type { IsoCountryCode } from '@/api/main/generated/schema';
import { inTime } from '@/api/unanswered';
import type { ErrorToShow } from '@/core/errors/errorModal';
import { getServerErrors, isRefusal } from '@/core/errors/graphQLErrors';
import { sanitizeNumber } from '@/core/forms/fieldChecks';
import { ISOs } from '@/core/locale/countryCodes';
import { useLocale } from '@/core/locale/intlContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { logFailure } from '@/core/logging/logFailure';
import { accountsQuery, readKelmCardBalance } from '../model/accountsQuery';
import { describeReloadFailure, type MergeInput, type ReloadInput, toMergeInput } from '../model/reload';
import {
  afterTransit,
  forgetSentReload,
  hasUnansweredReload,
  readSettledBalance,
  trackReload,
} from '../model/sentReload';

/** Logs what the server complained of; the failure goes on to the caller. */
const logRefusal = (record: { message: string; [field: string]: unknown }) => (error: unknown) => {
  const errors = getServerErrors(error);
  if (errors) defaultLogger.error({ ...record, errors });
  throw error;
};

export const logMergeRefusal = logRefusal({
  message: 'Error merging prepaid balances.',
  queryName: 'PrepaidsMerge',
});

/** The balance of any card, by its number. */
export function usePrepaidsBalance({ region }: { region: string }) {
  const [mutate, state] = useGetPrepaidsBalanceMutation({ fetchPolicy: 'no-cache' });
  const getPrepaidsBalance = (card: { cardNumber: string; feCountryCode?: string }) =>
    mutate({
      variables: {
        cardNumber: sanitizeNumber(card.cardNumber),
        feCountryCode: (card.feCountryCode ?? ISOs[region]) as IsoCountryCode,
      },
    }).catch(logRefusal({ message: 'Error retrieving prepaid balance.', queryName: 'GetPrepaidsBalance' }));
  return { ...state, currentBalance: state.data?.prepaidsBalance.currentBalance ?? null, getPrepaidsBalance };
}

/** Moves another card's balance. `mergePrepaidCardBalances` of the payment context also chooses the card for checkout. */
export function usePrepaidsMerge({ destinationFdAccountId }: Pick<MergeInput, 'destinationFdAccountId'>) {
  const { feCountryCode } = useLocale();
  const [mutate, state] = usePrepaidsMergeMutation({ fetchPolicy: 'no-cache' });
  const mergePrepaids = (source: Omit<MergeInput, 'destinationFdAccountId'>) =>
    mutate({
      variables: { input: toMergeInput({ destinationFdAccountId, ...source }) },
      refetchQueries: [accountsQuery(feCountryCode)],
    }).catch(logMergeRefusal);
  const destinationAccountBalance = state.data?.prepaidsMerge.currentBalance ?? null;
  return { ...state, destinationAccountBalance, mergePrepaids };
}

/** A reload that fails is told to the guest, and gives nothing. */
export function usePrepaidsReload({ openErrorDialog }: { openErrorDialog: (error: ErrorToShow) => void }) {
  const client = useApolloClient();
  const { formatMessage } = useIntl();
  const { feCountryCode } = useLocale();
  const [loading, setLoading] = useState(false);

  const readBalance = () => readKelmCardBalance(client, feCountryCode);

  // A reload that arrives late must show in the balance, also when the guest doesn't try again.
  const showLateReload = useEffectEvent(() => {
    readBalance().catch(logFailure('The balance after an unanswered reload could not be read', 'warn'));
  });
  useEffect(() => (loading ? undefined : afterTransit(() => showLateReload())), [loading]);

  function takeAsAnswer(currentBalance: number) {
    forgetSentReload();
    return { data: { prepaidsReload: { currentBalance } } };
  }

  /** When only the answer got lost, the money has moved, and the card's balance shows it. */
  async function recoverAnswer(error: unknown, { prepaidBalance, fundValue }: ReloadInput) {
    if (prepaidBalance === undefined || isRefusal(error)) throw error;
    const currentBalance = await inTime(readBalance()).catch(() => Promise.reject(error));
    if (currentBalance < prepaidBalance + fundValue) throw error;
    return takeAsAnswer(currentBalance);
  }

  /** If the first request arrives after all, its result also answers the second try. */
  async function sendOnce(reload: ReloadInput) {
    const { prepaidBalance, currencyCode, cardType, prepaidFdAccountId = '', ...input } = reload;
    if (prepaidBalance !== undefined && hasUnansweredReload()) {
      const balance = await readSettledBalance(readBalance, prepaidBalance + 1);
      if (balance > prepaidBalance) return takeAsAnswer(balance);
    }
    const { fdAccountId } = input;
    const message = 'error reloading prepaid card';
    return trackReload(() =>
      client.mutate({
        mutation: PrepaidsReloadDocument,
        variables: { input: { ...input, prepaidFdAccountId } },
        fetchPolicy: 'no-cache',
        refetchQueries: [accountsQuery(feCountryCode)],
        awaitRefetchQueries: true,
      }),
    )
      .catch(logRefusal({ message, fdAccountId, prepaidFdAccountId, MutationName: 'PrepaidsReload' }))
      .catch((error) => recoverAnswer(error, reload));
  }

  const reloadPrepaidsCardMutation = (reload: ReloadInput) => {
    setLoading(true);
    return sendOnce(reload)
      .catch((error) => {
        openErrorDialog({
          ...describeReloadFailure(error, reload, formatMessage),
          modalAppearanceEventMessage: 'Error: Reload Prepaid Card Failure',
          error,
        });
        return undefined;
      })
      .finally(() => setLoading(false));
  };
  return { reloadPrepaidsCardMutation, loading };
}
