/*
 * Decides which buttons stand under a selected store, what each one does and which message
 * explains that ordering is not possible. Flags give the list of buttons, `useStoreActionOptions`
 * adds text, icon, state and handler to each, and `StoreActionsView` draws them. The info button
 * opens the store's page, while the others go through `useOrderFromStore`. Both ways can open the
 * same region modal, whose state lives in `StoreActions`.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { defaultStoreCardButtonOptionsOrder, StoreCardButtonOptions } from '@/core/flags/flagVariations';
import { useLocale } from '@/core/locale/intlContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useGetRestaurantAvailabilityFn } from '@/restaurants/queries/useGetRestaurantFn';
import { useIsMobileOrderingAvailable } from '@/restaurants/useOrderingRules';
import { useServiceModeStatus } from '@/restaurants/useServiceModeStatus';
import { isAbroad } from '../../model/storePlace';
import { useOrderFromStore } from '../../selection/useOrderFromStore';
import { FadeIn } from '../motion';
import type { RestaurantProps } from '../store-card/storeCardTexts';
import { ChangeRegionModal } from './ChangeRegionModal';
import { ACTION_BUTTON_ICONS, type StoreActionOption, StoreActionsView } from './StoreActionsView';

const { INFO, OFFERS } = StoreCardButtonOptions;

/**
 * The flag's values come from outside the code, so they are checked against the enum before they
 * are used as keys for icons and messages.
 */
const isOption = (value: string): value is StoreCardButtonOptions =>
  Object.values<string>(StoreCardButtonOptions).includes(value);

export function useStoreCardButtonOptions() {
  const order = useFlag(LaunchDarklyFlag.STORE_CARD_BUTTON_OPTIONS);
  const hasOffers = useFlag(LaunchDarklyFlag.ENABLE_OFFERS);
  // Without a flag value the default order holds. An empty object is still a value and gives no
  // buttons.
  const listed: string[] = order ? Object.values(order) : defaultStoreCardButtonOptionsOrder;
  // Keeps the order of the flag. The values `order`, `other`, `offers` give only `order` while
  // offers are off, since `other` is no known option.
  return listed.filter(isOption).filter((option) => option !== OFFERS || hasOffers);
}

/** Why the guest can't order there now. */
export function useMessage({ restaurant }: RestaurantProps) {
  const { formatMessage } = useIntl();
  const { availablePickupServiceModes } = useServiceModeStatus(restaurant);
  const takesMobileOrders = useIsMobileOrderingAvailable(restaurant);
  const isAvailable = useGetRestaurantAvailabilityFn();
  // The first reason that applies wins, so a store without mobile ordering gets that message even
  // when it is also closed. Undefined means that nothing stands in the way.
  if (!restaurant.hasMobileOrdering) return formatMessage({ id: 'storeDoesNotHaveMobileOrdering' });
  if (availablePickupServiceModes.length === 0) return formatMessage({ id: 'locationClosed' });
  return takesMobileOrders && isAvailable(restaurant)
    ? undefined
    : formatMessage({ id: 'mobileOrderingUnavailable' });
}

function useStoreActionOptions({
  restaurant,
  setShowChangeRegionModal,
}: RestaurantProps & { setShowChangeRegionModal: (isShown: boolean) => void }): StoreActionOption[] {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { region } = useLocale();
  // `running` is the id of the option being worked on, so only that button shows as loading.
  const { select, running } = useOrderFromStore(restaurant, () => setShowChangeRegionModal(true));
  const showInfo = () => {
    // The details are in the region's own content system, as are menu and prices.
    if (isAbroad(restaurant, region)) return setShowChangeRegionModal(true);
    navigate(routes.store, { state: { storeNumber: restaurant.number ?? '' } });
  };

  // An option's id serves as message id and as icon key too, so a new option needs an entry in
  // both.
  return useStoreCardButtonOptions().map((id) => ({
    id,
    text: formatMessage({ id }),
    icon: ACTION_BUTTON_ICONS[id],
    // Closed and offline stores can be pressed, because the list may be some minutes old.
    disabled: id !== INFO && !restaurant.hasMobileOrdering,
    loading: id === running,
    onClick: id === INFO ? showInfo : () => select(id),
  }));
}

/** The row under the selected card. */
export function StoreActions({ restaurant }: RestaurantProps) {
  const [showChangeRegionModal, setShowChangeRegionModal] = useState(false);
  const message = useMessage({ restaurant });
  const options = useStoreActionOptions({ restaurant, setShowChangeRegionModal });
  return (
    <FadeIn>
      <StoreActionsView options={options} message={message} />
      {showChangeRegionModal && (
        <ChangeRegionModal restaurant={restaurant} onDismiss={() => setShowChangeRegionModal(false)} />
      )}
    </FadeIn>
  );
}
