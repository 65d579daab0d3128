/*
 * Shows one picked offer as a card that opens the offer sheet. The activation handler goes to the
 * sheet, and its success comes back here as a remembered token, so the card's title can change
 * without waiting for new offer data. The remaining offers appear only as a count.
 */
import { useState } from 'react';
import { useLocalization } from '@/core/locale/localizationContext';
import { useOfferSheet } from '@/loyalty/components/offer-sheet/useOfferSheet';
import type { OfferModuleEntry } from '@/loyalty/offers-module/offerModuleEntry';
import { useHandleActivateOffer } from '@/loyalty/offers-module/useHandleActivateOffer';
import { Text } from '@/vq-design-system/src';
import { OffersFilled } from '../components/pictures';
import type { OfferPick } from '../model/quickActions';
import { ActionCard } from './ActionCard';
import { AnimatedImage } from './AnimatedImage';

interface OfferQuickActionProps {
  currentOffer: OfferPick;
  /** The offers from which it was picked. */
  shownOffers: readonly OfferModuleEntry[];
  /**
   * Changes only the name under which a press is logged; the offer stays visible and can be opened
   * during a refresh.
   */
  isLoading: boolean;
}

const picture = { width: 72, height: 72, borderRadius: 36 };

/** Opens the offer's sheet, where it can be activated. */
export function OfferQuickAction({
  currentOffer: { offer, type },
  shownOffers,
  isLoading,
}: OfferQuickActionProps) {
  const { getLocalizedStringById, getLocalizedStringByIdWithValues } = useLocalization();
  const { ui, data } = offer;
  // Holds the token of the activated offer rather than a plain yes or no. If another offer takes
  // this card's place, its token differs and it doesn't inherit the activated state.
  const [activatedToken, setActivatedToken] = useState<string>();
  // True as soon as either the loaded data or this card's own activation says so.
  const isActivated = data.isActivated || activatedToken === data.tokenId;
  const { handleActivateOffer } = useHandleActivateOffer({
    ...data,
    offerName: ui.name,
    setIsActivated: () => setActivatedToken(data.tokenId),
  });
  const { setOfferSheetOpen } = useOfferSheet({ handleActivateOffer });
  // The offer on the card isn't counted: four shown offers give "3 more", and a single one gives
  // 0, which hides the line.
  const others = shownOffers.length - 1;

  return (
    <ActionCard
      title={getLocalizedStringById(
        type === 'quickActionUnactivated' && isActivated ? 'quickActionActivated' : type,
      )}
      body={ui.name}
      bodyLines={2}
      action={isLoading ? 'offer_refreshing' : 'offer'}
      picture={
        ui.image ? (
          <AnimatedImage source={{ uri: ui.image }} style={picture} />
        ) : (
          <OffersFilled color="primary" />
        )
      }
      testID="offer-quick-action"
      onPress={() => setOfferSheetOpen(true, offer, isActivated)}
    >
      {others > 0 && (
        <Text variant="labelXs" color="primaryAccent_1" numberOfLines={1}>
          {getLocalizedStringByIdWithValues('quickActionMoreOffers', { count: others })}
        </Text>
      )}
    </ActionCard>
  );
}
