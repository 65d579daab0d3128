/*
 * Draws one row for either a whole modifier group or a single option, and leaves the control on it
 * to the caller. The `_type` of the content decides where name, picture and calories are read
 * from. They go to `ProductListItem` as product props, with the surcharge and the control side by
 * side at the end of the row. `isSelected` and `hasOwnControl` are passed through untouched.
 */
import type { ReactNode } from 'react';
import { type ItemOption, type ItemOptionModifier, MenuObjectTypes } from '@/menu/model/menuObject';
import { useMenuCalories } from '@/menu/nutrition/useMenuCalories';
import { ProductListItem, type ProductListItemProps } from '@/ui/product-list/ProductListItem';
import { HStack, Text } from '@/universal-components';
import { getModifierImage, getModifierOptionImage } from '../../model/modifiers/modifierGroups';
import { getModifierOptionName } from '../../model/modifiers/modifierKinds';
import { FallbackImageSvg } from './FallbackImageSvg';

interface ModifierListItemProps extends Pick<ProductListItemProps, 'isSelected' | 'hasOwnControl'> {
  /** A whole group, or one of its modifiers. */
  content: ItemOption | ItemOptionModifier;
  controls: ReactNode;
  /** Shown before the controls, so that the guest knows the price before choosing. */
  surcharge?: string;
  /**
   * Off unless set, so that a row whose control does the work, such as a stepper, is not marked as
   * clickable itself.
   */
  isListItemClickable?: boolean;
  onListItemClick?: () => void;
  /** What is chosen in the group. */
  selectedOption?: ItemOptionModifier;
}

export function ModifierListItem({
  content,
  controls,
  surcharge,
  isListItemClickable = false,
  onListItemClick,
  selectedOption,
  ...asControl
}: ModifierListItemProps) {
  const { formatCalories } = useMenuCalories();
  // A group row takes its calories from `selectedOption`, so it shows none while that is missing.
  // An option row has its own calories and ignores `selectedOption`.
  const { name, image, nutrition } =
    content._type === MenuObjectTypes.ITEM_OPTION
      ? { name: content.name?.locale, image: getModifierImage(content), nutrition: selectedOption?.nutrition }
      : {
          name: getModifierOptionName(content),
          image: getModifierOptionImage(content),
          nutrition: content.nutrition,
        };
  return (
    <ProductListItem
      {...asControl}
      isClickable={isListItemClickable}
      onProductClick={onListItemClick}
      productProps={{
        name,
        image,
        imageSize: 'small',
        fallbackImage: FallbackImageSvg,
        // Modifiers show their difference in calories, which is 0 for some. Then nothing is shown.
        calories: nutrition?.calories ? formatCalories(nutrition.calories) : undefined,
      }}
      controls={
        <HStack alignItems="center" space="3">
          {surcharge ? (
            <Text variant="copyTwo" bold>
              {surcharge}
            </Text>
          ) : null}
          {controls}
        </HStack>
      }
    />
  );
}
