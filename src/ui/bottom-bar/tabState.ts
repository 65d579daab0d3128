import { ROUTES } from '@/core/navigation/routes';
import { ROUTES_TO_HIDE_BOTTOM_BAR } from '@/core/navigation/screenTable';

interface StackState {
  index?: number;
  routes: readonly { name: string }[];
}

export interface TabsState {
  index: number;
  routes: readonly { key: string; name: string; state?: StackState }[];
}

const firstScreens: readonly string[] = [ROUTES.HOME, ROUTES.SCAN, ROUTES.DISCOVER];

const getStack = ({ index, routes }: TabsState) => routes[index]?.state;

/** True if the screen on top hides the tab bar. */
export function isHiddenByScreen(state: TabsState) {
  const top = getStack(state)?.routes.at(-1);
  return top !== undefined && ROUTES_TO_HIDE_BOTTOM_BAR.has(top.name);
}

/** The index of the tab to highlight. -1 if another screen lies over the tab's first one. */
export function getActiveTab(state: TabsState): number {
  const stack = getStack(state);
  if (!stack) return state.index;
  const isAtStart = (stack.index ?? 0) === 0 && firstScreens.includes(stack.routes.at(-1)?.name ?? '');
  return isAtStart ? state.index : -1;
}
