/*
 * Lets a guest choose an alias and an optional photo, and saves both before the sign-up goes on.
 * Typed text passes through the alias filter and sets the check state, which drives the error text
 * and the footer button. A press creates the profile if there is none, patches the alias onto it,
 * uploads the photo, starts the push registration and opens the discoverability step. The profile
 * has to come first, because the alias and the photo are saved on it.
 */
import { useReducer, useState } from 'react';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { choosePhoto } from '@/platform/photos/choosePhoto';
import { Text, TextInput, VStack } from '@/vq-design-system/src';
import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted, statusOf } from '../../api/answers';
import { patchProfile, putProfilePhoto } from '../../api/customer/profile';
import { Intro } from '../../components/content/Intro';
import { useToast } from '../../components/controls/useToast';
import { getTestID } from '../../components/getTestID';
import { StepIndex } from '../../components/screen/StepIndex';
import { getCopy } from '../../copy/copy';
import { useBackHandler } from '../../navigation/useBackHandler';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { useRegisterForPush } from '../../push/useRegisterForPush';
import { AliasPhotoPicker } from '../components/AliasPhotoPicker';
import { LeftElementInput } from '../components/LeftElementInput';
import { SignUpStep } from '../components/SignUpStep';
import {
  AliasStateChecking,
  inputTextStateReducer,
  MAX_ALIAS_LENGTH,
  MIN_ALIAS_LENGTH,
  useValidateTextInput,
} from '../model/alias';
import { useSignUp } from '../useSignUp';
import { createProfile } from './createProfile';

export function SignUpStepProfileScreen() {
  const { signUpStepProfile: copy, Global } = getCopy();
  const navigation = useFsNavigation();
  const toast = useToast();
  const { dropOff } = useSignUp();
  const { rmNonEnglishFrenchNumChar, has5Digits } = useValidateTextInput();
  const registerForPush = useRegisterForPush();
  const [photo, setPhoto] = useState<string>();
  const [alias, setAlias] = useState('');
  const [check, updateCheck] = useReducer(inputTextStateReducer, { state: AliasStateChecking.Pending });
  useBackHandler();

  const changeAlias = (text: string) => {
    // The filtered text is what gets stored, so the field, the length check and the saved alias
    // all work on the same characters.
    setAlias(rmNonEnglishFrenchNumChar(text));
    // So many digits are likely part of a phone or card number.
    if (has5Digits(rmNonEnglishFrenchNumChar(text))) {
      updateCheck({ state: AliasStateChecking.NotAllowed, messageError: copy.notAllowed });
    } else {
      // Clearing the message makes the field valid again, so an alias that was refused as taken
      // can be edited and sent once more.
      updateCheck({ state: AliasStateChecking.Pending, messageError: undefined });
    }
  };

  // When the picker resolves without a photo, the one chosen earlier stays. Only a rejection shows
  // the toast.
  const changePhoto = () =>
    choosePhoto().then(
      (chosen) => chosen && setPhoto(chosen),
      (error) => {
        logFsFailure('No photo was chosen', 'warn')(error);
        toast.caution({ message: copy.photoFailed });
      },
    );

  // The photo is optional, so its failure doesn't hold the guest up.
  const savePhoto = (base64: string) =>
    accepted(putProfilePhoto(base64)).catch((error) => {
      logFsFailure('The photo was not saved', 'warn')(error);
      toast.caution({ message: copy.photoFailed });
    });

  // Can be run again after a failure, since createProfile takes a 409 as success. It rejects when
  // the profile or the alias can't be saved, and `goOn` turns that into a message.
  const claimAlias = async () => {
    await createProfile();
    await accepted(patchProfile({ alias }));
    updateCheck({ state: AliasStateChecking.Available });
    // savePhoto catches its own rejection, so a 409 from the upload can't be mistaken below for an
    // alias that is taken.
    if (photo) await savePhoto(photo);
    // Not awaited, so the next step opens without waiting for the guest to answer the permission
    // prompt.
    void registerForPush({ askPermission: true });
    navigation.push('SignUpStepDiscoverability');
  };

  const [goOn, isBusy] = useBusyAction(() =>
    claimAlias().catch((error) => {
      // A 409 for the profile itself is swallowed in createProfile, so here it means that the
      // alias was refused. Other failures leave the check state as it is, and the guest can press
      // again.
      if (statusOf(error) === 409) {
        return updateCheck({ state: AliasStateChecking.AlreadyExists, messageError: copy.alreadyExists });
      }
      logFsFailure('The alias was not saved')(error);
      toast.caution({ message: Global.Error.badConnection });
    }),
  );

  // The message decides, not the state. A pending alias without a message counts as valid, because
  // whether it is taken is only found out when it is sent.
  const isInvalid = check.messageError !== undefined;
  return (
    <SignUpStep
      testID={getTestID('signup-step-profile')}
      title={copy.title}
      footerButtonText={Global.Button.Next}
      disableFooterButton={isInvalid || alias.length < MIN_ALIAS_LENGTH}
      isLoading={isBusy}
      onFooterButtonPress={() => goOn()}
      onPressClose={() => dropOff()}
    >
      <StepIndex index={5} steps={7} />
      <Intro title={copy.heading}>{copy.body}</Intro>
      <AliasPhotoPicker
        username={alias && `@${alias}`}
        image={photo && `data:image/jpeg;base64,${photo}`}
        handleOnCameraPress={changePhoto}
      />
      <VStack space="2">
        <Text variant="labelS" aria-hidden>
          {copy.label}
        </Text>
        <TextInput
          accessibilityLabel={copy.label}
          value={alias}
          onChangeText={changeAlias}
          maxLength={MAX_ALIAS_LENGTH}
          autoCapitalize="none"
          autoCorrect={false}
          leftElement={<LeftElementInput caption="@" />}
          helperText={check.state === AliasStateChecking.Available ? copy.available : copy.hint}
          isInvalid={isInvalid}
          errorText={check.messageError}
        />
      </VStack>
    </SignUpStep>
  );
}
