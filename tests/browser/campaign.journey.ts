/*
 * Plays the campaign in which a guest lifts a cup's lid to win prizes, from the first roll to
 * claiming, sharing rolls and following links. Chance is taken out by queueing prize names in the
 * backend's book before rolling, and the tests then compare the page with that book. Failures are
 * queued right before the step that should meet them, and the retry that follows has to pick up
 * where the guest was. The world is shared by the tests, so it is reset before each.
 */
import type { Page } from '@playwright/test';
import { shareRolls } from '../../backend/api/lift-the-lid/rolls.ts';
import type { Backend } from '../../backend/start.ts';
import { signOut } from './support/account.ts';
import { button } from './support/find.ts';
import { signIn } from './support/signIn.ts';
import { expect, expectAccessible, test } from './support/test.ts';

test.beforeEach(({ app }) => app.backend.world.reset());

const rollButton = (page: Page) => page.getByTestId('lltw-roll-now-button');
/**
 * Counts just the cards that can be seen, since a hidden tab or screen may keep its own in the
 * page.
 */
const cards = (page: Page) => page.getByTestId('lltw-card').filter({ visible: true });

const expectRolls = (page: Page, count: number) =>
  expect(page.getByTestId('rolls-remaining-badge')).toHaveText(String(count));

/**
 * Signs in and opens the campaign from its tile, with prizes queued in the order in which rolls
 * will win them. The guest must start with five rolls. Waiting for that number also means that the
 * campaign has loaded before the test goes on. Returns the guest's live record.
 */
async function openCampaign(page: Page, backend: Backend, ...nextPrizes: string[]) {
  const robin = await signIn(page, backend);
  backend.world.books.liftTheLid.nextPrizes.push(...nextPrizes);
  await page.getByTestId('lltw-tile-icon-ca').click();
  await expectRolls(page, 5);
  return robin;
}

