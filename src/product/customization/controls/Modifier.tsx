/*
 * Picks the control that fits a modifier's kind and wraps it in a labelled group for screen
 * readers. The control gets the same props as the wrapper, and the memo around both decides when
 * they are redrawn.
 */
import { type ComponentType, memo } from 'react';
import { useIntl } from 'react-intl';
import Styles from '@/ui/legacy-styles/styles';
import { Box } from '@/universal-components';
import { areModifierSelectionsEquals } from '../../model/modifiers/modifierGroups';
import { getModifierType, type ModifierTypes } from '../../model/modifiers/modifierKinds';
import { ModifierCheckbox } from './ModifierCheckbox';
import { ModifierMultipleChoices } from './ModifierMultipleChoices';
import { ModifierNonNumeric } from './ModifierNonNumeric';
import { ModifierNumeric } from './ModifierNumeric';
import { ModifierSingleChoice } from './ModifierSingleChoice';
import type { ModifierControlProps } from './modifierControl';

/**
 * The `Record` type makes the compiler ask for a control whenever a new kind is added.
 */
const controls: Record<ModifierTypes, ComponentType<ModifierControlProps>> = {
  CHECKBOX: ModifierCheckbox,
  NON_NUMERIC: ModifierNonNumeric,
  NUMERIC: ModifierNumeric,
  SINGLE_CHOICE: ModifierSingleChoice,
  MULTIPLE_CHOICE: ModifierMultipleChoices,
};

function Modifier(props: ModifierControlProps) {
  const { modifier, selections } = props;
  const { formatMessage } = useIntl();
  // The table is fixed, so a modifier of the same kind keeps the same component, and with it its
  // state, between renders.
  const Control = controls[getModifierType(modifier)];
  // Selections named Oat and Large are announced as "Oat, Large".
  const chosen = Object.values(selections).map(({ name }) => name?.locale ?? '');
  return (
    <Box
      testID="modifier"
      role="group"
      bg={Styles.color.cardBackground}
      accessibilityLabel={formatMessage(
        { id: 'modifierSelection' },
        { name: modifier.name?.locale, chosen: chosen.join(', ') },
      )}
    >
      <Control {...props} />
    </Box>
  );
}

/** One group of modifiers, in the control of its kind. A change in another group doesn't redraw it. */
export default memo(Modifier, areModifierSelectionsEquals);
