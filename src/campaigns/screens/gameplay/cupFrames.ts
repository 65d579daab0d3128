import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { liftlidAnimationFrames } from '../../gameplay-kit/FrameAnimation';
import { useLiftTheLid } from '../../useLiftTheLid';

/** The cup's frames, and the size in which they are shown. */
export function useCupFrames() {
  const window = useWindowDimensions();
  const listed = useLiftTheLid()?.liftlidAnimationFrames;
  // The cup machine starts over whenever the list changes its identity.
  const frames = useMemo(
    () => (listed && listed.length > 1 ? listed.map(({ locale }) => locale?.app) : liftlidAnimationFrames),
    [listed],
  );
  const width = Math.round(Math.min(window.width * 0.8, window.height * 0.38));
  return { frames, width, height: width * 1.5 };
}
