/*
 * Shares the wizard's step state and actions with the components inside it; useWizard gives
 * undefined without a provider, so callers must handle that.
 */
import { createContext, useContext } from 'react';

export interface WizardContextValue {
  state: { totalSteps: number; currentStep: number; isFinalStep: boolean };
  actions: { incrementStep: () => void; setTotalSteps: (count: number) => void };
  selectors: Record<string, never>;
}

export const WizardContext = createContext<WizardContextValue | undefined>(undefined);

/** Nothing outside a wizard. */
export const useWizard = () => useContext(WizardContext);
