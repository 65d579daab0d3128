import { createTraceRecorder } from '@/platform/services/traceRecorder';
import { getServiceAddress } from '../config/settings';

/** Where the app's traces go. */
export const perfTracker = createTraceRecorder(() => getServiceAddress('traces'));
