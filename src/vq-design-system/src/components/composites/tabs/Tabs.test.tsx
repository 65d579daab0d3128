/*
 * Checks the scroll rule by itself with plain numbers, then a whole bar for how it numbers its
 * tabs and whose press handler it calls.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Tabs } from './Tabs';
import { findScrollTarget } from './tabScroll';

test.each([
  ['seen whole', 0, 100, undefined],
  ['cut at the right', 250, 350, 250],
  ['cut at the left', 40, 120, 40],
])('a tab that is %s', (name, start, end, target) => {
  // Only the last case has a scrolled bar: it shows 60 to 360, so a tab starting at 40 is cut.
  const offset = name === 'cut at the left' ? 60 : 0;
  expect(findScrollTarget({ start: offset, end: offset + 300 }, { start, end })).toBe(target);
});

test('empty places count, and a tab’s own action comes first', async () => {
  const onTabPress = jest.fn();
  const onOwnPress = jest.fn();
  await render(
    <Tabs selectedIndex={2} onTabPress={onTabPress}>
      <Tabs.Tab onTabPress={onOwnPress}>For you</Tabs.Tab>
      {null}
      <Tabs.Tab>Order again</Tabs.Tab>
    </Tabs>,
  );
  // The empty place takes index 1, which makes the last tab number 2.
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Order again');
  expect(screen.getByTestId('tabs-2')).toBeVisible();
  await userEvent.press(screen.getByText('For you'));
  await userEvent.press(screen.getByText('Order again'));
  // The first tab's press reaches only its own handler.
  expect(onOwnPress.mock.calls).toEqual([[0]]);
  expect(onTabPress.mock.calls).toEqual([[2]]);
});
