/*
 * Draws a slide-up sheet that tells the player how many points were earned. It keeps no state of
 * its own: the parent passes the number, decides through `isVisible` whether the sheet is up, and
 * hears through `onClose` that the player wants it gone. The wide button and the sheet itself
 * share that one callback.
 */
import { StyleSheet, View } from 'react-native';
import { BaseColour } from '../../../layout/colours';
import { AdjustedIconSize, scaled, WINDOW } from '../../../layout/sizes';
import { customT } from '../../../texts/i18n';
import { WideButton } from '../../atoms/buttons/WideButton';
import { GameImage } from '../../atoms/GameImage';
import { font, ResponsiveText } from '../../atoms/ResponsiveText';
import { SlideUpModal } from '../../atoms/SlideUpComponents/SlideUpModal';

interface KelmsRewardsModalProps {
  /**
   * Left out, the heading falls back to the milestone text.
   */
  title?: string;
  points: number;
  isVisible: boolean;
  onClose: () => void;
}

export const KelmsRewardsModal = ({ title, points, isVisible, onClose }: KelmsRewardsModalProps) => (
  <SlideUpModal
    heading={title ?? customT('milestoneReached')}
    contentStyle={styles.card}
    isVisible={isVisible}
    onClose={onClose}
  >
    <View style={styles.content}>
      <View style={styles.row}>
        <ResponsiveText style={styles.text}>{customT('youHaveEarnedPoint')}</ResponsiveText>
        <GameImage
          name="MapleLeafIcon"
          size={AdjustedIconSize.xLarge}
          accessibilityLabel={customT('kelmsRewards')}
        />
        <ResponsiveText style={styles.points}>{points}</ResponsiveText>
      </View>
      <ResponsiveText style={styles.text}>{customT('pointsDisclaimer')}</ResponsiveText>
      <WideButton text={customT('gotIt')} onPress={onClose} />
    </View>
  </SlideUpModal>
);

/**
 * The top margin of `card` leaves a strip of `scaled(390)` at the foot of the window: on 430 by
 * 932 points it is 932 - 390 = 542. `WINDOW` is read once, so the margin does not follow a later
 * resize.
 */
const styles = StyleSheet.create({
  card: { marginTop: WINDOW.height - scaled(390) },
  content: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly', paddingHorizontal: scaled(20) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaled(8),
    width: scaled(320),
    maxWidth: '100%',
    height: scaled(54),
    borderRadius: scaled(12),
    backgroundColor: BaseColour.FRESH_WHITE,
  },
  text: { ...font('SofiaProRegular', 'h2'), textAlign: 'center' },
  points: font('SofiaProBold', 'h1'),
});
