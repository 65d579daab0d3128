/*
 * Derives a region from the order and puts a matching currency formatter into the UI context for
 * its children. Components below need no change, since they read the formatter from the nearest
 * context.
 */
import type { PropsWithChildren } from 'react';
import { useLocale } from '@/core/locale/intlContext';
import { useAuthContext } from '@/identity/authContext';
import { getFormatCurrencyForLocale } from '@/ui/ui-helpers/currencyFormatters';
import { UIContext, useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { getOrderRegion } from '../model/orderRegion';

interface InOrderCurrencyProps extends PropsWithChildren {
  order: Parameters<typeof getOrderRegion>[0];
}

/** Writes amounts in the currency of the order's restaurant, whatever region the app is in by now. */
export function InOrderCurrency({ order, children }: InOrderCurrencyProps) {
  const helpers = useUIContext();
  const { user } = useAuthContext();
  const { language } = useLocale();
  const region = getOrderRegion(order);
  // When no region can be told from the order, the formatter of the surrounding context stays in
  // use.
  const formatCurrencyForLocale = region
    ? getFormatCurrencyForLocale({ user, language, region })
    : helpers.formatCurrencyForLocale;
  return <UIContext value={{ ...helpers, formatCurrencyForLocale }}>{children}</UIContext>;
}
