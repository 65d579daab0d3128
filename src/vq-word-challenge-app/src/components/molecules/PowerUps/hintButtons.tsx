/*
 * Provides the three hint buttons that sit in the corners of their parent. HintButton holds what
 * they share: the count from the store, the badge and the short lock after a press. Each exported
 * button adds its icon, corner, sound and store action, and takes its logging and dispatch from
 * useHintTools. The buttons do not lower the count themselves; they show whatever the hintsLeft
 * selector returns after the action.
 */
import { useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { useTimeout } from '@/core/utils/useTimeout';
import { useEventLogger } from '../../../analytics/useEventLogger';
import { EventNamesEnum, EventPathEnum, EventTypeEnum } from '../../../analytics/vocabulary';
import type { ImageName } from '../../../assets/imageFiles';
import { useSoundContext } from '../../../assets/SoundProvider';
import { AdjustedIconSize, scaled } from '../../../layout/sizes';
import { useAppDispatch, useAppSelector, useGameModeState } from '../../../store/hooks';
import { hintsLeft, invokeLetterHint, invokeWordHint } from '../../../store/playActions';
import { customT } from '../../../texts/i18n';
import { IconButton } from '../../atoms/buttons/IconButton';
import { ResponsiveText } from '../../atoms/ResponsiveText';
import { badgeText, CountBadge } from './CountBadge';

/**
 * A press locks the button for this long, so that a quick double tap does not use two hints.
 */
const BUSY_MS = 300;
const edge = scaled(10);

interface HintButtonProps {
  /**
   * Picks the selector in hintsLeft and also forms the translation key, as in singleLetterHint, so
   * each kind needs a text of that name.
   */
  kind: keyof typeof hintsLeft;
  icon: ImageName;
  corner: ViewStyle;
  onUse: () => void;
}

function HintButton({ kind, icon, corner, onUse }: HintButtonProps) {
  const count = useAppSelector(hintsLeft[kind]);
  const [isBusy, setIsBusy] = useState(false);
  // Runs only while busy; its end unlocks the button.
  useTimeout(() => setIsBusy(false), isBusy && BUSY_MS);
  const press = () => {
    // The lock is set before the hint is used, and the render that follows disables the button.
    setIsBusy(true);
    onUse();
  };
  // Both an empty count and the lock disable the button, but only the empty count fades the icon,
  // so it does not flicker at each press. The button's own sound is off because onUse plays one
  // for its kind.
  return (
    <IconButton
      accessibilityLabel={customT('hintsLeft', { hint: customT(`${kind}Hint`), count })}
      disabled={count === 0 || isBusy}
      iconProps={{ name: icon, size: AdjustedIconSize.xxxLarge, style: count === 0 && styles.spent }}
      playSound={false}
      style={[styles.button, corner]}
      onPress={press}
    >
      <CountBadge isStretched={count > 9}>
        <ResponsiveText allowFontScaling={false} style={badgeText}>
          {count}
        </ResponsiveText>
      </CountBadge>
    </IconButton>
  );
}

/**
 * Calls hooks, so it must run unconditionally at the top of a component.
 */
function useHintTools(elementName: string) {
  const { logElementClicked, levelId } = useEventLogger();
  const level = useGameModeState('currentLevel');
  // One press counts as one hint used, however many letters it uncovers.
  const log = () =>
    logElementClicked({
      path: EventPathEnum.KELMSWORDCHALLENGE_GAME,
      element_name: elementName,
      element: EventTypeEnum.BUTTON,
      element_action: { player_level: String(level), stage_id: levelId, hints_used: '1' },
    });
  return { log, dispatch: useAppDispatch(), sounds: useSoundContext() };
}

export function SingleLetterHintButton() {
  const { log, dispatch, sounds } = useHintTools(EventNamesEnum.MAGNIFYING_GLASS_POWER_UP);
  const use = () => {
    sounds.playPowerUp1Sound();
    log();
    // The argument is the one difference in action between the two letter hints: 1 here, 3 for the
    // brush.
    dispatch(invokeLetterHint(1));
  };
  return (
    <HintButton
      kind="singleLetter"
      icon="MagnifyingGlassIcon"
      corner={{ top: edge, right: edge }}
      onUse={use}
    />
  );
}

export function MultiLetterHintButton() {
  const { log, dispatch, sounds } = useHintTools(EventNamesEnum.PAINT_BRUSH_POWER_UP);
  const use = () => {
    sounds.playPowerUp2Sound();
    log();
    dispatch(invokeLetterHint(3));
  };
  return (
    <HintButton kind="multiLetter" icon="PaintbrushIcon" corner={{ bottom: edge, left: edge }} onUse={use} />
  );
}

export function WordHintButton() {
  const { log, dispatch, sounds } = useHintTools(EventNamesEnum.TARGET_POWER_UP);
  const use = () => {
    sounds.playPowerUp3Sound();
    // Here the dispatch comes before the log. The level and its id were read at render, so the log
    // still carries the values from before the action.
    dispatch(invokeWordHint());
    log();
  };
  return <HintButton kind="fullWord" icon="TargetIcon" corner={{ bottom: edge, right: edge }} onUse={use} />;
}

const styles = StyleSheet.create({ button: { position: 'absolute', zIndex: 999 }, spent: { opacity: 0.5 } });
