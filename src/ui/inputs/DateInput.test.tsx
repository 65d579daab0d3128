/*
 * Checks that `DateInput` reports digits only, and that it reports a blur once the whole group has
 * lost the focus. Changes and blurs are collected in one list, `calls`, which shows their order as
 * well.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { DateInput } from './DateInput';

describe('the date', () => {
  // A change is stored as a list such as `['month', '07']`, a blur as the bare part, such as
  // `'day'`.
  const calls: unknown[] = [];
  const change = (text: string) => ({
    nativeEvent: { text },
    preventDefault: jest.fn(),
    stopPropagation: jest.fn(),
  });
  const field = (part: string) => screen.getByTestId(`birth-${part}`);

  beforeEach(async () => {
    calls.length = 0;
    // Set before rendering, because the blur is reported from a timer that the tests run by hand.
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
  afterEach(() => jest.useRealTimers());

  it('takes only digits', async () => {
    for (const text of ['1a', '-1', '1.5', ' ']) await fireEvent(field('year'), 'change', change(text));
    expect(calls).toEqual([]);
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
    // The timer started by leaving the year now finds the day focused, so nothing is reported.
    await act(() => jest.runAllTimers());
    expect(calls).toEqual([]);
    await fireEvent(field('day'), 'blur');
    await act(() => jest.runAllTimers());
    expect(calls).toEqual(['day']);
  });
});
