/*
 * Shows one switch that decides whether friends can find the guest through their contacts. A hook
 * reads the setting from the profile on mount and writes it back on each change, with a skeleton
 * over the switch while either request runs. Failures are logged and shown as a toast.
 */
import { useEffect, useState } from 'react';
import { Card, HStack, Switch, Text, VStack } from '@/vq-design-system/src';
import { SkeletonArea } from '@/vq-design-system/src/skeleton/SkeletonArea';
import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted } from '../../api/answers';
import { getProfile, patchProfile } from '../../api/customer/profile';
import { useToast } from '../../components/controls/useToast';
import { getTestID } from '../../components/getTestID';
import { getCopy } from '../../copy/copy';
import { useBackHandler } from '../../navigation/useBackHandler';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { SettingsScreen } from '../../profile/components/SettingsScreen';

/**
 * Keeps the last value the back end confirmed, not the one just asked for.
 */
function useDiscoverability() {
  const toast = useToast();
  const [isOn, setIsOn] = useState(false);
  // Starts as loading, so that the default `false` isn't taken for the guest's real setting.
  const [isLoading, setIsLoading] = useState(true);

  // A profile without the field counts as not discoverable. The error handler is the second
  // argument of `then`, so the chain goes on after a failure and the last step ends the loading
  // either way.
  useEffect(() => {
    accepted(getProfile())
      .then(
        ({ discoverable = false }) => setIsOn(discoverable),
        (error: unknown) => {
          logFsFailure('The profile was not read')(error);
          toast.caution({ message: getCopy().Global.Error.toast });
        },
      )
      .then(() => setIsLoading(false));
  }, [toast]);

  // The switch moves only after the back end has accepted the change. If it refuses, `isOn` was
  // never touched and the old position shows again, with nothing to roll back.
  const change = (discoverable: boolean) => {
    setIsLoading(true);
    accepted(patchProfile({ discoverable }))
      .then(
        () => setIsOn(discoverable),
        (error: unknown) => {
          logFsFailure('The discoverability was not changed')(error);
          toast.caution({ message: getCopy().Global.Error.agreementConsentError });
        },
      )
      .then(() => setIsLoading(false));
  };

  return { isOn, isLoading, change };
}

export function DiscoverabilityScreen() {
  const copy = getCopy().discoverabilityScreen;
  const navigation = useFsNavigation();
  const { isOn, isLoading, change } = useDiscoverability();
  // The back handler returns to whichever screen led here.
  useBackHandler(() => navigation.goBack());

  return (
    <SettingsScreen title={copy.headerTitle} testID={getTestID('discoverability-privacy')}>
      <Card p="4">
        <HStack space="3" alignItems="center">
          <VStack flex={1} space="1">
            <Text variant="labelMd">{copy.heading}</Text>
            <Text variant="bodyS" color="secondary_2">
              {copy.text}
            </Text>
          </VStack>
          <SkeletonArea connect={isLoading}>
            <HStack space="2" alignItems="center">
              <Text variant="labelS" aria-hidden>
                {isOn ? copy.on : copy.off}
              </Text>
              <Switch
                testID={getTestID('discoverability-toggle')}
                accessibilityLabel={copy.heading}
                isChecked={isOn}
                onToggle={change}
              />
            </HStack>
          </SkeletonArea>
        </HStack>
      </Card>
    </SettingsScreen>
  );
}
