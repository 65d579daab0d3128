/*
 * Runs a credit card payment in one sheet with three steps: amount, account and review. The chosen
 * kind and the typed text give the cents to pay, and these are checked against the balance owed
 * and the paying account on each render. Review fixes the amount, and Pay sends that fixed amount
 * through useCreditPaymentSheet. The header and footer live outside the body, so they are set
 * through hooks that follow the current step.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { HStack, Pressable, Text, VStack } from '@/vq-design-system/src';
import { useCreditAccount, useDepositAccounts } from '../../accounts/accountSelectors';
import { useReadAccounts } from '../../accounts/useReadAccounts';
import { DepositAccountStatus } from '../../api/table/banking/accountStatus';
import { type Account, AccountType } from '../../api/table/banking/accounts';
import { Line } from '../../components/controls/Line';
import { PressableIcon } from '../../components/controls/PressableIcon';
import { getCopy } from '../../copy/copy';
import { formatBalance } from '../../format/cents';
import { convertDollarsToCents, monetaryValueFromNumber } from '../../format/money';
import { WarningBanner } from '../../funding/components/WarningBanner';
import { useSheetFooter, useSheetHeader, useSheetHold } from '../../sheets/sheetContext';
import { useCreditBillingCycle } from '../account/useCreditBillingCycle';
import { CreditPaymentAmountKind, getDisabledMessage, type PaymentAmounts } from '../model/payment';
import { CreditPaymentAmount } from './CreditPaymentAmount';
import { CreditPaymentFromSelection, CreditPaymentRenderFromPressable } from './CreditPaymentFromSelection';
import { CreditPaymentSheetPayBtn, CreditPaymentSheetReviewBtn } from './paymentButtons';
import { useCreditPaymentSheet } from './useCreditPaymentSheet';

/** What each kind of amount stands for on the open credit account. */
function usePaymentAmounts(customText: string): PaymentAmounts {
  const account = useCreditAccount();
  const { refreshAccount } = useReadAccounts();
  const { fetchLatestBillingCycle, latestBillingCycle } = useCreditBillingCycle();
  // An effect event sees the latest account without being a dependency, so a refreshed account
  // doesn't start another load.
  const load = useEffectEvent(() => {
    fetchLatestBillingCycle();
    // An earlier payment may have gone through although its answer was lost.
    if (account) refreshAccount(AccountType.credit, account.id);
  });
  // Runs once when the sheet mounts. If there is no credit account at that moment, only the
  // billing cycle is fetched.
  useEffect(() => load(), []);
  // The first three stay undefined until their source has loaded. The custom one is always a
  // number: "12.50" gives 1250, while empty or unreadable text gives 0.
  return {
    [CreditPaymentAmountKind.StatementBalance]: latestBillingCycle?.statement?.remainingBalance.valueCents,
    [CreditPaymentAmountKind.CurrentBalance]: account?.balances.owing?.valueCents,
    [CreditPaymentAmountKind.MinAmount]: latestBillingCycle?.statement?.minimumPayment.valueCents,
    [CreditPaymentAmountKind.CustomAmount]: convertDollarsToCents(Number(customText) || 0),
  };
}

interface PaymentReviewProps {
  cents: number;
  from?: Account;
  last4?: string;
  /**
   * Set when the outcome of a payment isn't known. The review then shows a warning, and the sheet
   * takes away its back arrow so that the amount can't be changed.
   */
  isInDoubt: boolean;
}

/** What is paid, from which account, and to which card. */
function PaymentReview({ cents, from, last4, isInDoubt }: PaymentReviewProps) {
  const copy = getCopy().creditPayment;
  return (
    <VStack space="3">
      {isInDoubt && <WarningBanner type="error">{copy.unknown}</WarningBanner>}
      <Text variant="display" textAlign="center" mb="2">
        {formatBalance(cents)}
      </Text>
      <Text variant="labelS" color="secondary_2">
        {copy.from}
      </Text>
      <CreditPaymentRenderFromPressable account={from} isReviewMode />
      <Line marginY="0" />
      <Text variant="labelS" color="secondary_2">
        {copy.to}
      </Text>
      <HStack alignItems="center" space="2">
        <Text flex={1}>{getCopy().Global.Titles.Credit}</Text>
        <Text variant="labelMd">{`**** ${last4 ?? ''}`}</Text>
      </HStack>
    </VStack>
  );
}

