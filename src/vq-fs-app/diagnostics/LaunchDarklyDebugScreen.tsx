/*
 * Shows the state of the flag client and, on request, its flags in order of their keys. The client
 * comes from a shared holder and may be absent; its calls are then skipped and the initial values
 * stay.
 */
import { useEffect, useState } from 'react';
import { HStack, Text, VStack } from '@/vq-design-system/src';
import { logFsFailure } from '../analytics/logFsFailure';
import { Button } from '../components/controls/Button';
import { getTestID } from '../components/getTestID';
import { BaseScreen } from '../components/screen/BaseScreen';
import { LaunchDarkly } from '../flags/launchDarkly';

const logSilence = logFsFailure('The flag client did not answer');

export function LaunchDarklyDebugScreen() {
  const { client } = LaunchDarkly;
  const [connectionMode, setConnectionMode] = useState<string>();
  const [isInitialized, setIsInitialized] = useState(false);
  // Undefined until the first successful fetch, so no rows are drawn before it.
  const [flags, setFlags] = useState<[string, unknown][]>();

  // At every drawing, so that fetching the flags also brings these up to date.
  useEffect(() => {
    // Running after each drawing does not loop for long: once the answers equal the values already
    // held, React has nothing to draw again.
    client?.getConnectionMode().then(setConnectionMode, logSilence);
    client?.isInitialized().then(setIsInitialized, logSilence);
  });

  // Keys within one object are unique, so the comparison needs no case for equality. Capitals sort
  // before small letters. A failed fetch is logged and leaves the rows as they were.
  const fetchFlags = () =>
    client
      ?.allFlags()
      .then((all) => setFlags(Object.entries(all).sort(([a], [b]) => (a < b ? -1 : 1))), logSilence);

  // Values other than strings are turned into JSON because React draws nothing for a bare true or
  // false and cannot draw an object.
  return (
    <BaseScreen
      title="LaunchDarkly"
      rightSlotDefaultClose={false}
      paddingX="4"
      testID={getTestID('launch-darkly-debug-screen')}
    >
      <VStack space="3">
        <Text>LaunchDarkly SDK {client?.getVersion()}</Text>
        <Text>Initialized: {String(isInitialized)}</Text>
        {connectionMode !== undefined && <Text>Connection mode: {connectionMode}</Text>}
        <Button onPress={fetchFlags}>Fetch flag values</Button>
        {flags?.map(([key, value]) => (
          <HStack
            key={key}
            p="3"
            space="3"
            borderWidth={1}
            borderColor="interface.coffeeBrown.16"
            testID="flag-row"
          >
            <Text flex={1}>{key}</Text>
            <Text maxWidth="50%">{typeof value === 'string' ? value : JSON.stringify(value)}</Text>
          </HStack>
        ))}
      </VStack>
    </BaseScreen>
  );
}
