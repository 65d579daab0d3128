/*
 * Logs a product view as two events once the product's data has arrived. The effect depends on the
 * data alone, while the effect event reads the store, path and id as they are at that moment. A
 * change of store or path alone therefore logs nothing.
 */
import { useEffect, useEffectEvent } from 'react';
import { useAppDependencies } from '@/core/container/appContext';
import { getCountryAndCurrencyCodes } from '@/core/locale/countryCodes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useStoreContext } from '@/restaurants/storeContext';
import { useScreenPath } from '../../hooks/useScreenPath';
import type { MenuObject } from '../../model/menuObject';

// Some ids begin with the object's kind already. In a menu object id it then stands twice ("item-item_42"), and is
// logged only once.

export const toLoggedPath = (path: string | undefined) =>
  path?.replace(/(item|picker)-\1_/g, '$1-').split('?')[0];

/**
 * Both "item-item_42" and "item-42" become "item_42". An id without one of the two prefixes stays
 * as it is.
 */
export const toLoggedId = (menuObjectId: string) => menuObjectId.replace(/^(item|picker)-(\1_)?/, '$1_');

export function useLogProductView(menuObjectId: string, data: MenuObject | null | undefined) {
  const { logger } = useAppDependencies();
  const { store } = useStoreContext();
  const { routeNameNormalized } = useNavigation();
  const { openedWith } = useScreenPath();

  const log = useEffectEvent(({ _id, name }: MenuObject) => {
    logger.event('view_item', {
      value: 0,
      currency: getCountryAndCurrencyCodes(store.physicalAddress?.country).currencyCode,
      items: [{ item_id: _id, item_name: name?.locale }],
      path: routeNameNormalized(),
    });
    const commerce = { productViews: { id: toLoggedId(menuObjectId), value: name?.locale } };
    // If the screen was opened with "/x/item-item_42?a=1", the path logged is "/x/item-42",
    // without the query.
    logger.event('page_view', { path: toLoggedPath(openedWith), commerce }, ['analytics', 'marketing']);
  });
  // Null data is skipped. React compares by identity, so a new data object logs again even for the
  // same product.
  useEffect(() => {
    if (data) log(data);
  }, [data]);
}
