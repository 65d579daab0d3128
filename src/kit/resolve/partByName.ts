/** Parts a record in two: the members whose names fit the pattern, and the others. */
export function partByName<Whole extends object>(whole: Whole, names: RegExp) {
  const entries = Object.entries(whole);
  const pick = (fits: boolean) =>
    Object.fromEntries(entries.filter(([name]) => names.test(name) === fits)) as Partial<Whole>;
  return [pick(true), pick(false)] as const;
}
