/*
 * Shows a whole menu's nutrition as categories that two kinds of filter narrow down: one craving
 * from the select, and a list from the modal. The content props are parsed into categories with
 * their products, the filters are applied to those, and the result feeds both the accordions and
 * the modal's count. The widget owns both filter states; the select and the modal only report
 * changes. It also hands its content to the error context.
 */
import { Suspense, useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import type { NutritionExplorerWidgetFragment } from '@/api/content/generated/nutritionExplorer';
import { useErrorContext } from '@/core/errors/errorContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { lazyWithNullFallback } from '@/ui/lazy/lazyWithFallback';
import { Box, Pressable, Row, Spinner, Text } from '@/vq-design-system/src';
import { type Filter, filterData, getFilterGroup } from '../../model/nutrition/explorerFilters';
import { getParsedMenuData } from '../../model/nutrition/explorerMenu';
import { Accordion } from './Accordion';
import { useNutritionFilterModal } from './NutritionFilterModal';

export const MAX_CONTENT_WIDTH_PX_DESKTOP = 1200;
export const HORIZONTAL_PADDING_PX_DESKTOP = 56;

/**
 * Loaded on demand, which relies on the select being that module's default export.
 */
const MadLibSelect = lazyWithNullFallback(() => import('./MadLibSelect'));

/**
 * Holds a height in the select's place, so the content below moves less when it arrives.
 */
const SelectLoading = () => (
  <Box height={{ base: 58, md: 82 }} alignItems="center" justifyContent="center">
    <Spinner />
  </Box>
);

interface OpensFilters {
  openFilterModal: () => void;
}

/**
 * A press on a tag opens the modal, where the filters are changed; it doesn't remove the filter.
 * The craving isn't among the tags, since the select already shows it.
 */
export const Tags = ({
  activeModalFilters,
  openFilterModal,
}: OpensFilters & { activeModalFilters: readonly Filter[] }) => (
  <Row testID="tags-container" flexWrap="wrap" columnGap="2">
    {activeModalFilters.map(({ _id, description }) => (
      <Pressable
        key={_id}
        accessibilityRole="button"
        onPress={openFilterModal}
        minHeight={44}
        justifyContent="center"
      >
        <Box bg="secondary" borderRadius={16} px="3" py="1">
          <Text variant="labelXs" color="surface_2" textTransform="uppercase">
            {description}
          </Text>
        </Box>
      </Pressable>
    ))}
  </Row>
);

/**
 * An empty or missing buttonText falls back to the message.
 */
export function MoreOptions({ openFilterModal, buttonText }: OpensFilters & { buttonText?: string | null }) {
  const { formatMessage } = useIntl();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={openFilterModal}
      minHeight={44}
      alignSelf="flex-end"
      justifyContent="center"
    >
      <Text variant="labelS" color="primaryAccent_1" textTransform="uppercase">
        {buttonText || formatMessage({ id: 'more' })}
      </Text>
    </Pressable>
  );
}

/**
 * Partial, because content can be incomplete; the code below supplies defaults for missing filter
 * groups.
 */
type NutritionExplorerWidgetProps = Partial<
  Omit<NutritionExplorerWidgetFragment, '__typename' | '_key' | '_type'>
>;

/**
 * A hook rather than a plain function, since it reads flags. The parser gets them as arguments and
 * returns pairs of a category and its products.
 */
function useSections({ menu, categoryWhitelist }: NutritionExplorerWidgetProps) {
  const enableNutritionExplorerAllergens = useFlag(LaunchDarklyFlag.ENABLE_NUTRITION_EXPLORER_ALLERGENS);
  const displayNutritionWithModifiersFromSanity = useFlag(
    LaunchDarklyFlag.DISPLAY_NUTRITION_WITH_MODIFIERS_FROM_SANITY,
  );
  return getParsedMenuData({
    menu,
    categoryWhitelist,
    enableNutritionExplorerAllergens,
    displayNutritionWithModifiersFromSanity,
  });
}

/** The nutrition and allergens of a whole menu, for a page that scrolls. It needs no store. */
export function NutritionExplorerWidget(props: NutritionExplorerWidgetProps) {
  const { menu, categoryWhitelist, viewMenuButtonText, moreOptionsButtonText } = props;
  const { madLibFilterGroup: sanityMadLibFilterGroup, modalFilterGroups: sanityModalFilterGroups } = props;
  const { setSanityDataRef } = useErrorContext();
  // Runs after the render, as it changes something outside this component. The dependencies are
  // the single values rather than props, which is a new object whenever the parent renders, so the
  // context is updated only when the content changes.
  useEffect(() => {
    setSanityDataRef({
      menu,
      categoryWhitelist,
      viewMenuButtonText,
      moreOptionsButtonText,
      sanityMadLibFilterGroup,
      sanityModalFilterGroups,
    });
  }, [
    setSanityDataRef,
    menu,
    categoryWhitelist,
    viewMenuButtonText,
    moreOptionsButtonText,
    sanityMadLibFilterGroup,
    sanityModalFilterGroups,
  ]);

  // Kept apart from the modal's filters, so that applying those replaces the list without losing
  // the craving, and clearing the craving leaves the list alone.
  const [craving, setCraving] = useState<Filter | null>(null);
  const [modalFilters, setModalFilters] = useState<readonly Filter[]>([]);
  // The hook supplies the modal component along with its open state, so the tags and the button
  // share one openModal.
  const { NutritionFilterModal, isModalOpen, openModal, closeModal } = useNutritionFilterModal();
  // The empty object lets a missing group pass through the same function.
  const cravings = getFilterGroup(sanityMadLibFilterGroup ?? {});
  // Joins both kinds in a new array, leaving the state untouched: two modal filters and a craving
  // make three. Without a craving, the modal's list is used as it is.
  const sections = filterData(useSections(props), craving ? [...modalFilters, craving] : modalFilters);

  // Categories are keyed by id, so each keeps its open state while filters change. Only the first
  // starts open, and it has no border above it. The modal's count adds up the products left in
  // each section: sections of 3, 0 and 4 give 7.
  return (
    <Box
      width="100%"
      maxWidth={MAX_CONTENT_WIDTH_PX_DESKTOP}
      alignSelf="center"
      px={{ base: '4', md: HORIZONTAL_PADDING_PX_DESKTOP }}
      py="4"
    >
      <Box
        zIndex={1}
        bg="surface_2"
        borderRadius={16}
        borderWidth={1}
        borderColor="secondary_5"
        px="4"
        pt="4"
        pb="1"
        mb="2"
      >
        <Suspense fallback={<SelectLoading />}>
          <MadLibSelect
            filters={cravings.filters}
            prompt={cravings.description}
            selectedFilter={craving}
            onFilterChange={setCraving}
          />
        </Suspense>
        <Tags activeModalFilters={modalFilters} openFilterModal={openModal} />
        <MoreOptions buttonText={moreOptionsButtonText?.locale} openFilterModal={openModal} />
      </Box>
      {sections.map(([category, products], index) => (
        <Accordion
          key={category._id}
          parentMenuObject={category}
          products={products}
          startsOpen={index === 0}
          hasBorderTop={index > 0}
          productBackgroundImage={menu?.pickerBackgroundImage}
        />
      ))}
      <NutritionFilterModal
        isModalOpen={isModalOpen}
        filterGroups={(sanityModalFilterGroups ?? []).map(getFilterGroup)}
        activeFilters={modalFilters}
        resultsLeft={sections.reduce((count, [, products]) => count + products.length, 0)}
        applyFilters={setModalFilters}
        onDismiss={closeModal}
      />
    </Box>
  );
}
