import { RunningExperiments, useExperiments } from '@/core/experiments/experimentsContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useStoreContext } from '@/restaurants/storeContext';
import { isBrowseMenuPath } from '../model/identifiers';

export const StaticMenuExperimentVariants = { Control: 'control', Treatment: 'treatment' } as const;

export const useStaticMenuExperiment = () =>
  Boolean(useExperiments().variant(RunningExperiments.StaticMenu, StaticMenuExperimentVariants.Treatment));

/**
 * True if the tills' hours decide what is sold when ("connector hours"), false if the content system's day parts do.
 */
export const useHasConnectorHours = () =>
  Boolean(useFlag(LaunchDarklyFlag.ENABLE_MENU_DAY_PART_VIA_CONNECTOR));

export const useIsBrowseMenu = (path?: string | null) => ({ isBrowseMenu: isBrowseMenuPath(path) });

export interface MenuSwitches {
  /** True if nothing can be ordered from this menu: no store is chosen, or the guest only browses. */
  showStaticMenu: boolean;
  showDawnStack: boolean;
}

export function useMenuSwitches(path?: string | null): MenuSwitches {
  const hasStaticMenu = useStaticMenuExperiment();
  const { isBrowseMenu } = useIsBrowseMenu(path);
  const { store, isStoreOpenAndAvailable } = useStoreContext();
  const takesOrders = isStoreOpenAndAvailable && store.hasMobileOrdering !== false;
  return {
    showStaticMenu: hasStaticMenu && (!takesOrders || isBrowseMenu),
    showDawnStack: isStoreOpenAndAvailable && store.hasDawnStack === true,
  };
}
