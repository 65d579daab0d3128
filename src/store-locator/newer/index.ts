// `StoreProvider` is missing here on purpose. The root navigator imports it from its own file, so that the rest isn't
// loaded at the start.
export { useLocationPredictions, usePlaceDetails } from './hooks/places';
export { useSearchRestaurants } from './hooks/useSearchRestaurants';
export { useStoreInfo } from './hooks/useStoreInfo';
export { StoreCard, StoreInfoSheet } from './list/StoreCard';
export { StoreList, StoreListTabs } from './list/StoreList';
export { StoreListEmpty } from './list/StoreListEmpty';
export { StoreMap } from './map/StoreMap';
export { StoreDeliverySheet, StoreTabs } from './search/StoreDeliverySheet';
export { StoreSearchBar } from './search/StoreSearchBar';
export { StoreContext, StoreProvider, useStoreContext } from './storeContext';
