/*
 * Draws a wide button whose coloured row holds an icon, a text of one line and, if wanted, an
 * arrow. The boxes at both ends share the free room, which keeps a short text in the middle.
 */
import { StyleSheet, View } from 'react-native';
import { BaseColour, CustomColour, InterfaceColour } from '../../../layout/colours';
import { AdjustedIconSize, scaled, TOUCH_TARGET } from '../../../layout/sizes';
import { GameImage, type GameImageProps } from '../GameImage';
import { font, ResponsiveText } from '../ResponsiveText';
import { type TextButtonProps, Touchable } from './Touchable';

type Props = TextButtonProps & { iconProps: GameImageProps; showArrow?: boolean };

/** A wide button with an icon at its left. The text stands in the middle until it needs the room at the right. */
export function IconButtonWithTextAndArrow({
  iconProps,
  text,
  textStyle,
  textBackgroundStyle,
  showArrow,
  style,
  children,
  ...touchable
}: Props) {
  // Only read here; it stays in touchable, so the Touchable is disabled too.
  const { disabled } = touchable;
  // The whole row depends on the text: without one neither icon nor arrow is drawn, only the
  // children. The end box is there even without an arrow, because it balances the start. The
  // icon's size stands before iconProps, so a caller can set another.
  return (
    <Touchable {...touchable} style={[styles.button, style]}>
      {Boolean(text) && (
        <View style={[styles.box, disabled && styles.disabledBox, textBackgroundStyle]}>
          <View style={styles.start}>
            <GameImage size={AdjustedIconSize.large} {...iconProps} />
          </View>
          <ResponsiveText
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.6}
            style={[styles.text, disabled && styles.disabledText, textStyle]}
          >
            {text}
          </ResponsiveText>
          <View style={styles.end}>
            {showArrow && <GameImage name="ArrowRightIcon" size={AdjustedIconSize.large} />}
          </View>
        </View>
      )}
      {children}
    </Touchable>
  );
}

/**
 * With 300 inside the row and a text of 100, each end gets 100. If the start may not go below 40,
 * a text of 240 leaves it 40 and the end 20, so a long text moves into the room at the right.
 * Without that minimum it would push against the icon.
 */
const styles = StyleSheet.create({
  button: { width: '100%', minHeight: TOUCH_TARGET, justifyContent: 'center' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaled(44),
    paddingHorizontal: scaled(10),
    borderRadius: scaled(10),
    backgroundColor: BaseColour.ALWAYS_RED,
  },
  disabledBox: { backgroundColor: InterfaceColour.COFFEE_BROWN_32 },
  start: { flex: 1, minWidth: AdjustedIconSize.xLarge + scaled(6) },
  end: { flex: 1, alignItems: 'flex-end' },
  text: { ...font('SofiaProRegular', 'h4', BaseColour.FRESH_WHITE), flexShrink: 1, textAlign: 'center' },
  disabledText: { color: CustomColour.GradientStart },
});
