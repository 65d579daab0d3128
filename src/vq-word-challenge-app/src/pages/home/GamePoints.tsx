/*
 * Shows the player's points from the store next to a leaf icon, as a button or as a mere display.
 */
import { StyleSheet } from 'react-native';
import type { BarButtonProps } from '../../components/atoms/buttons/barButtons';
import { IconButton } from '../../components/atoms/buttons/IconButton';
import { font } from '../../components/atoms/ResponsiveText';
import { BaseColour } from '../../layout/colours';
import { AdjustedIconSize } from '../../layout/sizes';
import { useAppSelector } from '../../store/hooks';
import { customT } from '../../texts/i18n';

export function GamePoints({ style, onPress }: BarButtonProps) {
  const points = useAppSelector(({ user }) => user.points);
  // Without onPress, as in the lobby, it is disabled and announced as an image, so a screen reader
  // does not offer a press that does nothing. The label puts the bare number into words.
  return (
    <IconButton
      accessibilityLabel={customT('points', { points })}
      accessibilityRole={onPress ? 'button' : 'image'}
      disabled={!onPress}
      iconProps={{ name: 'MapleLeafIcon', size: AdjustedIconSize.xLarge }}
      style={style}
      text={String(points)}
      textBackgroundStyle={styles.label}
      textStyle={styles.text}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  label: { backgroundColor: BaseColour.FRESH_WHITE },
  text: font('SofiaProBold', 'h4'),
});
