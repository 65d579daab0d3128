/*
 * Follows entries through the logger to where they end up. The middlewares are real and the log
 * service is a mock; records are read from the event bus, where a listener for `LOGGER_ERROR`
 * collects them in `heard`. The first group covers texts, precedence of fields, masking and
 * dropping, and the table shows which level reaches which outlet in which build.
 */
import { addEventListener } from '../events/eventBus';
import { AppEventName } from '../events/eventNames';
import type { LogRecord } from './logEntry';
import { Logger } from './logger';
import { addLoggingContext, loggingContextMiddleware } from './loggingContext';
import { dataDogLogger } from './logServiceSink';
import { errorCategoryMiddleware, uuidScrubberMiddleware } from './middlewares';
import { maskSecretsMiddleware } from './secretMasking';

jest.mock('./logServiceSink', () => ({ dataDogLogger: jest.fn() }));

const ORDER_ID = '6f1c1a52-8a0e-4a3b-9f6e-0123456789ab';
/**
 * The same order as in the app's logger, without the step that adds the device id.
 */
const middlewares = [
  errorCategoryMiddleware,
  uuidScrubberMiddleware,
  loggingContextMiddleware,
  maskSecretsMiddleware,
];

let heard: LogRecord[];
let stopListening: () => void;
beforeEach(() => {
  heard = [];
  stopListening = addEventListener<LogRecord>(AppEventName.LOGGER_ERROR, (record) => heard.push(record));
  jest.mocked(dataDogLogger).mockClear();
});
// Without this, listeners of earlier tests would stay on the bus and push every record into
// `heard` again.
afterEach(() => stopListening());

describe('a log record', () => {
  const logger = Logger({ brand: 'vq', userId: undefined }, {}, { middlewares, currentEnv: 'prod' });

  it('takes its text from errors, server errors, records and plain texts', () => {
    logger.error(new Error('no connection'));
    logger.error({ errors: [{ message: 'refused' }] });
    logger.error({ message: 'told', error: new Error('hidden') });
    logger.error('plain');
    // The third entry has both a message and an error, and its own message wins.
    expect(heard.map(({ message }) => message)).toEqual(['no connection', 'refused', 'told', 'plain']);
  });

  it("keeps the logger's own fields and the global context over the caller's", () => {
    // The context is kept in its module for the rest of the run, so later records carry these
    // fields too. The second call shows that new fields join the old ones instead of replacing
    // them.
    addLoggingContext({ storeId: '101' });
    addLoggingContext({ region: 'CA' });
    logger.error({ message: 'x', brand: 'other', storeId: 'mine', detail: 1 });
    expect(heard[0]).toMatchObject({ brand: 'vq', storeId: '101', region: 'CA', detail: 1, level: 50 });
    expect(heard[0]).not.toHaveProperty('userId');
  });

  it('hides ids and secrets wherever they stand', () => {
    logger.error({
      message: `Order ${ORDER_ID} and ${ORDER_ID} failed`,
      headers: { authorization: 'Bearer abc.def' },
      body: ['card 4111 1111 1111 1111', { cardNumber: '4111', tokenId: 'offer-1' }],
      unhandledPath: '/accept-gift?token=abc123&from=Zoe',
      error: Object.assign(new TypeError('rejected eyJhbGciOi.eyJzdWIi.c2ln'), { body: { idToken: 'abc' } }),
    });
    // The bare '4111' is masked for the name of its field, as four digits are too few for the card
    // number pattern. In the path only the value of `token` goes, up to the next `&`.
    expect(heard[0]).toMatchObject({
      message: 'Order %uuid% and %uuid% failed',
      headers: { authorization: '%masked%' },
      body: ['card %masked%', { cardNumber: '%masked%', tokenId: 'offer-1' }],
      unhandledPath: '/accept-gift?token=%masked%&from=Zoe',
      error: { body: { idToken: '%masked%' } },
    });
    expect(String(heard[0]?.error)).toBe('TypeError: rejected %masked%');
  });

  it('leaves times alone, and fields that only sound like secrets', () => {
    // 1766745600000 has 13 digits, enough for a card number, but is left alone because it starts
    // with 1. 4222222222222 below is just as long and gets masked.
    const harmless = { message: 'late at 1766745600000', timeSpan: 'a day', japan: 'far' };
    logger.error({ ...harmless, pan: '1', maskedPan: '2', short: '4222222222222' });
    expect(heard[0]).toMatchObject({
      ...harmless,
      pan: '%masked%',
      maskedPan: '%masked%',
      short: '%masked%',
    });
  });

  it('can be sent whatever it holds, and keeps an error that has no secrets', () => {
    const error = new Error('plain');
    const order: Record<string, unknown> = { at: new Date(0) };
    // `order` now contains itself. Masking writes '…' where an ancestor turns up again, and
    // without that `JSON.stringify` would throw.
    order.cart = { order };
    logger.error({ error, order });
    // `toBe` asks for the same object: masking copies a value only if something inside it changed.
    expect(heard[0]?.error).toBe(error);
    expect(JSON.stringify(heard[0]?.order)).toBe('{"at":"1970-01-01T00:00:00.000Z","cart":{"order":"…"}}');
  });

  it('is dropped when nobody needs to hear of it', () => {
    logger.error(Object.assign(new Error('left the screen'), { name: 'AbortError' }));
    expect(heard).toEqual([]);
    expect(dataDogLogger).not.toHaveBeenCalled();
  });
});

// The columns are the build, the level, the calls to the service and the lines on the console.
// `info` is the lowest level that is sent, only dev builds print, and a test build does neither.
it.each([
  ['prod', 'debug', 0, 0],
  ['prod', 'info', 1, 0],
  ['prod', 'fatal', 1, 0],
  ['test', 'error', 0, 0],
  ['dev', 'debug', 0, 1],
  ['dev', 'fatal', 1, 1],
] as const)(
  'in a %s build, %s reaches the service %i times and the console %i times',
  (stage, level, service, printed) => {
    // These two spies are enough for the levels in the table, because `fatal` is printed with
    // `console.error`.
    const prints = (['debug', 'error'] as const).map((name) =>
      jest.spyOn(console, name).mockImplementation(),
    );
    Logger({}, {}, { currentEnv: stage })[level]('text');
    expect(dataDogLogger).toHaveBeenCalledTimes(service);
    expect(prints.flatMap((print) => print.mock.calls)).toHaveLength(printed);
    for (const print of prints) print.mockRestore();
  },
);
