/*
 * Chooses the picture that stands for a card: the real one after a sign-in, else a given static
 * one, else the masked back.
 */
import type { ImageSourcePropType } from 'react-native';
import type { AccountType } from '../../api/table/banking/accounts';
import { getCopy, getLanguage } from '../../copy/copy';
import { cardPictures } from '../cardPictures';
import { CardPicture } from './CardPicture';

interface CardImageHolderProps {
  accountType: AccountType;
  cardImageUri?: string;
  isFrozen?: boolean;
  /** The holder has just proved who they are, and may see the card's numbers. */
  isLoginSuccess?: boolean;
  staticImage?: ImageSourcePropType;
}

export function CardImageHolder({
  accountType,
  cardImageUri,
  isFrozen,
  isLoginSuccess,
  staticImage,
}: CardImageHolderProps) {
  const copy = getCopy().cardPicture;
  // Returns even when no picture has arrived. The frame then stays empty and the masked back
  // doesn't appear.
  if (isLoginSuccess) {
    const source = cardImageUri ? { uri: cardImageUri } : undefined;
    return <CardPicture source={source} alt={copy.revealed} isDimmed={isFrozen} />;
  }
  if (staticImage) return <CardPicture source={staticImage} alt={copy.front} isDimmed={isFrozen} />;
  // `credit` in `fr` gives `creditBackFr`. A new language needs a picture for each account type.
  return (
    <CardPicture
      source={cardPictures.maskedBack[accountType][getLanguage()]}
      alt={copy.masked}
      isDimmed={isFrozen}
    />
  );
}
