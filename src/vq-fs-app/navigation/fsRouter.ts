import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';
import { SPLASH } from './routes';

type State = StackNavigationState<ParamListBase>;

/**
 * Two rules on top of a plain stack. Navigating to a screen that is already in the stack returns to it, which is how
 * flows end. And the splash screen is never replaced: it listens for the session's events.
 */
export const fsRouter = <Action extends NavigationAction>({
  getStateForAction,
}: Router<State, Action>): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const { name } = (action.payload ?? {}) as { name?: string };
    const replaced = state.routes.find(({ key }) => key === action.source) ?? state.routes[state.index];
    const involvesSplash = action.type === 'REPLACE' && (name === SPLASH || replaced?.name === SPLASH);
    if (action.type !== 'NAVIGATE' && !involvesSplash) return getStateForAction(state, action, options);

    // The splash screen keeps the link that it is still to follow.
    const payload = { ...action.payload, pop: true, ...(name === SPLASH && { merge: true }) };
    return getStateForAction(state, { ...action, type: 'NAVIGATE', payload }, options);
  },
});
