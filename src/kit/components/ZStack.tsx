import { Children } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { WithKit } from '../bindKit';
import { type Styled, useResolvedProps } from '../kitCore';

/** Lays its children over each other, the last on top. They don't give it a size, so it needs one of its own. */
export function ZStack({ kit, children, ...props }: WithKit<Styled<ViewProps>>) {
  const { style, rest } = useResolvedProps(kit, 'ZStack', props);
  const { alignItems, justifyContent, ...frame } = StyleSheet.flatten(style) ?? {};
  return (
    <View {...rest} style={frame}>
      {Children.map(children, (child) => (
        <View pointerEvents="box-none" style={[StyleSheet.absoluteFill, { alignItems, justifyContent }]}>
          {child}
        </View>
      ))}
    </View>
  );
}
