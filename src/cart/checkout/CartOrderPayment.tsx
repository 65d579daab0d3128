import { useCartContext } from '../cartContext';
import { Totals } from '../components/totals/Totals';

/** Will be the payment page. */
export function CartOrderPayment() {
  const { serverOrder, serviceMode } = useCartContext();
  return <Totals serverOrder={serverOrder} serviceMode={serviceMode} />;
}
