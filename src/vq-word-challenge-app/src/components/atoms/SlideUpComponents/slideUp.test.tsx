/*
 * Checks what makes a sheet's card ask to be closed, and that a sheet without onClose offers no
 * button for it.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { SlideUpCard } from './SlideUpCard';
import { SlideUpModal } from './SlideUpModal';

// 150 is the longest drag that does nothing, and -300 shows that a way up doesn't count, however
// long.
it.each([
  [150, 0],
  [151, 1],
  [-300, 0],
])('after a drag of %d points down asks %d times to be closed', async (distance, times) => {
  const onClose = jest.fn();
  await render(<SlideUpModal isVisible heading="Hints" onClose={onClose} />);
  const card = screen.getByTestId('slide-content');
  await fireEvent(card, 'touchStart', { nativeEvent: { pageY: 400 } });
  await fireEvent(card, 'touchEnd', { nativeEvent: { pageY: 400 + distance } });
  expect(onClose).toHaveBeenCalledTimes(times);
});

it('has a close button as a moving card, and none as a sheet that can’t be closed', async () => {
  const onClose = jest.fn();
  await render(<SlideUpCard heading="Hints" onClose={onClose} />);
  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(onClose).toHaveBeenCalledTimes(1);
  // From here on screen looks at this second render, so the first card's button can't be found by
  // mistake.
  await render(<SlideUpModal isVisible heading="Hints" />);
  expect(screen.queryByRole('button')).toBeNull();
});
