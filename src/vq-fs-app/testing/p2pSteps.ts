import { fireEvent, screen } from '@testing-library/react-native';
import { passTime } from '#tests/passTime';

// For tests with fake timers.

/** The last of its name, since the sheet lies over the screen. */
export async function press(name: string | RegExp, role: 'button' | 'radio' | 'checkbox' | 'tab' = 'button') {
  await fireEvent.press(screen.getAllByRole(role, { name }).at(-1)!);
  await passTime(0);
}

/** Waits for what comes next: a sheet opens a moment after the press. */
export async function moveOn(label: string) {
  await press(label);
  await passTime(400);
}

/** The spinner's loop, its tick or cross, and the toast that follows. */
export async function waitForOutcome() {
  for (const ms of [1400, 1000, 500]) await passTime(ms);
}
