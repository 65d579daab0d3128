/*
 * Keeps the Apollo cache's list of shared links current between fetches: it reads the cached
 * answer, builds a new list and writes that back under the same query. Additions and removals both
 * end in `writeTokens`, which takes `count` from the list's length, so the two can't drift apart.
 */
import type { ApolloCache } from '@apollo/client';
import { GetLoyaltyLiftTheLidTimelineEventSharedRollTokensDocument as query } from '@/api/main/generated/liftTheLid';
import { getSharedRollTokens } from './rolls';

function writeTokens(cache: ApolloCache, tokens: ReturnType<typeof getSharedRollTokens>) {
  const list = {
    __typename: 'LoyaltyLiftTheLidTimelineEventSharedRollTokenList',
    count: tokens.length,
    tokens,
  } as const;
  cache.writeQuery({ query, data: { getLoyaltyLiftTheLidTimelineEventSharedRollTokens: list } });
}

/** Adds a new link to the cached list, so that it shows before the next poll. */
export function addCachedToken(cache: ApolloCache, token: string | null | undefined) {
  // Kept apart from `tokens`, which is an empty array both for an empty list and for none at all.
  // Only the first of these may be added to.
  const cached = cache.readQuery({ query });
  const tokens = getSharedRollTokens(cached);
  // A poll may have brought the link already.
  if (!token || !cached || tokens.some((entry) => entry.token === token)) return;
  const entry = {
    __typename: 'LoyaltyLiftTheLidTimelineEventSharedRollTokenEntry',
    token,
    count: 0,
  } as const;
  // Builds a new array, since results read from the Apollo cache must not be changed in place.
  writeTokens(cache, [...tokens, entry]);
}

export function dropCachedToken(cache: ApolloCache, token: string) {
  const tokens = getSharedRollTokens(cache.readQuery({ query }));
  writeTokens(
    cache,
    tokens.filter((entry) => entry && entry.token !== token),
  );
}
