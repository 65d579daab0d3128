import { type PropsWithChildren, useEffect, useState } from 'react';
import { getPushPermission, requestPushPermission } from '@/platform/pushPermission';
import { isAnswered, PushPermissionContext } from './pushPermissionContext';

export function PushPermissionProvider({ children }: PropsWithChildren) {
  const [settings, setSettings] = useState<Awaited<ReturnType<typeof getPushPermission>>>();
  useEffect(() => {
    getPushPermission().then(setSettings);
  }, []);

  const requestPermission = async () => {
    const answer = await requestPushPermission();
    setSettings(answer);
    return answer;
  };
  return (
    <PushPermissionContext
      value={{
        settings,
        requestPermission,
        isPushPermissionKnown: isAnswered(settings),
        isLoadingPushPermission: settings === undefined,
      }}
    >
      {children}
    </PushPermissionContext>
  );
}
