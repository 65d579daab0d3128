import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';
import type { WithKit } from '../bindKit';
import { namePicture } from '../device/namePicture';
import { type Styled, useResolvedProps } from '../kitCore';
import type { LookProps } from '../theme/theme';

export type IconProps = Styled<ViewProps> & {
  /** Draws the glyph. It is given `size` in points, `color`, and the icon's own further props, such as `name`. */
  as?: ComponentType<{ size?: number; color?: string }>;
  name?: string;
  title?: string;
  children?: ReactNode;
};

/** A square for a glyph or for a drawing given as its child. */
export function Icon({ kit, as: Glyph, ...props }: WithKit<IconProps>) {
  const { style, rest } = useResolvedProps(kit, 'Icon', props);
  const { color, ...box } = StyleSheet.flatten(style) ?? {};
  const given = { ...namePicture(props), ...rest };
  if (!Glyph) return <kit.Center {...(given as LookProps)} style={box} />;
  const { width, height, ...around } = box;
  return <Glyph {...given} size={Number(width ?? height)} color={color as string} {...{ style: around }} />;
}
