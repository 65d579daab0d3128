import { StyleSheet, View, type ViewProps } from 'react-native';
import type { WithKit } from '../bindKit';
import { type Styled, useResolvedProps } from '../kitCore';

export type AspectRatioProps = Styled<ViewProps> & { /** Width by height. */ ratio?: number };

/** Keeps its shape: from a height it takes its width, else from its width the height. */
export function AspectRatio({ kit, ratio, ...props }: WithKit<AspectRatioProps>) {
  const { style, rest } = useResolvedProps(kit, 'AspectRatio', props);
  const { width, ...others } = StyleSheet.flatten(style) ?? {};
  const followsHeight = others.height !== undefined && !width;
  return (
    <View
      {...rest}
      style={{ aspectRatio: ratio ?? 4 / 3, ...others, width: followsHeight ? undefined : width }}
    />
  );
}
