/*
 * Checks the colour of the icon at the right end: secondary unless cardProps brings a colour of
 * its own.
 */
import { render, screen } from '@testing-library/react-native';
import { colors } from '../../../theme/themeConfig';
import { Text } from '../../primitives/text/Text';
import { QuickAction, type QuickActionProps } from './QuickAction';

test.each<[string, QuickActionProps, string]>([
  ['by itself', {}, colors.secondary],
  ['with a coloured card', { cardProps: { color: 'primary' } }, colors.primary],
])('the icon %s', async (_, props, color) => {
  // No icon is named, so this draws the default one.
  await render(
    <QuickAction {...props}>
      <Text>Savings</Text>
    </QuickAction>,
  );
  expect(screen.getByTestId('icon-svg')).toHaveStyle({ color });
});
