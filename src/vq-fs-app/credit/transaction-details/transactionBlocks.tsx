/*
 * Building blocks for the transaction details screen: labelled facts, the points shown for a
 * transaction, and notes on rewards or a declined payment. `Fact` and `FactText` set the common
 * layout that the other blocks fill. What a transaction earns is decided by `getEarning`; the
 * blocks here only turn its result into text.
 */
import type { PropsWithChildren } from 'react';
import { Text, VStack } from '@/vq-design-system/src';
import type { SubAccountType } from '../../api/table/banking/accounts';
import type {
  CreditTransaction,
  DeclineReason,
  RewardsMerchantCategory,
} from '../../api/table/banking/creditTransactions';
import { Line } from '../../components/controls/Line';
import { getCopy, getLanguage, interpolate } from '../../copy/copy';
import { formatBalance, monetaryValueFromNumber } from '../../format/money';
import { NoteBox } from '../components/NoteBox';
import { formatPoints } from '../model/amountTexts';
import { getEarning } from '../model/rewardRules';
import { getCategoryText, transactionDeclineReasonText } from '../model/transactionTexts';
import { RewardCategoryImageComponent } from '../transactions/categoryIcons';
import { TransactionPointsComponent } from '../transactions/TransactionAmountComponent';

interface RewardDetailsProps {
  roundingTransactionEnabled?: boolean;
  transaction: CreditTransaction;
  subAccountType?: SubAccountType;
}

/**
 * Explains the earning rate in a note, or renders nothing when `getEarning` finds no earning.
 */
export function TransactionRewardDetailsComponent({
  roundingTransactionEnabled,
  transaction,
  subAccountType,
}: RewardDetailsProps) {
  const copy = getCopy().creditRewardsDetails;
  const language = getLanguage();
  const earning = getEarning(transaction, subAccountType);
  if (!earning) return null;

  if (earning.kind === 'tooSmall') {
    // The note naming the minimum amount belongs to the rounding flag. With the flag off or left
    // out, a transaction that is too small gets no note at all.
    if (!roundingTransactionEnabled) return null;
    const transactionAmount = formatBalance(monetaryValueFromNumber(earning.thresholdCents), language);
    return <NoteBox>{interpolate(copy.notEligible, { transactionAmount })}</NoteBox>;
  }

  const image = (
    <RewardCategoryImageComponent
      rewardsMerchantCategory={transaction.rewardsMerchantCategory}
      merchantCategory={transaction.merchantCategory}
      size="5"
    />
  );
  // Exactly 1 point takes the singular text; any other number, such as 3, takes the plural. The
  // amount that earns them is shown without cents.
  return (
    <NoteBox icon={image}>
      {interpolate(copy.pointsInfoText, {
        multiplierToDisplay: earning.points,
        pointsTextToDisplay: earning.points === 1 ? copy.point : copy.points,
        dollarValueToDisplay: formatBalance(monetaryValueFromNumber(earning.perCents), language, {
          showCents: false,
        }),
      })}
    </NoteBox>
  );
}

export const Fact = ({ heading, children }: PropsWithChildren<{ heading: string }>) => (
  <VStack space="0.5">
    <Text variant="labelMd">{heading}</Text>
    {children}
  </VStack>
);

export const FactText = ({ children }: PropsWithChildren) => (
  <Text variant="bodyS" color="secondary_1">
    {children}
  </Text>
);

/**
 * Undefined means the points are still pending, and 0 is a real result. So undefined gives the
 * earned heading with the pending text, 50 gives the earned heading with "+50 pts", and -120 gives
 * the deducted heading with "-120 pts".
 */
export function LoyaltyPointsContainer({ points }: { points?: number }) {
  const copy = getCopy().creditTransactionDetails.LoyaltyPointsContainer;
  return (
    <Fact heading={points !== undefined && points < 0 ? copy.pointsDeducted : copy.pointsEarned}>
      {points === undefined ? (
        <FactText>{copy.pointsPending}</FactText>
      ) : (
        <TransactionPointsComponent points={points} />
      )}
    </Fact>
  );
}

/**
 * The heading already says the points were redeemed, so the sign is dropped: -500 and 500 read the
 * same.
 */
export const StatementCreditsPointsFormatter = ({ loyaltyPoints }: { loyaltyPoints: number }) => (
  <VStack space="4">
    <Line marginY="0" />
    <Fact heading={getCopy().creditTransactionDetails.pointsRedeemed}>
      <FactText>{`${formatPoints(Math.abs(loyaltyPoints))} pts`}</FactText>
    </Fact>
  </VStack>
);

export const RewardCategoryTextComponent = ({
  rewardCategory,
}: {
  rewardCategory: RewardsMerchantCategory;
}) => <FactText>{getCategoryText({ rewardCategory })}</FactText>;

/**
 * The reason may be missing; `transactionDeclineReasonText` is called either way and supplies the
 * second half of the sentence.
 */
export const TransactionDeclinedReasonComponent = ({ reasonText }: { reasonText?: DeclineReason }) => (
  <NoteBox>
    {getCopy().creditTransactionDeclined.leadingText + transactionDeclineReasonText(reasonText)}
  </NoteBox>
);
