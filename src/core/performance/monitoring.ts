/*
 * Creates the shared monitoring object, with its address given as a function.
 */
import { createMonitoring } from '@/platform/services/monitoringService';
import { getServiceAddress } from '../config/settings';

export const monitoring = createMonitoring(() => getServiceAddress('monitoring'));
