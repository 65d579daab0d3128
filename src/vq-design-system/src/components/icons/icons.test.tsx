/*
 * Renders line icons, payment icons and a logo, and reads their size and colour from the styles or
 * props that arrive at the rendered elements. Expected colours and steps of the scale come from
 * the light theme, so what is checked is the lookup by name.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { SkeletonContext } from '../../skeleton/skeletonContext';
import { lightTheme } from '../../theme/lightTheme';
import { SvgAssets } from '../logos/svgAssets';
import { PaymentIcons } from '../payment-icons/paymentIcons';
import type { LineIconProps } from './createLineIcon';
import { Icons } from './icons';

const { colors, space } = lightTheme.nativeBaseTheme;
/**
 * A style may be a nested list; flattening it lets single properties be compared.
 */
const styleOf = (testID: string) => StyleSheet.flatten(screen.getByTestId(testID).props.style);

// Each row gives the loading state, the props and what they should lead to. The variant is
// compared exactly, so "Small" with a capital falls back to 24.
test.each<[string, boolean, LineIconProps, object]>([
  ['nothing said', false, {}, { size: 24, color: colors.secondary }],
  ['small', false, { variant: 'small' }, { size: 20, color: colors.secondary }],
  ['any other variant', false, { variant: 'Small' }, { size: 24, color: colors.secondary }],
  ['a plain colour', false, { color: 'black' }, { size: 24, color: colors.black }],
  ['a loading area', true, { color: 'primary' }, { size: 24, color: colors.surface_4 }],
  [
    'a loading area, switched off',
    true,
    { color: 'primary', disableSkeleton: true },
    { size: 24, color: colors.primary },
  ],
])('a line icon with %s', async (_, isLoading, props, { size, color }: { size?: number; color?: string }) => {
  await render(
    <SkeletonContext value={isLoading}>
      <Icons.Close {...props} />
    </SkeletonContext>,
  );
  expect(styleOf('icon')).toMatchObject({ height: size, width: size });
  // The drawing's test id is the box's with "-svg" added. Colour is checked here because the box
  // doesn't receive it.
  expect(styleOf('icon-svg')).toMatchObject({ height: size, width: size, color });
});

test('what a caller says of size and place concerns the box, not the drawing', async () => {
  await render(<Icons.Snowflake testID="badge" size={40} margin={3} color="base.coffeeBrown" />);
  // The caller's props are spread after the box's own height and width and so replace them, while
  // the drawing keeps the 24 that follows from its variant.
  expect(styleOf('badge')).toMatchObject({ height: 40, width: 40, margin: 3 });
  expect(styleOf('badge-svg')).toMatchObject({ height: 24, width: 24, color: colors.base.coffeeBrown });
});

test('a payment icon keeps its proportions unless the caller says otherwise', async () => {
  await render(
    <>
      <PaymentIcons.Visa />
      <PaymentIcons.Amex variant="small" testID="amex" />
      <PaymentIcons.Bank height={48} testID="bank" />
    </>,
  );
  expect(styleOf('payment-icon')).toMatchObject({ width: 36, height: 24 });
  expect(styleOf('amex')).toMatchObject({ width: 24, height: 16 });
  // Only the height was given, so the width stays at its default of 36 and the proportion of 3 to
  // 2 is given up.
  expect(styleOf('bank')).toMatchObject({ width: 36, height: 48 });
});

test.each([
  ['a step of the scale', 4, space[4]],
  ['the same step as a text', '4', space[4]],
  ['a length', 62, 62],
  ['a share', '100%', '100%'],
])('a logo takes %s as its height', async (_, height, expected) => {
  await render(<SvgAssets.KelmsNoTrademark testID="logo" height={height} />);
  // The vector root hands its height to the native view under this name.
  expect(screen.getByTestId('logo').props.bbHeight).toBe(expected);
});
