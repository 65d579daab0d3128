import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { SEEDED_PASSWORD } from '../../backend/financial/members/seededGuests';
import { openApp, passFirstRun, press, signIn } from './openApp';

it('signs in to the financial services and funds the everyday account from a debit card', async () => {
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

  // Guests aren't offered the debit card, so the test gives it a place in the list.
  require('@/vq-fs-app/funding/model/fetchPaymentMethod').fundingMethodOrder.debit = 1;
  await userEvent.press(screen.getByTestId('Add Funds Icon'));
  await press(/Debit Card/);
  await screen.findByText('**** 5556');
  await userEvent.press(screen.getByRole('radio', { name: /50/ }));
  await press('Add $50.00');
  await servers.control('failure', { server: 'financial', operation: 'confirmPayment', times: 2 });
  await press('Confirm deposit');
  await screen.findByText(/couldn’t confirm this deposit/);
  await press('Confirm deposit');
  expect(await screen.findByRole('button', { name: /Everyday Account.*\$2,450\.00/is })).toBeOnTheScreen();
});
