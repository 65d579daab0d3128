/*
 * Matches the locator's paths to modals and gathers them in one screen. The paths are split into
 * four groups, exported so that each can also be placed by itself; `StoreLocatorRoutes` places
 * them side by side under a header without a title.
 */
import { Route, Routes } from '@/core/navigation/location/Routes';
import { relativeRoutes } from '@/core/navigation/routes';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { StoreInfoModalContainer } from '../components/store-info/StoreInfoModalContainer';
import { useForgetErrandOnLeaving } from '../selection/useForgetErrandOnLeaving';
import { DeliveryAddressModal, NoStoresDeliveryModal } from './modals/deliveryModals';
import { GeolocationModal } from './modals/geolocationModals';
import { PickupModeModal } from './modals/PickupModeModal';

export const PickUpRoutes = () => (
  <Routes>
    <Route path={relativeRoutes.pickupMode} element={<PickupModeModal />} />
  </Routes>
);

export const DeliveryRoutes = ({
  deliveryModalPath = relativeRoutes.address,
}: {
  /**
   * Replaces the path of the address modal alone; the one for no stores stays fixed. Left out, as
   * below, it is the address route.
   */
  deliveryModalPath?: string;
}) => (
  <Routes>
    <Route path={deliveryModalPath} element={<DeliveryAddressModal />} />
    <Route path={relativeRoutes.noDeliveryStores} element={<NoStoresDeliveryModal />} />
  </Routes>
);

export const GeolocationRoutes = () => (
  <Routes>
    <Route path={relativeRoutes.locationService} element={<GeolocationModal />} />
  </Routes>
);

/**
 * Both patterns lead to the same container but name the param differently, `id` or `storeNumber`.
 * The second also allows further segments after the number.
 */
export const StoreInfoRoutes = () => (
  <Routes>
    <Route path={`${relativeRoutes.store}/:id`} element={<StoreInfoModalContainer />} />
    <Route path={`${relativeRoutes.store}/:storeNumber/*`} element={<StoreInfoModalContainer />} />
  </Routes>
);

/** The locator's modals, each as a screen of the stack. Links to a store open the screen `StoreInfo` instead. */
export function StoreLocatorRoutes() {
  // Called once for the whole screen and not in each modal, so a change from one modal to another
  // within it does not count as leaving.
  useForgetErrandOnLeaving();
  return (
    <BaseScreen title="" noScrollView primaryRightSlot={null}>
      <PickUpRoutes />
      <DeliveryRoutes />
      <GeolocationRoutes />
      <StoreInfoRoutes />
    </BaseScreen>
  );
}
