import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import type { LevelRecord } from '../../../src/vq-word-challenge-app/src/levels/levelRecord.ts';

export const GAME = '/kelmswordchallenge';

export function wordsOf(set: string, level: number) {
  const file = new URL(`../../../src/vq-word-challenge-app/src/levels/${set}.json`, import.meta.url);
  const records: LevelRecord[] = JSON.parse(readFileSync(file, 'utf8'));
  return records[level - 1].word_placements.map((text) => text.split(',')[3]);
}

/** Drags from letter to letter by way of the donut's hole. */
export async function swipe(page: Page, word: string) {
  await page.getByTestId('wheel').hover();
  const wheel = (await page.getByTestId('wheel').boundingBox())!;
  const letters = await page
    .getByTestId('wheel-letter')
    .evaluateAll((all) =>
      all.map((element) => ({ letter: element.textContent, ...element.getBoundingClientRect().toJSON() })),
    );
  for (const [index, letter] of [...word].entries()) {
    const [place] = letters.splice(
      letters.findIndex((each) => each.letter === letter),
      1,
    );
    await page.mouse.move(place.x + place.width / 2, place.y + place.height / 2);
    if (index === 0) await page.mouse.down();
    await page.mouse.move(wheel.x + wheel.width / 2, wheel.y + wheel.height / 2);
  }
  await page.mouse.up();
}

export async function solve(page: Page, set: string, level: number) {
  for (const word of wordsOf(set, level)) await swipe(page, word);
}
