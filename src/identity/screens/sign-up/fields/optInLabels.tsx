/*
 * Supplies the label texts for the opt-in checkboxes of the form. The terms label fills links into
 * a translated sentence, and the region decides which sentence that is. Both the address and the
 * text of a link are translated messages, so they can differ by locale.
 */
import type { ReactNode } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { useLocale } from '@/core/locale/intlContext';
import { REGIONS } from '@/core/locale/localeTables';
import type { MessageId } from '@/core/locale/messageId';
import { outsidePath } from '@/core/navigation/destination';
import LinkBase from '@/ui/links/LinkBase';
import { Text } from '@/universal-components';

interface OptInLabelProps {
  testID?: string;
  children: ReactNode;
}

export const OptInLabel = ({ testID, children }: OptInLabelProps) => (
  <Text variant="copyTwo" mx="2" testID={testID}>
    {children}
  </Text>
);

export const TermsLink = LinkBase.withConfig({ isInline: true, isUnderlined: true, variant: 'copyTwo' });

export const PromotionalEmailsLabel = () => (
  <OptInLabel testID="promotional-emails-label">
    <FormattedMessage id="acceptEmailsAndSpecialOffers.vq" />
  </OptInLabel>
);

/**
 * The keys are the names that the sentence uses for its links, so they must match the placeholders
 * in the messages. `satisfies` checks the message ids yet keeps the exact keys.
 */
const links = {
  privacyPolicyLink: ['routes.privacyPolicy', 'privacyPolicy'],
  rewardsPolicyLink: ['routes.kelmsRewardsTermsAndConditions', 'kelmsRewardsTermsAndConditions'],
  termsOfServiceLink: ['routes.termsOfService.vq', 'termsOfService'],
} satisfies Record<string, [page: MessageId, label: MessageId]>;

export function TermsOfServiceLabel() {
  const { formatMessage } = useIntl();
  const isInUnitedStates = useLocale().region === REGIONS.US;
  // Turns each entry into a pair of name and link, which `Object.fromEntries` below makes into the
  // values: `privacyPolicyLink` then stands for the link to that page.
  const values = Object.entries(links).map(([name, [page, label]]) => [
    name,
    <TermsLink key={name} to={outsidePath(formatMessage({ id: page }))}>
      {formatMessage({ id: label })}
    </TermsLink>,
  ]);
  return (
    <OptInLabel testID="terms-of-service-label">
      <FormattedMessage
        id={isInUnitedStates ? 'acceptTermsAndPrivacyIntroUS' : 'acceptTermsAndPrivacyIntro'}
        values={Object.fromEntries(values)}
      />
    </OptInLabel>
  );
}
