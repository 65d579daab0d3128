import { VStack } from '@/vq-design-system/src';
import { ConfirmRequestLine } from './ConfirmRequestLine';

/** What a payment costs and when it arrives. */
export const TransactionCharges = ({ isInvitation = false }: { isInvitation?: boolean }) => (
  <VStack space="2">
    <ConfirmRequestLine variant="small" title="Transaction Fees" value="$0.00" />
    <ConfirmRequestLine
      variant="small"
      title="Payment Delivery"
      value={isInvitation ? 'Pending on invitation acceptance' : 'Instant'}
    />
  </VStack>
);
