// Dashboards know these texts.

export const EventNamesEnum = {
  MODAL_CLOSED: 'modal_closed',
  PAGE_LOADED: 'page_loaded',
  PLAY: 'play',
  PLAY_CAMPAIGN: 'play_campaign_event_puzzles',
  USER_PROFILE: 'user_profile',
  TARGET_POWER_UP: 'target_power_up',
  MILESTONE_REACHED: 'milestone_reached',
  PAINT_BRUSH_POWER_UP: 'paint_brush_power_up',
  MAGNIFYING_GLASS_POWER_UP: 'magnifying_glass_power_up',
} as const;

/**
 * The values are what is sent, not the keys: `PAGE_VIEWED` goes out as `page_view`.
 */
export const EventActionsEnum = {
  ELEMENT_CLICKED: 'element_clicked',
  MODAL_CLOSED: 'modal_closed',
  MODAL_OPENED: 'modal_opened',
  PAGE_LOADED: 'page_loaded',
  PAGE_VIEWED: 'page_view',
} as const;

/**
 * The values of this table are the keys that `EventAttributes` allows at its top level.
 */
export const EventAttributesObjectKeysEnum = {
  ELEMENT: 'element',
  ELEMENT_NAME: 'element_name',
  LEVEL: 'level',
  MODAL: 'modal',
  MODAL_TYPE: 'modal_type',
  NAME: 'name',
  NUMBER_OF_GAMES_PLAYED: 'number_of_games_played',
  PATH: 'path',
  STREAK: 'streak',
  TYPE: 'type',
  TOTAL_LOYALTY_POINTS: 'total_loyalty_points',
  ELEMENT_ACTION: 'element_action',
  MODAL_VALUE: 'modal_value',
} as const;

export const EventPathEnum = {
  KELMSWORDCHALLENGE: '/kelmswordchallenge',
  KELMSWORDCHALLENGE_GAME: '/kelmswordchallenge/game',
  KELMSWORDCHALLENGE_LEVEL_COMPLETED: '/kelmswordchallenge/level_completed',
} as const;

/**
 * These values are the keys of a nested attribute object, one level down.
 */
export const EventValueEnum = {
  EARNED_LOYALTY_POINTS: 'earned_loyalty_points',
  HINTS_USED: 'hints_used',
  LEVEL: 'level',
  PLAYER_LEVEL: 'player_level',
  STAGE_ID: 'stage_id',
  TOTAL_LOYALTY_POINTS: 'total_loyalty_points',
} as const;

export const EventTypeEnum = { BUTTON: 'button', BOTTOM_SHEET: 'bottom_sheet' } as const;

/**
 * `useEventLogger` addresses its events to `ANALYTICS` alone.
 */
export const EventServiceEnum = {
  BROADCAST: 'broadcast',
  MARKETING: 'marketing',
  ANALYTICS: 'analytics',
} as const;

/**
 * Makes an object type whose optional keys are the table's values: `{ LEVEL: 'level' }` with
 * `string` gives `{ level?: string }`.
 */
type ByValues<Table extends Record<string, string>, Value> = Partial<Record<Table[keyof Table], Value>>;

/**
 * An attribute is text or one nested object of texts, such as `{ modal_value: { hints_used: '2' }
 * }`. Numbers must be turned into text first.
 */
export type EventAttributes = ByValues<
  typeof EventAttributesObjectKeysEnum,
  string | ByValues<typeof EventValueEnum, string>
>;
