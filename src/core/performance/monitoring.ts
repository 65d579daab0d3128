import { getServiceAddress } from '@/core/config/settings';
import { createMonitoring } from '@/platform/services/monitoringService';

export const monitoring = createMonitoring(() => getServiceAddress('monitoring'));
