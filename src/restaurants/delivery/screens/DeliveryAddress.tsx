import { useIntl } from 'react-intl';
import { ItemsUnavailableDialog } from '@/store-locator/components/ItemsUnavailableDialog';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { DeliveryAddressContainer } from '../components/DeliveryAddressContainer';

export function DeliveryAddress() {
  const { formatMessage } = useIntl();
  return (
    <BaseScreen title={formatMessage({ id: 'delivery' })} noScrollView primaryRightSlot={null}>
      <DeliveryAddressContainer />
      <ItemsUnavailableDialog />
    </BaseScreen>
  );
}
