/*
 * Lays out the text invisibly to get its natural extent, then covers it with bars. The resolved
 * text style is split: letter properties go to the hidden text, the others to the outer view. Once
 * laid out, the measured height tells how many bars to draw; until then there is one.
 */
import { type ComponentProps, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, type TextStyle, View } from 'react-native';
import { useResolvedProps } from '@/kit/kitCore';
import { partByName } from '@/kit/resolve/partByName';
import { kit } from '../../../kit';
import { SkeletonContext } from '../../../skeleton/skeletonContext';

/** The style properties that shape the letters; all others place the block on the screen. */
const LETTER_STYLE = /^(font|letter|line|text)/;

/**
 * Turns text alignment into flex alignment, so that a short block sits where its text would.
 */
const sideOf = ({ textAlign }: TextStyle) => {
  if (textAlign === 'center') return 'center';
  return textAlign === 'right' ? 'flex-end' : 'flex-start';
};

/** One bar for each line; the last of several is shorter. */
function Bars({ lines }: { lines: number }) {
  // Each line has an equal slot, with the bar in its middle 76 percent. For three lines the tops
  // are at 4, 37.3 and 70.7 percent, and each bar is 25.3 percent high.
  const { colors, radii } = kit.useTheme();
  return Array.from({ length: lines }, (_, line) => (
    <View
      key={line}
      style={{
        position: 'absolute',
        top: `${((line + 0.12) / lines) * 100}%`,
        height: `${76 / lines}%`,
        width: line > 0 && line === lines - 1 ? '60%' : '100%',
        backgroundColor: colors.surface_4,
        borderRadius: radii.xs,
      }}
    />
  ));
}

/** Bars of the extent that a text would have. Screen readers pass over them. */
export function TextPlaceholder({
  children,
  noOfLines,
  isTruncated,
  ...props
}: ComponentProps<typeof kit.Text>) {
  const [lines, setLines] = useState(1);
  const { style } = useResolvedProps(kit, 'Text', props);
  // Colour is dropped, since it would otherwise end up among the outer view's styles.
  const { color: _, ...shape } = StyleSheet.flatten(style) as TextStyle;
  const [letters, place] = partByName(shape, LETTER_STYLE);
  // A height of 60 with a line height of 20 gives 3 lines. Without a line height the division by
  // Infinity gives 0, which is raised to 1.
  const countLines = ({ nativeEvent }: LayoutChangeEvent) =>
    setLines(Math.max(1, Math.round(nativeEvent.layout.height / (letters.lineHeight ?? Infinity))));
  // The context is switched off for the hidden text, so that components nested in it render their
  // real form and the measured extent is that of the text.
  return (
    <View aria-hidden testID={props.testID} style={[{ alignItems: sideOf(letters) }, place]}>
      <View onLayout={countLines}>
        <SkeletonContext value={false}>
          <kit.Text
            opacity={0}
            style={letters}
            numberOfLines={isTruncated ? 1 : (noOfLines ?? props.numberOfLines)}
          >
            {children}
          </kit.Text>
        </SkeletonContext>
        <Bars lines={lines} />
      </View>
    </View>
  );
}
