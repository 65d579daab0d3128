/*
 * Shows the profile menu: who is signed in, links to the settings, documents and chat, a sign-out
 * button and the app's version. Most rows simply navigate; the sign-in row first finds out which
 * biometric sensors the phone has and passes the result on as route params. A diagnostics row
 * appears only for those with access to the debug screen.
 */
import { getAppVersion } from '@/platform/device/deviceInfo';
import { Card, Icons, Text, VStack } from '@/vq-design-system/src';
import { logFsFailure } from '../../analytics/logFsFailure';
import { checkSupportedAuthType } from '../../biometrics/checkSupportedAuthType';
import { Intro } from '../../components/content/Intro';
import { CTAButton } from '../../components/controls/CTAButton';
import { getTestID } from '../../components/getTestID';
import { Header } from '../../components/screen/Header';
import { Screen } from '../../components/screen/Screen';
import { getCopy } from '../../copy/copy';
import { useDebugScreenAccess } from '../../flags/flagHooks';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { AuthFlowEmitterEvent } from '../../session/authEmitter';
import { useReturnToSplash } from '../../session/useReturnToSplash';
import { PreferencesContent } from '../components/PreferencesContent';
import { useContactDetails } from '../useContactDetails';

/** With a sensor that knows nobody yet the switch still works: it leads to the phone's settings. */
async function describeBiometrics() {
  // A failed check is logged here and not passed on, so the guest still reaches the sign-in
  // options, where the password can be changed too.
  const kinds = await checkSupportedAuthType().catch(logFsFailure('The biometric sensors are unknown'));
  // Only the first kind gives its title; a list must therefore hold at least one entry. A list
  // starting with the title "Face ID" gives that title and true, while no list gives an empty
  // title and false.
  return { title: kinds?.[0].title ?? '', isBiometricAuthAvailable: Boolean(kinds) };
}

/**
 * The sensors are checked when the sign-in row is pressed, not when the menu opens, so the params
 * reflect the phone's state at that moment. Navigation waits for the answer.
 */
export function ProfilePreferencesScreen() {
  const copy = getCopy().ProfilePreferences;
  const navigation = useFsNavigation();
  const returnToSplash = useReturnToSplash();
  // Without a name the heading falls back to the general account title, so the intro is never left
  // without one.
  const { userName, userEmail } = useContactDetails();
  // Also decides the line under the chat row: that row is the last of its card unless the
  // diagnostics row follows it.
  const { debugScreenAccess } = useDebugScreenAccess();

  // Uses `Screen` with its own header, not the `SettingsScreen` frame of the screens below it, and
  // goes back to home by name. Signing out passes `ForceLogout` to `returnToSplash`; this screen
  // clears nothing itself.
  return (
    <Screen
      header={<Header title={copy.headerTitle} navigateBack={() => navigation.popTo('home')} />}
      testID={getTestID('profile-preferences')}
    >
      <VStack space="4.5">
        <Intro title={userName || copy.account}>{userEmail}</Intro>
        <Card px="4">
          <PreferencesContent
            testID="preferences-personal-details"
            icon={<Icons.Account />}
            title={copy.personalDetails}
            onPress={() => navigation.navigate('profileHome')}
          />
          <PreferencesContent
            testID="preferences-authentication"
            icon={<Icons.AuthenticationOptions />}
            title={copy.signInOptions}
            onPress={async () => navigation.navigate('authenticationOptions', await describeBiometrics())}
          />
          <PreferencesContent
            testID="preferences-discoverability"
            icon={<Icons.Community />}
            title={copy.discoverability}
            onPress={() => navigation.navigate('discoverability')}
          />
          <PreferencesContent
            testID="preferences-documents"
            icon={<Icons.Legal />}
            title={copy.documents}
            hasUnderline={false}
            onPress={() => navigation.navigate('documents')}
          />
        </Card>
        <Card px="4">
          <PreferencesContent
            testID="preferences-chat"
            icon={<Icons.Chat />}
            title={copy.chat}
            hasUnderline={debugScreenAccess}
            onPress={() => navigation.navigate('Chatbot')}
          />
          {debugScreenAccess && (
            <PreferencesContent
              testID="preferences-debug"
              icon={<Icons.Code />}
              title={copy.diagnostics}
              hasUnderline={false}
              onPress={() => navigation.navigate('debug')}
            />
          )}
        </Card>
        <CTAButton
          variant="secondary"
          label={copy.signOut}
          testID={getTestID('preferences-sign-out')}
          onPress={() => returnToSplash(AuthFlowEmitterEvent.ForceLogout)}
        />
        <Text variant="bodyS" color="secondary_2" textAlign="center">
          {copy.version} {getAppVersion()}
        </Text>
      </VStack>
    </Screen>
  );
}
