/*
 * Wraps the global `performance` timeline so that its failures reach the log instead of the
 * caller. Callers set marks by name, then measure between them; `getMeasureAndClearMarks` also
 * tidies up, while `logMeasurement` leaves its marks and its measure in place.
 */
import { defaultLogger } from '../logging/defaultLogger';

export const PerformanceMarks = {
  PRICE_START: 'marks.price_order.start',
  PRICE_END: 'marks.price_order.end',
  COMMIT_START: 'marks.commit_order.start',
  COMMIT_END: 'marks.commit_order.end',
  MAIN_MENU_LOADING_START: 'marks.main_menu_loading.start',
  MENU_SECTION_LOADING_START: 'marks.menu_section_loading.start',
  MENU_PRODUCT_LOADING_START: 'marks.menu_product_loading.start',
  CART_TOTALS_LOADING_FINISHED: 'marks.cart_totals_loading.finished',
  APP_LOADING_START: 'marks.app_loading.start',
  MAIN_MENU_LOADING_FINISHED: 'marks.main_menu_loading.finished',
  APP_ROOT_START: 'marks.app_root.start',
} as const;

export const Measures = {
  PRICE: 'measure.price_order',
  COMMIT: 'measure.commit_order',
  MENU_LOADING: 'measure.menu_loading',
  APP_LOADING: 'measure.app_loading',
} as const;

/** The timeline must never harm what it times: a call that fails is logged and gives nothing. */
function guard<T>(call: string, details: object, run: () => T): T | undefined {
  try {
    return run();
  } catch (error) {
    // The message comes after the spread, so `details` cannot replace it.
    defaultLogger.error({ error, ...details, message: `Performance.${call} error` });
    return undefined;
  }
}

export const setMark = (mark: string) => {
  guard('mark', { mark }, () => performance.mark(mark));
};

export const clearMark = (mark: string) => {
  guard('clearMarks', { mark }, () => performance.clearMarks(mark));
};

export const clearMeasures = (measure: string) => {
  guard('clearMeasures', { measure }, () => performance.clearMeasures(measure));
};

/** Measures from a mark to another one, or to now. */
export const logMeasurement = (measure: string, startingMark: string, endingMark?: string) =>
  guard('measure', { startingMark, measure }, () => performance.measure(measure, startingMark, endingMark));

/** The milliseconds between two marks, which are gone afterwards. */
export function getMeasureAndClearMarks(measure: string, ...marks: string[]): number | undefined {
  // The first two marks bound the measurement, but every mark passed is cleared below, so further
  // ones can be tidied up in the same call.
  const [start, end] = marks;
  const measured = guard('measure', { marks, measure }, () => performance.measure(measure, start, end));
  // A failed measurement returns before the clearing. A start mark whose end is still missing
  // therefore survives and can be measured later.
  if (!measured) return undefined;
  for (const mark of marks) clearMark(mark);
  return guard('getEntriesByName', { marks, measure }, () => {
    // Entries of one name come in order of their start time. Without the clearing that follows, a
    // later call would find the old measure first and return its duration again.
    const [first] = performance.getEntriesByName(measure);
    performance.clearMeasures(measure);
    return first?.duration;
  });
}
