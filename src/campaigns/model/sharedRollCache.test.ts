/*
 * Takes one real Apollo cache through adding and dropping links, with later steps relying on
 * earlier ones. Adding before a list exists changes nothing, whereas dropping writes an empty
 * list, and from then on additions show up.
 */
import { InMemoryCache } from '@apollo/client';
import { GetLoyaltyLiftTheLidTimelineEventSharedRollTokensDocument as query } from '@/api/main/generated/liftTheLid';
import { getSharedRollTokens } from './rolls';
import { addCachedToken, dropCachedToken } from './sharedRollCache';

it('keeps the cached links in step with sharing and accepting', () => {
  const cache = new InMemoryCache();
  const tokens = () => getSharedRollTokens(cache.readQuery({ query })).map(({ token }) => token);
  addCachedToken(cache, 'before the list was fetched');
  expect(cache.readQuery({ query })).toBeNull();

  dropCachedToken(cache, 'unknown');
  for (const token of ['a', '', 'b', 'b']) addCachedToken(cache, token);
  expect(tokens()).toEqual(['a', 'b']);
  dropCachedToken(cache, 'a');
  // The stored `count` has to follow the tokens too, not only the array.
  expect(cache.readQuery({ query })?.getLoyaltyLiftTheLidTimelineEventSharedRollTokens).toMatchObject({
    count: 1,
    tokens: [{ token: 'b' }],
  });
});
