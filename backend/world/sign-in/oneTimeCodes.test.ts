/*
 * Tries one-time codes by reading them from the newest message in the outbox and by moving the
 * world's clock instead of waiting. Clock, outbox and codes are shared; only the clock is reset
 * after each test, so every test issues a session of its own.
 */
import { afterEach, it } from 'node:test';
import { expect } from 'expect';
import { Outbox } from '../outbox.ts';
import { WorldClock } from '../time/clock.ts';
import { OneTimeCodes } from './oneTimeCodes.ts';

const clock = new WorldClock();
const outbox = new Outbox(clock);
const codes = new OneTimeCodes(clock, outbox);
const sent = () => outbox.messages[0].code ?? '';
/**
 * Gives another guess when the sent code happens to be the usual wrong one.
 */
const wrong = (code: string) => (code === '000000' ? '000001' : '000000');

afterEach(() => clock.reset());

it('takes the sent code, once', () => {
  const session = codes.issue({ phoneNumber: '+14165550100' });
  expect(outbox.messages[0]).toMatchObject({ kind: 'text', to: '+14165550100' });
  expect(codes.check(session, wrong(sent()))).toBe('wrong');
  expect(codes.check(session, sent())).toBe('right');
  expect(codes.check(session, sent())).toBe('unknownSession');
});

it('refuses a code that is too old, and takes the one sent after it', () => {
  const session = codes.issue({ email: 'robin@example.com' });
  // A code is refused from the very moment it expires, so exactly ten minutes are enough.
  clock.advance(10 * 60 * 1000);
  expect(codes.check(session, sent())).toBe('expired');
  codes.issue({ email: 'robin@example.com' }, session);
  expect(codes.check(session, sent())).toBe('right');
});

it('refuses even the right code after too many guesses', () => {
  const session = codes.issue({ email: 'robin@example.com' });
  // Five guesses use up the attempts, and the sixth is refused before its code is compared.
  for (let guess = 0; guess < 5; guess += 1) codes.check(session, wrong(sent()));
  expect(codes.check(session, sent())).toBe('tooManyAttempts');
});
