/**
 * Small building blocks for predicates, member access and loaders. Most take their settings first
 * and return a function that waits for the value, so the result can be handed straight to
 * `filter`, `map` or `compose`. The predicate helpers share one shape, value in and boolean out,
 * and can therefore be nested in each other.
 */
type Predicate<T> = (value: T) => boolean;
type Run<From, To> = (value: From) => To;

/** `compose(f, g, h)` runs h first, then g, then f. */
export function compose<A, B, C>(second: Run<B, C>, first: Run<A, B>): Run<A, C>;
export function compose<A, B, C, D>(third: Run<C, D>, second: Run<B, C>, first: Run<A, B>): Run<A, D>;
/**
 * The overloads above tie each step's input to the result of the step before it; in here the types
 * are erased.
 */
export function compose(...functions: Run<unknown, unknown>[]) {
  return (value: unknown) => functions.reduceRight((result, run) => run(result), value);
}

export const and =
  <T>(first: Predicate<T>, second: Predicate<T>): Predicate<T> =>
  (value) =>
    first(value) && second(value);

export const or =
  <T>(first: Predicate<T>, second: Predicate<T>): Predicate<T> =>
  (value) =>
    first(value) || second(value);

export const not =
  <T>(predicate: Predicate<T>): Predicate<T> =>
  (value) =>
    !predicate(value);

/**
 * True for an empty list, whereas `some` gives false for one.
 */
export const every =
  <T>(predicate: Predicate<T>): Predicate<readonly T[]> =>
  (list) =>
    list.every((item) => predicate(item));

export const some =
  <T>(predicate: Predicate<T>): Predicate<readonly T[]> =>
  (list) =>
    list.some((item) => predicate(item));

export const get =
  <Name extends PropertyKey>(name: Name) =>
  <Value>(record: { [Key in Name]: Value }) =>
    record[name];

/**
 * Compares with `===`. A null or missing record reads as undefined, so it matches only when
 * undefined is expected.
 */
export const propIs =
  (name: string, expected: unknown) =>
  (record: object | null | undefined): boolean =>
    (record as Record<string, unknown> | null | undefined)?.[name] === expected;

/**
 * Only null and undefined fall back to the default list; an empty list counts as length 0.
 */
export const minLengthWithDefaultValue =
  <T>(least: number, defaultList: readonly T[]) =>
  (list?: readonly T[] | null) =>
    (list ?? defaultList).length >= least;

export const maxLengthWithDefaultValue =
  <T>(most: number, defaultList: readonly T[]) =>
  (list?: readonly T[] | null) =>
    (list ?? defaultList).length <= most;

/** Wraps a loader so that a failed load gives what the fallback gives. */
export const catchPromise =
  <Fallback>(fallback: (error: unknown) => Fallback) =>
  <Result>(load: () => Promise<Result>) =>
  (): Promise<Result | Awaited<Fallback>> =>
    load().catch(fallback) as Promise<Result | Awaited<Fallback>>;

/**
 * Drops every falsy value, so a 0 is left out just as an empty text is.
 */
export const appendFieldsFromObject = (
  names: string[],
  record: object | null | undefined,
  separator: string,
) =>
  names
    .map((name) => (record as Record<string, unknown> | null | undefined)?.[name])
    .filter(Boolean)
    .join(separator);
