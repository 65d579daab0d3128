import { isRecord } from './general';

interface ParseRequest<T> {
  value?: string | null;
  defaultValue?: T;
  onError?: (error: unknown) => void;
}

export function parseStringifiedJSON<T>(request: ParseRequest<T> & { defaultValue: T }): T;
export function parseStringifiedJSON<T>(request: ParseRequest<T>): T | undefined;
export function parseStringifiedJSON<T>({ value, defaultValue, onError }: ParseRequest<T>) {
  try {
    return JSON.parse(value as string) as T;
  } catch (error) {
    onError?.(error);
    return defaultValue;
  }
}

// `btoa` and `atob` know bytes only, so that texts travel as UTF-8.
export const encodeBase64String = ({ value }: { value: string }) =>
  btoa(String.fromCharCode(...new TextEncoder().encode(value)));

/** Takes the address-safe alphabet too; what isn't base-64 gives nothing. */
export function decodeBase64String({ value }: { value: string }): string | undefined {
  try {
    const bytes = atob(value.replace(/-/g, '+').replace(/_/g, '/'));
    return new TextDecoder('utf-8', { fatal: true }).decode(
      Uint8Array.from(bytes, (character) => character.charCodeAt(0)),
    );
  } catch {
    return undefined;
  }
}

/** What a token says of itself; its signature isn't checked. Nothing when it can't be read. */
export function readJwtPayload(token: string): Record<string, unknown> | undefined {
  const payload = parseStringifiedJSON<unknown>({
    value: decodeBase64String({ value: token.split('.')[1] ?? '' }),
  });
  return isRecord(payload) ? payload : undefined;
}
