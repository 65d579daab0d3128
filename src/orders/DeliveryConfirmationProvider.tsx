import { type PropsWithChildren, useState } from 'react';
import type { TrackingIds } from '@/platform/services/courierTracking';
import { DeliveryConfirmationContext } from './deliveryConfirmationContext';

/** Carries a delivery's tracking ids from the panel, which reads them, to the map. */
export function DeliveryConfirmationProvider({ children }: PropsWithChildren) {
  const [bringgUuids, setBringgUuids] = useState<TrackingIds>();
  return (
    <DeliveryConfirmationContext value={{ bringgUuids, setBringgUuids }}>
      {children}
    </DeliveryConfirmationContext>
  );
}
