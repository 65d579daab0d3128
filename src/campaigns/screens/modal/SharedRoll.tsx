/*
 * Shows one shared link in a field to copy, and below it a way to take the rolls back. Copying
 * also opens the system's share sheet. Taking back asks first: the reclaim button unfolds a
 * question, and only "yes" closes the modal and goes to the shared rolls page with this token. The
 * rolls themselves are not reclaimed here.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { Share } from 'react-native';
import { useConfigValue } from '@/core/config/useConfigValue';
import { announceToast } from '@/core/events/toastChannel';
import { useLocale } from '@/core/locale/intlContext';
import { logFailure } from '@/core/logging/logFailure';
import { outsidePath } from '@/core/navigation/destination';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { Box, useClipboard } from '@/universal-components';
import { CopyField } from '../../gameplay-kit/CopyField';
import { Content, LinkButton, onRed } from '../../gameplay-kit/parts';
import { useLiftTheLid } from '../../useLiftTheLid';
import { useLocalizedUrls } from '../../useLocalizedUrls';
import { ReclaimContainer, SubDescription } from './shareParts';

/**
 * `onRed` is spread first, so the size and the underline given here win over its own.
 */
const TextButton = LinkButton.withConfig({ px: '3', _text: { ...onRed, fontSize: 'md', underline: true } });

/** The setting may hold "{domain}" where the region's ending goes. */
function useRegionalSite() {
  const { region, regionDomainValues } = useLocale();
  const urls = useConfigValue<{ regionalSiteUrl?: string; webBaseUrl?: string }>({
    key: 'urls',
    defaultValue: {},
  });
  // For region "CA" with the value "ca", a setting that ends in ".{domain}" comes out ending in
  // ".ca". Only the first placeholder is replaced, and a setting without one stays as it is.
  return (urls.regionalSiteUrl ?? urls.webBaseUrl ?? '').replace('{domain}', regionDomainValues[region]);
}

interface SharedRollProps {
  token: string;
  handleCloseModal: () => void;
  /**
   * At 0, which is also the default, the reclaim button shows its text without a number.
   */
  numberOfRollsShared?: number;
}

/** One link with rolls behind it: to copy and send, or to take back. */
export function SharedRoll({ token, handleCloseModal, numberOfRollsShared = 0 }: SharedRollProps) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { onCopy } = useClipboard();
  const { liftTheLidSharedRolls } = useLocalizedUrls();
  const site = useRegionalSite();
  const content = useLiftTheLid();
  const [isAsking, setIsAsking] = useState(false);
  if (!content) return null;

  // Encoding keeps characters with a meaning in a query from changing it: "a+b" becomes "a%2Bb".
  // The link to send and the way to reclaim share this query.
  const query = `?token=${encodeURIComponent(token)}`;
  // `||` makes an empty address in the content fall back to the regional site as well. The address
  // from the content must not have a query of its own, because one is appended.
  const address = (content.shareRollURL?.locale || `${site}/lift-lid-to-win/send/`) + query;
  const reclaimText = content.shareRollReclaimButtonText?.locale;
  const question = content.shareRollReclaimQuestionText?.locale;
  const description = content.shareRollReclaimDescriptionText?.locale;

  // The two steps fail apart from each other: if copying fails, this is logged and the share sheet
  // opens all the same. The address is given twice because Android's sheet takes `message` and
  // ignores `url`.
  const copyAndShare = async () => {
    await onCopy(address).then(
      () => announceToast({ variant: 'success', messageId: 'ltldLinkCopied' }),
      logFailure('A link could not be copied', 'warn'),
    );
    await Share.share({ url: address, message: address }).catch(
      logFailure('The share sheet did not open', 'warn'),
    );
  };
  // Closes the modal before navigating, so that it doesn't remain open behind the page it leads
  // to.
  const reclaim = () => {
    handleCloseModal();
    navigate(outsidePath(liftTheLidSharedRolls + query));
  };

  // Each part depends on its text in the content. Without a reclaim text there is no button, so
  // the question can't be opened either; without a question, the button unfolds the description
  // alone. With 2 rolls behind the link, " (2)" follows the button's text.
  return (
    <Box testID="lltw-shared-roll-container">
      <CopyField
        label={formatMessage({ id: 'ltldLinkLabel' })}
        value={address}
        onCopy={copyAndShare}
        buttonTestID="shared-roll-share-button"
      />
      {reclaimText ? (
        <TextButton
          testID="shared-roll-reclaim-button"
          alignSelf="center"
          aria-expanded={isAsking}
          onPress={() => setIsAsking(!isAsking)}
        >
          {numberOfRollsShared > 0 ? `${reclaimText} (${numberOfRollsShared})` : reclaimText}
        </TextButton>
      ) : null}
      {isAsking && question ? (
        <ReclaimContainer testID="shared-roll-confirmation-container">
          <Content bold>{question}</Content>
          <TextButton testID="shared-roll-yes-button" onPress={reclaim}>
            {formatMessage({ id: 'yes' })}
          </TextButton>
          <Content aria-hidden>|</Content>
          <TextButton testID="shared-roll-no-button" onPress={() => setIsAsking(false)}>
            {formatMessage({ id: 'no' })}
          </TextButton>
        </ReclaimContainer>
      ) : null}
      {isAsking && description ? (
        <SubDescription testID="shared-roll-description-text">{description}</SubDescription>
      ) : null}
    </Box>
  );
}
