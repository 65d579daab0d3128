import { readBuildSettings } from '../build/buildSettings';

const reported = new Set<string>();

/** Says once that this build has no address for a service. Test builds have none on purpose. */
export function reportMissingAddress(service: string, consequence: string) {
  if (reported.has(service) || readBuildSettings<{ stage: string }>().stage === 'test') return;
  reported.add(service);
  console.info(`No address for ${service}: ${consequence}.`);
}
