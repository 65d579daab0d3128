import { addEventListener } from 'expo-linking';

/** Hears of the links that reach the app while it runs. Gives the function that stops it. */
export function listenToLinks(onLink: (link: string) => void) {
  const subscription = addEventListener('url', ({ url }) => onLink(url));
  return () => subscription.remove();
}
