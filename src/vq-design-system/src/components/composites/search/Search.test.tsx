import { screen, userEvent } from '@testing-library/react-native';
import { TextInput as NativeTextInput } from 'react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { Search } from './Search';

const CLEAR = 'Press to clear search field';

test('is emptied by its button', async () => {
  const calls: string[] = [];
  const props = {
    placeholder: 'City',
    onChangeText: (text: string) => calls.push(`text "${text}"`),
    onClearText: () => calls.push('cleared'),
  };
  const { rerender } = await renderWithProviders(<Search {...props} value="" />);
  expect(screen.queryByLabelText(CLEAR)).toBeNull();
  await rerender(<Search {...props} value="tor" isLoading />);
  expect(screen.getByTestId('search-spinner')).toBeVisible();
  await userEvent.press(screen.getByLabelText(CLEAR));
  expect(calls).toEqual(['text ""', 'cleared']);
});

test('draws another field when it is given one', async () => {
  const props = { placeholder: 'Theirs' };
  await renderWithProviders(
    <Search placeholder="Ours" overrides={{ TextInput: { component: NativeTextInput as never, props } }} />,
  );
  expect(screen.getByPlaceholderText('Theirs')).toBeVisible();
  expect(screen.queryByPlaceholderText('Ours')).toBeNull();
});
