/*
 * Lays out the lobby, from which the daily and the event puzzle are started. The daily start
 * combines two sources: the level context says which level is next and whether it exists, and the
 * store says how far levels are unlocked. A press starts the level first and then logs the click.
 * The event's remaining time is read by the page and handed down to its button, while the exit
 * handler goes to the bar.
 */
import { StyleSheet, View } from 'react-native';
import { useEventLogger } from '../../analytics/useEventLogger';
import { EventNamesEnum, EventPathEnum, EventTypeEnum } from '../../analytics/vocabulary';
import { ExitGameButton, SoundToggleButton } from '../../components/atoms/buttons/barButtons';
import { IconButtonWithTextAndArrow } from '../../components/atoms/buttons/IconButtonWithTextAndArrow';
import { DONUTS_HEIGHT, DonutsBackground } from '../../components/atoms/DonutsBackground';
import { type BarProps, PageBar } from '../../components/atoms/PageBar';
import { font, ResponsiveText } from '../../components/atoms/ResponsiveText';
import { HelpButton } from '../../components/molecules/HelpModal/HelpButton';
import { StreaksBanner } from '../../components/molecules/Streaks/StreaksBanner';
import { useDailyLevelContext } from '../../contexts/DailyLevelsContextProvider';
import { BaseColour } from '../../layout/colours';
import { PageStyles } from '../../layout/pageStyles';
import { AdjustedIconSize, scaled, vScaled } from '../../layout/sizes';
import { GameModeEnum } from '../../model/enums';
import { useAppSelector, useGameStateByGameMode } from '../../store/hooks';
import { customT } from '../../texts/i18n';
import { GameLogo } from '../GameLogo';
import { GamePoints } from './GamePoints';
import { ShowProfileButton } from './ShowProfileButton';
import { StartEventPuzzleButton } from './StartEventPuzzleButton';

const HomePageBarContainer = ({ onExitGamePress, style }: BarProps) => (
  <PageBar
    style={style}
    left={<ExitGameButton onPress={onExitGamePress} />}
    right={
      <>
        <HelpButton />
        <SoundToggleButton />
      </>
    }
  />
);

function DailyStart() {
  // Without a current level the number falls back to 0, which is then also what a click would log.
  const {
    currentLevel = 0,
    currentLevelDisplay,
    dailyLevelId,
    isCurrentLevelAvailable,
    startCurrentLevel,
  } = useDailyLevelContext();
  // With level 5 unlocked, level 5 can be played and level 6 is locked. The mode is named
  // explicitly, so the answer does not depend on which puzzle was played last.
  const isLocked = currentLevel > useGameStateByGameMode(GameModeEnum.DailyPuzzle, 'latestLevelUnlocked');
  const { logElementClicked } = useEventLogger();
  const isClosed = isLocked || !isCurrentLevelAvailable;

  // The level logged is the one from this render, so it names the level that was pressed even if
  // starting it changes the context.
  function play() {
    startCurrentLevel();
    logElementClicked({
      path: EventPathEnum.KELMSWORDCHALLENGE,
      element_name: EventNamesEnum.PLAY,
      element: EventTypeEnum.BUTTON,
      element_action: { player_level: String(currentLevel), stage_id: dailyLevelId },
    });
  }

  // A closed button comes with its reason below. If the level is both locked and unavailable, the
  // notice says that all levels are done, because availability is tested first.
  return (
    <View style={styles.daily}>
      <IconButtonWithTextAndArrow
        disabled={isClosed}
        iconProps={{ name: isClosed ? 'PlayDisabledIcon' : 'PlayIcon', size: AdjustedIconSize.xLarge }}
        text={customT('dailyPuzzle', { level: currentLevelDisplay })}
        textBackgroundStyle={styles.dailyBox}
        textStyle={styles.dailyText}
        onPress={play}
      />
      {isClosed && (
        <ResponsiveText style={styles.notice}>
          {customT(isCurrentLevelAvailable ? 'dailyLimitReached' : 'allLevelsDone')}
        </ResponsiveText>
      )}
    </View>
  );
}

/** The lobby. */
export function HomePage({ onExitGamePress }: BarProps) {
  // Read for the event mode by name, so it is right even if the daily puzzle was played last.
  const timeLeft = useGameStateByGameMode(GameModeEnum.EventPuzzle, 'timeLeftSeconds');
  // Selecting a boolean spares the page a render at each new score. It changes only between none
  // and some points, while GamePoints follows the number itself.
  const hasPoints = useAppSelector(({ user }) => user.points > 0);
  // The donuts come first, so they lie behind the content. Points are left out at zero.
  return (
    <View style={PageStyles.container}>
      <HomePageBarContainer onExitGamePress={onExitGamePress} />
      <View style={PageStyles.contentContainer}>
        <DonutsBackground />
        <View style={styles.content}>
          <GameLogo />
          <StreaksBanner />
          <DailyStart />
          <StartEventPuzzleButton timeLeft={timeLeft} />
        </View>
        <ShowProfileButton style={styles.profile} />
        {hasPoints && <GamePoints style={styles.points} />}
      </View>
    </View>
  );
}

/**
 * The content's bottom margin is 10 less than the donuts' height, so it may reach slightly into
 * them. Profile and points are positioned absolutely and do not shift the centred column.
 */
const styles = StyleSheet.create({
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: vScaled(20),
    paddingHorizontal: scaled(24),
    paddingTop: vScaled(12),
    marginBottom: DONUTS_HEIGHT - vScaled(10),
  },
  profile: { position: 'absolute', top: scaled(12), right: scaled(12) },
  daily: { width: '100%', gap: vScaled(8) },
  dailyBox: { height: scaled(64), borderRadius: scaled(16) },
  dailyText: font('SofiaProBlack', 'h1', BaseColour.FRESH_WHITE),
  notice: { ...font('SofiaProRegular', 'h4'), textAlign: 'center' },
  points: { position: 'absolute', top: scaled(8), left: scaled(12) },
});
