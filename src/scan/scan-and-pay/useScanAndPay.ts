/*
 * Joins the user, the payment methods, the active card, a feature flag and the device id into one
 * object for the scan-and-pay screens, with two functions that send changes. Values such as the
 * barcode are worked out again on each render from those sources. The one state kept here is
 * `updating`, which is set before a mutation and cleared after the data has been read back.
 */
import { useState, useSyncExternalStore } from 'react';
import { useIntl } from 'react-intl';
import { withForterHeaders } from '@/api/links/withForterHeaders';
import {
  useSetLoyaltyScanAndPayMutation,
  useSetSelectedScanAndPayPaymentMethodMutation,
} from '@/api/main/generated/loyaltyCard.hooks';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { logFailure } from '@/core/logging/logFailure';
import { useAuthContext } from '@/identity/authContext';
import { useLoyaltyActiveCard } from '@/loyalty/useLoyaltyActiveCard';
import { usePaymentContext } from '@/payments/paymentContext';
import { useToast } from '@/ui/toasts/toastContext';
import { createBaseBarcode, createScanAndPayBarcode } from '../model/barcodes';
import {
  getSortedValidPaymentMethods,
  hasValidScanAndPayPaymentMethodOption,
} from '../model/scanAndPayMethods';

/**
 * Paying with the loyalty code. After each change the user and the card are loaded again, because only the servers
 * know the state. This also happens after a failure, since the change may have been saved.
 */
export function useScanAndPay() {
  const { formatMessage } = useIntl();
  const { toast } = useToast();
  const { user, loading: isUserLoading, refreshCurrentUser } = useAuthContext();
  const { paymentMethods, loading: areMethodsLoading } = usePaymentContext();
  const { activeCard, loyaltyDetails, loading: isCardLoading, refetchActiveCard } = useLoyaltyActiveCard();
  const isOffered = Boolean(useFlag(LaunchDarklyFlag.ENABLE_VQ_SCAN_AND_PAY));
  const [setScanAndPay] = useSetLoyaltyScanAndPayMutation();
  const [setSelectedMethod] = useSetSelectedScanAndPayPaymentMethodMutation();
  // The device id lives outside React and may become known after the first render. Subscribing
  // renders the hook again at that moment, so the barcode is built with the new id.
  const deviceId = useSyncExternalStore(withForterHeaders.onDeviceId, () => withForterHeaders.deviceId);
  // One field serves both kinds of change. 'status' makes updatingStatus and
  // updatingSelectedPaymentMethod true, 'method' just the latter.
  const [updating, setUpdating] = useState<'status' | 'method'>();

  // Catching here turns a failed reading into a log entry, so the chains below go on and clear
  // `updating`.
  const readUser = () => refreshCurrentUser().catch(logFailure('The user could not be read again'));

  // The returned promise settles with the mutation and doesn't wait for the readings, so
  // `updating` is still set when the caller continues. The user is read first and the card after
  // it; clearing the state earlier would show the old code for a moment.
  function updateScanAndPayStatus(scanAndPay: boolean, defaultPaymentMethodId = '') {
    setUpdating('status');
    const variables = { cardId: activeCard?.cardId ?? '', scanAndPay, defaultPaymentMethodId };
    return setScanAndPay({ variables }).finally(() => {
      void readUser()
        .then(refetchActiveCard)
        .then(() => setUpdating(undefined));
    });
  }

  // A failed mutation rejects at the await, so the success toast is skipped while the user is
  // still read again. The card isn't needed here, because the selected id comes from user.details.
  async function updateSelectedScanAndPayPaymentMethod(scanAndPayPaymentMethodId: string) {
    setUpdating('method');
    await setSelectedMethod({ variables: { scanAndPayPaymentMethodId } }).finally(() => {
      void readUser().then(() => setUpdating(undefined));
    });
    toast.issueSuccess(formatMessage({ id: 'scanAndPayPaymentMethodUpdated' }));
  }

  // Both the flag and the card must say yes. With the flag off, a card that has scanAndPay set
  // still gets the plain base barcode.
  const scanAndPayEnabledForUser = isOffered && Boolean(loyaltyDetails?.scanAndPay);
  const selectedPaymentMethodId = user?.details.defaultScanAndPayAccountIdentifier ?? '';
  const baseBarcode = createBaseBarcode(loyaltyDetails?.barcode);
  // Stays true when loading has ended without details, so callers can't mistake a missing card for
  // one with scan and pay switched off.
  const loadingStatus = isCardLoading || !loyaltyDetails;
  return {
    scanAndPayEnabledForUser,
    scanAndPayBarcode: scanAndPayEnabledForUser
      ? createScanAndPayBarcode({
          baseBarcode,
          paymentMethodId: selectedPaymentMethodId,
          userId: user?.cognitoId,
          deviceId,
        })
      : baseBarcode,
    selectedPaymentMethodId,
    ...getSortedValidPaymentMethods({ paymentMethods, selectedPaymentMethodId }),
    userHasValidScanAndPayPaymentMethodOption: hasValidScanAndPayPaymentMethodOption(paymentMethods),
    loadingStatus,
    /** True until there is enough data to show the code. It doesn't need the list of methods. */
    isCodeUnknown: loadingStatus || (scanAndPayEnabledForUser && !user),
    loadingSelectedPaymentMethod: isUserLoading || areMethodsLoading,
    updatingStatus: updating === 'status',
    updatingSelectedPaymentMethod: updating !== undefined,
    updateScanAndPayStatus,
    updateSelectedScanAndPayPaymentMethod,
  };
}
