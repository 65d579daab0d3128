/*
 * Registers one Playwright test per seed, in which a scripted guest runs an errand while planned
 * disturbances hit the app's requests. The seed picks the errand and feeds one random source,
 * which draws the plan first and then serves the errand's preparation, so extra draws in between
 * would change the journey. Wrong books and leaked secrets gather as findings in a shared story,
 * and the test fails on them only at its end, with all of them in one message.
 */
import { isDeepStrictEqual } from 'node:util';
import { makeHarder } from '../../backend/world/harder.ts';
import { watchForSecrets } from '../../tests/browser/support/secrets.ts';
import { test } from '../../tests/browser/support/test.ts';
import { addFunds } from './errands/addFunds.ts';
import { addGiftCard } from './errands/addGiftCard.ts';
import { askForMoney } from './errands/askForMoney.ts';
import { changeGuests } from './errands/changeGuests.ts';
import { chooseStore } from './errands/chooseStore.ts';
import { finishLevel } from './errands/finishLevel.ts';
import { freezeCard } from './errands/freezeCard.ts';
import { order } from './errands/order.ts';
import { orderAgain } from './errands/orderAgain.ts';
import { payCredit } from './errands/payCredit.ts';
import { payFriend } from './errands/payFriend.ts';
import { raiseLimit } from './errands/raiseLimit.ts';
import { redeemPoints } from './errands/redeemPoints.ts';
import { reload } from './errands/reload.ts';
import { replaceCard } from './errands/replaceCard.ts';
import { sendMoney } from './errands/sendMoney.ts';
import { sendTreat } from './errands/sendTreat.ts';
import { wander } from './errands/wander.ts';
import { runErrand } from './guest.ts';
import { createPhones, photograph, speak } from './phone.ts';
import { drawPlan, randomOf } from './plan.ts';
import { createStory, type Story } from './story.ts';

/**
 * The order matters, since a seed finds its errand by position. With these 18 entries, seed 20
 * gives index 2, `sendMoney`; adding or moving an entry changes what a known seed replays.
 */
const ERRANDS = Object.entries({
  order,
  reload,
  sendMoney,
  payCredit,
  addFunds,
  addGiftCard,
  sendTreat,
  finishLevel,
  changeGuests,
  orderAgain,
  askForMoney,
  payFriend,
  redeemPoints,
  replaceCard,
  freezeCard,
  chooseStore,
  raiseLimit,
  wander,
});
/**
 * An unset variable becomes NaN, which makes the loop's condition false at once, so no test is
 * registered.
 */
const [firstSeed, count] = [process.env.SOAK_SEED, process.env.SOAK_COUNT].map(Number);

const soak = test.extend<{ story: Story }, { phones: ReturnType<typeof createPhones> }>({
  phones: [
    async ({ playwright, app }, use) => {
      const phones = createPhones(playwright.chromium, app.address);
      await use(phones);
      await phones.close();
    },
    { scope: 'worker' },
  ],
  // An uncaught error in the page fails even a journey that passed. The photograph needs the page
  // still open, and the throw waits until it is closed, so that no page stays behind in the shared
  // browser.
  page: async ({ phones }, use, info) => {
    const page = await phones.take();
    const errors: Error[] = [];
    page.on('pageerror', (error) => errors.push(error));
    await use(page);
    if (info.status !== 'passed' || errors.length > 0) {
      const path = info.outputPath('screen.png');
      await photograph(page, path);
      info.attachments.push({ name: 'screen', path, contentType: 'image/png' });
    }
    await page.close();
    if (errors.length > 0) throw new Error(`Uncaught: ${errors[0].stack}`);
  },
  // Playwright insists on a destructured first parameter, even where no fixture is used. The
  // annotations wait for the end of the journey, because the story fills up on the way.
  story: async ({ browserName: _ }, use, info) => {
    const story = createStory(info.outputPath('story.txt'));
    await use(story);
    for (const description of story.traits) info.annotations.push({ type: 'trait', description });
    for (const description of story.disturbances) info.annotations.push({ type: 'disturbance', description });
    for (const description of story.findings.keys()) info.annotations.push({ type: 'finding', description });
  },
});

for (let seed = firstSeed; seed < firstSeed + count; seed += 1) {
  const [name, errand] = ERRANDS[seed % ERRANDS.length];

  soak(`${name} ${seed}`, async ({ page, app: { backend }, story }) => {
    const { world } = backend;
    const random = randomOf(seed);
    const plan = drawPlan(random, errand.keyRequests, errand.length);
    story.tell(JSON.stringify(plan));
    story.mark({ en: 'English', fr: 'French' }[plan.language]);
    world.reset();
    if (plan.isHarder) {
      story.mark('harder world');
      makeHarder(world);
    }
    if (plan.shortTokens) {
      for (const issuer of [...Object.values(world.userPools), world.books.wordGame])
        issuer.tokenSeconds = plan.shortTokens;
      story.disturb('shortTokens', `${plan.shortTokens} s`);
    }

    // Init scripts run only in documents loaded after they are added, so this comes before the
    // errand gets the page.
    await page.addInitScript(speak, plan.language);
    const script = await errand.prepare({ page, backend, random, story, language: plan.language });
    const expectNoSecrets = await watchForSecrets(page, backend);
    page.setDefaultTimeout(10_000);
    page.setDefaultNavigationTimeout(60_000);

    // The books are compared only when the errand reports success. Each entry pairs what was found
    // with what was expected. `find` keeps the first detail per check, so a second wrong entry
    // goes unreported.
    if (await runErrand({ page, backend, script, plan, story })) {
      for (const [entry, [found, expected]] of Object.entries(script.books())) {
        if (!isDeepStrictEqual(found, expected))
          story.find(
            'doubled or lost',
            `${entry}: ${JSON.stringify(found)}, not ${JSON.stringify(expected)}`,
          );
      }
    }
    await expectNoSecrets(...(script.secrets ?? [])).catch((error: Error) =>
      story.find('secret', error.message),
    );
    if (story.findings.size > 0) throw new Error([...story.findings].map((one) => one.join(': ')).join('\n'));
  });
}
