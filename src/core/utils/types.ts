export type Maybe<Value> = Value | null | undefined;

/** The values of a constant table. */
export type ValueOf<Table> = Table[keyof Table];
