import type { PropsWithChildren, ReactNode } from 'react';
import { ModalAppearanceLogger } from '@/ui/modal/ModalAppearanceLogger';
import { Page } from '../../components/layout';

interface ModalPageProps extends PropsWithChildren {
  /** Names the modal for analytics. */
  appearance: string;
  header?: ReactNode;
  testID?: string;
}

/** A modal on a screen of its own. That screen brings the way back, scrolls, and keeps clear of the keyboard. */
export const ModalPage = ({ appearance, header, testID, children }: ModalPageProps) => (
  <Page testID={testID}>
    <ModalAppearanceLogger
      eventData={{ modalAppearanceEventMessage: appearance }}
      skipLoggingHeaderAndMessage={false}
    />
    {header}
    {children}
  </Page>
);
