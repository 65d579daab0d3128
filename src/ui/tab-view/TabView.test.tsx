/*
 * Tests that pages are mounted when first shown and then kept, and that disabled tabs ignore
 * presses.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from 'react-native';
import { SceneMap, TabView } from './TabView';

/**
 * Made once, outside the component: new page types on each render would make React mount the pages
 * again and lose their state.
 */
const renderScene = SceneMap({
  nearby: () => <TextInput testID="nearby" />,
  recent: () => <TextInput testID="recent" />,
});

function Tabs({ disabled }: { disabled: boolean }) {
  const [index, setIndex] = useState(0);
  const tabs = [
    { key: 'nearby', title: 'Nearby' },
    { key: 'recent', title: 'Recent', disabled },
  ];
  return (
    <TabView tabs={tabs} activeTabIndex={index} handleTabIndexChange={setIndex} renderScene={renderScene} />
  );
}

test('keeps what a guest has left on the other page', async () => {
  await render(<Tabs disabled={false} />);
  // Hidden elements are included, so null means that the page isn't mounted at all.
  expect(screen.queryByTestId('recent', { includeHiddenElements: true })).toBeNull();
  const field = screen.getByTestId('nearby');
  await userEvent.press(screen.getByText('Recent'));
  expect(screen.getByTestId('recent')).toBeVisible();
  expect(screen.getByTestId('nearby', { includeHiddenElements: true })).not.toBeVisible();
  await userEvent.press(screen.getByText('Nearby'));
  // The same element as before, so the page was hidden and not mounted anew.
  expect(screen.getByTestId('nearby')).toBe(field);
});

test('a press on a disabled tab leads nowhere', async () => {
  await render(<Tabs disabled />);
  await userEvent.press(screen.getByText('Recent'));
  expect(screen.getByTestId('nearby')).toBeVisible();
});
