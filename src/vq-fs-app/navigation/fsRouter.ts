import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';
import { defaultNavigationTarget, SPLASH } from './routes';

type State = StackNavigationState<ParamListBase>;

/** Going back from the first of these leaves the mini-app. Any other screen was opened by a link, and leads home. */
const leavesOnBack = (name: string) =>
  /^(home|signIn|Account(Access|Locked)|SignUp.*|ForgotPassword.*)$/.test(name);

/** A closed screen may still be waiting for an answer. That must lead past no lock, nor close what is open by then. */
function isTooLate({ routes, index }: State, { type, source }: NavigationAction) {
  if (source === undefined || routes.some(({ key }) => key === source)) return false;
  return type === 'GO_BACK' || index === 0 || routes[index]!.name === 'signIn';
}

/**
 * A plain stack, but for two rules. Navigating to a screen that is already in the stack returns to it, which is how
 * flows end. And the splash screen, which hears the session's events, stays at the bottom and isn't gone back to.
 */
export function fsRouter<Action extends NavigationAction>(
  stack: Router<State, Action>,
): Partial<Router<State, Action>> {
  const getStateForAction: typeof stack.getStateForAction = (state, action, options) => {
    if (isTooLate(state, action)) return state;
    const { name, params } = (action.payload ?? {}) as { name?: string; params?: object };
    const replaced = state.routes.find(({ key }) => key === action.source) ?? state.routes[state.index];
    const replacesSplash = action.type === 'REPLACE' && [name, replaced?.name].includes(SPLASH);

    if (action.type === 'NAVIGATE' || replacesSplash) {
      // The splash screen keeps the link that it is still to follow.
      const payload = { ...action.payload, pop: true, ...(name === SPLASH && !params && { merge: true }) };
      return stack.getStateForAction(state, { ...action, type: 'NAVIGATE', payload }, options);
    }

    if (action.type === 'GO_BACK' && state.index === 1) {
      if (leavesOnBack(state.routes[1]!.name)) return null;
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
  // An idle logout under one of the host's screens must not close that screen.
  return { getStateForAction, shouldActionChangeFocus: () => false };
}
