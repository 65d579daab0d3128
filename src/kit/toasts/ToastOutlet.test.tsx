import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ToastOutlet } from './ToastOutlet';
import { openToast } from './toasts';

jest.mock('../device/FadingToast', () => {
  throw new Error('Loading the chunk failed');
});

it('shows a toast although its animations can’t be loaded', async () => {
  await render(<ToastOutlet />);
  await act(async () =>
    openToast({ id: 'offline', placement: 'top', element: <Text>No connection</Text> }, null),
  );

  expect(await screen.findByText('No connection')).toBeOnTheScreen();
});
