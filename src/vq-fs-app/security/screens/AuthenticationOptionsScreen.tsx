/*
 * Lets the guest reach the password change and switch biometric sign-in on or off. The kind of
 * check and whether it is available arrive as route parameters, and `useBiometricSwitch` turns
 * them into the state and handler of the toggle.
 */
import { Box, Card, HStack, Pressable, Text, VStack } from '@/vq-design-system/src';
import { Line } from '../../components/controls/Line';
import { getTestID } from '../../components/getTestID';
import { getCopy } from '../../copy/copy';
import { useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { SettingsScreen } from '../../profile/components/SettingsScreen';
import { BiometricToggle } from '../../sign-up/components/BiometricToggle';
import { useBiometricSwitch } from '../useBiometricSwitch';

/** Small squares, each told not to become an emoji. */
const HIDDEN_PASSWORD = '\u25AA\uFE0E'.repeat(9);

/**
 * The password row is a single button. Its label names the action and the password, and the
 * squares are hidden from screen readers. There are nine of them whatever the password's length,
 * so they tell nothing about it.
 */
export function AuthenticationOptionsScreen() {
  const copy = getCopy().ProfilePreferences.authOptions;
  const navigation = useFsNavigation();
  // Both values are fixed when the screen is opened; this component doesn't ask the phone again.
  // Without biometrics the toggle stays visible but disabled.
  const { title, isBiometricAuthAvailable } = useFsParams('authenticationOptions');
  const { isOn, toggle } = useBiometricSwitch(title, isBiometricAuthAvailable);

  return (
    <SettingsScreen title={copy.headerTitle} testID={getTestID('AuthenticationOptions')}>
      <Card px="4">
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${copy.update}, ${copy.password}`}
          _pressed={{ opacity: 0.7 }}
          testID={getTestID('UpdatePassword')}
          onPress={() => navigation.navigate('updatePassword')}
        >
          <HStack py="4" space="3" alignItems="center">
            <VStack flex={1} space="1">
              <Text variant="labelMd">{copy.password}</Text>
              <Text aria-hidden>{HIDDEN_PASSWORD}</Text>
            </VStack>
            <Text variant="labelMd" color="base.alwaysRed">
              {copy.update}
            </Text>
          </HStack>
        </Pressable>
        <Line marginY="0" />
        <Box py="4">
          <BiometricToggle
            title={copy.biometricAuthentication}
            content={copy.biometricAuthenticationMessage}
            isChecked={isOn}
            isDisabled={!isBiometricAuthAvailable}
            onToggle={toggle}
          />
        </Box>
      </Card>
    </SettingsScreen>
  );
}