/** Takes hold of the lid and pulls it up, without letting go. */
async function pullLid(page: Page, points: number) {
  // This is null when the cup isn't visible, and then there is no point to drag from.
  const cup = await page.getByTestId('lltw-cup').boundingBox();
  if (!cup) throw new Error('There is no cup');
  const [x, y] = [cup.x + cup.width / 2, cup.y + cup.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  // Up means a smaller y. Eight steps give the page a series of moves to follow, as from a finger:
  // 80 points become eight moves of 10. The button stays down, so the caller has to release it.
  await page.mouse.move(x, y - points, { steps: 8 });
}

/**
 * Plays a roll without dragging, and leaves the page at its result.
 */
async function rollByButton(page: Page) {
  await rollButton(page).click();
  await button(page, 'Lift it for me').click();
}

async function answer(page: Page, number: number) {
  await page.getByRole('radio', { name: String(number) }).click();
  await button(page, 'Submit answer').click();
}

test('lifts a lid, answers the question, claims the prize and finds its voucher', async ({ page, app }) => {
  const { world } = app.backend;
  await openCampaign(page, app.backend, 'win-wireless-earbuds');
  await expectAccessible(page);
  await rollButton(page).click();
  await expect(page.getByText('Drag it up')).toBeVisible();
  await expectAccessible(page);

  // If the guest lets go too early, the lid falls back and the roll isn't used up.
  await pullLid(page, 80);
  await page.mouse.up();
  // Enabled again means that the lid is back in place and can be pulled once more.
  await expect(button(page, 'Lift it for me')).toBeEnabled();
  // The prize is still queued, so the backend hasn't drawn a roll.
  expect(world.books.liftTheLid.nextPrizes).toHaveLength(1);

  // 160 points lift the lid where 80 didn't, so the limit lies between the two.
  await pullLid(page, 160);
  await page.mouse.up();
  await expect(page.getByRole('heading', { name: 'Winner!' })).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Next').click();

  // 16 is wrong. The sum that is then shown works out as 27 − 7 + 15 = 35, the answer given next.
  await answer(page, 16);
  await expect(page.getByText('(9 × 3) − 7 + 15')).toBeVisible();
  await expectAccessible(page);
  // Queued after the wrong answer, right before the one that leads to claiming. "Try again" then
  // has to claim without asking the question again.
  world.disturbances.failNext({ operation: 'ClaimLoyaltyLiftTheLidPrize' });
  await answer(page, 35);
  await expect(page.getByText('Your prize is safe')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Try again').click();

  const code = page.getByRole('textbox', { name: 'Your prize code' });
  await expect(code).toHaveValue(/^LID-/);
  await expectAccessible(page);
  await button(page, 'Next').click();
  // One of the five rolls has been played, so four remain.
  await expectRolls(page, 4);

  await page.getByRole('tab', { name: 'Timeline' }).click();
  await expect(cards(page)).toHaveCount(5);
  await expectAccessible(page);
  await button(page, 'View, Wireless earbuds').click();
  // Compares the card's code with the one in the backend. If the roll had no code, 'none' would
  // make the check fail.
  await expect(code).toHaveValue(world.books.liftTheLid.rolls[0]?.redemptionCode ?? 'none');
  await expectAccessible(page);
  await page.getByRole('link', { name: 'How to use it' }).click();
  await expect(page.getByText('ordered from our partner')).toBeVisible();
  await expect(code).toBeHidden();
});

test('loses a roll after a failed reveal, then wins points and an offer', async ({ page, app }) => {
  const { world } = app.backend;
  await page.emulateMedia({ reducedMotion: 'reduce' });
  // Set before the campaign opens, because it loads the timeline at once. Twenty failures outlast
  // the app's own retries; the reset below clears what is left of them.
  world.disturbances.failNext({ operation: 'GetLoyaltyLiftTheLidTimelineEvents', times: 20 });
  // The rolls below win these in turn: the ballot shows "Not this time", the second gives points
  // and the third an offer.
  const robin = await openCampaign(page, app.backend, 'win-daily-draw-ballot', 'win-50-points', 'win-coffee');
  await expect(page.getByText('We couldn’t load your rolls and prizes')).toBeVisible();
  await expectAccessible(page);
  world.disturbances.reset();
  await button(page, 'Try again').click();
  await expect(cards(page).first()).toBeVisible();

  // The failed reveal must not use up a prize: trying again still gets the ballot, the first in
  // the queue.
  world.disturbances.failNext({ operation: 'RevealLoyaltyLiftTheLidTimelineEventRoll' });
  await rollByButton(page);
  await expect(page.getByText('Your roll isn’t lost')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Try again').click();
  await expect(page.getByRole('heading', { name: 'Not this time' })).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Continue').click();
  await expect(page.getByText('Coffee for a year')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Done').click();

  // A prize that is left unclaimed waits on its card.
  const points = robin.loyaltyCard.points;
  await rollByButton(page);
  await expect(page.getByRole('heading', { name: 'Winner!' })).toBeVisible();
  await button(page, 'Close').click();
  await button(page, 'Claim, 50 bonus points').click();
  await button(page, 'Next').click();
  await answer(page, 20);
  // The points were read before the claim, so 50 are added here. The page groups thousands, hence
  // the formatting: 1200 points would become "1,250".
  await expect(page.getByTestId('gameplay-points')).toHaveText((points + 50).toLocaleString('en-CA'));
  await expectAccessible(page);
  await button(page, 'Next').click();

  // The skill-testing question is asked only once a round.
  await rollByButton(page);
  await button(page, 'Next').click();
  await expect(page.getByText('waiting among your offers')).toBeVisible();
  await button(page, 'Next').click();
  // Repeats the press together with the check until the offer opens. The short inner limit lets a
  // press without effect give up after two seconds, so that another can follow.
  await expect(async () => {
    await button(page, 'Get it, A free coffee').click();
    await expect(button(page, 'Activate')).toBeVisible({ timeout: 2000 });
  }).toPass();
  await expectAccessible(page);
  await button(page, 'Activate').click();
  await expect(button(page, 'Activated, A free coffee')).toBeDisabled();

  await button(page, 'See all prizes').click();
  await expect(page.getByText('Over a million prizes')).toBeVisible();
  await expectAccessible(page);
});

test('is locked out after four wrong answers', async ({ page, app }) => {
  await openCampaign(page, app.backend, 'win-25-kelmcard');

  // No roll is played while the guest's record is missing: a prize needs its e-mail address.
  const { disturbances } = app.backend.world;
  // Starting the app again below makes it fetch the guest's record anew, and these failures keep
  // that record from arriving. They have to be queued before that start.
  disturbances.failNext({ operation: 'GetMe', status: 400, times: 1000 });
  await page.goto('/');
  await page.getByTestId('lltw-tile-icon-ca').click();
  await rollButton(page).click();
  await expect(page.getByText('Something went wrong. Please try again.')).toBeVisible();
  disturbances.reset();
  // Once the record can be loaded, the lid may appear by itself or need another press. The roll
  // button is therefore pressed only while it is visible, and the round is repeated until the lid
  // is there.
  await expect(async () => {
    if (await rollButton(page).isVisible()) await rollButton(page).click();
    await expect(button(page, 'Lift it for me')).toBeVisible({ timeout: 2000 });
  }).toPass();
  await button(page, 'Close').click();

  await rollByButton(page);
  await button(page, 'Next').click();
  for (const wrong of [16, 41, 12, 28]) await answer(page, wrong);
  await expect(page.getByText('try again in 48 hours')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Back to home').click();

  // The lock outlasts leaving the campaign: pressing roll leads straight back to the message.
  await page.getByTestId('lltw-tile-icon-ca').click();
  await rollButton(page).click();
  await expect(page.getByText('try again in 48 hours')).toBeVisible();
});

test('shares rolls, takes some back, and another guest gets the rest by the link', async ({ page, app }) => {
  const { world } = app.backend;
  await openCampaign(page, app.backend);
  // Adds to the number already chosen, then makes the link. With 0 it sends the number as it
  // stands.
  const makeLink = async (rolls: number) => {
    for (let roll = 0; roll < rolls; roll += 1) await button(page, 'One roll more').click();
    await button(page, 'Make a link').click();
  };
  await button(page, 'Share your rolls').click();
  await expectAccessible(page);
  // The link is made, so that the number starts over also when the rolls left can't be read again.
  await button(page, 'One roll more').click();
  // Making the link succeeds; reading the rolls left afterwards is what fails. The chosen number
  // must return to 0 even so.
  world.disturbances.failNext({
    operation: 'GetLoyaltyLiftTheLidTimelineEventSummary',
    code: 'LOYALTY_ERROR',
  });
  await makeLink(0);
  await expect(page.getByText('0 rolls', { exact: true })).toBeVisible();
  await button(page, /^Take back/).click();
  await expectAccessible(page);
  await button(page, 'Yes').click();
  await expect(page.getByText('1 roll is yours!')).toBeVisible();
  await button(page, 'Continue').click();
  // One roll was given away and taken back: 5 − 1 + 1 = 5.
  await expectRolls(page, 5);

  await button(page, 'Share your rolls').click();
  // The failed attempt leaves the chosen 2 in place, so the second press needs no new choice.
  // After it, 5 − 2 = 3 rolls are left to share and the choice is back at 0.
  world.disturbances.failNext({ operation: 'ShareLoyaltyLiftTheLidTimelineEventRolls' });
  await makeLink(2);
  await expect(page.getByText('We couldn’t make the link')).toBeVisible();
  await button(page, 'Make a link').click();
  await expect(page.getByText('3 rolls to share')).toBeVisible();
  await expect(page.getByText('0 rolls', { exact: true })).toBeVisible();
  // Parsed so that just the path and query are opened later, on the address under test, whatever
  // host the link names.
  const link = new URL(await page.getByRole('textbox', { name: 'Link to your shared rolls' }).inputValue());
  // The campaign's page has a "Close" button of its own, which is pressed further down, so this
  // one is looked up in the dialog.
  await page.getByRole('alertdialog').getByRole('button', { name: 'Close' }).click();
  await expect(cards(page).first()).toContainText('Rolls given away: 2');

  await button(page, 'Close').click();
  await signOut(page);
  await expect(page.getByTestId('sign-in-input')).toBeVisible();
  // Opened while signed out, so the token in the link has to survive signing in.
  await page.goto(link.pathname + link.search);
  await page.getByTestId('tab-signIn').click();
  await page.getByTestId('sign-in-input').fill('camille@example.com');
  await page.getByTestId('sign-in-button').click();
  // The code is inserted into whatever has the focus, so typing must wait for this field.
  await expect(page.getByTestId('OTP-code-input')).toBeFocused();
  // Accepting the rolls follows directly on signing in, so its failure is queued before the code
  // goes in.
  world.disturbances.failNext({ operation: 'AcceptLoyaltyLiftTheLidTimelineEventSharedRolls' });
  await page.keyboard.insertText(world.outbox.messages[0]?.code ?? '');
  await expect(page.getByText('We couldn’t fetch your rolls')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Try again').click();
  await expect(page.getByText('2 rolls are yours!')).toBeVisible();
  await expectAccessible(page);
  await page.getByRole('alertdialog').getByRole('button', { name: 'Close' }).click();
  // This guest had no rolls of her own, so the two shared ones are all she has.
  await expectRolls(page, 2);
  await button(page, 'Close').click();
  await expect(page.getByTestId('profile-button')).toBeVisible();

  await page.goto('/lift-lid-to-win/send?token=unknown');
  await expect(page.getByText('This link has gone cold')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Go to the contest').click();
  await expectRolls(page, 2);
});

test('asks a visitor to sign in, an unverified guest to verify, and ends with its flag', async ({
  page,
  app,
}) => {
  const { world } = app.backend;
  await page.goto('/');
  await page.getByTestId('lltw-tile-icon-ca').click();
  await expect(page.getByText('Every cup could win')).toBeVisible();
  await expectAccessible(page);
  await button(page, 'Sign in to play').click();
  await page.getByTestId('tab-signIn').click();
  await page.getByTestId('sign-in-input').fill('camille@example.com');
  await page.getByTestId('sign-in-button').click();
  await expect(page.getByTestId('OTP-code-input')).toBeFocused();
  await page.keyboard.insertText(world.outbox.messages[0]?.code ?? '');
  await expect(page.getByText('No rolls yet')).toBeVisible();
  await expect(rollButton(page)).toBeDisabled();
  await expectAccessible(page);

  // Switched while the campaign is open, which has to send the guest back to the home page without
  // a reload.
  world.flags.switch('enable-ltld', false);
  await expect(page.getByTestId('profile-button')).toBeVisible();

  // Makes a link in the backend itself, as the page can't while the flag is off. Opening it must
  // lead home and leave the link unaccepted, so nobody's rolls are used up.
  const token = shareRolls(world, world.guests[0], 1);
  await page.goto(`/lift-lid-to-win/send?token=${token}`);
  await expect(page.getByTestId('profile-button')).toBeVisible();
  expect(world.books.liftTheLid.links.get(token)).not.toHaveProperty('acceptedBy');

  world.flags.switch('enable-ltld', true);
  // Changed for every guest, which includes the one signed in without looking her up.
  for (const { details } of world.guests) details.emailVerified = false;
  await page.getByTestId('lltw-tile-icon-ca').click();
  await page.getByTestId('user-verification-modal-cancel-button').click();
  await expect(page.getByTestId('profile-button')).toBeVisible();
});

// Pairs a link with the element that shows it was kept. The token needn't exist, since that
// journey ends at signing in.
for (const [path, arrival] of [
  ['/lift-lid-to-win', 'lltw-login-to-play-button'],
  ['/lift-lid-to-win/send?token=any', 'tab-signIn'],
] as const) {
  test(`keeps the link ${path}, which opens a new app before its flags have come`, async ({ page, app }) => {
    // Holds the flags back for four seconds, so the link opens while the app can't know yet
    // whether the campaign is on. Taking "unknown" for "off" would lose the link.
    app.backend.world.disturbances.delay({ server: 'flags', ms: 4000 });
    await page.goto(path);
    await expect(page.getByTestId(arrival)).toBeVisible();
  });
}
