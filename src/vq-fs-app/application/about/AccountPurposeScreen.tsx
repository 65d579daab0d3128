/*
 * Asks what the account is for and moves on at the press of a tile, without a separate button. The
 * press opens the deposit application and saves the purpose side by side. The step is finished
 * only when both are accepted; otherwise the guest stays here and the failure handler is called.
 */
import { useState } from 'react';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { accepted } from '../../api/answers';
import { createDepositAccountApplication } from '../../api/customer/applications';
import { AccountType } from '../../api/table/banking/accounts';
import { LearnMoreLink } from '../../cards/learn-more/LearnMoreLink';
import { getCopy } from '../../copy/copy';
import { ChoiceTiles } from '../components/ChoiceTiles';
import { StepScreen } from '../components/StepScreen';
import { type AccountPurpose, KYCStepsDeposit } from '../model/applicationEnums';
import { patchKycApplication } from '../model/kycApi';
import { useFailureToast } from '../steps/useFailureToast';
import { useStepFlow } from '../steps/useStepFlow';

const ICONS = {
  EVERYDAY_SPENDING: 'Shopping',
  SENDING_MONEY: 'MoneyTransfer',
  RECEIVING_PAY: 'Wallet',
  SAVING: 'PiggyBank',
} as const;

/** The first answer opens the application. */
export function AccountPurposeScreen() {
  const { accountPurposeScreen: copy, applicationSteps } = getCopy();
  const { finishSteps } = useStepFlow();
  const onFailure = useFailureToast(applicationSteps.saveFailed);
  const [selected, setSelected] = useState<AccountPurpose>();

  const [choose, isBusy] = useBusyAction((accountPurpose: AccountPurpose) => {
    // Set before the requests, so the tile is marked while they run. It stays marked after a
    // failure, and another press sends both again.
    setSelected(accountPurpose);
    // The first failure ends the wait but doesn't stop the other request, so one of the two may
    // have been carried out when the failure is reported.
    return Promise.all([
      accepted(createDepositAccountApplication()),
      accepted(patchKycApplication({ accountPurpose })),
    ])
      .then(() => finishSteps([KYCStepsDeposit.accountPurpose], { accountType: AccountType.deposit }))
      .catch(onFailure);
  });

  return (
    <StepScreen accountType={AccountType.deposit} title={copy.title} text={copy.text}>
      <ChoiceTiles
        icons={ICONS}
        labels={copy.options}
        selected={selected}
        isBusy={isBusy}
        onChoose={choose}
      />
      <LearnMoreLink text={copy.whyWeAsk} title={copy.whyWeAsk} variant="cashAccountPurpose" />
    </StepScreen>
  );
}
