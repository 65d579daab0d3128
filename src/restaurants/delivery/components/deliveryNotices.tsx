/*
 * Provides the small print near the delivery buttons: a notice about changing the store, and the
 * delivery terms with their link.
 */
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { outsidePath } from '@/core/navigation/destination';
import Styles from '@/ui/legacy-styles/styles';
import LinkBase from '@/ui/links/LinkBase';
import { Text } from '@/universal-components';
import { DISABLE_STORE_CHANGE_DIALOG } from '../../model/storeChange';

const DeliveryTermsText = Text.withConfig({ fontSize: 'xs', textAlign: 'center' });

const TermsLink = LinkBase.withConfig({
  isInline: true,
  isUnderlined: true,
  color: Styles.color.primary,
});

/** Stands in for the dialog in builds that change the store without asking. */
export function StoreChangeDisclaimer(props: ComponentProps<typeof Text>) {
  const { formatMessage } = useIntl();
  if (!DISABLE_STORE_CHANGE_DIALOG) return null;
  return (
    <DeliveryTermsText
      {...props}
    >{`${formatMessage({ id: 'changingYourStoreDisclaimer' })} `}</DeliveryTermsText>
  );
}

export function DeliveryTerms() {
  const { formatMessage, locale } = useIntl();
  // The style "capitalize" raises the first letter of each word. Locales such as "fr" or "fr-CA"
  // get "none" and keep the capitals of the message itself.
  const textTransform = locale.startsWith('fr') ? 'none' : 'capitalize';
  // Has a key because it becomes one of several parts in the formatted message, which React treats
  // as a list.
  const link = (
    <TermsLink
      key="link"
      _text={{ fontSize: 'xs', textTransform }}
      to={outsidePath(formatMessage({ id: 'routes.deliveryTerms' }))}
    >
      {formatMessage({ id: 'deliveryTermsLink' })}
    </TermsLink>
  );
  // The message's own link placeholder decides where the link stands, so each translation can
  // place it to suit its word order.
  return <DeliveryTermsText>{formatMessage({ id: 'deliveryTerms' }, { link })}</DeliveryTermsText>;
}
