/*
 * Draws a field with the label of the chosen item, and a sheet that lists the items. The item
 * elements given as children are not rendered themselves: their props are read, and a row is drawn
 * from each. A press on the field opens the sheet; a press on a row sets the value and closes it.
 * States, name and error come from the form control's hooks, as in the other fields.
 */
import { Children, isValidElement, type ReactElement, type ReactNode, use, useId, useState } from 'react';
import type { PressableProps } from '../../basics';
import type { WithKit } from '../../bindKit';
import { useColor } from '../../kitCore';
import type { LookProps } from '../../theme/theme';
import { useControllableState } from '../../useControllableState';
import { Glyph } from '../Glyph';
import { ScrollView } from '../lists';
import {
  Actionsheet,
  ActionsheetContent,
  ActionsheetItem,
  type ActionsheetItemProps,
} from '../overlays/Actionsheet';
import {
  FormControlContext,
  type FormControlState,
  useFieldError,
  useFieldName,
  useFieldStates,
} from './formControlContext';

export type SelectItemProps = Omit<ActionsheetItemProps, 'children'> & { label: string; value: string };

/** One choice of a select, which draws it when it opens. */
export const SelectItem = (_: SelectItemProps): ReactNode => null;

export type SelectProps = Omit<PressableProps, 'children'> &
  FormControlState & {
    selectedValue?: string;
    defaultValue?: string;
    onValueChange?: (value: string) => void;
    placeholder?: string;
    dropdownIcon?: ReactNode;
    /** `Select.Item` elements. */
    children?: ReactNode;
  };

/**
 * Goes by the props and not by the component, so any element with a `value` counts as an item.
 * Text and elements without a `value` are dropped.
 */
const isItem = (child: ReactNode): child is ReactElement<SelectItemProps> =>
  isValidElement<Partial<SelectItemProps>>(child) && child.props.value !== undefined;

/** A field that opens its choices in a sheet. `_item` holds props for each, `_selectedItem` for the chosen one. */
export function Select({ kit, ...props }: WithKit<SelectProps>) {
  const {
    selectedValue,
    defaultValue = '',
    onValueChange,
    placeholder,
    dropdownIcon,
    children,
    ...others
  } = props;
  // Both are taken out here so that they reach the rows and not the frame.
  const { _item, _selectedItem, ...given } = others;
  const [isOpen, setIsOpen] = useState(false);
  const [value, setValue] = useControllableState({
    value: selectedValue,
    defaultValue,
    handleValueChange: onValueChange,
  });
  const { isDisabled, isInvalid, isReadOnly } = useFieldStates(props);
  const fieldName = useFieldName(props);
  const fieldError = useFieldError();
  const { label: fieldLabel } = use(FormControlContext);
  // `||` lets an empty text fall through to the next. With the field label "Country" and the
  // placeholder "Choose one", the sheet is titled "Country"; with none of the three it has no
  // header.
  const title = props.accessibilityLabel || fieldLabel || placeholder;
  // Links the field to its sheet for accessibility; the field names it only while the sheet is
  // open.
  const sheetId = useId();
  const iconColor = useColor(kit, 'kit.text');
  // `toArray` flattens nested arrays, such as those from `map`, but doesn't look into fragments,
  // so items have to be given without one.
  const items = Children.toArray(children).filter(isItem);
  // Undefined when no item has the value; the field then shows the placeholder in the muted
  // colour.
  const chosen = items.find((item) => item.props.value === value);
  // Only this way of closing changes the value. The sheet's own `onClose` leaves it alone.
  const choose = (next: string) => {
    setValue(next);
    setIsOpen(false);
  };
  // A read-only select is passed on as disabled. `isDisabled` and `onPress` follow the caller's
  // props, so those can't replace them.
  return (
    <>
      <kit.SelectFrame
        role="combobox"
        aria-expanded={isOpen}
        {...{ 'aria-haspopup': 'dialog', 'aria-controls': isOpen ? sheetId : undefined }}
        {...fieldName}
        {...fieldError}
        aria-valuetext={chosen?.props.label ?? placeholder}
        isInvalid={isInvalid}
        {...given}
        isDisabled={isDisabled || isReadOnly}
        onPress={() => setIsOpen(true)}
      >
        {({ _text }) => (
          <>
            <kit.Text
              flex={1}
              noOfLines={1}
              color={chosen ? undefined : 'kit.muted'}
              {...(_text as LookProps)}
            >
              {chosen?.props.label ?? placeholder}
            </kit.Text>
            {dropdownIcon ?? <Glyph name="down" color={iconColor} />}
          </>
        )}
      </kit.SelectFrame>
      <Actionsheet kit={kit} isOpen={isOpen} onClose={() => setIsOpen(false)}>
        <ActionsheetContent kit={kit} nativeID={sheetId} aria-label={title}>
          {title ? (
            <kit.ModalHeader py={12} textAlign="center">
              {title}
            </kit.ModalHeader>
          ) : null}
          <ScrollView kit={kit} flexGrow={0} role="radiogroup">
            {items.map((item) => {
              // The item's own props are spread after `_item` or `_selectedItem` and win over
              // them. `onPress` comes last, so a press on a row chooses it whatever the props
              // hold. Values serve as keys and have to be unique.
              const { label, value: itemValue, ...itemProps } = item.props;
              // Compares elements, not values, so at most one row is marked.
              const isChosen = item === chosen;
              return (
                <ActionsheetItem
                  key={itemValue}
                  kit={kit}
                  accessibilityRole="radio"
                  aria-checked={isChosen}
                  {...(isChosen ? _selectedItem : _item)}
                  {...itemProps}
                  onPress={() => choose(itemValue)}
                >
                  {label}
                </ActionsheetItem>
              );
            })}
          </ScrollView>
        </ActionsheetContent>
      </Actionsheet>
    </>
  );
}
