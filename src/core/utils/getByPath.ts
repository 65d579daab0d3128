/** Follows a path such as "options.0.price" and gives the default when a step leads nowhere. */
export default function getByPath<T = unknown>(value: unknown, path: string, defaultValue?: T): T {
  let found = value;
  for (const step of path.split('.')) found = (found as Record<string, unknown> | null | undefined)?.[step];
  return (found ?? defaultValue) as T;
}
