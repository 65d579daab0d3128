/*
 * Covers the two ways to change a card's picture, another component or a fixed ratio, and the
 * padding of the content.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from '../../primitives/text/Text';
import { MediaCard } from './MediaCard';

test('another component can draw the picture', async () => {
  const caption = { component: Text, props: { children: 'Drawn by hand' } };
  const { rerender } = await render(<MediaCard _imageProps={{ alt: 'A cup' }} />);
  expect(screen.getByLabelText('A cup')).toBeTruthy();
  // The label must vanish, which shows that the override replaces the picture instead of joining
  // it.
  await rerender(<MediaCard _imageProps={{ alt: 'A cup' }} overrides={{ Image: caption }} />);
  expect(screen.queryByLabelText('A cup')).toBeNull();
  expect(screen.getByText('Drawn by hand')).toBeTruthy();
});

test('the picture keeps its ratio, and the content its own room', async () => {
  await render(
    <MediaCard imageRatio={1.8} _imageProps={{ testID: 'picture' }} _contentContainer={{ p: '2' }}>
      <Text>Dark roast</Text>
    </MediaCard>,
  );
  // The ratio belongs to the box around the picture, hence the step to `parent`.
  expect(screen.getByTestId('picture').parent).toHaveStyle({ aspectRatio: 1.8, width: '100%' });
  expect(screen.getByText('Dark roast').parent).toHaveStyle({ padding: 8 });
});
