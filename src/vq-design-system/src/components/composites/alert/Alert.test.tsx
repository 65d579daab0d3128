/*
 * Checks the icon and colours of an alert for each variant and for none, then that its call to
 * action fires and that a caller's width replaces the default.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';
import { colors } from '../../../theme/themeConfig';
import { Alert, type AlertVariant } from './Alert';

const styleOf = (testID: string) => StyleSheet.flatten(screen.getByTestId(testID).props.style);

// Columns: variant, the icon's test id, the strip's background, the text colour. Without a variant
// the icon falls back to the warning one, but no variant's colours apply, so the strip has no
// background.
test.each<[AlertVariant | undefined, string, string | undefined, string]>([
  ['info', 'alert-infoIcon', colors.secondary, colors.surface_2],
  ['success', 'alert-successIcon', colors.success, colors.surface_2],
  ['warning', 'alert-warningIcon', colors.warning, colors.coffeeBrown],
  ['caution', 'alert-cautionIcon', colors.error, colors.surface_2],
  [undefined, 'alert-warningIcon', undefined, colors.secondary],
])('%s', async (variant, icon, background, text) => {
  await render(<Alert variant={variant}>Your card is frozen.</Alert>);
  expect(screen.getByTestId(icon)).toBeTruthy();
  // The default width is the window's less 8: a window of 400 gives 392.
  expect(styleOf('alert')).toMatchObject({ width: Dimensions.get('window').width - 8 });
  expect(styleOf('alert').backgroundColor).toBe(background);
  expect(StyleSheet.flatten(screen.getByText('Your card is frozen.').props.style).color).toBe(text);
});

test('the call to action can be pressed, and a given width holds', async () => {
  const undo = jest.fn();
  await render(
    <Alert variant="info" ctaText="Undo" ctaOnPress={undo} width={200}>
      Sent
    </Alert>,
  );
  // The name comes from `ctaText`, the role from the alert's default of `link`.
  await userEvent.press(screen.getByRole('link', { name: 'Undo' }));
  expect(undo).toHaveBeenCalledTimes(1);
  expect(styleOf('alert').width).toBe(200);
});
