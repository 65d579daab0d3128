import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { isWebPlatform } from '@/core/config/environment';
import { isSVG } from './pictureSizes';
import { SvgOrImage, type SvgOrImageProps } from './SvgOrImage';

export const LoadState = { preload: 0, loading: 1, loaded: 2 } as const;
type LoadState = (typeof LoadState)[keyof typeof LoadState];

interface ImageWithPreloadProps extends Omit<SvgOrImageProps, 'isSVG'> {
  /** The asset's file format. */
  format: string;
  /** Replaces `style` until the picture is there. */
  loadingStyle?: SvgOrImageProps['style'];
}

const isSVGData = (address: string) => address.startsWith('data:image/svg');

/** A picture that arrives softly: its small preview comes first. */
export function ImageWithPreload({
  format,
  uri,
  preloadImage = '',
  style,
  loadingStyle = style,
  onLoad,
  ...props
}: ImageWithPreloadProps) {
  const [loadState, setLoadState] = useState<LoadState>(
    preloadImage && !isWebPlatform() ? LoadState.loading : LoadState.loaded,
  );
  const isLoading = loadState !== LoadState.loaded;
  const currentStyle = isLoading ? loadingStyle : style;
  const isDrawnPreview = isSVGData(preloadImage);

  return (
    <>
      <SvgOrImage
        {...props}
        uri={uri}
        isSVG={isSVG(format)}
        // A picture's own view shows its preview too, or each picture would cost two views.
        preloadImage={isDrawnPreview ? undefined : preloadImage}
        style={currentStyle}
        onLoad={() => {
          setLoadState(LoadState.loaded);
          onLoad?.();
        }}
      />
      {isLoading && isDrawnPreview && (
        <SvgOrImage {...props} uri={preloadImage} isSVG style={[currentStyle, StyleSheet.absoluteFill]} />
      )}
    </>
  );
}
