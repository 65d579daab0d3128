/*
 * Draws a wide button from three parts in a row: an icon, a curved picture that leads over to the
 * band, and the band with the text. The parts overlap slightly, and the icon lies in front.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { InterfaceColour } from '../../../layout/colours';
import { scaled, square } from '../../../layout/sizes';
import { GameImage } from '../GameImage';
import { font, ResponsiveText } from '../ResponsiveText';
import { type TextButtonProps, Touchable } from './Touchable';

/**
 * The band's style is called textContainerStyle here. The Omit stops callers from using the other
 * name, which would go to the Touchable with the remaining props.
 */
type Props = Omit<TextButtonProps, 'textBackgroundStyle'> & {
  icon: ReactElement;
  textContainerStyle?: TextButtonProps['textBackgroundStyle'];
};

/** A round icon at the left end of a band. */
export function IconButtonWithRoundIconAndText({
  icon,
  text,
  textContainerStyle,
  textStyle,
  style,
  children,
  ...touchable
}: Props) {
  // Without a text the band is left out, but the icon and the curve stay. A long text keeps to one
  // line and may shrink to 0.6 of its size.
  return (
    <Touchable {...touchable} style={[styles.button, style]}>
      <View style={styles.icon}>{icon}</View>
      <GameImage name="StreakCurve" resizeMode="stretch" style={styles.curve} />
      {Boolean(text) && (
        <View style={[styles.band, textContainerStyle]}>
          <ResponsiveText
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.6}
            style={[styles.text, textStyle]}
          >
            {text}
          </ResponsiveText>
        </View>
      )}
      {children}
    </Touchable>
  );
}

/**
 * The curve is 10 wide and starts 9 under the icon, so about 1 looks out, before scaling. Its
 * height has to match the band's, 42 in both.
 */
const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  icon: { ...square(scaled(70)), zIndex: 2 },
  curve: { width: scaled(10), height: scaled(42), marginLeft: -scaled(9), marginRight: -1 },
  band: {
    flex: 1,
    height: scaled(42),
    justifyContent: 'center',
    borderTopRightRadius: scaled(12),
    borderBottomRightRadius: scaled(12),
    backgroundColor: InterfaceColour.COFFEE_BROWN_56,
  },
  text: { ...font('SofiaProRegular', 'h4'), textAlign: 'center' },
});
