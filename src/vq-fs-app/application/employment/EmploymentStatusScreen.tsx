/*
 * Asks for the employment status and lets the tapped tile decide where the flow goes next. An
 * employed or self-employed applicant moves on to the work form and a student to the field of
 * study, and in both cases nothing is saved here, as the next screen saves the status along with
 * its details. The other statuses need no details, so they are patched to the record at once.
 * After that the step is finished, or, when editing, the screen stays open until its button leads
 * back to the confirmation.
 */
import { useState } from 'react';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { EventAnalyticsTagNames } from '../../analytics/eventAnalyticsTagNames';
import { useLogger } from '../../analytics/useLogger';
import { accepted } from '../../api/answers';
import { SubAccountType } from '../../api/table/banking/accounts';
import { getCopy } from '../../copy/copy';
import { useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { ChoiceTiles } from '../components/ChoiceTiles';
import { StepScreen } from '../components/StepScreen';
import { EmploymentStatus, isEmployed, KYCSteps } from '../model/applicationEnums';
import { getKYCApplication, patchKycApplication } from '../model/kycApi';
import { useFailureToast } from '../steps/useFailureToast';
import { useRecord } from '../steps/useRecord';
import { useStepFlow } from '../steps/useStepFlow';

const ICONS = {
  EMPLOYED: 'Store',
  SELF_EMPLOYED: 'Laptop',
  UNEMPLOYED: 'Search',
  STUDENT: 'Education',
  RETIRED: 'HomeGarden',
} as const;

/** How the tag of each event ends. */
const TAG_ENDS = {
  SELECTED: 'Selected',
  EMPLOYED: 'Employed',
  SELF_EMPLOYED: 'SelfEmployed',
  UNEMPLOYED: 'Unemployed',
  STUDENT: 'Student',
  RETIRED: 'Retired',
} as const;

export function EmploymentStatusScreen() {
  const { accountType, subAccountType, edit } = useFsParams('employmentStatus');
  const { employmentStatusScreen: copy, applicationSteps } = getCopy();
  const navigation = useFsNavigation();
  const { loggerEvent } = useLogger();
  const { finishSteps, returnToConfirmation } = useStepFlow();
  const onFailure = useFailureToast(applicationSteps.saveFailed);
  const [chosen, setSelected] = useState<EmploymentStatus>();
  const { data: saved } = useRecord(getKYCApplication);
  // A tile tapped in this visit wins over the saved status. The saved one shows only when editing,
  // so a first pass starts with no tile selected even if the record already holds a status.
  const selected = chosen ?? (edit ? saved?.employmentStatus : undefined);
  const product = { accountType, subAccountType };

  function logAnalytics(status: EmploymentStatus) {
    const isSecured = subAccountType === SubAccountType.Secured;
    // Each tap logs two events. For UNEMPLOYED on a secured account the tags end up as
    // SecuredCreditEmploymentStatusSelected and SecuredCreditEmploymentStatusUnemployed.
    for (const action of ['SELECTED', status] as const) {
      const tag = `${isSecured ? 'SecuredCredit' : 'Credit'}EmploymentStatus${TAG_ENDS[action]}` as const;
      loggerEvent('element_clicked', {
        legacyEventTagName: EventAnalyticsTagNames[tag],
        element_name: isSecured ? 'securedcredit_employmentstatus' : 'employment_status',
        element: 'dropdown',
        element_action: action.toLowerCase(),
      });
    }
  }

  async function onUnemployedRetiredStatusPress(employmentStatus: EmploymentStatus) {
    await accepted(patchKycApplication({ employmentStatus }));
    // When editing, the tile stays selected and the step isn't recorded again.
    if (edit) return;
    await finishSteps([KYCSteps.employmentStatus], product);
    // Cleared only after the step is finished, so that the tile stays lit while saving and is no
    // longer chosen if the applicant comes back.
    setSelected(undefined);
  }

  const [choose, isBusy] = useBusyAction(async (employmentStatus: EmploymentStatus) => {
    setSelected(employmentStatus);
    logAnalytics(employmentStatus);
    if (isEmployed(employmentStatus))
      return navigation.navigate('whereDoYouWork', { ...product, edit, employmentStatus });
    if (employmentStatus === EmploymentStatus.STUDENT)
      return navigation.navigate('whatDoYouStudy', { ...product, edit });
    // A failed save takes the choice back. When editing, the selection then falls back to the
    // saved status.
    return onUnemployedRetiredStatusPress(employmentStatus).catch((error: unknown) => {
      setSelected(undefined);
      onFailure(error);
    });
  });

  const done = {
    label: copy.backToConfirmation,
    loading: isBusy,
    onPress: () => returnToConfirmation(product),
  };
  return (
    <StepScreen accountType={accountType} title={copy.title} action={edit ? done : undefined}>
      <ChoiceTiles
        icons={ICONS}
        labels={copy.options}
        selected={selected}
        isBusy={isBusy}
        onChoose={choose}
      />
    </StepScreen>
  );
}
