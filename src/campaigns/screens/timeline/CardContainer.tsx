/*
 * Shows the timeline as placeholders, an error with a retry button, an empty state or a list of
 * cards. A press on a card leads, depending on its contents, to an offer, the sharing modal, the
 * game or a voucher. The modals opened here belong to this component's own state, while the game
 * is started through the callback from outside.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { Box, Skeleton, VStack } from '@/universal-components';
import { useLiftLidTabsContext } from '../../liftLidTabsContext';
import { LtldModalSectionTypes, TimelineEventType } from '../../model/constants';
import type { TimelineCard } from '../../model/timelineCards';
import type { NoDataContent } from '../../model/timelineTextProxy';
import { useLiftLidModal } from '../modal/useLiftLidModal';
import { Card } from './Card';
import { ErrorData, NoData } from './emptyStates';
import { OfferRedemptionModal } from './OfferRedemptionModal';
import { CARD_HEIGHT, CARD_ROW_GAP } from './timelineParts';
import { useTimelineSelectOffer } from './useTimelineSelectOffer';

/**
 * Uses the shared row gap, and the placeholders use the shared card height, so the list keeps its
 * measure when the cards arrive.
 */
const List = VStack.withConfig({ width: 'full', maxWidth: '600px', space: `${CARD_ROW_GAP}px` });

/** A claimed prize with a code keeps its button, so that the guest can look at the code again. */
const hasVoucher = ({ eventType, redemptionCode }: TimelineCard) =>
  eventType === 'claimed' && Boolean(redemptionCode);

interface CardContainerProps {
  cards: readonly TimelineCard[];
  isLoading: boolean;
  hasFailed: boolean;
  noDataContent: NoDataContent;
  startGameplay: (referenceId: string) => void;
}

export function CardContainer({
  cards,
  isLoading,
  hasFailed,
  noDataContent,
  startGameplay,
}: CardContainerProps) {
  const { formatMessage } = useIntl();
  const { reloadTimeline } = useLiftLidTabsContext();
  const { openOffer, closeOfferModal, selectOffer } = useTimelineSelectOffer();
  const { LtldModal, isModalOpen, openModal, ...modal } = useLiftLidModal();
  // The card whose voucher was asked for last; the modal reads its data from here.
  const [cardData, setCardData] = useState<TimelineCard>();

  // The order of the checks matters. A claimed card with an offer opens that offer even if it also
  // has a code, and whatever is neither an offer, a share nor a voucher is taken for a roll to
  // play.
  const handleCardPress = (card: TimelineCard) => {
    if (card.offerStatus) return selectOffer(card.offerStatus.offerId);
    if (card.eventType === TimelineEventType.SHARED)
      return openModal({ section: LtldModalSectionTypes.Share, isTabbedModal: false })();
    if (!hasVoucher(card)) return startGameplay(card.eventReferenceId);
    setCardData(card);
    openModal({ section: LtldModalSectionTypes.VoucherModal, isTabbedModal: false })();
  };

  // Loading and failure come before the check for an empty list; otherwise a guest whose timeline
  // is not known yet would be told that it is empty.
  if (isLoading) {
    return (
      <List>
        {[0, 1, 2].map((row) => (
          <Skeleton key={row} height={`${CARD_HEIGHT}px`} borderRadius={16} />
        ))}
      </List>
    );
  }
  if (hasFailed) {
    // The error borrows its picture from the empty state and brings its own texts.
    const { image, imageAlt } = noDataContent;
    return (
      <Box width="full" alignItems="center">
        <ErrorData
          errorContent={{
            image,
            imageAlt,
            text: formatMessage({ id: 'ltldTimelineFailed' }),
            buttonText: formatMessage({ id: 'orderNow' }),
          }}
        />
        <ActionButton mt="3" variant={ActionButtonVariants.OUTLINE} onPress={reloadTimeline}>
          {formatMessage({ id: 'retry' })}
        </ActionButton>
      </Box>
    );
  }
  if (cards.length === 0) return <NoData noDataContent={noDataContent} />;
  // A voucher card is copied with disabled set to false, which leaves the card in the list
  // untouched. Activating an offer reloads the timeline, so that its card can change.
  return (
    <>
      <List>
        {cards.map((card) => (
          <Card
            key={card.uid}
            data={hasVoucher(card) ? { ...card, disabled: false } : card}
            handleCardPress={handleCardPress}
          />
        ))}
      </List>
      {isModalOpen && <LtldModal {...modal} cardData={cardData} />}
      {openOffer && (
        <OfferRedemptionModal offer={openOffer} onDismiss={closeOfferModal} onActivated={reloadTimeline} />
      )}
    </>
  );
}
