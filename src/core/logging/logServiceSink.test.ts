/*
 * Checks what `dataDogLogger` sends, with a collector that passes each line to `mockSend`. The
 * table covers how a line gets its level and text, and the last test how an error in the context
 * keeps its details.
 */
import { dataDogLogger, UNKNOWN_ERROR_MESSAGE } from './logServiceSink';
import { maskSecrets } from './secretMasking';

const mockSend = jest.fn();
// Jest lifts this call above the imports, so `mockSend` is looked up only when a line is sent, by
// which time it has its value.
jest.mock('@/platform/services/collector', () => ({
  createCollector: () => ({ send: (line: object) => mockSend(line) }),
}));

it.each([
  ['a text', { message: 'told', status: 20 }, 'debug', 'told'],
  ['an error', { message: new Error('broken'), status: 60 }, 'error', 'broken'],
  [
    'server errors by their codes',
    { message: { LOYALTY_ERROR_0: {} }, context: { message: 'Error: Adding Card' }, status: 50 },
    'error',
    'Error: Adding Card',
  ],
  ['nothing to say', { message: '', context: { message: '' }, status: 40 }, 'warn', UNKNOWN_ERROR_MESSAGE],
  ['a level of its own', { message: 'told', status: 35 }, 'warn', 'Log level 35 not supported'],
])('sends %s', (_, line, level, message) => {
  dataDogLogger(line);
  expect(mockSend).toHaveBeenLastCalledWith(expect.objectContaining({ level, message }));
});

it('sends name, stack and cause of an error, without their secrets', () => {
  const error = new TypeError('refused Bearer abc', { cause: new RangeError('card 4111111111111111') });
  dataDogLogger({ context: maskSecrets({ error }) as Record<string, unknown>, status: 50 });
  // Going through JSON matters here: an error that was not spelled out as plain fields would
  // arrive as `{}`.
  const sent = JSON.stringify(mockSend.mock.lastCall[0]);
  expect(JSON.parse(sent).error).toMatchObject({
    name: 'TypeError',
    message: 'refused %masked%',
    stack: expect.stringContaining('logServiceSink.test'),
    cause: { name: 'RangeError' },
  });
  expect(sent).not.toMatch(/Bearer abc|4111/);
});
