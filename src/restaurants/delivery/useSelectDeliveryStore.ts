import { useOrderContext } from '@/cart/orderContext';
import { ServiceMode } from '@/core/constants/ordering';
import { logFailure } from '@/core/logging/logFailure';
import { outsidePath } from '@/core/navigation/destination';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useStaticMenuContext } from '@/menu/staticMenuContext';
import { useStaticMenuRedirect } from '@/store-locator/useStaticMenuRedirect';
import type { Restaurant } from '../model/restaurant';
import type { DeliveryAddressChoice } from './deliveryAddress';

const { DELIVERY } = ServiceMode;

/** Makes the order a delivery from a store, and returns the guest to where the search began. */
export function useSelectDeliveryStore(isSearchShown: () => boolean) {
  const {
    selectStore,
    selectServiceMode,
    setDeliveryAddress,
    setDeliveryInstructions,
    setOrderPhoneNumber,
    reorder,
  } = useOrderContext();
  const { selectedStaticMenuItemId, checkStaticMenuItemAvailability } = useStaticMenuContext();
  const returnToStaticMenuItem = useStaticMenuRedirect();
  const { storeLocatorCallbackUrl } = useLocationContext();
  const { navigate } = useNavigation();

  const takeIntoOrder = async (store: Restaurant, choice: DeliveryAddressChoice) => {
    const { address, coordinates, shouldSaveAddress: shouldSave } = choice;
    setDeliveryAddress({ ...address, shouldSave, latitude: coordinates?.lat, longitude: coordinates?.lng });
    setDeliveryInstructions(choice.deliveryInstructions ?? '');
    setOrderPhoneNumber(choice.phoneNumber);
    await selectServiceMode(DELIVERY);
    if (!isSearchShown()) return;

    if (reorder.pendingReorder) return reorder.setShouldHandleReorder(true);
    if (selectedStaticMenuItemId) {
      await checkStaticMenuItemAvailability(store, DELIVERY).catch(
        logFailure('The waiting item could not be checked at the delivering store'),
      );
      await returnToStaticMenuItem({ restaurant: store, serviceMode: DELIVERY });
      return;
    }
    navigate(outsidePath(storeLocatorCallbackUrl || routes.menu), {
      popCurrent: storeLocatorCallbackUrl === routes.cart ? 2 : 1,
    });
  };

  return (store: Restaurant, choice: DeliveryAddressChoice) =>
    selectStore(store, () => takeIntoOrder(store, choice), DELIVERY);
}
