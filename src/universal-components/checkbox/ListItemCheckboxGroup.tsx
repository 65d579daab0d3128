import { useControllableState } from '@/kit/useControllableState';
import { addWithConfig } from '../config/withConfig';
import { ListItemCheckbox } from './ListItemCheckbox';

interface CheckboxListItem<Value> {
  readonly value: Value;
  readonly label: string;
  readonly disabled?: boolean;
  readonly accessibilityLabel?: string;
}

export interface ListItemCheckboxGroupProps<Value> {
  listItems: readonly CheckboxListItem<Value>[];
  /** The chosen values, in the order in which they were chosen. */
  value?: Value[];
  onChange?: (values: Value[]) => void;
}

/** Rows of which any number can be chosen. */
function PlainListItemCheckboxGroup<Value extends string | number>({
  listItems,
  value,
  onChange,
}: ListItemCheckboxGroupProps<Value>) {
  const [chosen, setChosen] = useControllableState<Value[]>({
    value,
    defaultValue: [],
    handleValueChange: onChange,
  });
  const toggle = (pressed: Value) => {
    const next = new Set(chosen);
    if (!next.delete(pressed)) next.add(pressed);
    setChosen([...next]);
  };
  return listItems.map((item, index) => (
    <ListItemCheckbox
      key={item.value}
      value={item.value}
      label={item.label}
      disabled={item.disabled}
      accessibilityLabel={item.accessibilityLabel}
      isChecked={chosen.includes(item.value)}
      isLastItem={index === listItems.length - 1}
      onChange={toggle}
    />
  ));
}

export const ListItemCheckboxGroup = addWithConfig(PlainListItemCheckboxGroup);
