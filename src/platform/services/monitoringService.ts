/*
 * Sends a record when the guest moves to another view, provided that a random draw has let the
 * visit in. The view and the attributes may be set before `initialize`, which then reports the
 * view that is current.
 */
import { createCollector } from './collector';

export interface MonitoringConfig {
  clientToken?: string;
  applicationId?: string;
  env: string;
  site: string;
  service: string;
  trackInteractions: boolean;
  trackResources: boolean;
  trackErrors: boolean;
  nativeCrashReportEnabled: boolean;
  /** Percent of the visits that are recorded. */
  sessionSampleRate: number;
  resourceTracingSamplingRate: number;
  verbosity: 'info' | 'warn';
}

type Attributes = Record<string, unknown>;

/** Records visits: which pages a guest sees, with attributes that hold for the whole visit. */
export function createMonitoring(getAddress: () => string | undefined) {
  const collector = createCollector('monitoring', getAddress);
  let session: MonitoringConfig | undefined;
  let attributes: Attributes = {};
  let currentView: string | undefined;

  const recordView = () => {
    // Views from before the session aren't queued: the latest name is kept and the others are
    // lost.
    if (!session || !currentView) return;
    const { service, env, applicationId } = session;
    collector.send({
      kind: 'view',
      view: currentView,
      at: Date.now(),
      service,
      env,
      applicationId,
      attributes,
    });
  };

  return {
    async initialize(config: MonitoringConfig) {
      // The draw is from 0 up to but not including 100, so a rate of 0 admits no visit and 100
      // admits all. At 20, a draw of 19.9 is in and 20 is out.
      if (Math.random() * 100 >= config.sessionSampleRate) return;
      session = config;
      recordView();
    },
    setAttributes(more: Attributes) {
      // Builds a new object, so records already handed to the collector keep the attributes they
      // had.
      attributes = { ...attributes, ...more };
    },
    startView(name: string) {
      if (name === currentView) return;
      currentView = name;
      recordView();
    },
  };
}
