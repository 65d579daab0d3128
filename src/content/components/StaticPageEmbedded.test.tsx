/*
 * Runs the embedded static page against a fake GraphQL link and checks what each kind of page
 * leads to. `show` supplies the route list and the page, so a test states only the path and the
 * page's fields. The cases cover framed media, sign-in, unknown paths, accordions, outgoing links
 * and headings.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { of } from 'rxjs';
import { getCurrentScreen, renderInNavigator } from '#tests/renderInNavigator';
import { CustomEventNames, MParticleContext } from '@/core/analytics/analyticsContext';
import { ROUTES } from '@/core/navigation/routes';
import { StaticPageEmbedded } from './StaticPageEmbedded';

const logEvent = jest.fn();
const slug = { current: 'story' };
/**
 * Both languages share one slug, so the path `/story` leads to this page in either.
 */
const route = { _id: 'story', path: slug, localePath: { en: slug, fr: slug } };

const frame = { _type: 'webView', url: { locale: 'https://example.com/map' } };
const video = {
  _type: 'videoWidget',
  caption: { locale: 'Our roastery' },
  video: { locale: { asset: { url: 'https://example.com/roastery.mp4' } } },
};

function show(pathname: string, page: object) {
  // Every request gets this same answer, which holds the list of pages as well as the page itself.
  const data = { allStaticPage: [route], StaticPage: { _id: 'story', ...page } };
  // With `no-cache`, the queries take the answer as it comes, and no test data has to be
  // normalised.
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: new ApolloLink(() => of({ data })),
    defaultOptions: { watchQuery: { fetchPolicy: 'no-cache' } },
  });
  // The sign-up route is the one extra screen, there for the redirect to land on.
  return renderInNavigator(
    <ApolloProvider client={client}>
      <MParticleContext value={{ logEvent } as never}>
        <StaticPageEmbedded pathname={pathname} />
      </MParticleContext>
    </ApolloProvider>,
    [ROUTES.SIGNUP],
  );
}

// The video has a caption to be found by; the web page has none, so any label that is not empty
// will do. The file is shown through generated HTML, the page through its address.
it.each([
  ['a video file', video, 'Our roastery', { html: expect.stringContaining('/roastery.mp4"') }],
  ['a web page', frame, /./, { uri: 'https://example.com/map' }],
])('shows %s', async (_, widget, label, source) => {
  await show('/story', { widgets: [widget] });
  expect((await screen.findByLabelText(label)).props.source).toEqual(source);
});

it('sends a stranger from a page for members to sign in', async () => {
  await show('/story', { authRequired: true, widgets: [video] });
  await waitFor(() => expect(getCurrentScreen()).toBe(ROUTES.SIGNUP));
  // Hidden elements are included, because a screen beneath another one may be hidden and would
  // otherwise be missed.
  expect(screen.queryByLabelText('Our roastery', { includeHiddenElements: true })).toBeNull();
});

it('logs a path without a page once', async () => {
  await show('/nowhere', {});
  // Comparing the whole list of event names rules out other events as well as a repeated one.
  await waitFor(() =>
    expect(logEvent.mock.calls.map(([name]) => name)).toEqual([CustomEventNames.PAGE_NOT_FOUND]),
  );
});

it('opens one answer at a time, beside a widget that it does not know', async () => {
  const accordionContent = ['Why', 'How'].map((word) => ({
    collapsedContent: { locale: `${word}?` },
    expandedContent: { locale: `That is ${word}` },
  }));
  await show('/story', {
    widgets: [
      { _type: 'hologram', _key: 'a' },
      { _type: 'accordionWidget', _key: 'b', accordionContent },
    ],
  });
  // The presses build on one another: Why opens, How opens and closes Why, and a second press on
  // How leaves no answer open.
  for (const [question, answers] of [
    ['Why?', ['That is Why']],
    ['How?', ['That is How']],
    ['How?', []],
  ] as const) {
    await fireEvent.press(await screen.findByText(question));
    expect(screen.queryAllByText(/That is/).flatMap(({ children }) => children)).toEqual(answers);
  }
});

it('hands a framed page’s links to the browser, but no link to another app', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await show('/story', { widgets: [video] });
  const page = await screen.findByLabelText('Our roastery');

  // The event is fired by hand, as the web view would do before following a link. The `tel:`
  // address must not appear among the opened ones.
  for (const url of ['https://elsewhere.example/', 'tel:9005550123']) {
    await fireEvent(page, 'shouldStartLoadWithRequest', { url });
  }
  expect(openURL.mock.calls).toEqual([['https://elsewhere.example/']]);
});

// Each block's text is its own style name, so the headers found must repeat the list, in order and
// without gaps.
it('keeps every level of an editor’s headings for screen readers', async () => {
  const levels = ['h1', 'h2', 'h3', 'h4', 'h5'];
  const localeRaw = levels.map((style) => ({
    _type: 'block',
    _key: style,
    style,
    children: [{ _type: 'span', text: style }],
  }));
  await show('/story', { widgets: [{ _type: 'localeBlockTextWidget', localeBlockText: { localeRaw } }] });

  expect((await screen.findAllByRole('header')).flatMap(({ children }) => children)).toEqual(levels);
});
