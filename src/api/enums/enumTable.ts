/** The values of a schema's enumeration, each under its own text in capitals. */
export type EnumTable<Value extends string> = { readonly [Name in Value as Uppercase<Name>]: Name };

export const enumTable = <Value extends string>(values: Readonly<Record<string, Value>>) =>
  Object.fromEntries(Object.values(values).map((value) => [value.toUpperCase(), value])) as EnumTable<Value>;

/** The member of that name, if the table has one. */
export const findMember = <Value extends string>(
  table: Readonly<Record<string, Value>>,
  name: string | null | undefined,
): Value | undefined => (name && Object.hasOwn(table, name) ? table[name] : undefined);
