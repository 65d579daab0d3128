import { Linking } from 'react-native';
import { isExternalLink } from '@/core/navigation/externalLink';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import type { RouteParams } from '@/core/navigation/routeAndParams';

export interface LinkTarget {
  /** A route's name, a localized path of the app, or an external address. */
  to?: string;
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
    else if (linkPath) linkTo(linkPath);
    else navigate(target, { replace, state });
  };
}
