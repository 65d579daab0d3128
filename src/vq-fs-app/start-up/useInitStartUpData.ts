/*
 * Answers the session's auth events by deciding which screen the guest sees next. Events that ask
 * for a fresh start run `startUp`, whose outcome leads to sign-in, sign-up or the failure state,
 * or through `enterUnlocked` for a user who is already unlocked. A completed sign-in goes to
 * `routeAfterSignIn`, which rebuilds the stack. These asynchronous paths register with the shared
 * `steps` and ask `isCurrent()` after waiting, so one that is no longer current stops before it
 * navigates.
 */
import { CommonActions } from '@react-navigation/native';
import { use } from 'react';
import type { ModuleData } from '@/core/mini-apps/moduleData';
import { logFsFailure } from '../analytics/logFsFailure';
import { accepted } from '../api/answers';
import { getProfile } from '../api/customer/profile';
import { FSAPIClient } from '../api/FSAPIClient';
import { useFSAppContext } from '../contexts/fsAppContext';
import { UserContext } from '../contexts/userContext';
import { LaunchDarkly } from '../flags/launchDarkly';
import { HOST_HOME, type NavigationTarget, SPLASH } from '../navigation/routes';
import { useFsNavigation } from '../navigation/useFsNavigation';
import { AuthFlowEmitterEvent } from '../session/authEmitter';
import { endSession } from '../session/endSession';
import type { FsCognitoUser } from '../session/identityPool';
import type { RunningStep } from '../session/sessionSteps';
import { useSheet } from '../sheets/sheetContext';
import { useDispatchSignupFlow } from '../sign-in/useDispatchSignupFlow';
import { decideStartUp } from './decideStartUp';
import { usePostSigninPreNavigate } from './usePostSigninPreNavigate';

/**
 * Used when the context holds no host user, so that `hostUser.mvlId` can be read without a null
 * check.
 */
const NOBODY = { mvlId: '' };

/** The splash screen's answers to the session's events. `target` is where the link with this key leads. */
export function useInitStartUpData(moduleData: ModuleData, target: NavigationTarget, linkKey: string) {
  const navigation = useFsNavigation();
  const { steps, setHasStartUpFailed } = useFSAppContext();
  const { user, setUser, setFsCognitoUser, setFsProfileUser } = use(UserContext);
  const { closeSheet } = useSheet();
  const { dispatchSignupFlow } = useDispatchSignupFlow();
  const { postSigninPreNavigateCheck } = usePostSigninPreNavigate(target, linkKey);
  const hostUser = user.vqCognitoUser ?? NOBODY;

  // Index 0 means that nothing lies over the stack's first screen. With sign-in opened over the
  // splash screen the index is 1.
  const isOnTop = () => navigation.getState().index === 0;

  function showFailure() {
    setHasStartUpFailed(true);
    navigation.navigate(SPLASH);
  }

  async function enterUnlocked(poolUser: FsCognitoUser, step: RunningStep) {
    setFsCognitoUser(poolUser);
    // The client gets the token before the sign-up flow is dispatched, so that requests from there
    // on can carry it.
    FSAPIClient.setFsToken(poolUser.signInUserSession.accessToken.jwtToken);
    await LaunchDarkly.startForSignIn(poolUser.username);
    if (!step.isCurrent()) return;
    const dispatch = steps.begin('postSignIn');
    await dispatchSignupFlow(poolUser).catch((error: unknown) => {
      logFsFailure('Biometric sign-in failed', 'warn')(error);
      if (dispatch.isCurrent()) navigation.navigate('signIn');
    });
    // The focus check below keeps the failure from replacing a screen that the dispatch, or the
    // catch above, has just opened.
    dispatch.end();
    // `dispatchSignupFlow` doesn't navigate if the profile can't be read.
    if (dispatch.isCurrent() && navigation.isFocused()) showFailure();
  }

  async function startUp(mvlId: string) {
    const step = steps.begin('startUp');
    setHasStartUpFailed(false);
    // `isCurrent` is passed uncalled, so that the decision can ask for its present value while it
    // runs.
    const outcome = await decideStartUp(mvlId, step.isCurrent);
    if (!step.isCurrent()) return;
    // The step is handed on without being ended. A return from the host while the flags load
    // therefore still finds 'startUp' running, and is ignored.
    if (outcome.kind === 'unlocked') return enterUnlocked(outcome.user, step);
    step.end();
    if (outcome.kind === 'failed') showFailure();
    else if (outcome.kind === 'signUp') navigation.navigate('SignUpCarousel');
    else navigation.navigate('signIn');
  }

  async function routeAfterSignIn() {
    const step = steps.begin('postSignIn');
    const profile = await accepted(getProfile()).catch(logFsFailure('The profile could not be loaded'));
    if (!step.isCurrent()) return;
    if (profile) setFsProfileUser(profile);
    // Without a profile, or with one that lacks a `kelmpayId`, there is no first screen to go to.
    // In the second case a guest on an open sign-in page (index 1) stays there and sees no
    // failure.
    const first = profile?.kelmpayId ? await postSigninPreNavigateCheck() : undefined;
    if (!step.isCurrent()) return;
    step.end();
    if (!first) {
      // On the page where the guest has signed in, they can try again. After biometrics there is none.
      if (!profile || isOnTop()) showFailure();
      return;
    }
    // Clears the link, and removes the screens of sign-in and sign-up from the stack.
    navigation.dispatch(({ routes }) =>
      CommonActions.reset({
        index: 1,
        routes: [
          { key: routes[0]?.key, name: SPLASH },
          { name: first.route, params: first.params },
        ],
      }),
    );
  }

  async function forceLogout() {
    const step = steps.begin('logout');
    closeSheet();
    // The id for the restart comes from `endSession`, because `hostUser` in this closure still
    // holds the user from before the logout.
    const { mvlId } = await endSession({ moduleData, hostUser, setUser, step });
    if (step.isCurrent()) await startUp(mvlId);
  }

  async function handleAuthFlow(event: AuthFlowEmitterEvent) {
    // A logout in progress starts up again when it has ended.
    if (steps.running === 'logout') return;
    switch (event) {
      case AuthFlowEmitterEvent.ContextSwitchedBackToFS:
        // Coming back from the host restarts only a guest who is on the bottom screen with no
        // start-up running. Screens opened further up the stack are left as they are.
        if (steps.running === 'startUp' || !isOnTop()) return;
        return startUp(hostUser.mvlId);
      case AuthFlowEmitterEvent.FromForgotPasswordGoBack:
      case AuthFlowEmitterEvent.RequireSignIn:
        return startUp(hostUser.mvlId);
      case AuthFlowEmitterEvent.FromSignInSuccess:
        return routeAfterSignIn();
      case AuthFlowEmitterEvent.FromSignInClose:
        return navigation.navigate(HOST_HOME);
      case AuthFlowEmitterEvent.ForceLogout:
        return forceLogout();
    }
  }

  return { handleAuthFlow };
}
