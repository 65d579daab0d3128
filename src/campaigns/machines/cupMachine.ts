import { clamp } from '@/core/utils/general';
import { createMachine, type EventOf, type MachineState, target } from './createMachine';

interface Cup {
  value: 'cup_loading' | 'cup_rollable' | 'cup_rolling';
  context: {
    lastFrameIndex: number;
    frameThreshold: number;
    dragOrigin?: { y: number };
    frame: number;
    /** True once the lid was high enough, and then for the rest of the roll. */
    hasPassedFrameThreshold: boolean;
  };
  services: object;
  event:
    | { type: 'FRAMES_LOADED'; frames?: readonly unknown[] }
    | { type: 'DRAG_STARTED'; dragOrigin?: { y: number } }
    | { type: 'FRAME_CHANGED'; frame?: number }
    | { type: 'DRAG_ENDED' };
}

type State = MachineState<Cup>;

function takeFrames(state: State, { frames }: EventOf<Cup, 'FRAMES_LOADED'>): State {
  if (!frames) return state;
  const lastFrameIndex = frames.length - 1;
  const context = { ...state.context, lastFrameIndex, frameThreshold: lastFrameIndex * 0.6 };
  return { ...state, value: 'cup_rollable', context };
}

const startDrag = (state: State, { dragOrigin }: EventOf<Cup, 'DRAG_STARTED'>): State =>
  dragOrigin ? { ...state, value: 'cup_rolling', context: { ...state.context, dragOrigin } } : state;

function changeFrame(state: State, { frame }: EventOf<Cup, 'FRAME_CHANGED'>): State {
  const { context } = state;
  if (!frame || frame === context.frame) return state;
  const hasPassedFrameThreshold = context.hasPassedFrameThreshold || frame > context.frameThreshold;
  return { ...state, context: { ...context, frame, hasPassedFrameThreshold } };
}

const FRAMES_LOADED = { action: takeFrames };
const FRAME_CHANGED = { action: changeFrame };

/** Follows the drag on the cup, and marks when the lid is too far up to fall back. */
export const cupMachine = createMachine<Cup>({
  context: { lastFrameIndex: 0, frameThreshold: 0, frame: 0, hasPassedFrameThreshold: false },
  services: {},
})({
  initial: 'cup_loading',
  states: {
    cup_loading: { on: { FRAMES_LOADED } },
    cup_rollable: { on: { FRAMES_LOADED, FRAME_CHANGED, DRAG_STARTED: { action: startDrag } } },
    cup_rolling: { on: { FRAME_CHANGED, DRAG_ENDED: { action: target('cup_rollable') } } },
  },
});

type Range = readonly [from: number, to: number];

/** Maps a value of the source range to the nearest whole number at the same position of the target range. */
export const interpolateToDiscreteRange =
  ([lowest, highest]: Range, [from, to]: Range) =>
  (value: number) => {
    const share = to > from ? clamp((value - from) / (to - from), 0, 1) : 0;
    return Math.round(lowest + share * (highest - lowest));
  };

export const getVibrationTickFromFrame = (frame: number, lastFrameIndex: number) =>
  interpolateToDiscreteRange([0, 12], [0, lastFrameIndex])(frame);
