/*
 * Renders two outline buttons for gift cards: one opens the page where a card is added, the other
 * the page that moves a prepaid card's balance. Neither changes any data itself. The transfer
 * button passes the card's current balance along as navigation state.
 */
import { useIntl } from 'react-intl';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { CARD_ALIAS_TRANSLATION_ID } from '../../model/paymentMethod';
import { ADD_NEW_GIFT_CARD_TRANSLATION_ID } from '../model/messageIds';
import type { GiftCardMethod } from '../model/methods';

export function AddGiftCardButton() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { logAddPaymentMethodClick } = useMParticleContext();
  function open() {
    // Logged before navigating, so the click counts even if the guest then adds nothing.
    logAddPaymentMethodClick();
    navigate(routes.addGiftCard);
  }
  return (
    <ActionButton fullWidth variant={ActionButtonVariants.OUTLINE} onPress={open} testID="add-new-gift-card">
      {formatMessage({ id: ADD_NEW_GIFT_CARD_TRANSLATION_ID })}
    </ActionButton>
  );
}

export function TransferGiftCardButton({ prepaidMethod }: { prepaidMethod?: GiftCardMethod }) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  // The hooks above run with or without a card. This return has to stay below them, because React
  // needs the same hooks in the same order at every render.
  if (!prepaidMethod) return null;
  const cardAlias = formatMessage({ id: CARD_ALIAS_TRANSLATION_ID });
  return (
    <ActionButton
      fullWidth
      transparent
      variant={ActionButtonVariants.OUTLINE}
      onPress={() => navigate(routes.transferGiftCard, { state: { currentBalance: prepaidMethod.balance } })}
      _text={{ textAlign: 'center' }}
      testID="transfer-gift-card"
    >
      {formatMessage({ id: 'transferBalanceFromPrepaidCard' }, { cardAlias })}
    </ActionButton>
  );
}
