import {
  type EventAnalyticsTag,
  EventAnalyticsTagNames as Tags,
} from '../../analytics/eventAnalyticsTagNames';
import { AccountType } from '../../api/table/banking/accounts';
import type { Application } from '../../api/table/customer/applications';
import { ApplicationDecision, ApplicationStatus, HardCheckStatus } from '../model/applicationEnums';

export interface StatusRouting {
  /** With "decided" the screen itself handles the decision. */
  action: 'wait' | 'review' | 'offerSecured' | 'refuse' | 'decided';
  tags: EventAnalyticsTag[];
}

/**
 * What a waiting screen has to do for this status. The review screen and the events exist for credit applications
 * only.
 */
export function routeStatus({ status, decision }: Application, accountType: AccountType): StatusRouting {
  const isCredit = accountType === AccountType.credit;
  if (isCredit && status === ApplicationStatus.InReview) {
    return { action: 'review', tags: [Tags.CreditCreditCheckStatusInManualReview] };
  }
  const tags =
    isCredit && status === ApplicationStatus.InProgress ? [Tags.CreditCreditCheckStatusPending] : [];
  if (!decision) return { action: 'wait', tags };
  if (decision === ApplicationDecision.DeclinedRouteToSecured) return { action: 'offerSecured', tags };
  if (decision !== ApplicationDecision.Declined) return { action: 'decided', tags };
  return { action: 'refuse', tags: isCredit ? [...tags, Tags.CreditCreditCheckStatusDeclined] : tags };
}

export type Verdict = 'passed' | 'refused' | undefined;

/** After a manual review there is no offer of a secured card, so that decision counts as a refusal. */
export function verdictOfReview({ decision }: Application): Verdict {
  if (decision === ApplicationDecision.Approved) return 'passed';
  const isRefused =
    decision === ApplicationDecision.Declined || decision === ApplicationDecision.DeclinedRouteToSecured;
  return isRefused ? 'refused' : undefined;
}

export function verdictOfHardCheck({ decision, hardCheckStatus }: Application): Verdict {
  if (hardCheckStatus === HardCheckStatus.Completed) return 'passed';
  return decision === ApplicationDecision.Declined || hardCheckStatus === HardCheckStatus.Failed
    ? 'refused'
    : undefined;
}
