import {
  type EventAnalyticsTag,
  EventAnalyticsTagNames as Tags,
} from '../../analytics/eventAnalyticsTagNames';
import { AccountType } from '../../api/table/banking/accounts';
import type { Application } from '../../api/table/customer/applications';
import { ApplicationDecision, ApplicationStatus, HardCheckStatus } from '../model/applicationEnums';

export interface StatusRouting {
  /** "decided" leaves the decision to the screen. */
  action: 'wait' | 'review' | 'offerSecured' | 'refuse' | 'decided';
  tags: EventAnalyticsTag[];
}

/** What a waiting screen does with a record. Only a credit application has a review screen, and events. */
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

/** After a review, the offer of a secured card is a plain refusal too. */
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
