/*
 * Types one card number and expiry into the form under both values of `isAdyen` and checks what
 * the fields display. Only the payment context is mocked, so the text passes through the real
 * `useCardForm` and back.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { useCardForm } from '../../hooks/useCardForm';
import { usePaymentContext } from '../../paymentContext';
import { CreditCardFormInputs } from './CreditCardFormInputs';

jest.mock('../../paymentContext', () => ({ usePaymentContext: jest.fn() }));

/**
 * `useCardForm` is a hook, so it has to be called inside a component that the providers wrap.
 */
const Form = () => <CreditCardFormInputs form={useCardForm()} />;

// `\s` accepts whichever whitespace character the mask puts between the groups.
it.each([
  ['Adyen’s fields take a card as it is typed', true, /^5105105105105100$/, '1245'],
  ['the others’ group it', false, /^5105\s1051\s0510\s5100$/, '12/45'],
])('%s', async (_, isAdyen, number, expiry) => {
  jest.mocked(usePaymentContext).mockReturnValue({ isAdyen } as never);
  await renderWithProviders(<Form />);

  await fireEvent.changeText(screen.getByTestId('cardNumber'), '5105105105105100');
  await fireEvent.changeText(screen.getByTestId('expiry'), '1245');

  expect(screen.getByTestId('cardNumber')).toHaveDisplayValue(number);
  expect(screen.getByTestId('expiry')).toHaveDisplayValue(expiry);
});
