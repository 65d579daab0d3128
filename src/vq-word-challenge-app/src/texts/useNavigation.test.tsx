/*
 * Follows the link to the terms from the configured base address to the browser.
 */
import { renderHook } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { settings } from '@/core/config/settings';
import { useNavigation } from './useNavigation';

// Answers any selector with the locale, so no store is needed.
jest.mock('../store/hooks', () => ({ useAppSelector: () => 'fr_CA' }));

it('opens the terms on the web site in the guest’s language, and survives a phone without a browser', async () => {
  settings.config.urls = { webBaseUrl: 'https://web.example' };
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No browser'));
  const { result } = await renderHook(useNavigation);

  // `openURL` rejects here, so this line passes only because the handler catches the failure.
  await result.current.handleTermsAndConditionsClick();
  expect(openURL).toHaveBeenCalledWith('https://web.example/defi-de-mots-croises-de-kelm-dallowby');
});
