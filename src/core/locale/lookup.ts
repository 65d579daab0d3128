/** A constant table that may also be read with any string. Only its own keys are sure to have a value. */
export type Lookup<Table, Value = Table[keyof Table]> = Table & { readonly [key: string]: Value | undefined };
