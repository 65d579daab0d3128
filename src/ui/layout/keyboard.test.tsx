/*
 * Checks how screens, dialogs and forms make room for the keyboard. The first and last tests
 * render real trees in a navigator, while the middle ones feed made-up positions to the scrolling
 * hook and fire the keyboard listener by hand.
 */
import { renderHook, screen, within } from '@testing-library/react-native';
import { type ScrollViewInstance, Text, TextInput } from 'react-native';
import { KeyboardEvents } from 'react-native-keyboard-controller';
import { renderInNavigator } from '#tests/renderInNavigator';
import { Modal } from '../modal/Modal';
import { BaseScreen } from '../screens/BaseScreen';
import { KeyboardAwareView } from './KeyboardAwareView';
import { useRevealFocusedField } from './useRevealFocusedField';

it('lets a screen, a modal over it and their buttons end above the keyboard, each once', async () => {
  await renderInNavigator(
    <BaseScreen title="" noScrollView>
      <Modal footer={<Text>Pay</Text>}>
        <BaseScreen title="" noScrollView />
      </Modal>
    </BaseScreen>,
    [],
  );
  // The modal may hide the screen behind it from queries, so hidden elements are included to find
  // all three rooms.
  const rooms = screen.getAllByTestId('keyboard-room', { includeHiddenElements: true });
  // In tree order: the outer screen, the modal, and the screen inside the modal. The innermost is
  // off because the modal already makes room, and two nested rooms would count the keyboard twice.
  expect(rooms.map(({ props }) => props.enabled)).toEqual([true, true, false]);
  expect(within(rooms[1]).getByText('Pay')).toBeOnTheScreen();
});

const box = (top: number, height: number) => ({
  getBoundingClientRect: () => ({ top, height, bottom: top + height }),
});

// The first field spans 600 to 650 and needs 20 more, past the visible end at 500. Its bottom lies
// 650 + 100 = 750 into the content, so the target is 750 + 20 - 400 = 370. The second needs only
// 350 + 20 = 370 and stays put. The third is covered as well, but isn't inside this scroll view.
it.each([
  ['scrolls to a field that the keyboard has covered', 600, true, [[{ y: 370, animated: true }]]],
  ['leaves a field where it can be seen', 300, true, []],
  ['leaves the fields of other screens alone', 600, false, []],
])('%s', async (_name, fieldTop, isInside, scrolls) => {
  const scrollTo = jest.fn();
  const { result } = await renderHook(() => useRevealFocusedField(20));
  // The view shows 100 to 500 of the window, and has been scrolled by 200.
  result.current.current = {
    scrollTo,
    getNativeScrollRef: () => box(100, 400),
    getInnerViewRef: () => ({ ...box(-100, 1000), contains: () => isInside }),
  } as unknown as ScrollViewInstance;
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(box(fieldTop, 50) as never);

  // Calls the handler registered last, the one from the hook rendered above, as if the keyboard
  // had just appeared. The focused field must be mocked before this, because the handler looks it
  // up when it runs.
  jest.mocked(KeyboardEvents.addListener).mock.lastCall?.[1]({} as never);
  expect(scrollTo.mock.calls).toEqual(scrolls);
});

it.each([false, true])('a keyboard-aware view scrolls only when it is told to: %s', async (withScroll) => {
  await renderInNavigator(
    <KeyboardAwareView withScroll={withScroll}>
      <TextInput testID="field" />
    </KeyboardAwareView>,
    [],
  );
  const around: string[] = [];
  // Climbs from the field to the root and notes each host type, so a scroll view is found at
  // whatever depth it sits.
  for (let view = screen.getByTestId('field').parent; view; view = view.parent) around.push(view.type);
  expect(around.includes('RCTScrollView')).toBe(withScroll);
});
