/*
 * Combines the stored methods, the guest's preferences, wallet support and feature flags into one
 * list of ways to pay, with its default and its load states. The two queries are read again
 * together, on demand and on return to the screen.
 */
import {
  usePaymentPreferencesQuery,
  useStoredPaymentMethodsQuery,
} from '@/api/gateway/generated/payments.hooks';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useOnReturnToSight } from '@/core/navigation/useIsInSight';
import { useCanUseApplePay, useCanUseGooglePay } from '../../hooks/wallets/canUseWallets';
import { getOfferedMethods } from '../model/methods';

/** The ways to pay that this layer offers. */
export function usePaymentMethodsAdapter() {
  const stored = useStoredPaymentMethodsQuery({ fetchPolicy: 'cache-and-network' });
  const preferences = usePaymentPreferencesQuery({});
  // Apollo's previousData keeps the last result while a new run has no data yet, so the list
  // doesn't empty in between.
  const storedMethods = (stored.data ?? stored.previousData)?.storedPaymentMethods;
  const availablePaymentMethods = getOfferedMethods(storedMethods ?? [], {
    applePay: useCanUseApplePay(),
    googlePay: useCanUseGooglePay(),
    giftCards: useFlag(LaunchDarklyFlag.ENABLE_GIFT_CARD),
    cash: useFlag(LaunchDarklyFlag.ENABLE_CASH_PAYMENT),
  });
  const preferredId = (preferences.data ?? preferences.previousData)?.paymentPreferences
    .storedPaymentMethodId;
  const loading = stored.loading || preferences.loading;

  // Promise.all rejects with the first failure, which is logged here; callers get no promise to
  // wait for.
  const refresh = () =>
    void Promise.all([stored.refetch(), preferences.refetch()]).catch((error) =>
      defaultLogger.error({ error, message: 'The payment methods could not be read' }),
    );

  // Balances also change in the main layer's screens and at the till.
  useOnReturnToSight(refresh);

  // hasFailed rests on the stored methods alone, so missing preferences don't count as a failure.
  return {
    availablePaymentMethods,
    defaultPaymentMethod: availablePaymentMethods.find(({ id }) => id === preferredId),
    loading,
    /** There is nothing to show yet; a later load keeps the list in sight. */
    isFirstLoad: loading && (!storedMethods || !(preferences.data ?? preferences.previousData)),
    hasFailed: !loading && !storedMethods,
    refresh,
  };
}
