/*
 * Tests the wallet helpers and the add button as they behave in a build where no optional native
 * module is found.
 */
import { render, screen } from '@testing-library/react-native';
import { requireNativeView } from 'expo';
import { AddPassButton } from './provisioning';
import { addPassFromUrl, canAddPasses } from './walletPasses';

jest.mock('expo', () => ({
  requireOptionalNativeModule: () => null,
  requireNativeView: jest.fn(() => 'NativeButton'),
}));
jest.mock('expo-device', () => ({}));

it('refuses a pass in a build without a wallet', async () => {
  expect(canAddPasses()).toBe(false);
  await expect(addPassFromUrl('pass')).rejects.toThrow('no wallet');
});

it('looks for the wallet’s button only when it is drawn, and only once', async () => {
  // The imports have run by now, so a lookup made while loading the module would already be
  // counted. No earlier test may draw the button.
  expect(requireNativeView).not.toHaveBeenCalled();

  await render(<AddPassButton onAddButtonPress={jest.fn()} />);
  await screen.rerender(<AddPassButton onAddButtonPress={jest.fn()} />);
  expect(requireNativeView).toHaveBeenCalledTimes(1);
});
