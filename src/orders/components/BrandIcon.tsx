/*
 * Draws the filled order icon in the centre of its space, either alone with a default grey and
 * size, or on a grey panel that grows within a row.
 */
import Styles from '@/ui/legacy-styles/styles';
import { Center, Icon } from '@/universal-components';

export const BrandIcon = ({
  color = Styles.color.grey.three,
  width = '$40',
}: {
  color?: string;
  width?: string;
}) => (
  <Center>
    <Icon color={color} size={width} variant="vqOrderFilled" />
  </Center>
);

/** Stands in for an order that isn't there yet. */
export const Fallback = () => (
  <Center
    bg={Styles.color.grey.four}
    flexBasis={0}
    flexDirection="row"
    flexGrow={2}
    flexShrink={1}
    testID="order-confirmation-fallback"
  >
    <BrandIcon />
  </Center>
);
