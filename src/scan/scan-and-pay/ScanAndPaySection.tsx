/*
 * Connects the scan and pay view to the payment methods, the context's state and its update
 * functions. The flag decides whether the section is mounted at all; VQScanAndPay then chooses
 * between a failure message and one of three views. Changes go through the context, and a failed
 * one is told by a toast.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { MethodsFailure } from '@/payments/components/MethodsFailure';
import { useAddPaymentMethodSheet } from '@/payments/components/method-select/useAddPaymentMethodSheet';
import { usePaymentContext } from '@/payments/paymentContext';
import { useToast } from '@/ui/toasts/toastContext';
import { Box } from '@/universal-components';
import { ContentBlock, FullLineSeparator } from '../components/scanLayout';
import { getDefaultPaymentMethodId } from '../model/scanAndPayMethods';
import { useScanAndPayContext } from '../scanAndPayContext';
import { useLogScanClick } from '../useLogScanClick';
import { ScanAndPayViews, VQScanAndPayView } from './VQScanAndPayView';

export function VQScanAndPay() {
  const { formatMessage } = useIntl();
  const { toast } = useToast();
  const logClick = useLogScanClick();
  const openAddSheet = useAddPaymentMethodSheet();
  const { paymentMethods, hasGetPaymentMethodsError, getPaymentMethods } = usePaymentContext();
  // The defaults cover a context whose values are not set; everything without a default is read
  // from state.
  const {
    selectedPaymentMethod,
    nonSelectedPaymentMethods = [],
    scanAndPayContent = {},
    scanAndPayEnabledForUser: isOn = false,
    userHasValidScanAndPayPaymentMethodOption: hasMethod,
    ...state
  } = useScanAndPayContext();
  /** The switch's position while the request is running. */
  const [wish, setWish] = useState(isOn);
  // The failure is shown only when no valid method is known, so a failed reload doesn't hide
  // methods already at hand. It must stay below the hooks, which have to run on every render.
  if (hasGetPaymentMethodsError && !hasMethod) return <MethodsFailure onRetry={getPaymentMethods} />;

  const tellFailure = () => toast.issueError(formatMessage({ id: 'scanAndPayChangeFailed' }));
  // The wish is set before the request, so that the switch moves at once. Turning on sends the
  // chosen method if it is still valid, or else the default one; turning off sends an empty id.
  // The click is logged without waiting for the result.
  const toggle = (on: boolean) => {
    setWish(on);
    // Keeps the last method if it still exists.
    const methodId =
      getDefaultPaymentMethodId(selectedPaymentMethod ? [selectedPaymentMethod] : []) ||
      getDefaultPaymentMethodId(paymentMethods);
    state.updateScanAndPayStatus?.(on, on ? methodId : '').catch(tellFailure);
    logClick({
      element: 'toggle',
      element_name: 'scan_and_pay',
      element_action: on ? 'turn_on' : 'turn_off',
    });
  };

  // Without a valid method the view is NO_PAYMENT_METHOD, but only while the feature is off.
  const byStatus = isOn ? ScanAndPayViews.ACTIVE : ScanAndPayViews.INACTIVE;
  // The switch follows the wish only while the status is updating. After that it shows the
  // context's value again, so a failed change moves it back.
  return (
    <VQScanAndPayView
      // If it is on, the switch is shown even without a method, so that it can be turned off.
      currentView={hasMethod || isOn ? byStatus : ScanAndPayViews.NO_PAYMENT_METHOD}
      isLoading={Boolean(
        state.loadingStatus || state.loadingSelectedPaymentMethod || state.scanAndPayContentLoading,
      )}
      isUpdating={Boolean(state.updatingSelectedPaymentMethod)}
      scanAndPayTextContent={scanAndPayContent}
      toggleChecked={state.updatingStatus ? wish : isOn}
      toggleScanAndPay={toggle}
      selectedPaymentMethod={selectedPaymentMethod}
      nonSelectedPaymentMethods={nonSelectedPaymentMethods}
      updateScanAndPayPaymentMethod={(id) =>
        state.updateSelectedScanAndPayPaymentMethod?.(id).catch(tellFailure)
      }
      openAddPaymentMethodModal={openAddSheet}
      addPaymentMethodButtonText={formatMessage({ id: 'addNewPaymentMethod' })}
    />
  );
}

/**
 * The flag is read here and not in VQScanAndPay, so that none of its hooks run while the flag is
 * off.
 */
export function ScanAndPaySection() {
  if (!useFlag(LaunchDarklyFlag.ENABLE_VQ_SCAN_AND_PAY)) return null;
  return (
    <ContentBlock>
      <FullLineSeparator />
      <Box width="full" py="$4">
        <VQScanAndPay />
      </Box>
    </ContentBlock>
  );
}
