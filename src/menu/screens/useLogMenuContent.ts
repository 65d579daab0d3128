/*
 * Logs a page view when a screen shows another product. The menu object is first reduced to plain
 * strings, which the effect compares by value, so a new object with the same content doesn't run
 * it again.
 */
import { useEffect, useRef } from 'react';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { type MenuObject, MenuObjectTypes } from '../model/menuObject';

const PRODUCT_TYPES: readonly string[] = [
  MenuObjectTypes.PICKER,
  MenuObjectTypes.ITEM,
  MenuObjectTypes.COMBO,
];

export const toLoggedValues = (menuObject: MenuObject | null | undefined) => ({
  id: menuObject?._id ?? '',
  name: menuObject?.name?.locale ?? '',
  menuType: menuObject?._type ?? '',
});

/** One commerce page view for each product that the screen shows. */
export function useLogMenuContent(
  { id, name, menuType }: ReturnType<typeof toLoggedValues>,
  pathname: string,
) {
  const { logCommercePageView } = useMParticleContext();
  const lastId = useRef('');
  useEffect(() => {
    if (!id || id === lastId.current) return;
    // The id is kept even if it isn't a product's. Going from product A to a section and back to A
    // therefore logs A twice, while a changed path alone logs nothing.
    lastId.current = id;
    if (PRODUCT_TYPES.includes(menuType)) logCommercePageView({ id, name, menuType }, { path: pathname });
  }, [id, name, menuType, pathname, logCommercePageView]);
}
