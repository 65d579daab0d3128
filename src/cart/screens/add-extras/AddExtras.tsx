/*
 * Lists the extras on offer, section by section, each in a fold-out panel with a row for every
 * option. The chosen quantities belong to the parent: they come in as addOnSelections and changes
 * go out through updateQuantityForitem, so nothing chosen is stored here. On each render every row
 * gets its price, calories and upper limit anew, the limit depending on what the whole section
 * already holds.
 */
import type { PropsWithChildren } from 'react';
import { useIntl } from 'react-intl';
import { useToggleState } from '@/core/utils/useToggleState';
import type { AddOnSection, AddOnSectionOption } from '@/menu/hooks/useFeatureMenu';
import { useMenuOptionsContext } from '@/menu/menuOptionsContext';
import { isItem, type MenuObject } from '@/menu/model/menuObject';
import { getItemCalories } from '@/menu/model/nutrition/calories';
import {
  convertModActionsToSelections,
  escapeQuantity,
  getItemModifiers,
} from '@/menu/model/product/startingSelections';
import { useFormatCalories } from '@/menu/nutrition/energyFormatters';
import { VisuallyHidden } from '@/ui/accessibility/VisuallyHidden';
import { RotateAnimatedView } from '@/ui/motion/RotateAnimatedView';
import { Box, designTokens, Icon, Pressable, ScrollView, Text, VStack } from '@/universal-components';
import { MAX_CART_QUANTITY } from '../../model/cartQuantity';
import { AddExtrasContentItem } from './AddExtrasContentItem';

export interface AddOnSelection {
  quantity: number;
  /**
   * Selections of all sections share one record, so this id is what lets the amounts be added up
   * for each section.
   */
  sectionId: string;
  data: MenuObject;
}

/** By the key of the option. */
export type AddOnSelections = Partial<Record<string, AddOnSelection>>;

/** No option of a full section can grow. */
export function getItemMax(option: AddOnSectionOption, section: AddOnSection, selections: AddOnSelections) {
  // An undefined entry has no section id and counts as nothing.
  const taken = Object.values(selections).reduce(
    (sum, chosen) => sum + (chosen?.sectionId === section._id ? chosen.quantity : 0),
    0,
  );
  // In a section limited to 4 with 3 of one option and 1 of another, taken is 4: these two get 3
  // and 1 as their maximum, and an option not chosen gets 0. They can still be lowered, which
  // frees room for others. A limit of 0 or null counts as no limit.
  if (section.maxAmount && taken >= section.maxAmount) return selections[option._key]?.quantity ?? 0;
  // Below the section's limit the option's own maximum applies, or MAX_CART_QUANTITY when it has
  // none. The room left in the section is not subtracted.
  return escapeQuantity(option.maxAmount ?? MAX_CART_QUANTITY);
}

interface AccordionProps extends PropsWithChildren {
  title: string;
  subtitle?: string;
  description?: string;
  selection?: string;
}

export function AddExtrasAccordion({ title, subtitle, description, selection, children }: AccordionProps) {
  // Panels start open. Closing one unmounts its rows, but the quantities survive because the
  // parent holds them.
  const [isOpen, toggle] = useToggleState(true);
  return (
    <Box testID={`selection-${title}`}>
      <Pressable
        alignItems="center"
        aria-expanded={isOpen}
        borderBottomWidth={1}
        borderColor="token.border-color-default"
        flexDirection="row"
        gap="3"
        onPress={toggle}
        p="4"
        role="button"
      >
        <VStack flex={1}>
          <Text bold fontSize="lg" variant="copyOne">
            {title}
          </Text>
          {subtitle ? <Text variant="copyTwo">{subtitle}</Text> : null}
        </VStack>
        {selection ? <Text variant="copyTwo">{selection}</Text> : null}
        <RotateAnimatedView fromDeg={270} isRotated={isOpen} toDeg={90}>
          <Icon size="4" testID="next-icon" variant="next" />
        </RotateAnimatedView>
      </Pressable>
      {isOpen && (
        <Box testID={`${title}-selection-content`}>
          {description ? (
            <Text px="4" py="2" variant="copyTwo">
              {description}
            </Text>
          ) : null}
          {children}
        </Box>
      )}
    </Box>
  );
}

interface AddExtrasProps {
  addOns: readonly AddOnSection[];
  addOnSelections: AddOnSelections;
  /**
   * The quantity is the new total for the option, not the difference, and 0 means it was taken
   * off.
   */
  updateQuantityForitem: (option: AddOnSectionOption, quantity: number, section: AddOnSection) => void;
}

export function AddExtras({ addOns, addOnSelections, updateQuantityForitem }: AddExtrasProps) {
  const { formatMessage } = useIntl();
  const { pricingFunction } = useMenuOptionsContext();
  const formatCalories = useFormatCalories();
  const getCalorieString = (option: MenuObject) => {
    const calories = getItemCalories(option);
    // Cutlery has none worth naming.
    return calories ? formatCalories(calories) : undefined;
  };

  const drawOption = (entry: AddOnSectionOption, section: AddOnSection) => {
    const { _key, option } = entry;
    const selection = addOnSelections[_key];
    // The row counts as chosen when the selection has this same name. Without a selection the
    // comparison is undefined against a string, so even an option with no name is not shown as
    // chosen.
    const name = option.name?.locale ?? '';
    // The price is that of one piece with the modifiers it starts out with. Options that are not
    // items are priced with an empty list.
    const defaults = isItem(option) ? convertModActionsToSelections(getItemModifiers(option)) : [];
    return (
      <AddExtrasContentItem
        index={selection?.quantity ?? 0}
        isInCart={selection?.data.name?.locale === name}
        itemCalories={getCalorieString(option)}
        itemImage={option.image}
        itemName={name}
        itemPrice={pricingFunction(option, 1, defaults)}
        key={_key}
        max={getItemMax(entry, section, addOnSelections)}
        maxAmount={section.maxAmount}
        onChange={(quantity) => updateQuantityForitem(entry, quantity, section)}
      />
    );
  };

  return (
    <ScrollView
      bg={designTokens['background-dialog']}
      flex={1}
      showsVerticalScrollIndicator={false}
      testID="AAAAA"
    >
      <Box mb="16">
        {addOns.map((section) => {
          const title = section.name?.locale ?? '';
          // The empty string makes the accordion leave the subtitle out.
          const subtitle = section.maxAmount
            ? formatMessage({ id: 'totalChoices' }, { amount: section.maxAmount })
            : '';
          return (
            <AddExtrasAccordion key={section._id} subtitle={subtitle} title={title}>
              <Box accessibilityLabel={title} role="group" testID={`add-on-section-${title}`}>
                <VisuallyHidden accessibilityLabel={title} />
                {section.options.map((entry) => drawOption(entry, section))}
              </Box>
            </AddExtrasAccordion>
          );
        })}
      </Box>
    </ScrollView>
  );
}
