/*
 * Turns sample links into paths, paths into navigation state, and paths into paths with a shorter
 * query, and compares each result with a table of expected ones. `read` stands for the navigator:
 * it passes a path through `linking` with its own `config` and looks at the last route of the
 * state. The functions under test are called directly, with no screen rendered.
 */
import { ROUTES } from '@/core/navigation/routes';
import { AUTH_REQUIRED_ROUTES } from '@/core/navigation/screenTable';
import { getPathOfLink } from './deeplinksListener';
import { linking, withAllowedQuery } from './linking';

// The scheme comes from the build, which tests don't have.

const read = (path: string) => linking.getStateFromPath(path, linking.config)?.routes.at(-1);

// The query is spread after the id from the path, so `/menu/combo-9?id=7` gives 7 and not
// `combo-9`. Menu pages convert their query themselves, which makes `size` the number 2.
// `/account/info` ends in React Navigation's own parser, so its `code` stays the text '123456'.
it.each([
  ['/menu/item-123?size=2', ROUTES.PRODUCT_DETAIL, { id: 'item-123', size: 2 }],
  ['/menu/item-123/', ROUTES.PRODUCT_DETAIL, { id: 'item-123' }],
  ['/menu/combo-9?id=7', ROUTES.PRODUCT_DETAIL, { id: 7 }],
  ['/menu/section-4', ROUTES.MENU.MENU_CONTENT, { id: 'section-4' }],
  ['/menu/section-4/?from=mail', ROUTES.MENU.MENU_CONTENT, { id: 'section-4', from: 'mail' }],
  ['/menu', ROUTES.MENU.MAIN, undefined],
  ['/explore-menu/item-7', ROUTES.BROWSE_MENU, { id: 'item-7' }],
  ['/', ROUTES.HOME, undefined],
  ['/order-confirmation/A7', ROUTES.ORDER_CONFIRMATION, { orxOrderId: 'A7' }],
  ['/accepter-un-cadeau?token=x%20y', ROUTES.ACCEPT_GIFT, { token: 'x y' }],
  ['/inscrivez-vous?campaignId=link-card', ROUTES.SIGNUP, { campaignId: 'link-card' }],
  ['/account/info?code=123456', ROUTES.ACCOUNT.INFO, { code: '123456' }],
  ['/compte', ROUTES.ACCOUNT.ROOT, undefined],
  ['/conditions-dutilisation', ROUTES.STATIC, { staticPagePath: '/conditions-dutilisation' }],
  ['/signin?from=mail', ROUTES.SIGNUP, { from: 'mail', activeRouteIsSignIn: true }],
  ['/signup/?campaignId=summer', ROUTES.SIGNUP, { campaignId: 'summer' }],
  ['/menu/', ROUTES.MENU.MAIN, undefined],
  ['/terms-of-service/', ROUTES.STATIC, { staticPagePath: '/terms-of-service' }],
  ['/cadeau/', ROUTES.GIVE, undefined],
])('takes %s to %s', (path, name, params) => {
  // `toMatchObject` ignores what a row leaves out. A row with undefined checks the name alone,
  // whatever params the route carries.
  expect(read(path)).toMatchObject({ name, ...(params && { params }) });
});

it('keeps the whole path of a product, and hands the mini-app its segments', () => {
  expect(read('/menu/item-123?size=2')?.path).toBe('/menu/item-123?size=2');
  // The mini-app's route holds a state of its own, so the splash screen lies one level deeper. Its
  // pattern has five optional segments, and `fund/add` fills the first two.
  expect(read('/kelmsfinancial/fund/add')?.state?.routes.at(-1)).toMatchObject({
    name: 'fsSplashScreen',
    params: { p1: 'fund', p2: 'add' },
  });
  expect(read('/nowhere')).toBeUndefined();
});

it('leaves links to the menu, the store locator and support open to signed-out guests', () => {
  // `needsSignIn` compares first segments only. A single protected route below `/menu` would
  // therefore ask for sign-in on every menu link. Index 1 is the first segment, as the leading
  // slash leaves an empty text at index 0.
  const firstSegments = [...AUTH_REQUIRED_ROUTES].map((route) => route.split('/')[1]);
  for (const open of [ROUTES.MENU.ROOT, ROUTES.STORE_LOCATOR.ROOT, ROUTES.SUPPORT.ROOT, ROUTES.OFFERS]) {
    expect(firstSegments).not.toContain(open.split('/')[1]);
  }
  // Without this, an empty list of protected routes would pass the loop above.
  expect(firstSegments).toContain('account');
});

// Only the slash that ends the pathname goes; the one in `back=/home/` belongs to a value and
// stays. A bare `#` starts a fragment, which is cut, while `%23` is part of the token. The colon
// in `time=10:30` must not pass for the end of a scheme.
it.each([
  ['kelmdallowby://menu?id=1', '/menu?id=1'],
  ['https://kelmdallowby.example/menu', '/menu'],
  ['offers?time=10:30', 'offers?time=10:30'],
  ['https://kelmdallowby.example/kelms-it-forward/?back=/home/', '/kelms-it-forward?back=/home/'],
  ['https://kelmdallowby.example/terms-of-service#privacy', '/terms-of-service'],
  ['https://kelmdallowby.example/accept-gift/?token=a%23b#top', '/accept-gift?token=a%23b'],
  ['exp://192.168.1.7:8081', '/'],
  ['exp://192.168.1.7:8081/--/confirm-jwt?token=t', '/confirm-jwt?token=t'],
  ['kelmdallowby://expo-development-client/?url=http%3A%2F%2F192.168.1.7%3A8081', '/'],
])('finds in the link %s the path %s', (link, path) => {
  expect(getPathOfLink(link)).toBe(path);
});

// The pathname alone decides the screen, and the screen decides which names may stay. `/nowhere`
// has no screen, so its list is empty and the question mark goes along with the last pair.
it.each([
  ['/account/info?code=123456&errorMessage=Call+us', '/account/info?code=123456'],
  ['/connectez-vous?errorMessage=Call+us&campaignId=link-card', '/connectez-vous?campaignId=link-card'],
  ['/account/payments/add-card?accountToDelete=7', '/account/payments/add-card'],
  ['/menu/item-7?isEdit=true&isFavorite=true', '/menu/item-7'],
  ['/scan?tab=1', '/scan?tab=1'],
  ['/nowhere?x=1', '/nowhere'],
])('lets the link %s set no more than %s', (link, allowed) => {
  expect(withAllowedQuery(link)).toBe(allowed);
});
