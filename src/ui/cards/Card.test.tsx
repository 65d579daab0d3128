/*
 * Renders a card inside a navigator and presses its button, its terms link and its picture in
 * turn. The first two must leave the guest on the home screen, the terms by opening a web address,
 * and the picture must then lead to the menu. The order matters, because the check for the home
 * screen has to come before the press that navigates away.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { Linking, View } from 'react-native';
import { getCurrentScreen, renderInNavigator } from '#tests/renderInNavigator';
import { Card } from './Card';

test('each press is reported with the marketing id; only picture and terms lead somewhere', async () => {
  // Replaced so that no real address is opened and the calls can be compared.
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const [onPress, onPressTermsLink] = [jest.fn(), jest.fn()];
  await renderInNavigator(
    <Card
      image={<View />}
      header="Maple season"
      callToAction="Order"
      href="/menu"
      termsLinkText="Terms"
      termsLinkHref="https://example.com/terms"
      marketingId="maple"
      onPress={onPress}
      onPressTermsLink={onPressTermsLink}
    />,
    ['/menu'],
  );
  await userEvent.press(screen.getByRole('button', { name: 'Order' }));
  await userEvent.press(screen.getByText('Terms'));
  expect(getCurrentScreen()).toBe('/home');
  expect(openURL.mock.calls).toEqual([['https://example.com/terms']]);

  await userEvent.press(screen.getByRole('link', { name: 'Maple season' }));
  expect(getCurrentScreen()).toBe('/menu');
  // Button and picture share onPress, which gives two calls, and the terms link gives the third.
  // The event in first place is dropped, leaving only the details.
  const reports = [...onPress.mock.calls, ...onPressTermsLink.mock.calls].map(([, details]) => details);
  expect(reports).toEqual(Array(3).fill({ marketingId: 'maple' }));
});
