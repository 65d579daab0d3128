/*
 * Lets a visitor pick one filter from a list, or clear it. The component keeps the choice and the
 * open state itself; each choice, including a cleared one, goes through choose, which also closes
 * the list and tells the caller. The list is positioned absolutely, so opening it covers what lies
 * below instead of pushing it down.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { Box, Icons, Pressable, Row, ScrollView, Text } from '@/vq-design-system/src';
import type { Filter } from '../../model/nutrition/explorerFilters';
import { DropdownArrow } from './DropdownArrow';

/**
 * Close to the arrow's 8 to 14 ratio: 5.71 to 10 is the same shape, scaled down.
 */
const indicatorSize = { base: { width: 5.71, height: 10 }, md: { width: 8, height: 14 } };
/**
 * A half turn that passes through 0, so the arrow swings by way of pointing right.
 */
const downToUp = { from: 90, to: -90 };
/**
 * One style for hover and focus, so keyboard and pointer users see the same mark.
 */
const inFocus = { bg: 'surface_1' };

export const DropdownIndicator = ({ open }: { open: boolean }) => (
  <DropdownArrow open={open} size={indicatorSize} orientation={downToUp} />
);

export const IndicatorSeparator = () => <Box width={1} height={20} bg="secondary_5" />;

/**
 * The icon has no text, so the label gives the button its name.
 */
export function ClearIndicator({ onPress }: { onPress: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={formatMessage({ id: 'clearFilter' })}
      onPress={onPress}
      width={44}
      height={44}
      alignItems="center"
      justifyContent="center"
    >
      <Icons.Close variant="small" color="secondary" />
    </Pressable>
  );
}

export interface MadLibSelectProps {
  filters: readonly Filter[];
  /** The choice to start from. */
  selectedFilter?: Filter | null;
  prompt?: string;
  /**
   * Receives null when the choice is cleared.
   */
  onFilterChange: (filter: Filter | null) => void;
}

/** "I feel like …": one filter, from a list that drops over the categories. */
export default function MadLibSelect({
  filters,
  selectedFilter = null,
  prompt,
  onFilterChange,
}: MadLibSelectProps) {
  const { formatMessage } = useIntl();
  // The prop only sets the first value. Later changes to it aren't followed, so a caller that
  // wants to reset the choice has to remount the component.
  const [selected, setSelected] = useState(selectedFilter);
  const [isOpen, setIsOpen] = useState(false);
  // The single way to change the choice, so the shown value and the caller's can't drift apart.
  // Clearing passes null and closes an open list as well.
  const choose = (filter: Filter | null) => {
    setSelected(filter);
    setIsOpen(false);
    onFilterChange(filter);
  };

  // An empty prompt also falls back to the message.
  const label = prompt || formatMessage({ id: 'imCraving' });
  // The button's label joins both texts, which is why the prompt above it is hidden from screen
  // readers. While the list is open, the underline turns transparent but keeps its width, so
  // nothing shifts.
  const value = selected?.description ?? formatMessage({ id: 'selectAFilter' });
  return (
    <Box zIndex={1}>
      <Text variant="bodyS" color="secondary_1" aria-hidden>
        {label}
      </Text>
      <Row alignItems="center" borderBottomWidth={2} borderBottomColor={isOpen ? 'transparent' : 'secondary'}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${label}: ${value}`}
          accessibilityState={{ expanded: isOpen }}
          onPress={() => setIsOpen(!isOpen)}
          flex={1}
          flexDirection="row"
          alignItems="center"
          minHeight={44}
          pr="4"
        >
          <Text variant="headingMd" color={selected ? 'primaryAccent_1' : 'secondary'} flex={1}>
            {value}
          </Text>
          <DropdownIndicator open={isOpen} />
        </Pressable>
        <IndicatorSeparator />
        <ClearIndicator onPress={() => choose(null)} />
      </Row>
      {isOpen && (
        <Box
          position="absolute"
          top="100%"
          left={0}
          right={0}
          bg="surface_2"
          borderWidth={1}
          borderColor="secondary_4"
          borderRadius={12}
          overflow="hidden"
        >
          <ScrollView
            maxHeight={{ base: 200, md: 320 }}
            nestedScrollEnabled
            accessibilityRole="radiogroup"
            accessibilityLabel={label}
          >
            {filters.map((filter) => {
              // Compared by id, so a choice still matches when the filters arrive as new objects.
              // With no choice the right side is undefined and no row is marked. The chosen row
              // takes a solid background in place of the hover and focus style.
              const isChosen = filter._id === selected?._id;
              return (
                <Pressable
                  key={filter._id}
                  accessibilityRole="radio"
                  accessibilityState={{ checked: isChosen }}
                  onPress={() => choose(filter)}
                  minHeight={44}
                  px="4"
                  justifyContent="center"
                  {...(isChosen ? { bg: 'secondary' } : { _hover: inFocus, _focus: inFocus })}
                >
                  <Text variant="bodyMd" color={isChosen ? 'surface_2' : 'secondary'}>
                    {filter.description}
                  </Text>
                </Pressable>
              );
            })}
          </ScrollView>
        </Box>
      )}
    </Box>
  );
}
