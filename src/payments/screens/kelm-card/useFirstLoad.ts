import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useAddGiftAccountMutation } from '@/api/main/generated/paymentAccounts.hooks';
import type { ErrorToShow } from '@/core/errors/errorModal';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { usePrepaidFunding, type WalletRecord } from '../../hooks/usePrepaidFunding';
import { isApplePay, isGooglePay } from '../../model/paymentMethod';
import { isThreeDSSignal } from '../../model/threeDS';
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

function getFunding(fdAccountId: string, walletRecord?: WalletRecord): Omit<FirstLoadInput, 'fundValue'> {
  if (isApplePay(fdAccountId)) return { applePayDetails: walletRecord as ApplePayDetails };
  if (isGooglePay(fdAccountId)) return { googlePayDetails: walletRecord };
  if (fdAccountId) return { fdAccountId };
  const message = `Cannot add prepaid card with the following fdAccountId - ${fdAccountId}`;
  defaultLogger.error(message);
  throw new Error(message);
}

/** Makes the guest's KelmCard by loading it. `balance` is there once that has worked. */
export function useFirstLoad({ loadAmount, methodId, getFundingAccountId, openErrorDialog }: FirstLoad) {
  const { formatMessage } = useIntl();
  const { getPrepaidPaymentMethod, setDefaultPaymentMethodId, getPaymentMethods, cleanThreeDSFlow } =
    usePaymentContext();
  const [addGiftAccount] = useAddGiftAccountMutation({ fetchPolicy: 'no-cache' });
  const [balance, setBalance] = useState<number>();

  async function createCard(walletRecord?: WalletRecord) {
    const funding = getFunding(await getFundingAccountId(), walletRecord);
    if (getPrepaidPaymentMethod()) {
      openErrorDialog({ message: formatMessage({ id: 'prepaidAccountAlreadyExistsError' }) });
      return;
    }
    const input = prepaidCardMapInput({ fundValue: loadAmount, ...funding });
    // Also after a failure: when only the answer got lost, the card exists and must not be bought twice.
    const { data } = await addGiftAccount({ variables: { input } }).catch((error) => {
      getPaymentMethods();
      throw error;
    });
    if (data) {
      const { prepaid, fdAccountId } = data.addGiftAccount;
      setBalance(prepaid?.currentBalance ?? 0);
      if (fdAccountId) setDefaultPaymentMethodId(fdAccountId);
    }
    await getPaymentMethods();
  }

  function fail(error: unknown) {
    cleanThreeDSFlow();
    const id = isThreeDSSignal(error) ? 'cardNeedsIssuerCheck' : 'loadKelmCardError';
    openErrorDialog({ error, message: formatMessage({ id }) });
  }

  const [load, isLoading] = usePrepaidFunding(methodId, loadAmount, (record) =>
    createCard(record).catch(fail),
  );
  return { load, isLoading, balance };
}
