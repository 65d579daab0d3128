/*
 * Checks that `useSheetProgress` reports a payment's outcome exactly once, however its sheet ends.
 * A `Payment` button starts work that hangs on `mockBank`, so each test decides when the bank
 * answers and whether the sheet closes before or after that. Signing out is the one case in which
 * nobody is told.
 */
import { act } from '@testing-library/react-native';
import { Pressable, Text } from 'react-native';
import { passTime } from '#tests/passTime';
import { runSignOutTasks } from '@/core/storage/signOutTasks';
import { runWipeTasks } from '../../session/wipe';
import { press, waitForOutcome } from '../../testing/p2pSteps';
import { renderInFs } from '../../testing/renderInFs';
import { useSheetProgress } from './useSheetProgress';

let mockBank: PromiseWithResolvers<void>;
const mockOnSuccess = jest.fn();
const mockOnFailure = jest.fn();

function Payment() {
  const showProgress = useSheetProgress();
  const send = () =>
    showProgress({ work: () => mockBank.promise, onSuccess: mockOnSuccess, onFailure: mockOnFailure });
  return (
    <Pressable role="button" onPress={send}>
      <Text>Send</Text>
    </Pressable>
  );
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // A new promise for each test, since a settled one can't be settled again.
  mockBank = Promise.withResolvers();
});
afterEach(() => jest.useRealTimers());

const refusal = new Error('Refused');

// Both ways of closing run the same two tests: unmounting the app, and running the wipe tasks
// while it stays mounted.
describe.each([
  ['a link closes the mini-app', ({ unmount }: { unmount: () => Promise<void> }) => unmount()],
  ['the mini-app locks itself', () => act(runWipeTasks)],
])('when %s', (_, close) => {
  it('tells once that a payment under way was refused', async () => {
    const app = await renderInFs(<Payment />);
    await press('Send');
    await close(app);
    // Nothing may be told yet, because the bank hasn't answered when the sheet goes.
    expect(mockOnFailure).not.toHaveBeenCalled();
    await act(async () => mockBank.reject(refusal));
    await waitForOutcome();
    expect(mockOnFailure.mock.calls).toEqual([[refusal]]);
  });

  it('tells at once what the sheet was about to show', async () => {
    const app = await renderInFs(<Payment />);
    await press('Send');
    await act(async () => mockBank.resolve());
    await passTime(1400);
    // The payment has succeeded, but the spinner hasn't finished its animation, so the closing
    // below must trigger the callback.
    expect(mockOnSuccess).not.toHaveBeenCalled();
    await close(app);
    expect(mockOnSuccess).toHaveBeenCalledTimes(1);
  });
});

it('tells once what the sheet has shown', async () => {
  await renderInFs(<Payment />);
  await press('Send');
  await act(async () => mockBank.reject(refusal));
  await waitForOutcome();
  expect(mockOnFailure).toHaveBeenCalledTimes(1);
});

it('tells nobody once the guest has signed out', async () => {
  const { unmount } = await renderInFs(<Payment />);
  await press('Send');
  await unmount();
  // The sign-out tasks must run before the bank answers, since they mark the job as settled.
  await runSignOutTasks();
  await act(async () => mockBank.resolve());
  expect(mockOnSuccess).not.toHaveBeenCalled();
});
