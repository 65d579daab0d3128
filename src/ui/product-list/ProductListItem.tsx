import type { ReactNode } from 'react';
import { type GestureResponderEvent, useWindowDimensions } from 'react-native';
import { Box, Pressable } from '@/universal-components';
import { Product, type ProductProps } from './Product';
import { canExpand, getShownSelections } from './SelectionsList';

export const BORDER_BOTTOM_VALUE = 1;

/** With less room than this for the product, the controls move under it. The name's share grows with the text. */
const PICTURE_ROOM = 70;
const NAME_ROOM = 72;

const row = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'flex-end',
  flexWrap: 'wrap',
  alignContent: 'center',
  gap: '3',
  flexGrow: 1,
  minHeight: '12',
  px: '4',
  py: '2',
  bg: 'token.background-pattern',
} as const;

export interface ProductListItemProps {
  productProps: ProductProps;
  controls?: ReactNode;
  isClickable?: boolean;
  onProductClick?: () => void;
  /** Makes the row one of several to choose from, and says whether it is the chosen one. */
  isSelected?: boolean;
  /**
   * True if the row contains a control that does the same as a press on the row. Screen readers then get that control
   * instead of the row.
   */
  hasOwnControl?: boolean;
}

export function ProductListItem({
  productProps,
  controls,
  isClickable = false,
  onProductClick,
  isSelected,
  hasOwnControl = false,
}: ProductListItemProps) {
  const { fontScale } = useWindowDimensions();
  const product = (
    <Box flexGrow={1} flexShrink={1} flexBasis={PICTURE_ROOM + NAME_ROOM * fontScale}>
      <Product {...productProps} />
    </Box>
  );
  if (!isClickable) {
    return (
      <Box {...row} testID="product-list-item-content">
        {product}
        {controls ? <Box>{controls}</Box> : null}
      </Box>
    );
  }

  const press = (event: GestureResponderEvent) => {
    event?.preventDefault?.();
    onProductClick?.();
  };
  // Screen readers can't reach a button inside a button. If the row contains one, its end is the button instead.
  const holdsButton = canExpand(getShownSelections(productProps.selections), productProps.expandable);
  const asControl =
    isSelected === undefined
      ? ({ role: 'button' } as const)
      : ({ role: 'radio', 'aria-checked': isSelected } as const);
  const asSurface = { accessible: false, focusable: false, role: 'none' } as const;

  return (
    <Pressable
      {...row}
      {...(holdsButton || hasOwnControl ? asSurface : asControl)}
      testID="product-list-item-button"
      onPress={press}
      borderBottomWidth={BORDER_BOTTOM_VALUE}
      borderBottomColor="token.border-color-default"
      _pressed={{ bg: 'token.background-hover' }}
    >
      {product}
      {holdsButton && !hasOwnControl ? (
        <Pressable {...asControl} accessibilityLabel={productProps.name ?? ''} onPress={press} py="3" pl="3">
          {controls}
        </Pressable>
      ) : (
        controls && <Box>{controls}</Box>
      )}
    </Pressable>
  );
}
