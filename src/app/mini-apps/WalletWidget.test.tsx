/*
 * Records what the widget does to its surroundings as a list of steps, whose order the test
 * compares at the end. `Host` supplies the contexts and hands out `setAuth`, with which the test
 * signs guests in from outside.
 */
import { act } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { renderInNavigator } from '#tests/renderInNavigator';
import { UIContext, useUIContext } from '@/core/ui-state/uiContext';
import { AuthContext, type AuthContextValue } from '@/identity/authContext';
import { WalletWidget } from './WalletWidget';

/**
 * Jest lets a mock's factory use outer variables only if their names begin with `mock`.
 */
let mockSteps: string[];

jest.mock('@/vq-fs-app', () => ({ FSApp: () => <MockMiniApp /> }));
jest.mock('@/loyalty/useLoyaltyActiveCard', () => ({ useLoyaltyActiveCard: () => ({}) }));
jest.mock('@/core/flags/client/launchDarklyHelper', () => ({
  ...jest.requireActual('@/core/flags/client/launchDarklyHelper'),
  initLaunchDarkly: async () => mockSteps.push('flags restarted'),
}));

function MockMiniApp() {
  // Runs once per mounting, so a second 'started' means a new mini-app and not just another
  // render.
  useEffect(() => void mockSteps.push('started'), []);
  return null;
}

let setAuth: (auth: object) => void;

function Host() {
  const [auth, set] = useState<object>({ loading: true });
  setAuth = set;
  // Everything but these two setters comes from the real context.
  const ui = {
    ...useUIContext(),
    setFocusedModuleName: (name: string) => void mockSteps.push(`focus "${name}"`),
    setHideBottomBar: (isHidden: boolean) => void mockSteps.push(`bar hidden: ${isHidden}`),
  };
  return (
    <UIContext value={ui}>
      <AuthContext value={auth as AuthContextValue}>
        <WalletWidget />
      </AuthContext>
    </UIContext>
  );
}

it('starts the mini-app once the guest is known, anew for another, and puts the host back on leaving', async () => {
  mockSteps = [];
  const { unmount } = await renderInNavigator(<Host />, []);
  expect(mockSteps).toEqual([]);

  // The second `robin` is a new object with the same id and must not start anything. Three updates
  // thus give two starts.
  for (const cognitoId of ['robin', 'robin', 'taylor']) {
    await act(async () =>
      setAuth({ loading: false, isAuthenticated: true, user: { cognitoId, details: {} } }),
    );
  }
  await unmount();
  expect(mockSteps).toEqual(['started', 'started', 'focus ""', 'flags restarted', 'bar hidden: false']);
});
