/**
 * Names the two ways of viewing stores, list and map, with lookups by view for the analytics
 * event, icon and label, and a function that gives the opposite view. The lookup keys must equal
 * the values of StoreLocatorViews.
 */
export const StoreLocatorViews = { LIST_VIEW: 'listView', MAP_VIEW: 'mapView' } as const;
export type StoreLocatorViews = (typeof StoreLocatorViews)[keyof typeof StoreLocatorViews];

export const MPARTICLE_VIEW_EVENT_MAP = {
  listView: 'Selected list view',
  mapView: 'Selected map view',
} as const;

/** The switch names the view that it leads to. */
export const VIEW_ICON_MAP = { listView: 'map', mapView: 'list' } as const;
export const VIEW_MESSAGE_ID_MAP = { listView: 'map', mapView: 'list' } as const;

export const otherView = (view: StoreLocatorViews) =>
  view === StoreLocatorViews.LIST_VIEW ? StoreLocatorViews.MAP_VIEW : StoreLocatorViews.LIST_VIEW;

export interface ViewSwitchProps {
  currentView: StoreLocatorViews;
  updateStoreLocatorView: (view: StoreLocatorViews) => void;
}
