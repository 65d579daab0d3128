import { screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { ShortCodeCard } from './ShortCodeCard';

it.each([
  [false, 'Give this code at the counter'],
  [true, /Your code has expired/],
])('takes the word of a clock that may be fast only without a connection: %s', async (isOffline, hint) => {
  const code = { key: '12345', expirationTime: new Date(Date.now() - 60_000).toISOString() };
  await renderWithProviders(<ShortCodeCard code={code} isOffline={isOffline} />);
  expect(screen.getByText(hint)).toBeTruthy();
  expect(screen.queryByText(code.key) !== null).toBe(!isOffline);
  expect(screen.queryByRole('timer')).toBeNull();
});

it('reads the code out as soon as it is there', async () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation();
  const code = { key: '39973', expirationTime: new Date(Date.now() + 300_000).toISOString() };
  await renderWithProviders(<ShortCodeCard code={code} />);
  expect(say).toHaveBeenLastCalledWith('39973', expect.anything());
  expect(screen.getByLabelText('3 9 9 7 3')).toHaveTextContent('39973');
});
