import { useIntl } from 'react-intl';
import { checkServiceModeUnavailable } from '@/restaurants/model/openingHours';
import { getLocalizedServiceMode } from '@/restaurants/model/serviceModeMessages';
import { useStoreContext } from '@/restaurants/storeContext';
import { useOrderContext } from '../../orderContext';

/** Its function gives what to tell a guest whose service mode is closed at that moment. Catering never is. */
export function useClosedModeMessage() {
  const { formatMessage } = useIntl();
  const { store } = useStoreContext();
  const { serviceMode, isCatering } = useOrderContext();
  return () => {
    if (isCatering || !checkServiceModeUnavailable(serviceMode, store)) return undefined;
    const values = { serviceMode: getLocalizedServiceMode(serviceMode, formatMessage) };
    return formatMessage({ id: 'currentServiceModeUnavailable' }, values);
  };
}
