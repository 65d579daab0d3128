import { useIntl } from 'react-intl';
import type { OrderStatus } from '@/core/constants/ordering';
import Styles from '@/ui/legacy-styles/styles';
import { Text } from '@/universal-components';
import { refundMessages } from '../model/orderStatus';

export const RewardText = ({ text }: { text: string }) => (
  <Text color={Styles.color.primary} fontFamily={Styles.fontFamily.base} mr="$2" variant="copyTwo">
    {text}
  </Text>
);

export function RefundNote({ status }: { status: OrderStatus }) {
  const { formatMessage } = useIntl();
  const id = refundMessages[status];
  return id ? <RewardText text={formatMessage({ id })} /> : null;
}
