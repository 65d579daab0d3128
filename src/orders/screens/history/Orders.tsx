/*
 * Puts the list of past orders on its screen, and mounts the container for the details modal
 * beside that list rather than within a card.
 */
import { useIntl } from 'react-intl';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { useAccountOrdersFlow } from '../../accessors/useAccountOrdersFlow';
import { DetailsModalContainer } from '../details/OrderDetails';
import { AccountOrders } from './AccountOrders';

function AccountOrdersContainer() {
  const { goToDetailsModal } = useAccountOrdersFlow();
  return <AccountOrders onDisplayDetailsModal={goToDetailsModal} />;
}

const AccountOrdersPage = () => (
  <>
    <AccountOrdersContainer />
    <DetailsModalContainer />
  </>
);

export function Orders() {
  const { formatMessage } = useIntl();
  // The base screen must not scroll, because the list inside is a FlatList that scrolls and
  // windows its own rows.
  return (
    <BaseScreen noScrollView title={formatMessage({ id: 'recentOrders' })} variant="standard">
      <AccountOrdersPage />
    </BaseScreen>
  );
}
