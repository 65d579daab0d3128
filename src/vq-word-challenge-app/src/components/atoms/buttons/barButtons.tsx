/*
 * Ready-made icon buttons for closing, leaving the game, going back and switching the sound. They
 * turn off the usual click and play a pop of their own before they call the caller's onPress.
 */
import { useSoundContext } from '../../../assets/SoundProvider';
import { AdjustedIconSize } from '../../../layout/sizes';
import { PageEnum } from '../../../model/enums';
import { setCurrentPage } from '../../../store/globalSlice';
import { useAppDispatch } from '../../../store/hooks';
import { customT } from '../../../texts/i18n';
import { IconButton, type IconButtonProps } from './IconButton';

export interface BarButtonProps extends Pick<IconButtonProps, 'style' | 'accessibilityLabel'> {
  onPress?: () => void;
}

export function CloseButton({ onPress, ...button }: BarButtonProps) {
  const { playClosePopSound } = useSoundContext();
  const press = () => {
    playClosePopSound();
    onPress?.();
  };
  // The label stands before the caller's props and can be replaced; the icon and the press stand
  // after them and can't.
  return (
    <IconButton
      accessibilityLabel={customT('close')}
      {...button}
      iconProps={{ name: 'CloseIcon', size: AdjustedIconSize.medium }}
      playSound={false}
      onPress={press}
    />
  );
}

/**
 * A CloseButton with another default label, which a caller's own still overrides.
 */
export const ExitGameButton = (button: BarButtonProps) => (
  <CloseButton accessibilityLabel={customT('exitGame')} {...button} />
);

/**
 * Goes to the Home page by itself; onPress is an extra that runs after the dispatch.
 */
export function BackButton({ style, onPress }: BarButtonProps) {
  const { playClosePopSound } = useSoundContext();
  const dispatch = useAppDispatch();
  const press = () => {
    playClosePopSound();
    dispatch(setCurrentPage(PageEnum.Home));
    onPress?.();
  };
  return (
    <IconButton
      accessibilityLabel={customT('back')}
      iconProps={{ name: 'BackIcon', size: AdjustedIconSize.large }}
      playSound={false}
      style={style}
      onPress={press}
    />
  );
}

export function SoundToggleButton({ style, onPress }: BarButtonProps) {
  const { isMuted, toggleIsMuted, playOpenPopSound } = useSoundContext();
  const press = async () => {
    // Awaited so that the pop comes once the switch is done. If it rejects, neither the pop nor
    // onPress follows.
    await toggleIsMuted();
    playOpenPopSound();
    onPress?.();
  };
  // The icon shows the present state, but the label names what a press will do: while muted they
  // are SoundOffIcon and soundOn.
  return (
    <IconButton
      accessibilityLabel={customT(isMuted ? 'soundOn' : 'soundOff')}
      iconProps={{ name: isMuted ? 'SoundOffIcon' : 'SoundOnIcon', size: AdjustedIconSize.large }}
      playSound={false}
      style={style}
      onPress={press}
    />
  );
}
