const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { runInNewContext } = require('node:vm');

/** The registry, whose entries tell their files. */
function readRegistry() {
  const file = join(__dirname, '../../src/theme/assets/pictures.ts');
  const script = readFileSync(file, 'utf8').replace(/^export const (\w+)/gm, 'registry.$1');
  const registry = {};
  runInNewContext(script, { registry, require: (name) => name });
  return { images: registry.pictures, videos: registry.videos };
}

/**
 * Writes the file of a picture where a page names it by its key path, so that the bundler puts it
 * into that page's file. Through the registry, every page would bring all pictures.
 */
module.exports = ({ types: t }) => {
  const registry = readRegistry();

  /** What an expression stands for: a group or a picture of the registry, or nothing of it. */
  function entryOf(node, scope) {
    if (t.isMemberExpression(node) && !node.computed) {
      const group = entryOf(node.object, scope);
      return typeof group === 'object' ? group[node.property.name] : undefined;
    }
    const binding = t.isIdentifier(node) && scope.getBinding(node.name);
    if (!binding) return undefined;
    const { path, identifier } = binding;
    if (path.isImportSpecifier())
      return path.node.imported.name === 'AppAssets' ? registry : undefined;
    if (!path.isVariableDeclarator() || !binding.constant) return undefined;
    const group = entryOf(path.node.init, path.scope);
    if (!group || t.isIdentifier(path.node.id)) return group;
    const property = path.node.id.properties.find(({ value }) => value === identifier);
    return property && group[property.key.name];
  }

  const load = (entry) =>
    typeof entry === 'function'
      ? t.callExpression(t.identifier('require'), [t.stringLiteral(entry())])
      : t.objectExpression(
          Object.entries(entry).map(([key, below]) =>
            t.objectProperty(t.identifier(key), load(below)),
          ),
        );

  function replace(path) {
    const entry = entryOf(path.node, path.scope);
    const isChosenByValue = path.parentPath.isMemberExpression({
      object: path.node,
      computed: true,
    });
    if (typeof entry !== 'function' && !(entry && isChosenByValue)) return;
    path.replaceWith(load(entry));
    path.skip();
  }

  const isOfType = (path) => !!path.findParent((above) => above.isTSType());
  const isUsed = (scope, name) =>
    scope.getBinding(name).referencePaths.some((reference) => !isOfType(reference));

  /** Names that led to the pictures would still bring the registry. */
  function removeUnused(program) {
    program.scope.crawl();
    program.traverse({
      VariableDeclarator(path) {
        const names = Object.keys(t.getBindingIdentifiers(path.node));
        if (names.some((name) => isUsed(path.scope, name))) return;
        if (entryOf(path.node.init, path.scope)) path.remove();
      },
      ImportSpecifier(path) {
        const { local } = path.node;
        if (isUsed(program.scope, local.name) || !entryOf(local, program.scope)) return;
        (path.parent.specifiers.length > 1 ? path : path.parentPath).remove();
      },
    });
  }

  return {
    visitor: {
      Program(program) {
        if (!program.scope.hasBinding('AppAssets')) return;
        program.traverse({
          TSType: (path) => path.skip(),
          MemberExpression: replace,
          ReferencedIdentifier: replace,
        });
        // The first round frees the import.
        removeUnused(program);
        removeUnused(program);
      },
    },
  };
};
