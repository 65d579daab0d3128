/*
 * Runs the favourite button against test servers, with one button per line of the order. The first
 * part saves a product and changes its quantity. The second starts the app anew with a failing
 * favourites request and presses Save for the product that is already a favourite.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { routes } from '@/core/navigation/routes';
import { FavoritesProvider } from '../../FavoritesProvider';
import { useOrderContext } from '../../orderContext';
import FavoriteEntryButton from './FavoriteEntryButton';

const Hearts = () =>
  useOrderContext().cartEntries.map((line) => <FavoriteEntryButton key={line.cartId} cartEntry={line} />);
const servers = setUpServers();
beforeEach(() => resetOrdering(servers));
const start = () =>
  renderWithOrdering({ servers, screens: { [routes.cart]: Hearts }, providers: [FavoritesProvider] });

it('saves nothing twice when the list of favourites couldn’t be read, nor for another quantity', async () => {
  const first = await start();
  const { cartId } = await first.addToCart('item-maple-dip');
  await first.open(routes.cart);
  // Asking for an enabled button waits until the favourites request has finished.
  await fireEvent.press(await screen.findByRole('button', { name: /^Save Maple Dip/, disabled: false }));
  await screen.findByRole('button', { name: /^Remove Maple Dip/ });
  await act(async () => first.order.updateQuantity({ cartId }, 2));
  // The button still offers removal at quantity 2, so the match ignores the quantity.
  await screen.findByRole('button', { name: /^Remove Maple Dip/ });
  await first.unmount();

  await servers.control('failure', { operation: 'GetUserFavorites', status: 500 });
  const app = await start();
  await app.open(routes.cart);
  await fireEvent.press(await screen.findByRole('button', { name: /^Save Maple Dip/, disabled: false }));
  await screen.findByRole('button', { name: /^Remove Maple Dip/ });
  // The second read finds the existing favourite, which is why the button turns to Remove although
  // no CreateFavorite was sent.
  await waitFor(() => expect(app.sent('GetUserFavorites')).toHaveLength(2));
  expect(app.sent('CreateFavorite')).toEqual([]);
});
