import { Image, type ImageProps } from 'expo-image';
import type { SvgProps } from 'react-native-svg';
import { SvgUri } from './SvgUri';

/** How long a downloaded picture may stand in for a newer one. */
const cachePolicies = { web: 'disk', immutable: 'memory-disk' } as const;

export interface SvgOrImageProps extends Pick<ImageProps, 'style' | 'testID' | 'accessibilityLabel'> {
  uri: string;
  isSVG: boolean;
  /** A small bitmap that is shown until the picture is there. A drawing has none. */
  preloadImage?: string;
  cache?: keyof typeof cachePolicies;
  priority?: 'low' | 'normal' | 'high';
  resizeMode?: 'contain' | 'cover';
  onLoad?: () => void;
}

export function SvgOrImage({
  uri,
  isSVG,
  preloadImage,
  cache = 'web',
  priority,
  resizeMode,
  style,
  onLoad,
  ...props
}: SvgOrImageProps) {
  if (isSVG) return <SvgUri uri={uri} width="100%" height="100%" onLoad={onLoad} {...(props as SvgProps)} />;
  return (
    <Image
      // Without a label it is decoration.
      accessible={Boolean(props.accessibilityLabel)}
      cachePolicy={cachePolicies[cache]}
      contentFit={resizeMode}
      // As on phones. A browser would otherwise look for it in every frame while it is out of sight.
      loading="eager"
      onLoad={onLoad}
      placeholder={preloadImage ? { uri: preloadImage } : null}
      placeholderContentFit={resizeMode}
      priority={priority}
      source={uri ? { uri } : null}
      style={style}
      {...props}
      accessibilityLabel={props.accessibilityLabel ?? ''}
    />
  );
}
