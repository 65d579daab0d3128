/*
 * Finds the items to suggest, either from the editors' feature menu or from a recommendation
 * engine. Both ways end in the same Suggestions shape, so one component can draw them. The
 * engine's way has several steps: the chosen products form the question, the engine answers with
 * IDs, the content system supplies the items for them, and those that the store doesn't sell are
 * dropped. Without products or IDs, the request that depends on them is skipped.
 */
import { useEffect } from 'react';
import AllItemsQuery from '@/api/content/allItems';
import { useSanityQuery } from '@/api/content-system/useSanityQuery';
import { useUpsellRecommendationsQuery } from '@/api/gateway/generated/promotions.hooks';
import { ServiceMode as ApiServiceMode, RecommendationType } from '@/api/main/enums';
import { useListRecommendationItemsQuery } from '@/api/main/generated/orders.hooks';
import type { ProductDetailInput } from '@/api/main/generated/schema';
import { ServiceMode } from '@/core/constants/ordering';
import { useOffersContext } from '@/loyalty/offers/offersContext';
import { useHasConnectorHours } from '@/menu/hooks/menuSwitches';
import { useFeatureMenu } from '@/menu/hooks/useFeatureMenu';
import { useGetAvailableItems } from '@/menu/hooks/useIsMenuDataAvailableByDayPart';
import { useMainMenuContext } from '@/menu/mainMenuContext';
import { useMenuOptionsContext } from '@/menu/menuOptionsContext';
import { useMenuUIContext } from '@/menu/menuUIContext';
import { type Item, isItem } from '@/menu/model/menuObject';
import { toMenuObject } from '@/menu/model/normalize';
import { isCatering, isDelivery } from '@/restaurants/model/serviceModes';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { useCartOrOrder } from '../../accessors/useCartOrOrder';
import { existsInEntries } from '../../model/cartLines';
import { getUpsellProduct } from '../../model/suggestions/upsell';
import { useOrderContext } from '../../orderContext';

const MENU_SUGGESTIONS = 2;

export interface Suggestions {
  items: Item[];
  loading: boolean;
  /** Only recommendation engines give these two. */
  recommender?: string;
  recommendationToken?: string;
}

/**
 * Delivery is tested first, so a mode that passes both tests gets the delivery list.
 */
function listNameFor(serviceMode: ServiceMode | null) {
  if (isDelivery(serviceMode)) return 'upsellItemsAtCheckoutDelivery';
  return isCatering(serviceMode) ? 'upsellItemsAtCheckoutCatering' : 'upsellItemsAtCheckoutRestaurant';
}

/** What the editors suggest for this service mode, as far as the store sells it and the cart lacks it. */
export function useMenuFeatureUpsell(): Suggestions {
  const { serviceMode } = useServiceModeContext();
  const { cartEntries } = useOrderContext();
  const { featureMenu, featureMenuLoading } = useFeatureMenu();
  const { filterForAvailability } = useMenuOptionsContext();
  // The cut comes last, so that items which are unavailable or already in the cart don't use up a
  // place. If the first of five documents is unavailable and the second is in the cart, the third
  // and fourth are suggested.
  const items = (featureMenu?.[listNameFor(serviceMode)] ?? [])
    .map((document) => filterForAvailability(toMenuObject(document)))
    .filter(isItem)
    .filter((item) => !existsInEntries(item, cartEntries))
    .slice(0, MENU_SUGGESTIONS);
  return { items, loading: featureMenuLoading };
}

interface EngineQuestion {
  limit?: number;
  products: ProductDetailInput[];
  recommendationTypeLogic: RecommendationType;
  serviceMode: ServiceMode | null;
  skip: boolean;
  storeId: string;
}

interface Recommendations {
  recommender?: string | null;
  recommendationToken?: string | null;
  results?: readonly ({ id?: string | null } | null)[] | null;
}

/**
 * Brings the answers of both engines into one shape and turns null into undefined, which is what
 * the optional fields of Suggestions accept.
 */
const toAnswer = (loading: boolean, recommendations?: Recommendations | null) => ({
  loading,
  recommender: recommendations?.recommender ?? undefined,
  recommendationToken: recommendations?.recommendationToken ?? undefined,
  upsellData: recommendations?.results ?? undefined,
});

