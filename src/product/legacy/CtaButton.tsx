/*
 * Picks what stands at the foot of the product: a message outside the product's day parts, a
 * button to the store locator while no store is known to sell it, or the main button. Only the
 * last uses `cta`, which the product's body supplies.
 */
import { useIntl } from 'react-intl';
import noop from '@/core/utils/noop';
import type { Product } from '@/menu/model/menuObject';
import { ItemUnavailableMessage } from '../components/ItemUnavailableMessage';
import { useCheckAvailability } from '../hooks/useCheckAvailability';
import type { ProductAvailability } from '../hooks/useProductAvailability';
import { ItemStatus } from '../model/itemStatus';
import type { RequirementError } from '../model/requirements';
import { MainButton } from '../page/MainButton';
import type { ModalCta } from './useModalCta';

interface CtaButtonProps {
  product: Product;
  status: ItemStatus;
  availability: ProductAvailability;
  cta?: ModalCta;
  unmet?: RequirementError;
  limit: number;
}

export function CtaButton({ product, status, availability, cta, unmet, limit }: CtaButtonProps) {
  const { formatMessage } = useIntl();
  // Called whatever the status, as hooks can't depend on a condition; only the store check uses
  // the result.
  const checkAvailability = useCheckAvailability(product);
  if (status === ItemStatus.DAYPART_UNAVAILABLE) {
    return (
      <ItemUnavailableMessage dayParts={availability.dayParts} itemDayParts={availability.itemDayParts} />
    );
  }
  if (status === ItemStatus.CHECK_STORE_AVAILABILITY) {
    return (
      <MainButton label={formatMessage({ id: 'checkAvailability' })} price="" onPress={checkAvailability} />
    );
  }
  // Label first, then price: the order in which the bodies fill `children`. Until a body has set
  // its `cta` both are empty and a press does nothing.
  const [label = '', price = ''] = cta?.children ?? [];
  return <MainButton {...{ status, limit, unmet, label, price }} onPress={cta?.onClick ?? noop} />;
}
