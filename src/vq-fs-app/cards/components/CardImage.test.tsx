/*
 * Checks that the card's real picture is shown only with `isLoginSuccess`, and that it is
 * requested for the activated card.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { cardTable } from '../../api/table/banking/cards';
import { everydayCard, holding } from '../../testing/everydayRecords';
import { fakeApi } from '../../testing/fakeApi';
import { renderInFs } from '../../testing/renderInFs';
import { CardImage } from './CardImage';

afterEach(() => jest.restoreAllMocks());

// The bytes 1, 2 and 255 split into the six-bit values 0, 16, 11 and 63, which base64 writes as
// `AQL/`.
it.each([
  [true, { uri: 'data:image/png;base64,AQL/' }],
  [false, expect.not.objectContaining({ uri: expect.stringContaining('data:') })],
])('shows the activated card’s real picture only after a sign-in (%s)', async (isLoginSuccess, source) => {
  const answer = fakeApi();
  // The pending card comes first, so simply taking the first card would fail the test.
  answer(cardTable.getCards, () => [
    everydayCard({ id: 'mailed', status: 'PENDING_ACTIVATION' }),
    everydayCard(),
  ]);
  // The token repeats the request's path, which shows later which card was asked for.
  answer(cardTable.getCardToken, (_, path) => ({ token: path }));
  const image = answer(cardTable.getCardImage, () => Uint8Array.of(1, 2, 255).buffer);
  await renderInFs(
    <CardImage accountType="deposit" isLoginSuccess={isLoginSuccess} />,
    holding(everydayCard()),
  );

  // Holds in both cases: the picture is fetched without a sign-in too, but not shown.
  await waitFor(() => expect(image.mock.lastCall?.[0].token).toBe('/card/card/token/image'));
  expect((await screen.findByTestId('image')).props.source).toEqual(source);
});
