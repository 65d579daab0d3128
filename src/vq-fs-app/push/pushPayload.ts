import { parseStringifiedJSON } from '@/core/utils/encoding';
import type { Notice } from '@/platform/notifications/notificationTypes';

/** The back end's pushes carry the id of their message under this name. */
const MESSAGE_ID = 'fsNotificationId';

/** Ends the identifier of the notice that takes a push's place. */
export const LOCAL_SUFFIX = '_local';

/** A push that arrived while the app was in the background. */
export interface BackgroundNotice {
  id?: string;
  data: Record<string, unknown>;
}

const asText = (value: unknown) => (typeof value === 'string' && value !== '' ? value : undefined);

function asRecord(given: unknown) {
  const value = typeof given === 'string' ? parseStringifiedJSON<unknown>({ value: given }) : given;
  return typeof value === 'object' && value !== null ? (value as Record<string, unknown>) : undefined;
}

export const getFSNotificationMsgIdFg = ({ request }: Notice) => asText(request.content.data?.[MESSAGE_ID]);

export const getNotificationMsgIdFg = ({ request }: Notice) => asText(request.identifier);

/** Only Android names the push. Either phone may give its data as a JSON text. */
export function getBgNotification(payload: unknown): BackgroundNotice | undefined {
  const push = asRecord(payload);
  const data = asRecord(push?.data);
  if (!push || !data) return undefined;
  return { id: asText(push.messageId), data: asRecord(data.dataString) ?? data };
}

export const getFSNotificationMsgIdBg = ({ data }: BackgroundNotice) => asText(data[MESSAGE_ID]);

export const getNotificationMsgIdBg = ({ id }: BackgroundNotice) => id;
