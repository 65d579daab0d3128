/*
 * Checks the messages of a text field: the error takes the place of the hint, colours the border
 * even under focus, and reaches screen readers as the field's hint.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { daylight } from '@/brand/palette';
import { TextInput } from './TextInput';

it('shows an error in place of the hint', async () => {
  const props = { label: 'Card', required: true, hintMessage: 'Sixteen digits', testID: 'card' };
  // An empty error counts as none, so the hint is still there.
  const { rerender } = await renderWithProviders(<TextInput {...props} errorMessage="" />);
  expect(screen.getByText('Card *')).toBeOnTheScreen();
  expect(screen.getByText('Sixteen digits')).toBeOnTheScreen();
  await rerender(<TextInput {...props} errorMessage="Too short" />);
  expect(screen.getByText('Too short')).toBeOnTheScreen();
  expect(screen.queryByText('Sixteen digits')).toBeNull();
});

test('a field in error stays red while it has the focus, and is read out with its error', async () => {
  await renderWithProviders(<TextInput label="Email" errorMessage="Enter your email" testID="email" />);
  const field = screen.getByTestId('email');
  await fireEvent(field, 'focus');
  // The border belongs to the element around the native field, hence the parent.
  expect(field.parent).toHaveStyle({ borderColor: daylight.error });
  expect(screen.getByHintText('Enter your email')).toBe(field);
});
