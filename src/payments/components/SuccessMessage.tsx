/*
 * Tells the guest that loading the card has succeeded, with the new balance in the text and one
 * button that calls `onClose`. It does no formatting and keeps no state.
 */
import { useIntl } from 'react-intl';
import ActionButton from '@/ui/buttons/ActionButton';
import { Center, Icon, theme } from '@/universal-components';
import { CARD_ALIAS_TRANSLATION_ID } from '../model/paymentMethod';
import { Actions, Heading, Info, Page } from './layout';

/** Money has reached the KelmCard. `amount` is its new balance, ready to show. */
export function SuccessMessage({ amount, onClose }: { amount: string; onClose: () => void }) {
  const { formatMessage } = useIntl();
  // Translated first, because it is inserted as plain text into the balance message below. The
  // `alert` role lets a screen reader announce the result without a change of focus.
  const cardAlias = formatMessage({ id: CARD_ALIAS_TRANSLATION_ID });
  return (
    <Page>
      <Center flexGrow={1} minHeight={400} gap="3" role="alert">
        <Icon variant="checkFill" size="16" color={theme.token('text-active')} />
        <Heading fontSize="3xl" lineHeight={36}>
          {formatMessage({ id: 'success' })}
        </Heading>
        <Info>{formatMessage({ id: 'yourNewCardBalance' }, { cardAlias, amount })}</Info>
      </Center>
      <Actions>
        <ActionButton fullWidth onPress={onClose} testID="close-now">
          {formatMessage({ id: 'closeWindow' })}
        </ActionButton>
      </Actions>
    </Page>
  );
}
