/*
 * Lists the choices made in a product: the first two at once, the rest behind a button or summed
 * up as a number. Callers filter the lines first, since the list shows and counts whatever it is
 * given. The row around the list uses the same filter and the same opening rule to learn whether a
 * button will appear inside it, so a change to either affects both places.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { useToggleState } from '@/core/utils/useToggleState';
import { Box, Text } from '@/universal-components';
import ActionButton, { ActionButtonSizes, ActionButtonVariants } from '../buttons/ActionButton';

export interface SelectionLine {
  /**
   * Serves as the React key, so it must be unique within one list.
   */
  id: string;
  element: ReactNode;
}

const SHOWN_WHILE_CLOSED = 2;

/**
 * Drops empty elements and the exact text " null", leading space included. A missing list becomes
 * an empty one.
 */
export const getShownSelections = (selections: readonly SelectionLine[] = []) =>
  selections.filter(({ element }) => element && element !== ' null');

/**
 * An undefined expandable counts as true, also when a parent passes it on unset.
 */
export const canExpand = (selections: readonly SelectionLine[], expandable = true) =>
  expandable && selections.length > SHOWN_WHILE_CLOSED;

interface SelectionsListProps {
  selections: readonly SelectionLine[];
  expandable?: boolean;
}

/** What was chosen in a product, a line each. */
export function SelectionsList({ selections, expandable }: SelectionsListProps) {
  const { formatMessage } = useIntl();
  const [isOpen, toggle] = useToggleState();
  const canOpen = canExpand(selections, expandable);
  // Zero or less when everything fits: one line gives -1. Three lines give 1, shown as "and 1
  // more" if the list may not open.
  const amountMore = selections.length - SHOWN_WHILE_CLOSED;
  const listName = formatMessage({ id: 'itemModifiers' });
  const action = formatMessage({ id: isOpen ? 'showLess' : 'showMore' });

  return (
    <Box alignItems="flex-start">
      {(isOpen ? selections : selections.slice(0, SHOWN_WHILE_CLOSED)).map(({ id, element }) => (
        <Text key={id} variant="copyTwo" testID={`modifiers-list-${id}`} accessibilityHint={listName}>
          {element}
        </Text>
      ))}
      {!canOpen && amountMore > 0 && (
        <Text variant="copyTwo">{formatMessage({ id: 'amountMore' }, { amountMore })}</Text>
      )}
      {canOpen && (
        <ActionButton
          size={ActionButtonSizes.SMALL}
          variant={ActionButtonVariants.TEXT_ONLY}
          px="0"
          py="0"
          _text={{ underline: true, px: '0' }}
          accessibilityLabel={`${listName} ${action}`}
          onPress={(event) => {
            // Keeps the press from reaching the pressable row around the list, which would take it
            // as a click on the product.
            event?.stopPropagation?.();
            toggle();
          }}
        >
          {action}
        </ActionButton>
      )}
    </Box>
  );
}
