/*
 * Checks that the payment title shows its text, icons and extra text in one fixed order.
 */
import { screen } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { PaymentMethodTitle } from './FormTitle';

it('names every way to pay, cards first', async () => {
  await renderWithProviders(<PaymentMethodTitle title="We take" additionalText="No fees" />);
  const order =
    'titleText mastercard visa amex discover kelmsCreditcard kelmsCard applePay googlePay additionalText'.split(
      ' ',
    );
  // Matches come back in tree order, so comparing their ids checks the sequence as well. Hidden
  // elements are included in case an icon is hidden from accessibility.
  const shown = screen.getAllByTestId(new RegExp(`^(${order.join('|')})$`), { includeHiddenElements: true });
  expect(shown.map(({ props }) => props.testID)).toEqual(order);
  expect(screen.getByTestId('titleText')).toHaveTextContent('We take:');
});
