// biome-ignore-all lint/correctness/noComponentHookFactories: a kit is made once for each component set, when its module loads
import { View as NativeView } from 'react-native';
import { createPressable, createText } from './basics';
import { createCore } from './kitCore';
import { createProvider } from './provider';
import type { Theme } from './theme';

/** Makes a set of components and hooks with a theme of their own. Call it once for each set, at module level. */
export function createKit<T extends Theme>(defaultTheme: T) {
  const core = createCore(defaultTheme);
  const { styled } = core;
  return {
    ...core,
    KitProvider: createProvider(core),
    Box: styled(NativeView, 'Box'),
    View: styled(NativeView, 'View'),
    HStack: styled(NativeView, 'HStack', { flexDirection: 'row' }),
    VStack: styled(NativeView, 'VStack', { flexDirection: 'column' }),
    Text: createText(core, 'Text'),
    Heading: createText(core, 'Heading', { accessibilityRole: 'header' }),
    Pressable: createPressable(core, 'Pressable'),
  };
}
