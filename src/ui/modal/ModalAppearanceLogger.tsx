import { useEffect } from 'react';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';

export interface ModalEventData {
  modalHeader?: string;
  /** Only a text is logged. */
  modalMessage?: unknown;
  /** Says in English which modal it is. */
  modalAppearanceEventMessage?: string;
}

interface ModalAppearanceLoggerProps {
  eventData?: ModalEventData;
  skipLoggingHeaderAndMessage: boolean;
}

const asText = (value: unknown) => (typeof value === 'string' ? value : '');

/**
 * Logs that a modal has opened. What the modal shows never goes out by itself: it may hold the guest's name, address
 * or card.
 */
export function ModalAppearanceLogger({
  eventData: { modalHeader, modalMessage, modalAppearanceEventMessage } = {},
  skipLoggingHeaderAndMessage,
}: ModalAppearanceLoggerProps) {
  const { logEvent } = useMParticleContext();
  const header = skipLoggingHeaderAndMessage ? '' : asText(modalHeader);
  const message = skipLoggingHeaderAndMessage ? '' : asText(modalMessage);

  useEffect(() => {
    logEvent?.(CustomEventNames.MODAL_APPEARANCE, EventTypes.Other, {
      Message: modalAppearanceEventMessage,
      ModalHeader: header,
      ModalMessage: message,
    });
  }, [logEvent, modalAppearanceEventMessage, header, message]);
  return null;
}
