/*
 * Renders the list of payment methods with made-up accounts and checks when it is open, how a
 * choice is reported and that a PayPal account can be chosen. The visible rows are read back
 * through the brand each card shows.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { renderWithProviders } from '#tests/renderWithProviders';
import PaymentMethodSelect from './PaymentMethodSelect';

/**
 * The card type doubles as the account identifier, so pressing the 'mc' card should report 'mc'.
 */
const card = (cardType: string) => ({ accountIdentifier: cardType, credit: { cardType, alias: '1234' } });
const onOptionClick = jest.fn();

const show = (props: Partial<ComponentProps<typeof PaymentMethodSelect>>) =>
  renderWithProviders(
    <PaymentMethodSelect
      nonSelectedMethods={[card('mc'), card('other')]}
      onOptionClick={onOptionClick}
      {...props}
    />,
  );
const brands = () => screen.getAllByTestId('payment-method-card').map(({ children }) => children.join());

// Puts the real clock back even if the test with fake timers fails halfway.
afterEach(() => jest.useRealTimers());

it('stands open while nothing is chosen', async () => {
  await show({});
  // 'mc' is shown as MASTERCARD, while 'other' has no known brand and falls back to CARD.
  expect(brands()).toEqual(['MASTERCARD', 'CARD']);
  expect(screen.queryByTestId('payment-options-display-toggle')).toBeNull();
});

it('reports a choice at once, and closes a moment later', async () => {
  jest.useFakeTimers();
  await show({ selectedMethod: card('VISA') });
  // A list with a selection starts closed, so the chosen row is pressed first to open it.
  await fireEvent.press(screen.getByRole('radio', { name: /VISA/, checked: true }));
  await fireEvent.press(screen.getByRole('radio', { name: /MASTERCARD/, checked: false }));
  expect(onOptionClick).toHaveBeenCalledWith('mc');
  // The chosen card and both others still stand, since the 200 ms haven't passed yet.
  expect(brands()).toHaveLength(3);
  await act(() => jest.advanceTimersByTime(200));
  expect(brands()).toEqual(['VISA']);
});

it('names a PayPal account', async () => {
  await show({ nonSelectedMethods: [{ accountIdentifier: 'pal', paypal: true }] });
  await fireEvent.press(screen.getByText(/PayPal/));
  expect(onOptionClick).toHaveBeenLastCalledWith('pal');
});
