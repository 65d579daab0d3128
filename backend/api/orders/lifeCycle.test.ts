/*
 * Checks the timing of the planned steps: how long an order takes to its last step, and that the
 * first step ignores a late start.
 */
import { it } from 'node:test';
import { expect } from 'expect';
import type { ServiceMode } from '../../../src/api/main/generated/schema.ts';
import { stepsAfterCommit } from './lifeCycle.ts';

/**
 * A delivery counts its 16 minutes from the kitchen's start, so 1800 seconds make 30 + 16 = 46.
 */
const ends: [ServiceMode, fireOrderIn: number, minutes: number, end: object][] = [
  ['DELIVERY', 0, 16, { deliveryStatus: 'ORDER_DROPPED_OFF' }],
  ['DELIVERY', 1800, 46, { deliveryStatus: 'ORDER_DROPPED_OFF' }],
  ['CATERING_PICKUP', 0, 5, { status: 'CATERING_SUCCESSFUL' }],
];
for (const [serviceMode, fireOrderIn, minutes, end] of ends) {
  it(`ends a ${serviceMode} order that starts after ${fireOrderIn} seconds in ${minutes} minutes`, () => {
    expect(stepsAfterCommit(serviceMode, fireOrderIn).at(-1)).toEqual({ after: minutes * 60, ...end });
  });
}

it('tells the guest at once that the store has the order, however late it starts', () => {
  expect(stepsAfterCommit('DELIVERY', 3600)[0]).toMatchObject({ after: 2, status: 'INSERT_SUCCESSFUL' });
});
