/*
 * Shows a store's details as a screen of its own, together with the dialog for unavailable items.
 * `useForgetErrandOnLeaving` is called by the screen itself, so it stays in force until the screen
 * goes away.
 */
import { useIntl } from 'react-intl';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { ItemsUnavailableDialog } from '../components/ItemsUnavailableDialog';
import { StoreInfoModalContainer } from '../components/store-info/StoreInfoModalContainer';
import { useForgetErrandOnLeaving } from '../selection/useForgetErrandOnLeaving';

export function StoreInfo() {
  const { formatMessage } = useIntl();
  useForgetErrandOnLeaving();
  return (
    <BaseScreen
      title={formatMessage({ id: 'storeLocator' })}
      variant="standard"
      noScrollView
      primaryRightSlot={null}
    >
      <StoreInfoModalContainer />
      <ItemsUnavailableDialog />
    </BaseScreen>
  );
}
