/*
 * Exercises three inputs through the rendered screen: the messages of a text field, the digits and
 * focus of a date in parts, and the bounds, steps and spoken text of a quantity. Each group
 * records what its callbacks receive and compares the whole record, so a surplus report fails as
 * surely as a missing one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { daylight } from '@/brand/palette';
import { DateInput } from './DateInput';
import { NumberInput, type NumberInputProps } from './NumberInput';
import { TextInput } from './TextInput';

it('shows an error in place of the hint', async () => {
  const props = { label: 'Card', required: true, hintMessage: 'Sixteen digits', testID: 'card' };
  const { rerender } = await renderWithProviders(<TextInput {...props} errorMessage="" />);
  expect(screen.getByText('Card *')).toBeOnTheScreen();
  expect(screen.getByText('Sixteen digits')).toBeOnTheScreen();
  await rerender(<TextInput {...props} errorMessage="Too short" />);
  expect(screen.getByText('Too short')).toBeOnTheScreen();
  expect(screen.queryByText('Sixteen digits')).toBeNull();
});

describe('the date', () => {
  // Both callbacks write to this list: a change as a pair of part and text, a blur as the bare
  // name of the part.
  const calls: unknown[] = [];
  // Has the members of a change event that the tests supply: the text and two stubbed methods.
  const change = (text: string) => ({
    nativeEvent: { text },
    preventDefault: jest.fn(),
    stopPropagation: jest.fn(),
  });
  const field = (part: string) => screen.getByTestId(`birth-${part}`);

  beforeEach(async () => {
    calls.length = 0;
    // The clock is replaced before rendering, so that timers started by the component are under
    // the test's control.
    jest.useFakeTimers();
    await renderWithProviders(
      <DateInput
        testID="birth"
        year="1990"
        onChange={(...change) => calls.push(change)}
        onBlur={(part) => calls.push(part)}
      />,
    );
  });
  // Gives the real clock back, or the later tests would wait on a stopped one.
  afterEach(() => jest.useRealTimers());

  it('takes only digits', async () => {
    // Refused text is dropped whole: '1a' does not report a 1.
    for (const text of ['1a', '-1', '1.5', ' ']) await fireEvent(field('year'), 'change', change(text));
    expect(calls).toEqual([]);
    // Emptying a part is a change like any other, and is reported.
    await fireEvent(field('year'), 'change', change(''));
    await fireEvent(field('month'), 'change', change('07'));
    expect(calls).toEqual([
      ['year', ''],
      ['month', '07'],
    ]);
  });

  it('is left only when the focus leaves all its fields', async () => {
    await fireEvent(field('year'), 'focus');
    await fireEvent(field('year'), 'blur');
    await fireEvent(field('day'), 'focus');
    // Runs out any pending timer first, so a report that was merely put off would show up in the
    // check.
    await act(() => jest.runAllTimers());
    expect(calls).toEqual([]);
    await fireEvent(field('day'), 'blur');
    await act(() => jest.runAllTimers());
    // One report for the whole date, naming the part that had the focus last.
    expect(calls).toEqual(['day']);
  });
});

describe('the quantity', () => {
  const onChange = jest.fn();
  const show = (props: Partial<NumberInputProps>) =>
    renderWithProviders(<NumberInput value={3} min={2} max={10} onChange={onChange} {...props} />);
  const field = () => screen.getByTestId('number-input');
  beforeEach(() => onChange.mockClear());

  // '15' is cut to the maximum of 10, '2.4' loses its fraction, and text without a digit falls
  // back to the minimum of 2.
  it.each([
    ['15', [[10]], '10'],
    ['2.4', [[2]], '2'],
    ['', [[2]], '2'],
    ['3', [], '3'],
    ['x', [[2]], '2'],
  ])('typed as "%s" is reported once, within its bounds', async (text, reported, shown) => {
    await show({});
    await fireEvent.changeText(field(), text);
    // Halfway through typing, a number may be out of bounds, so nothing may be reported before the
    // blur.
    expect(onChange).not.toHaveBeenCalled();
    await fireEvent(field(), 'blur');
    expect(onChange.mock.calls).toEqual(reported);
    expect(field().props.value).toBe(shown);
  });

  it('goes by steps from the value of its caller, and stops at its bounds', async () => {
    await show({ value: 9, step: 2 });
    await fireEvent.changeText(field(), '4');
    await fireEvent.press(screen.getByTestId('decrement-button-for-number-input'));
    await fireEvent.press(screen.getByTestId('increment-button-for-number-input'));
    // The second press gives 10 and not 9, because the mock leaves the value at 9 after the first.
    expect(onChange.mock.calls).toEqual([[7], [10]]);
  });

  // The override wins over the displayed value, and that over the number itself. The 0 makes sure
  // that a falsy displayed value still counts.
  it.each([
    [{ screenReaderTextOverride: 'Two sugars', displayedValue: 'Two' }, 'Two sugars'],
    [{ displayedValue: 0 }, '0'],
    [{}, '3'],
  ])('is read out: %j', async (props, text) => {
    await show(props);
    expect(screen.getByText(text)).toBeOnTheScreen();
  });
});

// Looks the field up again by its spoken hint, and expects the very same element.
test('a field in error stays red while it has the focus, and is read out with its error', async () => {
  await renderWithProviders(<TextInput label="Email" errorMessage="Enter your email" testID="email" />);
  const field = screen.getByTestId('email');
  await fireEvent(field, 'focus');
  expect(field.parent).toHaveStyle({ borderColor: daylight.error });
  expect(screen.getByHintText('Enter your email')).toBe(field);
});
