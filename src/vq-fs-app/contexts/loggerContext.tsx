/*
 * Makes the host's logger available through `useLoggerContext`. Outside the provider each method
 * does nothing, so components can log without a host.
 */
import { createContext, type PropsWithChildren, use } from 'react';
import noop from '@/core/utils/noop';

export type LogChannel = 'marketing' | 'broadcast' | 'analytics';

export interface HostLogger {
  /**
   * Unlike the plain messages, an event names the channels that it is meant for.
   */
  event(name: string, attributes: Record<string, unknown>, channels: LogChannel[]): void;
  log(message: string): void;
  warn(message: string): void;
  error(message: string): void;
}

export const LoggerContext = createContext<HostLogger>({ event: noop, log: noop, warn: noop, error: noop });

export const useLoggerContext = () => use(LoggerContext);

export function LoggerProvider({ logger, children }: PropsWithChildren<{ logger: HostLogger }>) {
  return <LoggerContext value={logger}>{children}</LoggerContext>;
}
