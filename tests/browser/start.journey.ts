import { expect, test } from './support/test.ts';

test('the app greets the guest', async ({ page, app }) => {
  await page.goto(app.address);
  await expect(page.getByText('Kelm Dallowby')).toBeVisible();
});
