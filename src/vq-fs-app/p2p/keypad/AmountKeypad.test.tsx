/*
 * Checks that keys pressed in quick succession all count, and that a change made by the caller
 * replaces what the keypad remembers.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Button } from 'react-native';
import { renderInFs } from '../../testing/renderInFs';
import { AmountKeypad } from './AmountKeypad';

function Caller() {
  const [amount, setAmount] = useState('');
  return (
    <>
      <AmountKeypad amount={amount} setAmount={setAmount} language="en" screenType="sendOrReceive" />
      <Button title="Clear" onPress={() => setAmount('')} />
    </>
  );
}

it('counts each key, also those that are pressed before the first is drawn', async () => {
  await renderInFs(<Caller />);
  // The outer `act` holds back drawing until all presses are done, so no key can rely on a redrawn
  // amount.
  const pressAtOnce = (...names: string[]) =>
    act(async () => {
      for (const name of names) await fireEvent.press(screen.getByRole('button', { name }));
    });
  await pressAtOnce('1', '2', '3', 'Delete');
  expect(screen.getByTestId('typed-amount')).toHaveTextContent('$12');
  // Had the keypad kept its own "12", the next two keys would give $1245.
  await fireEvent.press(screen.getByText('Clear'));
  await pressAtOnce('4', '5');
  expect(screen.getByTestId('typed-amount')).toHaveTextContent('$45');
});
