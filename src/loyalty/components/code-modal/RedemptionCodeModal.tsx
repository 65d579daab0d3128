/*
 * Draws the dialog with which a guest redeems an offer in person. The offer is parsed for its
 * texts and picture, and its short code is given twice, as a QR code to scan and as text to read
 * out. A deadline fixed on mounting feeds the countdown, which shares `onDismiss` with the modal,
 * so running out of time and closing by hand end in the same callback.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { now } from '@/core/time/clock';
import { QrCode } from '@/ui/codes/QrCode';
import { Modal } from '@/ui/modal/Modal';
import { blockContentToPlainText } from '../../model/blockContent';
import type { LoyaltyOffer } from '../../model/incentives';
import { parseIncentiveData } from '../../model/parseIncentiveData';
import { OfferDisclaimer } from '../OfferDisclaimer';
import * as Part from './codeModalParts';

const SHOWN_FOR_MS = 15 * 60_000;

/** What the guest shows at the counter: an offer's own short code, for a quarter of an hour. */
export function RedemptionCodeModal({ offer, onDismiss }: { offer: LoyaltyOffer; onDismiss: () => void }) {
  const { formatMessage } = useIntl();
  // The initialiser runs once per mount, so a re-render keeps the first deadline. Computed in the
  // body instead, it would move forward with each render and the countdown would start over.
  // Mounted at 12:00, the modal ends at 12:15; opening it anew grants a new quarter of an hour.
  const [endTime] = useState(() => now().getTime() + SHOWN_FOR_MS);
  const { name, description, image } = parseIncentiveData(offer);
  // A null or missing short code becomes a string here, because the QR code, its accessibility
  // label and the printed text share this one value.
  const code = offer.shortCode ?? '';
  return (
    <Modal
      onDismiss={onDismiss}
      mParticleEventData={{ modalAppearanceEventMessage: 'In-restaurant redemption' }}
    >
      <Part.ModalInner>
        <Part.PictureHeading>
          <Part.Img image={image} width="160px" height="120px" />
        </Part.PictureHeading>
        <Part.BodyContent>
          <Part.CouponTitle>{formatMessage({ id: 'yourOffer' })}</Part.CouponTitle>
          <Part.Name accessibilityRole="header">{name}</Part.Name>
          <Part.Description>{blockContentToPlainText(description)}</Part.Description>
          <Part.UseCodeAtCashier>{formatMessage({ id: 'useCodeAtCashier' })}</Part.UseCodeAtCashier>
          <Part.ShortCodeWrapper>
            <Part.QRCodeContainer>
              <QrCode value={code} size={160} margin={2} accessibilityLabel={code} />
            </Part.QRCodeContainer>
            <Part.ShortCode qrcode>{code}</Part.ShortCode>
          </Part.ShortCodeWrapper>
          <Part.RedeemInNext>{formatMessage({ id: 'redeemInNext' })}</Part.RedeemInNext>
          <Part.StyledCountdown endTime={endTime} onFinish={onDismiss} useClockStyle />
          <Part.Directions>
            <OfferDisclaimer offer={offer} />
          </Part.Directions>
        </Part.BodyContent>
      </Part.ModalInner>
    </Modal>
  );
}
