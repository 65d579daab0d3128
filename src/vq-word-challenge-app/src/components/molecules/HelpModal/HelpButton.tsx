/*
 * Draws the help icon and, beside it, the help sheet that it opens. The open state lives here: a
 * press flips it and the sheet's onClose clears it. HelpModal also marks the first-time help as
 * completed when it closes, which is what turns isUnseenInPlay false afterwards.
 */
import { useState } from 'react';
import { useSoundContext } from '../../../assets/SoundProvider';
import { useDailyLevelContext } from '../../../contexts/DailyLevelsContextProvider';
import { AdjustedIconSize } from '../../../layout/sizes';
import { GameModeEnum, PageEnum } from '../../../model/enums';
import { useAppSelector } from '../../../store/hooks';
import { customT } from '../../../texts/i18n';
import type { BarButtonProps } from '../../atoms/buttons/barButtons';
import { IconButton } from '../../atoms/buttons/IconButton';
import { HelpModal } from './HelpModal';

/** Over a player's very first level the help opens unasked. */
export function HelpButton({ style, onPress }: BarButtonProps) {
  const { playOpenPopSound } = useSoundContext();
  const { isFTUELevel } = useDailyLevelContext();
  const isUnseenInPlay = useAppSelector(
    ({ global, game }) =>
      !global.ftueCompleted &&
      global.currentPage === PageEnum.Game &&
      game.gameMode === GameModeEnum.DailyPuzzle,
  );
  // useState reads this value on the first render alone, so a later change of page, mode or level
  // neither opens nor closes the help.
  const [isOpen, setIsOpen] = useState(isUnseenInPlay && isFTUELevel);
  const press = () => {
    // The sound is played here, hence playSound={false} on the button.
    playOpenPopSound();
    setIsOpen(!isOpen);
    onPress?.();
  };
  return (
    <>
      <IconButton
        accessibilityLabel={customT('howToPlay')}
        iconProps={{ name: 'HelpIcon', size: AdjustedIconSize.large }}
        playSound={false}
        style={style}
        onPress={press}
      />
      <HelpModal isVisible={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}
