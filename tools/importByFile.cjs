const { existsSync, readFileSync } = require('node:fs');
const { dirname, join, relative } = require('node:path');

const packageNames = ['@apollo/client', 'graphql', 'rxjs'];

/** The module that a package gives to `import`. */
function findEntry(specifier) {
  const name = packageNames.find((known) => specifier === known || specifier.startsWith(`${known}/`));
  if (!name) return undefined;
  const manifest = require.resolve(`${name}/package.json`);
  const { exports = {}, module } = JSON.parse(readFileSync(manifest, 'utf8'));
  let entry = exports[`.${specifier.slice(name.length)}`] ?? (specifier === name ? module : undefined);
  while (typeof entry === 'object') entry = entry.default;
  return entry && join(dirname(manifest), entry);
}

const findModule = (specifier, importer) =>
  specifier.startsWith('.')
    ? ['', '.js'].map((ending) => join(dirname(importer), specifier + ending)).find(existsSync)
    : findEntry(specifier);

/**
 * A Babel plugin that turns `import { visit } from 'graphql'` into an import from the file that defines `visit`.
 * Otherwise the bundler would include every file of such a package, several times what the app needs. Export with
 * `--clear` after changing this file.
 */
module.exports = ({ parseSync, types: t }) => {
  const modules = new Map();

  /** What a module re-exports, by the exported name. */
  function readReexports(file) {
    const code = readFileSync(file, 'utf8');
    const { program } = parseSync(code, { babelrc: false, configFile: false, sourceType: 'module' });
    const reexports = new Map();
    for (const { type, source, specifiers } of program.body) {
      if (type !== 'ExportNamedDeclaration' || !source) continue;
      for (const { exported, local } of specifiers)
        if (local) reexports.set(exported.name, { specifier: source.value, name: local.name });
    }
    return reexports;
  }

  function findDefinition({ specifier, name }, importer) {
    const file = findModule(specifier, importer);
    if (!file) return undefined;
    if (!modules.has(file)) modules.set(file, readReexports(file));
    const reexport = modules.get(file).get(name);
    return (reexport && findDefinition(reexport, file)) ?? { file, name };
  }

  return {
    visitor: {
      ImportDeclaration(path, { filename }) {
        const { importKind, source, specifiers } = path.node;
        if (importKind === 'type' || !findEntry(source.value) || !specifiers.every(t.isImportSpecifier))
          return;
        const imports = specifiers.map(({ imported, local }) => {
          const { file, name } = findDefinition({ specifier: source.value, name: imported.name }, filename);
          const target = relative(dirname(filename), file).replace(/^(?!\.)/, './');
          return t.importDeclaration([t.importSpecifier(local, t.identifier(name))], t.stringLiteral(target));
        });
        path.replaceWithMultiple(imports);
      },
    },
  };
};
