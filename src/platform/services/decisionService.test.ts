/*
 * Runs the service against a mocked `fetch` to show that a read waits for a pending update, that a
 * failed update leaves the earlier decisions in place, and that clearing empties them.
 */
import { createDecisionService } from './decisionService';

const home = { id: 'a', scope: 'home', items: [] };

it('waits for an update under way, and keeps its decisions when the next one fails', async () => {
  const service = createDecisionService(() => 'http://decisions');
  jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValueOnce(new Response(JSON.stringify([home, { ...home, scope: 'menu' }])))
    .mockRejectedValue(new TypeError('offline'));

  // Not awaited, so that the read below starts while the answer is pending.
  void service.updatePropositions(['home', 'menu']);
  expect(await service.getPropositions(['home'])).toEqual([home]);

  await expect(service.updatePropositions(['home'])).rejects.toThrow();
  expect(await service.getPropositions(['home'])).toEqual([home]);

  service.clearCachedPropositions();
  expect(await service.getPropositions(['home'])).toEqual([]);
});
