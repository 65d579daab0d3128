/*
 * Renders small pieces of block content inside a navigator and checks the resulting text, roles
 * and styles. Two helpers build the content, and each test varies the content or the tables given
 * to the renderer. Together they cover the default look, the fallback to the plain one, and what a
 * pressed link does.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { getCurrentScreen, renderInNavigator } from '#tests/renderInNavigator';
import { Text } from '@/universal-components';
import { AnchorContext } from './anchorContext';
import SanityBlockRenderer from './SanityBlockRenderer';

/**
 * Makes a block of one span. The text doubles as the key, so texts within one test must differ.
 * `more` is spread last and can replace `markDefs`.
 */
const block = (text: string, more = {}, marks: string[] = []) => ({
  _type: 'block',
  _key: text,
  markDefs: [],
  children: [{ _type: 'span', text, marks }],
  ...more,
});
/**
 * The span's mark `to` equals the `_key` of the definition, which is how Portable Text finds the
 * address for a marked span.
 */
const link = (text: string, href: string) =>
  block(text, { markDefs: [{ _type: 'link', _key: 'to', href }] }, ['to']);

test('draws headings, marks and nested lists, and leaves out what it does not know', async () => {
  const content = [
    block('Title', { style: 'h2' }),
    block('Stressed', {}, ['em']),
    block('First', { listItem: 'number', level: 1 }),
    block('Inner', { listItem: 'bullet', level: 2 }),
    block('Second', { listItem: 'number', level: 1 }),
    { _type: 'video', _key: 'video' },
  ];
  await renderInNavigator(<SanityBlockRenderer content={content} />, []);

  expect(screen.getByRole('header', { name: 'Title' })).toBeOnTheScreen();
  expect(screen.getByText('Stressed')).toHaveStyle({ textDecorationLine: 'underline' });
  // The nested bullet does not restart the outer numbering: First has index 0 and gets "1.",
  // Second has index 1 and gets "2.". The video leaves no text.
  expect(screen.root).toHaveTextContent('TitleStressed1.First•Inner2.Second');
});

// The override table has no `h1`, so the title falls back to a plain block, which is no header.
// The empty `marks` table drops the default underline of `em` in favour of the plain mark.
test("a caller's tables replace the default ones as a whole", async () => {
  await renderInNavigator(
    <SanityBlockRenderer
      content={[block('Title', { style: 'h1' }), block('Stressed', {}, ['em'])]}
      blockContentOverrides={{ normal: ({ children }) => <Text testID="own">{children}</Text> }}
      serializers={{ marks: {} }}
    />,
    [],
  );

  expect(screen.queryByRole('header')).toBeNull();
  expect(screen.getByTestId('own')).toHaveTextContent('Stressed');
  expect(screen.getByText('Stressed')).not.toHaveStyle({ textDecorationLine: 'underline' });
});

// The second address has two hash signs to show that each of them is removed before the anchor is
// looked up: `#pri#zes` becomes `prizes`.
test('links open their address, or scroll to their anchor', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const anchors = { scrollToTarget: jest.fn(), registerTarget: jest.fn(), formatLocaleAnchorName: String };
  jest.spyOn(console, 'error').mockImplementation();
  await renderInNavigator(
    <AnchorContext value={anchors}>
      <SanityBlockRenderer
        content={[link('Terms', 'https://example.com/terms'), link('Prizes', '#pri#zes')]}
      />
    </AnchorContext>,
    [],
  );

  await userEvent.press(screen.getByText('Terms'));
  await userEvent.press(screen.getByText('Prizes'));
  // The only address opened is that of Terms, so pressing an anchor link does not open one as
  // well.
  expect(openURL.mock.calls).toEqual([['https://example.com/terms']]);
  expect(anchors.scrollToTarget.mock.calls).toEqual([['prizes', true]]);
});

// `/menu/section-7` fits the pattern `menu/:id`, so the press must end on that screen of the app.
test('a link to a section of the menu opens that section', async () => {
  await renderInNavigator(
    <SanityBlockRenderer content={[link('Doughnuts', '/menu/section-7')]} />,
    ['/menu', 'section'],
    { section: 'menu/:id' },
  );
  await userEvent.press(screen.getByRole('link'));
  expect(getCurrentScreen()).toBe('section');
});

// The first block's link says "here", but the first span of the second block, "Learn more", takes
// its place.
test('on the scan page, links say what the second block begins with', async () => {
  const content = [link('here', '/help'), block('Learn more')];
  await renderInNavigator(<SanityBlockRenderer content={content} scanPage />, []);
  expect(screen.getByTestId('sanity-link')).toHaveTextContent('Learn more');
});

// `getByRole` fails on more than one match, so this also shows that the quote is not a heading.
test.each(['h1', 'h3', 'h4', 'h5', 'h6'])('%s is a heading for screen readers', async (style) => {
  await renderInNavigator(
    <SanityBlockRenderer content={[block('Title', { style }), block('Said', { style: 'quote' })]} />,
    [],
  );
  expect(screen.getByRole('header')).toHaveTextContent('Title');
  expect(screen.getByText('Said')).toBeOnTheScreen();
});

// With `marks` empty, both the marks and the link come from the plain table.
test('marks that a caller’s table lacks get their plain looks', async () => {
  const marked = ['underline', 'strike-through', 'code', 'strong'].map((mark) => block(mark, {}, [mark]));
  await renderInNavigator(
    <SanityBlockRenderer content={[...marked, link('Terms', '/terms')]} serializers={{ marks: {} }} />,
    [],
  );
  expect(screen.getByText('underline')).toHaveStyle({ textDecorationLine: 'underline' });
  expect(screen.getByText('strike-through')).toHaveStyle({ textDecorationLine: 'line-through' });
  expect(screen.getByRole('link')).toHaveTextContent('Terms');
});
