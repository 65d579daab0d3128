/*
 * Renders one block with a struck-through price and a link, and checks both the style and the
 * address that a press opens.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { renderInNavigator } from '#tests/renderInNavigator';
import { VQDSPortableText } from './VQDSPortableText';

/**
 * The text doubles as the key, so the spans of one block need different texts. A mark is either a
 * style's name or, like `to`, the `_key` of an entry in `markDefs`.
 */
const span = (text: string, mark: string) => ({ _type: 'span', _key: text, text, marks: [mark] });

it('strikes an old price through, and follows a link', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const terms = {
    _type: 'block',
    style: 'h2',
    markDefs: [{ _type: 'link', _key: 'to', href: 'https://example.com/terms' }],
    children: [span('$4.99', 'strike-through'), span('Today', 'em'), span('Terms', 'to')],
  };
  await renderInNavigator(<VQDSPortableText value={[terms]} />, []);
  expect(screen.getByText('$4.99')).toHaveStyle({ textDecorationLine: 'line-through' });
  await userEvent.press(screen.getByRole('link'));
  expect(openURL.mock.calls).toEqual([['https://example.com/terms']]);
});
