/*
 * Shows the selected store's address with the reason why it takes no orders, and a button that
 * opens the store locator. Everything follows from the store context, so the note vanishes by
 * itself once the store is available again.
 */
import { useIntl } from 'react-intl';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useStoreContext } from '@/restaurants/storeContext';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { Card, CardText } from './cardParts';

/** Says why nothing can be ordered again now, and leads to another restaurant. */
export function StoreClosedNote() {
  const { formatMessage } = useIntl();
  const { store, noStoreSelected, isStoreOpenAndAvailable, isStoreOpenAndUnavailable } = useStoreContext();
  const { setStoreLocatorCallbackUrl } = useLocationContext();
  const { navigate } = useNavigation();
  // With no store selected there is nothing to explain, so the note stays away in that case too.
  if (noStoreSelected || isStoreOpenAndAvailable) return null;

  const chooseStore = () => {
    // Set before navigating, so that the store locator can lead back to the orders page after the
    // choice.
    setStoreLocatorCallbackUrl(routes.orders);
    navigate(routes.storeLocator);
  };
  return (
    <Card p="4" testID="store-closed-note">
      <CardText bold>{store.physicalAddress?.address1}</CardText>
      <CardText>
        {formatMessage({ id: isStoreOpenAndUnavailable ? 'storeNoOrderingBody' : 'storeClosedBody' })}
      </CardText>
      <ActionButton fullWidth mt="4" onPress={chooseStore} variant={ActionButtonVariants.OUTLINE}>
        {formatMessage({ id: 'selectNewRestaurantButton' })}
      </ActionButton>
    </Card>
  );
}
