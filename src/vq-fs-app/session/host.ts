import type { ModuleData } from '@/core/mini-apps/moduleData';

/** The bridge of the latest entry, for code outside React. Screens read `useModuleData`. */
export let parentAppModuleData: ModuleData | undefined;

export function keepHost(moduleData: ModuleData) {
  parentAppModuleData = moduleData;
}

/** Runs the host's exit step. Before the first entry there is nothing to undo. */
export const exitFs = async () => parentAppModuleData?.onExit();

export const setHideBottomBar = (isHidden: boolean) => parentAppModuleData?.setHideBottomBar(isHidden);
