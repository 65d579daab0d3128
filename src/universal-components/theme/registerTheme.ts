interface Keyed {
  readonly key: string;
}

/** The brand themes that have been loaded. */
export const themes = new Map<string, Keyed>();

export const registerTheme = (theme: Keyed) => {
  themes.set(theme.key, theme);
};
