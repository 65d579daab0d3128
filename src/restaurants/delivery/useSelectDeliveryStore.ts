/*
 * Choosing a delivery store writes the guest's address choice into the order, switches the order
 * to delivery and then navigates. The hook returns one function, which hands that work to
 * `selectStore` as a callback, so `selectStore` decides when it runs. Where the guest goes next
 * depends on what the errand in the location context is waiting for: a menu item leads back to
 * that item, and any other step goes to `goOn`.
 */
import { useOrderContext } from '@/cart/orderContext';
import { ServiceMode } from '@/core/constants/ordering';
import { logFailure } from '@/core/logging/logFailure';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { useStaticMenuContext } from '@/menu/staticMenuContext';
import { getNextStep } from '@/store-locator/model/nextStep';
import { useGoOn } from '@/store-locator/selection/useGoOn';
import { useStaticMenuRedirect } from '@/store-locator/useStaticMenuRedirect';
import type { Restaurant } from '../model/restaurant';
import type { DeliveryAddressChoice } from './deliveryAddress';

const { DELIVERY } = ServiceMode;

/** Makes the order a delivery from a store, and returns the guest to where the search began. */
export function useSelectDeliveryStore(isSearchShown: () => boolean) {
  const { selectStore, selectServiceMode, setDeliveryAddress, setDeliveryInstructions, setOrderPhoneNumber } =
    useOrderContext();
  const { checkStaticMenuItemAvailability } = useStaticMenuContext();
  const returnToStaticMenuItem = useStaticMenuRedirect();
  const { errand } = useLocationContext();
  const goOn = useGoOn();

  const returnToItem = async (store: Restaurant) => {
    // A rejected check goes to the logger, so the return to the item below still follows.
    await checkStaticMenuItemAvailability(store, DELIVERY).catch(
      logFailure('The waiting item could not be checked at the delivering store'),
    );
    await returnToStaticMenuItem({ restaurant: store, serviceMode: DELIVERY });
  };

  const takeIntoOrder = async (store: Restaurant, choice: DeliveryAddressChoice) => {
    const { address, coordinates, shouldSaveAddress: shouldSave } = choice;
    setDeliveryAddress({ ...address, shouldSave, latitude: coordinates?.lat, longitude: coordinates?.lng });
    // Missing instructions are written as an empty text, so the setter runs for each choice.
    setDeliveryInstructions(choice.deliveryInstructions ?? '');
    setOrderPhoneNumber(choice.phoneNumber);
    await selectServiceMode(DELIVERY);

    // The errand is read after the mode has been awaited, so the step reflects what is waiting at
    // that moment.
    const step = getNextStep({ isModeKnown: true, waiting: errand.get().kind });
    if (step === 'menuItem') await returnToItem(store);
    else goOn(step);
  };

  return (store: Restaurant, choice: DeliveryAddressChoice) =>
    selectStore(store, () => takeIntoOrder(store, choice), DELIVERY, isSearchShown);
}
