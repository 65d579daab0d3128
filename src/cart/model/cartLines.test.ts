/*
 * Checks which cart lines `validateCartEntries` reports, by collecting their ids in order.
 */
import { cartLine } from '#tests/cartFixtures';
import { CartEntryType } from '@/core/constants/ordering';
import { validateCartEntries } from './cartLines';

test('reports the lines that are asked for, but not the line of a known offer', () => {
  const offer = (id: string) => cartLine(id, { type: CartEntryType.offerItem });
  const lines = [cartLine('tea'), cartLine('bagel'), offer('known'), offer('stray')];
  const reported: string[] = [];
  // Tea is a known line too, yet it is reported, because only offers are exempt; bagel is not
  // among the ids.
  validateCartEntries(lines, [lines[0], lines[2]], new Set(['tea', 'known', 'stray']), ({ _id }) =>
    reported.push(_id),
  );
  expect(reported).toEqual(['tea', 'stray']);
});
