type Reversed<Table extends Record<string, number>> = { readonly [Name in keyof Table as Table[Name]]: Name };

/** A table of numbers that also gives each number's name: `{ Open: 0 }` becomes `{ Open: 0, 0: 'Open' }`. */
export const withReverse = <const Table extends Record<string, number>>(table: Table) =>
  ({
    ...table,
    ...Object.fromEntries(Object.entries(table).map(([name, value]) => [value, name])),
  }) as Table & Reversed<Table>;
