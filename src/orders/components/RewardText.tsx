import { useIntl } from 'react-intl';
import type { OrderStatus } from '@/core/constants/ordering';
import type { MessageId } from '@/core/locale/messageId';
import Styles from '@/ui/legacy-styles/styles';
import { Text } from '@/universal-components';

export const RewardText = ({ text }: { text: string }) => (
  <Text color={Styles.color.primary} fontFamily={Styles.fontFamily.base} mr="$2" variant="copyTwo">
    {text}
  </Text>
);

const refundNotes: Partial<Record<OrderStatus, MessageId>> = {
  REFUND_SUCCESSFUL: 'orderRefunded',
  REFUND_REQUESTED: 'orderRefundRequested',
};

export function RefundNote({ status }: { status: OrderStatus }) {
  const { formatMessage } = useIntl();
  const id = refundNotes[status];
  return id ? <RewardText text={formatMessage({ id })} /> : null;
}
