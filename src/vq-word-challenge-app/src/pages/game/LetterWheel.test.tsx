/*
 * Checks a screen reader's way through the wheel, from taps on letters to the word in the store.
 * The layout event must come first, because nothing is drawn at size 0. T, A and X are taken in
 * turn, and the second X submits TAX because its index already ends the path.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { smallLevel } from '../../model/testing/smallLevel';
import { getCurrentGameState } from '../../store/gameSlice';
import { openLevel } from '../../store/playActions';
import { createGameStore } from '../../store/store';
import { DonutWordWheelContainer } from './DonutWordWheelContainer';

it('lets a screen reader spell a word by double taps, the last letter twice', async () => {
  const store = createGameStore();
  store.dispatch(openLevel('dailyPuzzle', smallLevel));
  await render(
    <Provider store={store}>
      <DonutWordWheelContainer />
    </Provider>,
  );
  await fireEvent(screen.root!, 'layout', { nativeEvent: { layout: { width: 390, height: 400 } } });
  for (const letter of 'TAXX') await fireEvent(screen.getByText(letter).parent!, 'accessibilityTap');
  expect(getCurrentGameState(store.getState().game).selectedWords).toEqual(['TAX']);
});
