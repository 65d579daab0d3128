/*
 * Screen for a single credit transaction: a summary with icon, merchant, amount and time above a
 * list of facts and support links. It loads the transaction by account and transaction id, and
 * until the value arrives draws the same blocks from a stub under a skeleton. A failed load
 * replaces the blocks with a retry. Which facts appear depends on status, reward eligibility and
 * banking category.
 */
import { Text, useSkeleton, VStack } from '@/vq-design-system/src';
import { useCreditAccount } from '../../accounts/accountSelectors';
import { accepted } from '../../api/answers';
import { getCreditTransaction } from '../../api/banking/creditTransactions';
import {
  BankingCategory,
  type CreditTransaction,
  CreditTransactionStatus,
} from '../../api/table/banking/creditTransactions';
import { useLoaded } from '../../api/useLoaded';
import { FailedState } from '../../components/content/FailedState';
import { Line } from '../../components/controls/Line';
import { Header } from '../../components/screen/Header';
import { Screen } from '../../components/screen/Screen';
import { useSubAccountTypeContext } from '../../contexts/subAccountTypeContext';
import { getCopy, getLanguage } from '../../copy/copy';
import { useRoundingTransactionFlag } from '../../flags/flagHooks';
import { setDateFnsLocale, setTransactionDateTime } from '../../format/dates';
import { formatTransactionCurrency } from '../../format/money';
import { useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { creditTransactionStub } from '../model/placeholders';
import { isRewarded } from '../model/rewardRules';
import { merchantLangConvert } from '../model/transactionTexts';
import { BankingCategoryIconComponent, RewardCategoryImageComponent } from '../transactions/categoryIcons';
import { TransactionAmountComponent } from '../transactions/TransactionAmountComponent';
import { TransactionDetailsSupportLinksComponent } from './TransactionDetailsSupportLinksComponent';
import {
  Fact,
  FactText,
  LoyaltyPointsContainer,
  RewardCategoryTextComponent,
  StatementCreditsPointsFormatter,
  TransactionDeclinedReasonComponent,
  TransactionRewardDetailsComponent,
} from './transactionBlocks';

/**
 * A banking category takes precedence for the icon; without one, the reward and merchant
 * categories choose the image.
 */
function TransactionSummary({ transaction }: { transaction: CreditTransaction }) {
  const { bankingCategory, rewardsMerchantCategory, merchantCategory } = transaction;
  return (
    <VStack alignItems="center" space="1">
      {bankingCategory ? (
        <BankingCategoryIconComponent bankingCategory={bankingCategory} size="7" />
      ) : (
        <RewardCategoryImageComponent
          rewardsMerchantCategory={rewardsMerchantCategory}
          merchantCategory={merchantCategory}
          size="7"
        />
      )}
      <Text variant="headingS" accessibilityRole="header" textAlign="center" mt="2">
        {merchantLangConvert(transaction.merchantName)}
      </Text>
      <TransactionAmountComponent
        variant="display"
        status={transaction.status}
        transactionAmount={transaction.amount}
      />
      <Text variant="bodyS" color="secondary_2">
        {setTransactionDateTime(transaction.authorizedAt, setDateFnsLocale(getLanguage()))}
      </Text>
    </VStack>
  );
}

/**
 * Builds the rows below the summary. Several depend on one another: a declined transaction gets
 * its reason and no reward block, even if `isRewarded` holds for it, and the original amount needs
 * both the foreign currency flag and a value. For example, a completed, rewarded purchase in the
 * home currency shows status, category, points, reward details and the links.
 */
function TransactionFacts({ transaction }: { transaction: CreditTransaction }) {
  const roundingTransactionEnabled = useRoundingTransactionFlag();
  const { subAccountType } = useSubAccountTypeContext();
  const { creditTransactionDetails: copy, creditTransactionItem } = getCopy();
  // `loyaltyPoints` may be undefined, which the reward block shows as pending. The giveaway credit
  // block below therefore tests against undefined rather than for truth, so that 0 points still
  // count as a value.
  const { status, originalAmount, loyaltyPoints } = transaction;
  const isDeclined = status === CreditTransactionStatus.declined;
  // Indexed by the raw status value, so a new status needs an entry here. Refund and declined
  // borrow their texts from the transaction list's copy, which keeps the wording the same in both
  // places.
  const statusTexts = {
    PENDING: copy.pendingStatus,
    COMPLETED: copy.completedStatus,
    REFUND: creditTransactionItem.refundText,
    DECLINED: creditTransactionItem.declinedText,
  };

  return (
    <VStack space="4">
      <Line marginY="0" />
      <Fact heading={copy.status}>
        <FactText>{statusTexts[status]}</FactText>
      </Fact>
      {isDeclined && <TransactionDeclinedReasonComponent reasonText={transaction.declineReason} />}
      {transaction.foreignCurrencyTransaction && originalAmount && (
        <Fact heading={copy.originalAmount}>
          <FactText>{formatTransactionCurrency(originalAmount, getLanguage())}</FactText>
        </Fact>
      )}
      {isRewarded(transaction) && !isDeclined && (
        <VStack space="4">
          <Fact heading={copy.category}>
            <RewardCategoryTextComponent rewardCategory={transaction.rewardsMerchantCategory} />
          </Fact>
          <LoyaltyPointsContainer points={loyaltyPoints} />
          <TransactionRewardDetailsComponent
            roundingTransactionEnabled={roundingTransactionEnabled}
            transaction={transaction}
            subAccountType={subAccountType}
          />
        </VStack>
      )}
      {transaction.bankingCategory === BankingCategory.GIVEAWAY_CREDIT && loyaltyPoints !== undefined && (
        <StatementCreditsPointsFormatter loyaltyPoints={loyaltyPoints} />
      )}
      <Line marginY="0" />
      <TransactionDetailsSupportLinksComponent
        isBankingCategory={transaction.bankingCategory !== undefined}
        transactionStatus={status}
      />
    </VStack>
  );
}

/**
 * Ties loading, skeleton and failure together. `hasFailed` is checked first, since after a failed
 * first load `value` is still missing and the skeleton would otherwise stay up.
 */
export function CreditTransactionDetailsScreen() {
  const navigation = useFsNavigation();
  const { transactionId } = useFsParams('creditTransactionDetails');
  const accountId = useCreditAccount()?.id ?? '';
  const copy = getCopy().creditTransactionDetails;
  // The key carries both ids, so the same transaction id under another account counts as a
  // different load. `reload` is what the failed state calls on retry.
  const { value, hasFailed, reload } = useLoaded(`${accountId}/${transactionId}`, () =>
    accepted(getCreditTransaction(accountId, transactionId)),
  );
  // Before the value arrives, `realData` falls back to the stub, so the blocks below can read
  // fields of a whole transaction in every render and need no null checks.
  const {
    data: transaction,
    SkeletonArea,
    connector,
  } = useSkeleton({
    realData: value ?? creditTransactionStub,
    placeHolderData: creditTransactionStub,
    // Looks at `value` instead of the data, because `realData` is never empty and can't tell a
    // stub from a loaded transaction.
    isLoadingPredicate: () => !value,
  });

  return (
    <Screen header={<Header title={copy.title} navigateBack={navigation.goBack} />}>
      {hasFailed ? (
        <FailedState message={copy.loadFailed} onRetry={reload} />
      ) : (
        <SkeletonArea connect={connector}>
          <VStack space="4.5">
            <TransactionSummary transaction={transaction} />
            <TransactionFacts transaction={transaction} />
          </VStack>
        </SkeletonArea>
      )}
    </Screen>
  );
}
