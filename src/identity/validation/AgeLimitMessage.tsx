/*
 * Renders the below-minimum-age message with links to the terms of service and the privacy policy
 * set into the translated sentence.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import { outsidePath } from '@/core/navigation/destination';
import LinkBase from '@/ui/links/LinkBase';
import { Text } from '@/universal-components';

/**
 * Shared by the sentence and its links, so that they look alike but for the underline.
 */
const look = { variant: 'copyOne', fontSize: 'sm', color: 'kit.danger' } as const;

/** Tells guests below the minimum age where the rules stand. */
export function AgeLimitMessage() {
  const { formatMessage } = useIntl();
  // The page name serves twice: 'privacyPolicy' is the id of the link's text, and
  // 'routes.privacyPolicy' that of its localized path.
  const link = (page: 'termsOfService' | 'privacyPolicy') => (
    <LinkBase {...look} isInline isUnderlined to={outsidePath(formatMessage({ id: `routes.${page}` }))}>
      {formatMessage({ id: page })}
    </LinkBase>
  );
  return (
    <Text {...look}>
      <FormattedMessage
        id="dateOfBirthIsBelowMinimum"
        values={{ termsLink: link('termsOfService'), privacyPolicyLink: link('privacyPolicy') }}
      />
    </Text>
  );
}
