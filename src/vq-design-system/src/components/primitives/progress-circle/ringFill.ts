/** How much of the ring is drawn before the first step is done, in percent. */
export const PRE_FILL = 5;
const LAST_BUT_ONE = 85;

/** The part of the ring, in percent, that stands for a number of finished steps. */
export function getRingFill(steps: number | undefined, currentStep: number) {
  if (steps !== undefined && steps < 1) throw new Error('steps needs to be > 0');
  if (currentStep < 0) throw new Error('currentStep needs to be > 0');
  if (steps !== undefined && currentStep > steps) throw new Error('currentStep needs to be <= steps');
  if (currentStep === 0) return PRE_FILL;
  if (steps === undefined || currentStep === steps) return 100;
  return ((LAST_BUT_ONE - PRE_FILL) / (steps - 1)) * currentStep + PRE_FILL;
}
