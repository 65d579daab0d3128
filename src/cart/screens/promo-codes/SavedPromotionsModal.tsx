/*
 * Shows the guest's redeemable saved promotions as a radio group in a modal, or a notice if there
 * are none. Choosing one only marks it; the button in the footer hands it to the parent. The
 * choice is local state, so it is gone once the modal is unmounted.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { countDown } from '@/core/time/countdown';
import { blockContentToPlainText } from '@/loyalty/model/blockContent';
import type { EvaluatedOffer } from '@/loyalty/model/offers/evaluatedOffer';
import ActionButton from '@/ui/buttons/ActionButton';
import { RadioIndicator } from '@/ui/controls/RadioIndicator';
import { List, ListItem, ListItemContent, ListItemSubtext, ListItemTitle } from '@/ui/layout/styledList';
import { Modal } from '@/ui/modal/Modal';
import { ModalHeading } from '@/ui/modal/modalParts';
import { Center, Pressable, Text } from '@/universal-components';

/**
 * Selecting doesn't call onDismiss, so the parent has to close the modal in onSelectPromotion
 * itself.
 */
interface SavedPromotionsModalProps {
  onDismiss: () => void;
  onSelectPromotion: (offer: EvaluatedOffer) => void;
  cartPromoCodeOffers: readonly EvaluatedOffer[];
}

/**
 * Holds no state: the modal decides which promotion is chosen, which keeps the choice to one at a
 * time. The countdown is left out for an offer without an expiry date.
 */
function Promotion({
  offer,
  isChosen,
  onChoose,
}: {
  offer: EvaluatedOffer;
  isChosen: boolean;
  onChoose: () => void;
}) {
  const { formatMessage } = useIntl();
  return (
    <ListItem activeHighlight={isChosen}>
      <Pressable
        alignItems="center"
        aria-checked={isChosen}
        flexDirection="row"
        onPress={onChoose}
        pl="4"
        role="radio"
      >
        <RadioIndicator isSelected={isChosen} />
        <ListItemContent flex={1} gap="0.5">
          <ListItemTitle>{blockContentToPlainText(offer.name?.localeRaw)}</ListItemTitle>
          <ListItemSubtext>{blockContentToPlainText(offer.description?.localeRaw)}</ListItemSubtext>
          {offer.expiresOnDatetime && (
            <ListItemSubtext bold>{countDown(offer.expiresOnDatetime, formatMessage)}</ListItemSubtext>
          )}
        </ListItemContent>
      </Pressable>
    </ListItem>
  );
}

export function SavedPromotionsModal({
  onDismiss,
  onSelectPromotion,
  cartPromoCodeOffers,
}: SavedPromotionsModalProps) {
  const { formatMessage } = useIntl();
  // Undefined until the guest chooses, so nothing is preselected and the button starts disabled.
  const [chosen, setChosen] = useState<EvaluatedOffer>();
  // Of three offers with one not redeemable, two are listed. If none is left, the notice takes the
  // place of the list.
  const promotions = cartPromoCodeOffers.filter(({ isRedeemable }) => isRedeemable);
  const heading = formatMessage({ id: 'choosePromotion' });
  // The button is also disabled if the list empties after a choice was made. The chosen row is
  // matched by `_id` and not by object, so it stays marked when the offers are loaded again as new
  // objects.
  return (
    <Modal
      footer={
        <Center borderColor="token.border-color-default" borderTopWidth={1} p="4" width="full">
          <ActionButton
            fullWidth
            isDisabled={!chosen || promotions.length === 0}
            maxWidth={400}
            onPress={() => chosen && onSelectPromotion(chosen)}
            testID="apply-promotion-button"
          >
            {formatMessage({ id: 'apply' })}
          </ActionButton>
        </Center>
      }
      header={<ModalHeading testID="saved-promotions">{heading}</ModalHeading>}
      mParticleEventData={{ modalAppearanceEventMessage: 'Saved Promotions' }}
      onDismiss={onDismiss}
    >
      {promotions.length === 0 ? (
        <Center flex={1} gap="2" px="8" testID="promotion-not-found">
          <Text bold fontSize="xl" textTransform="uppercase">
            {formatMessage({ id: 'noneFound' })}
          </Text>
          <Text textAlign="center" variant="copyTwo">
            {formatMessage({ id: 'noSavedPromotions' })}
          </Text>
        </Center>
      ) : (
        <List accessibilityLabel={heading} role="radiogroup">
          {promotions.map((offer) => (
            <Promotion
              isChosen={offer._id === chosen?._id}
              key={offer._id}
              offer={offer}
              onChoose={() => setChosen(offer)}
            />
          ))}
        </List>
      )}
    </Modal>
  );
}
