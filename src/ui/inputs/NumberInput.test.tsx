/*
 * Checks how a quantity is typed, stepped and read out. One mock takes the reports of all the
 * tests and is cleared before each. It never feeds a new value back, so the caller's number stays
 * the same throughout a test.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { NumberInput, type NumberInputProps } from './NumberInput';

describe('the quantity', () => {
  const onChange = jest.fn();
  const show = (props: Partial<NumberInputProps>) =>
    renderWithProviders(<NumberInput value={3} min={2} max={10} onChange={onChange} {...props} />);
  const field = () => screen.getByTestId('number-input');
  beforeEach(() => onChange.mockClear());

  // A row holds the typed text, the expected calls and the text left in the field. '3' is already
  // the caller's value, so leaving the field reports nothing.
  it.each([
    ['15', [[10]], '10'],
    ['2.4', [[2]], '2'],
    ['', [[2]], '2'],
    ['3', [], '3'],
    ['x', [[2]], '2'],
  ])('typed as "%s" is reported once, within its bounds', async (text, reported, shown) => {
    await show({});
    await fireEvent.changeText(field(), text);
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
    // Both presses count from 9 and not from the typed 4: 9 - 2 is 7, and 9 + 2 is 11, which is
    // cut to 10.
    expect(onChange.mock.calls).toEqual([[7], [10]]);
  });

  it.each([
    [{ screenReaderTextOverride: 'Two sugars', displayedValue: 'Two' }, 'Two sugars'],
    [{ displayedValue: 0 }, '0'],
    [{}, '3'],
  ])('is read out: %j', async (props, text) => {
    await show(props);
    expect(screen.getByText(text)).toBeOnTheScreen();
  });
});
