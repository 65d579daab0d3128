/*
 * Solves level 8 of the word game with one full-word hint, and then opens level 9 to see which
 * hints are left. `player` and the loyalty card are the backend's own objects, so what `books`
 * reads at the end is their state by then. The errand lasts until `shownHints` has been filled on
 * level 9, so that the screen's counts can be compared with the stored ones.
 */
import { playerOf } from '../../../backend/word-game/wordGame.ts';
import { signIn } from '../../../tests/browser/support/signIn.ts';
import { GAME, solve } from '../../../tests/browser/support/wordGame.ts';
import { type Errand, TRY_AGAIN } from '../errand.ts';
import { button } from '../screen.ts';

const STREAK_POINTS = 25;
/**
 * The number of hints left is a single digit at the end of a button's label, as in `, 2 left`.
 */
const HINT = /, (\d left|il en reste \d)$/;

/** Robin's eighth level, with one hint. It brings another kind of hint, and a streak's points. */
export const finishLevel: Errand = {
  keyRequests: ['/progress/', '/progress/', '/progress/', '/users/state', 'WordGameJwt'],
  length: 5,
  async prepare({ page, backend, language }) {
    const { world } = backend;
    const { id, loyaltyCard } = await signIn(page, backend);
    const { points } = loyaltyCard;
    const player = playerOf(world, id);
    const hints = page.getByRole('button', { name: HINT });
    let shownHints: string[] = [];
    // The whole line has to match, so level 8 isn't mistaken for level 80.
    const isAtLevel = (level: number) => (text: string) =>
      new RegExp(`^(Level|Niveau) ${level}$`, 'm').test(text);
    return {
      entry: GAME,
      moves: [
        { on: button(/^Got it$/i) },
        TRY_AGAIN,
        { on: button(/^((Play )?Level|(Jouer )?Niveau) [89]$/) },
        {
          on: button(/^(full-word hint|Indice de Mot Complet), .*3/),
          when: isAtLevel(8),
          // Done as an `act`, because a double press could use up two hints. The label must still
          // show a 3, which it no longer does once one is spent.
          act: (hint) => hint.click(),
        },
        {
          on: { selector: '[role="img"]', name: /^\D*(\d+) (of|sur) (?!\1\D)\d/ },
          when: isAtLevel(8),
          // The name matches while its two numbers differ: `3 of 5 words` does, `5 of 5 words`
          // doesn't. A finished puzzle is thus left alone.
          act: () => solve(page, `daily/${language}_CA`, 8),
        },
        {
          on: button(HINT),
          when: isAtLevel(9),
          async act() {
            // Keeps the first digit of each label as text, or an empty string if there is none.
            shownHints = await hints.evaluateAll((all) =>
              all.map(({ ariaLabel }) => ariaLabel?.match(/\d/)?.[0] ?? ''),
            );
          },
        },
      ],
      showsSuccess: (text) => /(Level|Niveau) (8 (Complete|Terminé)|9)/.test(text),
      isBooked: () => player.tracks.daily.progress > 7,
      isOver: () => shownHints.length > 0,
      // Puts the backend's clock forward by two minutes before reading, so it changes the world
      // and isn't a mere query. The shown hints are sorted, since the order of the buttons doesn't
      // matter.
      books() {
        world.clock.advance(2 * 60_000);
        return {
          level: [player.tracks.daily.progress, 8],
          // A day that ends meanwhile takes the streak with it.
          points: [loyaltyCard.points - points, player.streak.current === 3 ? STREAK_POINTS : 0],
          hints: [player.inventory, { powerupSingleLetter: 4, powerupMultiLetter: 3, powerupFullWord: 2 }],
          'hints shown': [shownHints.toSorted(), ['2', '3', '4']],
        };
      },
    };
  },
};
