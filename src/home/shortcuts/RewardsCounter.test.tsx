/*
 * Renders the counter for a signed-in guest with 950 points and checks the number drawn on the
 * arc, once for a guest who redeems and once for one who banks.
 */
import { screen } from '@testing-library/react-native';
import { renderInNavigator } from '#tests/renderInNavigator';
import { AuthContext, type AuthContextValue } from '@/identity/authContext';
import { usePoints } from '@/loyalty/rewards/usePoints';
import { RewardsCounter } from './RewardsCounter';

jest.mock('@/loyalty/rewards/usePoints');
jest.mock('@/loyalty/useLoyaltyActiveCard', () => ({
  useLoyaltyActiveCard: () => ({ loyaltyDetails: { points: 950 }, refetchActiveCard() {} }),
}));

// At a cost of 400, 950 points buy 2 whole rewards with 150 left over. While banking, the same
// points must give no number.
it.each([
  ['who redeems', false, ['2']],
  ['who banks', true, []],
])('counts on the arc the rewards that the points buy a guest %s', async (_, isBankingPoints, counts) => {
  jest.mocked(usePoints).mockReturnValue({
    currentPointsCount: 950,
    currentTierPointsCost: 400,
    isBankingPoints,
    isLoading: false,
  });
  await renderInNavigator(
    <AuthContext value={{ isAuthenticated: true } as AuthContextValue}>
      <RewardsCounter emitDescription={jest.fn()} />
    </AuthContext>,
    [],
  );

  // Looks at text inside the drawing only, so the points figure below the arc, an ordinary Text,
  // isn't counted.
  expect(
    screen.container.queryAll(({ type }) => type === 'RNSVGTSpan').map(({ props }) => props.content),
  ).toEqual(counts);
});
