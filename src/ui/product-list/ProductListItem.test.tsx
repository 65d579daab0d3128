/*
 * Checks how a row treats a product with more choices than it shows at first: which lines appear,
 * and which press counts as a press on the row.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { ProductListItem } from './ProductListItem';

/**
 * The list leaves out two of the five, ' null' and the empty text. Three remain: two shown and one
 * folded away.
 */
const selections = ['Oat drink', ' null', '', 'Vanilla', 'Triple shot'].map((element) => ({
  id: element,
  element,
}));

test('folds more than two choices away, and opens them without pressing the row', async () => {
  const onProductClick = jest.fn();
  await renderWithProviders(
    <ProductListItem
      isClickable
      onProductClick={onProductClick}
      productProps={{ name: 'Latte', selections }}
    />,
  );
  expect(screen.getByTestId('product')).toHaveTextContent('LatteOat drinkVanillaShow more');

  await userEvent.press(screen.getByText('Show more'));
  expect(screen.getByText('Triple shot')).toBeOnTheScreen();
  expect(onProductClick).not.toHaveBeenCalled();

  // The row holds the "Show more" button, so the button named after the product is the row's end,
  // not the whole row.
  await userEvent.press(screen.getByRole('button', { name: 'Latte' }));
  expect(onProductClick).toHaveBeenCalledTimes(1);
});

test('counts the choices that it may not show, and puts the quantity on the picture', async () => {
  const productProps = {
    name: 'Latte',
    selections,
    expandable: false,
    quantity: 2,
    // The quantity is drawn only along with a picture, and this one adds no text to the expected
    // content.
    fallbackImage: () => null,
  };
  await renderWithProviders(<ProductListItem productProps={productProps} />);
  expect(screen.getByTestId('product')).toHaveTextContent('2xLatteOat drinkVanillaand 1 more');
});
