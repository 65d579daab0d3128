import { initializeBrandPerformanceMonitors } from './brandMonitors';
import { initializeCartPerformanceMonitors } from './cartMonitors';
import { initializeMenuPerformanceMonitors } from './menuMonitors';
import { initializeNativePerformanceMonitors } from './nativeMonitors';
import { initializeStoreLocatorPerformanceMonitors } from './storeLocatorMonitors';

/** The other choice of monitors, for a build that watches the home page and the cart. */
export function initializePerformanceMonitors() {
  initializeNativePerformanceMonitors();
  initializeBrandPerformanceMonitors();
  initializeMenuPerformanceMonitors();
  initializeStoreLocatorPerformanceMonitors();
  initializeCartPerformanceMonitors();
}
