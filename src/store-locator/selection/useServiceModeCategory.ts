/*
 * Tracks whether a guest is looking for pickup, delivery or catering, apart from the mode of the
 * order itself. The category starts as the first one that the flags offer, and is brought into
 * line again when the order's mode or the path changes; between such changes the guest's own
 * choice stands. `useWantsCatering` prefers the category given by the context and falls back to
 * the order's mode.
 */
import { createContext, use, useState } from 'react';
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { routes } from '@/core/navigation/routes';
import { isCatering, isDelivery, ServiceModeCategory } from '@/restaurants/model/serviceModes';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';

const { CATERING, DELIVERY, PICKUP } = ServiceModeCategory;
const labels = { PICKUP: 'pickUp', DELIVERY: 'delivery', CATERING: 'catering' } as const;

/** What the guest is looking for a store for. The order's own mode changes only with the store. */
export const WantedCategoryContext = createContext<ServiceModeCategory | undefined>(undefined);

export function useWantsCatering() {
  const wanted = use(WantedCategoryContext);
  const { serviceMode } = useServiceModeContext();
  return wanted ? wanted === CATERING : isCatering(serviceMode);
}

function useOfferedCategories(): ServiceModeCategory[] {
  const isDeliveryOnly = useFlag(LaunchDarklyFlag.ENABLE_DELIVERY_ONLY);
  const hasDelivery = useFlag(LaunchDarklyFlag.ENABLE_DELIVERY);
  const hasCatering = useFlag(LaunchDarklyFlag.ENABLE_CATERING);
  const hasCateringDelivery = useFlag(LaunchDarklyFlag.ENABLE_CATERING_DELIVERY);
  // Takes precedence over the other flags: neither pickup nor catering is offered then.
  if (isDeliveryOnly) return [DELIVERY];
  // The order matters, because the first entry becomes the category at the start.
  return [
    PICKUP,
    ...(hasDelivery ? [DELIVERY] : []),
    ...(hasCatering || hasCateringDelivery ? [CATERING] : []),
  ];
}

export function useServiceModeCategory() {
  const { formatMessage } = useIntl();
  const { serviceMode } = useServiceModeContext();
  const { pathname } = useLocationContext().location;
  const offered = useOfferedCategories();
  const [serviceModeCategory, setServiceModeCategory] = useState(offered[0] ?? PICKUP);

  const circumstances = `${serviceMode} ${pathname}`;
  const [setFor, setSetFor] = useState('');
  // Setting state while rendering makes React render again before it shows the old category. The
  // new circumstances are stored at once, or this would repeat without end. If the mode turns from
  // TAKEOUT to CATERING_PICKUP on the same path, the string differs and catering is chosen.
  if (setFor !== circumstances) {
    setSetFor(circumstances);
    if (isCatering(serviceMode)) setServiceModeCategory(CATERING);
    // An order that has just become a delivery keeps the address form open until the guest is led on.
    else if (pathname === routes.storeLocator && !isDelivery(serviceMode)) setServiceModeCategory(PICKUP);
  }

  return {
    serviceModeCategory,
    setServiceModeCategory,
    serviceModeCategoryOptions: offered.map((value) => ({
      value,
      label: formatMessage({ id: labels[value] }),
    })),
  };
}
