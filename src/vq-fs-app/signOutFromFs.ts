/** Ends the mini-app's own sign-in. There is none until the mini-app can be opened. */
export const signOutFromFs = async () => {};
