/*
 * Feeds actions that no navigator took to handleUnhandledAction and checks what it asks of
 * navigationRef. Both navigate and dispatch are replaced by spies, so no navigator has to be
 * mounted.
 */
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { handleUnhandledAction } from './unhandledAction';

// The scheme comes from the build, which tests don't have.

const navigate = jest.spyOn(navigationRef, 'navigate').mockReturnValue(undefined);
const gift = { fromName: 'Zoé', offerName: 'Coffee' };

// The first entry of a row is the payload, and the rest are the arguments that navigate must get,
// in order.
it.each([
  [
    { name: ROUTES.MENU.ROOT, params: { a: 1 } },
    ROUTES.MENU.MAIN,
    { name: ROUTES.MENU.ROOT, params: { a: 1 } },
    { pop: true },
  ],
  [{ name: ROUTES.SUPPORT.CATEGORIES }, ROUTES.SUPPORT.ROOT, undefined, { pop: true }],
  [{ name: '/accept-gift/T7', params: gift }, ROUTES.ACCEPT_GIFT, { token: 'T7', ...gift }],
  [{ name: '/accept-gift/T7' }, ROUTES.ACCEPT_GIFT, { token: 'T7' }],
  [{ name: '/accept-gift' }, ROUTES.ACCEPT_GIFT, {}],
  [{ name: '/privacy-policy' }, ROUTES.STATIC, { staticPagePath: '/privacy-policy' }],
  [{ name: 'about-us' }, ROUTES.STATIC, { staticPagePath: 'about-us' }],
])('takes a request for %j to %s', (payload, ...target) => {
  handleUnhandledAction({ type: 'NAVIGATE', payload });
  // toEqual passes over undefined properties, so { token: 'T7' } also matches a call whose
  // fromName and offerName are undefined, and {} matches one whose token is undefined too.
  expect(navigate.mock.lastCall).toEqual(target);
});

it('finds the screen behind a path with an id in it', () => {
  const dispatch = jest.spyOn(navigationRef, 'dispatch').mockReturnValue(undefined);
  const path = '/order-confirmation/A7';
  handleUnhandledAction({ type: 'NAVIGATE', payload: { name: path } });
  expect(dispatch).toHaveBeenCalledWith({
    type: 'NAVIGATE',
    payload: { name: ROUTES.ORDER_CONFIRMATION, params: { orxOrderId: 'A7' }, path, pop: true },
  });
});

it('leaves anchors and other actions alone', () => {
  // The spy is shared by the whole module and still holds the calls of the rows above.
  navigate.mockClear();
  handleUnhandledAction({ type: 'NAVIGATE', payload: { name: '#top' } });
  handleUnhandledAction({ type: 'GO_BACK' });
  expect(navigate).not.toHaveBeenCalled();
});
