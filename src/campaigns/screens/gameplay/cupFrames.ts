import { Image } from 'expo-image';
import { useEffect, useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { logFailure } from '@/core/logging/logFailure';
import { generateSrcUri } from '@/ui/picture/pictureSizes';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { liftlidAnimationFrames } from '../../gameplay-kit/FrameAnimation';
import { useLiftTheLid } from '../../useLiftTheLid';

export const FRAME_QUALITY = 80;

/** The cup's frames, and the size in which they are shown. */
export function useCupFrames() {
  const window = useWindowDimensions();
  const listed = useLiftTheLid()?.liftlidAnimationFrames;
  // The cup machine starts over when the list is another.
  const frames = useMemo(
    () => (listed && listed.length > 1 ? listed.map(({ locale }) => locale?.app) : liftlidAnimationFrames),
    [listed],
  );
  const width = Math.round(Math.min(window.width * 0.8, window.height * 0.38));
  return { frames, width, height: width * 1.5 };
}

/** Fetches the frames ahead, one after the other, so that the page's own pictures needn't wait for them. */
export function usePrefetchedCupFrames(isWanted: boolean) {
  const { buildImageUrl } = useUIContext();
  const { frames, width, height } = useCupFrames();
  useEffect(() => {
    if (!isWanted) return;
    let isOver = false;
    const size = { boundaryDimensions: { width }, measuredDimensions: { width, height }, screenWidth: width };
    const fetchAll = async () => {
      for (const image of frames) {
        if (isOver) return;
        if (image)
          await Image.prefetch(
            generateSrcUri({ buildImageUrl, image, quality: FRAME_QUALITY, ...size }),
            'disk',
          );
      }
    };
    fetchAll().catch(logFailure('The cup’s frames could not be fetched ahead', 'warn'));
    return () => {
      isOver = true;
    };
  }, [isWanted, frames, width, height, buildImageUrl]);
}
