import { FormattedMessage, useIntl } from 'react-intl';
import { Text } from 'react-native';
import { daylight } from '@/brand/palette';
import { typeScale } from '@/brand/typography';
import { DialogLink } from '@/core/errors/DialogLink';
import noop from '@/core/utils/noop';

/** Tells guests below the minimum age where the rules stand. */
export function AgeLimitMessage() {
  const { formatMessage } = useIntl();
  const link = (page: 'termsOfService' | 'privacyPolicy') => (
    <DialogLink
      onPress={noop}
      text={formatMessage({ id: page })}
      to={formatMessage({ id: `routes.${page}` })}
    />
  );
  return (
    <Text style={[typeScale.bodyXs, { color: daylight.error }]}>
      <FormattedMessage
        id="dateOfBirthIsBelowMinimum"
        values={{ termsLink: link('termsOfService'), privacyPolicyLink: link('privacyPolicy') }}
      />
    </Text>
  );
}
