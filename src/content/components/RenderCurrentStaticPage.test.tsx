/*
 * Opens a static page of half-filled widgets, served by the test servers, and checks that its
 * links and buttons have names.
 */
import { screen } from '@testing-library/react-native';
import { setUpServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { PageManagerProvider } from '../PageManagerProvider';
import { StaticPageEmbedded } from './StaticPageEmbedded';

const servers = setUpServers();
// The servers are shared by the whole suite, so their state is reset before each test.
beforeEach(() => resetOrdering(servers));

const Unfinished = () => <StaticPageEmbedded pathname="/unfinished" />;

it('draws what there is of widgets that editors left unfinished, and no nameless link or button', async () => {
  const app = await renderWithOrdering({
    servers,
    email: null,
    storeNumber: null,
    providers: [PageManagerProvider],
    screens: { page: Unfinished },
  });
  await app.open('page');
  // Equal counts mean that each element has a name with at least one word character.
  // `findAllByRole` also fails if there is none of that role.
  for (const role of ['link', 'button'] as const) {
    const all = await screen.findAllByRole(role);
    expect(screen.getAllByRole(role, { name: /\w/ })).toHaveLength(all.length);
  }
});
