import { isStage, Stage } from '../stages';
import { Brand } from './brands';

// For build scripts only. The app reads its settings from `core/config/environment`.

const isDebugMode = () => process.env.ORX_DEBUG === '1';

/** Throws if the variable is missing, except in debug mode. */
export function demandEnv(name: string, fallback?: string): string | undefined {
  const value = process.env[name] || fallback;
  if (value !== undefined) return value;
  if (!isDebugMode()) throw new Error(`Environment variable ${name} is required.`);
  console.warn(`DEBUG MODE. Ignoring missing env var "${name}"`);
  return undefined;
}

const isBrand = (text: string): text is Brand => Object.hasOwn(Brand, text);

export function getEnvBrand(): Brand {
  const brand = demandEnv('BRAND')?.toUpperCase() ?? '';
  if (!isBrand(brand)) throw new Error(`Unknown brand: ${brand}`);
  return brand;
}

/** The stage of this build. Sandboxes count as `localdev` unless their own names are asked for. */
export function getEnvStage({ preserveSandboxes = false } = {}): string {
  const stage = (process.env.STAGE || demandEnv('NODE_ENV') || '').toLowerCase();
  if (stage.includes('sandbox-')) return preserveSandboxes ? stage : Stage.localdev;
  if (!isStage(stage)) throw new Error(`Unknown stage: ${stage}`);
  return stage;
}

export const isTestEnv = () => process.env.JEST_WORKER_ID !== undefined;

/** Makes a loader that reads the configuration of the brand and stage that are being built. */
export const createConfigurationLoader =
  <Configuration>(load: (brand: Brand, stage: string) => Configuration) =>
  () =>
    load(getEnvBrand(), getEnvStage());
