/*
 * Renders the provider inside a safe area with fixed metrics and checks its state through a
 * component that reads the context. Before each test a fresh tree is rendered, and the reader
 * stores the latest context value and counts its draws. The tests then call the setters inside
 * `act`, so that the redraw is done before they look at the stored value again.
 */
import { act, render } from '@testing-library/react-native';
import { type Metrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { DEFAULT_SHEET_PROPS } from './sheetOptions';
import { UIProvider } from './UIProvider';
import { type UIContextValue, useUIContext } from './uiContext';

const metrics: Metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, bottom: 34, left: 0, right: 0 },
};
let ui: UIContextValue;
let draws = 0;

function Reader() {
  ui = useUIContext();
  draws++;
  return null;
}

beforeEach(() =>
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <UIProvider>
        <Reader />
      </UIProvider>
    </SafeAreaProvider>,
  ),
);

it('starts light, with the default sheet and the insets of the device', () => {
  expect([ui.currTheme, ui.insets]).toEqual(['light', metrics.insets]);
  expect(ui.sheetOptions.sheetProps.containerProps).toBe(DEFAULT_SHEET_PROPS);
});

it('empties the sheet, puts its settings back, or both', async () => {
  const containerProps = { detents: ['80%'] };
  const filled = {
    sheetContent: { bodyContent: 'body' },
    sheetProps: { containerProps, headerProps: { title: 'Offers' } },
    resetContentsOnClose: false,
  };
  // A screen that unmounts calls the function that it got when it mounted.
  const { resetSheetContents } = ui;
  // The setter redraws the reader, so `ui` now holds newer functions than the one taken above. The
  // old one still works on the filled options, because it updates from the current state.
  await act(() => ui.setSheetOptions(filled));
  await act(() => resetSheetContents());
  expect(ui.sheetOptions).toEqual({ ...filled, sheetContent: {}, sheetProps: { containerProps } });

  await act(() => ui.setSheetOptions(filled));
  await act(() => ui.resetSheetProps());
  expect(ui.sheetOptions).toEqual({ ...filled, sheetProps: { containerProps: DEFAULT_SHEET_PROPS } });

  await act(() => ui.resetSheet(false));
  expect(ui.sheetOptions).toEqual({ sheetContent: {}, sheetProps: {}, resetContentsOnClose: false });
});

it('redraws nothing when a mini-app takes the focus', async () => {
  // The name is kept in a ref, so the getter gives "fs" while the draw count stays as it was.
  const before = draws;
  await act(() => ui.setFocusedModuleName('fs'));
  expect([ui.getFocusedModuleName(), draws]).toEqual(['fs', before]);
});
