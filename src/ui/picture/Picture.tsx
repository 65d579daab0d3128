import { type ComponentProps, type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import { addWithConfig, Box, useStyleProps } from '@/universal-components';
import { useUIContext } from '../ui-helpers/uiHelperContext';
import { ImageWithPreload } from './ImageWithPreload';
import { type ContentImage, parseAssetID } from './imageAsset';
import { generateSrcUri, getBoundaryDimensions, isSVG, type Length } from './pictureSizes';
import type { SvgOrImageProps } from './SvgOrImage';

type BoxProps = ComponentProps<typeof Box>;

export type PictureProps = Omit<BoxProps, 'children'> &
  Pick<SvgOrImageProps, 'cache' | 'priority'> & {
    image?: ContentImage | null;
    /** Read out by screen readers; without it the picture is decoration. */
    alt?: string;
    /** Lie over the picture, and stand alone where there is none. */
    children?: ReactNode;
    /** Shows the whole picture; otherwise it fills its box and is cut. */
    objectFitContain?: boolean;
    quality?: number;
    resolutionMultiplier?: number;
    onImageLoaded?: () => void;
    /** The children decide how large the box is. */
    sizedByChildren?: boolean;
    /** Pictures load when they are drawn, with or without it. */
    lazy?: boolean;
  };

interface Size {
  width?: Length;
  height?: Length;
}

/** What the caller says about the size, with tokens resolved. */
function useGivenSize(props: BoxProps): Size {
  const [style] = useStyleProps({ ...props }, 'Picture');
  const { width, height } = StyleSheet.flatten(style) as Size;
  return { width, height };
}

/** Whether the box's width follows from the caller's sizes alone. */
const hasOwnWidth = ({ width, height }: Size, sizedByChildren: boolean) =>
  !sizedByChildren && Boolean(width || typeof height === 'number');

function useMeasuredSize(onLayout: PictureProps['onLayout']) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const measure = (event: LayoutChangeEvent) => {
    onLayout?.(event);
    const { width, height } = event.nativeEvent.layout;
    // A covered screen has no size; it comes back as it was.
    if (width === 0 && height === 0) return;
    if (width !== size.width || height !== size.height) setSize({ width, height });
  };
  return [size, measure] as const;
}

const styles = StyleSheet.create({
  filling: { width: '100%', height: '100%' },
  arriving: { width: '100%', height: '100%', opacity: 0.8 },
  behindChildren: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
});

function PlainPicture({
  image,
  alt,
  children,
  objectFitContain = true,
  quality = 80,
  resolutionMultiplier = 1,
  onImageLoaded,
  sizedByChildren = false,
  cache = 'web',
  priority = 'normal',
  lazy: _lazy,
  onLayout,
  ...props
}: PictureProps) {
  const { buildImageUrl } = useUIContext();
  const { width: screenWidth } = useWindowDimensions();
  const [measuredDimensions, measure] = useMeasuredSize(onLayout);
  const extrinsicDimensions = useGivenSize(props);

  if (!image?.asset) return children;
  const { _id: assetId, metadata } = image.asset;
  if (!assetId) return null;

  const { format, dimensions } = parseAssetID(assetId);
  const boundaryDimensions: Size = sizedByChildren
    ? {}
    : getBoundaryDimensions({
        extrinsicDimensions,
        intrinsicDimensions: dimensions,
        measuredDimensions,
      });
  // Until the width is measured, the picture's shape keeps its place free.
  const place =
    boundaryDimensions.height === '0px'
      ? { width: boundaryDimensions.width, aspectRatio: dimensions.aspectRatio || 1 }
      : boundaryDimensions;
  const isSizeKnown = !sizedByChildren && typeof extrinsicDimensions.width === 'number';
  const getBitmapAddress = () => {
    // Waits for the width, because another width is another address and the picture would load twice.
    const isMeasured = measuredDimensions.width > 0 || measuredDimensions.height > 0;
    if (!isMeasured && !hasOwnWidth(extrinsicDimensions, sizedByChildren)) return '';
    return generateSrcUri({
      buildImageUrl,
      image,
      boundaryDimensions,
      measuredDimensions,
      screenWidth,
      quality,
      resolutionMultiplier,
    });
  };

  return (
    // The key gives the box an element of its own. A browser doesn't call `onLayout` for a reused one.
    <Box
      key="frame"
      overflow="hidden"
      width="full"
      {...place}
      onLayout={isSizeKnown ? onLayout : measure}
      {...props}
    >
      <ImageWithPreload
        testID="picture-img"
        format={format}
        preloadImage={metadata?.lqip ?? undefined}
        uri={isSVG(format) ? buildImageUrl(image) : getBitmapAddress()}
        accessibilityLabel={alt}
        onLoad={onImageLoaded}
        cache={cache}
        priority={priority}
        resizeMode={objectFitContain ? 'contain' : 'cover'}
        style={sizedByChildren ? styles.behindChildren : styles.filling}
        loadingStyle={sizedByChildren ? styles.behindChildren : styles.arriving}
      />
      {children && <View style={sizedByChildren ? undefined : StyleSheet.absoluteFill}>{children}</View>}
    </Box>
  );
}

/** An image of the content system, in the size in which it is shown. */
const Picture = addWithConfig(PlainPicture);
export default Picture;
