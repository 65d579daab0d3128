import { StyleSheet, View, type ViewProps } from 'react-native';
import type { WithKit } from '../bindKit';
import { type Styled, useResolvedProps } from '../kitCore';

export type AspectRatioProps = Styled<ViewProps> & { /** Width by height. */ ratio?: number };

/** If a height is given, the width follows from it; otherwise the height follows from the width. */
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
