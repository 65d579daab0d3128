/*
 * Runs the sign-up step in which the guest accepts the agreements and the consent is sent. It
 * needs the guest's profile and the deposit flag, and shows placeholder rows until both are there.
 * The ticks are kept here, passed down to the accordion group and replaced by the lists that it
 * sends back. Once the consent is saved, the guest returns to an open application or the sign-in
 * flow carries on.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted } from '../../api/answers';
import { postConsent } from '../../api/customer/consent';
import { FailedState } from '../../components/content/FailedState';
import { Intro } from '../../components/content/Intro';
import { ListPlaceholder } from '../../components/content/placeholders';
import { useToast } from '../../components/controls/useToast';
import { getTestID } from '../../components/getTestID';
import { getCopy, getLanguage } from '../../copy/copy';
import { useDepositAgreementsFlag } from '../../flags/flagHooks';
import { useBackHandler } from '../../navigation/useBackHandler';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { AuthFlowEmitterEvent, emitAuthFlow } from '../../session/authEmitter';
import { SignUpStep } from '../components/SignUpStep';
import { SignUpStepIndex } from '../components/SignUpStepIndex';
import {
  areAllAccepted,
  getAgreementNames,
  getInitialStatus,
  type ListDataStatus,
} from '../model/agreements';
import { getAppUser } from '../model/appUser';
import { useSignUp } from '../useSignUp';
import { AgreementAccordionGroup } from './AgreementAccordionGroup';

export function SignUpStepAgreementsScreen() {
  const copy = getCopy().signUpStepAgreements;
  const navigation = useFsNavigation();
  const toast = useToast();
  const { dropOff } = useSignUp();
  useBackHandler();

  // Not cached, because the answer about Quebec may just have changed, and it decides which texts are shown.
  const appUser = useQuery({ queryKey: ['AppUser'], queryFn: getAppUser, gcTime: 0 });
  // Undefined means that the flag is not known yet, which is different from false, the credit
  // list.
  const isDepositList = useDepositAgreementsFlag();
  // While the flag is unknown, the credit names are used, but only to count the placeholder rows.
  const names = getAgreementNames(isDepositList ?? false);
  // The flag may come late. The ticks belong to the list that was shown then, so another list starts without any.
  const [ticked, setTicked] = useState<{ isDepositList?: boolean; status: ListDataStatus[] }>();
  // Ticks made while `isDepositList` was false are ignored once it is true, and the new list
  // starts from its initial statuses.
  const status =
    ticked && ticked.isDepositList === isDepositList ? ticked.status : getInitialStatus(names.length);

  const goOn = async () => {
    const { routes } = navigation.getState();
    // With the routes Home, AddressMismatch, Agreements the place is 1, so 3 - 1 = 2 screens are
    // popped and Home is on top. At 0 there is no screen beneath to return to, and -1 means that
    // the route is absent, so both send the event instead.
    const mismatchAt = routes.findIndex(({ name }) => name === 'AddressMismatch');
    // If an account application has asked about the province, the guest returns to its address step.
    if (mismatchAt > 0) navigation.pop(routes.length - mismatchAt);
    else await emitAuthFlow(AuthFlowEmitterEvent.FromSignInSuccess);
  };

  // Grants every agreement in the list by name in one request. Both handlers go to the same
  // `then`, so an error inside `goOn` is not reported as an unsaved consent. After a failed
  // request the ticks remain and the guest can submit again.
  const [consent, isBusy] = useBusyAction(() =>
    accepted(
      postConsent({ consents: names.map((name) => ({ name, type: 'EXPLICIT', action: 'GRANT' })) }),
    ).then(goOn, (error) => {
      logFsFailure('The consent was not saved')(error);
      toast.caution({ message: copy.notSaved });
    }),
  );

  const renderAgreements = () => {
    // During a retry the placeholder is shown again instead of the failure.
    if (appUser.isError && !appUser.isFetching && !appUser.data)
      return <FailedState onRetry={() => appUser.refetch()} />;
    if (!appUser.data || isDepositList === undefined) return <ListPlaceholder rows={names.length} />;
    // The key mounts the group anew when the list changes, so its first row is open again.
    return (
      <AgreementAccordionGroup
        key={`${isDepositList}`}
        status={status}
        setStatus={(changed) => setTicked({ isDepositList, status: changed })}
        termsAndPrivacyLanguage={getLanguage()}
        isQuebecUserSelected={appUser.data.isQuebecUserSelected === true}
        isDepositAgreementScreen={isDepositList}
      />
    );
  };

  return (
    <SignUpStep
      testID={getTestID('signup-step-agreements')}
      title={copy.title}
      footerButtonText={copy.submit}
      disableFooterButton={!areAllAccepted(status)}
      isLoading={isBusy}
      onFooterButtonPress={() => consent()}
      onPressClose={() => dropOff()}
    >
      <SignUpStepIndex />
      <Intro title={copy.heading}>{copy.description}</Intro>
      {renderAgreements()}
    </SignUpStep>
  );
}
