import { initializeMenuPerformanceMonitors } from './menuMonitors';
import {
  initializeInterfaceStartPerformanceMonitors,
  initializeNativePerformanceMonitors,
} from './nativeMonitors';
import {
  initializeBottomTabPressToScanScreenQrCodedLoadedMonitor,
  initializeBottomTabPressToScanScreenRenderMonitor,
  initializeCartButtonPressedToLocationListRenderMonitor,
  initializeHomePageOffersTilePressToOfferImageLoadedMonitor,
  initializeHomePageTilePressedToLocationListRenderMonitor,
  initializeLocationOrderPressedToMenuScreenRenderMonitor,
  initializelocationSearchSelectedToLocationListRenderMonitor,
  initializeQuickActionOffersLoadedRenderMonitor,
  initializeStoreBannerPressedToLocationListRenderMonitor,
} from './startUpMonitors';
import { initializeStoreLocatorPerformanceMonitors } from './storeLocatorMonitors';

/** Installs the monitors that the app starts with, before it says that its script has started. */
export function initializePerformanceMonitors() {
  initializeNativePerformanceMonitors();
  initializeMenuPerformanceMonitors();
  initializeStoreLocatorPerformanceMonitors();
  initializeBottomTabPressToScanScreenQrCodedLoadedMonitor();
  initializeBottomTabPressToScanScreenRenderMonitor();
  initializeCartButtonPressedToLocationListRenderMonitor();
  initializeHomePageOffersTilePressToOfferImageLoadedMonitor();
  initializeHomePageTilePressedToLocationListRenderMonitor();
  initializelocationSearchSelectedToLocationListRenderMonitor();
  initializeLocationOrderPressedToMenuScreenRenderMonitor();
  initializeQuickActionOffersLoadedRenderMonitor();
  initializeInterfaceStartPerformanceMonitors();
  initializeStoreBannerPressedToLocationListRenderMonitor();
}
