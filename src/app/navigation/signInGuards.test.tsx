/*
 * Checks that a signed-out guest who goes straight to a route that needs an account ends on
 * sign-up. The screen under test comes from the app's own screensByRoute table, while home and
 * sign-up render nothing, so the guard alone decides the outcome.
 */
import { waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithIdentity } from '#tests/renderWithIdentity';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES, routes } from '@/core/navigation/routes';
import { screensByRoute } from './screens';

// Reads give null, so the render finds no stored session.
jest.mock('@/platform/storage/protectedStore', () => ({
  protectedStore: { get: async () => null, set: async () => undefined, remove: async () => undefined },
}));

const servers = setUpServers();

it.each([ROUTES.COMM_PREFS, routes.accountDelete])(
  'sends a signed-out guest who is led to %s by its path to sign up',
  async (route) => {
    const entry = screensByRoute.get(route);
    // Loading the lazy screen first keeps its import out of the time that waitFor allows.
    await entry?.screen.preload?.();
    const screens = {
      [ROUTES.HOME]: () => null,
      [ROUTES.SIGNUP]: () => null,
      [route]: entry?.screen as ComponentType,
    };
    await renderWithIdentity({ servers, screens });
    navigationRef.navigate(route);
    await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(ROUTES.SIGNUP));
  },
);
