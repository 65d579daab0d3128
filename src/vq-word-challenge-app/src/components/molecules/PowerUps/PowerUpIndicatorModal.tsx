/*
 * Shows the player's hints in a row on a slide-up card. It holds no state: the parent passes the
 * gains and the counts, and hears back through callbacks where each indicator stands and when its
 * count has been revealed. The children go to the sheet's contentBefore, which lets the parent
 * place a banner over the same overlay.
 */
import { StyleSheet, View } from 'react-native';
import { scaled, vScaled, WINDOW } from '../../../layout/sizes';
import { PowerUpRewardSourceEnum, type PowerUpType } from '../../../model/enums';
import type { PowerUpGain } from '../../../model/gains';
import { customT } from '../../../texts/i18n';
import { SlideUpModal, type SlideUpModalProps } from '../../atoms/SlideUpComponents/SlideUpModal';
import { type Positioned, PositionedPowerUpIndicator } from './PowerUpIndicator';

/**
 * Only gains whose source is Level get an indicator. Types must not repeat among them, since the
 * type is the key of the row and of powerUpCounts.
 */
interface Props extends SlideUpModalProps, Positioned {
  /**
   * Left out, it counts as empty and the card shows no indicators.
   */
  powerUpsGained?: readonly PowerUpGain[];
  /** What each indicator is to count up to. */
  powerUpCounts?: Partial<Record<PowerUpType, number>>;
  onPowerUpCountRevealed?: () => void;
}

/** The player's hints. The children lie in the overlay, above the card. */
export const PowerUpIndicatorModal = ({
  children,
  powerUpsGained = [],
  powerUpCounts,
  shouldReportPosition,
  onScreenPosUpdate,
  onPowerUpCountRevealed,
  ...sheet
}: Props) => (
  <SlideUpModal {...sheet} heading={customT('hints')} contentBefore={children} contentStyle={styles.card}>
    <View style={styles.middle}>
      <View style={styles.row}>
        {powerUpsGained
          .filter(({ rewardSource }) => rewardSource === PowerUpRewardSourceEnum.Level)
          .map((powerUp) => (
            <PositionedPowerUpIndicator
              key={powerUp.type}
              powerUp={powerUp}
              revealCount={powerUpCounts?.[powerUp.type] || undefined}
              shouldReportPosition={shouldReportPosition}
              onScreenPosUpdate={onScreenPosUpdate}
              onPowerUpCountShown={onPowerUpCountRevealed}
            />
          ))}
      </View>
    </View>
  </SlideUpModal>
);

/**
 * The card begins 40% down the window, which leaves the space above it to the children.
 */
const styles = StyleSheet.create({
  card: { marginTop: 0.4 * WINDOW.height },
  middle: { flex: 1, justifyContent: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    height: scaled(60),
    marginTop: -vScaled(24),
  },
});
