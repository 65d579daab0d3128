/*
 * Follows the menu as a chain of steps, where an event counts if it fits the step reached so far.
 * Choosing a store starts the chain, tile images and clicks move it along, and the loaded calories
 * end it. Each wait on the way gets a trace for `perfTracker`, plus a mark from which its
 * measurement is taken.
 */
import { AppEventName } from '../../events/eventNames';
import { Measures, PerformanceMarks } from '../performanceMarks';
import { TraceName } from '../traceNames';
import { type EventPayload, install, type Monitor, type Reaction } from './monitor';

/**
 * Maps both ways, from name to number and back, as a numeric enum does.
 */
export const MenuPerformanceStep = {
  NOT_STARTED: 0,
  MENU_SECTIONS_START: 1,
  MENU_SECTIONS_END: 2,
  MENU_SECTION_START: 3,
  MENU_SECTION_END: 4,
  MENU_ITEM: 5,
  0: 'NOT_STARTED',
  1: 'MENU_SECTIONS_START',
  2: 'MENU_SECTIONS_END',
  3: 'MENU_SECTION_START',
  4: 'MENU_SECTION_END',
  5: 'MENU_ITEM',
} as const;
/**
 * `Extract` keeps the numbers and drops the names that the reverse entries add.
 */
type Step = Extract<(typeof MenuPerformanceStep)[keyof typeof MenuPerformanceStep], number>;

/**
 * Clicks on tiles with other ids leave the step as it is and start no trace.
 */
const tracedSections = ['section_7413', 'dc59b92a-0d0d-4afa-a78e-1dc80945ef9b'];

/** Whether a menu tile is one of those whose loading is followed. */
export function getSanityItemTraceInfo(sanityId: string) {
  const isTraced = tracedSections.includes(sanityId);
  return { shouldTrace: isTraced, isSection: isTraced };
}

const menuLoading = (from: string) => ({ name: Measures.MENU_LOADING, from });

function openTile({ sanityId = '', isOnMainMenu, attributes }: EventPayload, step: Step) {
  const { shouldTrace, isSection } = getSanityItemTraceInfo(sanityId);
  // A tile on the main menu counts once the sections have loaded (2), a tile inside a section once
  // that section has (4).
  const expected = isOnMainMenu
    ? MenuPerformanceStep.MENU_SECTIONS_END
    : MenuPerformanceStep.MENU_SECTION_END;
  if (!shouldTrace || step !== expected) return undefined;
  const reaction: Reaction<Step> =
    isOnMainMenu && isSection
      ? {
          state: MenuPerformanceStep.MENU_SECTION_START,
          start: TraceName.MENU_SECTION_LOAD,
          mark: PerformanceMarks.MENU_SECTION_LOADING_START,
        }
      : {
          state: MenuPerformanceStep.MENU_ITEM,
          start: TraceName.MENU_ITEM_LOAD,
          mark: PerformanceMarks.MENU_PRODUCT_LOADING_START,
        };
  return { ...reaction, attributes };
}

/** Follows a guest from the chosen store to the sections, into a section and to a product. */
const menuMonitor: Monitor<Step> = {
  initialState: MenuPerformanceStep.NOT_STARTED,
  on: {
    // Starts the chain anew from whatever step it was at. With an item already selected, the menu
    // isn't timed.
    [AppEventName.RESTAURANT_SELECTED_ON_ORDER]: (payload) =>
      payload.selectedStaticMenuItemId
        ? undefined
        : {
            state: MenuPerformanceStep.MENU_SECTIONS_START,
            start: TraceName.MENU_SECTIONS_LOAD,
            attributes: payload,
            mark: PerformanceMarks.MAIN_MENU_LOADING_START,
          },
    [AppEventName.MENU_TILE_IMAGE_LOADED]({ isOnMainMenu }, step) {
      // The first image ends the wait; those after it find the step already moved on.
      if (isOnMainMenu && step === MenuPerformanceStep.MENU_SECTIONS_START) {
        return {
          state: MenuPerformanceStep.MENU_SECTIONS_END,
          stop: TraceName.MENU_SECTIONS_LOAD,
          measure: menuLoading(PerformanceMarks.MAIN_MENU_LOADING_START),
        };
      }
      if (!isOnMainMenu && step === MenuPerformanceStep.MENU_SECTION_START) {
        return {
          state: MenuPerformanceStep.MENU_SECTION_END,
          stop: TraceName.MENU_SECTION_LOAD,
          measure: menuLoading(PerformanceMarks.MENU_SECTION_LOADING_START),
        };
      }
      return undefined;
    },
    [AppEventName.MENU_TILE_CLICKED]: openTile,
    // Back at 0, the chain needs another store choice. `install` compares the state with
    // `undefined`, so this 0 is taken over like any other step.
    [AppEventName.MENU_ITEM_CALORIES_LOADED]: (_, step) =>
      step === MenuPerformanceStep.MENU_ITEM
        ? {
            state: MenuPerformanceStep.NOT_STARTED,
            stop: TraceName.MENU_ITEM_LOAD,
            measure: menuLoading(PerformanceMarks.MENU_PRODUCT_LOADING_START),
          }
        : undefined,
  },
};

export const initializeMenuPerformanceMonitors = () => install(menuMonitor);
