import { useMenuSwitches } from '@/menu/hooks/menuSwitches';
import { useScreenPath } from '@/menu/hooks/useScreenPath';

/** Whether this screen's product is only for looking at. */
export const useShowStaticMenu = () => useMenuSwitches(useScreenPath().pathname).showStaticMenu;
