export type SpinnerState = 'loading' | 'success' | 'fail';

/** How long each state's animation runs, in milliseconds. */
export const DURATIONS: Record<SpinnerState, number> = { loading: 1400, success: 1000, fail: 1000 };
