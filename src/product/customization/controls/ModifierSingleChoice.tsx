/*
 * Lists the options of a group as radio rows, of which one can be marked. A press sets the mark in
 * local state, logs the option and hands the new selections up in a transition. The mark and the
 * parent's selections are therefore two separate states, and the mark may be ahead for a moment.
 */
import { startTransition, useState } from 'react';
import type { ItemOptionModifier } from '@/menu/model/menuObject';
import { RadioIndicator } from '@/ui/controls/RadioIndicator';
import { ListItemGroup } from '@/ui/product-list/ListItemGroup';
import {
  getSingleSelectedOption,
  transformSelectedOptionToSelections,
} from '../../model/modifiers/modifierGroups';
import { ModifierListItem } from './ModifierListItem';
import { type ModifierControlProps, useLogChoice, useSurcharge } from './modifierControl';

export function ModifierSingleChoice({
  modifier,
  selections,
  onSelectionsChange,
  selectedItem,
}: ModifierControlProps) {
  const logChoice = useLogChoice(modifier);
  const getSurcharge = useSurcharge(selectedItem, modifier);
  // `selections` counts only at the first render. A later change from outside does not move the
  // mark, so the parent must mount this control anew, for example with a changed key.
  const [chosenKey, setChosenKey] = useState(getSingleSelectedOption(selections)?._key);

  // The mark moves at once. Prices and summary are drawn afterwards.
  const choose = (option: ItemOptionModifier) => {
    // Must stay outside the transition. Inside it, the mark would wait for the same slow drawing
    // as the prices.
    setChosenKey(option._key);
    logChoice(option);
    startTransition(() => onSelectionsChange(transformSelectedOptionToSelections(option)));
  };

  return (
    <ListItemGroup
      testID="modifier-single-choice"
      role="radiogroup"
      items={modifier.options?.map((option) => (
        <ModifierListItem
          key={option._key}
          content={option}
          surcharge={getSurcharge(option)}
          isListItemClickable
          isSelected={option._key === chosenKey}
          onListItemClick={() => choose(option)}
          controls={<RadioIndicator isSelected={option._key === chosenKey} />}
        />
      ))}
    />
  );
}
