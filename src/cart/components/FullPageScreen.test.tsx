/*
 * Mounts a full-page screen on a phone-sized window and checks where its header ends up. Slot
 * stands in for the app shell: it draws whatever header component the provider holds. The route
 * moves from the menu to the page and back, so the slot is seen filled and then empty again.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { createElement, Suspense } from 'react';
import { Dimensions, Text } from 'react-native';
import { startMiniatureServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { routes } from '@/core/navigation/routes';
import { MobileHeaderNavProvider } from '@/ui/header/MobileHeaderNavProvider';
import { useMobileHeaderComponent } from '@/ui/header/mobileHeaderNavContext';
import { lazyWithNullFallback } from '@/ui/lazy/lazyWithFallback';
import { FullPageScreen } from './FullPageScreen';

/**
 * The import rejects at once. Toast shares its Suspense boundary, so finding Toast proves that the
 * failure neither suspends nor unmounts the siblings.
 */
const Broken = lazyWithNullFallback<object>(() => Promise.reject(new Error('offline')));
const onClose = jest.fn();

const Page = () => (
  <FullPageScreen closeHref={routes.menu} heading="Breakfast" onClose={onClose}>
    <Suspense>
      <Broken />
      <Text>Toast</Text>
    </Suspense>
  </FullPageScreen>
);

function Slot() {
  const header = useMobileHeaderComponent();
  return header ? createElement(header) : <Text>No header</Text>;
}

const PageUnderSlot = () => (
  <>
    <Slot />
    <Page />
  </>
);

it('hands a phone its header for as long as the page is shown, and does without a module that fails', async () => {
  // The width has to be set before the first render, because it decides between the slot and the
  // inline header.
  Dimensions.set({ window: { width: 390, height: 844, scale: 1, fontScale: 1 } });
  const servers = await startMiniatureServers();
  await resetOrdering(servers);
  const screens = { [routes.menu]: Slot, [routes.cart]: PageUnderSlot };
  const app = await renderWithOrdering({
    servers,
    screens,
    email: null,
    storeNumber: null,
    providers: [MobileHeaderNavProvider],
  });
  await app.open(routes.menu);
  await app.open(routes.cart);
  expect(await screen.findByText('Toast')).toBeOnTheScreen();
  // Exactly one heading means that the header went to the slot and was not drawn inline as well.
  expect(screen.getAllByText('Breakfast')).toHaveLength(1);
  await userEvent.press(screen.getByLabelText('Close'));
  expect(onClose).toHaveBeenCalledTimes(1);

  await app.goBack();
  expect(screen.getByText('No header')).toBeOnTheScreen();
  await app.unmount();
  await servers.stop();
});
