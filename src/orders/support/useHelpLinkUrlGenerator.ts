/*
 * Chooses the help page for an order. The flag for the outside chat is looked at first, then the
 * one for topics; with both off, the refund verdict decides between reporting an issue and general
 * support. The path can still change while the verdict or the support data is loading, which
 * isLoading tells a button.
 */
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { outsidePath } from '@/core/navigation/destination';
import { routes } from '@/core/navigation/routes';
import { useRefundEligibility } from './useRefundEligibility';
import { useSupportData } from './useSupportData';

/** The path of the help page for an order, and what a button that leads there has to know. */
export function useHelpLink(orderId = '') {
  const hasOutsideChat = useFlag(LaunchDarklyFlag.ENABLE_PYPESTREAM);
  const hasTopics = useFlag(LaunchDarklyFlag.ENABLE_GUEST_AND_MULTI_STEP_SUPPORT_PAGE);
  const refund = useRefundEligibility({ orderId });
  const { orderingIssuesCategoryGroup, isSupportDataLoading } = useSupportData();

  // For order 42 the chat flag gives the support route with orderId=42, even if topics are on too.
  // With both flags off and a refund possible, 42 becomes the last part of the report route.
  const choosePath = () => {
    if (hasOutsideChat) return orderId ? `${routes.support}?orderId=${orderId}` : routes.support;
    if (hasTopics)
      return `${routes.supportCategories}/${orderingIssuesCategoryGroup?._id ?? ''}?orderId=${orderId}`;
    return refund.isOrderEligibleForRefund ? `${routes.reportOrderIssue}/${orderId}` : routes.support;
  };
  return {
    path: outsidePath(choosePath()),
    isLoading: refund.isDeterminingRefundEligibility || isSupportDataLoading,
    refundIneligibilityReason: refund.refundIneligibilityReason,
  };
}

export const useHelpLinkUrlGenerator = (orderId?: string) => useHelpLink(orderId).path;
