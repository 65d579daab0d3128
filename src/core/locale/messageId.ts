import type english from './messages/en';

/**
 * The id of a text in the message files. The formatter takes no other, so an id that is put together or
 * kept in a table must have this type too.
 */
export type MessageId = keyof typeof english;

declare global {
  namespace FormatjsIntl {
    interface Message {
      ids: MessageId;
    }
  }
}

/** The formatter that rules are given for the texts they answer with. */
export type FormatMessage = (message: { id: MessageId }, values?: Record<string, string | number>) => string;
