let pending: string | undefined;

/** Carries a new password to the step that sets it. Route parameters would reach logs and links. */
export const pendingPassword = {
  get: () => pending,
  hold(password: string) {
    pending = password;
  },
  forget() {
    pending = undefined;
  },
};
