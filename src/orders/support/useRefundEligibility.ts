/*
 * Asks the servers whether an order can be refunded, and turns the answer into a verdict with a
 * translated reason for a no. useRefundEligibility gives that verdict to screens and logs it once
 * it has settled. useRedirectToSupportFormIfRefundIneligible builds on it and sends a refused
 * guest on to support, with the reason in the navigation state.
 */
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { useIntl } from 'react-intl';
import { useCheckRefundEligibilityQuery } from '@/api/main/generated/support.hooks';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { outsidePath } from '@/core/navigation/destination';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';

type OrderId = string | null | undefined;

function useCheckOrderEligibilityQuery(orderId: OrderId) {
  // Without an id nothing is asked and loading is false, so the verdict is a no straight away,
  // with the general reason.
  const { data, loading } = useCheckRefundEligibilityQuery({
    variables: { orxOrderId: orderId ?? '' },
    skip: !orderId,
    // Not cached, since an order can be refunded as soon as it has been delivered.
    fetchPolicy: 'network-only',
  });
  // No answer leaves eligible false, which is how a failed check becomes a no.
  const { eligible = false, ineligibilityReason } = data?.checkRefundEligibility ?? {};
  return { eligible, ineligibilityReason, loading };
}

function useRefundIneligibilityReason({
  eligible,
  ineligibilityReason,
}: ReturnType<typeof useCheckOrderEligibilityQuery>) {
  const { formatMessage } = useIntl();
  if (ineligibilityReason === 'ALREADY_REFUNDED')
    return formatMessage({ id: 'supportFormOrderAlreadyRefunded' });
  if (ineligibilityReason === 'ORDER_BEING_DELIVERED')
    return formatMessage({ id: 'supportFormDeliveryActive' });
  // Gives false instead of a text for an eligible order. While the check is running eligible is
  // false too, so the general text is already there; read it together with
  // isDeterminingRefundEligibility.
  return !eligible && formatMessage({ id: 'supportFormRefundGenericError' });
}

/** Whether an order can still be refunded, and if not, why. A failed check counts as a no. */
export function useRefundEligibility({ orderId }: { orderId?: OrderId }) {
  const { logEvent } = useMParticleContext();
  const answer = useCheckOrderEligibilityQuery(orderId);
  const { eligible, ineligibilityReason, loading } = answer;
  const verdict = {
    isOrderEligibleForRefund: eligible,
    isDeterminingRefundEligibility: loading,
    refundIneligibilityReason: useRefundIneligibilityReason(answer),
    isDeliveryActive: ineligibilityReason === 'ORDER_BEING_DELIVERED',
  };

  // The verdict is a new object at each render. As an effect event this reads the latest one
  // without making it a dependency, which would log again at each render.
  const logVerdict = useEffectEvent(() =>
    logEvent(CustomEventNames.REFUND_ELIGIBILITY_CHECK, EventTypes.Other, {
      message: 'Refund eligibility check results',
      orderId,
      ineligibilityReason,
      ...verdict,
    }),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: each settled verdict is logged once
  useEffect(() => {
    if (!loading) logVerdict();
  }, [loading, orderId, ineligibilityReason, eligible]);

  return verdict;
}

interface RefundRequest {
  orderId?: OrderId;
  categoryId?: string | null;
  subcategoryId?: string | null;
}

/** Opens support with the reason if the order can't be refunded. Returns true until that is known. */
export function useRedirectToSupportFormIfRefundIneligible({
  orderId,
  categoryId,
  subcategoryId,
}: RefundRequest) {
  const { navigate } = useNavigation();
  const hasForm = useFlag(LaunchDarklyFlag.ENABLE_GUEST_AND_MULTI_STEP_SUPPORT_PAGE);
  const { isDeterminingRefundEligibility, isOrderEligibleForRefund, refundIneligibilityReason } =
    useRefundEligibility({ orderId });
  // Before the answer is in, eligible is false as well. Without the check for loading, each order
  // would be sent to support at once.
  const isRefused = !isDeterminingRefundEligibility && !isOrderEligibleForRefund;

  // A layout effect runs before the screen is painted, so the redirect is asked for before a
  // refused guest sees the page.
  useLayoutEffect(() => {
    // Both ids are needed. Without them a refused guest stays on the page, even where the form is
    // switched off and the address wouldn't contain them.
    if (!isRefused || !categoryId || !subcategoryId) return;
    const query = new URLSearchParams({ orderId: orderId ?? '', categoryId, subcategoryId });
    const page = outsidePath(hasForm ? `${routes.supportForm}?${query}` : routes.support);
    navigate(page, { state: { refundIneligibilityReason } });
  }, [isRefused, orderId, categoryId, subcategoryId, hasForm, refundIneligibilityReason, navigate]);

  // A refusal gives false here too, since the redirect has been left to the effect.
  return isDeterminingRefundEligibility;
}
