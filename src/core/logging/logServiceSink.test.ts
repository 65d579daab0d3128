import { dataDogLogger, UNKNOWN_ERROR_MESSAGE } from './logServiceSink';

const mockSend = jest.fn();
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
