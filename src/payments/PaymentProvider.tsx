/*
 * Combines the result of `usePayment`, the stored payment details, the encryption result and the
 * opener of the transfer dialog into one context value for everything below it. The details are
 * held twice, in state for rendering and in web storage for the next mount, and
 * `storePaymentDetails` writes both. Both dialogs are rendered beside the children and inside the
 * context, so the transfer dialog can read it.
 */
import { type FunctionComponent, type PropsWithChildren, Suspense, useState } from 'react';
import { useSignOutTask } from '@/core/storage/useSignOutTask';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { useAuthContext } from '@/identity/authContext';
import { useDialogModal } from '@/ui/dialogs/useDialogModal';
import { useErrorModal } from '@/ui/errors/useErrorModal';
import type { OrbitalEncryptionResult } from './model/cards/safetech';
import type { PaymentDetails } from './model/paymentDetails';
import { PaymentContext } from './paymentContext';
import { usePayment } from './providers/usePayment';

interface PaymentProviderProps extends PropsWithChildren {
  /** Passed in to avoid an import cycle, because the dialog reads this context. */
  TransferBalanceDialog?: FunctionComponent<{ onDismiss: () => void }>;
}

/** Stands inside the auth provider, and outside the order's. */
export function PaymentProvider({ TransferBalanceDialog, children }: PaymentProviderProps) {
  const { user, isAuthenticated, loading, refreshCurrentUser, updateUserInfo } = useAuthContext();
  const [ErrorDialog, openErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Payment Error',
  });
  const [TransferDialog, openTransferBalanceDialog] = useDialogModal({ Component: TransferBalanceDialog });
  // `isUserMissing` holds just when a guest is signed in, no record has arrived and nothing is
  // loading. While `loading` is true it stays false, so a slow read isn't taken for a failed one.
  const payment = usePayment({
    user,
    isUserMissing: isAuthenticated && !user && !loading,
    refreshCurrentUser,
    updateUserInfo,
    openErrorDialog,
  });
  const [orbitalEncryptionResult, setOrbitalEncryptionResult] = useState<OrbitalEncryptionResult>();

  // The storage mirror keeps this key in the protected store, and removes it at a sign-out.
  const [paymentDetails, setPaymentDetails] = useState(
    () => WebLocalStorage.getItem<PaymentDetails>(StorageKeys.PAYMENT) ?? {},
  );
  const storePaymentDetails = (details: PaymentDetails) => {
    setPaymentDetails(details);
    WebLocalStorage.setItem(StorageKeys.PAYMENT, details);
  };
  // Without this the last guest's details and encryption result would stay in memory for as long
  // as the provider remains mounted.
  useSignOutTask(() => {
    setPaymentDetails({});
    setOrbitalEncryptionResult(undefined);
  });

  return (
    <PaymentContext.Provider
      value={{
        ...payment,
        paymentDetails,
        storePaymentDetails,
        // Goes through `storePaymentDetails`, so the stored copy is overwritten together with the
        // state.
        clearPaymentDetails: () => storePaymentDetails({}),
        openTransferBalanceDialog,
        orbitalEncryptionResult,
        setOrbitalEncryptionResult,
      }}
    >
      {children}
      <Suspense>
        <TransferDialog />
      </Suspense>
      <ErrorDialog />
    </PaymentContext.Provider>
  );
}
