import type { Page } from '@playwright/test';
import type { Backend } from '../../backend/start.ts';
import { playerOf } from '../../backend/word-game/wordGame.ts';
import { signIn, startSignedIn } from './support/signIn.ts';
import { expect, expectAccessible, test } from './support/test.ts';
import { GAME, solve, swipe, wordsOf } from './support/wordGame.ts';

const CAMILLE = 'camille@example.com';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const found = (page: Page, count: number) =>
  page.getByRole('img', { name: new RegExp(`^${count} of \\d+ words found`) });

async function openGame(page: Page, backend: Backend, email?: string, progress: Record<string, number> = {}) {
  const player = playerOf(backend.world, (await startSignedIn(page, backend, email)).id);
  for (const [group, level] of Object.entries(progress))
    player.tracks[group] = { progress: level, progressAtDawn: level };
  await page.goto(GAME);
  return player;
}

/** Sends the app to the background, or brings it back. */
const showApp = (page: Page, isShown: boolean) =>
  page.evaluate(
    (visibilityState) => {
      Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    },
    isShown ? 'visible' : 'hidden',
  );

test.beforeEach(({ app }) => app.backend.world.reset());

test('opens from the home page, plays the first level after the help, and leads back', async ({
  page,
  app,
}) => {
  const saves: string[] = [];
  page.on('request', (request) => request.method() === 'PUT' && saves.push(request.url()));
  await signIn(page, app.backend, CAMILLE);
  await page.getByTestId('kelms-word-challenge-ca').click();
  await expect(page.getByRole('progressbar', { name: 'Loading...' })).toBeVisible();
  await expect(page.getByTestId('home-tab')).toBeHidden();
  await button(page, 'Level 1').click();
  await expect(page.getByRole('link', { name: 'Terms & Conditions.' })).toBeInViewport();
  await expectAccessible(page);
  await button(page, 'Close').click();

  const [first = '', second = ''] = wordsOf('daily/en_CA', 1);
  await swipe(page, first);
  await swipe(page, first);
  await swipe(page, [...second].reverse().join(''));
  await expect(page.getByTestId('shown-cell')).toHaveCount(3);
  await expectAccessible(page);
  await swipe(page, second);
  await expect(page.getByRole('heading', { name: 'Level 1 Complete!' })).toBeVisible();
  await expect(page.getByRole('img', { name: 'Daily Streak: 1' })).toBeVisible();
  await expect(button(page, 'Play Level 2')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Play Level 2').click();
  await expect(found(page, 0)).toBeVisible();
  expect(saves).toHaveLength(1);

  const readWheel = () =>
    page.getByTestId('wheel-letter').evaluateAll((all) =>
      all.map((letter) => {
        const { x, y } = letter.getBoundingClientRect();
        return [letter.textContent, Math.round(x), Math.round(y)];
      }),
    );
  const before = await readWheel();
  await button(page, 'Shuffle the letters').click();
  await expect.poll(readWheel).not.toEqual(before);

  await button(page, 'Back').click();
  await expect(button(page, 'Level 2')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Leave the game').click();
  await expect(page.getByTestId('home-tab')).toBeVisible();
  await expect(page.getByTestId('greeting')).toBeVisible();
});

test('asks a stranger to sign in first', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('kelms-word-challenge-ca').click();
  await expect(page.getByRole('heading', { name: 'Join or sign in' })).toBeVisible();
});

test('uses hints, survives a restart and a failed save, and collects what the level brings', async ({
  page,
  app,
}) => {
  const player = await openGame(page, app.backend);
  await button(page, 'Level 8').click();
  await button(page, 'single-letter hint, 3 left').click();
  await expect(page.getByTestId('shown-cell')).toHaveCount(1);
  await button(page, 'multiple-letter hint, 3 left').click();
  await expect(page.getByTestId('shown-cell')).toHaveCount(4);
  await button(page, 'full-word hint, 3 left').click();
  await button(page, 'Turn the sound off').click();
  const shown = await page.getByTestId('shown-cell').count();

  await page.goto(GAME);
  await button(page, 'Level 8').click();
  await expect(page.getByTestId('shown-cell')).toHaveCount(shown);
  await expect(button(page, 'full-word hint, 2 left')).toBeVisible();
  await expect(button(page, 'Turn the sound on')).toBeVisible();

  app.backend.world.disturbances.failNext({ server: 'wordGame', operation: 'progress' });
  await solve(page, 'daily/en_CA', 8);
  await button(page, 'Got it').click();
  await button(page, 'Try again').click();
  await expect(page.getByText("You've earned: single-letter hint.")).toBeVisible();
  await expect(page.getByRole('img', { name: 'Daily Streak: 3' })).toBeVisible();
  await expect(page.getByRole('dialog', { name: 'Milestone reached!' })).toContainText('25');
  await expect(button(page, 'Got it')).toBeInViewport();
  await expectAccessible(page);
  await button(page, 'Got it').click();
  await button(page, 'Play Level 9').click();
  expect(player.inventory).toEqual({ powerupSingleLetter: 3, powerupMultiLetter: 2, powerupFullWord: 2 });
  await expect(button(page, 'single-letter hint, 3 left')).toBeVisible();
  await expect(button(page, 'multiple-letter hint, 2 left')).toBeVisible();

  // Meanwhile the guest has played on with another phone.
  player.tracks.daily!.progress = 10;
  await solve(page, 'daily/en_CA', 9);
  await expect(button(page, 'Play Level 11')).toBeVisible();
});

test('finishes an event, and the last level of the day', async ({ page, app }) => {
  const player = await openGame(page, app.backend, CAMILLE, { daily: 4, halloween_2023: 14 });
  await expect(page.getByText(/Ends in: \d days/)).toBeVisible();
  // The second click falls on the wheel, and must not select anything there.
  await button(page, 'Play: Halloween').dblclick();
  await expect(page.getByTestId('event-picture')).toBeVisible();
  await solve(page, 'events/en_CA/halloween_2023', 15);
  await expect(page.getByRole('heading', { name: 'Event completed!' })).toBeVisible();
  await button(page, 'Got it').click();
  await button(page, 'Return to lobby').click();
  await expect(button(page, 'Play: Halloween')).toBeDisabled();

  player.tracks.daily = { progress: 4, progressAtDawn: 0, day: player.streak.day };
  await button(page, 'Level 5').click();
  await solve(page, 'daily/en_CA', 5);
  await expect(button(page, 'Play Level 6')).toBeDisabled();
  await expect(page.getByText('maximum level for today')).toBeVisible();
  await button(page, 'Return to lobby').click();
  await expect(button(page, 'Level 6')).toBeDisabled();

  // The next morning the game is still open.
  await showApp(page, false);
  player.tracks.daily!.day! -= 1;
  await showApp(page, true);
  await expect(button(page, 'Level 6')).toBeEnabled();
});

test('offers another try when it doesn’t load, and shows the profile or says why not', async ({
  page,
  app,
}) => {
  const { disturbances } = app.backend.world;
  disturbances.failNext({ server: 'wordGame', operation: 'state' });
  await openGame(page, app.backend);
  await expect(page.getByText('The game didn’t load.')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Try again').click();

  disturbances.failNext({ server: 'wordGame', operation: 'profile' });
  await button(page, 'Profile').click();
  await button(page, 'Got it').click();
  await button(page, 'Profile').click();
  await expect(page.getByTestId('gamesPlayed')).toHaveText('Games played7');
  await expect(page.getByTestId('currentStreak')).toBeInViewport();
  await expectAccessible(page);
});

test('keeps each language’s level, and gives the next guest nothing of it', async ({ page, app }) => {
  const speak = async (language: string) => {
    await page.evaluate((code) => localStorage.setItem('ORX::LANGUAGE', JSON.stringify(code)), language);
    await page.goto(GAME);
  };
  await openGame(page, app.backend);
  await button(page, 'Level 8').click();
  await swipe(page, wordsOf('daily/en_CA', 8)[0]);
  await button(page, 'single-letter hint, 3 left').click();

  await speak('fr');
  await button(page, 'Niveau 8').click();
  await swipe(page, wordsOf('daily/fr_CA', 8)[0]);
  await expect(page.getByRole('img', { name: /^Mots trouvés : 1 sur/ })).toBeVisible();
  await button(page, 'Comment jouer').click();
  await expect(page.getByRole('link', { name: 'modalités.' })).toBeVisible();

  await speak('en');
  await button(page, 'Level 8').click();
  await expect(found(page, 1)).toBeVisible();

  await signIn(page, app.backend, CAMILLE);
  await page.goto(GAME);
  await button(page, 'Close').click();
  await expect(page.getByText('Level 1', { exact: true })).toBeVisible();
  await expect(found(page, 0)).toBeVisible();
  await expect(button(page, 'single-letter hint, 3 left')).toBeVisible();
});
