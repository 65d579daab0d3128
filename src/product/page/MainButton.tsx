import { useIntl } from 'react-intl';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { ItemStatus } from '../model/itemStatus';
import { describeRequirement, type RequirementError } from '../model/requirements';

interface MainButtonProps {
  label: string;
  price: string;
  onPress: () => void;
  status?: ItemStatus;
  /** The most of the product that an order may hold. */
  limit?: number;
  unmet?: RequirementError;
  /** Leads to where the missing choice is made, when that is elsewhere. */
  onUnmetPress?: () => void;
}

const Button = ActionButton.withConfig({ flex: 1, px: '3', wrapText: true, testID: 'product-main-button' });

/** Says what it does and for how much, or what keeps it from doing so. */
export function MainButton({ label, price, onPress, status, limit, unmet, onUnmetPress }: MainButtonProps) {
  const { formatMessage } = useIntl();
  if (status === ItemStatus.ORDERING_DISABLED) {
    return <Button isDisabled>{formatMessage({ id: 'productOrderingOff' })}</Button>;
  }
  if (status === ItemStatus.MAX_CART_QUANTITY_MET) {
    return <Button isDisabled>{formatMessage({ id: 'productLimitReached' }, { limit })}</Button>;
  }
  if (unmet) {
    const [message, values] = describeRequirement(unmet);
    return (
      <Button variant={ActionButtonVariants.OUTLINE} isDisabled={!onUnmetPress} onPress={onUnmetPress}>
        {formatMessage(message, values)}
      </Button>
    );
  }
  return <Button onPress={onPress}>{price ? `${label} • ${price}` : label}</Button>;
}
