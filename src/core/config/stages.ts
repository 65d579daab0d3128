/** The stages a build can be made for. Sandbox builds report `localdev`. */
export const Stage = {
  localdev: 'localdev',
  dev: 'dev',
  test: 'test',
  qa: 'qa',
  staging: 'staging',
  prod: 'prod',
} as const;
export type Stage = (typeof Stage)[keyof typeof Stage];

export const isStage = (text: string): text is Stage => Object.hasOwn(Stage, text);
