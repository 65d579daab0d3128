/*
 * Draws a button around an icon and, if there is a text, a tab beside it. A negative margin pulls
 * the tab under the icon, and the icon's zIndex keeps it in front.
 */
import { StyleSheet, View } from 'react-native';
import { BaseColour } from '../../../layout/colours';
import { scaled, square, TOUCH_TARGET } from '../../../layout/sizes';
import { GameImage, type GameImageProps } from '../GameImage';
import { font, ResponsiveText } from '../ResponsiveText';
import { type TextButtonProps, Touchable } from './Touchable';

/**
 * The size here is the button's own; the picture has another in iconProps.
 */
export type IconButtonProps = TextButtonProps & { iconProps: GameImageProps; size?: number };

/** An icon; a text stands on a tab that comes out from behind it. */
export function IconButton({
  iconProps,
  text,
  textStyle,
  textBackgroundStyle,
  size,
  style,
  children,
  ...touchable
}: IconButtonProps) {
  // A size below TOUCH_TARGET doesn't make the button smaller than that, since the minimum width
  // and height win. An empty text leaves the tab out, and Boolean keeps the empty string itself
  // from being rendered outside a text.
  return (
    <Touchable {...touchable} style={[styles.button, size !== undefined && square(size), style]}>
      <GameImage {...iconProps} style={[styles.icon, iconProps.style]} />
      {Boolean(text) && (
        <View style={[styles.tab, textBackgroundStyle]}>
          <ResponsiveText style={[styles.text, textStyle]}>{text}</ResponsiveText>
        </View>
      )}
      {children}
    </Touchable>
  );
}

/**
 * Before scaling, 14 of the tab lie under the icon and its left padding is 20, which leaves the
 * text about 6 clear. Change the two together.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: TOUCH_TARGET,
    minHeight: TOUCH_TARGET,
  },
  icon: { zIndex: 1 },
  tab: {
    marginLeft: -scaled(14),
    paddingLeft: scaled(20),
    paddingRight: scaled(14),
    paddingVertical: scaled(4),
    borderTopRightRadius: scaled(16),
    borderBottomRightRadius: scaled(16),
    backgroundColor: BaseColour.COFFEE_BROWN,
  },
  text: { ...font('SofiaProRegular', 'h4', BaseColour.FRESH_WHITE), textAlign: 'center' },
});
