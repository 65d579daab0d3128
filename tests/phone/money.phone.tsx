import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { SEEDED_PASSWORD } from '../../backend/financial/members/seededGuests';
import { openApp, passFirstRun, signIn } from './openApp';

it('signs in to the financial services and shows the accounts', async () => {
  const servers = await openApp();
  await passFirstRun();
  await signIn(servers);
  await screen.findByText(/^Good \w+, Robin/);

  await userEvent.press(await screen.findByTestId('financial-widget'));
  const field = await screen.findByTestId('PasswordInput');
  await fireEvent.changeText(field, SEEDED_PASSWORD);
  await act(() => fireEvent(field, 'submitEditing'));
  expect(await screen.findByText('My accounts')).toBeOnTheScreen();
  expect(await screen.findByRole('button', { name: /Everyday Account/i })).toBeOnTheScreen();
});
