/*
 * Shows the page of one menu object: a product to order, a tile, a skeleton, a failure with
 * another try, or a note that the item is unavailable. `usePageObject` joins the menu object's
 * state with that of the store's prices and hands data on once neither is loading or failed. The
 * page passes that data to its logging hooks and the offer check, then chooses what to draw. An
 * unknown id is kept apart from a failure, since trying again wouldn't help.
 */
import { useEffect, useState } from 'react';
import { useFeaturesContext } from '@/content/featuresContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { isFavoritesRoute, isRecentItemsRoute } from '@/core/navigation/menuRoutes';
import { MenuOrderWizard } from '@/product/components/MenuOrderWizard';
import { ProductWizard } from '@/product/components/ProductWizard';
import { useStoreContext } from '@/restaurants/storeContext';
import { Box } from '@/vq-design-system/src';
import { MainMenuLink } from '../../components/MainMenuLink';
import { MenuItemUnavailable } from '../../components/MenuItemUnavailable';
import { MenuListLoading, MenuLoadFailed, MenuObjectSkeleton } from '../../components/placeholders';
import { MenuTile } from '../../components/tiles/MenuTile';
import { useCalories } from '../../components/tiles/tileFacts';
import { SHOULD_CHECK_ITEM_IN_OFFER, useHandleMenuItemInOffer } from '../../hooks/menuItemInOffer';
import { useIsWaiting } from '../../hooks/useIsWaiting';
import useMenuByDayPart from '../../hooks/useMenuByDayPart';
import type { MenuObjectResult } from '../../mainMenuContext';
import { useMenuContext } from '../../menuContext';
import type { MenuOptionsContextValue } from '../../menuOptionsContext';
import { NotFoundMenuItemError } from '../../model/menuErrors';
import { isSection, type MenuObject } from '../../model/menuObject';
import { toLoggedValues, useLogMenuContent } from '../useLogMenuContent';
import { useLogProductView } from './useLogProductView';

type PageResult = MenuObjectResult & { error?: Error; notFound?: NotFoundMenuItemError };

/** An id of no kind of menu object gives `notFound` instead of a failure. */
export const curriedTryGetMenuObject =
  (getMenuObject: MenuOptionsContextValue['getMenuObject']) =>
  (menuObjectId: string): PageResult => {
    // Catches what the lookup throws at once. Errors of another kind are thrown again and reach
    // the nearest error boundary; a failed load comes back as `error` in the result instead.
    try {
      return getMenuObject(menuObjectId);
    } catch (error) {
      if (error instanceof NotFoundMenuItemError) return { loading: false, notFound: error };
      throw error;
    }
  };

/** Waits for the store's prices too, because without them the product would seem to be free. */
function usePageObject(menuObjectId: string, pathname: string) {
  const { getMenuObject, retryMenuObject, showStaticMenu } = useMenuContext(pathname);
  const { prices, pricesLoading, pricesError, refetchPrices } = useStoreContext();
  const { featureMenuId, refetchFeatures } = useFeaturesContext();
  // On these two paths nothing is looked up. The result is settled without data, and missing
  // prices count neither as loading nor as a failure.
  const loadsNothing = isRecentItemsRoute(pathname) || isFavoritesRoute(pathname);
  const result: PageResult = loadsNothing
    ? { loading: false }
    : curriedTryGetMenuObject(getMenuObject)(menuObjectId);
  const { data, loading, error, notFound } = useMenuByDayPart(result);

  // Tries again if the object failed to load on an earlier visit.
  useEffect(() => retryMenuObject(menuObjectId), [menuObjectId, retryMenuObject]);
  // The effect depends on the text and not on the error object, as a lookup that throws at each
  // render makes a new object each time. Equal texts keep the warning from being repeated.
  const notFoundMessage = notFound?.message;
  useEffect(() => {
    if (notFoundMessage) defaultLogger.warn({ message: notFoundMessage, menuObjectId });
  }, [notFoundMessage, menuObjectId]);

  // Prices already there are enough, so a later refetch that fails doesn't take the page away. The
  // static menu goes without them: with `showStaticMenu` true this is false, whatever state the
  // prices are in.
  const lacksPrices = !prices && !showStaticMenu && !loadsNothing;
  const isLoading = useIsWaiting(loading || (lacksPrices && pricesLoading));
  const hasFailed = Boolean(error) || (lacksPrices && pricesError);
  const retry = () => {
    retryMenuObject(menuObjectId);
    // These may have failed at the same time.
    if (!featureMenuId) refetchFeatures();
    if (pricesError) void refetchPrices();
  };
  // Data is withheld while prices are missing even if the object itself has arrived, so neither
  // the log nor the offer check sees a half-loaded product. Undefined data with both flags false
  // means that there is no such item.
  return { data: isLoading || hasFailed ? undefined : data, isLoading, hasFailed, retry };
}

