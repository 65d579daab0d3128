import { parseStringifiedJSON } from '@/core/utils/encoding';
import { deviceStore } from '@/platform/storage/deviceStore';
import { note, reportFailure } from '../report';
import { gameActions, gameSlice } from './gameSlice';
import { type GameStore, type KeptState, restored, store } from './store';

/** With the game's version in it, so that no build reads another's form. */
const KEY = 'vq-word-challenge-app-1.7.1';

/** The swipe in progress is left out: it doesn't outlive the app, and would cause a write for each letter. */
const toText = ({ app, game }: KeptState) =>
  JSON.stringify({ app, game: gameSlice.reducer(game, gameActions.resetSelectedPosition()) });

/** Brings back what the phone holds, and from then on writes every change there. */
export async function keepOnDevice(gameStore: GameStore) {
  try {
    const [[, text] = []] = await deviceStore.getMany([KEY]);
    const { app, game } = parseStringifiedJSON<Partial<KeptState> | null>({ value: text }) ?? {};
    if (app && game?.gamePuzzles) gameStore.dispatch(restored({ app, game }));
  } catch (error) {
    reportFailure('The word game could not be restored', error);
  }
  let written = toText(gameStore.getState());
  gameStore.subscribe(() => {
    const text = toText(gameStore.getState());
    if (text === written) return;
    written = text;
    deviceStore.set(KEY, text).catch((error) => reportFailure('The word game could not be stored', error));
  });
}

let restoring: Promise<void> | undefined;

export const persistor = {
  restore() {
    restoring ??= keepOnDevice(store);
    return restoring;
  },
};

/** Deletes the phone's copy; the running game stays as it is. */
export async function flushAppState() {
  await deviceStore
    .remove(KEY)
    .catch((error) => reportFailure('Errors flushing the persistent app state: ', error));
  note('Done. The state of your app has been cleared!');
}
