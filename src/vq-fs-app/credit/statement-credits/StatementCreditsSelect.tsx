/*
 * Shows the second step of a redemption, where the guest picks an amount. RedemptionOptions
 * reports a press to choose, which stores the coupon's amount and points and logs the event; the
 * stored choice then marks the coupon and enables the button, which hands both values to onReview.
 * The choice is local state, so coming back from the review starts without one.
 */
import { type PropsWithChildren, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import type { ModuleData } from '@/core/mini-apps/moduleData';
import { HStack, PaymentIcons, Text, VStack } from '@/vq-design-system/src';
import { useCreditAccount } from '../../accounts/accountSelectors';
import { EventAnalyticsTagNames } from '../../analytics/eventAnalyticsTagNames';
import { useLogger } from '../../analytics/useLogger';
import type { MonetaryValue } from '../../api/table/banking/accounts';
import type { StatementCreditEligibility } from '../../api/table/banking/statementCredits';
import { CTAButton } from '../../components/controls/CTAButton';
import { getCopy, getLanguage, interpolate } from '../../copy/copy';
import { formatBalance } from '../../format/money';
import { formatPoints } from '../model/amountTexts';
import { RedemptionOptions } from './RedemptionOptions';
import { StepBody } from './StepBody';

const Titled = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <VStack space="2">
    <Text variant="headingXs" accessibilityRole="header">
      {title}
    </Text>
    {children}
  </VStack>
);

/**
 * The amount is optional, so the row can show its name even when there is no account to read a
 * balance from.
 */
const Holding = ({ icon, name, amount }: { icon: ReactNode; name: string; amount?: string }) => (
  <HStack space="2" alignItems="center" p="3" borderWidth={1} borderColor="secondary_5" borderRadius="s">
    {icon}
    <HStack flex={1} flexWrap="wrap" justifyContent="space-between" columnGap="2">
      <Text flexShrink={1}>{name}</Text>
      <Text variant="labelMd">{amount}</Text>
    </HStack>
  </HStack>
);

interface StatementCreditsSelectProps {
  moduleData: ModuleData;
  statementCreditEligibility?: StatementCreditEligibility;
  /**
   * Takes the price in points as well as the amount, since the review shows both and sends both.
   */
  onReview: (amount: MonetaryValue, points: number) => void;
}

export function StatementCreditsSelect({
  moduleData,
  statementCreditEligibility,
  onReview,
}: StatementCreditsSelectProps) {
  const copy = getCopy().statementCredits;
  const language = getLanguage();
  const account = useCreditAccount();
  const { loggerEvent } = useLogger();
  // Amount and points are kept in one object, so they can't come from two different coupons.
  // Undefined means that nothing is chosen yet, and both the button's label and its disabled state
  // follow from that.
  const [choice, setChoice] = useState<{ amount: MonetaryValue; points: number }>();

  // As an effect event it needn't be a dependency of the effect below, yet it calls the current
  // loggerEvent.
  const logView = useEffectEvent(() =>
    loggerEvent('page_view', { legacyEventTagName: EventAnalyticsTagNames.StatementCreditChooseAmountView }),
  );
  // The empty list ties the page view to mounting, not to rendering. Choosing an amount therefore
  // logs no second view, while returning from the review mounts the step anew and does.
  useEffect(() => logView(), []);

  // Disabled coupons don't get here, as their Pressable is disabled. A press on the coupon already
  // chosen changes nothing visible but is logged again.
  const choose = (amount: MonetaryValue, points: number) => {
    setChoice({ amount, points });
    loggerEvent('element_clicked', {
      legacyEventTagName: EventAnalyticsTagNames.StatementCreditAmountSelected,
      element: 'button',
      element_action: 'submit',
    });
  };

  return (
    <StepBody>
      <Titled title={copy.from}>
        <Holding
          icon={<PaymentIcons.KelmsRewards />}
          name={copy.kelmsRewards}
          amount={interpolate(copy.pointsBalance, {
            points: formatPoints(moduleData.loyaltyPoints?.currentPointsCount),
          })}
        />
      </Titled>
      <Titled title={copy.to}>
        <Holding
          icon={<PaymentIcons.KelmsCreditCard />}
          name={copy.kelmsCreditCard}
          amount={account && formatBalance(account.balance, language)}
        />
      </Titled>
      <Titled title={copy.statementCreditAmount}>
        <RedemptionOptions
          statementCreditEligibility={statementCreditEligibility}
          language={language}
          redeemAmount={choice?.amount}
          redeemSelection={choose}
        />
      </Titled>
      <CTAButton
        mt="2"
        label={choice ? copy.reviewStatementCredit : copy.chooseAnAmount}
        isDisabled={!choice}
        onPress={() => choice && onReview(choice.amount, choice.points)}
      />
    </StepBody>
  );
}
