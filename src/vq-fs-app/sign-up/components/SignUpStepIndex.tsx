/*
 * Shows how far the guest has come in the sign-up.
 */
import { StepIndex } from '../../components/screen/StepIndex';
import { useTotalSignUpSteps } from '../useSignUp';

/** Without an index, the last step. */
export function SignUpStepIndex({ index }: { index?: number }) {
  const steps = useTotalSignUpSteps();
  // The index is capped at the total: of five steps, 7 shows as 5.
  return <StepIndex index={Math.min(index ?? steps, steps)} steps={steps} />;
}
