import { type ComponentProps, memo } from 'react';
import type { ContentImage } from '@/ui/picture/imageAsset';
import Picture, { type PictureProps } from '@/ui/picture/Picture';
import { Box } from '@/universal-components';

/** The cup's frames, for a campaign document that lists none. */
export const liftlidAnimationFrames: readonly ContentImage[] = Array.from({ length: 30 }, (_, frame) => ({
  asset: { _id: `image-cupFrame${frame}-600x900-png` },
}));

// Memoised, so that a step redraws two pictures and not all.
const InvisiblePicture = memo(({ invisible, ...props }: PictureProps & { invisible: boolean }) => (
  <Picture position="absolute" left={0} right={0} height="full" opacity={invisible ? 0 : 1} {...props} />
));

export interface FrameAnimationProps extends ComponentProps<typeof Box> {
  frames: readonly (ContentImage | null | undefined)[];
  currentFrame: number;
  pictureProps?: PictureProps;
}

/** A flip-book. All frames lie over each other from the start, so none has to load while it plays. */
export function FrameAnimation({ frames, currentFrame, pictureProps, ...props }: FrameAnimationProps) {
  return (
    <Box position="relative" height="500px" {...props}>
      {frames.map((image, index) => (
        <InvisiblePicture
          key={index}
          image={image}
          alt="alt"
          objectFitContain
          invisible={index !== currentFrame}
          {...pictureProps}
        />
      ))}
    </Box>
  );
}
