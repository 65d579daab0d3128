import { requestTable } from '../../../src/vq-fs-app/api/table/endpoint.ts';
import { BadRequest } from '../../servers/httpServer.ts';
import { defineBook } from './bank.ts';
import { type Flow, serve, type Visit } from './flow.ts';

type Entry = { request: string; answer: Promise<unknown> } | 'void';

const entriesOf = defineBook(() => new Map<string, Entry>());

const keyOf = ({ guest }: Visit, requestId: string) => `${guest.id} ${requestId}`;

/** A repeated request gets the first one's answer. One that was refused may be tried again. */
export function carryOutOnce(visit: Visit, requestId: string, request: string, carryOut: () => unknown) {
  const entries = entriesOf(visit.world);
  const key = keyOf(visit, requestId);
  const earlier = entries.get(key);
  if (earlier === 'void') throw new BadRequest('This request id is void.', 409);
  if (earlier && earlier.request !== request)
    throw new BadRequest('This id belongs to another request.', 409);
  if (earlier) return earlier.answer;
  // A copy, so that the answer stays as it was when the records change.
  const answer = Promise.resolve().then(carryOut).then(structuredClone);
  entries.set(key, { request, answer });
  answer.catch(() => entries.delete(key));
  return answer;
}

export const requestIdFlow: Flow = {
  endpoints: serve(requestTable, {
    async resolveRequest(visit) {
      const entries = entriesOf(visit.world);
      const key = keyOf(visit, visit.params.requestId);
      const entry = entries.get(key);
      if (entry && entry !== 'void') {
        const [outcome] = await Promise.allSettled([entry.answer]);
        if (outcome.status === 'fulfilled') return { carriedOut: true, answer: outcome.value };
      }
      // The original may still be on its way, and the guest is about to be told that it failed.
      entries.set(key, 'void');
      return { carriedOut: false };
    },
  }),
};
