/*
 * Feeds navigator states to the listener from `useLogNavigation` and checks which pages reach the
 * event bus and the analytics, and with which store.
 */
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { MParticleContext, useMParticleContext } from '@/core/analytics/analyticsContext';
import { addEventListener } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import { StoreContext, useStoreContext } from '@/restaurants/storeContext';
import { useLogNavigation } from './useLogNavigation';

const logPageView = jest.fn();
/**
 * Read by `Providers` as it renders, so a new value counts only after a rerender.
 */
let store = {};

function Providers({ children }: PropsWithChildren) {
  return (
    <MParticleContext value={{ ...useMParticleContext(), logPageView }}>
      <StoreContext value={{ ...useStoreContext(), store }}>{children}</StoreContext>
    </MParticleContext>
  );
}

it('tells of each page once, with the store of the moment', async () => {
  const announced: unknown[] = [];
  addEventListener(AppEventName.NAVIGATION_STATE_CHANGED, (payload) => announced.push(payload));
  const { result, rerender } = await renderHook(useLogNavigation, { wrapper: Providers });
  // Looks up `result.current` on each call, as a change of store yields a new listener.
  const visit = (name: string) => result.current({ data: { state: { routes: [{ name }] } } });

  visit('/offers');
  visit('/offers');
  visit('a navigator');
  const chosen = { number: '7' };
  store = chosen;
  await rerender(undefined);
  // Still the page told last, so the new store alone doesn't have it told again.
  visit('/offers');
  visit('/menu');
  visit('/offers');
  // Without a state there is no page to tell of.
  result.current({});

  expect(logPageView.mock.calls).toEqual([
    ['/offers', {}],
    ['/menu', chosen],
    ['/offers', chosen],
  ]);
  expect(announced).toEqual([{ pathname: '/offers' }, { pathname: '/menu' }, { pathname: '/offers' }]);
});
