/*
 * Checks that ErrorNetwork logs a network failure a single time while the error comes and goes in
 * its context.
 */
import { render, screen } from '@testing-library/react-native';
import { NetworkContext } from '@/api/network/networkContext';
import { CustomEventNames, MParticleContext } from '@/core/analytics/analyticsContext';
import { ErrorNetwork } from './lazyWithFallback';

it('reports a failed network once, however often it fails', async () => {
  const logEvent = jest.fn();
  // The tree keeps the same shape on each call, so rerendering updates the one mounted
  // ErrorNetwork and its memory of having logged survives.
  const notice = (hasNetworkError: boolean) => (
    <MParticleContext value={{ logEvent } as never}>
      <NetworkContext value={{ hasNetworkError } as never}>
        <ErrorNetwork />
      </NetworkContext>
    </MParticleContext>
  );
  await render(notice(false));
  expect(logEvent).not.toHaveBeenCalled();
  // Going back to false in between makes the effect run again on the second failure, so only the
  // component's own ref prevents another event.
  for (const hasFailed of [true, false, true]) await screen.rerender(notice(hasFailed));
  expect(logEvent.mock.calls.map(([name]) => name)).toEqual([CustomEventNames.NETWORK_ERROR]);
});
