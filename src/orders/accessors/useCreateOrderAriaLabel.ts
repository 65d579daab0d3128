import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { createOrderLabel, type LabelRequest } from '../model/orderLabels';

/** Gives the function that names an add, view or reorder button for screen readers. */
export function useCreateOrderAriaLabel() {
  const { formatMessage } = useIntl();
  const isGenerationOn = useFlag(LaunchDarklyFlag.ENABLE_ORDER_NUMBER_GENERATION);
  return (request: LabelRequest) => createOrderLabel(request, formatMessage, isGenerationOn);
}
