/*
 * Shares the tracking ids of one delivery between the component that sets them and those that read
 * them.
 */
import { createContext, useContext } from 'react';
import noop from '@/core/utils/noop';
import type { TrackingIds } from '@/platform/services/courierTracking';

interface DeliveryConfirmationContextValue {
  /** Of the delivery that the guest is looking at. */
  bringgUuids?: TrackingIds;
  /**
   * Passing undefined clears the ids.
   */
  setBringgUuids: (ids: TrackingIds | undefined) => void;
}

/**
 * These defaults apply outside a provider, where readers find no ids.
 */
export const DeliveryConfirmationContext = createContext<DeliveryConfirmationContextValue>({
  bringgUuids: undefined,
  setBringgUuids: noop,
});

export const useDeliveryConfirmationContext = () => useContext(DeliveryConfirmationContext);
