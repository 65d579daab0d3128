/*
 * Draws quick configs as one joined row of buttons. Each config's rules are matched against the
 * picked item into pairs of option and modifier, and those pairs decide whether the button exists,
 * whether it looks pressed and what a press sends. The component holds no state of its own: it
 * reads modifierSelections and sends changes back through handleModifierSelection, one call per
 * pair.
 */
import type { Combo, Item, QuickConfig } from '@/menu/model/menuObject';
import { rulesForItem } from '@/menu/model/product/quickConfigs';
import Styles from '@/ui/legacy-styles/styles';
import { HStack, Pressable, primitive, Text } from '@/universal-components';
import type { ModifierHandlers } from './Modifiers';

export const quickConfigSelectedColor = primitive.vq.$coffeeBrown;

const RADIUS = 4;

interface QuickConfigsProps extends Pick<ModifierHandlers, 'modifierSelections' | 'handleModifierSelection'> {
  quickConfigs?: readonly QuickConfig[];
  /** The item that they apply to. */
  pickerSelection: Item | Combo;
}

/** A row of buttons, each of which chooses several modifiers at once. */
export function QuickConfigs({
  quickConfigs = [],
  pickerSelection,
  modifierSelections,
  handleModifierSelection,
}: QuickConfigsProps) {
  const buttons = quickConfigs.flatMap(({ name, rules }, index) => {
    const pairs = rulesForItem(rules, pickerSelection);
    // A config is left out when the item lacks something it asks for: with 3 rules and 2 matching
    // pairs there is no button.
    if (!rules || pairs.length < rules.length) return [];
    // An option with no selection gives undefined here, which doesn't equal a modifier's key.
    const isChosen = ({ itemOption, modifier }: (typeof pairs)[number]) =>
      modifierSelections.find(({ _key }) => _key === itemOption._key)?.modifier._key === modifier._key;
    // The length check is needed because every() is true for an empty list, so a config with no
    // rules would look active.
    const isActive = pairs.length > 0 && pairs.every(isChosen);
    // An active config sends all its pairs, which presses the chosen modifiers again and so undoes
    // them.
    const apply = () => {
      // Selecting a modifier twice would deselect it, so the ones that are selected already are skipped.
      for (const { itemOption, modifier } of isActive ? pairs : pairs.filter((pair) => !isChosen(pair)))
        handleModifierSelection(pickerSelection._id, modifier, itemOption);
    };
    // Widths are equal shares of the row, so 4 configs get 25% each.
    return (
      <Pressable
        key={index}
        role="button"
        aria-pressed={isActive}
        onPress={apply}
        width={`${100 / quickConfigs.length}%`}
        minHeight={44}
        px="1"
        alignItems="center"
        justifyContent="center"
        borderWidth={1}
        borderColor={quickConfigSelectedColor}
        bg={isActive ? quickConfigSelectedColor : Styles.color.white}
        _pressed={{ bg: quickConfigSelectedColor }}
        {...(index === 0
          ? { borderTopLeftRadius: RADIUS, borderBottomLeftRadius: RADIUS }
          : { borderLeftWidth: 0 })}
        {...(index === quickConfigs.length - 1 && {
          borderTopRightRadius: RADIUS,
          borderBottomRightRadius: RADIUS,
        })}
      >
        {({ pressed }) => (
          <Text
            variant="copyTwo"
            bold
            textAlign="center"
            color={isActive || pressed ? Styles.color.white : Styles.color.black}
          >
            {name?.locale ?? ''}
          </Text>
        )}
      </Pressable>
    );
  });
  return buttons.length > 0 ? <HStack mt="4">{buttons}</HStack> : null;
}
