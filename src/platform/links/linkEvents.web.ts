/** In a browser a link starts the app anew. Expo would take every message from a frame for one. */
export const listenToLinks = (_onLink: (link: string) => void) => () => undefined;
