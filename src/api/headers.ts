/*
 * Names the request headers and keeps one record of their current values, which is changed in
 * place.
 */
import { isNative, platform } from '@/core/config/environment';

export const Header = {
  LANGUAGE: 'x-ui-language',
  UI_PLATFORM: 'x-ui-platform',
  PLATFORM_FRAMEWORK: 'x-platform-framework',
  REGION: 'x-ui-region',
  SESSION_ID: 'X-Session-Id',
  GATEWAY_FLAGS: 'x-gateway-flags',
  CONTENT_TYPE: 'content-type',
} as const;

export type Headers = Record<string, string | undefined>;

/** What every GraphQL request carries. A header without a value isn't sent. */
export const headers: Headers = {
  [Header.UI_PLATFORM]: platform(),
  [Header.PLATFORM_FRAMEWORK]: isNative ? 'react-native' : 'react',
  [Header.CONTENT_TYPE]: 'application/json',
};

/**
 * Whoever holds `headers` sees the new value at the next read. Replacing the object would leave
 * them with the old one.
 */
export function setHeaders(name: string, value: string | undefined) {
  headers[name] = value;
}
