/*
 * Gives the kit's select the brand's arrow and check mark. The elements are made once and shared
 * by all selects. A caller's `_item` or `_selectedItem` replaces the one set here whole, and is
 * not merged with it.
 */
import type { ComponentProps } from 'react';
import { addWithConfig } from '../config/withConfig';
import { Icon } from '../icons/Icon';
import { kit } from '../kit';

export type SelectProps = ComponentProps<typeof kit.Select>;

const dropdownIcon = <Icon variant="select" color="black" marginRight="4" />;
const chosenItem = { startIcon: <Icon name="mi:check" size="5" color="token.text-default" /> };
/** Leaves the check's room free, so that the labels stand in one line. */
const otherItem = { pl: '12' };

const PlainSelect = (props: SelectProps) => (
  <kit.Select dropdownIcon={dropdownIcon} _item={otherItem} _selectedItem={chosenItem} {...props} />
);

export const Select = Object.assign(addWithConfig(PlainSelect), { Item: addWithConfig(kit.Select.Item) });
