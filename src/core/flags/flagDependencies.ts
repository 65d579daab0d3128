import type { FlagRecord } from './flagValues';
import { LaunchDarklyFlag } from './launchDarklyFlag';

interface FlagDependency {
  flag: LaunchDarklyFlag;
  check: (flags: FlagRecord) => unknown;
}

const dependencies: FlagDependency[] = [
  {
    // Counts as on while ENABLE_STATIC_MENU is off: the older store selection is used with the static menu only.
    flag: LaunchDarklyFlag.ENABLE_STORE_SELECTION_2_0,
    check: (flags) =>
      !flags[LaunchDarklyFlag.ENABLE_STATIC_MENU] || flags[LaunchDarklyFlag.ENABLE_STORE_SELECTION_2_0],
  },
];

/** Settles the flags whose value hangs on another flag. */
export const applyFlagDependencies = (flags: FlagRecord): FlagRecord => ({
  ...flags,
  ...Object.fromEntries(dependencies.map(({ flag, check }) => [flag, check(flags)])),
});
