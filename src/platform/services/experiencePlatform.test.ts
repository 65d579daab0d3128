/*
 * Starts a session without and then with an address, and expects a single request, which carries
 * the second link.
 */
import { startValidationSession } from './experiencePlatform';
import { requestJson } from './http';

// Keeps the rest of the module real, such as its error class.
jest.mock('./http', () => ({ ...jest.requireActual('./http'), requestJson: jest.fn() }));

test('a validation session starts only where the platform has an address', async () => {
  await startValidationSession(undefined, 'kelm://first');
  await startValidationSession('https://platform.example', 'kelm://second');
  expect(jest.mocked(requestJson).mock.calls).toEqual([
    ['https://platform.example/validation-sessions', { body: { link: 'kelm://second' } }],
  ]);
});
