/** A table that is sure of its own keys, while any other text may find nothing. */
export type Lookup<Table, Value = Table[keyof Table]> = Table & { readonly [key: string]: Value | undefined };
