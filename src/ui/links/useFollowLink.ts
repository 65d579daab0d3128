import { Linking } from 'react-native';
import { type Destination, outsidePath } from '@/core/navigation/destination';
import { isExternalLink } from '@/core/navigation/externalLink';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import type { RouteParams } from '@/core/navigation/routeAndParams';

export interface LinkTarget {
  /** A route; through `outsidePath` also a localized path or an external address. */
  to?: Destination;
  /** A path or address from the content system; it is followed instead of `to`. */
  linkPath?: string | null;
  /** Takes the current screen away before `to` opens. */
  replace?: boolean;
  /** Parameters for the screen that `to` opens. */
  state?: RouteParams;
}

async function openInBrowser(address: string) {
  try {
    await Linking.openURL(address);
  } catch (error) {
    console.warn(`Link: there was an error opening the URL: ${address}`, error);
  }
}

/** The app's one rule for where a link leads. */
export function useFollowLink() {
  const { navigate, linkTo } = useNavigation();

  return ({ to, linkPath, replace, state }: LinkTarget) => {
    const target = linkPath || to;
    if (!target) return;
    if (isExternalLink(target)) openInBrowser(target);
    else if (linkPath) linkTo(outsidePath(linkPath));
    else navigate(outsidePath(target), { replace, state });
  };
}
