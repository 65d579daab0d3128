/*
 * Shows the game's logo in the picture chosen for the store's locale, with a label from the texts,
 * and lets it shrink where room is short.
 */
import { getGameLogo } from '../assets/imageContext';
import { GameImage } from '../components/atoms/GameImage';
import { PageStyles } from '../layout/pageStyles';
import { useAppSelector } from '../store/hooks';
import { customT } from '../texts/i18n';

export function GameLogo() {
  const locale = useAppSelector(({ global }) => global.locale);
  return (
    <GameImage
      name={getGameLogo(locale)}
      accessibilityLabel={customT('kelmsWordChallenge')}
      style={[PageStyles.logoImage, { flexShrink: 1 }]}
    />
  );
}
