import { getInitialURL } from 'expo-linking';
import { getApiKey } from '@/core/config/environment';
import { emitEvent } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import { announceToast } from '@/core/events/toastChannel';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { getCurrentPathname } from '@/core/navigation/currentPathname';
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

/** The pages of the financial services have names without a slash, but for the first one after a link. */
const isInMoney = (place: string) => !place.startsWith('/') || place.startsWith(ROUTES.FS);
const isAroundLock = (place: string) =>
  ['fsSplashScreen', 'signIn', 'home'].includes(place) || place.startsWith(ROUTES.FS);

/** The financial services also change their page by themselves, when they lock and once they are unlocked. */
function hasGoneOn(place: string) {
  const current = getCurrentPathname();
  return current !== place && !(isInMoney(place) && isAroundLock(current));
}

export interface DeepLink {
  /** The path with its query. */
  route: string;
}

/**
 * Publishes each link that reaches the app, once. Starts with the app, and holds them until there are screens to open.
 * A short one waits for the link service alone, and counts only if the guest hasn't followed another or gone on since.
 */
export class DeeplinksListener {
  private static instance: DeeplinksListener | undefined;
  private latest = 0;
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
    void this.follow(getInitialURL());
    listenToLinks((link) => void this.follow(link));
  }

  /** For a guest who goes on without leaving their page. */
  forgetShortLinks() {
    this.latest += 1;
  }

  private async follow(coming: string | Promise<string | null>) {
    this.latest += 1;
    const number = this.latest;
    try {
      const link = await coming;
      if (!link) return;
      const isShort = isBranchUrl(link);
      const answer = isShort ? decodeUrl(getApiKey({ key: 'branch' }) ?? '', link, defaultLogger) : link;
      await this.released;
      const place = getCurrentPathname();
      const target = await answer;
      if (isShort && (number !== this.latest || hasGoneOn(place))) return;
      if (target === undefined) return announceToast({ variant: 'error', messageId: 'linkFailed' });
      const route = getPathOfLink(target).replace(/^\/?/, '/');
      emitEvent(AppEventName.DEEPLINK, { route } satisfies DeepLink);
    } catch (error) {
      defaultLogger.error({ error, message: 'A link could not be read' });
    }
  }
}
