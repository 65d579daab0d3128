/*
 * Shows the values of one picker aspect as a radio group and reports the one pressed. PickerDetail
 * filters the values and finds each one's selected state and calories; PickerAspectOption draws
 * the pressable line and NameAndCalories its text. The pressed identifier travels back up, where
 * PickerDetail adds the aspect's id, so the single line need not know which aspect it belongs to.
 */
import type { GestureResponderEvent } from 'react-native';
import { Calories } from '@/menu/components/PriceAndCalories';
import {
  type PickerAspectOption as AspectValue,
  isUiPatternRadio,
  type PickerAspect,
  PickerAspectUiPattern,
} from '@/menu/model/menuObject';
import type { PickerSelections } from '@/menu/model/selections';
import { RadioIndicator } from '@/ui/controls/RadioIndicator';
import Styles from '@/ui/legacy-styles/styles';
import { Box, Pressable, Text } from '@/universal-components';
import { getTextColor, rule } from './MenuLineItem';
import { useCalorieDetails } from './MenuOptionSelector';

interface NameAndCaloriesProps {
  name?: string | null;
  calories?: string;
  selected: boolean;
  disabled?: boolean;
}

/**
 * Calories are hidden when there is no text for them, which is also how the calorie flags take
 * effect here.
 */
export const NameAndCalories = ({ name, calories, selected, disabled }: NameAndCaloriesProps) => (
  <Box flex={1}>
    <Text variant="copyOne" bold={selected} color={getTextColor(disabled)}>
      {name}
    </Text>
    <Calories hideCalories={!calories}>
      <Text variant="copyTwo" color={getTextColor(disabled)}>
        {calories}
      </Text>
    </Calories>
  </Box>
);

/**
 * The name is taken from the option itself, so callers cannot pass a different one.
 */
interface PickerAspectOptionProps extends Omit<NameAndCaloriesProps, 'name'> {
  option: AspectValue;
  uiPattern?: string | null;
  handleSelection: (identifier: string) => void;
}

export function PickerAspectOption({
  option,
  uiPattern,
  handleSelection,
  ...shown
}: PickerAspectOptionProps) {
  const { selected, disabled } = shown;
  const press = (event: GestureResponderEvent) => {
    // The event or its `preventDefault` may be missing, depending on the platform, hence the
    // optional calls.
    event?.preventDefault?.();
    // The line is not disabled as a control, so a press on a disabled value still arrives and has
    // to be stopped here.
    if (!disabled) handleSelection(option.identifier);
  };
  // The role stays `radio` for each pattern, because the values exclude one another; the pattern
  // decides only whether a radio mark is drawn.
  return (
    <Pressable
      testID={`picker-aspect-option-${option.name?.locale}`}
      role="radio"
      aria-checked={selected}
      onPress={press}
      width="full"
      minHeight="12"
      py="2"
      flexDirection="row"
      alignItems="center"
      bg={Styles.color.white}
      _pressed={{ bg: Styles.color.grey.four }}
      {...rule}
    >
      <NameAndCalories name={option.name?.locale} {...shown} />
      {isUiPatternRadio({ uiPattern }) && <RadioIndicator isSelected={selected} isDisabled={disabled} />}
    </Pressable>
  );
}

interface PickerDetailProps {
  /** Its options are marked `disabled` where they lead to no item. */
  aspect: Omit<PickerAspect, 'pickerAspectOptions'> & {
    pickerAspectOptions: (AspectValue & { disabled?: boolean })[];
  };
  /**
   * Holds the chosen identifier under each aspect's `_id`, so a value is selected only within its
   * own aspect.
   */
  selectedPickerIdentifiers: PickerSelections;
  /** Calorie texts by identifier. */
  calorieMap: Record<string, string>;
  handleSelection: (aspectId: string, identifier: string) => void;
  isInStaticMenu: boolean;
}

/** The values of one aspect that can be chosen. */
export function PickerDetail({
  aspect,
  selectedPickerIdentifiers,
  calorieMap,
  handleSelection,
  isInStaticMenu,
}: PickerDetailProps) {
  const getCalorieDetails = useCalorieDetails();
  // Disabled values are left out rather than greyed: of three sizes with one disabled, two lines
  // remain. In the static menu, only an explicit `false` hides a value; null or undefined lets it
  // show.
  const options = aspect.pickerAspectOptions.filter(
    ({ disabled, showInStaticMenu }) => !disabled && !(isInStaticMenu && showInStaticMenu === false),
  );
  // An aspect without a pattern is treated as a selector. An identifier absent from the calorie
  // map gives no calorie text, and the line shows its name alone.
  return (
    <Box role="radiogroup" accessibilityLabel={aspect.name?.locale ?? ''}>
      {options.map((option) => (
        <PickerAspectOption
          key={option.identifier}
          option={option}
          uiPattern={aspect.uiPattern ?? PickerAspectUiPattern.SELECTOR}
          selected={option.identifier === selectedPickerIdentifiers[aspect._id]}
          calories={getCalorieDetails(calorieMap[option.identifier])}
          handleSelection={(identifier) => handleSelection(aspect._id, identifier)}
        />
      ))}
    </Box>
  );
}
