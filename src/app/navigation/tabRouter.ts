import type { NavigationAction, ParamListBase, Router, TabNavigationState } from '@react-navigation/native';
import type { RouteParams } from '@/core/navigation/routeAndParams';
import { ROUTES } from '@/core/navigation/routes';

type State = TabNavigationState<ParamListBase>;

interface Target {
  name?: string;
  params?: RouteParams;
}

/** A link to the scan tab may name a tab of the page in it, so it has to reach that page. */
function withScanPage<Action extends Readonly<{ type: string; payload?: object }>>(action: Action): Action {
  const { name, params }: Target = action.payload ?? {};
  if (action.type !== 'NAVIGATE' || name !== ROUTES.SCAN_TAB || params?.tab === undefined) return action;
  const inPage = { screen: ROUTES.SCAN, params: { tab: params.tab }, pop: true };
  return { ...action, payload: { ...action.payload, params: inPage } };
}

export const tabRouter = <Action extends NavigationAction>({
  getStateForAction,
}: Router<State, Action>): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) => getStateForAction(state, withScanPage(action), options),
});
