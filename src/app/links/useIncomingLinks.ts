import { getInitialURL } from 'expo-linking';
import { useEffect, useEffectEvent } from 'react';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { outsidePath } from '@/core/navigation/destination';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { listenToLinks } from '@/platform/links/linkEvents';

/** In development, Expo starts the app with its server's address; a link to a screen follows after "/--". */
const EXPO_START = /^exps?:\/\/[^/?]+(\/--(?=\/|$)|.*)|^[^:/]+:\/\/expo-development-client.*/;
const ADDRESS_START = /^https?:\/\/[^/]+|^[^:/]+:\/*/;

/** What follows the app's scheme or the host, beginning with a slash. */
export const getPathOfLink = (link: string) =>
  link.replace(EXPO_START, '/').replace(ADDRESS_START, '/').replace(/^\/+/, '/');

/** Opens the screen behind each link that opens the app. */
export function useIncomingLinks() {
  const { navigate, navigateToPath } = useNavigation();
  const follow = useEffectEvent((link: string | null) => {
    const path = getPathOfLink(link ?? '/');
    if (path === ROUTES.HOME_TAB) return;
    try {
      navigateToPath(outsidePath(path));
    } catch (error) {
      defaultLogger.error({ error, message: 'A link leads to no screen', unhandledPath: path });
      navigate(ROUTES.HOME);
    }
  });

  useEffect(() => {
    getInitialURL().then((link) => follow(link));
    return listenToLinks((link) => follow(link));
  }, []);
}
