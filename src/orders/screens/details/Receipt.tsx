/*
 * Loads one order and shows its receipt, with the ways to order again or get help. Receipt does
 * the loading and decides between skeleton, failure and content; the smaller components each
 * derive their part from the order or its id. The points earned and the help button rely on rules
 * kept elsewhere, in getPointsEarned and useHelpLink.
 */
import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import type { ServerOrder } from '@/cart/model/order/serverOrder';
import type { FormatMessage } from '@/core/locale/messageId';
import { logFailure } from '@/core/logging/logFailure';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useIsLoyaltyEnabled } from '@/loyalty/useIsLoyaltyEnabled';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { LoadFailure } from '@/ui/empty-state/LoadFailure';
import { Box, HStack, Text } from '@/universal-components';
import { Icons } from '@/vq-design-system/src';
import { useOrderDetails } from '../../accessors/useOrderDetails';
import { CardSkeleton } from '../../components/CardSkeleton';
import {
  Card,
  CardColumn,
  CardHeading,
  CardText,
  Divider,
  PAGE_BACKGROUND,
} from '../../components/cardParts';
import { InOrderCurrency } from '../../components/InOrderCurrency';
import { LinesAndAmounts } from '../../components/ReceiptDetails';
import { ReorderButton } from '../../components/ReorderButton';
import { OutcomeNote } from '../../components/RewardText';
import { StoreClosedNote } from '../../components/StoreClosedNote';
import { getOutcome } from '../../model/orderStatus';
import { getPointsEarned } from '../../model/rewardsMessage';
import { useHelpLink } from '../../support/useHelpLinkUrlGenerator';
import { ReceiptHeadInfo } from './ReceiptHeadInfo';

export const getModalHeading = (formatMessage: FormatMessage) => formatMessage({ id: 'orderDetailsHeading' });

/**
 * Stays out of sight when the order earned nothing or loyalty is switched off.
 */
function PointsEarnedBlock({ order }: { order: ServerOrder }) {
  const { formatMessage } = useIntl();
  const pointsEarned = getPointsEarned(order.loyaltyTransaction);
  // The hook stands first in the condition so that it is called at each render. Behind the check
  // for 0 points it would be skipped for some orders, which breaks React's rule that hooks run in
  // a constant order.
  if (!useIsLoyaltyEnabled() || pointsEarned === 0) return null;
  return (
    <HStack alignItems="center" bg={PAGE_BACKGROUND} mt="4" p="3" rounded={12} space="2">
      <Icons.Rewards color="primary" />
      <CardText bold flex={1}>
        {formatMessage({ id: 'pointsEarned' }, { pointsEarned })}
      </CardText>
    </HStack>
  );
}

function NeedHelpButton({ orxOrderId }: { orxOrderId: string }) {
  const { formatMessage } = useIntl();
  const { navigate, linkTo } = useNavigation();
  // The path decides how the button navigates. The support route is opened with the reason as
  // navigation state, which that page needs for its explanation; another path is handed to linkTo
  // without state. The button shows its loading state until the hook has finished.
  const { path, isLoading, refundIneligibilityReason } = useHelpLink(orxOrderId);
  // If the order can't be reported any more, the support page says why.
  const open = () =>
    path === routes.support ? navigate(path, { state: { refundIneligibilityReason } }) : linkTo(path);
  return (
    <ActionButton
      fullWidth
      isLoading={isLoading}
      onPress={open}
      testID="need-help-button"
      variant={ActionButtonVariants.OUTLINE}
    >
      {formatMessage({ id: 'needHelp' })}
    </ActionButton>
  );
}

export function Receipt({ orxOrderId }: { orxOrderId: string }) {
  const { formatMessage } = useIntl();
  const { order, loading, error, refetch } = useOrderDetails(orxOrderId);
  // Logged from an effect, so one error gives one entry however often the receipt renders.
  useEffect(() => {
    if (error) logFailure('A receipt could not be loaded')(error);
  }, [error]);

  // An order that is there wins over an error: if a later load fails and the order is kept, the
  // receipt stays and the error is only logged. The skeleton shows while loading, and the failure
  // message with its retry once loading has ended without an order.
  if (!order) {
    return (
      <CardColumn>
        {loading ? <CardSkeleton /> : <LoadFailure messageId="receiptLoadError" onRetry={() => refetch()} />}
      </CardColumn>
    );
  }
  // The points are left out when the outcome has a text about the money, so a refunded order
  // doesn't also announce a reward. Only the lines and amounts are wrapped in InOrderCurrency; an
  // amount added outside it would not get the order's currency.
  return (
    <Box bg={PAGE_BACKGROUND} flexGrow={1}>
      <CardColumn space="3">
        <Card testID="receipt">
          <CardHeading>{getModalHeading(formatMessage)}</CardHeading>
          <Box mb="2">
            <OutcomeNote order={order} />
          </Box>
          <ReceiptHeadInfo order={order} />
          <Divider />
          <InOrderCurrency order={order}>
            <LinesAndAmounts order={order} />
          </InOrderCurrency>
          {!getOutcome(order)?.money && <PointsEarnedBlock order={order} />}
        </Card>
        <StoreClosedNote />
        <ReorderButton order={order} />
        <Text variant="copyTwo" textAlign="center">
          {formatMessage({ id: 'recentOrdersDisclaimer' })}
        </Text>
        <NeedHelpButton orxOrderId={orxOrderId} />
      </CardColumn>
    </Box>
  );
}
