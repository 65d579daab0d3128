import { useLocale } from '@/core/locale/intlContext';

/** Under this id the servers keep the timeline and the rolls of the region's campaign. */
export const useDetermineEventId = () => (useLocale().region === 'US' ? 'LTLD_US_24' : 'LTLD_CAN_24');
