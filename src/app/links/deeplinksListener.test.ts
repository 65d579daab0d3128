/*
 * Plays short scenes against the real listener: a row lists steps, such as receiving a link,
 * changing the page or answering the link service, and the routes and toasts that must come of
 * them. Link events, current page and decoding are mocked and steered by the steps. The rows share
 * one listener, and what it publishes gathers in a list emptied before each.
 */
import { addEventListener } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import { addToastListener } from '@/core/events/toastChannel';
import { getCurrentPathname } from '@/core/navigation/currentPathname';
import { listenToLinks } from '@/platform/links/linkEvents';
import { type DeepLink, DeeplinksListener } from './deeplinksListener';
import { decodeUrl } from './shortLinks';

jest.mock('expo-linking', () => ({ getInitialURL: async () => null }));
jest.mock('@/platform/links/linkEvents');
jest.mock('@/core/navigation/currentPathname');
// Only the decoding is replaced, so the listener still decides by the real rules which links are
// short.
jest.mock('./shortLinks', () => ({ ...jest.requireActual('./shortLinks'), decodeUrl: jest.fn() }));

const goTo = (pathname: string) => jest.mocked(getCurrentPathname).mockReturnValue(pathname);
const receive = (link: string) => jest.mocked(listenToLinks).mock.lastCall?.[0](link);
const receiveShort = () => receive('https://go.kelmdallowby.example/a');

const seen: unknown[] = [];
/**
 * Resolvers of the open decodings, oldest first. With two short links, '/offers' therefore answers
 * the older one, which the newer has made void, and only '/menu' comes through.
 */
let answers: ((path?: string) => void)[];
const answer = (path?: string) => answers.shift()?.(path);

beforeAll(() => {
  addEventListener<DeepLink>(AppEventName.DEEPLINK, ({ route }) => seen.push(route));
  addToastListener(({ messageId }) => seen.push(messageId));
});

beforeEach(() => {
  seen.length = 0;
  answers = [];
  jest.mocked(decodeUrl).mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  goTo('/home');
});

it.each<[string, (() => void)[], unknown[]]>([
  ['leads on at a cold start', [receiveShort, () => answer('OS/push')], ['/OS/push']],
  [
    'holds up no other link, and comes to nothing after it',
    [receiveShort, () => receive('kelmdallowby://menu'), () => answer('/offers')],
    ['/menu'],
  ],
  [
    'gives way to the next short one',
    [receiveShort, receiveShort, () => answer('/offers'), () => answer('/menu')],
    ['/menu'],
  ],
  ['leaves a guest who has gone on', [receiveShort, () => goTo('/cart'), () => answer('/offers')], []],
  [
    'leads on from the financial services, though they have locked themselves meanwhile',
    [() => goTo('creditAccount'), receiveShort, () => goTo('signIn'), () => answer('/offers')],
    ['/offers'],
  ],
  [
    'leads on from the financial services, though the guest has had to unlock them',
    [() => goTo('creditAccount'), receiveShort, () => goTo('home'), () => answer('/offers')],
    ['/offers'],
  ],
  [
    'leaves a guest who has turned to the financial services',
    [receiveShort, () => goTo('signIn'), () => answer('/offers')],
    [],
  ],
  [
    'leaves a guest who pays',
    [receiveShort, () => DeeplinksListener.getInstance().forgetShortLinks(), () => answer('/offers')],
    [],
  ],
  ['tells the guest when it can’t be opened', [receiveShort, () => answer()], ['linkFailed']],
])('a short link %s', async (_title, steps, expected) => {
  DeeplinksListener.getInstance();
  for (const step of steps) {
    step();
    // Lets the listener get past its awaits. It notes the guest's page only after them, so a goTo
    // that followed at once would pass for the page where the link arrived.
    await new Promise(setImmediate);
  }
  // Frees the link that the first row has held since the cold start. The promise stays resolved,
  // and the later rows with goTo rely on that, so the cold start has to remain first.
  DeeplinksListener.getInstance().release();
  await new Promise(setImmediate);
  expect(seen).toEqual(expected);
});
