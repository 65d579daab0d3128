/*
 * Shows where a card is mailed and how long that takes. The address is read when the box appears
 * and stays behind a skeleton until that reading has ended, well or badly; the shipping time is
 * fixed copy.
 */
import { useEffect, useState } from 'react';
import { useSkeleton } from '@/vq-design-system/src';
import { logFsFailure } from '../../analytics/logFsFailure';
import { formatAddress, type KycAddress } from '../../application/model/kycAddress';
import { Line } from '../../components/controls/Line';
import { getCopy } from '../../copy/copy';
import { useShippingAddress } from '../useShippingAddress';
import { InfoBox, InfoRow } from './InfoBox';

/** `knownAddress` is shown if the box's own reading fails. */
export function ShippingAndDelivery({ knownAddress }: { knownAddress?: Partial<KycAddress> }) {
  const copy = getCopy().ShippingAndDelivery;
  // The default already applies during the reading, but isRead keeps it hidden until the end.
  const { address = knownAddress, fetchAddress } = useShippingAddress();
  const [isRead, setIsRead] = useState(false);
  useEffect(() => {
    // The catch comes before the then, so isRead turns true after a failure too. Otherwise the
    // skeleton would never go away.
    fetchAddress()
      .catch(logFsFailure('Unable to fetch the shipping address'))
      .then(() => setIsRead(true));
  }, [fetchAddress]);
  const { data, SkeletonArea, connector } = useSkeleton({
    realData: formatAddress(address, true) ?? '',
    placeHolderData: `${copy.shippingAddress}\n${copy.shippingAddress}`,
    isLoadingPredicate: () => !isRead,
  });

  return (
    <InfoBox>
      <SkeletonArea connect={connector}>
        <InfoRow icon="LocationPin" title={copy.shippingAddress} text={data} numberOfLines={2} />
      </SkeletonArea>
      <Line marginY="0" />
      <InfoRow icon="Mailbox" title={copy.shippingTimeLabel} text={copy.shippingTimeText} />
    </InfoBox>
  );
}
