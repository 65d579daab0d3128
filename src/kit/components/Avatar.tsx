/*
 * Shows a picture that fills a clipped, centred frame, and falls back to the children without one.
 */
import { type ReactNode, useState } from 'react';
import { type ImageSourcePropType, Image as NativeImage, StyleSheet, type ViewProps } from 'react-native';
import type { WithKit } from '../bindKit';
import { type Styled, useResolvedProps } from '../kitCore';
import { TextChildren } from './TextChildren';

export type AvatarProps = Styled<ViewProps> & {
  source?: ImageSourcePropType;
  /** Initials or an element, shown without a picture or when it can't be loaded. */
  children?: ReactNode;
};

export function Avatar({ kit, source, children, ...props }: WithKit<AvatarProps>) {
  const { style, rest } = useResolvedProps(kit, 'Avatar', props);
  const { _text, ...given } = rest;
  // Holds the source that failed, not a flag, so a different `source` is tried at once with
  // nothing to reset. The comparison is by identity: an object has to be the same one to count as
  // failed.
  const [failed, setFailed] = useState<ImageSourcePropType>();
  return (
    <kit.Center overflow="hidden" {...given} style={style}>
      {source && source !== failed ? (
        <NativeImage source={source} style={StyleSheet.absoluteFill} onError={() => setFailed(source)} />
      ) : (
        <TextChildren kit={kit} look={_text}>
          {children}
        </TextChildren>
      )}
    </kit.Center>
  );
}
