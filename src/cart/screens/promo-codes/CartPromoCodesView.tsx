/*
 * Draws the promo code section from its props and reports the guest's actions through callbacks. A
 * disclosure row opens and closes a body with the code field, the message about the last code and
 * the buttons for saved promotions and removal. The list of saved promotions and the dialog for
 * switching offers sit outside that body, so they don't depend on its being open. Which of them
 * shows is decided by the owner of the props.
 */
import { useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import type { HostInstance } from 'react-native';
import { daylight } from '@/brand/palette';
import type { MessageId } from '@/core/locale/messageId';
import type { EvaluatedOffer } from '@/loyalty/model/offers/evaluatedOffer';
import ConfirmDialog from '@/ui/dialogs/ConfirmDialog';
import { revealAnswer } from '@/ui/layout/useRevealFocusedField';
import { OnceShown } from '@/ui/lazy/OnceShown';
import Styles from '@/ui/legacy-styles/styles';
import { Box, Divider, HStack, Text } from '@/universal-components';
import { DisclosureRow } from '../../components/DisclosureRow';
import { CartItemButton } from '../../components/lines/cartItemParts';
import { InputWithButton, type TextChange } from './InputWithButton';
import { SavedPromotionsModal } from './SavedPromotionsModal';

/**
 * The view keeps none of these values itself. The owner has to feed each change back, or the field
 * and the dialogs won't move.
 */
interface CartPromoCodesViewProps {
  codeInput: string;
  onChangeInput: (event: TextChange) => void;
  onSubmit: (code: string) => void;
  isLoading?: boolean;
  isExpanded: boolean;
  setIsExpanded: (isExpanded: boolean) => void;
  /**
   * Wins over errorMessage if both are set.
   */
  errorMessageId?: MessageId;
  /** For an error whose text has values. */
  errorMessage?: string;
  appliedOfferName?: string;
  appliedOfferDescription?: string;
  /** The cart doesn't meet the applied offer's requirements. */
  appliedOfferError?: boolean;
  removeAppliedOffer: () => void;
  cartPromoCodeOffers: readonly EvaluatedOffer[];
  showSavedPromotionsModal: boolean;
  onSelectedSavedPromotion: (offer: EvaluatedOffer) => void;
  /**
   * A dismissal of the list passes true as the second argument; opening it passes only the first.
   */
  updateSavedPromotionsModal: (show: boolean, dismissed?: boolean) => void;
  /**
   * The owner sets this when an offer would replace another, and the guest's answer comes back
   * through the two callbacks below.
   */
  showConfirmSwitchOffersDialog: boolean;
  onConfirmSwitchOffers: () => void;
  onCancelSwitchOffers: () => void;
}

/**
 * Made once at module level. Creating such components during a render would give them a new
 * identity each time and remount their text.
 */
const Note = Text.withConfig({ variant: 'copyOne', fontSize: 'sm' });
const ErrorNote = Note.withConfig({ color: Styles.color.error, mt: '2' });

/**
 * The error arrives here as finished text, whichever of the two error props it came from.
 */
type MessageProps = Pick<
  CartPromoCodesViewProps,
  'appliedOfferName' | 'appliedOfferDescription' | 'appliedOfferError'
> & { error?: string; isApplied: boolean };

/** What has become of the typed code. Screen readers read it out. */
function CodeMessage({ error, isApplied, ...offer }: MessageProps) {
  const { formatMessage } = useIntl();
  // An error goes before the applied offer's name. If an offer is applied and the guest then tries
  // a bad code, the answer changes from the name to the error and is revealed, though both are
  // drawn.
  const answer = error ?? (isApplied ? offer.appliedOfferName : undefined);
  const box = useRef<HostInstance>(null);
  // Starts with the first render's answer, so an offer that was applied earlier isn't revealed
  // merely because the section appears.
  const lastAnswer = useRef(answer);
  useEffect(() => {
    if (answer && answer !== lastAnswer.current) revealAnswer(box.current);
    // Recorded even when there is no answer. An error that is cleared by typing and then comes
    // back is thus new again: from the error to undefined to the same error reveals it a second
    // time.
    lastAnswer.current = answer;
  }, [answer]);
  // The box is rendered even when it has nothing to say. Screen readers announce changes inside a
  // live region reliably only if the region was there before its text.
  return (
    <Box aria-live="polite" ref={box} testID="cart-promo-code-message-container">
      {error ? <ErrorNote testID="cart-promo-code-error-message">{error}</ErrorNote> : null}
      {isApplied && (
        <>
          <Note bold color={daylight.success} mt="2" testID="cart-promo-code-success-name">
            {offer.appliedOfferName}
          </Note>
          <Note testID="cart-promo-code-success-description">{offer.appliedOfferDescription}</Note>
          {offer.appliedOfferError && (
            <ErrorNote testID="cart-promo-code-offer-error-message">
              {formatMessage({ id: 'cartPromotionOfferRequirementsNotMetError' })}
            </ErrorNote>
          )}
        </>
      )}
    </Box>
  );
}

export function CartPromoCodesView(props: CartPromoCodesViewProps) {
  const { isExpanded, errorMessageId, appliedOfferName, updateSavedPromotionsModal } = props;
  const { formatMessage } = useIntl();
  const error = errorMessageId ? formatMessage({ id: errorMessageId }) : props.errorMessage;
  // Needs both a name and a description, so an offer lacking either shows no success message and
  // no remove button.
  const isApplied = Boolean(appliedOfferName && props.appliedOfferDescription);
  // Takes the field and its button out of the tab order while the section is closed.
  const tabIndex = isExpanded ? 0 : -1;

  // Closing hides the body with `display` instead of dropping the box. The row shows the offer's
  // name only while closed, as the open body shows it already. Cancelling and dismissing the
  // switch dialog share one callback, so closing it counts as a no.
  return (
    <Box testID="cart-promo-code-container">
      <DisclosureRow
        accessibilityLabel={formatMessage({ id: 'togglePromoCodeAria' })}
        action={formatMessage({ id: 'togglePromoCode' })}
        detail={isExpanded ? undefined : appliedOfferName}
        icon="offer"
        isExpanded={isExpanded}
        onPress={() => props.setIsExpanded(!isExpanded)}
        testID="cart-promo-code-toggle-button"
        title={formatMessage({ id: 'promoCodeCTA' })}
      />
      <Box display={isExpanded ? 'flex' : 'none'}>
        <OnceShown isShown={isExpanded}>
          <InputWithButton
            buttonLabel={formatMessage({ id: 'apply' })}
            buttonTabIndex={tabIndex}
            isLoading={props.isLoading}
            label={formatMessage({ id: 'enterPromoCode' })}
            name="cartPromoCode"
            onChange={props.onChangeInput}
            onSubmit={props.onSubmit}
            tabIndex={tabIndex}
            value={props.codeInput}
          />
          <CodeMessage {...props} error={error} isApplied={isApplied} />
          <HStack flexWrap="wrap" justifyContent="space-between" mx="-2">
            <CartItemButton
              accessibilityLabel={formatMessage({ id: 'togglePromotionModalAria' })}
              onPress={() => updateSavedPromotionsModal(true)}
              testID="toggle-promotion-modal"
            >
              {formatMessage({ id: 'togglePromotionModal' })}
            </CartItemButton>
            {isApplied && (
              <CartItemButton
                accessibilityLabel={formatMessage({ id: 'removeAppliedCartPromoCodeAriaLabel' })}
                onPress={props.removeAppliedOffer}
                testID="cart-promo-code-remove-button"
              >
                {formatMessage({ id: 'remove' })}
              </CartItemButton>
            )}
          </HStack>
        </OnceShown>
      </Box>
      {props.showSavedPromotionsModal && (
        <SavedPromotionsModal
          cartPromoCodeOffers={props.cartPromoCodeOffers}
          onDismiss={() => updateSavedPromotionsModal(false, true)}
          onSelectPromotion={props.onSelectedSavedPromotion}
        />
      )}
      {props.showConfirmSwitchOffersDialog && (
        <ConfirmDialog
          body={formatMessage({ id: 'replaceOffer' })}
          cancelLabel={formatMessage({ id: 'no' })}
          confirmLabel={formatMessage({ id: 'yes' })}
          heading={formatMessage({ id: 'oneOfferPerOrder' })}
          modalAppearanceEventMessage="Confirm Replace Coupon"
          onCancel={props.onCancelSwitchOffers}
          onConfirm={props.onConfirmSwitchOffers}
          onDismiss={props.onCancelSwitchOffers}
          showDialog
        />
      )}
      <Divider bg="token.border-color-default" />
    </Box>
  );
}
