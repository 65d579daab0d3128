import { render, screen, userEvent } from '@testing-library/react-native';
import { Radio } from './Radio';

test('tells its owner what is picked, and shows what the owner holds', async () => {
  const onPress = jest.fn();
  const radios = (selected: string) => (
    <Radio.Group value="large">
      <Radio value="small" selectedValue={selected} onPress={onPress}>
        Small
      </Radio>
      <Radio value="large" selectedValue={selected} onPress={onPress} isDisabled>
        Large
      </Radio>
    </Radio.Group>
  );
  const { rerender } = await render(radios(''));
  await userEvent.press(screen.getByText('Large'));
  await userEvent.press(screen.getByText('Small'));
  expect(onPress.mock.calls).toEqual([['small']]);
  expect(screen.queryByRole('radio', { selected: true })).toBeNull();

  await rerender(radios('small'));
  expect(screen.getByRole('radio', { selected: true })).toHaveTextContent('Small');
  expect(screen.getByRole('radio', { name: 'Large' })).toBeDisabled();
});
