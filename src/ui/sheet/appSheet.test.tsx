/*
 * Tests the sheet's options and the notice of a lost connection by what lands in the UI state, not
 * by what is drawn. App joins the real UI provider and offline handler to a fake network, and
 * Reader hands the current context to the tests through module variables. Changes go through
 * act(), so that Reader has rendered again before the next line reads them.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { useState } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { renderWithProviders } from '#tests/renderWithProviders';
import { NetworkContext } from '@/api/network/networkContext';
import { IntlContext, useLocale } from '@/core/locale/intlContext';
import { DEFAULT_SHEET_PROPS } from '@/core/ui-state/sheetOptions';
import { UIProvider } from '@/core/ui-state/UIProvider';
import { type UIContextValue, useUIContext } from '@/core/ui-state/uiContext';
import { useLanguageSheet } from '@/identity/screens/sign-up-home/useLanguageSheet';
import { OfflineHandler } from '@/scan/offline/OfflineHandler';
import { fitToDevice } from './sheetParts';
import { useAppSheet } from './useAppSheet';

const insets = { top: 47, bottom: 34, left: 0, right: 0 };
let ui: UIContextValue;
let sheet: ReturnType<typeof useAppSheet>;
let setConnected: (connected: boolean) => void;
let setHasChoice: (hasChoice: boolean) => void;

/**
 * Both values are those of the last render. The functions in sheet close over the options of that
 * render, so take them from the variable anew after each change.
 */
function Reader() {
  ui = useUIContext();
  sheet = useAppSheet();
  return null;
}

/**
 * A component of its own, so that mounting and unmounting it plays a screen that comes and goes.
 */
function LanguageChoice() {
  useLanguageSheet();
  return null;
}

function App({ startsOnline }: { startsOnline: boolean }) {
  const [connected, change] = useState(startsOnline);
  setConnected = change;
  const [hasChoice, changeChoice] = useState(false);
  setHasChoice = changeChoice;
  return (
    <SafeAreaInsetsContext value={insets}>
      <NetworkContext value={{ connection: { connected } } as never}>
        <UIProvider>
          <OfflineHandler />
          <Reader />
          <IntlContext value={{ ...useLocale(), supportedLocales: [] }}>
            {hasChoice && <LanguageChoice />}
          </IntlContext>
        </UIProvider>
      </NetworkContext>
    </SafeAreaInsetsContext>
  );
}

const container = () => ui.sheetOptions.sheetProps.containerProps;

it('takes over the settings that new content leaves open, and spares the defaults', async () => {
  // A copy made beforehand, since comparing the shared defaults with themselves would hide a
  // change to them.
  const defaults = structuredClone(DEFAULT_SHEET_PROPS);
  await renderWithProviders(<App startsOnline />);
  await act(() =>
    sheet.openSheet({
      bodyContent: 'Offer',
      headerProps: { title: 'Offer' },
      containerProps: { closeOnOverlayClick: false },
    }),
  );
  // The sheet is open, so the new settings are laid over the present ones: closeOnOverlayClick
  // stays false from the first content and detents become 35%. The header goes, because only
  // container settings carry over.
  await act(() => sheet.fillSheet({ bodyContent: 'Weather', containerProps: { detents: ['35%'] } }));
  expect(ui.sheetOpen).toBe(true);
  expect(ui.sheetOptions).toEqual({
    sheetContent: { bodyContent: 'Weather', footerContent: undefined },
    sheetProps: { containerProps: { ...defaults, closeOnOverlayClick: false, detents: ['35%'] } },
    resetContentsOnClose: true,
  });
  expect(DEFAULT_SHEET_PROPS).toEqual(defaults);
});

it('fits copies of the settings to the device', () => {
  const options = { containerProps: { detents: ['35%'] }, footerProps: { _container: { shadow: '1' } } };
  // With these insets the top is 24 + 47 = 71 and the foot is max(24, 34 + 8) = 42. With no bottom
  // inset the foot is max(24, 0 + 8) = 24.
  expect(fitToDevice(options, insets)).toEqual({
    containerProps: { detents: ['35%'], topInset: 71 },
    footerProps: { _container: { shadow: '1', pb: 42 } },
  });
  // A phone with nothing at the screen's end.
  expect(fitToDevice({}, { ...insets, bottom: 0 }).footerProps).toEqual({ _container: { pb: 24 } });
  // The input must not have gained a topInset, as it may be the options held in the UI state.
  expect(options.containerProps).toEqual({ detents: ['35%'] });
});

it('the notice of a lost connection can’t be closed before the phone is online', async () => {
  await renderWithProviders(<App startsOnline />);
  expect(ui.sheetOpen).toBe(false);

  await act(() => setConnected(false));
  expect(ui.sheetOpen).toBe(true);
  expect(container()).toMatchObject({ closeOnOverlayClick: false, disableDragIndicator: true });

  // Closes the sheet through the state, past the locked overlay and drag. Once the phone is online
  // the notice must be up all the same, with both locks released.
  await act(() => ui.setSheetOpen(false));
  await act(() => setConnected(true));
  expect(ui.sheetOpen).toBe(true);
  expect(container()).toMatchObject({ closeOnOverlayClick: true, disableDragIndicator: false });
});

it('the notice of a lost connection also meets a guest who starts offline', async () => {
  // Here the connection never changes, so the handler has to act on its first value too.
  await renderWithProviders(<App startsOnline={false} />);
  expect(ui.sheetOpen).toBe(true);
});

it('the notice of a lost connection stays while screens that fill the sheet come and go', async () => {
  await renderWithProviders(
    <NavigationContainer>
      <App startsOnline />
    </NavigationContainer>,
  );
  // The screen is there before the connection drops, so the notice takes over a sheet that the
  // screen may already have filled.
  await act(() => setHasChoice(true));
  await act(() => setConnected(false));
  const { sheetContent } = ui.sheetOptions;
  // Leaves, comes back and leaves again, each in its own act(), so that the effects of every step
  // run.
  for (const hasChoice of [false, true, false]) await act(() => setHasChoice(hasChoice));
  // Compares identity, so filling the sheet again with equal content would fail too.
  expect(ui.sheetOptions.sheetContent).toBe(sheetContent);
});
