/*
 * Takes the guest from a card to the menu: it fetches the store's record, works out a service
 * mode, selects both and then navigates. The caller gets a press handler whose failures are logged
 * and announced in a toast, so it needs no error handling of its own.
 */
import { useNetworkContext } from '@/api/network/networkContext';
import { getDefaultServiceMode } from '@/cart/model/serviceModeList';
import { useOrderContext } from '@/cart/orderContext';
import { announceToast } from '@/core/events/toastChannel';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { now } from '@/core/time/clock';
import { getServiceModeStatuses } from '@/restaurants/model/serviceModeStatus';
import { getRestaurant } from '@/restaurants/queries/restaurantQueries';
import { useOrderingRules } from '@/restaurants/useOrderingRules';

/** Selects the store with this id, and then opens its menu. */
export function useOrderFromCard(id: string) {
  const { connection, sanityEndpoints } = useNetworkContext();
  const { selectStore, selectServiceMode } = useOrderContext();
  const { navigate } = useNavigation();
  const preferredMode = useFlag(LaunchDarklyFlag.DEFAULT_SERVICE_MODE_IN_STORE);
  const rules = useOrderingRules();

  const order = async () => {
    const [store] = await getRestaurant(sanityEndpoints.groq, { connection, id });
    // An empty answer becomes an error here, so that it takes the same way out as a failed
    // request.
    if (!store) throw new Error(`The content system has no store ${id}`);
    // The clock is read at the press, so the mode fits that moment and not the last render.
    const mode = getDefaultServiceMode(getServiceModeStatuses(store, rules, now()), preferredMode);
    // Navigation is chained onto the mode's selection inside the callback, so the menu isn't
    // opened before that selection has gone through.
    await selectStore(store, () => selectServiceMode(mode).then(() => navigate(ROUTES.MENU.MAIN)), mode);
  };

  return () =>
    order().catch((error: unknown) => {
      defaultLogger.error({ error, message: 'The store could not be selected' });
      announceToast({ variant: 'error', messageId: 'storeSelectionFailed' });
    });
}
