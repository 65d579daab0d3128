/*
 * Checks which note a text field shows beneath itself and that typing reaches the caller, and that
 * a pressed checkbox stays as its caller set it.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Checkbox } from './Checkbox';
import { TextInput } from './TextInput';

test.each([
  ['its help', {}, 'We send your receipt here'],
  ['no help when asked', { displayHelperText: false }, null],
  ['its error in place of the help', { isInvalid: true }, 'Enter a full address'],
])('a field shows %s', async (_, props, note) => {
  const onChangeText = jest.fn();
  await render(
    <TextInput
      placeholder="E-mail"
      helperText="We send your receipt here"
      errorText="Enter a full address"
      onChangeText={onChangeText}
      {...props}
    />,
  );
  // The pattern matches any text that isn't empty, so the note is found whatever it says. A second
  // text would make the query throw, and no text counts as null.
  expect(screen.queryByText(/./)?.props.children ?? null).toBe(note);
  await userEvent.type(screen.getByPlaceholderText('E-mail'), 'a');
  expect(onChangeText).toHaveBeenCalledWith('a');
});

test('a checkbox leaves its state to the caller', async () => {
  const onPress = jest.fn();
  await render(<Checkbox isChecked={false} testID="terms" onPress={onPress} />);
  await userEvent.press(screen.getByTestId('terms'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('terms')).not.toBeChecked();
});
