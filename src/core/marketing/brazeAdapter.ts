import { getServiceAddress } from '@/core/config/settings';
import { createMarketingService } from '@/platform/services/marketingService';

export const BrazeAdapter = createMarketingService(() => getServiceAddress('marketing'));
