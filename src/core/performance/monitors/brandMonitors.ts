/*
 * Times three waits that begin when the script starts and end when a kind of home page content
 * first appears. They are built with `betweenFirstEvents`, so later images or renders change
 * nothing.
 */
import { AppEventName } from '../../events/eventNames';
import { TraceName } from '../traceNames';
import { betweenFirstEvents, install } from './monitor';

const from = AppEventName.APP_SCRIPT_START;

/** How long the home page takes to show its first hero, marketing tile and offers. */
export function initializeBrandPerformanceMonitors() {
  install(
    betweenFirstEvents({
      trace: TraceName.SCRIPT_START_TO_FIRST_MAIN_HERO_IMAGE_VISIBLE,
      from,
      to: AppEventName.MAIN_HERO_IMAGE_LOADED,
    }),
  );
  // `isMeasured` also sets a mark named after `from` and logs the time since it at the end.
  install(
    betweenFirstEvents({
      trace: TraceName.SCRIPT_START_TO_FIRST_MARKETING_TILE_VISIBLE,
      from,
      to: AppEventName.MARKETING_IMAGE_LOADED,
      isMeasured: true,
    }),
  );
  install(
    betweenFirstEvents({
      trace: TraceName.SCRIPT_START_TO_OFFERS_CAROUSEL_RENDER,
      from,
      to: AppEventName.OFFERS_CAROUSEL_RENDER,
      isMeasured: true,
    }),
  );
}
