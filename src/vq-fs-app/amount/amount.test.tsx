import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Language } from '../copy/copy';
import { monetaryValueFromNumber as cents, type MonetaryValue } from '../format/money';
import { renderInFs } from '../testing/renderInFs';
import { AmountInput } from './AmountInput';
import { type EntryOptions, readEntry } from './amountEntry';
import { FundsAmount } from './FundsAmount';

const { En, Fr } = Language;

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
  expect(onChangeValue).toHaveBeenLastCalledWith(cents(100001));
});

test('a comma begins the cents on a keypad without a point, but not where a deletion has left one', async () => {
  const onChangeValue = jest.fn();
  await renderInFs(<AmountInput onChangeValue={onChangeValue} />);
  const field = screen.getByTestId('amount-input');
  await userEvent.type(field, '12,50');
  expect(onChangeValue).toHaveBeenLastCalledWith(cents(1250));
  await fireEvent.changeText(field, '1234');
  expect(field).toHaveDisplayValue('1,234');
  await fireEvent.changeText(field, '1,23');
  expect(field).toHaveDisplayValue('123');
});

function Form() {
  const [value, setValue] = useState(cents(1250));
  return <AmountInput firstRender value={value} onChangeValue={setValue} />;
}

test('starts from a value in French, and does not rewrite what is being typed', async () => {
  await renderInFs(<Form />, { language: 'fr' });
  const field = screen.getByDisplayValue('12,50');
  await fireEvent.changeText(field, '12,0');
  expect(field).toHaveDisplayValue('12,0');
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
  await userEvent.type(screen.getByTestId('amountInput'), '1000.05');
  expect(screen.getByTestId('AmountValue')).toHaveTextContent('$1,000.05');
  expect(screen.getByText('The maximum deposit is $1,000. Please try again')).toBeOnTheScreen();
});
