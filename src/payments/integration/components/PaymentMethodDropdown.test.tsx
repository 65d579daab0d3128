/*
 * Walks through the dropdown as a guest whose only method is a wallet: opens the list, picks the
 * entry that adds a gift card, and checks that it closes.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { PaymentMethodType } from '@/api/gateway/enums';
import { type PaymentMethod, PaymentMethodOptionTypes } from '../model/methods';
import { PaymentMethodDropdown } from './PaymentMethodDropdown';

// The gift card entry depends on a flag, so each flag is on here. The rest of the module stays
// real.
jest.mock('@/core/flags/flagContext', () => ({
  ...jest.requireActual('@/core/flags/flagContext'),
  useFlag: () => true,
}));

const wallet = { id: 'wallet', type: PaymentMethodType.APPLE_PAY } as PaymentMethod;

it('lets a guest without a gift card add one, and closes', async () => {
  const handleSelection = jest.fn();
  await renderWithProviders(
    <PaymentMethodDropdown
      loading={false}
      paymentMethods={[wallet]}
      selectedPaymentMethod={wallet}
      handleSelection={handleSelection}
    />,
  );

  await fireEvent.press(screen.getByRole('radio', { checked: true }));
  await fireEvent.press(screen.getByRole('button', { name: 'Add a gift card' }));

  // Compares the whole list of calls, so opening the list must not have reported a selection.
  expect(handleSelection.mock.calls).toMatchObject([[{ type: PaymentMethodOptionTypes.ADD_GIFT_CARD }]]);
  expect(screen.queryByText('Add a gift card')).toBeNull();
});
