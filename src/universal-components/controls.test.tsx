import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import french from '@/core/locale/messages/fr';
import { resolveProps, type States } from '@/kit/resolve/resolveProps';
import type { LookProps } from '@/kit/theme/theme';
import { AlertDialog, Badge, Button, Icon, NumberInput, theme, ValueStepper } from '.';

test.each([
  ['its own name first', { 'dd-action-name': 'pay now', testID: 'pay', children: 'Pay' }, 'pay now'],
  ['then its text', { testID: 'pay', children: 'Pay' }, 'Pay'],
  ['then its test id', { testID: 'pay', children: <Icon variant="next" /> }, 'pay'],
  ['an empty text is none', { testID: 'pay', children: '' }, 'pay'],
])('a tap on a button is named: %s', async (_, props, name) => {
  await render(<Button {...props} />);
  expect(screen.getByTestId('pay').props['dd-action-name']).toBe(name);
});

test('a stepper stops at the ends of its list, for fingers and for screen readers', async () => {
  const onChangeValue = jest.fn();
  const options = [
    { value: 0, label: 'None' },
    { value: 2, label: 'Double' },
  ];
  await render(
    <ValueStepper options={options} defaultValue={0} onChangeValue={onChangeValue} testID="milk" />,
  );
  const act = (actionName: string) =>
    fireEvent(screen.getByTestId('milk'), 'accessibilityAction', { nativeEvent: { actionName } });
  await act('decrement');
  expect(onChangeValue).not.toHaveBeenCalled();
  await act('increment');
  await act('increment');
  expect(onChangeValue.mock.calls).toEqual([[2]]);
  expect(screen.getByTestId('milk')).toHaveAccessibilityValue({ text: '2' });
  // The one role whose value the phones' screen readers change.
  expect(screen.getByTestId('milk').props.accessibilityRole).toBe('adjustable');
  expect(screen.getByText('Double')).toBeTruthy();
  const plus = screen.getByTestId('milk-increment-button', { includeHiddenElements: true });
  expect(plus).toBeDisabled();
});

test('a number field reports only numbers within its bounds', async () => {
  const onChangeValue = jest.fn();
  await render(
    <NumberInput testID="guests" defaultValue={5} min={2} max={10} onChangeValue={onChangeValue} />,
  );
  const field = screen.getByTestId('guests');
  for (const typed of ['1', '18', '7x']) await fireEvent.changeText(field, typed);
  expect(onChangeValue.mock.calls).toEqual([[2], [10], [7]]);
  await fireEvent.changeText(field, '');
  await fireEvent(field, 'blur');
  expect(screen.getByTestId('guests').props.value).toBe('7');
});

test("a dialog's close button speaks the guest's language", async () => {
  const onClose = jest.fn();
  await render(
    <IntlProvider locale="fr" messages={french}>
      <AlertDialog isOpen onClose={onClose}>
        <AlertDialog.Content>
          <AlertDialog.CloseButton />
        </AlertDialog.Content>
      </AlertDialog>
    </IntlProvider>,
  );
  await userEvent.press(screen.getByRole('button', { name: 'Fermer' }));
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a badge shows its icon only where its variant has room for one', async () => {
  await render(
    <>
      <Badge variant="default-subtle" iconName="checkFill" testID="with" />
      <Badge variant="number-solid" iconName="checkFill" testID="without" />
    </>,
  );
  expect(screen.getByTestId('with').children).toHaveLength(1);
  expect(screen.getByTestId('without').children).toHaveLength(0);
});

test.each<[string, LookProps, States, LookProps, string]>([
  [
    'solid',
    { isDisabled: true },
    { isFocused: true },
    { backgroundColor: 'blackOpacity.30' },
    'icon-disabled',
  ],
  ['outline', { isDisabled: true }, { isFocused: true }, { backgroundColor: 'transparent' }, 'icon-disabled'],
  [
    'outline',
    {},
    { isFocused: true },
    { backgroundColor: 'token.background-button-secondary-pressed' },
    'icon-button-secondary',
  ],
  ['ghost', {}, { isPressed: true }, { backgroundColor: 'transparent' }, 'icon-button-tertiary-hover'],
])('an icon button of the look %s, %j, %j', (variant, props, states, expected, icon) => {
  const { nativeBaseTheme } = theme;
  const button = resolveProps(nativeBaseTheme, 'IconButton', { variant, ...props }, 'base', states);
  const wanted = resolveProps(nativeBaseTheme, '', expected, 'base');
  expect(button.style).toMatchObject(wanted.style as object);
  expect(button.rest._icon).toMatchObject({ color: `token.${icon}` });
});
