/*
 * Reads a card number from the sign-up route and shows it in a disabled field, so the guest can
 * see but not change it.
 */
import { useIntl } from 'react-intl';
import type { MessageId } from '@/core/locale/messageId';
import { ROUTES } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { TextInput } from '@/ui/inputs/TextInput';
import { Box } from '@/universal-components';
import { PHYSICAL_CARD_NUMBER_PARAM } from './campaign';

export const CARD_NUMBER_INPUT_LABEL_ID: MessageId = 'cardNumber';

/** Shows the loyalty card that the new account will get. */
export function PhysicalCardCampaignFields() {
  const { formatMessage } = useIntl();
  const cardNumber = useScreenParams(ROUTES.SIGNUP)[PHYSICAL_CARD_NUMBER_PARAM];
  // A route without a number, or with an empty one or 0, shows no field. Numeric parameters are
  // turned into text below.
  if (!cardNumber) return null;
  const label = formatMessage({ id: CARD_NUMBER_INPUT_LABEL_ID });
  return (
    <Box mt="4">
      <TextInput
        label={label}
        accessibilityLabel={label}
        value={String(cardNumber)}
        isDisabled
        testID="card-number-input"
      />
    </Box>
  );
}
