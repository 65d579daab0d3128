/*
 * Draws one met and one unmet rule, before and after the field is left, and checks colours, hints
 * and icons.
 */
import { render, screen } from '@testing-library/react-native';
import { colors } from '../../../theme/themeConfig';
import { Validation } from './Validation';

// Only the unmet rule's colour depends on leaving the field; the met one is expected in the
// success colour both times.
test.each([
  ['being typed', false, colors.secondary_1],
  ['left', true, colors.error],
])('the rules of a field that is %s', async (_, isBlurred, unmetColor) => {
  await render(
    <Validation isBlurred={isBlurred}>
      <Validation.Rule isValid>Only digits</Validation.Rule>
      <Validation.Rule>At least four</Validation.Rule>
    </Validation>,
  );
  expect(screen.getByText('Only digits')).toHaveStyle({ color: colors.success });
  expect(screen.getByText('At least four')).toHaveStyle({ color: unmetColor });
  // The hint must sit on the rule's text itself.
  expect(screen.getByHintText('rule conditions not met')).toBe(screen.getByText('At least four'));
  expect(screen.getAllByTestId('validation-fullfilledIcon')).toHaveLength(1);
  expect(screen.getAllByTestId('validation-unfullfilledIcon')).toHaveLength(1);
});
