import { createContext, useContext } from 'react';
import type { ContentCard } from '@/platform/services/marketingService';

export interface MarketingContextValue {
  initBraze: () => void;
  getCachedContentCards: () => Promise<ContentCard[]>;
  /** Makes the guest the service's current user; null when nobody is signed in. */
  setUserId: (id: string | null) => Promise<void>;
  toggleContentCards: (open?: boolean) => void;
}

/** Outside its provider the record is empty. */
export const BrazeContext = createContext<Partial<MarketingContextValue>>({});

export const useBrazeContext = () => useContext(BrazeContext);
