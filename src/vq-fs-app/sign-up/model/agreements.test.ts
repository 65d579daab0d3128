/*
 * Checks the order in which agreements open up, from the initial state through accepting to taking
 * one back.
 */
import { areAllAccepted, getInitialStatus, ListDataStatus, setAccepted } from './agreements';

const { finished, active, disabled } = ListDataStatus;

it('offers the agreements in turn, and returns to one that is taken back', () => {
  expect(getInitialStatus(3)).toEqual([active, disabled, disabled]);
  expect(setAccepted([active, disabled, disabled], 0, true)).toEqual([finished, active, disabled]);

  // Reopening the first leaves the second finished, but the third must wait again, as just one
  // agreement may be active.
  const takenBack = setAccepted([finished, finished, active], 0, false);
  expect(takenBack).toEqual([active, finished, disabled]);
  expect(areAllAccepted(takenBack)).toBe(false);
  expect(setAccepted(takenBack, 0, true)).toEqual([finished, finished, active]);
});
