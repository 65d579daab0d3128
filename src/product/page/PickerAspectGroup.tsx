/*
 * Renders one aspect of a picker as a radio group and reports a newly tapped value to its parent.
 * It keeps no state: the marked value, the values on offer and the calorie map all come from the
 * parent, which also decides whether a change takes effect. Calories and promotions are looked up
 * for each value by its identifier.
 */
import { memo } from 'react';
import type { MenuPromotion, PickerAspect } from '@/menu/model/menuObject';
import {
  formattedCalorieMapForPickerAspectCalorieMap,
  type PickerCalorieMap,
  reducePickerCalorieMapToRanges,
} from '@/menu/model/nutrition/calorieTexts';
import { useFormatCalories } from '@/menu/nutrition/energyFormatters';
import { useMenuCalories } from '@/menu/nutrition/useMenuCalories';
import { RadioIndicator } from '@/ui/controls/RadioIndicator';
import { ListItemGroup } from '@/ui/product-list/ListItemGroup';
import { ProductListItem } from '@/ui/product-list/ProductListItem';
import { FallbackImageSvg } from '../customization/controls/FallbackImageSvg';
import { toImageText } from '../model/modifiers/modifierGroups';
import { getPromotionKey } from '../model/pickerAspects';
import { ProductListItemSeparator, ProductListWrapper } from './layoutParts';

/**
 * Carries all that the parent needs to apply the change later, since it may first have to be
 * confirmed.
 */
export interface AspectChange {
  aspect: PickerAspect;
  optionIdentifier: string;
  /** The aspect's place in its picker. */
  index: number;
}

interface PickerAspectGroupProps {
  /** With only the values that are to be shown. */
  pickerAspect: PickerAspect;
  /**
   * Sent back unchanged as the index of an AspectChange, so it must be the aspect's position in
   * the picker.
   */
  aspectIndex: number;
  /**
   * The identifier of the value to mark, which can be one that still awaits confirmation. If
   * undefined, no value is marked.
   */
  shownChoice?: string;
  /** The part of the picker's map that lies beneath the choices of the earlier aspects. */
  calorieMap?: PickerCalorieMap;
  /**
   * Keyed by getPromotionKey from the aspect's id and the value's identifier, so equal identifiers
   * in two aspects can be told apart.
   */
  promotionMap: Record<string, MenuPromotion>;
  handlePickerAspectChange: (change: AspectChange) => void;
}

export const PickerAspectGroup = memo(function PickerAspectGroup({
  pickerAspect: aspect,
  aspectIndex,
  shownChoice,
  calorieMap,
  promotionMap,
  handlePickerAspectChange,
}: PickerAspectGroupProps) {
  const formatCalories = useFormatCalories();
  const { formatCalorieRange } = useMenuCalories();
  // The map is first reduced to ranges and then formatted, which gives one entry for each
  // identifier. A range is needed because later aspects can still change the calories of a value.
  const calories = formattedCalorieMapForPickerAspectCalorieMap(
    reducePickerCalorieMapToRanges(calorieMap),
    formatCalories,
  );
  const values = aspect.pickerAspectOptions ?? [];
  // If one value has an image, those without get the fallback picture; if none has, no
  // placeholders are shown.
  const hasImages = values.some(({ image }) => image);

  const choose = (optionIdentifier: string) => {
    // A tap on the marked value does nothing. Without this check it would count as a change and
    // could open the reset dialog or be logged.
    if (optionIdentifier !== shownChoice)
      handlePickerAspectChange({ aspect, optionIdentifier, index: aspectIndex });
  };

  return (
    <ProductListWrapper>
      <ListItemGroup
        role="radiogroup"
        header={aspect.name?.locale ?? ''}
        ItemSeparator={<ProductListItemSeparator />}
        items={values.map(({ identifier, name, description, image }, index) => (
          <ProductListItem
            key={`${identifier}-${index}`}
            isClickable
            isSelected={identifier === shownChoice}
            onProductClick={() => choose(identifier)}
            controls={<RadioIndicator isSelected={identifier === shownChoice} />}
            productProps={{
              name: name?.locale,
              description: description?.locale,
              image: toImageText(image),
              fallbackImage: hasImages ? FallbackImageSvg : undefined,
              calories: formatCalorieRange(calories[identifier]),
              promotion: promotionMap[getPromotionKey(aspect._id, identifier)],
            }}
          />
        ))}
      />
    </ProductListWrapper>
  );
});
