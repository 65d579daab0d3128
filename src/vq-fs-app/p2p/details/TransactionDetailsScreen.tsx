/*
 * Shows one transfer: a skeleton while it loads, the details once it is there, and a view with a
 * retry when loading fails. The outer component reads the route's params and keys the inner one by
 * transaction id, so all loading state belongs to a single transfer. The inner one gives the
 * skeleton either the loaded record or a made-up one, and what the skeleton hands back feeds the
 * detail view.
 */
import { useState } from 'react';
import { now } from '@/core/time/clock';
import { useSkeleton } from '@/vq-design-system/src';
import { cad } from '../../api/table/banking/accounts';
import { FailedState } from '../../components/content/FailedState';
import { Header, RightIconEnum } from '../../components/screen/Header';
import { Screen } from '../../components/screen/Screen';
import { useUser } from '../../contexts/userContext';
import { getLanguage } from '../../copy/copy';
import { formatDateShort } from '../../format/dates';
import { useFsParams } from '../../navigation/useFsNavigation';
import type { TransferWithProfiles } from '../model/transfers/activityService';
import { getScreenTitle } from '../model/transfers/transferStatus';
import { useFreshBalance } from '../useBalanceRefresh';
import { TransactionDetail } from './TransactionDetail';
import { useTransferDetails } from './useTransferDetails';

/** Gives the skeleton its shape. */
function createPlaceholder(): TransferWithProfiles {
  const time = now().toISOString();
  const someone = { kelmpayId: '', name: 'Someone', alias: 'someone' };
  return {
    transactionId: '',
    type: 'p2p',
    senderId: '',
    receiverId: '',
    amount: cad(-100),
    status: 'pending',
    requestStatus: 'pending',
    memo: '',
    createdAt: time,
    updatedAt: time,
    expiresAt: time,
    undiscoverable: true,
    sender: someone,
    receiver: someone,
  };
}

function LoadedScreen({ type, transactionId }: { type: string; transactionId: string }) {
  const user = useUser();
  const { transfer, hasFailed, retry } = useTransferDetails(type, transactionId);
  // The function is passed uncalled, so React runs it for the first render and keeps the result;
  // later renders get the same object with the same times.
  const [transactionDetailScreenData] = useState(createPlaceholder);
  const { SkeletonArea, connector, data } = useSkeleton({
    realData: transfer ?? transactionDetailScreenData,
    placeHolderData: transactionDetailScreenData,
    isLoadingPredicate: () => !transfer,
  });
  useFreshBalance();

  // Stays undefined until the transfer is there, so the made-up status and date don't reach the
  // header.
  const title =
    transfer &&
    `${getScreenTitle(transfer, { user })} ● ${formatDateShort(transfer.updatedAt, getLanguage())}`;
  return (
    <Screen header={<Header title={title} rightIconType={RightIconEnum.Help} />}>
      {hasFailed ? (
        <FailedState onRetry={retry} />
      ) : (
        <SkeletonArea connect={connector}>
          <TransactionDetail transfer={data} />
        </SkeletonArea>
      )}
    </Screen>
  );
}

/** A link may name another transfer while this screen stands. */
export function TransactionDetailsScreen() {
  const { type, transactionId } = useFsParams('transactionDetails');
  // A new id is a new key: React mounts the screen afresh, and the earlier transfer can't show
  // under the new id. A change of `type` alone keeps the state.
  return <LoadedScreen key={transactionId} type={type} transactionId={transactionId} />;
}
