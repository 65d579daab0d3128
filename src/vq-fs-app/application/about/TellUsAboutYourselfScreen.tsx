/*
 * Collects the first name, last name and birth date. The fields start from the stored answer and
 * keep the raw typing in local state; each drawing derives the cleaned names and the errors from
 * it, and those decide whether the button works. Pressing it puts the cleaned answer in the store,
 * then returns to the confirmation when editing or resumes the flow otherwise.
 */
import { type ComponentProps, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { getCopy } from '../../copy/copy';
import { useFsParams } from '../../navigation/useFsNavigation';
import { TextField } from '../components/Field';
import { StepScreen } from '../components/StepScreen';
import { TellUsAboutYourselfAutofocusField } from '../model/autofocusFields';
import { validateName } from '../model/fieldRules';
import { useStepFlow } from '../steps/useStepFlow';
import { updateTellUsAboutYourself } from '../store/applicationStore';
import { useKycApplication } from '../store/kycApplicationContext';
import { DOB, dobErrorOf, fromDob, toDob } from './DOB';

/** Keyboards add a space after a completed word, and type ’ for the ' that the bank knows. */
const readName = (typed: string) => typed.trim().replaceAll('’', "'");

/** Shows its error only once the field has been left, not while the name is being typed. */
function NameField({ errorText, ...field }: ComponentProps<typeof TextField>) {
  // Never goes back to false, so after the first visit the error follows the typing.
  const [wasLeft, setWasLeft] = useState(false);
  return (
    <TextField
      autoCapitalize="words"
      returnKeyType="next"
      isInvalid={wasLeft && errorText !== undefined}
      errorText={errorText}
      onBlur={() => setWasLeft(true)}
      {...field}
    />
  );
}

/**
 * The answers stay in memory until the confirmation screen sends them. Only then is this step marked as completed.
 */
export function TellUsAboutYourselfScreen() {
  const { accountType, subAccountType, edit, autofocus } = useFsParams('tellUsAboutYourself');
  const copy = getCopy().tellUsAboutYourselfScreen;
  const { store, dispatch } = useKycApplication();
  const { resume, returnToConfirmation } = useStepFlow();
  // The store is read for the first drawing only, so later changes to it don't replace what is
  // being typed.
  const [first, setFirst] = useState(store.tellUsAboutYourSelf?.firstName ?? '');
  const [last, setLast] = useState(store.tellUsAboutYourSelf?.lastName ?? '');
  // Without a stored date all three parts are empty. '1990-04-27T00:00:00.000Z' becomes day '27',
  // month '04' and year '1990'.
  const [birthDate, setBirthDate] = useState(fromDob(store.tellUsAboutYourSelf?.dob));
  // These two let the keyboard's next key lead from the first name to the last name and on to the
  // day.
  const lastNameField = useRef<TextInputInstance>(null);
  const dobField = useRef<TextInputInstance>(null);

  // Cleaned beside the fields, not in them: trimming the field's own text would swallow the space
  // between two given names as it is typed. 'O’Neil ' stays so in the field but is checked and
  // sent as "O'Neil".
  const firstName = readName(first);
  const lastName = readName(last);
  const firstNameError = validateName(firstName, lastName).validationError;
  const lastNameError = validateName(lastName, firstName).validationError;

  const [submit, isBusy] = useBusyAction(async () => {
    const tellUsAboutYourSelf = { firstName, lastName, dob: toDob(birthDate) };
    dispatch(updateTellUsAboutYourself(tellUsAboutYourSelf));
    // The `store` of this drawing is from before the dispatch, so `resume` is handed the new
    // answer directly.
    if (edit) returnToConfirmation({ accountType, subAccountType });
    else await resume({ accountType, subAccountType }, { tellUsAboutYourSelf });
  });

  // The button goes by the errors themselves, even those that a field doesn't show yet because it
  // hasn't been left.
  return (
    <StepScreen
      accountType={accountType}
      title={copy.title}
      text={copy.text}
      edit={edit}
      action={{
        disabled: Boolean(firstNameError ?? lastNameError ?? dobErrorOf(birthDate)),
        loading: isBusy,
        onPress: submit,
      }}
    >
      <NameField
        label={copy.firstName}
        autoComplete="given-name"
        autoFocus={autofocus === TellUsAboutYourselfAutofocusField.Name}
        value={first}
        errorText={firstNameError}
        onChangeText={setFirst}
        onSubmitEditing={() => lastNameField.current?.focus()}
      />
      <NameField
        ref={lastNameField}
        label={copy.lastName}
        autoComplete="family-name"
        value={last}
        errorText={lastNameError}
        onChangeText={setLast}
        onSubmitEditing={() => dobField.current?.focus()}
      />
      <DOB
        ref={dobField}
        autoFocus={autofocus === TellUsAboutYourselfAutofocusField.Dob}
        value={birthDate}
        onChange={setBirthDate}
      />
    </StepScreen>
  );
}
