/*
 * Shares the result of useScanAndPay and the content texts with the components of the scan page
 * through one React context.
 */
import { createContext, useContext } from 'react';
import type { useScanAndPay } from './scan-and-pay/useScanAndPay';

/** The bodies are block content. */
export interface ScanAndPayContent {
  header?: string | null;
  activeStateBody?: unknown;
  inactiveStateBody?: unknown;
  noPaymentMethodStateBody?: unknown;
}

export type ScanAndPayValue = ReturnType<typeof useScanAndPay> & {
  scanAndPayContent: ScanAndPayContent;
  scanAndPayContentLoading: boolean;
};

/** Empty outside `ScanAndPayProvider`. */
export const ScanAndPayContext = createContext<Partial<ScanAndPayValue>>({});

/**
 * Each field may be undefined because of the Partial type. RewardsCode, for example, converts
 * isCodeUnknown with Boolean, so a missing value counts as false.
 */
export const useScanAndPayContext = () => useContext(ScanAndPayContext);
