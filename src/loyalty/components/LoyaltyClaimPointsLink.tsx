/*
 * Draws the way to the claim page as an underlined link or as an outlined button, with the text
 * taken from the content system and the target from the translated routes.
 */
import { useIntl } from 'react-intl';
import { outsidePath } from '@/core/navigation/destination';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import Styles from '@/ui/legacy-styles/styles';
import LinkBase, { type LinkBaseProps } from '@/ui/links/LinkBase';
import { addWithConfig } from '@/universal-components';
import { useLoyaltyClaimPoints } from '../loyaltyUiContent';
import { blockContentToPlainText } from '../model/blockContent';

interface LoyaltyClaimPointsLinkProps extends LinkBaseProps {
  /**
   * Spread over the link's defaults, so a `fontSize` given here replaces `md` while the text stays
   * bold and centred. The button gets it without those defaults.
   */
  _textProps?: LinkBaseProps['_text'];
  renderAsButton?: boolean;
}

function PlainLink({ _textProps, renderAsButton, ...props }: LoyaltyClaimPointsLinkProps) {
  const { formatMessage } = useIntl();
  const text = blockContentToPlainText(useLoyaltyClaimPoints().data?.claimOnHistory?.linkText?.locale);
  // Covers the time while the content loads as well as content without a text: an empty link never
  // appears.
  if (!text) return null;
  const to = outsidePath(formatMessage({ id: 'routes.claimPointsBase' }));
  // The remaining props reach the link alone. `to` and `_text` stand after the spread, so a caller
  // can't replace them through the props.
  return renderAsButton ? (
    <ActionButton to={to} variant={ActionButtonVariants.OUTLINE} _text={_textProps}>
      {text}
    </ActionButton>
  ) : (
    <LinkBase
      isInline
      isUnderlined
      color={Styles.color.red}
      {...props}
      to={to}
      _text={{ textAlign: 'center', fontWeight: 'bold', fontSize: 'md', ..._textProps }}
    >
      {text}
    </LinkBase>
  );
}

/** Leads to the page on which a guest claims the points of a receipt. */
export const LoyaltyClaimPointsLink = addWithConfig(PlainLink);
