/*
 * Plays a list of frames with one timeout per frame: each step changes the state, and the effect
 * then sets the next timeout or, once stopped, none.
 */
import { useEffect, useState } from 'react';

interface Film<Frame> {
  frames: readonly Frame[];
  /** Frames a second. */
  frameRate?: number;
}

/** Steps through the frames once, and holds the last. */
export function useFrameAnimationController<Frame>({ frames, frameRate = 30 }: Film<Frame>) {
  const [currentFrame, setCurrentFrame] = useState(0);
  const [phase, setPhase] = useState<'unstarted' | 'playing' | 'stopped'>('unstarted');
  // Created once, so the functions keep their identity between renders. Resetting leaves the phase
  // alone: a replay needs both reset and play.
  const [controls] = useState(() => ({
    play: () => setPhase('playing'),
    stop: () => setPhase('stopped'),
    reset: () => setCurrentFrame(0),
  }));
  const isPlaying = phase === 'playing';
  const lastFrame = frames.length - 1;
  // Rounded down to whole milliseconds: 30 frames a second gives 33.
  const interval = Math.floor(1000 / frameRate);

  useEffect(() => {
    if (!isPlaying) return;
    // The last frame also lasts a full interval before the phase becomes stopped. An empty list
    // stops after one interval.
    const step = () => (currentFrame < lastFrame ? setCurrentFrame(currentFrame + 1) : setPhase('stopped'));
    const timer = setTimeout(step, interval);
    return () => clearTimeout(timer);
  }, [isPlaying, currentFrame, lastFrame, interval]);

  return { ...controls, currentFrame, isPlaying, isStopped: phase === 'stopped', frames };
}
