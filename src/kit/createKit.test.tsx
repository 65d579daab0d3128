/*
 * Tests the finished kits from the outside, by rendering their components and looking at roles,
 * names, styles and callbacks. Two kits made at module level are shared by the tests; one test
 * makes its own because it needs other fonts. Tests that depend on time switch to fake timers and
 * move the clock themselves. The toast test also uses a small component that hands the hook's
 * result out to the test.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { AccessibilityInfo, Text as NativeText, Platform, StyleSheet, View } from 'react-native';
import { createKit } from './createKit';
import { defaultTheme } from './theme/defaultTheme';
import { extendTheme } from './theme/extendTheme';

const older = createKit(defaultTheme);
/**
 * Differs from `older` in its default brand colour, though the first test overrides that colour in
 * both kits through their providers.
 */
const newer = createKit(extendTheme(defaultTheme, { colors: { brand: '#111111' } }));

/**
 * Flattened because `style` may be a nested array; later entries win, as they do on screen.
 */
const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

// Both texts sit inside both providers and name the same colour. If the kits shared one context,
// the inner provider would decide for both and `older` would turn brown.
test('each component reads the theme of its own kit, however the providers are nested', async () => {
  const red = extendTheme(defaultTheme, { colors: { brand: '#C8102E' } });
  const brown = extendTheme(defaultTheme, { colors: { brand: '#3F2021' } });
  await render(
    <older.KitProvider theme={red}>
      <newer.KitProvider theme={brown}>
        <older.Text color="brand">older</older.Text>
        <newer.Text color="brand">newer</newer.Text>
      </newer.KitProvider>
    </older.KitProvider>,
  );
  expect(styleOf('older').color).toBe('#C8102E');
  expect(styleOf('newer').color).toBe('#3F2021');
});

// Bold has to become a font file: weight 700 of Sofia is `Sofia-Bold`.
test('text inside text keeps the font around it and changes only what it names', async () => {
  const { Text, KitProvider } = createKit(
    extendTheme(defaultTheme, {
      fonts: { body: 'Sofia' },
      fontConfig: { Sofia: { 400: { normal: 'Sofia-Regular' }, 700: { normal: 'Sofia-Bold' } } },
    }),
  );
  await render(
    <KitProvider>
      <Text color="white">
        Your <Text bold>order</Text>
      </Text>
    </KitProvider>,
  );
  // `toEqual` looks at the whole style, so the inner text must not repeat the colour, the size or
  // a `fontWeight`. Those set outside reach it by React Native's inheritance between nested texts.
  expect(styleOf('order')).toEqual({ fontFamily: 'Sofia-Bold' });
});

