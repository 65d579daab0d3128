/*
 * Renders the checkout logo and looks for an SVG path, which an empty drawing would lack.
 */
import { screen } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { CheckoutIcon } from './CheckoutIcon';

it('draws a logo that the theme has', async () => {
  await renderWithProviders(<CheckoutIcon />);
  expect(JSON.stringify(screen.toJSON())).toContain('RNSVGPath');
});
