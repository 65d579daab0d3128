/*
 * Follows the activation card from its button to the route it opens, for both products, and checks
 * that an unknown product is refused.
 */
import { screen, userEvent } from '@testing-library/react-native';
import type { Card } from '../../api/table/banking/cards';
import { renderInFs } from '../../testing/renderInFs';
import { accountSettingsScreenType } from '../cardFunctions';
import { AccountSettingsCardActivation } from './AccountSettingsCardActivation';

it.each([
  ['CREDIT', 'creditAccountSettings'],
  ['PREPAID', 'cashAccountManagementScreen'],
])('leads a %s card through its activation to its settings', async (cardProduct, successRouteName) => {
  // Only the product is set, as the component reads nothing else of the card.
  const app = await renderInFs(
    <AccountSettingsCardActivation card={{ cardProduct } as Card} closeRouteName="home" />,
  );
  // Three steps are done and one is open, whatever the product.
  expect([screen.getAllByTestId('checked-icon').length, screen.getAllByTestId('circle-icon').length]).toEqual(
    [3, 1],
  );
  await userEvent.press(screen.getByTestId('card-received-button'));
  expect(app.currentRoute()).toMatchObject({
    name: 'ActivateCard',
    params: { cardProduct, successRouteName, closeRouteName: 'home' },
  });
});

it('refuses a product that it doesn’t know', () => {
  // The call is wrapped in a function so that `toThrow` can catch the error.
  expect(() => accountSettingsScreenType({ cardProduct: 'GIFT' as never })).toThrow(
    'Unrecognized product GIFT passed to accountSettingsScreenType',
  );
});
