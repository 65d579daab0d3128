/*
 * Installs one set of monitors by calling their installers in turn. The menu monitor, for one,
 * registers listeners that are not handed back here, so a second call would leave it listening
 * twice and start its traces twice. `mainAppMonitors.ts` exports a function of the same name with
 * another set, which shares some of these installers.
 */
import { initializeMenuPerformanceMonitors } from './monitors/menuMonitors';
import {
  initializeInterfaceStartPerformanceMonitors,
  initializeNativePerformanceMonitors,
} from './monitors/nativeMonitors';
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
} from './monitors/startUpMonitors';
import { initializeStoreLocatorPerformanceMonitors } from './monitors/storeLocatorMonitors';

/** Installs the monitors that the app starts with, before it says that its script has started. */
export function initializePerformanceMonitors() {
  initializeNativePerformanceMonitors();
  initializeMenuPerformanceMonitors();
  initializeStoreLocatorPerformanceMonitors();
  // Order shows where two monitors hear the same event: a press on the scan tab starts this trace
  // before the render trace installed next, and the test expects them so.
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
