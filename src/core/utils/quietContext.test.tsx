/*
 * Checks which readers of a quiet context are redrawn by a change to its record. One reader goes
 * through each of the three hooks, and a profiler round each one notes every draw after its mount.
 */
import { render, screen } from '@testing-library/react-native';
import { Profiler } from 'react';
import { Text } from 'react-native';
import { createQuietContext } from './quietContext';

const first = { size: 'small', shots: { count: 1 }, note: '' };
const { Provider, useMembers, useSelected, useGetter } = createQuietContext(first);

let getOrder: () => typeof first;
const readers = {
  Size: () => <Text>{useMembers().size}</Text>,
  Shots: () => <Text>{useSelected(({ shots }) => shots.count)}</Text>,
  Button() {
    getOrder = useGetter();
    return null;
  },
};

// In the last case `shots` is a new object, but the selected count is still 1 and nobody draws the
// note, so no reader is redrawn.
it.each([
  [{ size: 'large' }, ['Size'], 'large'],
  [{ shots: { count: 2 } }, ['Shots'], '2'],
  [{ shots: { count: 1 }, note: 'hot' }, [], 'small'],
])('after the change %j redraws %j', async (change, expected, shown) => {
  const redrawn: string[] = [];
  // Both renders get the same elements, so a redraw can only come from a reader's own
  // subscription.
  const children = Object.entries(readers).map(([name, Reader]) => (
    <Profiler key={name} id={name} onRender={(id, phase) => phase !== 'mount' && redrawn.push(id)}>
      <Reader />
    </Profiler>
  ));
  await render(<Provider value={first}>{children}</Provider>);
  await screen.rerender(<Provider value={{ ...first, ...change }}>{children}</Provider>);
  expect(redrawn).toEqual(expected);
  expect(screen.getByText(shown)).toBeOnTheScreen();
  expect(getOrder()).toMatchObject(change);
});

function Newcomer({ seen }: { seen: Set<string> }) {
  seen.add(useMembers().size);
  return null;
}

it('shows a reader that comes with a change nothing of before', async () => {
  const seen = new Set<string>();
  await render(<Provider value={first} />);
  await screen.rerender(
    <Provider value={{ ...first, size: 'large' }}>
      <Newcomer seen={seen} />
    </Provider>,
  );
  // A draw with the old record would have left "small" in the set too.
  expect([...seen]).toEqual(['large']);
});
