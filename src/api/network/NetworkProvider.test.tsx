/*
 * Tests NetworkProvider through its context, with the session, the connection state and fetch
 * replaced by mocks. setUp mounts the provider and returns an ask helper that sends one request
 * and hands back either the value or the error. The tests then look at three things: what was
 * sent, which flags the context shows, and who was told of a failure. Connection changes are
 * played by calling the listeners that the provider registered while mounting.
 */
import { act, renderHook } from '@testing-library/react-native';
import { parse } from 'graphql';
import type { PropsWithChildren } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { ErrorContext } from '@/core/errors/errorContext';
import { IntlContext, type LocaleContextValue } from '@/core/locale/intlContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { doubtSession, getCurrentSession } from '@/core/session/session';
import noop from '@/core/utils/noop';
import { type Connection, getConnection, onConnectionChange } from '@/platform/device/networkState';
import { QUERY_TYPE } from '../apiCodes';
import { NetworkProvider } from './NetworkProvider';
import { type PlainRequest, useNetworkContext } from './networkContext';

// Jest lifts these calls above the imports, so the provider already receives the mocks when it is
// loaded.
jest.mock('@/core/session/session', () => ({ doubtSession: jest.fn(), getCurrentSession: jest.fn() }));
jest.mock('@/platform/device/networkState', () => ({
  getConnection: jest.fn(),
  onConnectionChange: jest.fn(),
}));

const fetchMock = jest.spyOn(globalThis, 'fetch');
const logError = jest.spyOn(defaultLogger, 'error').mockImplementation(noop);
const handleError = jest.fn();
const wifi: Connection = { connected: true, connectionType: 'wifi' };
const offline: Connection = { connected: false, connectionType: 'none' };

/**
 * A Response body can be read only once. Tests therefore pass a function that calls this for each
 * fetch, not one shared Response.
 */
const answer = (body: object, status = 200) =>
  Promise.resolve(new Response(JSON.stringify(body), { status }));
/**
 * Holds the listener the provider registers on mount, so it is unset until setUp has run.
 */
let change: (connection: Connection) => void;

beforeEach(() => {
  // Clears recorded calls but keeps implementations: logError stays silent, and a fetch answer
  // from an earlier test remains until it is replaced.
  jest.clearAllMocks();
  jest.mocked(getCurrentSession).mockResolvedValue({ idToken: 'token', accessToken: '', username: '' });
  jest.mocked(getConnection).mockResolvedValue(wifi);
  jest.mocked(onConnectionChange).mockImplementation((listener) => {
    change = listener;
    return noop;
  });
});

/**
 * Uses a Canadian French locale, which is where the 'fr' in the expected content query comes from.
 */
async function setUp() {
  const { result } = await renderHook(useNetworkContext, {
    wrapper: ({ children }: PropsWithChildren) => (
      <IntlContext value={{ language: 'fr', region: 'CA' } as LocaleContextValue}>
        <ErrorContext value={{ handleError, setCurrentOrderId: noop, setSanityDataRef: noop }}>
          <NetworkProvider>{children}</NetworkProvider>
        </ErrorContext>
      </IntlContext>
    ),
  });
  // Fields in request override the defaults, because they are spread last. A rejection is caught
  // and returned as the outcome, so a test compares errors like ordinary values.
  const ask = async (request: Partial<PlainRequest<{ order: string }, string>>) => {
    let outcome: unknown;
    // The provider updates state while a request runs; act lets those updates finish before
    // result.current is read.
    await act(async () => {
      outcome = await result.current
        .query({
          queryType: QUERY_TYPE.LambdaGraphqlQuery,
          query: parse('query Q($id: ID) @authRequired { order(id: $id) { locale: _LANG_ } }'),
          read: ({ order }: { order: string }) => order,
          ...request,
        })
        .catch((error) => error);
    });
    return outcome;
  };
  return { result, ask };
}

it.each([
  ['the main API', QUERY_TYPE.LambdaGraphqlQuery, 'Bearer token', { id: '1' }, '_LANG_'],
  ['the content system', QUERY_TYPE.SanityGraphqlQuery, null, '{"id":"1"}', 'fr'],
])('asks %s in its own way', async (_name, queryType, authorization, variables, member) => {
  // The main API gets a bearer token, variables as an object and the _LANG_ placeholder untouched.
  // The content system gets no token, variables as a JSON string and _LANG_ replaced by the
  // language. That string is compared exactly, so it also shows that the undeclared variable is
  // dropped.
  fetchMock.mockImplementation(() => answer({ data: { order: 'ready' } }));
  const { ask } = await setUp();
  expect(await ask({ queryType, variables: { id: '1', undeclared: 2 } })).toBe('ready');
  const [, options] = fetchMock.mock.calls[0] ?? [];
  // Headers ignores upper and lower case in names and gives null for a missing one, which the
  // second row expects.
  expect(new Headers(options?.headers).get('authorization')).toBe(authorization);
  const message = JSON.parse(String(options?.body));
  expect(message).toMatchObject({ operationName: 'Q', variables });
  expect(message.query).toContain(`locale: ${member}`);
  expect(message.query).not.toContain('@authRequired');
});

