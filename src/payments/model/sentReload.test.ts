/*
 * Checks how a reload whose answer was lost is followed up: how long the balance is polled, when a
 * last look is taken, and whether a new reload may be sent. The tests leave a record behind
 * through a failed trackReload, move the fake clock, and then call the function under test.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { afterTransit, forgetSentReload, fundOnce, readSettledBalance, trackReload } from './sentReload';

const declined = new CombinedGraphQLErrors({
  errors: [{ message: 'No', extensions: { code: 'PAYMENTS_DECLINED_ERROR' } }],
});

// The record of a sent reload outlasts a failed trackReload, so without this one test would start
// with the reload of another.
beforeEach(() => {
  jest.useFakeTimers();
  forgetSentReload();
});
afterEach(() => jest.useRealTimers());

// Polls are 2000 ms apart, so money that lands at 9000 is seen at 10,000. If none lands, the read
// at 60,000 is the last, since the reload can't arrive any more. A refusal drops the record, which
// makes the first read final.
it.each([
  ['a refusal', declined, 9000, { balance: 100, after: 0 }],
  ['a reload that comes late', new Error('Lost'), 9000, { balance: 600, after: 10_000 }],
  ['a reload that never comes', new Error('Lost'), Infinity, { balance: 100, after: 60_000 }],
])('settles the balance after %s', async (_, failure, arrivesAfter, expected) => {
  const start = Date.now();
  await expect(trackReload(() => Promise.reject(failure), 500)).rejects.toBe(failure);
  const read = async () => (Date.now() - start >= arrivesAfter ? 600 : 100);
  const settled = readSettledBalance(read, 400).then((balance) => ({ balance, after: Date.now() - start }));
  await jest.advanceTimersByTimeAsync(70_000);
  expect(await settled).toEqual(expected);
});

it.each([
  ['asks for a last look at the balance when an unanswered reload can no longer arrive', () => {}, 1],
  ['but not when it has been answered since', forgetSentReload, 0],
])('%s', async (_, meanwhile, looks) => {
  await trackReload(() => Promise.reject(new Error('Lost')), 500).catch(() => {});
  const look = jest.fn();
  // The wait counts from the sending and not from afterTransit: 20,000 + 39,000 ms is a second
  // short of the look.
  jest.advanceTimersByTime(20_000);
  afterTransit(look);
  jest.advanceTimersByTime(39_000);
  expect(look).not.toHaveBeenCalled();
  meanwhile();
  jest.advanceTimersByTime(1000);
  expect(look).toHaveBeenCalledTimes(looks);
});

it('makes no reload hours after the press, when the phone has slept while an earlier one was looked up', async () => {
  await trackReload(() => Promise.reject(new Error('Lost')), 2000).catch(() => {});
  const send = jest.fn();
  // Reading the card takes three hours here. Its 2500 cents stay below 2500 + 2000, so the earlier
  // reload isn't taken for the answer, and it is the age of the press that stops the new one.
  const readCard = async () => {
    jest.setSystemTime(Date.now() + 3 * 3_600_000);
    return { currentBalance: 2500 };
  };
  const funding = fundOnce({ balance: 2500, amount: 2000, readCard, send }).catch((error) => error);
  await jest.advanceTimersByTimeAsync(5000);
  expect(await funding).toBeInstanceOf(Error);
  expect(send).not.toHaveBeenCalled();
});

it.each([
  ['makes a reload, though another went unanswered a week ago', 2800, 4800, 1],
  ['makes none if that one turns out to have arrived', 4500, 4500, 0],
])('%s', async (_, now, after, reloads) => {
  await trackReload(() => Promise.reject(new Error('Lost')), 2000).catch(() => {});
  jest.advanceTimersByTime(7 * 24 * 3_600_000);
  const send = jest.fn(async () => ({ currentBalance: after }));
  const readCard = async () => ({ currentBalance: now });
  // With 2500 before and 2000 sent a week ago, a card at 4500 shows that the money came. At 2800
  // it didn't, so a reload is made.
  const card = await fundOnce({ balance: 2500, amount: 2000, readCard, send });
  expect(card.currentBalance).toBe(after);
  expect(send).toHaveBeenCalledTimes(reloads);
});
