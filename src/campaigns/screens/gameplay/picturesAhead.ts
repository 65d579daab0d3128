import { Image } from 'expo-image';
import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { logFailure } from '@/core/logging/logFailure';
import type { ContentImage } from '@/ui/picture/imageAsset';
import { generateSrcUri } from '@/ui/picture/pictureSizes';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { REWARD_PICTURE_SIDE } from '../../gameplay-kit/rewardParts';
import { findReward } from '../../model/content';
import { useLiftTheLid } from '../../useLiftTheLid';
import { useCupFrames } from './cupFrames';

export const LOSING_PICTURE_WIDTH = 260;

/** Must equal the quality that `Picture` asks for, or the address would differ and the picture load twice. */
const QUALITY = 80;

/** Fetches pictures one after the other, so that those on the screen needn't wait for them. */
function usePicturesAhead(images: readonly (ContentImage | null | undefined)[], width: number) {
  const { buildImageUrl } = useUIContext();
  const size = {
    boundaryDimensions: { width },
    measuredDimensions: { width, height: 0 },
    screenWidth: width,
  };
  // Joined into one string, so that a new array with the same addresses doesn't restart the effect.
  const addresses = images
    .flatMap((image) => (image ? generateSrcUri({ buildImageUrl, image, quality: QUALITY, ...size }) : []))
    .join('\n');
  useEffect(() => {
    if (!addresses) return;
    let isOver = false;
    const fetchAll = async () => {
      for (const address of addresses.split('\n')) {
        if (!isOver) await Image.prefetch(address, 'disk');
      }
    };
    fetchAll().catch(logFailure('The campaign’s pictures could not be fetched ahead', 'warn'));
    return () => {
      isOver = true;
    };
  }, [addresses]);
}

export function usePrefetchedCupFrames(isWanted: boolean) {
  const { frames, width } = useCupFrames();
  usePicturesAhead(isWanted ? frames : [], width);
}

/** Loads the pictures that may appear under the lid, so that they are there when it opens. */
export function usePrefetchedResult(rewardKey: string | null | undefined) {
  const content = useLiftTheLid();
  usePicturesAhead([content?.losingScreenImage?.locale?.app], LOSING_PICTURE_WIDTH);
  usePicturesAhead([content?.dailyDrawEntryScreenPrizeImage?.locale?.app], useWindowDimensions().width);
  usePicturesAhead([findReward(content, rewardKey)?.image?.locale?.app], REWARD_PICTURE_SIDE);
}
