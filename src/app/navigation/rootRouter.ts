import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';
import { ROUTES, routes } from '@/core/navigation/routes';

type State = StackNavigationState<ParamListBase>;

interface Target {
  routes?: { name: string }[];
}

/** The home page lies inside the tabs, so a reset to it must name the tabs instead. */
function withTabsForHome<Action extends Readonly<{ type: string; payload?: object }>>(
  action: Action,
): Action {
  const target: Target | undefined = action.type === 'RESET' ? action.payload : undefined;
  if (!target?.routes) return action;
  const toTabs = (route: { name: string }) => (route.name === ROUTES.HOME ? { name: routes.tabs } : route);
  return { ...action, payload: { ...target, routes: target.routes.map(toTabs) } };
}

/** Lets screens reset the navigation to the home page, though that lies inside the tabs. */
export const rootRouter = <Action extends NavigationAction>({
  getStateForAction,
}: Router<State, Action>): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) => getStateForAction(state, withTabsForHome(action), options),
});
