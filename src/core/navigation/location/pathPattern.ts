export interface PathMatch {
  params: Record<string, string>;
}

const toSegments = (path: string) => path.split('/').filter(Boolean);

function matchSegments(pattern: readonly string[], segments: readonly string[]): PathMatch | null {
  const isOpenEnded = pattern.at(-1) === '*';
  const expected = isOpenEnded ? pattern.slice(0, -1) : pattern;
  if (isOpenEnded ? segments.length < expected.length : segments.length !== expected.length) return null;

  const params: Record<string, string> = {};
  for (const [index, part] of expected.entries()) {
    const segment = segments[index];
    if (part.startsWith(':')) params[part.slice(1)] = segment;
    else if (part !== segment) return null;
  }
  return { params };
}

/** A segment such as ":id" takes any text, and "*" at the end any further segments. */
export const matchPath = (pattern: string, pathname: string) =>
  matchSegments(toSegments(pattern), toSegments(pathname));

/** Matches a relative pattern with what follows any screen's own path. */
export function matchChildPath(pattern: string, pathname: string): PathMatch | null {
  const parts = toSegments(pattern);
  const segments = toSegments(pathname);
  for (let start = 1; start < segments.length; start++) {
    const match = matchSegments(parts, segments.slice(start));
    if (match) return match;
  }
  return null;
}
