/*
 * Renders the gate with a boot that has already failed, and expects the error page and the end of
 * the splash.
 */
import { render, screen } from '@testing-library/react-native';
import { Fragment } from 'react';
import { BootGate } from './BootGate';

jest.mock('./useOrvoAppBoot', () => {
  // The real `BootState` is kept because the gate compares its state with it.
  const actual = jest.requireActual('./useOrvoAppBoot');
  return { ...actual, useOrvoAppBoot: () => ({ bootState: actual.BootState.HASERROR }) };
});

it('says what to do after a failed start, without any provider around it', async () => {
  const endSplash = jest.fn();
  await render(<BootGate Providers={Fragment} hasFinishedCallback={endSplash} />);
  expect(screen.getByRole('alert')).toHaveTextContent(/reload the app/);
  expect(endSplash).toHaveBeenLastCalledWith(true);
});
