import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';
import { defaultNavigationTarget, SPLASH } from './routes';

type State = StackNavigationState<ParamListBase>;

/**
 * If one of these is the first screen, going back leaves the mini-app. From any other first screen, which a link has
 * opened, it leads to the home screen.
 */
const leavesOnBack = (name: string) =>
  /^(home|signIn|Account(Access|Locked)|SignUp.*|ForgotPassword.*)$/.test(name);

/**
 * True for an action from a screen that is closed or covered, such as one that was waiting for a request: the guest has
 * gone on, and isn't moved. The splash screen handles the session's events from below.
 */
function isTooLate({ routes, index }: State, { type, source }: NavigationAction) {
  if (source === undefined || source === routes[0].key || source === routes[index].key) return false;
  return !/_PARAMS$/.test(type);
}

/**
 * A stack router with two changes. Navigating to a screen that is in the stack already returns to it. The splash
 * screen, which handles the session's events, always stays at the bottom.
 */
export function fsRouter<Action extends NavigationAction>(
  stack: Router<State, Action>,
): Partial<Router<State, Action>> {
  const getStateForAction: typeof stack.getStateForAction = (state, action, options) => {
    const { name, params } = (action.payload ?? {}) as { name?: string; params?: object };
    // The host's screens ask every navigator for the one that they want.
    if (name !== undefined && !state.routeNames.includes(name)) return null;
    if (isTooLate(state, action)) return state;
    const replaced = state.routes.find(({ key }) => key === action.source) ?? state.routes[state.index];
    const replacesSplash = action.type === 'REPLACE' && [name, replaced?.name].includes(SPLASH);

    if (action.type === 'NAVIGATE' || replacesSplash) {
      // Keeps the splash screen's parameters, which may contain a link that is still to be opened.
      const payload = { ...action.payload, pop: true, ...(name === SPLASH && !params && { merge: true }) };
      return stack.getStateForAction(state, { ...action, type: 'NAVIGATE', payload }, options);
    }

    if (action.type === 'GO_BACK' && state.index === 1) {
      if (leavesOnBack(state.routes[1].name)) return null;
      const payload = { name: defaultNavigationTarget.route, params: defaultNavigationTarget.params };
      return stack.getStateForAction(
        state,
        { ...action, type: 'REPLACE', payload, source: undefined },
        options,
      );
    }

    const next = stack.getStateForAction(state, action, options);
    if (!next || next.routes[0]?.name === SPLASH) return next;
    return { ...next, index: next.routes.length, routes: [state.routes[0], ...next.routes] } as typeof next;
  };
  // Navigating inside the mini-app must not bring it to the front. For example, an idle logout may happen while one
  // of the host's screens covers it.
  return { getStateForAction, shouldActionChangeFocus: () => false };
}
