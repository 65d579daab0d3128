import type { ApolloCache } from '@apollo/client/cache';
import { objectTypes, queryFields } from '../content/generated/schemaTables';

const contentTypes = new Set(objectTypes);

/**
 * Drops what the content system has said, since another language or region has other texts under the same names.
 * Screens keep what they show until they have asked again.
 */
export function forgetContent(cache: ApolloCache) {
  for (const fieldName of queryFields) cache.evict({ id: 'ROOT_QUERY', fieldName, broadcast: false });
  for (const id of Object.keys(cache.extract() as object)) {
    const [typename = ''] = id.split(':');
    if (contentTypes.has(typename)) cache.evict({ id, broadcast: false });
  }
}
