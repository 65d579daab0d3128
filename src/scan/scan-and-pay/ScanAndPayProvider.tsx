/*
 * Joins the scan and pay state from one hook with the texts from another, and gives both to the
 * children through one context.
 */
import type { PropsWithChildren } from 'react';
import { ScanAndPayContext } from '../scanAndPayContext';
import { useFeatureScanAndPay } from './useFeatureScanAndPay';
import { useScanAndPay } from './useScanAndPay';

export function ScanAndPayProvider({ children }: PropsWithChildren) {
  const { scanAndPayContent: content, loading } = useFeatureScanAndPay();
  // The texts come after the spread, so they win over equal keys. Until the content arrives,
  // scanAndPayContent is an object whose fields are undefined.
  const value = {
    ...useScanAndPay(),
    scanAndPayContentLoading: loading,
    scanAndPayContent: {
      header: content?.header?.locale,
      activeStateBody: content?.activeStateText?.locale,
      inactiveStateBody: content?.inactiveStateText?.locale,
      noPaymentMethodStateBody: content?.addNewPaymentMethodStateText?.locale,
    },
  };
  return <ScanAndPayContext value={value}>{children}</ScanAndPayContext>;
}
