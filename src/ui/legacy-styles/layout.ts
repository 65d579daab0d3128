/** A table that also maps each number back to its name. */
function withNames<const T extends Record<string, number>>(table: T) {
  const names = Object.fromEntries(Object.entries(table).map(([name, value]) => [value, name]));
  return { ...names, ...table } as T & Readonly<Record<number, keyof T>>;
}

/** Stacking order. */
export const ZIndex = withNames({ BELOW: 100, NORMAL: 200, TOP: 300, OVERLAY: 400, MAX: 999900 });

/** Pixels. */
export const LayoutWidth = withNames({ SMALL: 600, REGULAR: 962 });
export const NAV_HEIGHT = withNames({ MOBILE: 56 });
