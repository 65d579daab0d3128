/*
 * Wraps three server calls on prepaid cards as hooks: reading a balance, merging one card into
 * another, and reloading. Their answers bypass the Apollo cache, so merge and reload refetch the
 * account list, and reload also writes its new balance into the cache. Errors from the server are
 * logged on the way through. The first two pass a failure on to the caller, while a reload shows
 * it in a dialog and resolves to undefined.
 */
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { PrepaidsReloadDocument } from '@/api/main/generated/paymentAccounts';
import {
  useGetPrepaidsBalanceMutation,
  usePrepaidsMergeMutation,
} from '@/api/main/generated/paymentAccounts.hooks';
import type { IsoCountryCode } from '@/api/main/generated/schema';
import type { ErrorToShow } from '@/core/errors/errorModal';
import { getServerErrors } from '@/core/errors/graphQLErrors';
import { sanitizeNumber } from '@/core/forms/fieldChecks';
import { ISOs } from '@/core/locale/countryCodes';
import { useLocale } from '@/core/locale/intlContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { accountsQuery, changeKnownAccounts, readKelmCard, withBalance } from '../model/accountsQuery';
import { describeReloadFailure, type MergeInput, type ReloadInput, toMergeInput } from '../model/reload';
import { afterTransit, fundOnce } from '../model/sentReload';

/** Logs what the server complained of; the failure goes on to the caller. */
const logRefusal = (record: { message: string; [field: string]: unknown }) => (error: unknown) => {
  // A failure without server errors isn't logged here but is thrown again like the others, so a
  // `catch` with this handler never turns a failure into a success.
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
  // A country given with the card wins, and the hook's region is the fallback.
  const getPrepaidsBalance = (card: { cardNumber: string; feCountryCode?: string }) =>
    mutate({
      variables: {
        cardNumber: sanitizeNumber(card.cardNumber),
        feCountryCode: (card.feCountryCode ?? ISOs[region]) as IsoCountryCode,
      },
    }).catch(logRefusal({ message: 'Error retrieving prepaid balance.', queryName: 'GetPrepaidsBalance' }));
  // `null` means that no balance is known yet. A balance of 0 passes through `??` and stays 0.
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
  // Kept by hand, since `client.mutate` brings no loading state and the wait spans all of
  // `fundOnce`, not just the request.
  const [loading, setLoading] = useState(false);

  // A reload without an answer may arrive later. Then the balance must be right even if the guest doesn't try again.
  const showLateReload = useEffectEvent(() => readKelmCard(client, feCountryCode));
  // Runs on mount and again when a reload ends, as `loading` is false both times. What
  // `afterTransit` returns becomes the effect's clean-up, which React runs when the next reload
  // starts or the component goes. The effect event sees the current client and country without
  // being a dependency.
  useEffect(() => (loading ? undefined : afterTransit(() => showLateReload())), [loading]);

  // The balance, the currency and the card type are taken out here because they serve the client
  // alone; the rest goes to the server as the input.
  function send({ prepaidBalance, currencyCode, cardType, prepaidFdAccountId = '', ...input }: ReloadInput) {
    const { fdAccountId } = input;
    const message = 'error reloading prepaid card';
    return client
      .mutate({
        mutation: PrepaidsReloadDocument,
        variables: { input: { ...input, prepaidFdAccountId } },
        fetchPolicy: 'no-cache',
        // With 'no-cache' Apollo doesn't store the answer itself, so the new balance is written
        // here. This comes before the refetch, and since that is awaited, `send` settles only once
        // the account list has been asked for again.
        update: (cache, { data }) =>
          data && changeKnownAccounts(cache, feCountryCode, withBalance(data.prepaidsReload)),
        refetchQueries: [accountsQuery(feCountryCode)],
        awaitRefetchQueries: true,
      })
      .then(({ data }) => data?.prepaidsReload ?? Promise.reject(new Error('The reload was not answered')))
      .catch(logRefusal({ message, fdAccountId, prepaidFdAccountId, MutationName: 'PrepaidsReload' }));
  }

  // Callers must check the result: success gives `{ data }`, while a failure has already been
  // shown to the guest and gives undefined.
  const reloadPrepaidsCardMutation = (reload: ReloadInput) => {
    setLoading(true);
    return fundOnce({
      balance: reload.prepaidBalance,
      amount: reload.fundValue,
      // Both are passed as functions, so nothing is read or sent until `fundOnce` calls them.
      readCard: () => readKelmCard(client, feCountryCode),
      send: () => send(reload),
    })
      .then((prepaidsReload) => ({ data: { prepaidsReload } }))
      .catch((error) => {
        // The description is built from the error and the reload together, and the original error
        // goes along with it to the dialog.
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
