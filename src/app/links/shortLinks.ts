import { getServiceAddress, settings } from '@/core/config/settings';
import { ROUTES } from '@/core/navigation/routes';
import { fetchInTime, requestJson } from '@/platform/services/http';
import { reportMissingAddress } from '@/platform/services/missingAddress';

interface LinkData {
  $deeplink_path?: string;
  $canonical_url?: string;
}

type Logger = { error: (entry: { error: unknown; message: string }) => void };

/** The host with its port and user name, if there are any. With either, it matches none of the known hosts. */
const HTTPS_HOST = /^https:\/\/([^/?#]+)/i;

/** Whether an address lies on one of the link service's hosts, which the build's settings name. */
export function isBranchUrl(text: string) {
  const urls = (settings.config.shortLinkHosts ?? []) as string[];
  return urls.includes(HTTPS_HOST.exec(text)?.[1]?.toLowerCase() ?? '');
}

export function parseResponse({ $deeplink_path: path, $canonical_url: address }: LinkData) {
  if (path) return path.replace(/^navigation(?=\/[^/]*$)/, '');
  if (!address) return undefined;
  const { pathname, search } = new URL(address);
  return pathname + search;
}

/** Links in e-mails pass a click counter first. */
async function followRedirects(link: string, logger: Logger) {
  try {
    return (await fetchInTime(link)).url || link;
  } catch (error) {
    logger.error({ error, message: 'Branch Link - Redirect request error' });
    return link;
  }
}

/**
 * The path that a short link stands for: the start page's, if it only opens the app. Nothing for any other link, or when
 * the service can't tell.
 */
export async function decodeUrl(key: string, link: string, logger: Logger): Promise<string | undefined> {
  if (!isBranchUrl(link)) return undefined;
  const service = getServiceAddress('shortLinks');
  if (!service) {
    reportMissingAddress('short links', 'they only open the app');
    return undefined;
  }
  const url = encodeURIComponent(await followRedirects(link, logger));
  try {
    const { data } = await requestJson<{ data?: LinkData }>(
      `${service}/v1/url?url=${url}&branch_key=${encodeURIComponent(key)}`,
    );
    return data && (parseResponse(data) ?? ROUTES.HOME_TAB);
  } catch (error) {
    logger.error({ error, message: 'Branch Link - v1/url call failure' });
    return undefined;
  }
}
