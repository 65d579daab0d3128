const DEFAULT_WAIT_MS = 300;

/** The value for a component's `testID`: the id as it stands, on every platform. */
export const getTestID = (id: string) => id;

/** Runs the function once calls have stopped for the wait, with the last call's arguments. */
export function debounce<Arguments extends unknown[]>(
  run: (...args: Arguments) => void,
  waitMs = DEFAULT_WAIT_MS,
) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const debounced = (...args: Arguments) => {
    clearTimeout(timer);
    timer = setTimeout(() => run(...args), waitMs);
  };
  return Object.assign(debounced, { cancel: () => clearTimeout(timer) });
}

interface Position {
  lat: number;
  lng: number;
}

const isDegree = (value: unknown, limit: number) => typeof value === 'number' && Math.abs(value) <= limit;

export const isValidPosition = (position?: Partial<Position> | null): position is Position =>
  isDegree(position?.lat, 90) && isDegree(position?.lng, 180);

export const clamp = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most);

export const sum = (amounts: readonly number[]) => amounts.reduce((total, amount) => total + amount, 0);

export const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

export const isNil = (value: unknown): value is null | undefined => value === null || value === undefined;

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const updateObject = <Old extends object, Changes extends object>(old: Old, changes: Changes) => ({
  ...old,
  ...changes,
});

/** Compares records by the JSON of each field. */
export const haveSameValues = <Value extends object>(first: Value, second: Value) =>
  (Object.keys({ ...first, ...second }) as (keyof Value)[]).every(
    (key) => JSON.stringify(first[key]) === JSON.stringify(second[key]),
  );

export const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** Ends as the work does, or fails with the message when the time is up first. The work itself goes on. */
export function withTimeLimit<Result>(work: Promise<Result>, limitMs: number, message: string) {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error(message)), limitMs);
  });
  return Promise.race([work, limit]).finally(() => clearTimeout(timer));
}

type Reversed<Table extends Record<string, number>> = { readonly [Name in keyof Table as Table[Name]]: Name };

/** A table of numbers that also gives each number's name: `{ Open: 0 }` becomes `{ Open: 0, 0: 'Open' }`. */
export const withReverse = <const Table extends Record<string, number>>(table: Table) =>
  ({
    ...table,
    ...Object.fromEntries(Object.entries(table).map(([name, value]) => [value, name])),
  }) as Table & Reversed<Table> & Readonly<Record<number, keyof Table>>;
