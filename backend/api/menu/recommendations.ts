import { randomUUID } from 'node:crypto';
import type { ProductDetailInput, Recommendations } from '../../../src/api/main/generated/schema.ts';
import type { Resolvers } from '../../servers/serverContext.ts';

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

const isGiven = (product: ProductDetailInput | null): product is ProductDetailInput => product !== null;

export const recommendationResolvers: Resolvers = {
  Query: {
    listRecommendationItems: (_root, { productDetails }: { productDetails: (ProductDetailInput | null)[] }) =>
      recommend(productDetails.filter(isGiven)),
  },
};

export const upsellResolvers: Resolvers = {
  Query: {
    upsellRecommendations: (_root, args: { products: ProductDetailInput[]; limit?: number | null }) =>
      recommend(args.products, args.limit ?? undefined),
  },
};
