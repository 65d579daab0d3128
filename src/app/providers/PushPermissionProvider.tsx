/*
 * Keeps the phone's answer about notifications and shares it through context. The first reading
 * waits for the first page, and a later request replaces it, so readers follow one state.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { whenFirstPageStands } from '@/core/utils/firstPage';
import { getPushPermission, requestPushPermission } from '@/platform/permissions/pushPermission';
import type { PushPermissionSettings } from '@/platform/permissions/pushPermissionSettings';
import { isAnswered, PushPermissionContext } from './pushPermissionContext';

export function PushPermissionProvider({ children }: PropsWithChildren) {
  const [settings, setSettings] = useState<PushPermissionSettings>();
  useEffect(() => {
    // A failure of the wait or of the reading is logged, and settings stays undefined.
    whenFirstPageStands().then(getPushPermission).then(setSettings, defaultLogger.warn);
  }, []);

  // The caller gets the answer directly and needn't wait for the context to update. If the request
  // fails, the old settings stay and the caller gets the error.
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