it('refuses an unknown kind of request, and nothing else happens', async () => {
  const { ask } = await setUp();
  expect(await ask({ queryType: 9 })).toEqual(new Error('Unknown Query Type'));
  expect(fetchMock).not.toHaveBeenCalled();
  expect(handleError).not.toHaveBeenCalled();
});

it('tries again as often as it may, then reports the lost connection', async () => {
  fetchMock.mockRejectedValue(new TypeError('offline'));
  const { ask, result } = await setUp();
  expect(await ask({ maxRetries: 1 })).toHaveProperty('connectionError', true);
  // One first attempt plus one retry makes two calls.
  expect(fetchMock).toHaveBeenCalledTimes(2);
  expect(result.current.hasNetworkError).toBe(true);
  expect(logError).toHaveBeenCalledWith(expect.objectContaining({ message: 'Network connection error' }));
  expect(handleError).not.toHaveBeenCalled();
});

it('notices that the servers refuse the token', async () => {
  fetchMock.mockImplementation(() => answer({ errors: [{ message: 'JWT is invalid or expired' }] }, 401));
  const { ask, result } = await setUp();
  const failure = await ask({ maxRetries: 3 });
  // Three retries were allowed, yet an answer that refuses the token is not tried again.
  expect(fetchMock).toHaveBeenCalledTimes(1);
  expect(result.current.hasNotAuthenticatedError).toBe(true);
  expect(handleError).toHaveBeenCalledWith(failure);
  expect(doubtSession).toHaveBeenCalledTimes(1);

  // The session is also checked when the caller replaces the error, and when `read` rejects the answer.
  const fail = () => {
    throw new Error('own');
  };
  // fetch still answers 401 here; only the error the caller sees is replaced.
  await ask({ catch: fail });
  fetchMock.mockImplementation(() => answer({ errors: [{ extensions: { code: 'UNAUTHENTICATED' } }] }));
  await ask({ read: fail });
  // One call from each of the three requests. The last had status 200, so the UNAUTHENTICATED code
  // in the body is enough by itself.
  expect(doubtSession).toHaveBeenCalledTimes(3);
});

it("hands the failure that the caller's own reading throws to the caller's own handler", async () => {
  fetchMock.mockImplementation(() => answer({ data: null, errors: [{ message: 'No' }] }));
  const { ask } = await setUp();
  const own = new Error('own');
  const fail = () => {
    throw own;
  };
  // toBe compares identity, so a wrapped or copied error would fail.
  expect(await ask({ read: fail, catch: fail })).toBe(own);
});

it('follows the connection', async () => {
  const { result } = await setUp();
  expect(result.current.connection).toEqual(wifi);
  await act(async () => change(offline));
  // No request was made: losing the connection sets the flag, and regaining it clears the flag
  // again.
  expect(result.current.hasNetworkError).toBe(true);
  await act(async () => change(wifi));
  expect(result.current).toMatchObject({ connection: wifi, hasNetworkError: false });
});

it('looks at the connection again when the app is back, and not while it is in the background', async () => {
  const become = (state: AppStateStatus) =>
    act(async () => {
      // Sets the current state as well as calling the listeners, so both ways of learning the
      // state agree.
      AppState.currentState = state;
      for (const [, listener] of listen.mock.calls) listener(state);
    });
  // Must come before setUp, since the provider's listeners are found in the calls recorded while
  // it mounts.
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { result } = await setUp();
  jest.mocked(getConnection).mockResolvedValue(offline);
  await become('background');
  // Reporting a network error in the background does not trigger a new look, so the old wifi value
  // stays although the phone is now offline.
  await act(async () => result.current.setHasNetworkError(true));
  expect(result.current.connection).toEqual(wifi);
  await become('active');
  expect(result.current.connection).toEqual(offline);
});

it('counts as offline when the phone cannot say', async () => {
  // A failed lookup gives the same value as a real loss of connection, not an empty or unknown
  // one.
  jest.mocked(getConnection).mockRejectedValue(new Error('no service'));
  const { result } = await setUp();
  expect(result.current.connection).toEqual(offline);
});
