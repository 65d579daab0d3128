/*
 * Binds the gift-sending mutation to a hook typed by its document.
 */
import type * as Types from './schema';

import { createMutation } from '../../accessors';
import * as Documents from './gifts';

export const useSendGiftMutation = createMutation(Documents.SendGiftDocument);
