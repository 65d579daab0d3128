import { type MenuSwitches, useMenuSwitches } from './hooks/menuSwitches';
import { type MainMenuContextValue, useMainMenuContext } from './mainMenuContext';
import { type MenuOptionsContextValue, useMenuOptionsContext } from './menuOptionsContext';
import { type StaticMenuContextValue, useStaticMenuContext } from './staticMenuContext';

type MenuContextValue = Omit<MainMenuContextValue, 'getMenuObject'> &
  MenuOptionsContextValue &
  StaticMenuContextValue &
  MenuSwitches;

/**
 * Reads a member only when it is accessed. Copying the records would read all members, and redraw the component
 * whenever one changes.
 */
const overlay = (base: object, ...layers: object[]) =>
  new Proxy(base, { get: (_, name) => Reflect.get(layers.find((layer) => name in layer) ?? base, name) });

/** All of the menu's contexts as one record. `path` is only needed to tell whether the guest is browsing. */
export function useMenuContext(path?: string | null) {
  const mainMenu = useMainMenuContext();
  const options = useMenuOptionsContext();
  const staticMenu = useStaticMenuContext();
  const switches = useMenuSwitches(path);
  return overlay(mainMenu, switches, staticMenu, options) as MenuContextValue;
}
