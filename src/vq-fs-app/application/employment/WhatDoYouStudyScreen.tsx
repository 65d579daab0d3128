/*
 * Asks a student for the field of study and saves it in one patch together with the status
 * STUDENT. The status screen saves nothing for students, so leaving here without saving keeps the
 * record as it was. The choice lives in local state and starts empty, even when editing.
 */
import { useState } from 'react';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { getCopy } from '../../copy/copy';
import { useFsParams } from '../../navigation/useFsNavigation';
import { StepScreen } from '../components/StepScreen';
import { EmploymentStatus, KYCSteps } from '../model/applicationEnums';
import { usePatchKycWorkflow } from '../steps/usePatchKycWorkflow';
import { OccupationTypeField } from './OccupationTypeField';

export function WhatDoYouStudyScreen() {
  const { accountType, subAccountType, edit } = useFsParams('whatDoYouStudy');
  const copy = getCopy().whatDoYouStudyScreen;
  const { patchKycProcess } = usePatchKycWorkflow(KYCSteps.employmentStatus);
  const [occupationType, setOccupationType] = useState<string>();

  // The button stays disabled until a type is chosen, so occupationType is set by the time this
  // runs.
  const [submit, isBusy] = useBusyAction(() =>
    patchKycProcess(
      edit,
      { employmentStatus: EmploymentStatus.STUDENT, occupationType },
      accountType,
      subAccountType,
    ),
  );

  return (
    <StepScreen
      accountType={accountType}
      title={copy.title}
      text={copy.text}
      edit={edit}
      action={{
        disabled: !occupationType,
        loading: isBusy,
        onPress: submit,
      }}
    >
      <OccupationTypeField label={copy.fieldOfStudy} value={occupationType} onChange={setOccupationType} />
    </StepScreen>
  );
}
