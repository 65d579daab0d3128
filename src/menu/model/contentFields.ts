/*
 * Reads optional content fields into plain values, with null for what is missing, and tells
 * whether a mutation has succeeded. The small readers fall back with `??`, so 0 and empty texts
 * survive. `parseData` tests for truthiness instead, so there an empty text counts as missing.
 */
import { isRecord } from '@/core/utils/general';
import type { Maybe } from '@/core/utils/types';

export const maybeLocale = <Value>(field: Maybe<{ locale?: Maybe<Value> }>) => field?.locale ?? null;

export const maybeLocaleRaw = <Value>(field: Maybe<{ localeRaw?: Maybe<Value> }>) => field?.localeRaw ?? null;

export const maybeNumber = (value: Maybe<number>) => value ?? null;

export const maybeLocaleImages = <Image>(field: Maybe<{ locale?: Maybe<{ app?: Maybe<Image> }> }>) =>
  field?.locale?.app ?? null;

export const maybeLinkAction = (
  field: Maybe<{ actionText?: Maybe<{ locale?: Maybe<string> }>; route?: Maybe<string> }>,
) => ({ actionText: maybeLocale(field?.actionText), route: field?.route ?? null });

interface PlacedTile<Tile> {
  customPosition?: Maybe<number>;
  displayPosition?: Maybe<string>;
  marketingTileReference?: Maybe<Tile>;
}

/**
 * Keeps one result for each entry, null ones included, so positions in the list stay the same.
 */
export const maybeOffersPageMarketingTiles = <Tile>(tiles: Maybe<readonly Maybe<PlacedTile<Tile>>[]>) =>
  (tiles ?? []).map((tile) => ({
    customPosition: tile?.customPosition ?? null,
    displayPosition: tile?.displayPosition ?? null,
    marketingTileReference: tile?.marketingTileReference ?? null,
  }));

/**
 * Ending without an error isn't enough: a null `data` also counts as failure.
 */
export const mutationDidSucceed = (result: {
  called: boolean;
  loading: boolean;
  data?: unknown;
  error?: unknown;
}) => result.called && !result.loading && !result.error && Boolean(result.data);

const LOCALIZED_TYPES: readonly unknown[] = ['LocaleString', 'LocaleImage'];

/** A record's texts and images in the guest's language; nothing unless all required ones are there. */
export function parseData<Parsed>(
  record: Maybe<object>,
  requiredKeys: readonly (keyof Parsed & string)[],
): Parsed | null {
  if (!record) return null;
  const parsed = Object.fromEntries(
    Object.entries(record).flatMap(([key, field]) =>
      isRecord(field) && LOCALIZED_TYPES.includes(field.__typename) && field.locale
        ? [[key, field.locale]]
        : [],
    ),
  );
  // Empty fields were left out above, so a required body of '' makes the whole result null, while
  // a key that isn't required may simply be absent.
  return requiredKeys.every((key) => parsed[key]) ? (parsed as Parsed) : null;
}
