const { readFileSync } = require('node:fs');
const path = require('node:path');

/**
 * A Babel plugin. Metro bundles and runs all that a package's index file names, used or not. For the given packages
 * this turns `import { Link } from 'package'` into an import of the file that has `Link`.
 */
module.exports = function importDirectly({ parseSync, types: t }, { packages }) {
  const indexes = new Map();

  /** Where each name of the package's index comes from, and which other packages it passes on as a whole. */
  function readIndex(packageName) {
    const manifestFile = require.resolve(`${packageName}/package.json`);
    const manifest = require(manifestFile);
    const filename = require.resolve(path.resolve(manifestFile, '..', manifest.module ?? manifest.main));
    const options = { filename, configFile: false, babelrc: false, parserOpts: { plugins: ['typescript'] } };

    const index = { byName: new Map(), wholePackages: [] };
    for (const node of parseSync(readFileSync(filename, 'utf8'), options).program.body) {
      const request = node.source?.value;
      if (t.isExportAllDeclaration(node) && packages.includes(request)) index.wholePackages.push(request);
      if (!t.isExportNamedDeclaration(node)) continue;
      const source = request?.startsWith('.') ? path.resolve(filename, '..', request) : request;
      for (const { exported, local } of node.specifiers) {
        const origin = source && local ? { source, name: local.name } : { source: packageName, name: exported.name };
        index.byName.set(exported.name, origin);
      }
    }
    return index;
  }

  function findOrigin(packageName, name) {
    if (!indexes.has(packageName)) indexes.set(packageName, readIndex(packageName));
    const { byName, wholePackages } = indexes.get(packageName);
    return byName.get(name) ?? wholePackages.map((other) => findOrigin(other, name)).find(Boolean);
  }

  function toDirectImport(specifier, packageName, importer) {
    const origin = t.isImportSpecifier(specifier) && findOrigin(packageName, specifier.imported.name);
    if (!origin) return t.importDeclaration([specifier], t.stringLiteral(packageName));
    const { source, name } = origin;
    const request = path.isAbsolute(source) ? `./${path.relative(path.dirname(importer), source)}` : source;
    return t.importDeclaration(
      [t.importSpecifier(specifier.local, t.identifier(name))],
      t.stringLiteral(request.replaceAll(path.sep, '/')),
    );
  }

  return {
    visitor: {
      Program: {
        // On exit: by then the imports of types have been removed.
        exit({ node: program }, { filename }) {
          program.body = program.body.flatMap((node) =>
            t.isImportDeclaration(node) && packages.includes(node.source.value) && node.specifiers.length > 0
              ? node.specifiers.map((specifier) => toDirectImport(specifier, node.source.value, filename))
              : node,
          );
        },
      },
    },
  };
};
