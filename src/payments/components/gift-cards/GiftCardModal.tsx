import type { PropsWithChildren } from 'react';
import { Modal } from '@/ui/modal/in-place/Modal';
import { Heading, Page } from '../layout';
import { PaymentMethodsGate } from '../PaymentMethodsGate';

interface GiftCardModalProps extends PropsWithChildren {
  title: string;
  onDismiss: () => void;
  modalAppearanceEventMessage: string;
}

/** The frame of the gift-card pages. The screen around it scrolls, and keeps the field above the keyboard. */
export const GiftCardModal = ({
  title,
  onDismiss,
  modalAppearanceEventMessage,
  children,
}: GiftCardModalProps) => (
  <Modal onDismiss={onDismiss} mParticleEventData={{ modalAppearanceEventMessage }}>
    <PaymentMethodsGate>
      <Page>
        <Heading testID="modal-heading">{title}</Heading>
        {children}
      </Page>
    </PaymentMethodsGate>
  </Modal>
);
