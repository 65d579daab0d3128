import { useEffect, useRef } from 'react';
import { useBusyAction } from '@/core/utils/useBusyAction';

/**
 * Opens one wallet sheet at a time. `onOutcome` isn't called if the screen has closed meanwhile. Otherwise the
 * request counts as running until `onOutcome` has finished.
 */
export function useWalletRequest<Request, Outcome>(
  showSheet: (request: Request, signal: AbortSignal) => Promise<Outcome>,
  onOutcome: (outcome: Outcome) => unknown,
) {
  const running = useRef<AbortController>(undefined);
  useEffect(() => () => running.current?.abort(), []);
  return useBusyAction(async (request: Request) => {
    const attempt = new AbortController();
    running.current = attempt;
    const outcome = await showSheet(request, attempt.signal);
    if (!attempt.signal.aborted) await onOutcome(outcome);
  });
}