function ProductAsTile({ product, pathname }: { product: MenuObject; pathname: string }) {
  const { showStaticMenu } = useMenuContext(pathname);
  const calorieFunction = useCalories();
  return <MenuTile item={product} objectFitContain {...{ pathname, showStaticMenu, calorieFunction }} />;
}

interface InnerContentProps {
  menuObject: MenuObject | null | undefined;
  pathname: string;
  isOffer: boolean;
  shouldBeTreatedAsSection?: boolean;
}

/**
 * The order of the cases matters: a missing object comes first because `isSection` needs one, and
 * sections are sorted out before the wizards, which are for products.
 */
export function InnerContent({ menuObject, pathname, isOffer, shouldBeTreatedAsSection }: InnerContentProps) {
  const hasNewDesign = useFlag(LaunchDarklyFlag.ENABLE_NEW_MENU_CUSTOMIZATION_DESIGN);
  const backToFullMenu = useFlag(LaunchDarklyFlag.ENABLE_TABBED_MENU_BAR);
  if (!menuObject) return <MenuItemUnavailable isOffer={isOffer} />;
  if (shouldBeTreatedAsSection || isSection(menuObject))
    return <ProductAsTile product={menuObject} pathname={pathname} />;
  if (hasNewDesign) return <ProductWizard product={menuObject} />;
  return (
    <>
      <MainMenuLink backToFullMenu={backToFullMenu} />
      <MenuOrderWizard data={menuObject} loading={false} />
    </>
  );
}

interface MenuObjectContentProps {
  /** A menu object id. Another one needs another page. */
  id: string;
  pathname: string;
  /** Shows the object as one tile, for a product that stands among the menu's sections. */
  shouldBeTreatedAsSection?: boolean;
}

export function MenuObjectContent({ id, pathname, shouldBeTreatedAsSection }: MenuObjectContentProps) {
  // Keeps the first id for as long as the component is mounted. If `id` changes from `item-a` to
  // `item-b` in place, the page goes on showing `item-a`, so the parent has to mount a new one,
  // for instance with a `key`.
  const [menuObjectId] = useState(id);
  const { isOffer, setIsOffer } = useMenuContext(pathname);
  const { data, isLoading, hasFailed, retry } = usePageObject(menuObjectId, pathname);
  // The hooks stand before the early returns because React needs them in the same order at each
  // render. They are therefore also called with undefined data while the page loads.
  useLogProductView(menuObjectId, data);
  useLogMenuContent(toLoggedValues(data), pathname);

  const handleMenuItemInOffer = useHandleMenuItemInOffer(setIsOffer);
  useEffect(() => {
    if (SHOULD_CHECK_ITEM_IN_OFFER && data) handleMenuItemInOffer(data);
  }, [data, handleMenuItemInOffer]);

  // Loading is asked first, so a new try shows the skeleton and not the old failure while it is
  // waiting.
  if (isLoading) return shouldBeTreatedAsSection ? <MenuListLoading /> : <MenuObjectSkeleton />;
  if (hasFailed) return <MenuLoadFailed isProduct onRetry={retry} />;
  return (
    <Box flex={1}>
      <InnerContent menuObject={data} {...{ pathname, isOffer, shouldBeTreatedAsSection }} />
    </Box>
  );
}
