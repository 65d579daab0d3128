import type { Page } from '@playwright/test';

/** The next such request is carried out, and its answer never arrives. */
export async function loseAnswer(page: Page, name: string, then: 'fail' | 'hang' = 'fail') {
  const line = { isLost: false, isDown: false, goesDown: false };
  await page.route('**/graphql', async (route) => {
    if (line.isDown) return route.abort();
    if (line.isLost || !route.request().postData()?.includes(`"operationName":"${name}"`))
      return route.fallback();
    await route.fetch();
    Object.assign(line, { isLost: true, isDown: line.goesDown });
    if (then === 'fail') await route.abort();
  });
  return line;
}
