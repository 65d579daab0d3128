/*
 * Shows the first step of a redemption: the point balance, links to the help and the terms, and
 * one button. The balance comes from moduleData, while the eligibility is loaded here for the
 * credit account. The button follows that load: it is disabled while loading, repeats the load
 * when there is no answer, and otherwise passes the answer to onContinue. A disabled reason in the
 * answer is explained in a note and blocks the button.
 */
import type { ModuleData } from '@/core/mini-apps/moduleData';
import { HStack, Text, VStack } from '@/vq-design-system/src';
import { useCreditAccount } from '../../accounts/accountSelectors';
import { accepted } from '../../api/answers';
import { GetStatementCredits } from '../../api/banking/statementCredits';
import type { StatementCreditEligibility } from '../../api/table/banking/statementCredits';
import { useLoaded } from '../../api/useLoaded';
import { CTAButton } from '../../components/controls/CTAButton';
import { getCopy, getLanguage, interpolate } from '../../copy/copy';
import { setDateFnsLocale, setTransactionDate } from '../../format/dates';
import { LinkRow } from '../components/LinkRow';
import { NoteBox } from '../components/NoteBox';
import { formatPoints } from '../model/amountTexts';
import { StepBody } from './StepBody';
import { useStatementCreditLinkPress } from './useStatementCreditLinkPress';

interface StatementCreditsBodyProps {
  moduleData: ModuleData;
  /**
   * Receives the loaded answer, so that the later steps can use it without loading it again.
   */
  onContinue: (eligibility: StatementCreditEligibility) => void;
}

export function StatementCreditsBody({ moduleData, onContinue }: StatementCreditsBodyProps) {
  const copy = getCopy().statementCredits;
  const accountId = useCreditAccount()?.id ?? '';
  const { onPressHowDoesItWork, onPressTermsConditions } = useStatementCreditLinkPress();
  const {
    value: eligibility,
    isLoading,
    hasFailed,
    reload,
  } = useLoaded(accountId, () => accepted(GetStatementCredits(accountId, { currencyCode: 'CAD' })));
  // Undefined when there is no answer. A failed first load therefore doesn't disable the button,
  // which has to stay pressable for the retry.
  const reason = eligibility?.disabledReason;
  // Only the note about a disabled reason uses this date. In English, an availableAt of
  // '2024-03-17' reads 'Mar 17, 2024' there.
  const date = setTransactionDate(eligibility?.availableAt ?? '', setDateFnsLocale(getLanguage()));

  return (
    <StepBody>
      <VStack alignItems="center" space="1">
        <Text color="secondary_1">{copy.availablePoints}</Text>
        <Text variant="display">{formatPoints(moduleData.loyaltyPoints?.currentPointsCount)}</Text>
        <Text textAlign="center" mt="2">
          {copy.explanation}
        </Text>
      </VStack>
      {hasFailed && <NoteBox>{copy.eligibilityFailed}</NoteBox>}
      {reason && <NoteBox>{interpolate(copy.disabledReasons[reason], { date })}</NoteBox>}
      <HStack flexWrap="wrap" justifyContent="space-evenly" columnGap="4">
        <LinkRow onPress={onPressHowDoesItWork}>{copy.howDoesItWork}</LinkRow>
        <LinkRow onPress={onPressTermsConditions}>{copy.statementCreditOfferTerms}</LinkRow>
      </HStack>
      <CTAButton
        label={hasFailed ? copy.tryAgain : copy.redeemAsStatementCredit}
        isLoading={isLoading}
        isDisabled={isLoading || reason !== undefined}
        onPress={eligibility ? () => onContinue(eligibility) : reload}
      />
    </StepBody>
  );
}
