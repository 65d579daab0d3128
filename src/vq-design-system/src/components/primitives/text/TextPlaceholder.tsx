import type { ComponentProps } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { kit } from '../../../kit';
import { SkeletonContext } from '../../../skeleton/skeletonContext';

/** The style properties that shape the letters; all others place the block on the screen. */
const isLetterStyle = (property: string) => /^(font|letter|line|text)/.test(property);

function partStyle(style: TextStyle) {
  const entries = Object.entries(style);
  return {
    letters: Object.fromEntries(entries.filter(([property]) => isLetterStyle(property))) as TextStyle,
    place: Object.fromEntries(
      entries.filter(([property]) => !isLetterStyle(property) && property !== 'color'),
    ),
  };
}

const sideOf = ({ textAlign }: TextStyle) => {
  if (textAlign === 'center') return 'center';
  return textAlign === 'right' ? 'flex-end' : 'flex-start';
};

/** A bar of the extent that a text would have. Screen readers pass over it. */
export function TextPlaceholder({
  children,
  noOfLines,
  isTruncated,
  ...props
}: ComponentProps<typeof kit.Text>) {
  const { colors, radii } = kit.useTheme();
  const { style } = kit.useResolvedProps('Text', props);
  const { letters, place } = partStyle(StyleSheet.flatten(style) as TextStyle);
  return (
    <View aria-hidden testID={props.testID} style={[{ alignItems: sideOf(letters) }, place]}>
      <View>
        <SkeletonContext value={false}>
          <kit.Text
            opacity={0}
            style={letters}
            numberOfLines={isTruncated ? 1 : (noOfLines ?? props.numberOfLines)}
          >
            {children}
          </kit.Text>
        </SkeletonContext>
        <View style={[styles.bar, { backgroundColor: colors.surface_4, borderRadius: radii.xs }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: '12%', bottom: '12%', left: 0, right: 0 },
});
