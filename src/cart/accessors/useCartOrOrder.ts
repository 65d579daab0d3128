import { useCartContext } from '../cartContext';
import { useOrderContext } from '../orderContext';

/** For a piece that stands both inside and outside the cart's screens: the members that the two contexts share. */
export function useCartOrOrder(isInCart = false) {
  const cart = useCartContext();
  const order = useOrderContext();
  return isInCart ? cart : order;
}
