/*
 * Mounts a header and a loading screen under one provider, to show that the flag set by one
 * reaches the bar in the other.
 */
import { render, screen } from '@testing-library/react-native';
import { createElement, useEffect } from 'react';
import { LoadingProvider } from './LoadingProvider';
import { useLoadingIndicator, useLoadingState } from './loadingContext';

const Header = () => createElement(useLoadingIndicator());

function SlowScreen() {
  const { setLoading } = useLoadingState();
  useEffect(() => setLoading(true), [setLoading]);
  return null;
}

it('shows the bar while a screen loads, and takes it away when that screen goes', async () => {
  await render(
    <>
      <Header />
      <SlowScreen />
    </>,
    { wrapper: LoadingProvider },
  );
  expect(screen.getByTestId('loading-indicator')).toBeOnTheScreen();
  // Leaving out `SlowScreen` unmounts it, and the cleanup in `useLoadingState` clears the flag.
  await screen.rerender(<Header />);
  expect(screen.queryByTestId('loading-indicator')).toBeNull();
});
