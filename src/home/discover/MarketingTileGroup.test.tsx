/*
 * Renders a tile group beside a navigator screen and follows one path through it: the terms button
 * opens the dialog, and a link in the dialog must both change the screen and close the dialog.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getCurrentScreen, renderInNavigator } from '#tests/renderInNavigator';
import { PortalRenderer, theme, UclProvider } from '@/universal-components';
import { MarketingTileGroup } from './MarketingTileGroup';

/**
 * The span's mark 'to' matches the _key in markDefs, which is what turns its text into a link.
 */
const terms = {
  _type: 'block',
  markDefs: [{ _type: 'link', _key: 'to', href: '/offer-terms' }],
  children: [{ _type: 'span', text: 'All the rules', marks: ['to'] }],
};

it('shows a tile’s terms, until one of their links leads on', async () => {
  const tiles = [{ __typename: 'MarketingTile', _id: 'tile', termsText: { localeRaw: [terms] } }] as never;
  await renderInNavigator(
    <UclProvider theme={theme}>
      <MarketingTileGroup item={{ tiles }} />
      <PortalRenderer />
    </UclProvider>,
    ['/offer-terms'],
    { '/offer-terms': 'offer-terms' },
  );

  await fireEvent.press(screen.getByRole('button', { name: /^\*Terms/ }));
  await fireEvent.press(await screen.findByRole('link', { name: 'All the rules' }));

  expect(getCurrentScreen()).toBe('/offer-terms');
  // Hidden elements are searched too, so a dialog that is merely covered by the new screen still
  // fails.
  await waitFor(() =>
    expect(screen.queryByText('All the rules', { includeHiddenElements: true })).toBeNull(),
  );
});
