/*
 * Opens the redemption sheet and moves it between its steps. Each opener logs a button press and
 * then calls openSheet with a new header and body. Data moves forward through closures: the
 * eligibility loaded by the points step goes to the amount step, and from there to the review
 * together with the chosen amount and points. A back arrow simply calls the opener of the step
 * before.
 */
import type { ReactNode } from 'react';
import type { ModuleData } from '@/core/mini-apps/moduleData';
import { type EventAnalyticsTag, EventAnalyticsTagNames } from '../../analytics/eventAnalyticsTagNames';
import { useLogger } from '../../analytics/useLogger';
import type { MonetaryValue } from '../../api/table/banking/accounts';
import type { StatementCreditEligibility } from '../../api/table/banking/statementCredits';
import { PressableIcon } from '../../components/controls/PressableIcon';
import { getCopy } from '../../copy/copy';
import { useSheet } from '../../sheets/sheetContext';
import type { RegularSheetProps } from '../../sheets/sheetOptions';
import { StatementCreditsBody } from './StatementCreditsBody';
import { StatementCreditsReview } from './StatementCreditsReview';
import { StatementCreditsSelect } from './StatementCreditsSelect';
import { useStatementCreditLinkPress } from './useStatementCreditLinkPress';

/**
 * What the steps need from hooks is handed in, because createSteps is a plain function and calls
 * no hooks itself.
 */
interface StepTools {
  moduleData: ModuleData;
  openSheet: ReturnType<typeof useSheet>['openSheet'];
  loggerEvent: ReturnType<typeof useLogger>['loggerEvent'];
  onViewStatementCreditFAQ: () => void;
}

/** The three steps of a redemption, which replace one another in the sheet. */
function createSteps({ moduleData, openSheet, loggerEvent, onViewStatementCreditFAQ }: StepTools) {
  const copy = getCopy().statementCredits;

  // The element name is that of the button which leads to a step, not of the step: opening the
  // points logs 'redeem'.
  const logStep = (legacyEventTagName: EventAnalyticsTag, element_name: string) =>
    loggerEvent('element_clicked', {
      legacyEventTagName,
      element_name,
      element: 'button',
      element_action: 'submit',
    });

  // Each step brings its own scroll view in StepBody, so the sheet's own is removed to avoid
  // nesting one in the other.
  const showStep = (headerProps: RegularSheetProps['headerProps'], step: ReactNode) =>
    openSheet({
      sheetContent: { bodyContent: step },
      sheetProps: { headerProps, bodyProps: { removeParentScrollView: true } },
    });

  // The openers refer to each other in both directions, forward to the next step and back to the
  // one before. As function declarations they are hoisted, so their order here doesn't matter.
  function openPoints() {
    logStep(EventAnalyticsTagNames.StatementCreditHomePageRedeem, 'redeem');
    showStep(
      { title: copy.redeemPoints, closeOnX: true },
      <StatementCreditsBody moduleData={moduleData} onContinue={openAmounts} />,
    );
  }

  // Runs on the way forward and again from the review's back arrow, so a return is logged like a
  // first visit.
  function openAmounts(eligibility?: StatementCreditEligibility) {
    logStep(
      EventAnalyticsTagNames.StatementCreditAvailablePointsRedeemStatementCredit,
      'redeem_as_statement_credit',
    );
    showStep(
      {
        title: copy.redeemStatementCredit,
        leftSlot: <PressableIcon variant="ArrowLeft" onPress={openPoints} />,
        rightSlot: <PressableIcon variant="Help" onPress={onViewStatementCreditFAQ} />,
      },
      <StatementCreditsSelect
        moduleData={moduleData}
        statementCreditEligibility={eligibility}
        onReview={(amount, points) => openReview(amount, points, eligibility)}
      />,
    );
  }

  // The eligibility is carried along for two uses: the review reads its disabled reason, and the
  // back arrow returns it to the amount step, which then shows the same coupons without another
  // load.
  function openReview(amount: MonetaryValue, points: number, eligibility?: StatementCreditEligibility) {
    logStep(EventAnalyticsTagNames.StatementCreditAmountReview, 'review_statement_credit');
    showStep(
      {
        title: copy.reviewStatementCredit,
        leftSlot: <PressableIcon variant="ArrowLeft" onPress={() => openAmounts(eligibility)} />,
      },
      <StatementCreditsReview
        loyaltyPoints={moduleData.loyaltyPoints}
        redeemAmount={amount}
        redeemPoints={points}
        statementCreditEligibility={eligibility}
      />,
    );
  }

  return { openPoints, openAmounts, openReview };
}

/**
 * The optional eligibility serves callers that open the amounts or the review directly. The points
 * step takes no notice of it, as it loads its own.
 */
export function useStatementCreditsSheet(
  moduleData: ModuleData,
  statementCreditEligibility?: StatementCreditEligibility,
) {
  const { openSheet } = useSheet();
  const { loggerEvent } = useLogger();
  const { onViewStatementCreditFAQ } = useStatementCreditLinkPress();
  const { openPoints, openAmounts, openReview } = createSteps({
    moduleData,
    openSheet,
    loggerEvent,
    onViewStatementCreditFAQ,
  });

  return {
    openStatementCreditsBody: openPoints,
    // Wrapped so that a press event, if this is used as an onPress handler, isn't taken for the
    // eligibility.
    openStatementCreditsSelect: () => openAmounts(statementCreditEligibility),
    openStatementCreditsReview: (amount: MonetaryValue, points: number) =>
      openReview(amount, points, statementCreditEligibility),
    statementCreditEligibility,
  };
}
