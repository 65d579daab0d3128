/*
 * Wraps the three scrolling components of React Native so that they take the kit's style props.
 * Each wrapper passes its props through one shared hook, which resolves them twice: once for the
 * outer frame and once for the scrolled content. The results go to the native component as `style`
 * and `contentContainerStyle`.
 */
import type { ReactNode, Ref } from 'react';
import {
  FlatList as NativeFlatList,
  type FlatListProps as NativeFlatListProps,
  ScrollView as NativeScrollView,
  type ScrollViewProps as NativeScrollViewProps,
  SectionList as NativeSectionList,
  type SectionListProps as NativeSectionListProps,
  type ScrollViewInstance,
  StyleSheet,
} from 'react-native';
import type { WithKit } from '../bindKit';
import { type Styled, useResolvedProps } from '../kitCore';
import type { KitParts } from '../parts';
import type { LookProps } from '../theme/theme';

/** Style props go to the frame; those of `_contentContainer` to what scrolls inside it. */
function useScrollProps(kit: KitParts, name: string, props: LookProps) {
  const { style, rest } = useResolvedProps(kit, name, props);
  const { _contentContainer, contentContainerStyle, ...given } = rest;
  // An ordinary `contentContainerStyle` enters as `style`, so it and the style props of
  // `_contentContainer` end up in one result.
  const content = useResolvedProps(kit, '', {
    ...(_contentContainer as LookProps),
    style: contentContainerStyle,
  });
  // The resolved styles come after `given` so that nothing in it can replace them. Flattening
  // makes one plain object: `{ p: 16 }` arrives as `{ padding: 16 }`.
  return { ...given, style, contentContainerStyle: StyleSheet.flatten(content.style) };
}

export type ScrollViewProps = Styled<NativeScrollViewProps> & {
  ref?: Ref<ScrollViewInstance>;
  children?: ReactNode;
};

export const ScrollView = ({ kit, ...props }: WithKit<ScrollViewProps>) => (
  <NativeScrollView {...useScrollProps(kit, 'ScrollView', props)} />
);

export type FlatListProps<Item> = Styled<NativeFlatListProps<Item>> & { ref?: Ref<NativeFlatList<Item>> };

/**
 * Items are `unknown` here because a bound component can't carry a type parameter; createKit casts
 * the generic signature back on.
 */
export const FlatList = ({ kit, ...props }: WithKit<FlatListProps<unknown>>) => (
  <NativeFlatList {...(useScrollProps(kit, 'FlatList', props) as unknown as NativeFlatListProps<unknown>)} />
);

export type SectionListProps<Item, Section> = Styled<NativeSectionListProps<Item, Section>> & {
  ref?: Ref<NativeSectionList<Item, Section>>;
};

export const SectionList = ({ kit, ...props }: WithKit<SectionListProps<unknown, object>>) => (
  <NativeSectionList
    {...(useScrollProps(kit, 'SectionList', props) as unknown as NativeSectionListProps<unknown>)}
  />
);
