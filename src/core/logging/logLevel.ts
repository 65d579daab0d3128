const levels = { trace: 10, debug: 20, info: 30, warn: 40, error: 50, fatal: 60 } as const;

export type LogLevelName = keyof typeof levels;
export const logLevelNames = Object.keys(levels) as LogLevelName[];

/** Name to number and number to name. */
export const LogLevel = {
  ...levels,
  ...(Object.fromEntries(logLevelNames.map((name) => [levels[name], name])) as Record<number, LogLevelName>),
};
