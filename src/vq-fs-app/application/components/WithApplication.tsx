/*
 * Fetches the saved application and passes it to a render function, so a form can take its
 * starting values from it on its first render. Until then the step's frame shows a placeholder, or
 * a retry panel after a failure.
 */
import type { ReactNode } from 'react';
import type { KycApplication } from '../../api/table/customer/kyc';
import { FailedState } from '../../components/content/FailedState';
import { getKYCApplication } from '../model/kycApi';
import { useRecord } from '../steps/useRecord';
import { FormPlaceholder } from './FormPlaceholder';
import { StepScreen, type StepScreenProps } from './StepScreen';

interface WithApplicationProps {
  frame: StepScreenProps;
  children: (record: KycApplication) => ReactNode;
}

/** Loads the applicant's earlier answers before it renders the step's form. */
export function WithApplication({ frame, children }: WithApplicationProps) {
  const { data, hasFailed, reload } = useRecord(getKYCApplication);
  // The children replace the frame too, so they must draw their own.
  if (data) return children(data);
  return (
    <StepScreen {...frame}>{hasFailed ? <FailedState onRetry={reload} /> : <FormPlaceholder />}</StepScreen>
  );
}
