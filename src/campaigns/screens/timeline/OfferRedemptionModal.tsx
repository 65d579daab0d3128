/*
 * Presents a won offer with picture, name, description and foldable terms, above a footer whose
 * button activates it. One state value drives the footer through idle, running and failed. A
 * success is announced by a toast and closes the modal, while a failure keeps it open with an
 * error line and lets the guest press again.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import SanityBlockRenderer from '@/content/SanityBlockRenderer';
import { announceToast } from '@/core/events/toastChannel';
import { getFirstStringInLocaleBlockContent } from '@/loyalty/model/blockContent';
import type { EvaluatedOffer } from '@/loyalty/model/offers/evaluatedOffer';
import { useHandleActivateOffer } from '@/loyalty/offers-module/useHandleActivateOffer';
import ActionButton from '@/ui/buttons/ActionButton';
import Styles from '@/ui/legacy-styles/styles';
import { Modal } from '@/ui/modal/Modal';
import Picture from '@/ui/picture/Picture';
import { Header, Text, VStack } from '@/universal-components';
import { displayFont } from '../../gameplay-kit/parts';
import { TextExpander } from './TextExpander';

/**
 * Later settings win here: displayFont may override the variant, and the size and line height
 * after it override both.
 */
const Title = Header.withConfig({
  variant: 'headerOne',
  ...displayFont,
  fontSize: '3xl',
  lineHeight: '36px',
  color: Styles.color.primary,
  m: '0',
});
const Subtitle = Text.withConfig({ fontSize: 'xl', fontWeight: 'bold' });
const ErrorLine = Text.withConfig({
  role: 'alert',
  fontSize: 'xs',
  textAlign: 'center',
  color: Styles.color.error,
});
/**
 * Links get the same size as the text around them and are underlined to stand out.
 */
const BlockText = SanityBlockRenderer.withConfig({
  textProps: { fontSize: 'md' },
  linkProps: { fontSize: 'md', underline: true },
});

interface OfferRedemptionModalProps {
  offer: EvaluatedOffer;
  onDismiss: () => void;
  onActivated: () => void;
}

/** Shows an offer that the guest has won, and activates it. */
export function OfferRedemptionModal({ offer, onDismiss, onActivated }: OfferRedemptionModalProps) {
  const { formatMessage } = useIntl();
  // A single value instead of two booleans, so that the error line and the loading button cannot
  // appear together.
  const [activation, setActivation] = useState<'idle' | 'running' | 'failed'>('idle');
  const offerName = getFirstStringInLocaleBlockContent(offer.name);
  // Missing ids are passed as empty strings, and a null expiry becomes undefined. The parent's
  // onActivated goes in as setIsActivated, so calling it is up to this hook and not to activate
  // below.
  const { handleActivateOffer } = useHandleActivateOffer({
    offerName,
    tokenId: offer.tokenId ?? '',
    sanityId: offer._id ?? '',
    expiresOn: offer.expiresOnDatetime ?? undefined,
    setIsActivated: onActivated,
  });

  const activate = async () => {
    // Also removes the error line of an earlier attempt.
    setActivation('running');
    // A falsy result means that the activation failed; the function then stops before the toast
    // and the dismissal.
    if (!(await handleActivateOffer())) return setActivation('failed');
    announceToast({ variant: 'success', messageId: 'ltldOfferActivated' });
    // The state is left at running on success, so the button does not become pressable again while
    // the modal closes.
    onDismiss();
  };
  // Handed to Modal separately from the content, so that the action is not part of the text, which
  // grows when the terms are unfolded.
  const footer = (
    <VStack width="full" p="4" space="2">
      {activation === 'failed' && <ErrorLine>{formatMessage({ id: 'errorTryAgain' })}</ErrorLine>}
      <ActionButton fullWidth isLoading={activation === 'running'} onPress={activate}>
        {formatMessage({ id: 'activate' })}
      </ActionButton>
    </VStack>
  );
  return (
    <Modal
      onDismiss={onDismiss}
      footer={footer}
      mParticleEventData={{ modalAppearanceEventMessage: 'Campaign offer' }}
    >
      <Picture image={offer.localizedImage?.locale?.app} width="full" />
      <VStack width="full" p="4" space="2">
        <Title>{offerName}</Title>
        <Subtitle>{getFirstStringInLocaleBlockContent(offer.description)}</Subtitle>
        <Text fontSize="md">{formatMessage({ id: 'ltldOfferHowTo' })}</Text>
        <TextExpander
          closedText={formatMessage({ id: 'ltldShowTerms' })}
          openText={formatMessage({ id: 'ltldHideTerms' })}
        >
          <BlockText content={offer.moreInfo?.localeRaw} />
        </TextExpander>
      </VStack>
    </Modal>
  );
}