/**
 * Takes skip out, so that it steers the request and isn't sent as a variable. The limit stays
 * among the variables and reaches the server.
 */
export function useChefUpsell({ recommendationTypeLogic: type, skip, ...variables }: EngineQuestion) {
  const { data, loading } = useUpsellRecommendationsQuery({ variables: { ...variables, type }, skip });
  return toAnswer(loading, data?.upsellRecommendations);
}

export function useEmbercastUpsell(question: Omit<EngineQuestion, 'limit'>) {
  const { products: productDetails, recommendationTypeLogic: type, storeId, skip } = question;
  // A missing service mode is asked about as takeout. The app's value serves as a key into the
  // API's enum, so the two have to agree on their names.
  const serviceMode = ApiServiceMode[question.serviceMode ?? ServiceMode.TAKEOUT];
  const { data, loading } = useListRecommendationItemsQuery({
    variables: { productDetails, serviceMode, storeId, type },
    skip,
  });
  return toAnswer(loading, data?.listRecommendationItems);
}

function useIsSold() {
  const hasConnectorHours = useHasConnectorHours();
  const getAvailableItems = useGetAvailableItems();
  const { getPricingAndAvailability, getStoreMenu } = useMainMenuContext();
  // Requests the store menu on mount and again when getStoreMenu changes; the availability check
  // below reads from the same context.
  useEffect(() => getStoreMenu(), [getStoreMenu]);
  // Without connector hours, an item that has no pricing entry gives undefined and is filtered out
  // like one that isn't available.
  return (item: Item) =>
    hasConnectorHours
      ? getAvailableItems({ menuData: item })
      : getPricingAndAvailability(item._id)?.isAvailable;
}

/** What an engine suggests for the products chosen so far, in its order. */
export function useUpsell({
  isInCart = false,
  storeId,
  engine,
  limit,
}: {
  isInCart?: boolean;
  storeId: string;
  engine: 'chef' | 'embercast';
  limit?: number;
}) {
  const { cartEntries, serviceMode } = useCartOrOrder(isInCart);
  const { selectedOfferCartEntry } = useOffersContext();
  const { activeCartEntries } = useMenuUIContext();
  const isSold = useIsSold();

  // Outside the cart the active entries of the menu count as chosen too; in the cart they are left
  // out.
  const products = getUpsellProduct([
    ...cartEntries,
    selectedOfferCartEntry,
    ...(isInCart ? [] : activeCartEntries),
  ]);
  const recommendationTypeLogic = isInCart ? RecommendationType.CART : RecommendationType.MENU;
  const question = { products, recommendationTypeLogic, serviceMode, storeId };
  // Hooks must run on every render, so both are called and the unused one is skipped.
  const chef = useChefUpsell({ ...question, limit, skip: engine !== 'chef' || products.length === 0 });
  const embercast = useEmbercastUpsell({
    ...question,
    skip: engine !== 'embercast' || products.length === 0,
  });
  const answer = engine === 'chef' ? chef : embercast;

  // Having no products empties the list here as well, whatever the skipped query still returns.
  // The flatMap drops gaps: results with the IDs 'a', null and 'b' become ['a', 'b'].
  const ids = products.length === 0 ? [] : (answer.upsellData ?? []).flatMap((result) => result?.id || []);
  const content = useSanityQuery(AllItemsQuery, {
    variables: { where: { _id_in: ids } },
    skip: ids.length === 0,
  });
  // Looking items up by ID restores the engine's order, whatever order the content arrives in.
  // Before there is any content, the map is simply empty.
  const byId = new Map(content.data?.allItems.map((item) => [item._id, toMenuObject(item)]));
  // An ID without content gives undefined and falls out at isItem, before isSold would read its
  // _id. Cutting last lets later suggestions move up for those dropped. A limit of 0 counts as
  // none, because slice(0, undefined) keeps the whole list.
  const items = ids
    .map((id) => byId.get(id))
    .filter(isItem)
    .filter(isSold)
    .slice(0, limit || undefined);
  // The two requests follow one another, so loading has to cover both; with the first alone, the
  // row would look finished while its items are still being fetched.
  return { ...answer, items, loading: answer.loading || content.loading };
}
