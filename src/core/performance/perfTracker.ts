import { getServiceAddress } from '@/core/config/settings';
import { createTraceRecorder } from '@/platform/services/traceRecorder';

/** Where the app's traces go. */
export const perfTracker = createTraceRecorder(() => getServiceAddress('traces'));
