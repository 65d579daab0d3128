// The build reads this file too (app.config.ts), so it imports nothing.

const LOCAL_STAGES = ['localdev', 'dev', 'test'];

/** Without these a guest could neither sign in nor order. */
const REQUIRED = [
  'services.content',
  'services.images',
  'services.userPool',
  'config.aws.gqlApiUrl',
  'config.aws.gqlGatewayApiUrl',
  'config.aws.userPoolClientId',
  'config.sanityProjectId',
  'config.restaurants.validMobileOrderingEnvs',
  'config.urls.webBaseUrl',
];

/** Only these stages may fall back on the local servers. */
export const isLocalStage = (stage: unknown) => LOCAL_STAGES.includes(stage as string);

/** Every value in the settings, by its path. */
const flatten = (record: object, prefix = ''): [string, unknown][] =>
  Object.entries(record).flatMap(([name, value]): [string, unknown][] => [
    [prefix + name, value],
    ...(value && typeof value === 'object' ? flatten(value, `${prefix}${name}.`) : []),
  ]);

function findFaults(given: object): string[] {
  const values = new Map(flatten(given));
  if (!values.get('stage')) return ['stage is missing'];
  if (isLocalStage(values.get('stage'))) return [];
  const isAddress = (path: string, value: unknown) =>
    typeof value === 'string' && value !== '' && (path.startsWith('services.') || /^https?:/i.test(value));
  return [
    ...REQUIRED.filter((path) => !values.get(path)).map((path) => `${path} is missing`),
    ...[...values]
      .filter(([path, value]) => isAddress(path, value) && !/^https:\/\//i.test(value as string))
      .map(([path]) => `${path} is not https`),
    ...['graphqlEnv', 'graphqlGatewayEnv']
      .filter((path) => ['local', 'test'].includes(values.get(path) as string))
      .map((path) => `${path} names the local servers`),
  ];
}

/** Fails, in one sentence, on settings that no build can go out with. */
export function checkReleaseSettings(given: object): void {
  const faults = findFaults(given);
  if (faults.length > 0) throw new Error(`APP_SETTINGS won't do for this build: ${faults.join(', ')}.`);
}
