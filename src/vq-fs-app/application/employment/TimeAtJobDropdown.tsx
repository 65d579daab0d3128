/*
 * Wraps ChoiceDropdown with the TimeAtJob values in their declared order and their labels from the
 * copy, while the caller's props are spread last and so win over these defaults.
 */
import { getCopy } from '../../copy/copy';
import { ChoiceDropdown, type ChoiceProps } from '../components/ChoiceDropdown';
import { TimeAtJob } from '../model/applicationEnums';

export function TimeAtJobDropdown(field: ChoiceProps<TimeAtJob>) {
  const copy = getCopy().whereDoYouWorkScreen;
  return (
    <ChoiceDropdown
      title={copy.timeAtJobTypeLabel}
      placeholder={copy.timeAtJobTypePlaceHolder}
      choices={Object.values(TimeAtJob)}
      labelOf={(time) => copy.TimeAtJobDropdown[time]}
      {...field}
    />
  );
}
