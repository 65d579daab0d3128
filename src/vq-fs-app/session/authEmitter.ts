import { withReverse } from '@/core/utils/general';

export const EmitAuthFlow = 'EmitAuthFlow';

const events = {
  FromSignInSuccess: 0,
  FromForgotPasswordGoBack: 1,
  FromSignInClose: 2,
  RequireSignIn: 3,
  ForceLogout: 4,
  ContextSwitchedBackToFS: 5,
} as const;

export const AuthFlowEmitterEvent = withReverse(events);
export type AuthFlowEmitterEvent = (typeof events)[keyof typeof events];

type Listener = (event: AuthFlowEmitterEvent) => unknown;

const listeners = new Set<Listener>();
const logoutHandlers = new Set<Listener>();
let isLogoutWaiting = false;

/** Ties sign-in, start-up, the idle timer and refused requests together. */
export const authEmitter = {
  /** Tells every listener at once. Whoever awaits it waits for what they then do. */
  async emit(_name: typeof EmitAuthFlow, event: AuthFlowEmitterEvent) {
    if (event === AuthFlowEmitterEvent.ForceLogout) isLogoutWaiting = logoutHandlers.size === 0;
    await Promise.allSettled([...listeners].map((listener) => listener(event)));
  },

  /** With `handlesLogout`, the listener also gets a forced logout that happened before it was added. */
  addListener(_name: typeof EmitAuthFlow, listener: Listener, { handlesLogout = false } = {}) {
    listeners.add(listener);
    if (handlesLogout) logoutHandlers.add(listener);
    if (handlesLogout && isLogoutWaiting) {
      isLogoutWaiting = false;
      listener(AuthFlowEmitterEvent.ForceLogout);
    }
    return {
      remove() {
        listeners.delete(listener);
        logoutHandlers.delete(listener);
      },
    };
  },
};

export const emitAuthFlow = (event: AuthFlowEmitterEvent) => authEmitter.emit(EmitAuthFlow, event);
