/*
 * Draws the crossword of the level in play and the ground behind it. The store gives the level and
 * the progress, getAvailableWordsToCellMap turns them into cells, and the measured room sets their
 * size. From the newest and the repeated word each cell learns when to fly in and whether to
 * shake, and the end of a shake goes back to the store.
 */
import { useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { GameImage } from '../../components/atoms/GameImage';
import { useEventLevelsContext } from '../../contexts/EventLevelsContextProvider';
import { BaseColour } from '../../layout/colours';
import { scaled, vScaled, WINDOW } from '../../layout/sizes';
import { GameModeEnum } from '../../model/enums';
import { cellKey, cellsOf, getAvailableWordsToCellMap } from '../../model/grid';
import { gameActions } from '../../store/gameSlice';
import { useAppDispatch, useAppSelector, useGameModeState } from '../../store/hooks';
import { customT } from '../../texts/i18n';
import { Cell } from './Cell';

const LARGEST_CELL = scaled(36);
const MARGIN = scaled(1.2);
/**
 * Taken as the way down from the grid's middle to the wheel, where the letters start.
 */
const WHEEL_BELOW_GRID = 0.43 * WINDOW.height;
/**
 * The third letter of a new word starts 90 ms after the first.
 */
const LETTER_GAP_MS = 45;

export function CrossWord({ style }: Pick<ViewProps, 'style'>) {
  const dispatch = useAppDispatch();
  const levelConfig = useGameModeState('levelConfig');
  const selectedWords = useGameModeState('selectedWords');
  const selectedLetterHints = useGameModeState('selectedLetterHints');
  const repeatedWord = useGameModeState('repeatedWord');
  const [room, setRoom] = useState(0);
  // Must stay below the hooks, since React needs the same ones in each render.
  if (!levelConfig) return <View style={[styles.grid, style]} />;

  // The id goes into the row keys, so a new level mounts fresh cells that judge anew which letters
  // were there from the start.
  const { id, length, width, wordPlacements, possibleWords } = levelConfig;
  // No locale is passed, because the points that depend on it are not drawn here.
  const { wordPlacementsMatrix } = getAvailableWordsToCellMap({
    levelConfig,
    selectedWords,
    selectedLetterHints,
  });
  // In the order of the letters, which sets their delays. No placement matches undefined, so the
  // result is then empty.
  const keysOf = (word?: string) =>
    wordPlacements
      .filter((placement) => placement.word === word)
      .flatMap(cellsOf)
      .map(cellKey);
  const [repeated, newest] = [keysOf(repeatedWord), keysOf(selectedWords.at(-1))];
  const size = Math.min(room / Math.max(length, width), LARGEST_CELL);
  // From one cell's middle to the next. In a row of three, column 0 starts its flight one pitch to
  // the right and column 2 one pitch to the left, so both come from the grid's middle.
  const pitch = size + 2 * MARGIN;
  // Clearing the repeated word turns all its tiles back at once.
  const endShake = () => dispatch(gameActions.setRepeatedWord(undefined));

  // Screen readers get the grid as one picture with its progress in words. The cells wait until
  // onLayout has measured the room, as their size would be 0 before.
  return (
    <View
      accessible
      role="img"
      aria-label={customT('gridProgress', {
        found: selectedWords.length,
        count: possibleWords.length,
        words: selectedWords.join(', '),
      })}
      style={[styles.grid, style]}
      onLayout={({ nativeEvent: { layout } }) => setRoom(Math.min(layout.width, layout.height))}
    >
      {room > 0 &&
        wordPlacementsMatrix.map((cells, row) => (
          <View key={`${id} ${row}`} style={styles.row}>
            {cells.map((cell) => (
              <Cell
                key={cell.col}
                letter={cell.letter}
                isShown={cell.selected}
                isRepeated={repeated.includes(cellKey(cell))}
                fontSize={size}
                fromX={((width - 1) / 2 - cell.col) * pitch}
                fromY={((length - 1) / 2 - row) * pitch + WHEEL_BELOW_GRID}
                delay={Math.max(newest.indexOf(cellKey(cell)), 0) * LETTER_GAP_MS}
                onShakeAnimationComplete={endShake}
              />
            ))}
          </View>
        ))}
    </View>
  );
}

/** The grid on its ground: an event's picture, or the plain one. */
export function CrosswordSpaceContainer({ style }: Pick<ViewProps, 'style'>) {
  // The picture needs both the event mode and its metadata. Once the event has run out, the plain
  // ground shows.
  const isEvent = useAppSelector(({ game }) => game.gameMode === GameModeEnum.EventPuzzle);
  const { eventMetadata } = useEventLevelsContext();
  return (
    <View style={styles.ground}>
      {isEvent && eventMetadata && (
        <GameImage
          testID="event-picture"
          name={eventMetadata.bgImage}
          resizeMode="cover"
          style={styles.picture}
        />
      )}
      <View style={[styles.space, style]}>
        <CrossWord />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2 * MARGIN },
  row: { flexDirection: 'row', gap: 2 * MARGIN },
  ground: { flex: 1, backgroundColor: BaseColour.FRENCH_VANILLA },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  space: { flex: 1, paddingTop: vScaled(50), paddingBottom: vScaled(30), paddingHorizontal: scaled(10) },
});
