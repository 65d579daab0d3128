/*
 * Draws one of marketing's cards in the guest's language and works out what its button does. The
 * words shown follow the language, but the action goes by the English text, so a translated button
 * behaves the same. A Transora card also needs an eligible guest, which is checked on each focus,
 * and stays hidden until then.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { AccountType } from '../../api/table/banking/accounts';
import { getLanguage } from '../../copy/copy';
import { useSheet } from '../../sheets/sheetContext';
import { OfferCard, useProductSelectionOnFocus } from '../components/OfferCard';
import { useClaimFlicklaneOffer } from '../useClaimFlicklaneOffer';
import { useOfferLink } from '../useOfferLink';
import { useTransoraEligibility } from '../useTransoraEligibility';
import { MediaCardTerms } from './MediaCardTerms';
import type { MediaCardContent, TextBlock } from './mediaCardContent';

/** The English text of a card's button decides what it does. */
const MediaCardButtonType = {
  LearnMore: 'Learn more',
  ApplyNow: 'Apply now',
  ClaimOffer: 'Claim offer',
} as const;

function useMediaCard() {
  const { openSheet } = useSheet();
  const handleCardPress = useProductSelectionOnFocus();
  return {
    handleLinkPress: useOfferLink(),
    onClaimPress: useClaimFlicklaneOffer(),
    // Marketing's cards apply for the credit card, whatever their text says.
    onApplyNowPressWrapper: () => handleCardPress(AccountType.credit),
    onTermsApplyPress: (termsHeader: string, linkHeader: string, termsContent?: TextBlock[]) =>
      openSheet({
        sheetContent: { bodyContent: <MediaCardTerms {...{ termsHeader, linkHeader, termsContent }} /> },
      }),
  };
}

/** A card that marketing edits in the content system. */
export function MediaCardHomePageV2({ cardContent }: { cardContent: MediaCardContent }) {
  const { header, description, hasTerms, termsButton, termsText, callToAction, imageUrl } = cardContent;
  const { handleLinkPress, onClaimPress, onApplyNowPressWrapper, onTermsApplyPress } = useMediaCard();
  const [showTransoraOffer, checkTransoraEligibility] = useTransoraEligibility();
  // The query reads this description from the English picture in both languages, so one word is
  // enough to compare with.
  const isTransora = cardContent.imageDescription === 'transora';
  useFocusEffect(
    useCallback(() => {
      if (isTransora) void checkTransoraEligibility();
    }, [isTransora, checkTransoraEligibility]),
  );
  // Must stand below the hooks: the check has to run while the card is hidden, or the card would
  // never appear.
  if (isTransora && !showTransoraOffer) return null;

  const language = getLanguage();
  function act() {
    // With 'Apply now' in English and 'Demander' in French, a French guest sees the latter and
    // applies. The match is exact, so 'apply now' falls through to the address, and without an
    // address in this language the press does nothing.
    const action = callToAction?.actionText?.en;
    const url = callToAction?.actionUrl?.[language];
    if (action === MediaCardButtonType.ApplyNow) onApplyNowPressWrapper();
    else if (action === MediaCardButtonType.ClaimOffer) void onClaimPress();
    else if (url) handleLinkPress(url, '');
  }

  const terms = {
    label: termsButton?.actionText?.[language],
    onPress: () => onTermsApplyPress('', '', termsText?.[language]),
  };
  return (
    <OfferCard
      source={{ uri: imageUrl }}
      heading={header?.[language]}
      description={description?.[language]}
      terms={hasTerms ? terms : undefined}
      button={{ label: callToAction?.actionText?.[language], onPress: act }}
    />
  );
}
