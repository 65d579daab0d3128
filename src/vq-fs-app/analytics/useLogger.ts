/*
 * Gives a component one logger for events and log lines. An event passes through `send`, which
 * fills in the path, waits for a flag to settle the channels, hands the event to the host's logger
 * and then sends the older tag if one was given. Log lines skip these steps and only get a prefix.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { use, useMemo } from 'react';
import noop from '@/core/utils/noop';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { type LogChannel, useLoggerContext } from '../contexts/loggerContext';
import { LaunchDarkly } from '../flags/launchDarkly';
import { LaunchDarklyBool } from '../flags/launchDarklyBool';
import type { EventAnalyticsTag } from './eventAnalyticsTagNames';
import { LOG_PREFIX } from './logFsFailure';
import { useAnalytics } from './useAnalytics';

export type LoggerEventName = 'element_clicked' | 'dropoff' | 'account_status' | 'page_view' | 'view_item';

export interface LoggerEventAttributes {
  /** The name of the caller's route, unless given. */
  path?: string;
  element?: 'button' | 'dropdown' | 'input' | 'link' | 'tile' | 'widget' | 'carousel_item';
  element_name?: string;
  element_action?: string;
  /** If given, an event with this name is sent to the older analytics too. */
  legacyEventTagName?: EventAnalyticsTag | '';
  [other: string]: unknown;
}

/** Events and log lines, all of which go to the host. */
export function useLogger() {
  const logger = useLoggerContext();
  // `useAnalytics` returns a new function on each render, which as a dependency would rebuild the
  // logger each time.
  const logEvent = useStableCallback(useAnalytics().logEvent);
  const routeName = use(NavigationRouteContext)?.name ?? '';

  return useMemo(() => {
    async function send(name: LoggerEventName, given: LoggerEventAttributes, channels: LogChannel[]) {
      // The path comes last so that it replaces the caller's bare one. Without one, route `signIn`
      // gives `fs/signIn`, and outside a route only `fs/` is left.
      const attributes = { ...given, path: `fs/${given.path ?? routeName}` };
      const hasOwnSdk = await LaunchDarkly.fetchBoolFlag(LaunchDarklyBool.EnableAepSdk);
      const addsBroadcast = !hasOwnSdk && !channels.includes('broadcast');
      // With the flag off, `['marketing']` becomes `['marketing', 'broadcast']`, in a new array so
      // that the caller's own stays unchanged.
      logger.event(name, attributes, addsBroadcast ? [...channels, 'broadcast'] : channels);
      if (given.legacyEventTagName) logEvent(given.legacyEventTagName);
    }

    return {
      loggerEvent(name: LoggerEventName, attributes?: LoggerEventAttributes, channels?: LogChannel[]) {
        // Analytics must never cause an error for the guest.
        send(name, attributes ?? {}, channels ?? ['marketing']).catch(noop);
      },
      loggerLog: (message: string) => logger.log(LOG_PREFIX + message),
      loggerWarn: (message: string) => logger.warn(LOG_PREFIX + message),
      loggerError: (message: string) => logger.error(LOG_PREFIX + message),
    };
  }, [logger, logEvent, routeName]);
}
