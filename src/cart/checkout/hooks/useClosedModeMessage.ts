import { useIntl } from 'react-intl';
import { checkServiceModeUnavailable } from '@/restaurants/model/openingHours';
import { getLocalizedServiceMode } from '@/restaurants/model/serviceModeMessages';
import { useStoreContext } from '@/restaurants/storeContext';
import { useOrderContext } from '../../orderContext';

/** Its function gives what to tell a guest whose service mode is closed at that moment, or no longer offered. */
export function useClosedModeMessage() {
  const { formatMessage } = useIntl();
  const { store, serviceModeStatus } = useStoreContext();
  const { serviceMode, isCatering } = useOrderContext();
  return () => {
    const isOffered = !serviceMode || serviceModeStatus[serviceMode]?.available !== false;
    // Catering is ordered for a later day.
    const isOpen = isCatering || !checkServiceModeUnavailable(serviceMode, store);
    if (isOffered && isOpen) return undefined;
    const values = { serviceMode: getLocalizedServiceMode(serviceMode, formatMessage) };
    return formatMessage({ id: 'currentServiceModeUnavailable' }, values);
  };
}
