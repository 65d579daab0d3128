import type { MessageId } from '@/core/locale/messageId';

/** What the details of an order open as: its receipt, or its tracking. */
export const MODAL_TYPE = { SHOW_DETAILS: 'showDetails', TRACK_ORDER: 'trackOrder' } as const;
export type ModalType = (typeof MODAL_TYPE)[keyof typeof MODAL_TYPE];

export const ORDER_CONTAINERS_SECTION_SPACING = '$8';

/** The fee has a name of its own in some states. */
export const geographicalFeeLabelIdMap: Readonly<Record<string, MessageId>> = { CO: 'geographicalFeeCO' };
