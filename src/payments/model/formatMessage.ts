import type { MessageId } from '@/core/locale/messageId';

/** The formatter that rules are given for the texts they answer with. */
export type FormatMessage = (message: { id: MessageId }, values?: Record<string, string | number>) => string;
