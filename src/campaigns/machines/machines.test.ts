/*
 * Checks the two machines through the hook that runs them, and the frame animation through its own
 * hook. Time is faked, so timeouts of many seconds pass at once and in a known order. The gameplay
 * tests share a helper that starts a game, places its roll and hands back the mocked services.
 */
import { act, renderHook } from '@testing-library/react-native';
import { passTime } from '#tests/passTime';
import { useFrameAnimationController } from '../gameplay-kit/useFrameAnimationController';
import type { TimelineEvent } from '../model/rolls';
import { cupMachine, getVibrationTickFromFrame } from './cupMachine';
import { gameplayMachine } from './gameplayMachine';
import { useMachine } from './useMachine';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const answerWith = (id: string) => ({ data: { revealLoyaltyLiftTheLidTimelineEventRoll: { id } } });

/**
 * Starts a game for the roll 'mine'. The timeline also holds another roll, so a lookup that
 * ignored the reference would show up. With no event given, 'mine' is absent from it.
 */
async function play(event?: Partial<TimelineEvent>) {
  const services = {
    revealRollMutation: jest.fn(),
    claimLoyaltyMutation: jest.fn(),
    onGameComplete: jest.fn(),
  };
  const context = {
    rollReferenceId: 'mine',
    rewardIdsThatRequireSkillsTest: ['win-car'],
    email: 'a@b.example',
  };
  const { result } = await renderHook(() => useMachine(gameplayMachine, { context, services }));
  // The asynchronous act lets promises that are already settled, and the state changes they cause,
  // finish before the next expectation.
  const send = (sent: Parameters<typeof result.current.send>[0]) =>
    act(async () => result.current.send(sent));
  const timeline = [
    { referenceId: 'other', type: 'roll' },
    ...(event ? [{ referenceId: 'mine', ...event }] : []),
  ];
  await send({ type: 'TIME_LINE_LOAD_SUCESS', timeline: timeline as TimelineEvent[] });
  // The state is a function because the hook's result is replaced on each render; a plain value
  // would stay at the first one.
  return { ...services, send, state: () => result.current.current.value };
}

it.each([
  [{ type: 'roll' }, 'roll_ready'],
  [{ type: 'claim' }, 'prize_debrief'],
  [{ type: 'prize' }, 'prize_debrief'],
  [{ type: 'claimed' }, 'prize_complete'],
  [{ type: 'shared' }, 'error'],
  [undefined, 'error'],
])('places the roll %j in %s', async (event, state) => {
  const game = await play(event);
  // A second, empty timeline must change nothing. If it were still handled, the roll would be
  // missing and the game would end in the error state.
  await game.send({ type: 'TIME_LINE_LOAD_SUCESS', timeline: [] });
  expect(game.state()).toBe(state);
  expect(game.onGameComplete).toHaveBeenCalledTimes(state === 'error' ? 1 : 0);
});

it('claims a prize that was revealed earlier with its worth, again after a failure', async () => {
  const game = await play({ type: 'claim', prizeId: 'win-25-kelmcard' });
  // Only the first claim is rejected. Later calls return undefined, which counts as success.
  game.claimLoyaltyMutation.mockRejectedValueOnce(new Error('offline'));
  await game.send({ type: 'NEXT' });
  expect(game.state()).toBe('prize_claim_failed');
  await game.send({ type: 'RETRY' });
  // The retry passes through the skills test even though this prize isn't on the list that
  // requires one.
  expect(game.state()).toBe('skills_test');
  await game.send({ type: 'NEXT' });
  expect(game.state()).toBe('prize_complete');
  expect(game.claimLoyaltyMutation).toHaveBeenLastCalledWith({
    variables: expect.objectContaining({
      referenceId: 'mine',
      email: 'a@b.example',
      isKelmDallowbyGiftCard: true,
      giftCardValueCents: 2500,
    }),
  });
});

it.each([
  ['win-car', 'skills_test'],
  ['win-daily-draw-ballot', 'daily_draw'],
])('goes from %s to %s without claiming', async (prize, state) => {
  const game = await play({ type: 'roll' });
  game.revealRollMutation.mockResolvedValue(answerWith(prize));
  // The second lift must be ignored, hence the single reveal call. The first NEXT opens the
  // debrief and the second leaves it.
  for (const type of ['LIFT_LID', 'LIFT_LID', 'NEXT', 'NEXT'] as const) await game.send({ type });
  expect(game.state()).toBe(state);
  expect(game.revealRollMutation).toHaveBeenCalledTimes(1);
  expect(game.claimLoyaltyMutation).not.toHaveBeenCalled();
});

it('fails a reveal without a prize, gives each try its own time, and takes a late answer', async () => {
  const game = await play({ type: 'roll' });
  game.revealRollMutation.mockResolvedValueOnce({ data: {} });
  await game.send({ type: 'LIFT_LID' });
  expect(game.state()).toBe('prize_load_failed');

  // Had the first try's timer survived, it would go off 5 seconds into the second try, and the
  // check at 19 seconds would fail.
  await passTime(15_000);
  game.revealRollMutation.mockReturnValueOnce(
    new Promise((resolve) => setTimeout(resolve, 25_000, answerWith('win-car'))),
  );
  await game.send({ type: 'RETRY' });
  // Counted from the retry, the checks fall at 19, 21 and 26 seconds, on both sides of the
  // 20-second limit and after the answer at 25.
  for (const [ms, state] of [
    [19_000, 'prize_loading'],
    [2000, 'prize_load_failed'],
    [5000, 'prize_load_successful'],
  ] as const) {
    await passTime(ms);
    expect(game.state()).toBe(state);
  }
});

it('marks for good when the lid has passed six tenths of its frames', async () => {
  const { result } = await renderHook(() => useMachine(cupMachine));
  await act(async () => {
    // With 30 frames the last index is 29 and the threshold 17.4, so frame 17 is below it and 18
    // above.
    result.current.send({ type: 'FRAMES_LOADED', frames: Array(30) });
    // A drag without an origin is ignored, so the cup stays rollable.
    result.current.send({ type: 'DRAG_STARTED' });
  });
  expect(result.current.current.value).toBe('cup_rollable');
  // Each row has the reported frame, then the expected context. A reported 0 is skipped, so the
  // frame stays at 17, and going back to 5 doesn't clear the mark.
  for (const [reported, frame, hasPassedFrameThreshold] of [
    [17, 17, false],
    [0, 17, false],
    [18, 18, true],
    [5, 5, true],
  ] as const) {
    await act(async () => result.current.send({ type: 'FRAME_CHANGED', frame: reported }));
    expect(result.current.context).toMatchObject({ frame, hasPassedFrameThreshold });
  }
  // Frame 15 of 29 lies at 6.2 on the scale of 12 and rounds to 6.
  expect([0, 15, 29].map((frame) => getVibrationTickFromFrame(frame, 29))).toEqual([0, 6, 12]);
});

it('plays the frames once, and drops its next step when stopped', async () => {
  const { result } = await renderHook(() => useFrameAnimationController({ frames: ['a', 'b', 'c'] }));
  await act(async () => result.current.play());
  // One interval at the default rate, which leads to frame 1.
  await passTime(33);
  await act(async () => result.current.stop());
  await passTime(100);
  expect(result.current.currentFrame).toBe(1);
  await act(async () => result.current.play());
  // Passed one by one, since each timer is set only after the render before it. The first step
  // reaches frame 2, the second stops, and the third changes nothing.
  for (const ms of [33, 33, 33]) await passTime(ms);
  expect(result.current).toMatchObject({ currentFrame: 2, isPlaying: false, isStopped: true });
});
