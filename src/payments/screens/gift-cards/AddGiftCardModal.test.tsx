/*
 * Adds a gift card through the main layer's page and checks that the KelmCard becomes the method
 * for checkout. The success route gets an empty screen, just so that the page has somewhere to
 * navigate.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { findEnabled } from '#tests/findEnabled';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import { routes } from '@/core/navigation/routes';
import { UIProvider } from '@/core/ui-state/UIProvider';
import { AddGiftCard } from './AddGiftCardModal';

const servers = setUpServers();

it('pays with the KelmCard from then on, whose id at the card vault is another', async () => {
  await resetOrdering(servers);
  await servers.control('harder', { part: 'accountIds' });
  const app = await renderWithOrdering({
    servers,
    email: 'camille@example.com',
    screens: { [routes.addGiftCard]: AddGiftCard, [routes.successGiftCard]: () => null },
    providers: [UIProvider],
    flags: { [LaunchDarklyFlag.ENABLE_NEW_PAYMENTS_FRONTEND]: false },
  });
  await app.open(routes.addGiftCard);
  await userEvent.paste(await screen.findByTestId('add-giftcard-input'), '6006 0000 0000 0013');
  // The button stays disabled until the pasted number is valid, so the test waits for it to be
  // enabled.
  await userEvent.press(await findEnabled(() => screen.findByTestId('add-giftcard')));
  // The balance is in cents, so 2500 is 25.00. Until a prepaid method is chosen the expression is
  // undefined and the wait goes on.
  await waitFor(() => expect(app.payments.checkoutPaymentMethod?.prepaid?.currentBalance).toBe(2500));
});
