/*
 * Shows a tab at the top of the grid that tells which level is being played. An event level gets
 * the event's icon, name and its number out of the level count; in any other mode, or without
 * event metadata, the tab holds only the level's number.
 */
import { StyleSheet, View } from 'react-native';
import { GameImage } from '../../components/atoms/GameImage';
import { font, ResponsiveText } from '../../components/atoms/ResponsiveText';
import { useEventLevelsContext } from '../../contexts/EventLevelsContextProvider';
import { BaseColour } from '../../layout/colours';
import { AdjustedIconSize, scaled } from '../../layout/sizes';
import { GameModeEnum } from '../../model/enums';
import { useAppSelector, useGameModeState } from '../../store/hooks';
import { customT } from '../../texts/i18n';

export function LevelBanner() {
  // Undefined as long as no level is loaded.
  const level = useGameModeState('levelConfig')?.id;
  const isEvent = useAppSelector(({ game }) => game.gameMode === GameModeEnum.EventPuzzle);
  const { eventMetadata, levelCount } = useEventLevelsContext();
  // The name takes the width that is left and is cut to one line, so a long one does not push out
  // the count, such as "3 / 20".
  return (
    <View style={styles.banner}>
      {isEvent && eventMetadata ? (
        <View style={[styles.tab, styles.eventTab]}>
          <GameImage name={eventMetadata.icon} size={AdjustedIconSize.large} />
          <ResponsiveText numberOfLines={1} style={[styles.text, styles.eventName]}>
            {eventMetadata.name}
          </ResponsiveText>
          <ResponsiveText style={styles.text}>{`${level} / ${levelCount}`}</ResponsiveText>
        </View>
      ) : (
        <View style={styles.tab}>
          <ResponsiveText style={styles.text}>{customT('levelX', { level })}</ResponsiveText>
        </View>
      )}
    </View>
  );
}

/**
 * Lies over the grid instead of taking up height, so the grid needs padding of its own to start
 * below it.
 */
const styles = StyleSheet.create({
  banner: { position: 'absolute', zIndex: 10, width: '100%', height: scaled(40), alignItems: 'center' },
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: scaled(150),
    borderBottomLeftRadius: scaled(16),
    borderBottomRightRadius: scaled(16),
    backgroundColor: BaseColour.COFFEE_BROWN,
  },
  eventTab: { width: scaled(350), gap: scaled(8), paddingHorizontal: scaled(16) },
  text: font('SofiaProBlack', 'h3', BaseColour.FRESH_WHITE),
  eventName: { flex: 1 },
});
