import { getInitialURL } from 'expo-linking';
import { ORXPlatform, platform } from '@/core/config/environment';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { convertQueryStringToObject } from '@/core/navigation/queryString';
import { decodeBase64String, parseStringifiedJSON } from '@/core/utils/encoding';

/** What a sign-in link carries. */
export interface LinkCredentials {
  token: string;
  /** The e-mail address in base-64. */
  user: string;
}

const toText = (value: unknown) => (typeof value === 'string' ? value : '');

export const readCredentials = (params: object = {}): LinkCredentials => {
  const { token, user } = params as Record<string, unknown>;
  return { token: toText(token), user: toText(user) };
};

/** Reads the link that opened the app. */
export async function readOpeningLink() {
  const [, query = ''] = ((await getInitialURL()) ?? '').split(/\?(.*)/s);
  return readCredentials(convertQueryStringToObject(query));
}

export const decodeUser = (user: string) => decodeBase64String({ value: user }) ?? '';

function parseJwt(token: string): { platform?: unknown } {
  const [, payload = ''] = token.split('.');
  return parseStringifiedJSON<{ platform?: unknown }>({
    value: decodeBase64String({ value: payload }),
    defaultValue: {},
    onError: (error) => defaultLogger.warn({ error, message: 'Could not parse platform from auth jwt' }),
  });
}

/** False for a link that was made for the app and opened in another client. */
export function isForThisClient(token: string) {
  const madeFor = parseJwt(token)?.platform;
  return platform() === ORXPlatform.APP || madeFor !== ORXPlatform.APP;
}
