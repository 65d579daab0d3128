import type * as Types from './schema';

import { lazyDocument } from '../../lazyDocument.ts';
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type SendGiftInput = {
  /** The loyalty card whose points pay. */
  cardId: string;
  email: string;
  giftId: string;
  /** The same for each try of one gift, which is sent and paid for once. */
  requestId: string | number;
};

export type SendGiftMutationVariables = Exact<{
  input: Types.SendGiftInput;
}>;


export type SendGiftMutation = { sendGift: { remainingPoints: number } };


export const SendGiftDocument = lazyDocument<SendGiftMutation, SendGiftMutationVariables>("mutation SendGift($input:SendGiftInput!)@authRequired@gateway(flag:\"enable-gateway-gifts\"){sendGift(input:$input){remainingPoints}}");