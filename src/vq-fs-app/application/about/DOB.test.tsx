/*
 * Types into the date field faster than the focus or the drawing can follow, and checks that no
 * digit is lost or doubled.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { renderWithProviders } from '#tests/renderWithProviders';
import { DOB } from './DOB';

function Form() {
  const [value, setValue] = useState({ day: '', month: '', year: '' });
  return <DOB value={value} onChange={setValue} />;
}

// The day's '270' passes '0' on to the month, and '2704' adds only the '4', not '04' again. The
// month's '041' likewise starts the year with '1', which the full '1990' then replaces.
it('keeps the digits that come before the focus has moved to the next part', async () => {
  await renderWithProviders(<Form />);
  const type = (part: string, text: string) => fireEvent.changeText(screen.getByLabelText(part), text);
  await type('Day', '2');
  await type('Day', '27');
  await type('Day', '270');
  await type('Day', '2704');
  await type('Month', '041');
  await type('Year', '1990');
  for (const [part, text] of Object.entries({ Day: '27', Month: '04', Year: '1990' }))
    expect(screen.getByLabelText(part)).toHaveDisplayValue(text);
});

// One `act` holds all three changes, so the handlers may still see the empty first value. Only
// updater functions keep the parts set just before.
it('keeps all parts that a phone fills in at once', async () => {
  await renderWithProviders(<Form />);
  const parts = { Day: '27', Month: '04', Year: '1990' };
  await act(async () => {
    for (const [part, text] of Object.entries(parts))
      await fireEvent.changeText(screen.getByLabelText(part), text);
  });
  for (const [part, text] of Object.entries(parts))
    expect(screen.getByLabelText(part)).toHaveDisplayValue(text);
});
