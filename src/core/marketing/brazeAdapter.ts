/*
 * Creates the marketing service, handing it a function that looks up its address.
 */
import { createMarketingService } from '@/platform/services/marketingService';
import { getServiceAddress } from '../config/settings';

export const BrazeAdapter = createMarketingService(() => getServiceAddress('marketing'));
