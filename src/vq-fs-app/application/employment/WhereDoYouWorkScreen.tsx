/*
 * Collects the details of a job or business and saves them in one patch with the employment
 * status. The outer screen gets the record from WithApplication and hands it to the form, which
 * takes it as the starting point of its local answers once, at mount. Each field merges its change
 * into those answers, and whether the form is complete is worked out from them on every render.
 */
import { useState } from 'react';
import { useBusyAction } from '@/core/utils/useBusyAction';
import type { KycAnswers } from '../../api/table/customer/kyc';
import { getCopy } from '../../copy/copy';
import { useFsParams } from '../../navigation/useFsNavigation';
import { Field, TextField } from '../components/Field';
import { StepScreen } from '../components/StepScreen';
import { WithApplication } from '../components/WithApplication';
import { EmploymentStatus, KYCSteps } from '../model/applicationEnums';
import { validateEmployerName } from '../model/fieldRules';
import { usePatchKycWorkflow } from '../steps/usePatchKycWorkflow';
import { JobTitleField } from './JobTitleField';
import { OccupationTypeField } from './OccupationTypeField';
import { TimeAtJobDropdown } from './TimeAtJobDropdown';

function WorkForm({ saved }: { saved: KycAnswers }) {
  const { accountType, subAccountType, edit, employmentStatus } = useFsParams('whereDoYouWork');
  const copy = getCopy().whereDoYouWorkScreen;
  const { patchKycProcess } = usePatchKycWorkflow(KYCSteps.employmentStatus);
  // Saved answers are reused only if the status is unchanged. Someone saved as EMPLOYED who now
  // picks SELF_EMPLOYED starts with an empty form, or the old employer would show up as the name
  // of the business.
  const [answers, setAnswers] = useState(saved.employmentStatus === employmentStatus ? saved : {});
  // Merges into the latest state rather than that of the render, so two changes in quick
  // succession both survive.
  const answer = (changes: KycAnswers) => setAnswers((held) => ({ ...held, ...changes }));

  const { employerName = '', occupationType, jobTitle, timeAtJob } = answers;
  const isOwnBoss = employmentStatus === EmploymentStatus.SELF_EMPLOYED;
  const employer = validateEmployerName(employerName);
  // A self-employed applicant may leave the name blank as far as validateEmployerName allows it.
  // For an employed one, a name made only of spaces counts as missing.
  const isComplete =
    employer.isValid && (isOwnBoss || employerName.trim()) && occupationType && jobTitle && timeAtJob;

  // The fields are picked by name because the answers may have started as the whole saved record.
  // A business name left blank is sent as an empty string.
  const [submit, isBusy] = useBusyAction(() => {
    const changes = {
      employmentStatus,
      employerName: employerName.trim(),
      occupationType,
      jobTitle,
      timeAtJob,
    };
    return patchKycProcess(edit, changes, accountType, subAccountType);
  });

  // Choosing a different occupation type clears the job title, which belongs to the old type,
  // while choosing the same one again keeps it. The title field appears once there is a type, and
  // its key mounts it anew for each type so that the titles are loaded again.
  return (
    <StepScreen
      accountType={accountType}
      title={copy.title}
      edit={edit}
      action={{
        disabled: !isComplete,
        loading: isBusy,
        onPress: submit,
      }}
    >
      <TextField
        label={isOwnBoss ? copy.businessName : copy.employerName}
        value={employerName}
        isInvalid={!employer.isValid}
        errorText={employer.validationError}
        onChangeText={(text) => answer({ employerName: text })}
      />
      <OccupationTypeField
        label={copy.occupationType}
        value={occupationType}
        onChange={(type) =>
          answer({ occupationType: type, ...(type !== occupationType && { jobTitle: undefined }) })
        }
      />
      {occupationType && (
        <JobTitleField
          key={occupationType}
          occupationType={occupationType}
          value={jobTitle}
          onChange={(title) => answer({ jobTitle: title })}
        />
      )}
      <Field label={copy.timeAtJobTypeLabel}>
        <TimeAtJobDropdown value={timeAtJob} onChange={(time) => answer({ timeAtJob: time })} />
      </Field>
    </StepScreen>
  );
}

export function WhereDoYouWorkScreen() {
  const { accountType } = useFsParams('whereDoYouWork');
  return (
    <WithApplication frame={{ accountType, title: getCopy().whereDoYouWorkScreen.title }}>
      {(record) => <WorkForm saved={record} />}
    </WithApplication>
  );
}
