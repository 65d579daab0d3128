import type { PropsWithChildren, ReactNode } from 'react';
import { Modal } from '@/ui/modal/in-place/Modal';
import { ModalAppearanceLogger } from '@/ui/modal/ModalAppearanceLogger';
import { Page } from '../../components/layout';

interface ModalPageProps extends PropsWithChildren {
  /** Names the modal for analytics. */
  appearance: string;
  onDismiss: () => void;
  header?: ReactNode;
  testID?: string;
}

/** A modal on a screen of its own. That screen scrolls, and keeps the field in use above the keyboard. */
export function ModalPage({ appearance, onDismiss, header, testID, children }: ModalPageProps) {
  const eventData = { modalAppearanceEventMessage: appearance };
  return (
    <Modal onDismiss={onDismiss} allowModalResizeWithKeyboard mParticleEventData={eventData}>
      <ModalAppearanceLogger eventData={eventData} skipLoggingHeaderAndMessage={false} />
      <Page testID={testID}>
        {header}
        {children}
      </Page>
    </Modal>
  );
}
