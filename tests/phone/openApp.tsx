import { configure, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { getAppSettings } from '../browser/support/appSettings';
import { startMiniatureServers } from '../miniatureServers';

configure({ asyncUtilTimeout: process.env.BUSY_MACHINE ? 60_000 : 15_000 });

export type Servers = Awaited<ReturnType<typeof startMiniatureServers>>;

/** Mounts the whole app on a new phone, against the miniature servers. Once a file. */
export async function openApp() {
  const servers = await startMiniatureServers();
  await servers.control('reset', {});
  jest.doMock('@/platform/build/buildSettings', () => ({
    readBuildSettings: () => ({ stage: 'test', ...getAppSettings(servers.addresses as never) }),
  }));
  require('@/ui/legacy-styles/styles');
  const { App } = require('@/app/App');
  await render(<App />);
  return servers;
}

export const press = async (name: string | RegExp) =>
  userEvent.press(await screen.findByRole('button', { name }));

/** Also marks the "join now" sheet as seen, or it would open in the middle of a test. */
export async function passFirstRun() {
  await userEvent.press(await screen.findByRole('radio', { name: 'Canada' }));
  await userEvent.press(screen.getByRole('radio', { name: 'English' }));
  require('@/core/container/cache').cache.set('onboardedSignedOut', true);
  await userEvent.press(screen.getByTestId('confirm-language-selection'));
}

export async function signIn(servers: Servers, email = 'robin@example.com') {
  await press('Sign in');
  await fireEvent.changeText(await screen.findByTestId('sign-in-input'), email);
  await userEvent.press(screen.getByTestId('sign-in-button'));
  const field = await screen.findByTestId('OTP-code-input');
  const [message] = await servers.readOutbox();
  await typeDigits(field, message?.code ?? '');
}

/** Types as a phone does: React draws the text only after the handlers have run, and what they await. */
async function typeDigits(field: ReturnType<typeof screen.getByTestId>, digits: string) {
  const environment = globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean };
  environment.IS_REACT_ACT_ENVIRONMENT = false;
  for (let length = 1; length <= digits.length; length++) {
    field.props.onChangeText(digits.slice(0, length));
    await new Promise((resolve) => setTimeout(resolve, 50));
  }
  environment.IS_REACT_ACT_ENVIRONMENT = true;
}
