import { initializeBrandPerformanceMonitors } from './monitors/brandMonitors';
import { initializeCartPerformanceMonitors } from './monitors/cartMonitors';
import { initializeMenuPerformanceMonitors } from './monitors/menuMonitors';
import { initializeNativePerformanceMonitors } from './monitors/nativeMonitors';
import { initializeStoreLocatorPerformanceMonitors } from './monitors/storeLocatorMonitors';

/** The other choice of monitors, for a build that watches the home page and the cart. */
export function initializePerformanceMonitors() {
  initializeNativePerformanceMonitors();
  initializeBrandPerformanceMonitors();
  initializeMenuPerformanceMonitors();
  initializeStoreLocatorPerformanceMonitors();
  initializeCartPerformanceMonitors();
}
