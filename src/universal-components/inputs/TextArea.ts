/*
 * Passes the kit's text area through `addWithConfig` and sets nothing itself.
 */
import { addWithConfig } from '../config/withConfig';
import { kit } from '../kit';

export const TextArea = addWithConfig(kit.TextArea);
