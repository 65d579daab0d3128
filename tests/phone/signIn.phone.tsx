import { screen } from '@testing-library/react-native';
import { openApp, passFirstRun, press, signIn } from './openApp';

const keychain: Map<string, string> = require('expo-secure-store').entries;
const holdsToken = () => [...keychain.values()].some((text) => text.includes('eyJ'));

it('runs for the first time, signs in by code and signs out', async () => {
  const servers = await openApp();
  await passFirstRun();
  await signIn(servers);
  expect(await screen.findByText(/^Good \w+, Robin/)).toBeOnTheScreen();
  expect(holdsToken()).toBe(true);

  await press('Profile');
  await press('Sign out');
  await press('Yes');
  expect(await screen.findByTestId('sign-in-input')).toBeOnTheScreen();
  expect(holdsToken()).toBe(false);
});
