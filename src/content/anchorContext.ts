import { createContext, useContext } from 'react';
import type { View } from 'react-native';

/** The places of a page that links can scroll to. */
export interface AnchorContextValue {
  registerTarget: (name: string, element: View | null) => void;
  scrollToTarget: (name: string, animated?: boolean) => void;
  /** Turns an anchor's title into the name under which it is registered. */
  formatLocaleAnchorName: (name: string) => string;
}

export const AnchorContext = createContext<AnchorContextValue | undefined>(undefined);

/** Undefined on pages without anchors. */
export const useAnchorContext = () => useContext(AnchorContext);
