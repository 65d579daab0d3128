/*
 * Works out which store tabs to show and in what order. The given order, or the default one if
 * there is none, is reduced to known tabs; signed-out guests then get nearby in front, and
 * delivery may be removed last.
 */
import { ServiceMode } from '@/core/constants/ordering';
import { defaultOrderLocatorTabVariation, OrderLocatorTab } from '@/core/flags/flagVariations';

const { DELIVERY, NEARBY } = OrderLocatorTab;

const isTab = (value: string): value is OrderLocatorTab =>
  Object.values<string>(OrderLocatorTab).includes(value);

interface TabFacts {
  order: Record<string, string> | null | undefined;
  isAuthenticated: boolean;
  serviceMode: ServiceMode | null | undefined;
  hasCateringDelivery: boolean;
}

export function getLocatorTabs({
  order,
  isAuthenticated,
  serviceMode,
  hasCateringDelivery,
}: TabFacts): OrderLocatorTab[] {
  // Integer-like keys are read in ascending order, so { 1: 'nearby', 0: 'favorite' } gives
  // favorite first.
  const listed = Object.values<string>(order ?? defaultOrderLocatorTabVariation).filter(isTab);
  // Nearby is filtered out before it is put in front, so it can't appear twice.
  const tabs = isAuthenticated ? listed : [NEARBY, ...listed.filter((tab) => tab !== NEARBY)];
  const hidesDelivery =
    serviceMode === ServiceMode.CATERING_DELIVERY ||
    (serviceMode === ServiceMode.CATERING_PICKUP && !hasCateringDelivery);
  return hidesDelivery ? tabs.filter((tab) => tab !== DELIVERY) : tabs;
}
