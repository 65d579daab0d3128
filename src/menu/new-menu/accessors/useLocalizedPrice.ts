import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';

/** Takes dollars, where the app's other formatters take cents. */
export const useLocalizedPrice = (amount: number) =>
  useUIContext().formatCurrencyForLocale(Math.round(amount * 100));
