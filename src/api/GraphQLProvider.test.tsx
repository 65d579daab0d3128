/*
 * Renders small screens inside the provider and changes the guest's language and region around
 * them. The mocked `fetch` writes what it was asked for into the title, so the text on the screen
 * proves which request it came from. The number of calls shows what was loaded again and what was
 * not.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { IntlContext, type LocaleContextValue } from '@/core/locale/intlContext';
import { useLargeContent } from './content-system/useLargeContent';
import { useLazySanityQuery, useSanityQuery } from './content-system/useSanityQuery';
import { GraphQLProvider } from './GraphQLProvider';
import { NetworkContext, type NetworkContextValue } from './network/networkContext';

type Page = TypedDocumentNode<{ page: { _id: string; title: { locale: string } } }, { id: string }>;
/**
 * `locale` is an alias for the field `en`. The document always says English, yet the tests expect
 * the request to name the guest's language.
 */
const PageDocument: Page = gql`query Page($id: ID!) { page: StaticPage(id: $id) { _id title { locale: en } } }`;

/** The content system: the title says in which language, region and header it was asked for. */
const fetchMock = jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
  const { pathname, searchParams } = new URL(String(address));
  // Matches only without a space after the colon, so it relies on the query arriving in compact
  // form; otherwise the title would say "undefined".
  const [language] = /(?<=locale:)\w+/.exec(searchParams.get('query') ?? '') ?? [];
  const { id } = JSON.parse(searchParams.get('variables') ?? '{}');
  const header = new Headers(options?.headers).get('x-ui-language');
  // For example "home en en kelm_ca". The path starts with a slash, so its first piece is empty
  // and the dataset is piece 3.
  const title = {
    __typename: 'LocaleString',
    locale: `${id} ${language} ${header} ${pathname.split('/')[3]}`,
  };
  const data = { page: { __typename: 'StaticPage', _id: id, title } };
  return new Response(JSON.stringify({ data }), { headers: { 'content-type': 'application/json' } });
});

const Title = ({ id, skip }: { id: string; skip?: boolean }) => (
  <Text>{useSanityQuery(PageDocument, { variables: { id }, skip }).data?.page.title.locale}</Text>
);

/**
 * Set anew whenever LazyTitle renders, so it can be called only after that.
 */
let load: () => Promise<unknown>;
function LazyTitle({ id }: { id: string }) {
  const [execute, { data }] = useLazySanityQuery(PageDocument);
  load = () => execute({ variables: { id } });
  return <Text>{data?.page.title.locale}</Text>;
}

const LargeTitle = () => (
  <Text>{useLargeContent(PageDocument, { id: 'large' }).data?.page.title.locale}</Text>
);

/**
 * The keys of the screens keep them mounted from one render to the next, so a change reaches
 * queries that are already running.
 */
const app = (language: string, region: string, ...screens: React.ReactNode[]) => (
  <IntlContext value={{ language, region, locale: `${language}-${region}` } as LocaleContextValue}>
    <GraphQLProvider>
      <NetworkContext
        value={
          {
            sanityEndpoints: { graphql: `http://content/v1/graphql/kelm_${region.toLowerCase()}/default` },
          } as NetworkContextValue
        }
      >
        {screens}
      </NetworkContext>
    </GraphQLProvider>
  </IntlContext>
);

it('shows content in the chosen language and region, loaded before the change or after it', async () => {
  const screens = [
    <Title key="1" id="home" />,
    <Title key="2" id="skipped" skip />,
    <LazyTitle key="3" id="lazy" />,
  ];
  const seen = <Title key="4" id="seen" />;
  await render(app('en', 'CA', ...screens, seen));
  await act(() => load());
  await screen.findByText('home en en kelm_ca');
  await screen.findByText('seen en en kelm_ca');
  // One each for home, lazy and seen; the skipped one asks for nothing.
  expect(fetchMock).toHaveBeenCalledTimes(3);

  await screen.rerender(app('en', 'CA', ...screens));
  expect(fetchMock).toHaveBeenCalledTimes(3);

  await screen.rerender(app('fr', 'CA', ...screens));
  await screen.findByText('home fr fr kelm_ca');
  await screen.findByText('lazy fr fr kelm_ca');
  // Home and lazy are asked for again in French, but not seen, which has left the screen.
  expect(fetchMock).toHaveBeenCalledTimes(5);

  await screen.rerender(app('fr', 'CA', ...screens, seen));
  await screen.findByText('seen fr fr kelm_ca');

  await screen.rerender(app('en', 'US', ...screens));
  await screen.findByText('home en en kelm_us');
  await screen.findByText('lazy en en kelm_us');
  // Seen in French was the sixth; home and lazy from the other region's dataset make eight,
  // although English had been loaded before.
  await waitFor(() => expect(fetchMock).toHaveBeenCalledTimes(8));
});

it('never keeps large content in the language that the guest went to while it was on its way', async () => {
  // Forgets the calls of the test before, which would satisfy the wait below at once.
  fetchMock.mockClear();
  // Only the first request hangs, and it ends just when its signal is aborted. The French one gets
  // the usual answer.
  fetchMock.mockImplementationOnce(
    (_, options) => new Promise((_resolve, stop) => options?.signal?.addEventListener('abort', stop)),
  );
  await render(app('en', 'CA', <LargeTitle key="1" />));
  await waitFor(() => expect(fetchMock).toHaveBeenCalled());
  await screen.rerender(app('fr', 'CA', <LargeTitle key="1" />));
  await screen.findByText('large fr fr kelm_ca');
  // Back in English, the title must be the English one, not the French that arrived in between.
  await screen.rerender(app('en', 'CA', <LargeTitle key="1" />));
  await screen.findByText('large en en kelm_ca');
});
