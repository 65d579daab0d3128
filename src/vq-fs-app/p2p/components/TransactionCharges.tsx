import { VStack } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';
import { formatBalance } from '../../format/cents';
import { ConfirmRequestLine } from './ConfirmRequestLine';

/** What a payment costs and when it arrives. */
export const TransactionCharges = ({ isInvitation = false }: { isInvitation?: boolean }) => (
  <VStack space="2">
    <ConfirmRequestLine variant="small" title={getCopy().p2pConfirmation.fees} value={formatBalance(0)} />
    <ConfirmRequestLine
      variant="small"
      title={getCopy().p2pConfirmation.delivery}
      value={isInvitation ? getCopy().p2pConfirmation.onAcceptance : getCopy().p2pConfirmation.instant}
    />
  </VStack>
);
