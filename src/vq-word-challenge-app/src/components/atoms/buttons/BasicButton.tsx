/*
 * Draws a text button: a full-width Touchable with the label in a coloured box. The caller's
 * styles stand last in their lists, so they override the disabled look as well as the usual one.
 */
import { StyleSheet, View } from 'react-native';
import { BaseColour, InterfaceColour } from '../../../layout/colours';
import { scaled, TOUCH_TARGET } from '../../../layout/sizes';
import { font, ResponsiveText } from '../ResponsiveText';
import { type TextButtonProps, Touchable } from './Touchable';

export function BasicButton({
  text,
  textStyle,
  textBackgroundStyle,
  style,
  children,
  ...touchable
}: TextButtonProps) {
  // Only read here; it stays in touchable, so the Touchable is disabled too.
  const { disabled } = touchable;
  return (
    <Touchable {...touchable} style={[styles.button, style]}>
      {Boolean(text) && (
        <View style={[styles.box, disabled && styles.disabledBox, textBackgroundStyle]}>
          <ResponsiveText style={[styles.text, disabled && styles.disabledText, textStyle]}>
            {text}
          </ResponsiveText>
        </View>
      )}
      {children}
    </Touchable>
  );
}

/**
 * The box takes 90% of the button's width, so a press in the strips beside it counts as well.
 */
const styles = StyleSheet.create({
  button: { width: '100%', alignItems: 'center' },
  box: {
    backgroundColor: BaseColour.ALWAYS_RED,
    borderRadius: scaled(12),
    width: '90%',
    minHeight: TOUCH_TARGET,
    justifyContent: 'center',
  },
  disabledBox: { backgroundColor: InterfaceColour.COFFEE_BROWN_32 },
  text: { ...font('SofiaProRegular', 'h4', BaseColour.FRESH_WHITE), textAlign: 'center' },
  disabledText: { color: BaseColour.FRENCH_VANILLA },
});