test('a button is named by its label, takes presses, and takes none while loading', async () => {
  const { Button } = older;
  const onPress = jest.fn();
  await render(<Button onPress={onPress}>Pay</Button>);
  await userEvent.press(screen.getByRole('button', { name: 'Pay' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  await screen.rerender(
    <Button onPress={onPress} isLoading isLoadingText="Paying">
      Pay
    </Button>,
  );
  // While loading, the button goes by `isLoadingText`. The press is still made, to show that it is
  // not passed on.
  await userEvent.press(screen.getByRole('button', { name: 'Paying' }));
  await screen.rerender(
    <Button onPress={onPress} isLoading>
      Pay
    </Button>,
  );
  // Without `isLoadingText` the button must keep the name `Pay`, even while it is loading.
  await userEvent.press(screen.getByRole('button', { name: 'Pay' }));
  // Still the one call from before loading.
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('form controls report what the guest chooses', async () => {
  const { Checkbox, Radio, Select, Switch } = older;
  // One mock hears all the controls, so its calls also show the order in which they reported.
  const heard = jest.fn();
  await render(
    <>
      <Checkbox.Group defaultValue={['milk']} onChange={heard}>
        <Checkbox value="milk">Milk</Checkbox>
        <Checkbox value="sugar">Sugar</Checkbox>
      </Checkbox.Group>
      <Radio.Group onChange={heard}>
        <Radio value="large">Large</Radio>
      </Radio.Group>
      <Switch accessibilityLabel="Decaf" onToggle={heard} />
      <Select accessibilityLabel="Store" placeholder="Choose" onValueChange={heard}>
        <Select.Item label="King Street" value="king" />
      </Select>
    </>,
  );
  // The group starts with `milk`, so this press adds to the list and the next one removes from it:
  // `['milk', 'sugar']`, then `['sugar']`.
  await userEvent.press(screen.getByRole('checkbox', { name: 'Sugar' }));
  await userEvent.press(screen.getByRole('checkbox', { name: 'Milk' }));
  await userEvent.press(screen.getByRole('radio', { name: 'Large' }));
  await fireEvent.press(screen.getByRole('switch', { name: 'Decaf' }));
  // The options are looked up after this press, which opens the list; they have the role of
  // radios.
  await userEvent.press(screen.getByRole('combobox', { name: 'Store' }));
  await userEvent.press(screen.getByRole('radio', { name: 'King Street' }));
  // Each entry is the argument list of one call. That is why the checkbox group's values are
  // nested one level deeper than the single values of the others.
  expect(heard.mock.calls).toEqual([[['milk', 'sugar']], [['sugar']], ['large'], [true], ['king']]);
  expect(screen.getByRole('checkbox', { name: 'Sugar' })).toBeChecked();
  expect(screen.getByText('King Street')).toBeVisible();
});

test('a form control passes its state to field, label and message', async () => {
  const { FormControl, Input } = older;
  // The input gets no props of its own, so its name and its disabled state can come from nowhere
  // but the form control.
  const form = (isInvalid: boolean) => (
    <FormControl isInvalid={isInvalid} isDisabled>
      <FormControl.Label>Name</FormControl.Label>
      <Input />
      <FormControl.ErrorMessage>Name is missing</FormControl.ErrorMessage>
    </FormControl>
  );
  await render(form(false));
  expect(screen.getByLabelText('Name')).toBeDisabled();
  // The message is written in the form in both renders, but it must not be drawn until the control
  // is invalid.
  expect(screen.queryByText('Name is missing')).toBeNull();
  await screen.rerender(form(true));
  expect(screen.getByText('Name is missing')).toBeVisible();
});

test.each([
  ['ios', ['Your card was declined', 'Name is missing', 'Name is too long', 'Ready']],
  // On Android live regions read out later changes, so only the first texts are announced.
  ['android', ['Your card was declined', 'Name is missing']],
] as const)('has alerts, errors and what changes read out on %s', async (system, announced) => {
  // Lasts until `restoreAllMocks` at the end of the test, so that the second run and later tests
  // start from the real value.
  jest.replaceProperty(Platform, 'OS', system);
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  const { Box, FormControl, Text } = older;
  const draw = (error: string, status: string) => (
    <>
      <Box role="alert">
        <Text>Your card was</Text>
        <Text>declined</Text>
      </Box>
      <FormControl isInvalid>
        <FormControl.ErrorMessage>{error}</FormControl.ErrorMessage>
      </FormControl>
      <Text aria-live="polite">{status}</Text>
    </>
  );
  // The first drawing should announce the alert, with its two texts joined by a space, and the
  // error. The status `Being made` isn't announced, since a polite region speaks up when it
  // changes.
  await render(draw('Name is missing', 'Being made'));
  // Changes the error and the status but not the alert. On iOS this adds two announcements; on
  // Android it adds none.
  await screen.rerender(draw('Name is too long', 'Ready'));
  // Compares the texts and their order, and leaves the options of the calls aside.
  expect(announce.mock.calls.map(([text]) => text)).toEqual(announced);
  expect(screen.getByText('Ready')).toHaveProp('accessibilityLiveRegion', 'polite');
  jest.restoreAllMocks();
});

test('a dialog closes on back, on its close button, and on a press outside that is no double tap', async () => {
  jest.useFakeTimers();
  const { AlertDialog, Text } = older;
  const onClose = jest.fn();
  await render(
    <AlertDialog isOpen onClose={onClose} testID="dialog">
      <AlertDialog.Content>
        <AlertDialog.CloseButton />
        <Text>Sign out?</Text>
      </AlertDialog.Content>
    </AlertDialog>,
  );
  // The backdrop is `aria-hidden`, so queries pass over it unless told otherwise.
  const backdrop = screen.getByTestId('overlay-backdrop', { includeHiddenElements: true });
  // Start and release are at the same point, which makes this a tap and not a drag. Overlay
  // listens for the release through the responder events, so these are fired instead of a press.
  const tapOutside = async () => {
    const nativeEvent = { changedTouches: [{ pageX: 100, pageY: 600 }] };
    const event = { nativeEvent, currentTarget: {}, timeStamp: performance.now() };
    await fireEvent(backdrop, 'touchStart', event);
    await fireEvent(backdrop, 'responderRelease', event);
  };
  await tapOutside();
  // A tap right after opening may be the second half of a double tap on what opened the dialog, so
  // it must not close it. After 400 ms the same tap does.
  expect(onClose).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(400));
  await tapOutside();
  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  // The event that React Native's modal sends for the back button.
  await fireEvent(screen.root!, 'requestClose');
  // The later tap, the close button and the back button; the first tap isn't among them.
  expect(onClose).toHaveBeenCalledTimes(3);
});

/**
 * Holds what the hook returned at the last render, so that the test can show a toast from outside
 * a component.
 */
let toasts: ReturnType<typeof older.useToast>;
function ToastingScreen() {
  toasts = older.useToast();
  return null;
}

test('a toast appears in the theme it was asked for, on the visible screen or above an open dialog, and goes when its time is up', async () => {
  jest.useFakeTimers();
  const { KitProvider, Modal, Text, ToastOutlet } = older;
  const theme = extendTheme(defaultTheme, { colors: { brand: '#C8102E' } });
  const closed = jest.fn();
  // Offers several places for a toast: an outlet in a hidden view, one at the root and, once the
  // modal is open, the one inside the overlay.
  const app = (isOpen: boolean) => (
    <KitProvider>
      <KitProvider theme={theme}>
        <ToastingScreen />
        <View style={{ display: 'none' }}>
          <ToastOutlet />
        </View>
        <Modal isOpen={isOpen} testID="modal">
          <Text>Dialog</Text>
        </Modal>
      </KitProvider>
      <ToastOutlet />
    </KitProvider>
  );
  await render(app(false));
  await act(() =>
    toasts.show({
      duration: 3000,
      render: () => <Text color="brand">Saved</Text>,
      onCloseComplete: closed,
    }),
  );
  // The visible outlet is outside the provider with the red theme. The colour shows that a toast
  // keeps the theme of the place where `useToast` was called.
  expect(await screen.findByText('Saved')).toHaveStyle({ color: '#C8102E' });
  await screen.rerender(app(true));
  // With the dialog open there are more outlets, but the toast must be found once, not once for
  // each.
  expect(screen.getAllByText('Saved')).toHaveLength(1);
  // The async form also lets promises settle between timers, so the closing can run to its end.
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(closed).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Saved')).toBeNull();
  jest.useRealTimers();
});

test('what belongs to one width is hidden at others', async () => {
  const { Hidden, KitProvider } = older;
  await render(
    <KitProvider>
      <Hidden from="lg">
        <NativeText>narrow</NativeText>
      </Hidden>
      <Hidden till="lg">
        <NativeText>wide</NativeText>
      </Hidden>
    </KitProvider>,
  );
  // The test window is narrower than `lg`. `from` hides at that width and above, so this text
  // stays; `till` hides below it, so the other is gone.
  expect(screen.getByText('narrow')).toBeVisible();
  expect(screen.queryByText('wide')).toBeNull();
});

test('a list of sections gives style props to its frame, and those of the container to what scrolls', async () => {
  await render(
    <older.SectionList
      testID="list"
      mt={8}
      _contentContainer={{ p: 16 }}
      sections={[{ data: ['Tea'] }]}
      renderItem={({ item }) => <older.Text>{String(item)}</older.Text>}
    />,
  );

  expect(screen.getByTestId('list')).toHaveTextContent('Tea');
  expect(screen.getByTestId('list')).toHaveStyle({ marginTop: 8 });
  // The exact object: the frame's margin must not leak into the content's style.
  expect(screen.getByTestId('list')).toHaveProp('contentContainerStyle', { padding: 16 });
});
