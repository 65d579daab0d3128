type ProductHierarchy = Partial<Record<'L1' | 'L2' | 'L3' | 'L4' | 'L5', string | null>>;

/** What the events read of a cart line, or of a line of an order that the server keeps. */
export interface CommerceLine {
  /** The menu object's id, on lines of the cart. */
  _id?: string;
  cartId?: string;
  /** Both only on lines of a server's order. */
  lineId?: string;
  sanityId?: string;
  type?: string | null;
  name?: string | null;
  quantity: number;
  /** Cents for all units together. */
  price?: number | null;
  children?: readonly CommerceLine[] | null;
  isDonation?: boolean | null;
  isExtra?: boolean | null;
  productHierarchy?: ProductHierarchy | null;
  recommendationToken?: string | null;
  recommender?: string | null;
}
