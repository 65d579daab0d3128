/*
 * Checks when `FormikBirthdayInput` shows an error and how it joins the errors of single parts.
 * Each row gives the errors, what has been touched, and the one text expected, or null for none.
 */
import { screen } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import noop from '@/core/utils/noop';
import { type BirthdayErrors, FormikBirthdayInput } from './FormikBirthdayInput';

const whole = 'Please enter your date of birth';

it.each<[BirthdayErrors, Record<string, boolean> | boolean, string | null]>([
  [whole, { month: true }, whole],
  [whole, {}, null],
  [whole, false, null],
  [{ year: 'No year.' }, true, 'No year.'],
  [{ day: 'No day.', year: 'No year.' }, { day: true }, 'No year.No day.'],
])('with the errors %j and %j touched it shows %j', async (dobErrors, dobTouched, shown) => {
  await renderWithProviders(
    <FormikBirthdayInput
      year=""
      month=""
      day=""
      onChange={noop}
      onBlur={noop}
      dobErrors={dobErrors}
      dobTouched={dobTouched}
    />,
  );
  // Finds messages by their first word, so new rows need texts that start with "No" or "Please".
  const messages = screen.queryAllByText(/^(No|Please)/).map(({ children }) => children.join(''));
  expect(messages).toEqual(shown ? [shown] : []);
});
