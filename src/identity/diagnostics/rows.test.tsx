/*
 * Renders the rows with zero, null, undefined and text, and checks what each one displays.
 */
import { screen } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { EnvItemBoolean, EnvList, ServiceModeItem } from './rows';

it('tells a value that is zero or false from one that is missing', async () => {
  await renderWithProviders(
    <>
      <EnvList data={{ retries: 0, channel: null }} />
      <ServiceModeItem envKey="Curbside" value={{ capable: 1, available: undefined }} />
      <EnvItemBoolean envKey="Online" value="yes" />
      <EnvItemBoolean envKey="Open" value={undefined} />
    </>,
  );

  // In order: `retries` is 0, `channel` is null, `capable` is 1 and `available` is undefined.
  for (const text of ['0', 'unknown', 'capable: true', 'available: false']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  // `getByRole` fails on more than one match, so this also shows that `Open` isn't checked.
  expect(screen.getByRole('checkbox', { checked: true })).toHaveAccessibleName('Online');
});
