import { getServiceAddress } from '@/core/config/settings';
import { createMarketingService } from '@/platform/marketingService';

export const BrazeAdapter = createMarketingService(() => getServiceAddress('marketing'));
