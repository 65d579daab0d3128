import { requestJson } from './http';
import { reportMissingAddress } from './missingAddress';

export interface DecisionItem {
  id: string;
  characteristics: Partial<Record<string, string>>;
}

export interface Decision {
  id: string;
  scope: string;
  items: DecisionItem[];
}

/** The service that decides which promotions a guest sees. A scope names a place in the app. */
export function createDecisionService(getAddress: () => string | undefined) {
  let decisions: Promise<Decision[]> = Promise.resolve([]);

  async function send<Answer>(path: string, body: object) {
    const address = getAddress();
    if (!address) return void reportMissingAddress('decisions', 'no promotions are shown');
    return requestJson<Answer>(`${address}/${path}`, { body });
  }
  const report = (kind: string) => (decision: Decision, item: DecisionItem) =>
    send('events', { kind, decisionId: decision.id, itemId: item.id });

  return {
    /** After a failure the earlier decisions stay. */
    async updatePropositions(scopes: readonly string[]) {
      const earlier = decisions;
      const answer = send<Decision[]>('propositions', { scopes });
      decisions = answer.then(
        (fresh) => fresh ?? [],
        () => earlier,
      );
      await answer;
    },
    /** Waits for an update that is under way. */
    getPropositions: async (scopes: readonly string[]) =>
      (await decisions).filter(({ scope }) => scopes.includes(scope)),
    clearCachedPropositions() {
      decisions = Promise.resolve([]);
    },
    tapped: report('tapped'),
    displayed: report('displayed'),
  };
}

export type DecisionService = ReturnType<typeof createDecisionService>;
