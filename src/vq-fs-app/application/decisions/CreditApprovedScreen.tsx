/*
 * Congratulates an approved credit applicant and shows the limit and the rates of the new card.
 * The application comes either from the route's parameters or, if they hold none, from a poll that
 * waits for the hard check to pass. Both ways end in the same state, and filling it swaps the
 * waiting part for the approval. Continuing passes the approved step with the application's own
 * sub-account type.
 */
import { useState } from 'react';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { Box } from '@/vq-design-system/src';
import { AccountType, cad } from '../../api/table/banking/accounts';
import type { Application } from '../../api/table/customer/applications';
import { CardFront } from '../../cards/components/CardFront';
import { DetailRow } from '../../components/content/DetailRow';
import { Outcome } from '../../components/content/Outcome';
import { Section } from '../../components/content/Section';
import { Footer } from '../../components/onboarding/Footer';
import { Header } from '../../components/onboarding/Header';
import { Screen } from '../../components/screen/Screen';
import { getCopy, getLanguage } from '../../copy/copy';
import { formatBalance, formatPercent } from '../../format/money';
import { useBackHandler } from '../../navigation/useBackHandler';
import { useFsParams } from '../../navigation/useFsNavigation';
import { KYCStepsCredit } from '../model/applicationEnums';
import { useStepFlow } from '../steps/useStepFlow';
import { verdictOfHardCheck } from './statusRouting';
import { useCreditVerdict } from './useCreditVerdict';
import { WaitingScreen } from './waiting/WaitingScreen';

/**
 * Waits for the credit bureau's check before the approval is shown. Only needed if the product has no step of its own
 * for that.
 */
function AwaitHardCheck({ onPassed }: { onPassed: (application: Application) => void }) {
  // The first read happens at once, so an applicant whose check has already completed hardly
  // waits. A refusal never reaches onPassed, because useCreditVerdict leaves for the denied screen
  // itself.
  useCreditVerdict(verdictOfHardCheck, onPassed, { checksAtOnce: true });
  return <WaitingScreen accountType={AccountType.credit} />;
}

function Approval({ application }: { application: Application }) {
  const { creditApprovedScreen: copy, productSelectionScreen, Global } = getCopy();
  // The limit is in cents and shown without them, so 75_000 reads $750. An undefined limit drops
  // its row, but a limit of 0 would still be shown.
  const { subAccountType, creditLimitCents, annualInterestRate, annualCashAdvanceInterestRate } = application;
  const language = getLanguage();
  const { passStep } = useStepFlow();
  const [moveOn, isBusy] = useBusyAction(() =>
    passStep(KYCStepsCredit.approved, { accountType: AccountType.credit, subAccountType }),
  );
  useBackHandler();

  // Compares with undefined rather than testing for truth, so a rate of 0 still gets its row. A
  // missing rate yields false, which React renders as nothing.
  const rateRow = (label: string, rate?: number) =>
    rate !== undefined && <DetailRow label={label} value={formatPercent(rate, language)} />;
  const card = (
    <Box width={220}>
      <CardFront product="credit" />
    </Box>
  );
  return (
    <Screen
      header={<Header hideBackButton showChatbotButton accountType={AccountType.credit} />}
      footer={<Footer label={Global.Button.Continue} loading={isBusy} onPress={moveOn} />}
    >
      <Outcome picture={card} title={copy.title} message={copy.text}>
        <Section>
          {creditLimitCents !== undefined && (
            <DetailRow
              label={copy.creditLimit}
              value={formatBalance(cad(creditLimitCents), language, { showCents: false })}
            />
          )}
          {rateRow(productSelectionScreen.purchaseInterestTitle, annualInterestRate)}
          {rateRow(productSelectionScreen.cashAdvanceInterestTitle, annualCashAdvanceInterestRate)}
        </Section>
      </Outcome>
    </Screen>
  );
}

export function CreditApprovedScreen() {
  // The parameter only seeds the state on the first render. If it holds an application,
  // AwaitHardCheck is never mounted and nothing is polled.
  const [application, setApplication] = useState(useFsParams('CreditApproved').applicationInfo);
  return application ? <Approval application={application} /> : <AwaitHardCheck onPassed={setApplication} />;
}
