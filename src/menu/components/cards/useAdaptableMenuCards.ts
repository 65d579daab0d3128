/*
 * Picks the cards for a signed-in or signed-out guest and drops those whose target can't be
 * offered. The query's result gives the group, and each card in it is then checked against the
 * store's menu, the time of day or, for offers, the availability status. It also turns a card into
 * its link, with the menu element taking precedence over the free path in both places.
 */
import type { AdaptableMenuCardFragment } from '@/api/content/generated/menuFeatures';
import { useFeaturesContext } from '@/content/featuresContext';
import { routes } from '@/core/navigation/routes';
import { useAuthContext } from '@/identity/authContext';
import { useStoreContext } from '@/restaurants/storeContext';
import { usePosVendor } from '@/restaurants/usePosVendor';
import { useDayPartContext } from '../../dayPartContext';
import { useAdaptableMenuCardsQuery } from '../../hooks/adaptableMenuCardsExperiment';
import { useHasConnectorHours } from '../../hooks/menuSwitches';
import { useIsMenuDataAvailableByDayPart } from '../../hooks/useIsMenuDataAvailableByDayPart';
import { useStoreMenuReader } from '../../hooks/useStoreMenuReader';
import { useMainMenuContext } from '../../mainMenuContext';
import { getAvailabilityStatus } from '../../model/availability/availabilityStatus';
import { optionToUrl } from '../../model/identifiers';
import { ItemAvailabilityStatus } from '../../model/menuObject';
import { toMenuObject } from '../../model/normalize';

export type MenuCard = AdaptableMenuCardFragment;

/** Where a card leads. */
export function getAdaptableMenuCard({ menuElement, path }: Pick<MenuCard, 'menuElement' | 'path'>) {
  // The path counts only without a menu element, and a null path becomes undefined.
  if (!menuElement) return path?.locale ?? undefined;
  return 'loyaltyEngineId' in menuElement && menuElement.loyaltyEngineId
    ? `${routes.loyaltyOfferList}/${menuElement.loyaltyEngineId}`
    : optionToUrl(menuElement);
}

/**
 * A guest without a store still sees offer cards, as the status for that case is let through.
 */
const WORTH_SHOWING: readonly ItemAvailabilityStatus[] = [
  ItemAvailabilityStatus.AVAILABLE,
  ItemAvailabilityStatus.STORE_NOT_SELECTED,
];

/** The editors' cards for this guest, without those that lead to something the store doesn't sell now. */
export function useAdaptableMenuCards(): MenuCard[] {
  const { featureMenuId = '' } = useFeaturesContext();
  const { data } = useAdaptableMenuCardsQuery(featureMenuId);
  const { isAuthenticated } = useAuthContext();
  const { isStaticMenu } = useMainMenuContext();
  const { isAvailable } = useStoreMenuReader();
  const { isAvailableNow, getAvailableItems } = useIsMenuDataAvailableByDayPart();
  const { activeDayParts } = useDayPartContext();
  const { prices } = useStoreContext();
  const { vendor } = usePosVendor();
  const enableMenuDayPartViaConnector = useHasConnectorHours();

  function passes({ menuElement, path }: MenuCard) {
    // The order matters: a card with just a path has no product to check, and a static menu skips
    // the availability checks.
    if (!menuElement) return Boolean(path?.locale);
    if (isStaticMenu) return true;
    if (!('incentives' in menuElement)) return isAvailable(menuElement) && isAvailableNow(menuElement);
    const terms = { activeDayParts, prices, vendor, getAvailableItems, enableMenuDayPartViaConnector };
    // Only the first incentive decides, however many the offer has.
    return WORTH_SHOWING.includes(
      getAvailabilityStatus({ ...terms, data: toMenuObject(menuElement.incentives?.[0]) }),
    );
  }

  // Without data or a group the result is an empty list.
  const group =
    data?.FeatureMenu?.[isAuthenticated ? 'authAdaptableMenuCardGroup' : 'unauthAdaptableMenuCardGroup'];
  return (group?.Cards ?? []).filter(passes);
}
