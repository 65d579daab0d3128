import { addEventListener } from 'expo-linking';

/** Calls the listener for each link that arrives while the app is running. Returns a function that removes it. */
export function listenToLinks(onLink: (link: string) => void) {
  const subscription = addEventListener('url', ({ url }) => onLink(url));
  return () => subscription.remove();
}
