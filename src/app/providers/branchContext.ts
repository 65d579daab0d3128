/*
 * Shares the link service's functions through context; both are optional, as the default value has
 * neither.
 */
import { createContext, useContext } from 'react';

interface BranchContextValue {
  logBranchEvent?: (...details: unknown[]) => void;
  initBranch?: (...details: unknown[]) => void;
}

/** The link service. */
export const BranchContext = createContext<BranchContextValue>({});
export const useBranchContext = () => useContext(BranchContext);
