import { getPosVendorFromStore } from './model/posVendor';
import { useServiceModeContext } from './serviceModeContext';
import { useStoreContext } from './storeContext';

/** The vendor key of the selected store in the current service mode. */
export function usePosVendor() {
  const { store } = useStoreContext();
  const { serviceMode } = useServiceModeContext();
  const vendor = getPosVendorFromStore(store, serviceMode);
  return { vendor };
}
