/*
 * Shows the delivery address flow in a screen whose own scrolling is off, with the dialog for
 * unavailable items beside it. The hook called before rendering ties the guest's errand to leaving
 * this screen.
 */
import { useIntl } from 'react-intl';
import { ItemsUnavailableDialog } from '@/store-locator/components/ItemsUnavailableDialog';
import { useForgetErrandOnLeaving } from '@/store-locator/selection/useForgetErrandOnLeaving';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { DeliveryAddressContainer } from '../components/DeliveryAddressContainer';

export function DeliveryAddress() {
  const { formatMessage } = useIntl();
  useForgetErrandOnLeaving();
  return (
    <BaseScreen title={formatMessage({ id: 'delivery' })} noScrollView primaryRightSlot={null}>
      <DeliveryAddressContainer />
      <ItemsUnavailableDialog />
    </BaseScreen>
  );
}
