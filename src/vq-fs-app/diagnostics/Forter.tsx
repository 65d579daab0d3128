/*
 * Reads the device's id, shows it with the merchant's id, and then starts the fraud-prevention SDK
 * for that device.
 */
import { useState } from 'react';
import { Text } from '@/vq-design-system/src';
import { useLogger } from '../analytics/useLogger';
import { Button } from '../components/controls/Button';
import { FORTER_ID, getForterDeviceID, initForter } from './forterSdk';

export function Forter() {
  const { loggerLog, loggerWarn } = useLogger();
  const [ids, setIds] = useState('');

  // The ids are shown before the SDK starts, so they stay readable if starting fails. Either
  // failure rejects, and the button's handler logs it as a warning.
  async function start() {
    const deviceId = await getForterDeviceID();
    setIds(`deviceID =  ${deviceId}\nmerchant= ${FORTER_ID}`);
    await initForter(deviceId);
    loggerLog('Forter has started');
  }

  return (
    <>
      <Button onPress={() => start().catch((error) => loggerWarn(String(error)))}>
        Forter Plugin - Get UUID
      </Button>
      <Text>{ids}</Text>
    </>
  );
}