export function CreditPaymentSheet() {
  const copy = getCopy().creditPayment;
  const credit = useCreditAccount();
  // Only open accounts can pay, both in the list and as the first choice.
  const accounts = useDepositAccounts().filter(({ status }) => status === DepositAccountStatus.Open);
  const { isPayBtnLoading, isInDoubt, onPayPress } = useCreditPaymentSheet();
  useSheetHold(isPayBtnLoading);
  // The steps are the keys of the titles, so each step has a heading. Account and review both lead
  // back to amount.
  const [step, setStep] = useState<keyof typeof copy.titles>('amount');
  const [kind, setKind] = useState<CreditPaymentAmountKind>(CreditPaymentAmountKind.CurrentBalance);
  const [customText, setCustomText] = useState('');
  // Only the first render picks this default. If no account is there yet, it stays undefined until
  // the guest chooses one.
  const [fromId, setFromId] = useState(accounts[0]?.id);
  // The amount at the time of the review. It is paid even if a balance changes meanwhile.
  const [reviewedCents, setReviewedCents] = useState(0);

  const amounts = usePaymentAmounts(customText);
  // Looked up again on each render, so it carries the current balance, and becomes undefined if
  // the account leaves the list.
  const from = accounts.find(({ id }) => id === fromId);
  const paymentCents = amounts[kind] ?? 0;
  // The balance owed is the upper bound for every kind. If it is 50000 cents, a typed 500.01 gives
  // 50001 and is refused. An unknown balance counts as 0, which reads as nothing to pay.
  const disabledMsg = getDisabledMessage({
    paymentCents,
    owingCents: amounts[CreditPaymentAmountKind.CurrentBalance] ?? 0,
    availableCents: from?.balances.available.valueCents,
  });

  // Closes the keyboard, which may still be open from the custom amount, and copies the cents
  // before the step changes.
  const review = () => {
    Keyboard.dismiss();
    setReviewedCents(paymentCents);
    setStep('review');
  };
  // Does nothing unless both accounts are present. It takes reviewedCents and not paymentCents, so
  // the guest pays the figure shown on the review.
  const pay = () => from && credit && onPayPress(from.id, credit.id, monetaryValueFromNumber(reviewedCents));

  // The back arrow is missing on the first step, where there is nothing to go back to, and while a
  // payment is in doubt.
  useSheetHeader({
    title: copy.titles[step],
    leftSlot:
      step === 'amount' || isInDoubt ? undefined : (
        <PressableIcon variant="ArrowLeft" onPress={() => setStep('amount')} />
      ),
    closeOnX: true,
  });
  // The account step keeps the review button, so a guest can go on from there with the account
  // already chosen.
  useSheetFooter(
    step === 'review' ? (
      <CreditPaymentSheetPayBtn paymentCents={reviewedCents} isLoading={isPayBtnLoading} onPress={pay} />
    ) : (
      <CreditPaymentSheetReviewBtn paymentCents={paymentCents} disabledMsg={disabledMsg} onPress={review} />
    ),
  );

  if (step === 'account') {
    // Choosing an account also returns to the amount step, where the message on the button is
    // worked out again for the new balance.
    const select = (id: string) => {
      setFromId(id);
      setStep('amount');
    };
    return <CreditPaymentFromSelection accounts={accounts} selectedId={fromId} onSelect={select} />;
  }

  if (step === 'review')
    return <PaymentReview cents={reviewedCents} from={from} last4={credit?.last4} isInDoubt={isInDoubt} />;

  return (
    <VStack space="2">
      <CreditPaymentAmount
        kind={kind}
        onKindChange={setKind}
        amounts={amounts}
        customText={customText}
        onCustomTextChange={setCustomText}
      />
      <Line />
      <Text variant="labelS" color="secondary_2">
        {copy.payFrom}
      </Text>
      <Pressable accessibilityRole="button" onPress={() => setStep('account')}>
        <CreditPaymentRenderFromPressable account={from} />
      </Pressable>
    </VStack>
  );
}
