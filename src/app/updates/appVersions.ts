/*
 * Compares dotted version numbers part by part to decide whether the installed app must, may or
 * need not be updated.
 */
import type { AppVersions } from '@/core/flags/flagValues';

export const VersionUpdateVariations = { NONE: 'none', OPTIONAL: 'optional', REQUIRED: 'required' } as const;
export type VersionUpdateVariations = (typeof VersionUpdateVariations)[keyof typeof VersionUpdateVariations];

const toNumbers = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10));

/** False if a version can't be read, so that a mistyped flag locks nobody out. */
function isOlder(version: string, other = '') {
  const own = toNumbers(version);
  // For 1.9.0 against 1.10.0 the differences are 0, 1, 0, and the first that isn't zero decides.
  // An unreadable part gives NaN, which is found here but isn't above zero.
  const difference = toNumbers(String(other))
    .map((number, index) => number - (own[index] ?? 0))
    .find((each) => each !== 0);
  return difference !== undefined && difference > 0;
}

export function getUpdateVariation(
  installed: string,
  { minimum, latest }: AppVersions = {},
): VersionUpdateVariations {
  // The minimum is tested first, so a version below both limits is required to update, not merely
  // invited.
  if (isOlder(installed, minimum)) return VersionUpdateVariations.REQUIRED;
  return isOlder(installed, latest) ? VersionUpdateVariations.OPTIONAL : VersionUpdateVariations.NONE;
}
