/*
 * Makes text styles from the game's faces and sizes, and draws texts that have one of them as
 * their base.
 */
import { Text, type TextProps, type TextStyle } from 'react-native';
import { FontsFamilyEnum, useFontsContext } from '../../assets/FontsProvider';
import { BaseColour } from '../../layout/colours';
import { AdjustedFontSize } from '../../layout/sizes';

/** The style of a text in one of the game's faces and sizes. */
export const font = (
  face: keyof typeof FontsFamilyEnum,
  size: keyof typeof AdjustedFontSize,
  color: string = BaseColour.COFFEE_BROWN,
): TextStyle => ({
  fontFamily: FontsFamilyEnum[face],
  fontSize: AdjustedFontSize[size],
  color,
});

export function ResponsiveText({ style, ...text }: TextProps) {
  // Until the fonts are loaded the family is taken out again. That entry stands last in the style
  // list, so it also overrides a family from the caller's style.
  const { fontsLoaded } = useFontsContext();
  const base = font('SofiaProRegular', 'h5');
  return (
    <Text
      maxFontSizeMultiplier={1.3}
      {...text}
      style={[base, style, !fontsLoaded && { fontFamily: undefined }]}
    />
  );
}
