/*
 * Renders the lines and amounts of an order with one product and one donation, and checks where
 * each of them ends up.
 */
import { screen } from '@testing-library/react-native';
import { polledOrder } from '#tests/cartFixtures';
import { renderWithProviders } from '#tests/renderWithProviders';
import type { ServerOrder } from '@/cart/model/order/serverOrder';
import { UIProvider } from '@/ui/ui-helpers/UIProvider';
import { LinesAndAmounts } from './ReceiptDetails';

it('lists a donation beside the amounts, and not among the products', async () => {
  const line = { type: 'Item', quantity: 1, children: [] };
  const cartEntries = [
    { ...line, lineId: 'a', name: 'Latte', price: 179 },
    { ...line, lineId: 'b', name: '$5', price: 500, isDonation: true },
  ];
  // The subtotal leaves the donation out, while the total includes it: 179 + 23 + 500 = 702.
  const cart = { cartEntries, subTotalCents: 179, taxCents: 23, totalCents: 702 };
  await renderWithProviders(
    <UIProvider>
      <LinesAndAmounts order={{ ...polledOrder('UPDATE_SUCCESSFUL'), cart } as unknown as ServerOrder} />
    </UIProvider>,
  );
  // Only the latte may appear as a product line. The pattern below also wants the donation
  // directly before the total, with nothing after it.
  expect(screen.getAllByTestId('order-line')).toHaveLength(1);
  expect(screen.getByTestId('receipt-details')).toHaveTextContent(
    /Subtotal\$1\.79.*Donation\$5\.00Total\$7\.02$/,
  );
});
