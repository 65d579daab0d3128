/*
 * Fetches the picture of an account's card on mounting and hands it to the holder, which decides
 * whether it is shown. A parent can fetch again through `ref`.
 */
import { type Ref, useEffect, useImperativeHandle } from 'react';
import { useActivatedCard } from '../../accounts/cardSelectors';
import type { AccountType } from '../../api/table/banking/accounts';
import { appEnv } from '../../session/environment';
import { useFetchCardImage } from '../useFetchCardImage';
import { CardImageHolder } from './CardImageHolder';

interface CardImageHandle {
  fetchCardImage(): Promise<void>;
}

interface CardImageProps {
  accountType: AccountType;
  isLoginSuccess?: boolean;
  ref?: Ref<CardImageHandle>;
}

export function CardImage({ accountType, isLoginSuccess, ref }: CardImageProps) {
  const { cardImage, fetchCardImage } = useFetchCardImage(appEnv, accountType);
  const card = useActivatedCard(accountType);
  // The dependency keeps the handle from calling an outdated function.
  useImperativeHandle(ref, () => ({ fetchCardImage }), [fetchCardImage]);
  // Runs again whenever `fetchCardImage` changes, so the hook has to keep that function stable
  // between renders.
  useEffect(() => {
    void fetchCardImage();
  }, [fetchCardImage]);
  return (
    <CardImageHolder
      accountType={accountType}
      cardImageUri={cardImage}
      isFrozen={card?.isFrozen}
      isLoginSuccess={isLoginSuccess}
    />
  );
}
