/*
 * Covers the way from a failure while drawing to its log record and back to a working screen, from
 * single stack lines up to the boundary and the page for a missing route. The cases that throw
 * silence console.error, where React prints caught errors, and restore the spies at their end.
 */
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderInNavigator } from '#tests/renderInNavigator';
import { renderWithProviders } from '#tests/renderWithProviders';
import { emitEvent } from '@/core/events/eventBus';
import { EventName } from '@/core/events/eventNames';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { ErrorBoundary } from './ErrorBoundary';
import { Fallback } from './Fallback';
import { parseErrorStack } from './parseErrorStack';
import { parseStackLine } from './stackFrame';

const unknown = { at: 'unknown', source: 'unknown', lineNumber: -1, columnNumber: -1 };

// The pattern is greedy, so a name may hold brackets itself: the second line splits at its last
// opening bracket. Line and column are taken from the end, which leaves the port 8081 in the
// source. 'file:12' has only two pieces and stays whole.
it.each([
  ['    at render (screen:12:34)', { at: 'render', source: 'screen', lineNumber: 12, columnNumber: 34 }],
  [
    '    at f (g) (http://x:8081/a.js:1:2)',
    { at: 'f (g)', source: 'http://x:8081/a.js', lineNumber: 1, columnNumber: 2 },
  ],
  ['    at f (file:12)', { at: 'f', source: 'file:12', lineNumber: -1, columnNumber: -1 }],
  ['    at f (native)', { at: 'f', source: 'native', lineNumber: -1, columnNumber: -1 }],
  ['    at screen:12:34', unknown],
  ['... skipping 12 frames', unknown],
])('reads the stack line %s', (line, frame) => {
  expect(parseStackLine(line)).toEqual(frame);
});

it('parses stacks of the phone engine alone', () => {
  const error = Object.assign(new TypeError('x'), { stack: 'TypeError: x\n    at f (a:1:2)' });
  expect(parseErrorStack(error)).toBeUndefined();
  // The same error gets the mark added, so the mark alone explains the different result. The
  // stack's first line repeats name and message and must not become a frame.
  expect(parseErrorStack(Object.assign(error, { jsEngine: 'hermes' }))).toEqual({
    errorName: 'TypeError',
    errorMessage: 'x',
    stackFrames: [{ at: 'f', source: 'a', lineNumber: 1, columnNumber: 2 }],
  });
});

function Broken({ thrown }: { thrown: unknown }): never {
  throw thrown;
}

// The RangeError's message is expected with its prefix, since describeThrown marks the error
// before copying the message. A thrown string has neither name nor message, so its record carries
// a substitute error.
it.each([
  [
    new RangeError('x'),
    { thrownType: 'RangeError', errorName: 'RangeError', errorMessage: 'Error Boundary: x' },
  ],
  ['plain', { thrownType: 'string', error: new Error('Error Boundary: Non-error thrown!') }],
])('keeps the failure %s to the screen and reports it once', async (thrown, record) => {
  jest.spyOn(console, 'error').mockImplementation();
  const report = jest.spyOn(defaultLogger, 'error').mockImplementation();
  await renderWithProviders(
    <>
      <ErrorBoundary>
        <Broken thrown={thrown} />
      </ErrorBoundary>
      <Text>neighbour</Text>
    </>,
  );
  expect(screen.getByTestId('screen-error')).toBeTruthy();
  expect(screen.getByText('neighbour')).toBeTruthy();
  // Comparing the whole list of calls makes a second report fail just as a missing one does.
  expect(report.mock.calls).toEqual([[expect.objectContaining({ rawValue: thrown, ...record })]]);
  jest.restoreAllMocks();
});

/**
 * A plain variable and not state: changing it redraws nothing, so the recovered screen can only
 * come from the press on a tab.
 */
let hasRecovered = false;
const Home = () => (hasRecovered ? <Text>home</Text> : <Broken thrown="late answer" />);

it('draws a failed screen anew when a tab is pressed', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(defaultLogger, 'error').mockImplementation();
  await renderWithProviders(
    <ErrorBoundary>
      <Home />
    </ErrorBoundary>,
  );
  expect(screen.getByTestId('screen-error')).toBeOnTheScreen();
  hasRecovered = true;
  await act(async () => emitEvent(EventName.BOTTOM_TAB_PRESSED, { route: '/' }));
  expect(screen.getByText('home')).toBeOnTheScreen();
  jest.restoreAllMocks();
});

it('names the route that has no screen yet', async () => {
  await renderInNavigator(<Fallback route={{ params: { name: '/later' } }} />, []);
  expect(screen.getByText("This route hasn't been set up: /later")).toBeOnTheScreen();
});
