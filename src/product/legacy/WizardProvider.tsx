/*
 * Holds the current step and the step count in one state, so that each change can keep the step
 * within the count.
 */
import { type PropsWithChildren, useMemo, useState } from 'react';
import { WizardContext } from './wizardContext';

/** Counts the steps of one open wizard. They only go forward. */
export function WizardProvider({ children }: PropsWithChildren) {
  const [{ currentStep, totalSteps }, setSteps] = useState({ currentStep: 0, totalSteps: 0 });
  const actions = useMemo(
    () => ({
      // Stops at the count: with 2, the step goes 0, 1, 2 and stays.
      incrementStep: () =>
        setSteps((steps) => ({ ...steps, currentStep: Math.min(steps.currentStep + 1, steps.totalSteps) })),
      // A smaller count pulls the step back: step 3 with a count of 1 becomes 1.
      setTotalSteps: (count: number) =>
        setSteps((steps) => ({ totalSteps: count, currentStep: Math.min(steps.currentStep, count) })),
    }),
    [],
  );
  const state = { totalSteps, currentStep, isFinalStep: currentStep === totalSteps };
  return <WizardContext value={{ state, actions, selectors: {} }}>{children}</WizardContext>;
}
