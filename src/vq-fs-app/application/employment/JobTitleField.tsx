/*
 * Offers the job titles of one occupation type, which it loads when it mounts. Until there are
 * titles, a plain picker field takes the place of the dropdown: disabled during the load, and a
 * button to try again once a load has ended without titles.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { getCopy, getLanguage } from '../../copy/copy';
import { ChoiceDropdown, PickerField } from '../components/ChoiceDropdown';
import { Field } from '../components/Field';
import { useFailureToast } from '../steps/useFailureToast';
import { useOccupationRoleTitle } from './occupations';

interface JobTitleFieldProps {
  /** Also used as the key, so that the titles of another type disappear. */
  occupationType: string;
  value?: string;
  onChange: (jobTitle: string) => void;
}

export function JobTitleField({ occupationType, value, onChange }: JobTitleFieldProps) {
  const { whereDoYouWorkScreen: copy, Global } = getCopy();
  const { isLoading, occupationRoleTitles, loadOccupationTypes } = useOccupationRoleTitle();
  const onFailure = useFailureToast(copy.loadFailed);
  // Before the effect has run, isLoading is still false. Without this flag the first render would
  // already offer to try again.
  const [hasAsked, setHasAsked] = useState(false);
  const load = () => {
    setHasAsked(true);
    return loadOccupationTypes(occupationType, getLanguage()).catch(onFailure);
  };
  const canRetry = hasAsked && !isLoading;
  const loadAtFirst = useEffectEvent(load);
  // Runs once per mount. Another occupation type is loaded only because the parent's key mounts
  // the field anew.
  useEffect(() => void loadAtFirst(), []);

  return (
    <Field label={copy.jobTitle}>
      {occupationRoleTitles.length > 0 ? (
        <ChoiceDropdown
          title={copy.jobTitle}
          placeholder={copy.selectPlaceholder}
          choices={occupationRoleTitles.map((item) => item.value)}
          value={value}
          onChange={onChange}
        />
      ) : (
        <PickerField
          title={copy.jobTitle}
          text={value}
          placeholder={canRetry ? Global.Button.TryAgain : copy.selectPlaceholder}
          disabled={!canRetry}
          openSheet={load}
        />
      )}
    </Field>
  );
}
