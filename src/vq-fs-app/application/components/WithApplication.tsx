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

/** Shows a step's frame until the answers given so far are there, so that its form can start from them. */
export function WithApplication({ frame, children }: WithApplicationProps) {
  const { data, hasFailed, reload } = useRecord(getKYCApplication);
  if (data) return children(data);
  return (
    <StepScreen {...frame}>{hasFailed ? <FailedState onRetry={reload} /> : <FormPlaceholder />}</StepScreen>
  );
}
