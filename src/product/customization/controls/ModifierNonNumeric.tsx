/*
 * Shows the chosen option of a group in one row and changes it through a radio list in a drawer.
 * Pressing the row or the text with the pencil opens the same drawer. A pick goes through
 * `choose`, which closes the drawer, hands up the new selections and logs the option. With fewer
 * than two options the row is not clickable and has a plain label, so the drawer stays shut.
 */
import { useIntl } from 'react-intl';
import { Box } from '@/universal-components';
import {
  getModifierNonNumericOptionLabel,
  getSingleSelectedOption,
  transformSelectedOptionToSelections,
} from '../../model/modifiers/modifierGroups';
import {
  areAllPrefixed,
  getModifierOptionMultiplier,
  getModifierPrefix,
} from '../../model/modifiers/modifierKinds';
import { useBottomDrawerUIState } from './BottomDrawer';
import ClickableTextWithPencil, { Label } from './ClickableTextWithPencil';
import { ModifierListItem } from './ModifierListItem';
import { type ModifierControlProps, useLogChoice, useSurcharge } from './modifierControl';
import { RadioCheckList } from './RadioCheckList';

/** Amounts in words, such as less or more ice, picked in a drawer. */
export function ModifierNonNumeric({
  modifier,
  selections,
  onSelectionsChange,
  selectedItem,
}: ModifierControlProps) {
  const { formatMessage } = useIntl();
  const logChoice = useLogChoice(modifier);
  const getSurcharge = useSurcharge(selectedItem, modifier);
  const { BottomDrawer, dialogState } = useBottomDrawerUIState();
  const modifiers = modifier.options ?? [];
  // May be undefined when nothing is selected, so the uses below allow for that.
  const chosen = getSingleSelectedOption(selections);
  const isAllPrefixed = areAllPrefixed(modifier);
  // A prefix is shown only if the whole group passes `areAllPrefixed`, else the multiplier as
  // text. The drawer's labels follow the same flag, so that the row and the list name an option in
  // the same way.
  const shownValue = isAllPrefixed ? getModifierPrefix(chosen) : String(getModifierOptionMultiplier(chosen));
  const hasChoice = modifiers.length > 1;

  // The radio list reports only the option's key, so the option is looked up again here. An
  // unknown key falls back to the present choice. If there is none either, the drawer closes and
  // nothing is changed or logged.
  const choose = (key: string) => {
    const option = modifiers.find(({ _key }) => _key === key) ?? chosen;
    dialogState.hide();
    if (!option) return;
    onSelectionsChange(transformSelectedOptionToSelections(option));
    logChoice(option);
  };

  return (
    <>
      <ModifierListItem
        content={modifier}
        selectedOption={chosen}
        isListItemClickable={hasChoice}
        hasOwnControl
        onListItemClick={dialogState.show}
        controls={
          hasChoice ? (
            <ClickableTextWithPencil
              label={shownValue}
              accessibilityLabel={formatMessage({ id: 'editModifier' })}
              onPress={dialogState.show}
            />
          ) : (
            <Label mr={28}>{shownValue}</Label>
          )
        }
      />
      <BottomDrawer
        testID="modifier-bottom-drawer"
        header={modifier.name?.locale ?? ''}
        dialogState={dialogState}
      >
        <Box testID="modifier-options">
          <RadioCheckList
            selectedValue={chosen?._key}
            onChange={choose}
            options={modifiers.map((option) => ({
              label: getModifierNonNumericOptionLabel(option, isAllPrefixed),
              labelSuffix: getSurcharge(option),
              value: option._key,
            }))}
          />
        </Box>
      </BottomDrawer>
    </>
  );
}
