import { createContext, useContext } from 'react';
import {
  IOS_NOT_DETERMINED,
  type PushPermissionSettings,
} from '@/platform/permissions/pushPermissionSettings';

interface PushPermissionContextValue {
  /** Undefined until the phone has answered. */
  settings?: PushPermissionSettings;
  requestPermission?: () => Promise<PushPermissionSettings>;
  /** True once the guest has allowed or refused notifications. */
  isPushPermissionKnown?: boolean;
  isLoadingPushPermission?: boolean;
}

export const isAnswered = (settings?: PushPermissionSettings) =>
  settings !== undefined && settings.status !== 'undetermined' && settings.ios?.status !== IOS_NOT_DETERMINED;

export const PushPermissionContext = createContext<PushPermissionContextValue>({});
export const usePushPermission = () => useContext(PushPermissionContext);
