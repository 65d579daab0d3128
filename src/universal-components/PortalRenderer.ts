import { kit } from './kit';

/** Where the library's toasts are drawn. One follows the root navigator. */
export const PortalRenderer = kit.ToastOutlet;
