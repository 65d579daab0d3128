/*
 * Turns a press on the load button into a request that creates a prepaid card with money on it.
 * `usePrepaidFunding` passes on a wallet's record if there is one; `createCard` then gets the id
 * to charge, stops if a KelmCard is already known, and sends the mutation through `fundOnce`. The
 * mutation's cache update has to come before the new card's id is looked up, because that id
 * becomes the default. Errors end in `fail`, while `isInDoubt` tells the next press whether the
 * last try may have worked after all.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import type { AddGiftAccountMutation } from '@/api/main/generated/paymentAccounts';
import { useAddGiftAccountMutation } from '@/api/main/generated/paymentAccounts.hooks';
import type { ErrorToShow } from '@/core/errors/errorModal';
import { isRefusal } from '@/core/errors/graphQLErrors';
import { useLocale } from '@/core/locale/intlContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { now } from '@/core/time/clock';
import { usePrepaidFunding, type WalletRecord } from '../../hooks/usePrepaidFunding';
import { changeKnownAccounts, getKnownKelmCardId, readKelmCard } from '../../model/accountsQuery';
import { describeStoringFailure } from '../../model/cards/storingFailure';
import { getBalanceFromPaymentMethods, isApplePay, isGooglePay } from '../../model/paymentMethod';
import { afterTransit, type CardBalance, fundOnce } from '../../model/sentReload';
import {
  type ApplePayDetails,
  type FirstLoadInput,
  prepaidCardMapInput,
} from '../../model/wallets/walletDetails';
import { usePaymentContext } from '../../paymentContext';

interface FirstLoad {
  loadAmount: number;
  /** The method that the guest sees chosen; the empty text while they type a card. */
  methodId: string;
  /** Gives the id of the card to charge, after storing it if it is new. */
  getFundingAccountId: () => Promise<string>;
  openErrorDialog: (error: ErrorToShow) => void;
}

/**
 * Wallets are tested first, because their ids aren't empty either and would otherwise be sent as
 * `fdAccountId`. An empty id throws, so nothing is charged and the guest gets the error dialog.
 */
function getFunding(fdAccountId: string, walletRecord?: WalletRecord): Omit<FirstLoadInput, 'fundValue'> {
  if (isApplePay(fdAccountId)) return { applePayDetails: walletRecord as ApplePayDetails };
  if (isGooglePay(fdAccountId)) return { googlePayDetails: walletRecord };
  if (fdAccountId) return { fdAccountId };
  const message = `Cannot add prepaid card with the following fdAccountId - ${fdAccountId}`;
  defaultLogger.error(message);
  throw new Error(message);
}

/**
 * An answer without data must throw, or `fundOnce` would take it for a success. An account that
 * comes without `prepaid` counts as a balance of 0.
 */
function toCardBalance({ data }: { data?: AddGiftAccountMutation }): CardBalance {
  if (!data) throw new Error('The first load was answered without data');
  const { prepaid, fdAccountId } = data.addGiftAccount;
  return { currentBalance: prepaid?.currentBalance ?? 0, fdAccountId };
}

/** Makes the guest's KelmCard by loading it. `balance` is there once that has worked. */
export function useFirstLoad({ loadAmount, methodId, getFundingAccountId, openErrorDialog }: FirstLoad) {
  const { formatMessage } = useIntl();
  const client = useApolloClient();
  const { feCountryCode } = useLocale();
  const { getPrepaidPaymentMethod, setDefaultPaymentMethodId, refreshPaymentMethods, cleanThreeDSFlow } =
    usePaymentContext();
  const [addGiftAccount] = useAddGiftAccountMutation({
    fetchPolicy: 'no-cache',
    // With 'no-cache' Apollo doesn't write the answer to the cache itself, so the new account is
    // appended to the known ones here.
    update: (cache, { data }) =>
      data &&
      changeKnownAccounts(cache, feCountryCode, (accounts) => [
        ...accounts,
        { ...data.addGiftAccount, credit: null, paypal: null },
      ]),
  });
  const [balance, setBalance] = useState<number>();
  // True after a try that failed without a refusal, so the card may exist although no answer came.
  const [isInDoubt, setIsInDoubt] = useState(false);

  async function createCard(walletRecord?: WalletRecord) {
    // Taken before the wait for the funding account, since storing a card can last as long as the
    // phone sleeps. Read any later, it would make an old press look new.
    const pressedAt = now();
    const funding = getFunding(await getFundingAccountId(), walletRecord);
    const kelmCard = getPrepaidPaymentMethod();
    // With a KelmCard in the list nothing is sent, so a second press can't pay for a second card.
    if (kelmCard) {
      // If an earlier try had no answer, this card is its result.
      if (isInDoubt) setBalance(getBalanceFromPaymentMethods(kelmCard));
      else openErrorDialog({ message: formatMessage({ id: 'prepaidAccountAlreadyExistsError' }) });
      return;
    }
    const input = prepaidCardMapInput({ fundValue: loadAmount, ...funding });
    // No card exists yet, so the balance before the load is 0. Reading and sending are passed as
    // functions, which leaves it to `fundOnce` when to run them.
    const { currentBalance } = await fundOnce({
      balance: 0,
      amount: loadAmount,
      pressedAt,
      readCard: () => readKelmCard(client, feCountryCode),
      send: async () => toCardBalance(await addGiftAccount({ variables: { input } })),
    }).catch((error) => {
      // A refusal also clears the doubt that an earlier try left; any other error sets it.
      setIsInDoubt(!isRefusal(error));
      // The card may still be created. Then it must appear in the list even if the guest doesn't try again.
      afterTransit(() => readKelmCard(client, feCountryCode));
      // Thrown on so that the steps below are skipped and `fail` tells the guest.
      throw error;
    });
    setBalance(currentBalance);
    // Found in the cache, not in the answer. Without an id there the default method stays as it
    // was.
    const id = getKnownKelmCardId(client, feCountryCode);
    if (id) setDefaultPaymentMethodId(id);
    await refreshPaymentMethods();
  }

  // Gets the errors of storing the card as well as those of the load, because it catches for the
  // whole of `createCard`.
  function fail(error: unknown) {
    cleanThreeDSFlow();
    const id = describeStoringFailure(error, 'loadKelmCardError');
    openErrorDialog({ error, message: formatMessage({ id }) });
  }

  const [load, isLoading] = usePrepaidFunding(methodId, loadAmount, (record) =>
    createCard(record).catch(fail),
  );
  return { load, isLoading, balance };
}
