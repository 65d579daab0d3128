/*
 * Types the one support call, whose body carries either `accept` or `reject`.
 */
import { post } from '../endpoint.ts';

export type SupportAccessAnswer = { sessionHash: string; channel?: string } & (
  | { accept: true }
  | { reject: true }
);

export const supportTable = {
  verifyIVR: post('/support/ivr/verify').takes<SupportAccessAnswer>(),
};
