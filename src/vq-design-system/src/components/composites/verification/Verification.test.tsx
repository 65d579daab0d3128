/*
 * Drives the row of boxes through the events that its fields report and checks the codes that
 * reach the owner. The cases cover typing, erasing, digits typed into a full box, and pasting with
 * and without an owner's handler.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { Verification } from './Verification';

const onChange = jest.fn();
// The mock is shared, and the last test expects no calls at all.
beforeEach(() => onChange.mockClear());

/**
 * Plays the owner: it records each code and passes it back as the value, so that the next event
 * meets updated boxes.
 */
function Code({ start = '', ...props }: Partial<ComponentProps<typeof Verification>> & { start?: string }) {
  const [code, setCode] = useState(start);
  const change = (next: string) => {
    onChange(next);
    setCode(next);
  };
  return <Verification length={6} value={code} onChange={change} {...props} />;
}

/**
 * The pattern also matches empty text, so the label alone decides which field is found. A filled
 * box is labelled with its character, an empty one with its number.
 */
const field = (label: string) => within(screen.getByLabelText(label)).getByDisplayValue(/.?/);
const empty = (digit: number) => field(`Enter verification code digit ${digit}`);

test('takes a code digit by digit, and gives it up again', async () => {
  await render(<Code />);
  await fireEvent.changeText(empty(1), '4');
  expect(onChange).toHaveBeenLastCalledWith('4     ');
  await fireEvent.changeText(empty(6), '9');
  // Spaces hold the empty places, so the 9 stays in the sixth box.
  expect(onChange).toHaveBeenLastCalledWith('4    9');
  await fireEvent.changeText(field('9'), '');
  expect(onChange).toHaveBeenLastCalledWith('4     ');
  // An empty field has no text to change: only the key is reported.
  await fireEvent(empty(6), 'keyPress', { nativeEvent: { key: 'Backspace' } });
  // Erasing an empty box reports the code unchanged.
  expect(onChange).toHaveBeenLastCalledWith('4     ');
});

test('keeps the digits that a phone still gives to a full box', async () => {
  await render(<Code />);
  await fireEvent.changeText(empty(1), '4');
  await fireEvent.changeText(empty(2), '2');
  await fireEvent.changeText(field('2'), '27');
  // The field’s text hasn’t been set back yet, and then it has.
  await fireEvent.changeText(field('2'), '279');
  await fireEvent.changeText(field('2'), '29');
  // The 7 is reported twice but entered once, while the 9 of "29" counts as a new digit.
  expect(onChange).toHaveBeenLastCalledWith('42799 ');
});

test('one key too many leaves a finished code whole', async () => {
  await render(<Code start="123456" />);
  await fireEvent.changeText(field('6'), '67');
  // No box is left behind the sixth, so the last character of "67" replaces the 6.
  expect(onChange).toHaveBeenLastCalledWith('123457');
});

test.each([
  ['123456789', '123456'],
  ['12', '12    '],
  // The box had its own character still: "9".
  ['9123456', '123456'],
  ['1234569', '123456'],
])('spreads a pasted %s over the boxes', async (text, code) => {
  await render(<Code start="999999" />);
  // The paste goes into the fourth box, yet the code is expected to fill the row from the first.
  await fireEvent.changeText(screen.getAllByDisplayValue('9')[3], text);
  expect(onChange).toHaveBeenCalledWith(code);
});

test('leaves a paste to its owner who asks for it', async () => {
  const onPaste = jest.fn();
  await render(<Code onPaste={onPaste} />);
  await fireEvent.changeText(empty(3), '12-34-56');
  // The owner gets the text with its hyphens, and the row reports no code of its own.
  expect(onPaste).toHaveBeenCalledWith('12-34-56');
  expect(onChange).not.toHaveBeenCalled();
});
