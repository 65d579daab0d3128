/*
 * Binds the generic choice dropdown to the living arrangements, with one choice per enum value.
 */
import { getCopy } from '../../copy/copy';
import { ChoiceDropdown, type ChoiceProps } from '../components/ChoiceDropdown';
import { LivingArrangement } from '../model/applicationEnums';

export function LivingArrangementDropdown(field: ChoiceProps<LivingArrangement>) {
  const copy = getCopy().signupCreditFinancialScreen;
  // The field props are spread last, so a caller's prop replaces a default of the same name.
  return (
    <ChoiceDropdown
      title={copy.livingArrangementText}
      placeholder={copy.selectOptionPlaceholder}
      choices={Object.values(LivingArrangement)}
      labelOf={(arrangement) => copy.livingArrangements[arrangement]}
      {...field}
    />
  );
}
