interface ComponentChoice {
  readonly component: unknown;
  readonly props?: object;
}

/** What to draw for each inner component of the defaults: the caller's choice where there is one. */
export const getComponents = <Defaults extends Record<string, ComponentChoice>>(
  defaults: Defaults,
  overrides?: Partial<Defaults>,
): Defaults => ({
  ...defaults,
  ...Object.fromEntries(
    Object.entries(overrides ?? {}).filter(([name, choice]) => name in defaults && choice),
  ),
});
