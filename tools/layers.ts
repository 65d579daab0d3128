/**
 * Which folder of `src/` may import which. `node tools/layers.ts` writes the linter's form of it, `layers.json`;
 * with `--check` it only says what is wrong.
 */
import { globSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join, sep } from 'node:path';

const miniApps = ['vq-fs-app', 'vq-word-challenge-app'];
// biome-ignore format: a table
const features = [
  'identity', 'restaurants', 'store-locator', 'menu', 'product', 'cart', 'payments', 'loyalty', 'orders', 'scan',
  'home', 'content', 'campaigns', 'state',
];
/** From the top down: each may import what stands below it. */
const shared = ['ui', 'universal-components', 'vq-design-system', 'api', 'core'];
/**
 * These folders share a single rule below, which doesn't stop them from importing one another.
 */
const ground = ['platform', 'kit', 'brand'];

/**
 * A folder outside this list would get no rule at all, so its imports would go unchecked. That is
 * why it is reported as a problem. `app` is listed but has no rule, since it may import
 * everything.
 */
const known = ['app', ...miniApps, ...features, ...shared, ...ground];
const folders = readdirSync('src', { withFileTypes: true }).filter((entry) => entry.isDirectory());
const problems = folders
  .filter(({ name }) => !known.includes(name))
  .map(({ name }) => `src/${name} is in no layer: add it to the table in tools/layers.ts.`);

/**
 * One line of the layer table, before it is turned into the linter's form.
 */
interface Rule {
  folders: string[];
  /** Import paths that are refused; those with `!` are allowed after all. */
  refused: string[];
  message: string;
}

/**
 * Lifts the refusal for paths that end in `Context`. It stands last in its lists, after the
 * patterns from which it makes an exception.
 */
const ANY_CONTEXT = '!@/**/*Context';
const of = (names: string[]) => names.flatMap((name) => [`@/${name}`, `@/${name}/**`]);
const except = (names: string[], own: string) => names.filter((name) => name !== own);

/**
 * For a shared layer, `slice(0, index)` holds the layers above it. `vq-design-system` has index 2,
 * so `ui` and `universal-components` are refused, while `api` and `core` stay open. The order of
 * `shared` is therefore the rule itself. Each folder occurs in one rule only.
 */
const rules: Rule[] = [
  {
    folders: ground,
    refused: of(['app', ...miniApps, ...features, ...shared]),
    message: 'The platform layer, the kit and the brand know nothing of the app.',
  },
  ...shared.map((layer, index) => ({
    folders: [layer],
    refused: [...of(['app', ...miniApps, ...features, ...shared.slice(0, index)]), ANY_CONTEXT],
    message: "Imports point down. Of a feature, only a context's own file may be read from here.",
  })),
  ...features.map((feature) => ({
    folders: [feature],
    refused: [
      ...of(['app', ...miniApps]),
      ...except(features, feature).flatMap((other) => [
        `@/${other}/**/{screens,provider,providers}/**`,
        `@/${other}/**/*Provider`,
      ]),
      ANY_CONTEXT,
    ],
    message:
      'Of another feature, use its model, accessors and components; only `app/` knows its screens and providers.',
  })),
  ...miniApps.map((miniApp) => ({
    folders: [miniApp],
    refused: of(['app', ...except(miniApps, miniApp), ...features]),
    message: "A mini-app reaches the host's features only through its bridge.",
  })),
];

/**
 * Tests and galleries are left out of every override, so they may import across the layers.
 */
const overrides = rules.map(({ folders, refused, message }) => ({
  includes: [...folders.map((name) => `src/${name}/**`), '!**/*.test.{ts,tsx}', '!**/gallery/**'],
  linter: {
    rules: {
      style: {
        noRestrictedImports: {
          level: 'error',
          options: { patterns: [{ group: refused, message }] },
        },
      },
    },
  },
}));

// The rules above know other folders by `@/`, so a relative path must not lead there.
for (const file of globSync('src/*/**/*.{ts,tsx}')) {
  // The folder right below `src`: `src/cart/model/a.ts` gives 'cart'.
  const own = file.split(sep)[1] ?? '';
  // Finds paths in single quotes after `from`, `import`, `mock(` and `import(`. It reads plain
  // text, so a match in a comment or a string counts too.
  for (const [, path = ''] of readFileSync(file, 'utf8').matchAll(
    /(?:from|import|mock\(|import\() ?'([^']+)'/g,
  )) {
    // From `src/cart/model/a.ts`, '../b' resolves to `src/cart/b` and passes, while '../../menu/b'
    // resolves to `src/menu/b` and is reported. The linter's patterns begin with `@/` and wouldn't
    // match that second path.
    if (path.startsWith('.') && !join(dirname(file), path).startsWith(join('src', own)))
      problems.push(`${file}: '${path}' is in another folder, so its path begins with '@/' or '#tests/'.`);
    if (path.startsWith(`@/${own}/`))
      problems.push(`${file}: '${path}' is in the same folder, so its path is relative.`);
  }
}

/**
 * The check compares this exact string with the file, so a change in spacing or order also makes
 * the file out of date.
 */
const written = `{ "overrides": [\n${overrides.map((override) => JSON.stringify(override)).join(',\n')}\n] }\n`;
// Without `--check` the file is written even if problems were found above; they are still printed
// and still end the run with code 1.
if (!process.argv.includes('--check')) writeFileSync('tools/layers.json', written);
else if (readFileSync('tools/layers.json', 'utf8') !== written)
  problems.push('tools/layers.json is out of date: run `npm run format`.');

if (problems.length > 0) {
  console.error(problems.join('\n'));
  process.exit(1);
}
