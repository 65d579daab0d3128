/*
 * Presses links inside a test navigator and checks where they lead, what is logged and in which
 * order. The analytics functions, the press handlers and the opening of addresses all write to the
 * one `calls` list, which is what makes their order visible. The list and the `openURL` mock are
 * reset before each test.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Linking, Text } from 'react-native';
import { getCurrentScreen, renderInNavigator } from '#tests/renderInNavigator';
import { MParticleContext } from '@/core/analytics/analyticsContext';
import ActionButton from '../buttons/ActionButton';
import LinkBase, { type LinkBaseProps } from './LinkBase';

const openURL = jest.spyOn(Linking, 'openURL');
const calls: unknown[] = [];
/**
 * Keeps the first argument if it is a string, such as an event name, and writes 'event' for
 * anything else, so that no press event has to be compared.
 */
const note =
  (name: string) =>
  (...[first]: unknown[]) =>
    calls.push([name, typeof first === 'string' ? first : 'event']);

/**
 * The context holds just the two logging functions the links may call, hence the cast. The last
 * argument gives the offers screen a path with an id, which `/offers/7` matches.
 */
const show = (link: React.ReactNode) =>
  renderInNavigator(
    <MParticleContext value={{ logNavigationClick: note('log'), logEvent: note('log') } as never}>
      {link}
    </MParticleContext>,
    ['/menu', '/offers'],
    { '/offers': 'offers/:id' },
  );

beforeEach(() => {
  // Emptied in place, because the functions made by `note` write to this same array.
  calls.length = 0;
  openURL.mockReset().mockImplementation(async (address) => void calls.push(['open', address]));
});

// The columns are the target, the screen expected afterwards and the address expected to be
// opened. Outside addresses leave the guest on '/home', where the navigator starts.
it.each<[string, LinkBaseProps, string, string | undefined]>([
  ['a route', { to: '/menu' }, '/menu', undefined],
  ['an address', { to: 'https://example.com' }, '/home', 'https://example.com'],
  [
    'a path of the content system before a route',
    { to: '/menu', linkPath: '/offers/7' },
    '/offers',
    undefined,
  ],
  ['an outside path before a route', { to: '/menu', linkPath: 'tel:1' }, '/home', 'tel:1'],
])('follows %s', async (_, target, route, opened) => {
  await show(
    <LinkBase {...target} eventName="Terms" onPress={note('press')}>
      Go
    </LinkBase>,
  );
  await fireEvent.press(screen.getByText('Go'));
  expect(getCurrentScreen()).toBe(route);
  const before = [
    ['log', 'Terms'],
    ['press', 'event'],
  ];
  // Logging comes before the handler and the handler before the opening; a route opens no address,
  // so its list ends after two entries.
  expect(calls).toEqual(opened ? [...before, ['open', opened]] : before);
});

it('answers two quick presses once, and only warns when nothing opens the address', async () => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue(undefined);
  const failure = new Error('no browser');
  openURL.mockRejectedValue(failure);
  // Gives the link two children, a string and a number, where a plain label is one string.
  const page = 3;
  await show(<LinkBase to="https://example.com">Page {page}</LinkBase>);
  // With the clock frozen both presses are 0 ms apart, under the pause of 500, however slowly the
  // test runs.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now());
  await fireEvent.press(screen.getByRole('link'));
  await fireEvent.press(screen.getByRole('link'));
  clock.mockRestore();
  expect(openURL).toHaveBeenCalledTimes(1);
  expect(warn).toHaveBeenCalledWith('Link: there was an error opening the URL: https://example.com', failure);
});

// Each row leaves out the name that won in the row before, down to the words of the nested
// children.
it.each([
  [{ 'dd-action-name': 'own', eventName: 'event', testID: 'id' }, 'own'],
  [{ eventName: 'event', testID: 'id' }, 'event'],
  [{ testID: 'id' }, 'id'],
  [{}, 'Go now'],
])('names presses for the monitoring service: %j', async (props, name) => {
  await show(
    <LinkBase {...props}>
      <Text>
        Go <Text>now</Text>
      </Text>
    </LinkBase>,
  );
  // Without `to` the link has the role of a button.
  expect(screen.getByRole('button').props['dd-action-name']).toBe(name);
});

it('logs a press on a button, runs the handler and leaves', async () => {
  await show(
    <ActionButton to="/menu" onPress={note('press')}>
      Order
    </ActionButton>,
  );
  await fireEvent.press(screen.getByText('Order'));
  expect(calls).toEqual([
    ['log', 'Button Click'],
    ['press', 'event'],
  ]);
  expect(getCurrentScreen()).toBe('/menu');
});
