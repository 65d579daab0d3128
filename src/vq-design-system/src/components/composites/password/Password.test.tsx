/*
 * Checks that the password field hides and shows its text, both on a press and on a changed prop,
 * and that masks accept or refuse whole texts.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { getMask } from './masks';
import { Password } from './Password';

test('hides and shows what is typed', async () => {
  // A function, so that the field is looked up afresh after each change.
  const isHidden = () => screen.getByLabelText('Enter a password').props.secureTextEntry;
  const { rerender } = await render(<Password masked />);
  expect(isHidden()).toBe(true);
  await userEvent.press(screen.getByLabelText('press to unmask password'));
  expect(isHidden()).toBe(false);
  await userEvent.press(screen.getByLabelText('press to mask password'));
  expect(isHidden()).toBe(true);
  await rerender(<Password masked={false} />);
  expect(isHidden()).toBe(false);
});

/**
 * Needs one character for each slot: 'l6K 2V1' has the right length but fails at the first slot.
 * An unknown kind has no mask, so even an empty text does not fit.
 */
const fits = (kind: string, text: string) => {
  const mask = getMask(kind);
  return (
    mask?.length === text.length &&
    mask.every((slot, i) => (typeof slot === 'string' ? slot === text[i] : slot.test(text[i])))
  );
};

test.each([
  ['phoneNumber', '+1 (416) 555-0199', true],
  ['zipCode', '14201-0001', true],
  ['postalCode', 'L6K 2V1', true],
  ['postalCode', 'l6K 2V1', false],
  ['toString', '', false],
])('%s: %s', (kind, text, isFitting) => expect(fits(kind, text)).toBe(isFitting));
