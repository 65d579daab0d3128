import { getInitialURL } from 'expo-linking';
import { getApiKey } from '@/core/config/environment';
import { emitEvent } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { ROUTES } from '@/core/navigation/routes';
import { listenToLinks } from '@/platform/links/linkEvents';
import { withoutEndSlash } from './linkRules';
import { decodeUrl, isBranchUrl } from './shortLinks';

/** In development, Expo starts the app with its server's address; a link to a screen follows after "/--". */
const EXPO_START = /^exps?:\/\/[^/?]+(\/--(?=\/|$)|.*)|^[^:/]+:\/\/expo-development-client.*/;
const ADDRESS_START = /^https?:\/\/[^/]+|^[^:/?#]+:\/*/;
/** The place on a page. Within a value, "#" is encoded. */
const ANCHOR = /#.*/s;

/** What follows the app's scheme or the host, beginning with a slash. */
export const getPathOfLink = (link: string) =>
  withoutEndSlash(
    link.replace(ANCHOR, '').replace(EXPO_START, '/').replace(ADDRESS_START, '/').replace(/^\/+/, '/'),
  );

export interface DeepLink {
  /** The path with its query. */
  route: string;
}

async function findRoute(link: string | null) {
  if (!link) return undefined;
  const target = isBranchUrl(link)
    ? await decodeUrl(getApiKey({ key: 'branch' }) ?? '', link, defaultLogger)
    : link;
  return getPathOfLink(target ?? '').replace(/^\/?/, '/');
}

/**
 * Publishes each link that reaches the app, once and in order, beginning with the one that opened it. Starts with the
 * app, and holds them until there are screens to open.
 */
export class DeeplinksListener {
  private static instance: DeeplinksListener | undefined;
  private last: Promise<void> = Promise.resolve();
  /** Tells that there are screens now. */
  release!: () => void;
  private readonly released = new Promise<void>((resolve) => {
    this.release = resolve;
  });

  static getInstance() {
    DeeplinksListener.instance ??= new DeeplinksListener();
    return DeeplinksListener.instance;
  }

  private constructor() {
    this.enqueue(getInitialURL);
    listenToLinks((link) => this.enqueue(() => link));
  }

  private enqueue(getLink: () => string | Promise<string | null>) {
    this.last = this.last
      .then(getLink)
      .then(findRoute)
      .then(async (route) => {
        await this.released;
        if (route && route !== ROUTES.HOME_TAB)
          emitEvent(AppEventName.DEEPLINK, { route } satisfies DeepLink);
      })
      .catch((error) => defaultLogger.error({ error, message: 'A link could not be read' }));
  }
}
