/*
 * Shows the chosen amount for confirmation and sends the redemption through sendOnce. The result
 * splits three ways: success refreshes the balances, closes the sheet and shows a toast; a
 * definite failure closes the sheet with a caution; an unknown outcome keeps this step open under
 * a warning, so that the same redemption can be repeated.
 */
import { useState } from 'react';
import type { ModuleData } from '@/core/mini-apps/moduleData';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { Text, VStack } from '@/vq-design-system/src';
import { useCreditAccount } from '../../accounts/accountSelectors';
import { useReadAccounts } from '../../accounts/useReadAccounts';
import { logFsFailure } from '../../analytics/logFsFailure';
import { RedeemStatementCredits } from '../../api/banking/statementCredits';
import { OutcomeUnknownError } from '../../api/sendOnce';
import { AccountType, type MonetaryValue } from '../../api/table/banking/accounts';
import type { StatementCreditEligibility } from '../../api/table/banking/statementCredits';
import { useSendOnce } from '../../api/useSendOnce';
import { CTAButton } from '../../components/controls/CTAButton';
import { TextLink } from '../../components/controls/TextLink';
import { useToast } from '../../components/controls/useToast';
import { useModuleData } from '../../contexts/moduleDataContext';
import { getCopy, getLanguage, interpolate } from '../../copy/copy';
import { formatBalance } from '../../format/money';
import { WarningBanner } from '../../funding/components/WarningBanner';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { useSheet, useSheetHold } from '../../sheets/sheetContext';
import { DetailItem } from '../components/DetailItem';
import { NoteBox } from '../components/NoteBox';
import { formatPoints } from '../model/amountTexts';
import { StepBody } from './StepBody';
import { useStatementCreditLinkPress } from './useStatementCreditLinkPress';

interface StatementCreditsReviewProps {
  /**
   * Without it the line with the points left is dropped. With 1240 points and a coupon of 500,
   * that line shows 740; it doesn't go below zero.
   */
  loyaltyPoints: ModuleData['loyaltyPoints'];
  redeemAmount: MonetaryValue;
  redeemPoints: number;
  /**
   * Used here only for its disabledReason. When it is absent, the confirm button stays enabled.
   */
  statementCreditEligibility?: StatementCreditEligibility;
}

export function StatementCreditsReview({
  loyaltyPoints,
  redeemAmount,
  redeemPoints,
  statementCreditEligibility,
}: StatementCreditsReviewProps) {
  const copy = getCopy().statementCredits;
  const accountId = useCreditAccount()?.id ?? '';
  const { refreshLoyaltyPoints } = useModuleData();
  const { closeSheet, setSheetProps } = useSheet();
  const { onPressTermsConditions } = useStatementCreditLinkPress();
  const navigation = useFsNavigation();
  const toast = useToast();
  const sendOnce = useSendOnce();
  const { refreshAccount } = useReadAccounts();
  const amount = formatBalance(redeemAmount, getLanguage());
  const [isInDoubt, setIsInDoubt] = useState(false);
  // The same object goes to sendOnce and into the request, so a repeat from this step carries the
  // same amount and points.
  const redemption = { value: redeemAmount, rewardPointsToBeDeducted: redeemPoints };

  const [redeem, isRedeeming] = useBusyAction(() => {
    let notice: { message: string; duration?: number } = { message: interpolate(copy.redeemed, { amount }) };
    // Given to sendOnce as a callback. If it is called, the success toast also says that the
    // redemption was counted once, and the longer text gets a longer duration. It must run before
    // the success handler reads notice.
    const noteRepeat = () => {
      notice = { message: `${notice.message} ${copy.countedOnce}`, duration: 8000 };
    };
    // The host may offer no way to refresh the points. The optional call then gives undefined,
    // which Promise.all treats as already done.
    const readBalances = () =>
      Promise.all([refreshAccount(AccountType.credit, accountId), refreshLoyaltyPoints?.()]);
    // The request id comes from sendOnce and isn't made here, so the sender decides which id a
    // repeat carries.
    const send = (requestId: string) => RedeemStatementCredits(accountId, redemption, requestId);
    // Both handlers are given to one then call, so an error thrown after a successful redemption
    // doesn't reach the failure handler and isn't shown as a failed one.
    return sendOnce(redemption, send, noteRepeat).then(
      async () => {
        // The sheet closes only after both refreshes are done, so the new balances have been asked
        // for and answered before the success toast appears.
        await readBalances();
        closeSheet();
        toast.success(notice);
      },
      (error: unknown) => {
        logFsFailure('The points were not redeemed')(error);
        const isUnknown = error instanceof OutcomeUnknownError;
        // Set on every failure, so a definite refusal that follows an unknown outcome also takes
        // the warning away.
        setIsInDoubt(isUnknown);
        if (isUnknown) {
          readBalances();
          // The way back leads to another amount, which would be a second redemption.
          setSheetProps({ headerProps: { title: copy.reviewStatementCredit, closeOnX: true } });
        } else closeSheet();
        // In the unknown case the banner in this step already tells the guest. The toast is added
        // only when another screen has the focus, where the banner could be missed.
        if (!isUnknown) toast.caution({ message: copy.redeemFailed });
        else if (!navigation.isFocused()) toast.caution({ message: copy.redeemUnknown, duration: 8000 });
      },
    );
  });

  // The hold follows the busy state, so it lasts for the redemption and ends with it.
  useSheetHold(isRedeeming);

  return (
    <StepBody>
      {isInDoubt && <WarningBanner type="error">{copy.redeemUnknown}</WarningBanner>}
      <Text variant="display" textAlign="center">
        {amount}
      </Text>
      <VStack space="2">
        <DetailItem description={copy.to} value={copy.kelmsCreditCard} />
        <DetailItem description={copy.pointsToRedeem} value={formatPoints(redeemPoints)} />
        {loyaltyPoints && (
          <DetailItem
            description={copy.pointsLeft}
            value={formatPoints(Math.max(loyaltyPoints.currentPointsCount - redeemPoints, 0))}
          />
        )}
      </VStack>
      <NoteBox>
        {copy.finalNote}{' '}
        <TextLink variant="linkS" onPress={onPressTermsConditions}>
          {copy.statementCreditOfferTerms}
        </TextLink>
      </NoteBox>
      <CTAButton
        label={interpolate(copy.confirm, { amount })}
        isDisabled={statementCreditEligibility?.disabledReason !== undefined}
        isLoading={isRedeeming}
        onPress={() => redeem()}
      />
    </StepBody>
  );
}
