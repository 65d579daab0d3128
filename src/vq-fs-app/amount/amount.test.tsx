/*
 * Checks the amount fields, from the parser up to a small deposit form. One table calls the parser
 * directly; the other tests render a field and check what it shows or reports. `changeText` sends
 * a whole text at once, as the phone does, while `userEvent.type` adds each key to the text that
 * the field shows, including its marks.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Language } from '../copy/copy';
import { monetaryValueFromNumber as cents, type MonetaryValue } from '../format/money';
import { renderInFs } from '../testing/renderInFs';
import { AmountInput } from './AmountInput';
import { type EntryOptions, readEntry } from './amountEntry';
import { FundsAmount } from './FundsAmount';

const { En, Fr } = Language;

// The columns are the typed text, language, options, shown text and cents. "12." and "-5" count as
// incomplete and have no cents, even where the sign is dropped from the text. "1,2345.678" is
// grouped anew and loses its third decimal.
test.each<[string, Language, EntryOptions, string, number?]>([
  ['12.', En, {}, '12.', undefined],
  ['12.0', En, {}, '12.0', 1200],
  ['1,2345.678', En, {}, '12,345.67', 1234567],
  ['.5', En, {}, '0.5', 50],
  ['1234.5', Fr, {}, '1\u00a0234,5', 123450],
  ['12.75', En, { showCents: 'never' }, '12', 1200],
  ['1234', En, { localize: false }, '1234', 123400],
  ['-5', En, {}, '-5', undefined],
  ['-5', En, { showSign: 'never' }, '5', undefined],
])('reads %s in %s with %j', (typed, language, options, text, valueCents) => {
  const entry = readEntry(typed, language, options);
  expect([entry.text, entry.value?.valueCents]).toEqual([text, valueCents]);
});

test('checks its limits to the cent, and keeps the last amount when it is cleared', async () => {
  const onChangeValue = jest.fn();
  const onChangeValidity = jest.fn();
  // The limits themselves are allowed: 500 cents pass, while 499 and 100001 don't. Without
  // `requiredError` the message comes from the copy.
  const validations = {
    required: true,
    min: cents(500),
    minError: 'At least {amount}',
    max: cents(100000),
    maxError: 'At most {amount}',
  };
  await renderInFs(<AmountInput {...{ onChangeValue, onChangeValidity, validations }} />);
  for (const [text, error] of [
    ['4.99', 'At least $5'],
    ['5'],
    ['1000'],
    ['1000.01', 'At most $1,000'],
    ['', 'This field is required.'],
  ]) {
    await fireEvent.changeText(screen.getByTestId('amount-input'), text);
    expect(onChangeValidity).toHaveBeenLastCalledWith(error !== undefined);
    if (error) expect(screen.getByText(error)).toBeOnTheScreen();
  }
  // An amount over the limit is still reported and clearing reports nothing, so 100001 stays the
  // last one.
  expect(onChangeValue).toHaveBeenLastCalledWith(cents(100001));
});

test('a comma begins the cents on a keypad without a point', async () => {
  const onChangeValue = jest.fn();
  await renderInFs(<AmountInput onChangeValue={onChangeValue} />);
  // No grouping is shown yet, so "12," is turned into "12." and the next digits are cents.
  await userEvent.type(screen.getByTestId('amount-input'), '12,50');
  expect(onChangeValue).toHaveBeenLastCalledWith(cents(1250));
});

// A phone that is busy reports the next key before it has drawn the text for the last one.
test.each([
  ['deleting the end', ['1234', '1,23', '123', '12'], 1200],
  ['deleting it fast', ['1234', '1,23', '1,2'], 1200],
  ['deleting fast up to the mark', ['65000', '65,00', '65,0', '65,', '65,4'], 65400],
  ['putting a digit in place of several', ['1234', '1,5', '1,50'], 15000],
  ['pasting another amount', ['1234', '1,50'], 150],
  ['typing a third decimal fast', ['12', '12,', '12,5', '12,50', '12,509'], 1250],
  ['deleting a decimal fast', ['12', '12,50', '12,5'], 1250],
  ['adding the cents to thousands', ['1234', '1,234,', '1,234,5'], 123450],
])('%s keeps the meaning of each mark: %j', async (_, texts, valueCents) => {
  const onChangeValue = jest.fn();
  await renderInFs(<AmountInput onChangeValue={onChangeValue} />);
  // In the second row the field shows "123" after "1,23". The next text, "1,2", is one character
  // away from the reported "1,23" but further from "123", so it is read as "1 2" and gives 1200
  // cents.
  for (const text of texts) await fireEvent.changeText(screen.getByTestId('amount-input'), text);
  expect(onChangeValue).toHaveBeenLastCalledWith(cents(valueCents));
});

function Form() {
  const [value, setValue] = useState(cents(1250));
  return <AmountInput firstRender value={value} onChangeValue={setValue} />;
}

test('starts from a value in French, and does not rewrite what is being typed', async () => {
  await renderInFs(<Form />, { language: 'fr' });
  const field = screen.getByDisplayValue('12,50');
  // This reports 1200, which comes back as `value`. It equals the entry, so the zero stays and can
  // still become "12,05".
  await fireEvent.changeText(field, '12,0');
  expect(field).toHaveDisplayValue('12,0');
});

test('a field for whole dollars drops typed cents, but no digits after a pasted amount', async () => {
  const onChangeValue = jest.fn();
  await renderInFs(<AmountInput showCents="never" onChangeValue={onChangeValue} />);
  const field = screen.getByTestId('amount-input');
  // The point is cut off but remembered, so the last two keys are read as ".05" and don't turn
  // 48,000 into 4,800,005.
  await userEvent.type(field, '48000.05');
  expect(onChangeValue).toHaveBeenLastCalledWith(cents(4_800_000));
  // The field now shows 4,800. A changed text clears the cut end, so the 5 counts as dollars and
  // gives 48,005.
  await fireEvent.changeText(field, '48,00');
  await userEvent.type(field, '5');
  expect(onChangeValue).toHaveBeenLastCalledWith(cents(4_800_500));
  await fireEvent.changeText(field, '$5,500.00');
  await userEvent.type(field, '0');
  expect(onChangeValue).toHaveBeenLastCalledWith(cents(5_500_000));
});

test.each(['en', 'fr'] as const)(
  'a field for whole dollars takes thousands typed with a mark (%s)',
  async (language) => {
    const onChangeValue = jest.fn();
    await renderInFs(<AmountInput showCents="never" onChangeValue={onChangeValue} />, { language });
    // At first "55," looks like the start of cents, and the field stays at 55. The third zero
    // shows that it wasn't, so the mark is dropped and 55,000 appears; the point then cuts off the
    // last two zeros.
    await userEvent.type(screen.getByTestId('amount-input'), '55,000.00');
    expect(onChangeValue).toHaveBeenLastCalledWith(cents(5_500_000));
  },
);

test('reports a slip that was deleted before the phone drew it', async () => {
  const onChangeValue = jest.fn();
  await renderInFs(<AmountInput firstRender value={cents(2000)} onChangeValue={onChangeValue} />);
  expect(onChangeValue).not.toHaveBeenCalled();
  await act(async () => {
    // Both calls use the handler from one render, which still has "20" as its entry.
    const { onChangeText } = screen.getByTestId('amount-input').props;
    for (const text of ['200', '20']) onChangeText(text);
  });
  expect(onChangeValue.mock.calls).toEqual([[cents(20_000)], [cents(2000)]]);
});

function Deposit() {
  const [value, setValue] = useState<MonetaryValue>();
  return <FundsAmount value={value} setValue={setValue} />;
}

test('a custom deposit starts empty, keeps the preset until typed over, and marks too much', async () => {
  await renderInFs(<Deposit />);
  await userEvent.press(screen.getByRole('radio', { name: '$50' }));
  await userEvent.press(screen.getByRole('radio', { name: 'Custom' }));
  expect(screen.getByTestId('AmountValue')).toHaveTextContent('$50');
  expect(screen.getByRole('radio', { name: '$50' })).not.toBeChecked();
  // This makes 100005 cents, which the parent takes although the field is marked.
  await userEvent.type(screen.getByTestId('amountInput'), '1000.05');
  expect(screen.getByTestId('AmountValue')).toHaveTextContent('$1,000.05');
  expect(screen.getByText('The maximum deposit is $1,000. Please try again')).toBeOnTheScreen();
});
