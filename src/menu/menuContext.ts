import { type MenuSwitches, useMenuSwitches } from './hooks/menuSwitches';
import { type MainMenuContextValue, useMainMenuContext } from './mainMenuContext';
import { type MenuOptionsContextValue, useMenuOptionsContext } from './menuOptionsContext';
import { type StaticMenuContextValue, useStaticMenuContext } from './staticMenuContext';

type MenuContextValue = Omit<MainMenuContextValue, 'getMenuObject'> &
  MenuOptionsContextValue &
  StaticMenuContextValue &
  MenuSwitches;

/** Looks members up when they are taken. A copy would take them all, and redraw its reader for each. */
const overlay = (base: object, ...layers: object[]) =>
  new Proxy(base, { get: (_, name) => Reflect.get(layers.find((layer) => name in layer) ?? base, name) });

/** The menu's layers as one record, to take members from. The path only tells whether the guest is browsing. */
export function useMenuContext(path?: string | null) {
  const mainMenu = useMainMenuContext();
  const options = useMenuOptionsContext();
  const staticMenu = useStaticMenuContext();
  const switches = useMenuSwitches(path);
  return overlay(mainMenu, switches, staticMenu, options) as MenuContextValue;
}
