import { getPerformanceLogger } from './performanceLogger';

/** Counts from the moment the app's own code starts to load. */
export const appTimer = getPerformanceLogger('app');
