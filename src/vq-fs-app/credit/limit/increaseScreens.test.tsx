/*
 * Checks the education screen from the outside: its button leads to the credit account settings,
 * and its view tag has been logged.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { EventAnalyticsTagNames } from '../../analytics/eventAnalyticsTagNames';
import { getCopy } from '../../copy/copy';
import { renderInFs } from '../../testing/renderInFs';
import { CreditLimitIncreaseEducationScreen } from './increaseScreens';

it('tells a guest who can’t have a higher limit yet what comes next, and leads back to the settings', async () => {
  const app = await renderInFs(<CreditLimitIncreaseEducationScreen />);
  // The text comes from the copy, so rewording the button doesn't break the test.
  await userEvent.press(screen.getByText(getCopy().creditLimitIncreaseEducationScreen.ctaLabelGotIt));
  expect(app.currentRoute()?.name).toBe('creditAccountSettings');
  expect(app.tags).toContain(EventAnalyticsTagNames.CreditCreditLimitIncreaseEducationScreen);
});
