/*
 * Suggests items from a fixed list, skipping what was already chosen. The main API and the gateway
 * share recommend and differ only in how they pass products and limit.
 */
import { randomUUID } from 'node:crypto';
import type { ProductDetailInput, Recommendations } from '../../../src/api/main/generated/schema.ts';
import type { GatewayResolvers, MainResolvers } from '../../schema/resolverTypes.ts';

/** What goes well with most things, best first. */
const FAVOURITES = [
  'hash-brown',
  'house-coffee-medium',
  'maple-dip',
  'butter-croissant',
  'potato-wedges',
  'iced-caramel-latte-medium',
];

function recommend(products: readonly ProductDetailInput[], limit = 4): Recommendations {
  // Looks one level into each product as well. With a hash-brown chosen and a limit of 4, the
  // results run from house-coffee-medium to potato-wedges.
  const chosen = new Set(
    products.flatMap((product) => [product, ...(product.sublevelItems ?? [])]).map(({ id }) => id),
  );
  return {
    recommender: 'popular',
    recommendationToken: randomUUID(),
    results: FAVOURITES.filter((id) => !chosen.has(id))
      .slice(0, limit)
      .map((id) => ({ id })),
  };
}

export const recommendationResolvers: MainResolvers = {
  Query: {
    // Products that are null are dropped.
    listRecommendationItems: (_root, { productDetails }) =>
      recommend(productDetails.flatMap((product) => product ?? [])),
  },
};

export const upsellResolvers: GatewayResolvers = {
  Query: {
    // A null limit becomes undefined so that the default of 4 applies; a limit of 0 stays 0 and
    // gives no results.
    upsellRecommendations: (_root, args) => recommend(args.products, args.limit ?? undefined),
  },
};
