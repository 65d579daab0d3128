/*
 * Asks for a key outside the list, cast past the type check.
 */
import { getActiveEventMetadata } from './events';

it('knows nothing of an event that a release has dropped', () => {
  expect(getActiveEventMetadata('summer_2022' as never, 'en_CA')).toBeUndefined();
});
