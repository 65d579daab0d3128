/*
 * Lets the user tick nutrition filters in a modal and see the effect on the product count before
 * leaving it. The chosen filters live with the caller: each tick, reset or cancel goes straight
 * through `applyFilters`, and the new list comes back as `activeFilters`. The modal itself keeps
 * just the list it found at opening, which cancelling puts back. The "apply" button therefore has
 * nothing to save and simply dismisses. The hook at the end holds the open state for a caller and
 * hands it the component to render.
 */
import { type Dispatch, type SetStateAction, useState } from 'react';
import { useIntl } from 'react-intl';
import ActionButton, { ActionButtonSizes, ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { Modal } from '@/ui/modal/Modal';
import { ModalSize } from '@/ui/modal/modalConstants';
import { ModalHeading } from '@/ui/modal/modalParts';
import { Box, Checkbox, Text, VStack } from '@/vq-design-system/src';
import type { Filter, FilterGroup } from '../../model/nutrition/explorerFilters';

const MAX_WIDTH = 710;

interface NutritionFilterModalProps {
  isModalOpen: boolean;
  filterGroups: readonly FilterGroup[];
  activeFilters: readonly Filter[];
  /**
   * Counted by the caller for the current `activeFilters`, and announced politely to screen
   * readers when it changes.
   */
  resultsLeft: number;
  /**
   * Takes a finished list (cancel, reset) or a function of the previous list (a tick), as a React
   * state setter does.
   */
  applyFilters: Dispatch<SetStateAction<readonly Filter[]>>;
  onDismiss: () => void;
}

/** Each tick counts at once. Leaving without "apply" takes them all back. */
function OpenFilterModal({
  filterGroups,
  activeFilters,
  resultsLeft,
  applyFilters,
  onDismiss,
}: NutritionFilterModalProps) {
  const { formatMessage } = useIntl();
  // `useState` reads its argument on the first render alone, so later ticks leave this snapshot as
  // it was.
  const [filtersAtOpening] = useState(activeFilters);
  // Compares ids and not objects, so an equal filter from another copy of the data still shows as
  // ticked.
  const isActive = ({ _id }: Filter) => activeFilters.some((active) => active._id === _id);
  const toggle = (filter: Filter) =>
    applyFilters((filters) =>
      isActive(filter) ? filters.filter(({ _id }) => _id !== filter._id) : [...filters, filter],
    );
  // Undoes a reset as well, because the whole snapshot goes back. Opened with A, then B ticked,
  // then reset: cancelling gives A again.
  const cancel = () => {
    applyFilters(filtersAtOpening);
    onDismiss();
  };

  return (
    <Modal
      size={ModalSize.REGULAR}
      onDismiss={cancel}
      mParticleEventData={{ modalAppearanceEventMessage: 'Nutrition Filter' }}
      header={
        <>
          <ModalHeading>{formatMessage({ id: 'nutritionFilters' })}</ModalHeading>
          <Box position="absolute" right={4} top={6}>
            <ActionButton
              variant={ActionButtonVariants.TEXT_ONLY}
              size={ActionButtonSizes.SMALL}
              minHeight={44}
              px="2"
              onPress={() => applyFilters([])}
            >
              {formatMessage({ id: 'reset' })}
            </ActionButton>
          </Box>
        </>
      }
      footer={
        <VStack p="4" space="3" width="100%" maxWidth={MAX_WIDTH} mx="auto">
          <Text variant="bodyMd" textAlign="center" aria-live="polite">
            {formatMessage({ id: 'resultsLeft' }, { count: resultsLeft })}
          </Text>
          <ActionButton fullWidth onPress={onDismiss}>
            {formatMessage({ id: 'apply' })}
          </ActionButton>
        </VStack>
      }
    >
      <VStack p="4" space="4.5" width="100%" maxWidth={MAX_WIDTH} alignSelf="center">
        {filterGroups.map(({ _id, description, filters }) => (
          <Box key={_id}>
            <Text
              variant="headingS"
              accessibilityRole="header"
              aria-level={3}
              pb="1"
              testID={`section-header-fg-${_id}`}
            >
              {description}
            </Text>
            {filters.map((filter) => (
              <Checkbox
                key={filter._id}
                testID={`filter-checkbox-${filter._id}`}
                accessibilityLabel={filter.description}
                isChecked={isActive(filter)}
                onPress={() => toggle(filter)}
                minHeight={44}
              >
                {filter.description}
              </Checkbox>
            ))}
          </Box>
        ))}
      </VStack>
    </Modal>
  );
}

/**
 * Mounts the inner component just while the modal is open, so that every opening takes a fresh
 * snapshot. If it stayed mounted, cancelling would return to the filters of the first opening.
 */
export const NutritionFilterModal = (props: NutritionFilterModalProps) =>
  props.isModalOpen ? <OpenFilterModal {...props} /> : null;

/**
 * The caller renders the returned component and passes `isModalOpen` and, as `onDismiss`,
 * `closeModal` back to it. The component is defined at module level, so its identity stays the
 * same between renders and React does not remount it.
 */
export function useNutritionFilterModal() {
  const [isModalOpen, setIsModalOpen] = useState(false);
  return {
    NutritionFilterModal,
    isModalOpen,
    openModal: () => setIsModalOpen(true),
    closeModal: () => setIsModalOpen(false),
  };
}
