/*
 * Checks that `keylines` decides which separator a list draws, and that both kinds take the same
 * compact spacing.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from '../../primitives/text/Text';
import { List } from './List';

test.each([
  [true, 'keylines-separator', 16],
  [false, 'standard-separator', 16],
])('with keylines %s', async (keylines, separator, marginVertical) => {
  await render(
    <List
      variant="compact"
      keylines={keylines}
      data={['a', 'b', 'c']}
      keyExtractor={String}
      renderItem={({ item }) => <Text>{item}</Text>}
    />,
  );
  // Three rows have two gaps, so nothing is drawn after the last row.
  expect(screen.getAllByTestId(separator)).toHaveLength(2);
  expect(screen.getAllByTestId(separator)[0]).toHaveStyle({ marginVertical });
});
