import { useHasWaited } from '../utils/useHasWaited';
import { type LaunchDarklyFlag, useFlag } from './flagContext';

const LONGEST_WAIT_MS = 10_000;

/**
 * Whether a feature is on, for a screen that a link may open in a new app before its flags have come. Undefined while
 * it waits for them; a flag that never comes counts as off.
 */
export function useFlagInTime(flag: LaunchDarklyFlag) {
  const value = useFlag(flag);
  const isOverdue = useHasWaited(LONGEST_WAIT_MS, value === undefined);
  return value === undefined && !isOverdue ? undefined : value === true;
}
