import { StyleSheet } from 'react-native';
import { FontsFamilyEnum } from '../../../assets/FontsProvider';
import { BaseColour } from '../../../layout/colours';
import { AdjustedFontSize, scaled } from '../../../layout/sizes';
import { BasicButton } from './BasicButton';
import type { TextButtonProps } from './Touchable';

/** A page's or a sheet's own action: white on red, or red on white when it is the lesser one. */
export const WideButton = ({
  isLight,
  textBackgroundStyle,
  ...button
}: TextButtonProps & { isLight?: boolean }) => (
  <BasicButton
    {...button}
    textStyle={[styles.text, isLight && styles.lightText]}
    textBackgroundStyle={[styles.box, isLight && styles.lightBox, textBackgroundStyle]}
  />
);

const styles = StyleSheet.create({
  box: { width: '100%', height: scaled(54) },
  lightBox: { backgroundColor: BaseColour.FRESH_WHITE },
  text: { fontFamily: FontsFamilyEnum.SofiaProBold, fontSize: AdjustedFontSize.h3 },
  lightText: { color: BaseColour.ALWAYS_RED },
});
